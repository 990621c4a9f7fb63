import { createAction, createReducer } from '@reduxjs/toolkit';
import { patch } from '@/utils/patch';

const MAX_ENTRIES = 200;

export const addLog = createAction<unknown>('apilog/ADDLOG');
export const resetLog = createAction('apilog/RESET');

/** Requests, answers and failures as they came, without their secrets. Stays empty in production. */
export const apilog = createReducer({ logItem: [] as unknown[] }, (on) =>
  on
    .addCase(addLog, (state, { payload }) => patch(state, { logItem: [...state.logItem, payload].slice(-MAX_ENTRIES) }))
    .addCase(resetLog, (state) => patch(state, { logItem: [] })),
);
