import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { Container } from '@/components/page/Container';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { replaceScreen, useParams } from '@/routes/navigate';
import { Reward } from '@/screens/rewards/reward/Reward';
import { useLeaveEmpty } from '@/screens/rewards/reward/useLeaveEmpty';
import { isRecord } from '@/services/answers';
import { useIsSignedIn } from '@/store/identity/useIsSignedIn';
import { getRewardsItemById } from '@/store/rewards/catalogue.requests';
import { queryMembership } from '@/store/rewards/membership.requests';
import { openReward } from '@/store/rewards/openReward';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { asText } from '@/utils/text';

/** One reward or voucher: the one that the screen was given, or the one that an id names. */
export function DetailsRew() {
  const { rewardsItem: item, viewOnly, accountData, paramFromWeb: id } = useParams('RewardsDetailsScreen') ?? {};
  const isGuest = !useIsSignedIn();
  if (isGuest) return <ToRewardsScreen />;
  if (!isRecord(item)) return <RewardById key={asText(id)} id={asText(id) ? id : undefined} viewOnly={viewOnly} />;
  const bill = isRecord(accountData) ? accountData : undefined;
  return (
    <Reward key={`${item.id} ${item.redemptionId} ${bill?.account_id}`} item={item} bill={bill} viewOnly={viewOnly} />
  );
}

/** For a guest who came by a link. */
function ToRewardsScreen() {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) replaceScreen('RewardsScreen');
  }, [isFocused]);
  return <Passing />;
}

const Passing = () => (
  <Container>
    <LoadingActivityIndicator size={30} />
  </Container>
);

function RewardById({ id, viewOnly }: { id?: number | string; viewOnly?: boolean }) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const selectedItem = useAppSelector((state) => state.rewards.rewards.tallixRewards.selectedItem);
  const [load, setLoad] = useState<'running' | 'done' | 'failed' | 'none'>(id === undefined ? 'none' : 'running');
  // Until then the store holds the item of an earlier visit.
  const item = load === 'done' ? selectedItem : undefined;
  const needsBill = item?.redemption_flow === 'account';

  useEffect(() => {
    if (id === undefined) return;
    let isOpen = true;
    void dispatch(queryMembership()).then(async () => {
      if (!isOpen) return;
      const outcome = await dispatch(getRewardsItemById(id));
      if (outcome.ok) setLoad('done');
      else setLoad(outcome.failure ? 'failed' : 'none');
    });
    return () => {
      isOpen = false;
    };
  }, [dispatch, id]);

  useEffect(() => {
    if (isFocused && needsBill) openReward(item);
  }, [isFocused, needsBill, item]);

  // The choice of a bill takes the item away: whoever comes back from it without one passes through.
  useLeaveEmpty(load !== 'running' && !item, load === 'failed');

  return item && !needsBill ? <Reward item={item} viewOnly={viewOnly} /> : <Passing />;
}
