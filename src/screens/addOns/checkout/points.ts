import { useEffect } from 'react';

import { FREE_BOX } from '@/config/addOns/addonCategories';
import { POINTS_PER_UNIT } from '@/config/rewards/rewards';
import type { Checkout } from '@/screens/addOns/checkout/checkout';
import { rebateClaimed, setRedeemable, setToRedeem } from '@/store/addOns/setAddon';
import { rewardsApply } from '@/store/offers/offer';
import { getOfferv3 } from '@/store/offers/offer.requests';
import { queryMembership } from '@/store/rewards/membership.requests';
import { getBillRebate, getTallixCustomerBills } from '@/store/rewards/redemption.requests';
import { type AppThunk, type RootState, useAppDispatch, useAppSelector } from '@/store/store';
import { amountOf } from '@/utils/price';
import type { PointsUse } from '@/utils/products/addOns';

/** After a start with saved offers nobody has asked yet whether rewards apply, so no membership was looked up either. */
const learnOfRewards = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (getState().offer.eligible.length > 0) return;
  await dispatch(getOfferv3());
  if (rewardsApply(getState())) await dispatch(queryMembership());
};

/** Finds the member's bills, and sets aside as many points as can pay for the order. */
export function usePoints({ order, device }: Checkout): void {
  const dispatch = useAppDispatch();
  const member = useAppSelector((state) => state.rewards.rewards.tallixMembershipDetails);
  const available = amountOf(member?.available_points);
  const memberId = available === undefined ? undefined : member?.id;
  // The price of the device counts, also where it is paid month by month.
  const worth = Math.round(POINTS_PER_UNIT * order.totalQuantity * (amountOf(device.devicePrice) ?? 0));

  useEffect(() => void dispatch(learnOfRewards()), [dispatch]);

  useEffect(() => {
    if (memberId !== undefined) void dispatch(getTallixCustomerBills('home'));
  }, [dispatch, memberId]);

  useEffect(() => {
    const points = available && Math.min(worth, available);
    dispatch(setRedeemable(points));
    dispatch(setToRedeem(points));
  }, [dispatch, worth, available]);
}

/** Points are used wherever they can be: the customer is not asked. */
export function pointsUseOf(state: RootState, { offer, service }: Checkout): PointsUse {
  const bills = state.rewards.rewards.tallixCustomerBills;
  const accId = bills.find((bill) => bill.account_number === service.billingAccountNo)?.account_id;
  const hasPoints = rewardsApply(state) && Boolean(state.addon.setAddon.redeemable);
  return { willUsePoint: hasPoints && accId != null && offer.campaignCategory !== FREE_BOX, accId };
}

/** Spends the points for the order that was accepted last, unless that has been done. */
export const redeemPoints =
  (accId: PointsUse['accId']): AppThunk =>
  (dispatch, getState) => {
    if (!getState().addon.setAddon.isRebateOpen) return;
    dispatch(rebateClaimed());
    void dispatch(getBillRebate(accId));
  };
