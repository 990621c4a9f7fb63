/*
 * Keeps the loading and error flags for three kinds of request, loading the banks, submitting the
 * form and rechecking how an account is paid, together with the banks for the card form. The
 * requests dispatch a start action, then a success or a failure. All three share one pair of
 * flags, so these follow whichever request reported last.
 */
import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';

import type { InvoiceProfile } from '@/services/types/accounts';
import type { AutopayBank } from '@/services/types/autopay';
import { patch } from '@/utils/patch';

const initialState = { isLoading: false, hasError: false, list_of_banks: [] as AutopayBank[] };

export const getBankListStarted = createAction('autoPayForm/GET_BANK_LIST');
export const getBankListSuccess = createAction<AutopayBank[]>('autoPayForm/GET_BANK_LIST_SUCCESS');
export const getBankListFailed = createAction('autoPayForm/GET_BANK_LIST_FAILED');
// These three carry nothing: request and answer may hold a card.
export const submitAutoPayFormStarted = createAction('autoPayForm/SUBMIT_AUTO_PAY_FORM');
export const submitAutoPayFormSuccess = createAction('autoPayForm/SUBMIT_AUTO_PAY_FORM_SUCCESS');
export const submitAutoPayFormFailed = createAction('autoPayForm/SUBMIT_AUTO_PAY_FORM_FAILED');
export const updatePayMethodStarted = createAction('autoPayForm/UPDATE_AUTOPAY_PAY_METHOD');
/**
 * The profile is missing when the listed account has no InvoiceProfileIntegration. The reducer
 * below acts on the type alone and stores neither field.
 */
export const updatePayMethodSuccess = createAction<{ accountNumber: string; profile?: InvoiceProfile }>(
  'autoPayForm/UPDATE_AUTOPAY_PAY_METHOD_SUCCESS',
);
export const updatePayMethodFailed = createAction('autoPayForm/UPDATE_AUTOPAY_PAY_METHOD_FAILED');

/**
 * A start of the bank list begins from the initial state, dropping old banks and the old error;
 * the other two starts keep both until an answer comes. getBankListSuccess runs through its case
 * first and then through the matcher, which clears the flags.
 */
export const autoPayForm = createReducer(initialState, (on) =>
  on
    .addCase(getBankListStarted, () => ({ ...initialState, isLoading: true }))
    .addCase(getBankListSuccess, (state, { payload }) => patch(state, { list_of_banks: payload }))
    .addMatcher(isAnyOf(submitAutoPayFormStarted, updatePayMethodStarted), (state) => patch(state, { isLoading: true }))
    .addMatcher(isAnyOf(getBankListSuccess, submitAutoPayFormSuccess, updatePayMethodSuccess), (state) =>
      patch(state, { isLoading: false, hasError: false }),
    )
    .addMatcher(isAnyOf(getBankListFailed, submitAutoPayFormFailed, updatePayMethodFailed), (state) =>
      patch(state, { isLoading: false, hasError: true }),
    ),
);
