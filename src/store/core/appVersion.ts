/*
 * Keeps one version text, null until the first is set. Each new one replaces the whole state.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';

export const currentAppVersionSet = createAction<string>('persist/SET_CURRENT_APP_VERSION');

export const appVersion = createReducer({ persistAppVersion: null as string | null }, (on) =>
  on.addCase(currentAppVersionSet, (_, { payload }) => ({ persistAppVersion: payload })),
);
