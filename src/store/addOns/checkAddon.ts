import { createAction, createReducer } from '@reduxjs/toolkit';
import { patch } from '@/utils/patch';

const initialState = {
  /** Whether an order for the account is under way. It counts as one until a check says otherwise. */
  addonOpenOrder: true,
};

export const getAddonOpenOrderSuccess = createAction<boolean>('addon/GET_ADDON_OPEN_ORDER_SUCCESS');
export const getAddonOpenOrderFailed = createAction('addon/GET_ADDON_OPEN_ORDER_FAILED');
export const resetAddonOpenOrder = createAction('addon/RESET_ADDON_OPEN_ORDER');
export const resetCheckAddon = createAction('addon/RESET_CHECK_ADDON');

/** What is asked before something is ordered for a home. */
export const checkAddon = createReducer(initialState, (on) =>
  on
    .addCase(getAddonOpenOrderSuccess, (state, { payload }) => patch(state, { addonOpenOrder: payload }))
    .addCase(getAddonOpenOrderFailed, (state) => patch(state, { addonOpenOrder: true }))
    .addCase(resetAddonOpenOrder, (state) => patch(state, { addonOpenOrder: true }))
    .addCase(resetCheckAddon, () => initialState),
);
