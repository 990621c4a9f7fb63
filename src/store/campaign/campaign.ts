/*
 * Holds the content of one campaign request together with its loading and error flags. A start
 * raises isLoading and either ending lowers it again, so a start has to be followed by a success
 * or a failure.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';

import type { FunContent } from '@/services/homeTypes';

export const getFunContentStarted = createAction('campaign/GET_FUN_ZELVO_CONTENT');
export const getFunContentSuccess = createAction<FunContent>('campaign/GET_FUN_ZELVO_CONTENT_SUCCESS');
export const getFunContentFailed = createAction('campaign/GET_FUN_ZELVO_CONTENT_FAILED');

const initialState = { isLoading: false, hasError: false, funZelvoContent: null as FunContent | null };

/** The campaign with prizes that is on. */
export const campaign = createReducer(initialState, (on) =>
  on
    .addCase(getFunContentStarted, (state) => {
      // The content of the last success is left in place, here and after a failure.
      Object.assign(state, { isLoading: true, hasError: false });
    })
    .addCase(getFunContentSuccess, (_state, { payload }) => ({
      isLoading: false,
      hasError: false,
      funZelvoContent: payload,
    }))
    .addCase(getFunContentFailed, (state) => {
      Object.assign(state, { isLoading: false, hasError: true });
    }),
);
