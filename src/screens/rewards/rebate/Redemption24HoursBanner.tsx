import { Picture } from '@/components/base/pictures/Picture';
import { CardView } from '@/components/lists/CardView';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { URL } from '@/config/backEnd/url';
import { navigate } from '@/routes/navigate';
import { logEvent } from '@/store/analytics/firebase.requests';
import { useAppSelector } from '@/store/store';

function Redemption24HoursBanner() {
  const rebates = useAppSelector((state) => state.rewards.rebate.list_of_rebate);
  const open = () => {
    logEvent('R17');
    navigate(rebates ? 'ClaimRebate' : 'NoRebateAvailable');
  };
  return (
    <CardView aria-label="24 Hours Service Restoration Guarantee" onPress={open}>
      <Picture address={URL.drupal.rebate24HoursBanner} style={{ height: 80, borderRadius: 10 }} />
    </CardView>
  );
}

/** The banner, for a customer who has something to claim, unless the operator has switched it off. */
export function RebateNotice() {
  const isOff = useAppSelector((state) => state.persist.greetings.show24HoursBannerRebate === false);
  const { isLoading, eligible } = useAppSelector((state) => state.rewards.rebate);
  if (isOff) return null;
  if (isLoading) return <LoadingActivityIndicator size={30} />;
  return eligible && <Redemption24HoursBanner />;
}
