import { createAction, createReducer } from '@reduxjs/toolkit';

import type { FunContent } from '@/services/types/offers';
import { patch } from '@/utils/patch';

export const getFunContentStarted = createAction('campaign/GET_FUN_ZELVO_CONTENT');
export const getFunContentSuccess = createAction<FunContent>('campaign/GET_FUN_ZELVO_CONTENT_SUCCESS');
export const getFunContentFailed = createAction('campaign/GET_FUN_ZELVO_CONTENT_FAILED');

const initialState = { isLoading: false, hasError: false, funZelvoContent: null as FunContent | null };

/** The campaign with prizes that is on. */
export const campaign = createReducer(initialState, (on) =>
  on
    .addCase(getFunContentStarted, (state) => patch(state, { isLoading: true, hasError: false }))
    .addCase(getFunContentSuccess, (_state, { payload }) => ({
      isLoading: false,
      hasError: false,
      funZelvoContent: payload,
    }))
    .addCase(getFunContentFailed, (state) => patch(state, { isLoading: false, hasError: true })),
);
