import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { CommonPage } from '@/components/page/states/CommonPage';
import { navigate, useParams } from '@/routes/navigate';
import { RewardList } from '@/screens/rewards/lists/RewardList';
import { NoRewards, Waiting } from '@/screens/rewards/notices';
import { openListedReward, RewardCard, toRedeem } from '@/screens/rewards/RewardCard';
import { useIsSignedIn } from '@/store/identity/useIsSignedIn';
import {
  getMoreRewardsItemsByType,
  getRewardsItemsByType,
  setRewardsFilterCategory,
} from '@/store/rewards/catalogue.requests';
import { knowMembership } from '@/store/rewards/membership.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { isInStock } from '@/utils/products/rewards';
import { asText } from '@/utils/text';

/** The catalogue, a category at a time. */
export function BrowseRewards() {
  const dispatch = useAppDispatch();
  const typeName = asText(useParams('BrowseRewards')?.typeName) || 'All';
  const { tallixRewards, selectedCategory, isTallixRewardsItemsLoading, hasError } = useAppSelector(
    (state) => state.rewards.rewards,
  );
  const isGuest = !useIsSignedIn();
  const { tallixRewardsItems: items, type } = tallixRewards;
  // Until then the store holds the list of an earlier visit.
  const [hasBegun, setHasBegun] = useState(false);

  const begin = useCallback(async () => {
    setHasBegun(false);
    await dispatch(knowMembership());
    void dispatch(setRewardsFilterCategory(typeName));
    setHasBegun(true);
  }, [dispatch, typeName]);
  useEffect(() => void (isGuest || begin()), [begin, isGuest]);

  // The choice of a bill takes the list away.
  const isListGone = useIsFocused() && hasBegun && !items;
  useEffect(() => {
    if (isListGone) void dispatch(getRewardsItemsByType(selectedCategory));
  }, [dispatch, isListGone, selectedCategory]);

  const isLoading = !isGuest && (!hasBegun || isTallixRewardsItemsLoading);
  const hasFailed = !isGuest && hasError && !items?.length;
  return (
    <Container>
      <Header caption="Browse Rewards" isSolid />
      <RewardList
        items={hasBegun ? items : []}
        renderCard={(item) => (
          <RewardCard
            item={item}
            {...toRedeem(type === 'Privileges' || isInStock(item), () => openListedReward(item))}
          />
        )}
        caption="List of Rewards"
        // Without the catalogue the selected category is a name that has no id yet.
        onRefresh={hasFailed ? begin : () => void dispatch(getRewardsItemsByType(selectedCategory))}
        loadMore={() => dispatch(getMoreRewardsItemsByType())}
        category={{ name: selectedCategory.name, onPress: () => navigate('RewardsFilter') }}
        instead={
          isLoading ? <Waiting height={300} /> : hasFailed ? <CommonPage onPressCallApiAgain={begin} /> : <NoRewards />
        }
      />
    </Container>
  );
}
