/*
 * Keeps whether the last version check failed, and defines the actions of that check. The two
 * maintenance actions have no case in this reducer; the tests read their effect from the app
 * state.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';

import type { VersionAnswer } from '@/services/api/appVersionApi';
import { patch } from '@/utils/patch';

export const getVersionStarted = createAction('app/GET_VERSION');
export const getVersionSuccess = createAction<VersionAnswer>('app/GET_VERSION_SUCCESS');
export const getVersionFailed = createAction('app/GET_VERSION_FAILED');
/** Carries the end in Unix seconds, when it is known. */
export const maintenanceStarted = createAction<number | null>('app/SET_MAINTENANCE_FLAG');
/**
 * A check that does not end in maintenance dispatches this, even when its request failed.
 */
export const maintenanceEnded = createAction('app/RESET_MAINTENANCE_FLAG');

const initialState = { hasError: false, errorMessage: null, newVersionUpdate: false, isMaintenance: false };

/**
 * A start clears the last error, so hasError is false while a new check runs.
 */
export const version = createReducer(initialState, (on) =>
  on
    .addCase(getVersionStarted, (state) => patch(state, { hasError: false }))
    .addCase(getVersionSuccess, (state) => patch(state, { hasError: false }))
    .addCase(getVersionFailed, (state) => patch(state, { hasError: true })),
);
