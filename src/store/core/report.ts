/*
 * Keeps the transaction id of the last report that got through and, separately, the last refresh
 * token error. Starting or failing a report changes nothing here, so an id stands until the next
 * success or resetReport.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { patch } from '@/utils/patch';

export const sendErrorStarted = createAction('report/SEND_ERROR_MESSAGE');
export const sendErrorSuccess = createAction<string | undefined>('report/SEND_ERROR_MESSAGE_SUCCESS');
export const sendErrorFailed = createAction('report/SEND_ERROR_MESSAGE_FAILED');
export const resetReport = createAction('report/RESET_ERROR_MESSAGE');
export const refreshTokenError = createAction<unknown>('report/REFRESH_TOKEN_ERROR');

/**
 * An empty trxID means none yet or reset; undefined means a success without an id.
 */
const initialState = { trxID: '' as string | undefined, refreshTokenError: null as unknown };

export const report = createReducer(initialState, (on) =>
  on
    .addCase(sendErrorSuccess, (state, { payload }) => patch(state, { trxID: payload }))
    .addCase(resetReport, (state) => patch(state, { trxID: '' }))
    .addCase(refreshTokenError, (state, { payload }) => patch(state, { refreshTokenError: payload })),
);
