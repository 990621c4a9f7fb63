import { CampaignCard } from '@/components/offers/CampaignCard';
import { navigate } from '@/routes/navigate';
import { logEvent } from '@/store/analytics/firebase.requests';
import { useAppSelector } from '@/store/store';

function openReport() {
  logEvent('H23');
  navigate('PersonalizedRewardsStory');
}

/** Invites members of the rewards programme to the report of what they got from it. */
export function PersonalizedRewards() {
  const isSignedIn = useAppSelector((state) => state.persist.profile.token !== null);
  const banner = useAppSelector((state) => state.persist.personalizedrewards.bannerUrl);
  if (!isSignedIn || !banner) return null;
  return (
    <CampaignCard
      header="Your personalised Zelvo Rewards report"
      subHeader="Thank you for being a Zelvo Rewards member"
      image={banner}
      onPress={openReport}
    />
  );
}
