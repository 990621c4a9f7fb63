import { createAction, createReducer } from '@reduxjs/toolkit';

import type { MicrositeDocument } from '@/services/types/offers';
import { patch } from '@/utils/patch';

const initialState = {
  isLoading: false,
  hasError: false,
  micrositeContent: [] as MicrositeDocument,
  selectedContent: {},
};

export const getMicrositeContentStarted = createAction('microsite/GET_MICROSITE_CONTENT');
export const getMicrositeContentSuccess = createAction<MicrositeDocument>('microsite/GET_MICROSITE_CONTENT_SUCCESS');
export const getMicrositeContentFailed = createAction('microsite/GET_MICROSITE_CONTENT_FAILED');
export const resetMicrositeContent = createAction('microsite/RESET_MICROSITE_CONTENT');

/** The plans that the content site advertises to everybody. */
export const microsite = createReducer(initialState, (on) =>
  on
    .addCase(getMicrositeContentStarted, (state) => patch(state, { isLoading: true, hasError: false }))
    .addCase(getMicrositeContentSuccess, (_state, { payload }) => ({ ...initialState, micrositeContent: payload }))
    .addCase(getMicrositeContentFailed, (state) => patch(state, { isLoading: false, hasError: true }))
    .addCase(resetMicrositeContent, () => initialState),
);
