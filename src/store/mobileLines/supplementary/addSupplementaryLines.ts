import { createAction, createReducer } from '@reduxjs/toolkit';

import type { Failure } from '@/services/answers';
import type { AvailableNumbers } from '@/services/types/mobileLines';
import { patch } from '@/utils/patch';

interface AddSupplementaryLinesState {
  /** The lines are being submitted. */
  isLoading: boolean;
  hasError: boolean;
  submitOrderError: boolean;
  isLoadingRetrieveNumber: boolean;
  hasErrorRetrieveNumber: boolean;
  availableNumbers: AvailableNumbers | null;
  /** Picked, and not yet reserved. */
  userSelectedNumber: string;
  userSelectedSKUCode: string;
  /** In ringgit, for the verified lines of the cart. What is paid is what the back end calculates. */
  totalUpfrontPayment: number;
}

const initialState: AddSupplementaryLinesState = {
  isLoading: false,
  hasError: false,
  submitOrderError: false,
  isLoadingRetrieveNumber: false,
  hasErrorRetrieveNumber: false,
  availableNumbers: null,
  userSelectedNumber: '',
  userSelectedSKUCode: '',
  totalUpfrontPayment: 0,
};

export const addMemberStarted = createAction('addSupplementaryLines/ADD_MEMBER_SUPPLEMENTARY');
export const addMemberSuccess = createAction('addSupplementaryLines/ADD_MEMBER_SUPPLEMENTARY_SUCCESS');
export const addMemberFailed = createAction<Failure>('addSupplementaryLines/ADD_MEMBER_SUPPLEMENTARY_FAILED');
export const getNumbersStarted = createAction('addSupplementaryLines/GET_5G_AVAILABLE_NUMBER');
export const getNumbersSuccess = createAction<AvailableNumbers>(
  'addSupplementaryLines/GET_5G_AVAILABLE_NUMBER_SUCCESS',
);
export const getNumbersFailed = createAction<Failure>('addSupplementaryLines/GET_5G_AVAILABLE_NUMBER_FAILED');
export const setUserSelectedNumber = createAction<string>('addSupplementaryLines/SET_USER_SELECTED_NUMBER');
export const setUserSelectedSKUCode = createAction<string>('addSupplementaryLines/SET_USER_SELECTED_SKUCODE');
export const currentTotalSet = createAction<number>('addSupplementaryLines/SET_CURRENT_TOTAL_UPFRONT_PAYMENT');
export const resetCurrentTotalUpfrontPayment = createAction(
  'addSupplementaryLines/RESET_CURRENT_TOTAL_UPFRONT_PAYMENT',
);
export const resetEverythingAddSupp = createAction('addSupplementaryLines/RESET_EVERYTHING');

/** The order of more lines for a group: the search for numbers, the running total and the submission. */
export const addSupplementaryLines = createReducer(initialState, (on) =>
  on
    .addCase(addMemberStarted, (state) => patch(state, { isLoading: true, submitOrderError: false }))
    .addCase(addMemberSuccess, (state) => patch(state, { isLoading: false, submitOrderError: false }))
    .addCase(addMemberFailed, (state) => patch(state, { isLoading: false, submitOrderError: true }))
    .addCase(getNumbersStarted, (state) =>
      patch(state, { isLoadingRetrieveNumber: true, hasErrorRetrieveNumber: false }),
    )
    .addCase(getNumbersSuccess, (state, { payload }) =>
      patch(state, { isLoadingRetrieveNumber: false, hasErrorRetrieveNumber: false, availableNumbers: payload }),
    )
    .addCase(getNumbersFailed, (state) =>
      patch(state, { isLoadingRetrieveNumber: false, hasErrorRetrieveNumber: true }),
    )
    .addCase(setUserSelectedNumber, (state, { payload }) => patch(state, { userSelectedNumber: payload }))
    .addCase(setUserSelectedSKUCode, (state, { payload }) => patch(state, { userSelectedSKUCode: payload }))
    .addCase(currentTotalSet, (state, { payload }) => patch(state, { totalUpfrontPayment: payload }))
    .addCase(resetCurrentTotalUpfrontPayment, (state) => patch(state, { totalUpfrontPayment: 0 }))
    .addCase(resetEverythingAddSupp, () => initialState),
);
