import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';

import type { Failure } from '@/services/answers';
import type { CodedValue, SimCustomerInfo } from '@/services/types/lineServices';
import { patch } from '@/utils/patch';

/** Where a SIM card goes in place of the billing address. */
export interface SimDeliveryAddress {
  addressLine1: string;
  addressLine2: string;
  postcode: string;
  city: string;
  /** The state's code. */
  state: CodedValue['valueId'];
  country: 'Malaysia';
  fullAddress: string;
}

/** False until a check was answered; `status` says whether a replacement is under way. */
type OrderStatus = false | { status?: boolean };

const initialState = {
  isLoading: false,
  hasError: false as false | Failure,
  orderStatus: false as OrderStatus,
  replacementReasonType: [] as CodedValue[],
  stateType: [] as CodedValue[],
  customerInfo: null as SimCustomerInfo | null,
  deliveryInfo: null as SimDeliveryAddress | null,
  isSameAsBillingAddress: true,
  billingAddress: null as string | null,
  orderId: null as string | null,
};

export const checkOrderStarted = createAction('simCard/GET_CHECK_ORDER_SIM_REPLACEMENT');
export const checkOrderSuccess = createAction<OrderStatus>('simCard/GET_CHECK_ORDER_SIM_REPLACEMENT_SUCCESS');
export const checkOrderFailed = createAction<Failure>('simCard/GET_CHECK_ORDER_SIM_REPLACEMENT_FAILED');
export const reasonsStarted = createAction('simCard/GET_LIST_OF_REASON');
export const reasonsSuccess = createAction<CodedValue[]>('simCard/GET_LIST_OF_REASON_SUCCESS');
export const reasonsFailed = createAction<Failure>('simCard/GET_LIST_OF_REASON_FAILED');
export const statesStarted = createAction('simCard/GET_LIST_OF_STATE');
export const statesSuccess = createAction<CodedValue[]>('simCard/GET_LIST_OF_STATE_SUCCESS');
export const statesFailed = createAction<Failure>('simCard/GET_LIST_OF_STATE_FAILED');
export const customerStarted = createAction('simCard/GET_CUSTOMER_INFO');
export const customerSuccess = createAction<SimCustomerInfo | null>('simCard/GET_CUSTOMER_INFO_SUCCESS');
export const customerFailed = createAction<Failure>('simCard/GET_CUSTOMER_INFO_FAILED');
export const feeStarted = createAction('simCard/GET_REPLACEMENT_FEE_DATA');
export const feeSuccess = createAction('simCard/GET_REPLACEMENT_FEE_DATA_SUCCESS');
export const feeFailed = createAction<Failure>('simCard/GET_REPLACEMENT_FEE_DATA_FAILED');
export const submitStarted = createAction('simCard/SUBMIT_SIM_REPLACEMENT_ORDER');
export const submitSuccess = createAction('simCard/SUBMIT_SIM_REPLACEMENT_ORDER_SUCCESS');
export const submitFailed = createAction<Failure>('simCard/SUBMIT_SIM_REPLACEMENT_ORDER_FAILED');
export const setDeliveryAddress = createAction<SimDeliveryAddress>('simCard/SET_DELIVERY_ADDRESS');
export const setBillingAddress = createAction<string>('simCard/SET_BILLING_ADDRESS');
export const setDeliveryType = createAction<boolean>('simCard/SET_DELIVERY_TYPE');
export const setOrderId = createAction<string>('simCard/SET_ORDER_ID');

const done = { isLoading: false, hasError: false } as const;

export const simCard = createReducer(initialState, (on) =>
  on
    .addCase(checkOrderSuccess, (state, { payload }) => patch(state, { ...done, orderStatus: payload }))
    .addCase(reasonsSuccess, (state, { payload }) => patch(state, { ...done, replacementReasonType: payload }))
    .addCase(statesSuccess, (state, { payload }) => patch(state, { ...done, stateType: payload }))
    .addCase(customerSuccess, (state, { payload }) => patch(state, { isLoading: false, customerInfo: payload }))
    .addCase(setDeliveryAddress, (state, { payload }) => patch(state, { deliveryInfo: payload }))
    .addCase(setBillingAddress, (state, { payload }) => patch(state, { billingAddress: payload }))
    .addCase(setDeliveryType, (state, { payload }) => patch(state, { isSameAsBillingAddress: payload }))
    .addCase(setOrderId, (state, { payload }) => patch(state, { orderId: payload }))
    .addMatcher(
      isAnyOf(checkOrderStarted, reasonsStarted, statesStarted, customerStarted, feeStarted, submitStarted),
      (state) => patch(state, { isLoading: true, hasError: false }),
    )
    .addMatcher(isAnyOf(feeSuccess, submitSuccess), (state) => patch(state, { isLoading: false }))
    .addMatcher(
      isAnyOf(checkOrderFailed, reasonsFailed, statesFailed, customerFailed, feeFailed, submitFailed),
      (state, { payload }) => patch(state, { isLoading: false, hasError: payload }),
    ),
);

/** Whether a replacement is under way; nothing while that is not known. */
export const hasOpenSimOrder = ({ orderStatus }: typeof initialState) => (orderStatus ? orderStatus.status : undefined);
