import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';

import type { AnnualStatement } from '@/services/types/bills';
import type { AccountListEntry } from '@/store/accounts/accountUtils';
import type { TabroStatement } from '@/store/bills/tabroCache';
import type { RootState } from '@/store/store';
import { patch } from '@/utils/patch';

export type BillingSummaryEntry = AnnualStatement & { accountNumber: string };

interface TabroState {
  isLoading: boolean;
  hasError: boolean;
  tabroData: TabroStatement[];
  /** The statement that was made current last, which need not be that of the open account. The empty list is none. */
  tabroCurrentData: TabroStatement | [];
  /** The annual statements of one account, the newest first. */
  billingSummary: BillingSummaryEntry[];
  /** The account that the customer chose for the bill insights. */
  billSummaryCurrentAccount: AccountListEntry | null;
}

const initialState: TabroState = {
  isLoading: false,
  hasError: false,
  tabroData: [],
  tabroCurrentData: [],
  billingSummary: [],
  billSummaryCurrentAccount: null,
};

const tabroDataStarted = createAction('tabro/SET_TABRO_DATA');
export const tabroDataSuccess = createAction<TabroStatement[]>('tabro/SET_TABRO_DATA_SUCCESS');
const tabroDataFailed = createAction('tabro/SET_TABRO_DATA_FAILED');
export const currentStatementSet = createAction<TabroStatement>('tabro/SET_TABRO_CURRENT_DATA');
const currentStatementFailed = createAction('tabro/SET_TABRO_CURRENT_DATA_FAILED');
export const billingSummaryStarted = createAction('tabro/SET_YEARLY_BILLING_SUMMARY');
export const billingSummarySuccess = createAction<BillingSummaryEntry[]>('tabro/SET_BILLING_SUMMARY_SUCCESS');
export const billingSummaryFailed = createAction('tabro/SET_BILLING_SUMMARY_FAILED');
export const setBillSummaryCurrentAccount = createAction<AccountListEntry>('tabro/SET_BILLING_SUMMARY_CURRENT_ACCOUNT');
const choiceFailed = createAction('tabro/SET_BILLING_SUMMARY_CURRENT_ACCOUNT_FAILED');
export const resetTabro = createAction('tabro/RESET_TABRO_STATE');

const settled = { isLoading: false, hasError: false };

/** What the bill screens work on. */
export const tabro = createReducer(initialState, (on) =>
  on
    .addCase(tabroDataSuccess, (state, { payload }) => patch(state, { ...settled, tabroData: payload }))
    .addCase(currentStatementSet, (state, { payload }) => patch(state, { ...settled, tabroCurrentData: payload }))
    .addCase(billingSummarySuccess, (state, { payload }) => patch(state, { ...settled, billingSummary: payload }))
    .addCase(setBillSummaryCurrentAccount, (state, { payload }) =>
      patch(state, { ...settled, billSummaryCurrentAccount: payload }),
    )
    .addCase(choiceFailed, (state) => patch(state, { isLoading: false, billSummaryCurrentAccount: null }))
    .addCase(resetTabro, () => initialState)
    .addMatcher(isAnyOf(tabroDataStarted, billingSummaryStarted), (state) =>
      patch(state, { isLoading: true, hasError: false }),
    )
    .addMatcher(isAnyOf(tabroDataFailed, currentStatementFailed, billingSummaryFailed), (state) =>
      patch(state, { isLoading: false, hasError: true }),
    ),
);

/** The account of the bill insights, as the list knows it now: the chosen one, else the first. */
export function billSummaryAccount({ tabro, persist }: RootState): AccountListEntry | undefined {
  const entries = persist.cacheState.accounts.list_of_accounts;
  const chosen = tabro.billSummaryCurrentAccount?.AccountNumber;
  return entries.find(({ AccountNumber }) => AccountNumber === chosen) ?? entries[0];
}
