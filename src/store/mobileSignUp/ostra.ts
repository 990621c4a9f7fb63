import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';

import type { CustomerValidityResult, SignupCatalogue, SignupProduct } from '@/services/types/mobileSignUp';
import type { RootState } from '@/store/store';
import { patch } from '@/utils/patch';

/** A link may name any other kind, which then lists the device plans. */
export type PlanType = 'Ultimate Plan' | 'Value Plan' | 'Device Plan' | (string & {});

const initialState = {
  /** Of the catalogue, which is loaded under the busy overlay: no load raises `isLoading`. */
  hasError: false,
  isLoading: false,
  listOfProduct: null as SignupCatalogue | null,
  /** No name, but the code of the listed plan whose details are shown. */
  selectedPlanName: null as string | null,
  /** Of the last check that the customer passed. */
  ostraCustomerInfo: null as CustomerValidityResult | null,
  hasStockError: false,
  hasCustomerValidationError: false,
  planType: undefined as PlanType | undefined,
  selectedDevice: undefined as SignupProduct | undefined,
};

export const getProductListStarted = createAction('ostra/GET_OSTRA_PRODUCT');
export const getProductListSuccess = createAction<SignupCatalogue>('ostra/GET_OSTRA_PRODUCT_SUCCESS');
export const getProductListFailed = createAction('ostra/GET_OSTRA_PRODUCT_FAILED');
export const getDeviceBundlesStarted = createAction('ostra/GET_DEVICE_BUNDLE_PRODUCT');
export const getDeviceBundlesSuccess = createAction<SignupCatalogue>('ostra/GET_DEVICE_BUNDLE_PRODUCT_SUCCESS');
export const getDeviceBundlesFailed = createAction('ostra/GET_DEVICE_BUNDLE_PRODUCT_FAILED');
export const validateCustomerStarted = createAction('ostra/VALIDATE_CUSTOMER');
export const validateCustomerSuccess = createAction<CustomerValidityResult>('ostra/VALIDATE_CUSTOMER_SUCCESS');
export const validateCustomerFailed = createAction('ostra/VALIDATE_CUSTOMER_FAILED');
export const setSelectedPlan = createAction<string>('ostra/SET_SELECTED_PLAN');
export const setPlanType = createAction<PlanType>('ostra/SET_PLAN_TYPE');
export const setSelectedDevice = createAction<SignupProduct>('ostra/SET_SELECTED_DEVICE');
export const checkStockStarted = createAction('ostra/CHECK_STOCK');
export const checkStockSuccess = createAction('ostra/CHECK_STOCK_SUCCESS');
export const checkStockFailed = createAction('ostra/CHECK_STOCK_FAILED');

/** What the mobile sign-up knows before a line enters the cart. */
export const ostra = createReducer(initialState, (on) =>
  on
    .addCase(validateCustomerStarted, (state) => patch(state, { hasCustomerValidationError: false }))
    .addCase(validateCustomerSuccess, (state, { payload }) =>
      patch(state, { ostraCustomerInfo: payload, hasCustomerValidationError: false }),
    )
    .addCase(validateCustomerFailed, (state) => patch(state, { hasCustomerValidationError: true }))
    .addCase(setSelectedPlan, (state, { payload }) => patch(state, { selectedPlanName: payload }))
    .addCase(setPlanType, (state, { payload }) => patch(state, { planType: payload }))
    .addCase(setSelectedDevice, (state, { payload }) => patch(state, { selectedDevice: payload }))
    .addCase(checkStockFailed, (state) => patch(state, { hasStockError: true }))
    .addMatcher(isAnyOf(checkStockStarted, checkStockSuccess), (state) => patch(state, { hasStockError: false }))
    .addMatcher(isAnyOf(getProductListStarted, getDeviceBundlesStarted), (state) =>
      patch(state, { hasError: false, isLoading: true }),
    )
    .addMatcher(isAnyOf(getProductListSuccess, getDeviceBundlesSuccess), (state, { payload }) =>
      patch(state, { hasError: false, isLoading: false, listOfProduct: payload }),
    )
    .addMatcher(isAnyOf(getProductListFailed, getDeviceBundlesFailed), (state) =>
      patch(state, { hasError: true, isLoading: false }),
    ),
);

export const isDevicePlan = (state: RootState) => state.ostra.ostra.planType === 'Device Plan';

/** The number of the order that is being put together. */
export const transactionIdOf = (state: RootState) => state.ostra.ostra.ostraCustomerInfo?.TransactionID;

/** Whether the customer pays nothing upfront. */
export const isExempt = (state: RootState) => state.ostra.ostra.ostraCustomerInfo?.bypassUpfrontPayment === true;

/** How many lines of the plan type that is being bought the customer may order. */
export function lineAllowance(state: RootState): number {
  const customer = state.ostra.ostra.ostraCustomerInfo;
  return Number(isDevicePlan(state) ? customer?.TotalAvailableDeviceBundleLines : customer?.TotalAvailableLines) || 0;
}

/** The detailed offer of a listed plan. */
export const offerOfPlan = (state: RootState, productCode: string | null | undefined) =>
  state.ostra.ostra.listOfProduct?.PromotionalProduct.find(
    ({ OriginalProductCode }) => OriginalProductCode === productCode,
  );
