import { CampaignCard } from '@/components/offers/CampaignCard';
import { navigate } from '@/routes/navigate';
import { logEvent } from '@/store/analytics/firebase.requests';
import { useIsSignedIn } from '@/store/identity/useIsSignedIn';
import { getPersonalizedReward } from '@/store/rewards/personalizedrewards.requests';
import { type AppThunk, useAppDispatch, useAppSelector } from '@/store/store';

const openReport = (): AppThunk => (dispatch, getState) => {
  logEvent('H23');
  void dispatch(getPersonalizedReward(getState().persist.points.memberId));
  navigate('PersonalizedRewardsStory');
};

/** Invites members of the rewards programme to the report of what they got from it. */
export function PersonalizedRewards() {
  const dispatch = useAppDispatch();
  const isSignedIn = useIsSignedIn();
  const banner = useAppSelector((state) => state.persist.personalizedrewards.bannerUrl);
  if (!isSignedIn || !banner) return null;
  return (
    <CampaignCard
      header="Your personalised Zelvo Rewards report"
      subHeader="Thank you for being a Zelvo Rewards member"
      image={banner}
      onPress={() => dispatch(openReport())}
    />
  );
}
