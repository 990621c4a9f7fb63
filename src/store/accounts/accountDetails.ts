import { createAction, createReducer } from '@reduxjs/toolkit';

import type { BillingRecord, ServiceAccount } from '@/services/types/accounts';
import type { ServiceSelection } from '@/store/accounts/accountInfoUtils';
import { currentAccountSet, updateAddOnSuccess } from '@/store/accounts/details';
import { lineOf } from '@/store/accounts/lines';
import type { RootState } from '@/store/store';
import { patch } from '@/utils/patch';

/** The SIM codes of a mobile line. */
export interface PhoneSettings {
  pin1?: string;
  puk1?: string;
}

interface LoadError {
  hasError: boolean;
  errorMsg: unknown;
}

interface AccountDetailsState {
  /** The account to which services and bills belong. */
  billingAccountNumber: string | null;
  /** The tabs of bills under an account, and the one open. */
  tabState: { index: number; routes: { key: string; title: string }[] };
  isLoading: boolean;
  hasError: boolean;
  list_of_services: ServiceAccount[];
  list_of_billings: BillingRecord;
  errorMessage: unknown;
  /** The service that the customer picked. */
  currentService: ServiceSelection;
  currentPhoneSettings: PhoneSettings;
  isBillingLoading: boolean;
  isServiceLoading: boolean;
  isBillingError: LoadError;
  isServiceError: LoadError;
}

const initialState: AccountDetailsState = {
  billingAccountNumber: null,
  tabState: {
    index: 0,
    routes: [
      { key: 'billing', title: 'Billing' },
      { key: 'payment', title: 'Payment' },
      { key: 'purchase', title: 'Purchase' },
    ],
  },
  isLoading: false,
  hasError: false,
  list_of_services: [],
  list_of_billings: {},
  errorMessage: null,
  // Every screen that reads it is opened after one was picked.
  currentService: {} as ServiceSelection,
  currentPhoneSettings: {},
  isBillingLoading: false,
  isServiceLoading: false,
  isBillingError: { hasError: false, errorMsg: null },
  isServiceError: { hasError: false, errorMsg: null },
};

export const getAccountDetailsStarted = createAction('accountDetails/GET_ACCOUNT_DETAILS');
export const getServicesSuccess = createAction<ServiceAccount[]>('accountDetails/GET_SERVICES_SUCCESS');
export const getBillingsSuccess = createAction<BillingRecord>('accountDetails/GET_BILLINGS_SUCCESS');
export const getAccountDetailsSuccess = createAction('accountDetails/GET_ACCOUNT_DETAILS_SUCCESS');
export const getAccountDetailsFailed = createAction<unknown>('accountDetails/GET_ACCOUNT_DETAILS_FAILED');
export const getServiceDetailsStarted = createAction('accountDetails/GET_SERVICE_DETAILS');
export const getServiceDetailsSuccess = createAction<ServiceAccount[]>('accountDetails/GET_SERVICE_DETAILS_SUCCESS');
export const getServiceDetailsFailed = createAction<unknown>('accountDetails/GET_SERVICE_DETAILS_FAILED');
export const getBillingDetailsStarted = createAction('accountDetails/GET_BILLING_DETAILS');
export const getBillingDetailsSuccess = createAction<BillingRecord>('accountDetails/GET_BILLING_DETAILS_SUCCESS');
export const getBillingDetailsFailed = createAction<unknown>('accountDetails/GET_BILLING_DETAILS_FAILED');
export const currentServiceSet = createAction<ServiceSelection>('accountDetails/SET_CURRENT_SERVICE');
export const currentTabSet = createAction<number>('accountDetails/SET_CURRENT_TAB');
export const phoneSettingsSet = createAction<PhoneSettings>('accountDetails/SET_PHONE_SETTINGS');
export const resetAccountDetails = createAction('accountDetails/RESET_ACCOUNT_DETAILS');

export const accountDetails = createReducer(initialState, (on) =>
  on
    .addCase(currentAccountSet, (state, { payload: { billingAccountNumber } }) => {
      if (billingAccountNumber === state.billingAccountNumber) return state;
      // What was loaded for one account must not stand under the name of the next until that one's answers are in.
      const { tabState, currentService, currentPhoneSettings } = state;
      return { ...initialState, billingAccountNumber, tabState, currentService, currentPhoneSettings };
    })
    .addCase(getAccountDetailsStarted, (state) => patch(state, { isLoading: true }))
    .addCase(getServicesSuccess, (state, { payload }) => {
      state.list_of_services = payload;
      // The open line shows what has just been bought for it.
      const subscriber = state.currentService.serviceObj?.SubscriberId;
      const renewed = subscriber && payload.find(({ SubscriberId }) => SubscriberId === subscriber);
      if (renewed) state.currentService.serviceObj = renewed;
    })
    .addCase(getBillingsSuccess, (state, { payload }) => patch(state, { list_of_billings: payload }))
    .addCase(getAccountDetailsSuccess, (state) => patch(state, { isLoading: false, hasError: false }))
    .addCase(getAccountDetailsFailed, (state, { payload }) =>
      patch(state, { isLoading: false, hasError: true, errorMessage: payload }),
    )
    .addCase(getServiceDetailsStarted, (state) =>
      patch(state, {
        isServiceLoading: true,
        list_of_services: [],
        isServiceError: initialState.isServiceError,
      }),
    )
    .addCase(getServiceDetailsSuccess, (state, { payload }) =>
      patch(state, { isServiceLoading: false, list_of_services: payload }),
    )
    .addCase(getServiceDetailsFailed, (state, { payload }) =>
      patch(state, { isServiceLoading: false, isServiceError: { hasError: true, errorMsg: payload } }),
    )
    .addCase(getBillingDetailsStarted, (state) =>
      patch(state, {
        isBillingLoading: true,
        list_of_billings: {},
        isBillingError: initialState.isBillingError,
      }),
    )
    .addCase(getBillingDetailsSuccess, (state, { payload }) =>
      patch(state, { isBillingLoading: false, list_of_billings: payload }),
    )
    .addCase(getBillingDetailsFailed, (state, { payload }) =>
      patch(state, { isBillingLoading: false, isBillingError: { hasError: true, errorMsg: payload } }),
    )
    .addCase(currentServiceSet, (state, { payload }) => {
      // The codes of one SIM card must not show as those of the next.
      if (payload.serviceObj.ServiceID !== state.currentService.serviceObj?.ServiceID) state.currentPhoneSettings = {};
      state.currentService = payload;
    })
    .addCase(updateAddOnSuccess, ({ currentService, list_of_services }, { payload: { line, code, isOn } }) => {
      // The picked service has a twin in the list, from which it is picked the next time.
      for (const service of [currentService.serviceObj, ...list_of_services]) {
        const addOn = lineOf(service, line)?.addOns.find(({ Code }) => Code === code);
        if (addOn) addOn.IsActivated = isOn ? 'enabled' : 'disabled';
      }
    })
    .addCase(currentTabSet, (state, { payload }) => {
      state.tabState.index = payload;
    })
    .addCase(phoneSettingsSet, (state, { payload }) => patch(state, { currentPhoneSettings: payload }))
    .addCase(resetAccountDetails, () => initialState),
);

// Two accounts or services opened quickly may answer in any order: a request about one of them names it by these.

export const openAccountNumber = ({ accounts }: RootState) => accounts.details.current_account.billingAccountNumber;
export const openServiceId = ({ accounts }: RootState) => accounts.accountDetails.currentService.serviceObj?.ServiceID;
