import { createAction } from '@reduxjs/toolkit';

import type { Failure } from '@/services/answers';
import type { Redemption, RedemptionOrder } from '@/services/types/rewards';
import type { RewardsCases } from '@/store/rewards/rewards';
import { patch } from '@/utils/patch';
import type { CustomerBill } from '@/utils/products/rewards';

/** A redemption that went out and got no answer, with the balance that it leaves if the platform has carried it out. */
type Unanswered = Pick<RedemptionOrder, 'itemId' | 'accountId'> & { pointsLeft: number };

export const redeemStarted = createAction('rewards/REDEEM_REWARDS_ITEMS');
export const redeemSuccess = createAction<Redemption>('rewards/REDEEM_REWARDS_ITEMS_SUCCESS');
export const redeemFailed = createAction('rewards/REDEEM_REWARDS_ITEMS_FAILED');
export const redeemUnanswered = createAction<Unanswered>('rewards/REDEEM_REWARDS_ITEMS_UNANSWERED');
export const resetRedeemedItem = createAction('rewards/RESET_REDEEMED_ITEM');
export const getCustomerBillsStarted = createAction('rewards/GET_CUSTOMER_BILLS');
export const getCustomerBillsSuccess = createAction<CustomerBill[]>('rewards/GET_CUSTOMER_BILLS_SUCCESS');
export const customerBillsNotAvailable = createAction('rewards/GET_CUSTOMER_BILLS_NOT_AVAILABLE');
export const getCustomerBillsFailed = createAction<Failure>('rewards/GET_CUSTOMER_BILLS_FAILED');

export const initialRedemption = {
  /** What the last redemption gave. */
  redeemItems: {} as Redemption,
  unansweredRedemption: null as Unanswered | null,
  tallixCustomerBills: [] as CustomerBill[],
  istallixCustomerBillsLoading: false,
  /** Some request found no bill. A later one that finds bills does not take this back. */
  isBillNotAvailable: false,
};

export const redemptionCases: RewardsCases = (on) =>
  on
    .addCase(redeemStarted, (state) => patch(state, { hasError: false, unansweredRedemption: null }))
    .addCase(redeemSuccess, (state, { payload }) => patch(state, { redeemItems: payload, unansweredRedemption: null }))
    .addCase(redeemUnanswered, (state, { payload }) => patch(state, { unansweredRedemption: payload }))
    .addCase(redeemFailed, (state) => patch(state, { hasError: true }))
    .addCase(resetRedeemedItem, (state) => patch(state, { redeemItems: {} }))
    .addCase(getCustomerBillsStarted, (state) =>
      patch(state, { istallixCustomerBillsLoading: true, hasError: false, tallixCustomerBills: [] }),
    )
    .addCase(getCustomerBillsSuccess, (state, { payload }) =>
      patch(state, { istallixCustomerBillsLoading: false, tallixCustomerBills: payload }),
    )
    .addCase(customerBillsNotAvailable, (state) =>
      patch(state, { istallixCustomerBillsLoading: false, isBillNotAvailable: true }),
    )
    .addCase(getCustomerBillsFailed, (state) =>
      patch(state, { istallixCustomerBillsLoading: false, hasError: true, tallixCustomerBills: [] }),
    );
