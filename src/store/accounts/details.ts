import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';

import type { BillingProfileChange, SentCode } from '@/services/types/accountChanges';
import type { BillingRecord } from '@/services/types/accounts';
import { findEntry } from '@/store/accounts/accountInfoUtils';
import { type AccountCard, type AccountListEntry, toCard } from '@/store/accounts/accountUtils';
import { patch } from '@/utils/patch';

/** A list of accounts on its way to the cache: first without bills, then with them. */
interface ListDelivery {
  accounts: AccountListEntry[];
  state: 'PARTIAL' | 'COMPLETE';
  isLoading: boolean;
  encryptedCustomerId?: string;
}

/** A value-added service that a line has from now on, or no longer. */
interface SwitchedAddOn {
  line: string;
  code: string;
  isOn: boolean;
}

interface DetailsState {
  isLoading: boolean;
  hasError: boolean;
  /** Whether it was the cached account list that failed, and not an operation on a single account. */
  hasListError: boolean;
  /** The account that the customer works on. */
  current_account: AccountCard;
  current_account_item: Partial<AccountListEntry>;
  errorMessage: unknown;
  state: ListDelivery['state'] | null;
  /** A code for the access-point settings was sent. */
  shouldShowTAC: boolean;
  /** Whether roaming asks for a deposit. */
  interRoamEligibility: string | null;
  tacResult: SentCode | null;
  tacVerification: unknown;
  phoneNumberToChange: string | null;
  /** The update that waits for the code to be confirmed. */
  changeNumberInfo: BillingProfileChange | null;
  /** The contact number of the open account; empty until it has come. */
  currentPhoneNo: string;
}

/** Every screen that reads it is opened after one was chosen, or copes without. */
export const noAccount = {} as AccountCard;

const initialState: DetailsState = {
  isLoading: false,
  hasError: false,
  hasListError: false,
  current_account: noAccount,
  current_account_item: {},
  errorMessage: null,
  state: null,
  shouldShowTAC: false,
  interRoamEligibility: null,
  tacResult: null,
  tacVerification: null,
  phoneNumberToChange: null,
  changeNumberInfo: null,
  currentPhoneNo: '',
};

export const getAccountMainV3Started = createAction('account/GET_ACCOUNT_MAIN_V3');
export const getAccountMainV6Started = createAction('account/GET_ACCOUNT_MAIN_V6');
export const getAccountMainSuccess = createAction<ListDelivery>('account/GET_ACCOUNT_MAIN_SUCCESS');
export const getAccountMainV3Success = createAction<ListDelivery>('account/GET_ACCOUNT_MAIN_V3_SUCCESS');
export const getAccountMainV6Success = createAction<ListDelivery>('account/GET_ACCOUNT_MAIN_V6_SUCCESS');
export const getAccountMainV3TibcoFailed = createAction<string>('account/GET_ACCOUNT_MAIN_V3_TIBCO_FAILED');
export const getAccountMainV3Failed = createAction<unknown>('account/GET_ACCOUNT_MAIN_V3_FAILED');
export const getAccountMainV6Wso2Failed = createAction<string>('account/GET_ACCOUNT_MAIN_V6_WSO2_FAILED');
export const getAccountMainV6Failed = createAction<unknown>('account/GET_ACCOUNT_MAIN_V6_FAILED');
export const getBillingFailed = createAction<{ error: unknown; cache: boolean }>('account/GET_BILLING_FAILED');
export const accountListIsEmpty = createAction('account/ACCOUNT_LIST_IS_EMPTY');
/** The bills of one account have come anew. */
export const billsRenewed = createAction<{ accountNumber: string; bills: BillingRecord }>('account/BILLS_RENEWED');
export const currentAccountSet = createAction<AccountCard>('account/SET_CURRENT_ACCOUNT');
export const currentPhoneNoStarted = createAction('account/FETCHING_CURRENT_PHONE_NO');
export const currentPhoneNoSuccess = createAction<{ billingAccountNumber: string; phone: string }>(
  'account/ADD_CURRENT_PHONE_NO_SUCCESS',
);
export const currentPhoneNoFailed = createAction('account/ADD_CURRENT_PHONE_NO_FAILED');
export const updateBillingEmailStarted = createAction('account/UPDATE_BILLING_EMAIL');
export const updateBillingEmailSuccess = createAction('account/UPDATE_BILLING_EMAIL_SUCCESS');
export const updateBillingEmailFailed = createAction('account/UPDATE_BILLING_EMAIL_FAILED');
export const updateBillingAddressStarted = createAction('account/UPDATE_BILLING_ADDRESS');
export const updateBillingAddressSuccess = createAction('account/UPDATE_BILLING_ADDRESS_SUCCESS');
export const updateBillingAddressFailed = createAction('account/UPDATE_BILLING_ADDRESS_FAILED');
export const updateContactNumberStarted = createAction('account/UPDATE_BILLING_CONTACT_NUMBER');
export const updateContactNumberSuccess = createAction('account/UPDATE_BILLING_CONTACT_NUMBER_SUCCESS');
export const updateContactNumberFailed = createAction('account/UPDATE_BILLING_CONTACT_NUMBER_FAILED');
export const updateAddOnStarted = createAction('account/REQUEST_UPDATE_ADD_ON');
export const updateAddOnSuccess = createAction<SwitchedAddOn>('account/REQUEST_UPDATE_ADD_ON_SUCCESS');
export const updateAddOnFailed = createAction('account/REQUEST_UPDATE_ADD_ON_FAILED');
export const irEligibilityStarted = createAction('account/REQUEST_IR_ELIGIBILITY');
export const irEligibilitySuccess = createAction<string>('account/REQUEST_IR_ELIGIBILITY_SUCCESS');
export const irEligibilityFailed = createAction('account/REQUEST_IR_ELIGIBILITY_FAILED');
export const pinPukStarted = createAction('account/REQUEST_PIN_PUK');
export const pinPukSuccess = createAction('account/REQUEST_PIN_PUK_SUCCESS');
export const pinPukFailed = createAction('account/REQUEST_PIN_PUK_FAILED');
export const tacStarted = createAction('account/REQUEST_TAC');
export const tacSuccess = createAction('account/REQUEST_TAC_SUCCESS');
export const tacFailed = createAction('account/REQUEST_TAC_FAILED');
export const apnStarted = createAction('account/REQUEST_APN');
export const apnSuccess = createAction('account/REQUEST_APN_SUCCESS');
export const apnFailed = createAction('account/REQUEST_APN_FAILED');
export const tacChangeNumberStarted = createAction<{ PhoneNumber: string }>('account/REQUEST_TAC_CHANGE_NUMBER');
export const tacChangeNumberSuccess = createAction<{ tacResult: SentCode; changeNumberInfo: BillingProfileChange }>(
  'account/REQUEST_TAC_CHANGE_NUMBER_SUCCESS',
);
export const tacChangeNumberFailed = createAction('account/REQUEST_TAC_CHANGE_NUMBER_FAILED');
export const verifyTacChangeNumberStarted = createAction('account/VERIFY_TAC_CHANGE_NUMBER');
export const verifyTacChangeNumberSuccess = createAction<{ Status: boolean }>(
  'account/VERIFY_TAC_CHANGE_NUMBER_SUCCESS',
);
export const verifyTacChangeNumberFailed = createAction<unknown>('account/VERIFY_TAC_CHANGE_NUMBER_FAILED');
export const resetAccountMain = createAction('account/RESET_ACCOUNT_MAIN');

const listStarted = isAnyOf(getAccountMainV3Started, getAccountMainV6Started);
const listDelivered = isAnyOf(getAccountMainSuccess, getAccountMainV3Success, getAccountMainV6Success);
const listFailed = isAnyOf(
  getAccountMainV3TibcoFailed,
  getAccountMainV3Failed,
  getAccountMainV6Wso2Failed,
  getAccountMainV6Failed,
);
const operationStarted = isAnyOf(
  currentPhoneNoStarted,
  updateBillingAddressStarted,
  updateContactNumberStarted,
  tacChangeNumberStarted,
  verifyTacChangeNumberStarted,
);
const operationSucceeded = isAnyOf(
  currentPhoneNoSuccess,
  updateBillingAddressSuccess,
  updateContactNumberSuccess,
  tacChangeNumberSuccess,
);
const operationFailed = isAnyOf(
  currentPhoneNoFailed,
  updateBillingAddressFailed,
  updateContactNumberFailed,
  tacChangeNumberFailed,
  verifyTacChangeNumberFailed,
);

export const details = createReducer(initialState, (on) =>
  on
    .addCase(getBillingFailed, (state, { payload: { error, cache } }) =>
      patch(state, { isLoading: false, hasError: !cache, hasListError: !cache, errorMessage: error }),
    )
    .addCase(accountListIsEmpty, (state) => patch(state, { isLoading: false }))
    .addCase(currentAccountSet, (state, { payload }) => {
      if (payload.billingAccountNumber !== state.current_account.billingAccountNumber) state.currentPhoneNo = '';
      state.current_account = payload;
    })
    .addCase(currentPhoneNoSuccess, (state, { payload: { billingAccountNumber, phone } }) => {
      // Another account may have been opened by then.
      if (billingAccountNumber === state.current_account.billingAccountNumber) state.currentPhoneNo = phone;
    })
    .addCase(updateContactNumberSuccess, (state) => patch(state, { currentPhoneNo: state.phoneNumberToChange ?? '' }))
    .addCase(irEligibilitySuccess, (state, { payload }) =>
      patch(state, { interRoamEligibility: payload, hasError: false }),
    )
    .addCase(tacSuccess, (state) => patch(state, { shouldShowTAC: true }))
    .addCase(tacChangeNumberStarted, (state, { payload }) => patch(state, { phoneNumberToChange: payload.PhoneNumber }))
    .addCase(tacChangeNumberSuccess, (state, { payload }) => patch(state, payload))
    .addCase(verifyTacChangeNumberSuccess, (state, { payload }) =>
      patch(state, { tacVerification: payload, hasError: false }),
    )
    .addCase(verifyTacChangeNumberFailed, (state, { payload }) => patch(state, { tacVerification: payload }))
    .addCase(resetAccountMain, () => initialState)
    .addMatcher(listStarted, (state) => patch(state, { isLoading: true, hasError: false, hasListError: false }))
    .addMatcher(listDelivered, (state, { payload }) =>
      patch(state, {
        isLoading: payload.isLoading,
        hasError: false,
        hasListError: false,
        state: payload.state,
      }),
    )
    .addMatcher(isAnyOf(getAccountMainSuccess, getAccountMainV3Success), (state, { payload }) => {
      // What has changed about the open account shows wherever it is open.
      const entry = payload.state === 'COMPLETE' && findEntry(payload.accounts, state.current_account);
      if (entry) patch(state.current_account, toCard(entry));
    })
    .addMatcher(listFailed, (state, { payload }) =>
      patch(state, { isLoading: false, hasError: true, errorMessage: payload }),
    )
    .addMatcher(isAnyOf(getAccountMainV3TibcoFailed, getAccountMainV3Failed), (state) =>
      patch(state, { hasListError: true }),
    )
    .addMatcher(operationStarted, (state) => patch(state, { isLoading: true, hasError: false }))
    .addMatcher(operationSucceeded, (state) => patch(state, { isLoading: false, hasError: false }))
    .addMatcher(operationFailed, (state) => patch(state, { isLoading: false, hasError: true }))
    .addMatcher(isAnyOf(updateBillingEmailStarted, updateBillingEmailSuccess), (state) =>
      patch(state, { hasError: false }),
    )
    .addMatcher(isAnyOf(updateBillingEmailFailed, irEligibilityFailed), (state) => patch(state, { hasError: true }))
    .addMatcher(isAnyOf(apnSuccess, apnFailed), (state) => patch(state, { shouldShowTAC: false })),
);
