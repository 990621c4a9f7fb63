import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';

import type { BillStatement } from '@/services/types/bills';
import { patch } from '@/utils/patch';

/** A statement with what it was fetched for. */
export interface TabroStatement extends BillStatement {
  /** The `id` of its account. */
  billingAccountNo: string;
  /** The account's latest bill date at that time, as "YYYY-MM-DD". Older versions of the app did not save it. */
  billDateOtherFormat?: string;
}

interface TabroCacheState {
  isLoading: boolean;
  hasError: boolean;
  /** At most one for each account. */
  tabroData: TabroStatement[];
  yearlyBill: unknown[];
}

const initialState: TabroCacheState = { isLoading: false, hasError: false, tabroData: [], yearlyBill: [] };

const tabroCacheStarted = createAction('persist/SET_TABRO_DATA');
export const setTabroDetailsCache = createAction<TabroStatement[]>('persist/SET_TABRO_DATA_SUCCESS');
const tabroCacheFailed = createAction('persist/SET_TABRO_DATA_FAILED');
export const setYearlyBillCache = createAction<unknown[]>('persist/SET_YEARLY_BILL_SUCCESS');
const yearlyBillFailed = createAction('persist/SET_YEARLY_BILL_FAILED');
export const resetTabroCache = createAction('persist/RESET_TABRO_STATE');

const settled = { isLoading: false, hasError: false };

/** The last statement of every account that was opened. */
export const tabroCache = createReducer(initialState, (on) =>
  on
    .addCase(tabroCacheStarted, (state) => patch(state, { isLoading: true, hasError: false }))
    .addCase(setTabroDetailsCache, (state, { payload }) => patch(state, { ...settled, tabroData: payload }))
    .addCase(setYearlyBillCache, (state, { payload }) => patch(state, { ...settled, yearlyBill: payload }))
    .addCase(resetTabroCache, () => initialState)
    .addMatcher(isAnyOf(tabroCacheFailed, yearlyBillFailed), (state) =>
      patch(state, { isLoading: false, hasError: true }),
    ),
);

export const statementOf = (statements: TabroStatement[], accountId: string | undefined) =>
  statements.find(({ billingAccountNo }) => billingAccountNo === accountId);
