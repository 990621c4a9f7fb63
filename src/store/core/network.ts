/*
 * Keeps the connection state as it was last reported. Nothing is measured here: the caller of
 * setInternetStatus has to report each change.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { patch } from '@/utils/patch';

export const setInternetStatus = createAction<boolean>('network/SET_INTERNET_STATUS');

/** Connected until the phone says otherwise. */
export const network = createReducer({ isLoading: false, hasError: false, isConnected: true }, (on) =>
  on.addCase(setInternetStatus, (state, { payload }) => patch(state, { isConnected: payload })),
);
