import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { WithPullToRefresh } from '@/components/page/WithPullToRefresh';
import { navigate } from '@/routes/navigate';
import { useMembershipQuery } from '@/screens/rewards/MembershipGate';
import { PromotionBanner, RewardsCollectStamp } from '@/screens/rewards/main/banners';
import { CardJoinNow } from '@/screens/rewards/main/CardJoinNow';
import { RewardsCarousell } from '@/screens/rewards/main/RewardsCarousell';
import { Waiting } from '@/screens/rewards/notices';
import { openListedReward, RewardCard, toRedeem } from '@/screens/rewards/RewardCard';
import { isLoaded } from '@/store/rewards/catalogue';
import { getHighlightedRewardsItems, getPromotionListRewardsItems } from '@/store/rewards/catalogue.requests';
import { isMember } from '@/store/rewards/membership';
import { queryMembership } from '@/store/rewards/membership.requests';
import { type AppThunk, useAppDispatch, useAppSelector } from '@/store/store';
import { isInStock, type RewardsItem } from '@/utils/products/rewards';

const loadMissingLists = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { tallixHighlightedRewardsItems, tallixPromotionRewardsItems } = getState().rewards.rewards;
  if (!isLoaded(tallixHighlightedRewardsItems)) await dispatch(getHighlightedRewardsItems());
  if (!isLoaded(tallixPromotionRewardsItems)) await dispatch(getPromotionListRewardsItems());
};

const refresh = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { idValue, isValidated } = getState().persist.profile;
  if (idValue !== null && isValidated) await dispatch(queryMembership());
  await dispatch(getHighlightedRewardsItems());
  await dispatch(getPromotionListRewardsItems());
};

const open = (item: RewardsItem) => () => openListedReward(item, item.redemption_flow === 'download');

/** The member's card, the campaigns, and the first of what there is to have. */
export function OverviewRewards({ onCarouselHeld }: { onCarouselHeld?: (isHeld: boolean) => void }) {
  const dispatch = useAppDispatch();
  const { token, isCustomer, isValidated } = useAppSelector((state) => state.persist.profile);
  const rewards = useAppSelector((state) => state.rewards.rewards);
  const { tallixMembershipDetails: details, isTallixLoading } = rewards;
  const hasJoined = isMember(rewards.tallixMembershipStatus);
  const mayLoad = Boolean(token && isCustomer && isValidated);
  const [hasBegun, setHasBegun] = useState(false);

  useEffect(() => {
    if (mayLoad && details) void dispatch(loadMissingLists());
    setHasBegun(true);
  }, [dispatch, mayLoad, details]);

  // The lists load one after the other.
  const isLoading = !hasBegun || isTallixLoading || rewards.isTallixHighlightedRewardsItemsLoading;
  const carousel = { onRetry: () => void dispatch(loadMissingLists()), onHeld: onCarouselHeld };

  return (
    <WithPullToRefresh caption="Rewards" fetchApi={() => void dispatch(refresh())} contentContainerStyle={styles.page}>
      {isTallixLoading ? (
        <Waiting height={200} />
      ) : (
        <View style={styles.cards}>
          <CardJoinNow />
          {hasJoined && details && <RewardsCollectStamp details={details} />}
        </View>
      )}
      {hasJoined && (
        <>
          <RewardsCarousell
            title="Redeem Your Rewards"
            data={rewards.tallixHighlightedRewardsItems}
            renderCard={(item) => <RewardCard item={item} {...toRedeem(isInStock(item), open(item))} />}
            onSeeAll={() => navigate('BrowseRewards', { typeName: 'All' })}
            isLoading={isLoading}
            {...carousel}
          />
          <RewardsCarousell
            title="Exclusive From Zelvo"
            data={rewards.tallixPromotionRewardsItems}
            renderCard={(item) => <RewardCard item={item} label="More Info" onPress={open(item)} />}
            isLoading={isLoading || rewards.isTallixPromotionRewardsItemsLoading}
            {...carousel}
          />
        </>
      )}
      {!isTallixLoading && details && <PromotionBanner details={details} />}
    </WithPullToRefresh>
  );
}

export function OverviewRewardsScreen() {
  useMembershipQuery();
  return (
    <Container>
      <Header />
      <OverviewRewards />
    </Container>
  );
}

const styles = StyleSheet.create({
  page: { gap: 15, paddingTop: 15, paddingBottom: 30 },
  cards: { gap: 15, paddingHorizontal: 15 },
});
