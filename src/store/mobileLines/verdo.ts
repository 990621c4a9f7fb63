import { createAction, createReducer } from '@reduxjs/toolkit';

import type { Failure } from '@/services/answers';
import type { ProductList, ValidityCheck } from '@/services/types/mobileLines';
import { patch } from '@/utils/patch';

/** A device for a line, a new plan for it, or more lines for its group. */
export type FlowType = 'SOFT_BUNDLE' | 'CHANGE_OF_PLAN' | 'ADD_SUPP_LINE';

/** Numbers from the operator's pool, or numbers brought over from another operator. */
export type SuppType = 'New Number' | 'MNP';

interface VerdoState {
  /** Empty once an order was left. */
  flowType?: FlowType | '';
  planType: string | null;
  suppType: SuppType | null;
  listOfProduct: ProductList | null;
  isLegacy: boolean;
  /** The reference of the order, from its validity check. */
  transactionId: string | null;
  validityCheck: ValidityCheck | null;
  /** Whether an order for the customer's mobile account was under way when that was last asked. */
  openOrder: boolean | null;
  isLoading: boolean;
  hasError: boolean;
}

const initialState: VerdoState = {
  planType: null,
  suppType: null,
  listOfProduct: null,
  isLegacy: false,
  transactionId: null,
  validityCheck: null,
  openOrder: null,
  isLoading: false,
  hasError: false,
};

export const setFlowType = createAction<FlowType | ''>('verdo/SET_FLOW_TYPE');
export const setPlanTypeVerdo = createAction<string>('verdo/SET_PLAN_TYPE');
export const setSuppType = createAction<SuppType | null>('verdo/SET_SUPP_TYPE');
export const setTransactionId = createAction<string | undefined>('verdo/SET_TRANSACTION_ID');
export const setValidityCheck = createAction<ValidityCheck>('verdo/SET_VALIDITY_CHECK');
export const get5gProductSuccess = createAction<ProductList | null>('verdo/GET_5G_PRODUCT_SUCCESS');
export const get5gProductFailed = createAction<Failure>('verdo/GET_5G_PRODUCT_FAILED');
export const setIsLegacySuccess = createAction<boolean>('verdo/SET_IS_LEGACY_SUCCESS');
export const setIsLegacyFailed = createAction('verdo/SET_IS_LEGACY_FAILED');
export const getOpenOrdersStarted = createAction('verdo/GET_OPEN_ORDERS');
export const getOpenOrdersSuccess = createAction<boolean>('verdo/GET_OPEN_ORDERS_SUCCESS');
export const getOpenOrdersFailed = createAction<Failure>('verdo/GET_OPEN_ORDERS_FAILED');

const done = { isLoading: false, hasError: false };
const failed = { isLoading: false, hasError: true };

/** What an order for an existing mobile line goes by. */
export const verdo = createReducer(initialState, (on) =>
  on
    .addCase(setFlowType, (state, { payload }) => patch(state, { flowType: payload }))
    .addCase(setPlanTypeVerdo, (state, { payload }) => patch(state, { planType: payload }))
    .addCase(setSuppType, (state, { payload }) => patch(state, { suppType: payload }))
    .addCase(setTransactionId, (state, { payload }) => patch(state, { transactionId: payload ?? null }))
    .addCase(setValidityCheck, (state, { payload }) => patch(state, { validityCheck: payload }))
    .addCase(get5gProductSuccess, (state, { payload }) => patch(state, { ...done, listOfProduct: payload }))
    .addCase(get5gProductFailed, (state) => patch(state, failed))
    .addCase(setIsLegacySuccess, (state, { payload }) => patch(state, { ...done, isLegacy: payload }))
    .addCase(setIsLegacyFailed, (state) => patch(state, failed))
    .addCase(getOpenOrdersStarted, (state) => patch(state, { isLoading: true, hasError: false, openOrder: null }))
    .addCase(getOpenOrdersSuccess, (state, { payload }) => patch(state, { ...done, openOrder: payload }))
    .addCase(getOpenOrdersFailed, (state) => patch(state, failed)),
);
