import { createAction, createReducer } from '@reduxjs/toolkit';

import type { Failure } from '@/services/answers';
import { patch } from '@/utils/patch';

interface VerdoState {
  /** Whether an order for the customer's mobile account was under way when that was last asked. */
  openOrder: boolean | null;
  hasError: boolean;
}

const initialState: VerdoState = { openOrder: null, hasError: false };

export const getOpenOrdersSuccess = createAction<boolean>('verdo/GET_OPEN_ORDERS_SUCCESS');
export const getOpenOrdersFailed = createAction<Failure>('verdo/GET_OPEN_ORDERS_FAILED');

/** What an order for an existing mobile line goes by. */
export const verdo = createReducer(initialState, (on) =>
  on
    .addCase(getOpenOrdersSuccess, (_state, { payload }) => ({ openOrder: payload, hasError: false }))
    .addCase(getOpenOrdersFailed, (state) => patch(state, { hasError: true })),
);
