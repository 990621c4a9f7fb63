import { API } from '@/config/backEnd/api';
import type { DialogKey } from '@/config/dialogs';
import {
  otherRedeemedDialog,
  POINTS_PER_UNIT,
  type RedeemedDialog,
  redeemedDialogs,
  voucherFilters,
} from '@/config/rewards/rewards';
import { settings } from '@/config/settings';
import { navigate } from '@/routes/navigate';
import { type Failure, firstErrorText, hasCode, isRecord, recordsOf, refusalOf } from '@/services/answers';
import { rewardsApi } from '@/services/api/rewardsApi';
import type { RedemptionOrder } from '@/services/types/rewards';
import { openOwnStorePage } from '@/store/core/deviceInfo.requests';
import { single } from '@/store/guards';
import { isStillFor, type Outcome, request, wasRejected } from '@/store/request';
import { availablePoints, setCurrentTab } from '@/store/rewards/membership';
import { member, queryMembership } from '@/store/rewards/membership.requests';
import {
  customerBillsNotAvailable,
  getCustomerBillsFailed,
  getCustomerBillsStarted,
  getCustomerBillsSuccess,
  redeemFailed,
  redeemStarted,
  redeemSuccess,
  redeemUnanswered,
} from '@/store/rewards/redemption';
import { getMyRewards, setFilterMyRewards } from '@/store/rewards/vouchers.requests';
import type { AppThunk } from '@/store/store';
import { showDialogDispatch } from '@/store/ui/app.dispatchers';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { withBusy } from '@/store/ui/withBusy';
import { type CustomerBill, pointsFor, priceOfRedemption, type RewardsItem } from '@/utils/products/rewards';
import { fill } from '@/utils/text';

type Order = Omit<RedemptionOrder, 'customerId'>;

const sendRedemption = request({
  start: redeemStarted,
  send: (order: Order) => rewardsApi.getRedeemItem({ ...order, customerId: member().id }),
  // The points are gone by then, whatever record comes with it.
  test: (answer) => hasCode(answer, 200),
  done: ({ Response }) => redeemSuccess(isRecord(Response) ? Response : {}),
  failed: () => redeemFailed(),
});

/** Neither the platform nor the gateway has said no: the points may be gone all the same. */
const isUnanswered = (outcome: Outcome<unknown>) =>
  !outcome.ok && wasRejected(outcome) && (outcome.failure?.status ?? 500) >= 500;

/** Ends a redemption without an answer as a success, if the balance shows that it was one. Gives whether it did. */
const settleUnanswered =
  ({ itemId, accountId }: Omit<Order, 'quantity'>): AppThunk<boolean> =>
  (dispatch, getState) => {
    const { unansweredRedemption: sent, tallixMembershipDetails } = getState().rewards.rewards;
    const isSame = tallixMembershipDetails && sent?.itemId === itemId && sent.accountId === accountId;
    if (!isSame || sent.pointsLeft !== availablePoints(getState())) return false;
    dispatch(redeemSuccess({}));
    return true;
  };

/** Spends points, and holds the overlay until the new balance is known. */
const spend = single(
  (order: Order, points: number): AppThunk<Promise<Outcome<unknown>>> =>
    (dispatch, getState) =>
      withBusy(async () => {
        const before = getState();
        const outcome = await dispatch(sendRedemption(order));
        const isOpen = points > 0 && isUnanswered(outcome);
        if (isOpen) dispatch(redeemUnanswered({ ...order, pointsLeft: availablePoints(before) - points }));
        if (outcome.ok || isOpen) await dispatch(queryMembership());
        if (!isStillFor(before, getState())) return { ok: false };
        return dispatch(settleUnanswered(order)) ? { ok: true, answer: {} } : outcome;
      }),
);

function dialogAfter(failure: Failure, item: RewardsItem): DialogKey<never> {
  const refusal = refusalOf(failure);
  if (hasCode(refusal, 202) && firstErrorText(refusal).includes('redemption limit')) return 'REWARDS_REDEMPTION_LIMIT';
  return refusal || item.deleted_at === null ? 'GENERIC_ERROR_DIALOG' : 'REWARDS_DEALS_NOT_AVAILABLE';
}

const leaveRedeemed =
  (leadsTo: RedeemedDialog['leadsTo']): AppThunk =>
  (dispatch) => {
    if (!leadsTo) return;
    if (leadsTo === 'vouchers') dispatch(setFilterMyRewards(voucherFilters[1]));
    void dispatch(getMyRewards());
    dispatch(setCurrentTab(leadsTo === 'vouchers' ? 1 : 0));
    if (leadsTo === 'rating') void openOwnStorePage();
    navigate('RewardsScreen');
  };

const tellRedeemed =
  (item: RewardsItem): AppThunk =>
  (dispatch) => {
    const { body, button, leadsTo } = redeemedDialogs.get(item.redemption_flow) ?? otherRedeemedDialog;
    showDialogDispatch({
      type: 'success',
      title: 'SUCCESS!',
      body: fill(body, { name: item.name }),
      hasClose: true,
      buttonTitle: button,
      onButtonPress: () => dispatch(leaveRedeemed(leadsTo)),
    });
  };

/** Redeems an item and tells how it went. A bill rebate names the account of its bill. Gives whether it was redeemed. */
export const redeemRewardsItem =
  (item: RewardsItem, quantity?: number, accountId: Order['accountId'] = null): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const order = { itemId: item.id, quantity: quantity || 1, accountId };
    const outcome = await dispatch(spend(order, pointsFor(item, order.quantity)));
    if (outcome?.ok) dispatch(tellRedeemed(item));
    else if (outcome?.failure) dialogBoxList(dialogAfter(outcome.failure, item));
    return outcome?.ok ?? false;
  };

/**
 * Redeems an item if the member may and can, and not a second time when only the answer was lost. Gives whether it is
 * redeemed.
 */
export const redeemIfAble = single(
  (item: RewardsItem, bill?: CustomerBill): AppThunk<Promise<boolean>> =>
    async (dispatch, getState) => {
      const before = getState();
      const held = () => getState().rewards.rewards;
      // A failed query takes the balance away, and that is no balance of 0.
      if (!held().tallixMembershipDetails || held().unansweredRedemption) {
        await withBusy(() => dispatch(queryMembership()));
        if (!isStillFor(before, getState())) return false;
        if (!held().tallixMembershipDetails) {
          dialogBoxList('GENERIC_ERROR_DIALOG');
          return false;
        }
      }
      const isRebate = item.redemption_flow === 'account';
      const accountId = (isRebate ? bill?.account_id : null) ?? null;
      const available = availablePoints(getState());
      const { points, quantity } = priceOfRedemption(item, available, bill);
      // Whoever is suspended for an unpaid bill may still pay it with points.
      const isBarred = held().tallixMembershipStatus === 'Suspended' && !isRebate;

      if (dispatch(settleUnanswered({ itemId: item.id, accountId }))) {
        dispatch(tellRedeemed(item));
        return true;
      }
      if (!isBarred && available >= points) return dispatch(redeemRewardsItem(item, quantity, accountId));
      dialogBoxList(isBarred ? 'REWARDS_SUSPENDED_NOT_ELIGIBLE' : 'REWARDS_NOT_ENOUGH_POINTS');
      return false;
    },
);

const rebateItems: Partial<Record<string, Partial<Record<string, number>>>> = settings.billRebateItems;

/** Pays a part of the add-on that has just been ordered with points. Gives whether it did, and tells nobody. */
export const getBillRebate =
  (accountId: Order['accountId'] = null): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { order, toRedeem = 0 } = getState().addon.setAddon;
    const itemId = rebateItems[order.deviceName]?.[API.env] ?? null;
    const outcome = await dispatch(spend({ itemId, quantity: toRedeem / POINTS_PER_UNIT, accountId }, toRedeem));
    return outcome?.ok ?? false;
  };

/** The member's bills that a rebate of this scope can go to; "home" for an add-on. */
export const getTallixCustomerBills = request({
  start: getCustomerBillsStarted,
  send: (redemptionScope: string | undefined) =>
    rewardsApi.getTallixCustomerBills({ customerId: member().id, redemptionScope }),
  test: (answer) => hasCode(answer, 200) && recordsOf(answer.Response).length > 0,
  done: ({ Response }) => getCustomerBillsSuccess(recordsOf(Response)),
  failed: (failure) =>
    failure.status === 400 || refusalOf(failure) ? customerBillsNotAvailable() : getCustomerBillsFailed(failure),
  isLatestOnly: true,
});
