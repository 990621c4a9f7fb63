import { createAction, createReducer } from '@reduxjs/toolkit';

import type { Rebate } from '@/services/types/rebates';
import { patch } from '@/utils/patch';

interface RebateState {
  /** Of a check or a claim, as is the next. */
  isLoading: boolean;
  hasError: boolean;
  /** Never an empty list. A claimed rebate stays in it until the next check. */
  list_of_rebate: Rebate[] | null;
  eligible: boolean;
}

const initialState: RebateState = { isLoading: false, hasError: false, list_of_rebate: null, eligible: false };

export const checkRebateStarted = createAction('rewards/CHECK_REBATE_ELIGIBILITY');
export const checkRebateSuccess = createAction<Rebate[]>('rewards/CHECK_REBATE_ELIGIBILITY_SUCCESS');
export const checkRebateFailed = createAction('rewards/CHECK_REBATE_ELIGIBILITY_FAILED');
export const claimRebateV2Started = createAction('rewards/CLAIM_REBATE_24HOUR_V2');
export const claimRebateV2Success = createAction('rewards/CLAIM_REBATE_24HOUR_V2_SUCCESS');
export const claimRebateV2Failed = createAction('rewards/CLAIM_REBATE_24HOUR_V2_FAILED');
export const claimRebateStarted = createAction('rewards/CLAIM_REBATE_24HOUR');
export const claimRebateSuccess = createAction('rewards/CLAIM_REBATE_24HOUR_SUCCESS');
export const claimRebateFailed = createAction('rewards/CLAIM_REBATE_24HOUR_FAILED');

const running = { isLoading: true, hasError: false };
const done = { isLoading: false, hasError: false };
const failed = { isLoading: false, hasError: true };

/** What the customer may claim under the guarantee that a broken service is restored within 24 hours. */
export const rebate = createReducer(initialState, (on) =>
  on
    .addCase(checkRebateStarted, () => ({ ...initialState, ...running }))
    .addCase(checkRebateSuccess, (_state, { payload }) =>
      payload.length > 0 ? { ...done, list_of_rebate: payload, eligible: true } : initialState,
    )
    .addCase(checkRebateFailed, () => ({ ...initialState, ...failed }))
    .addCase(claimRebateV2Started, (state) => patch(state, running))
    .addCase(claimRebateV2Success, (state) => patch(state, done))
    .addCase(claimRebateV2Failed, (state) => patch(state, failed))
    .addCase(claimRebateStarted, (state) => patch(state, running))
    .addCase(claimRebateSuccess, (state) => patch(state, done))
    .addCase(claimRebateFailed, (state) => patch(state, failed)),
);
