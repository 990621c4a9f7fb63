import { createAction, createReducer } from '@reduxjs/toolkit';

import type { Scheme } from '@/config/look/colors';
import { patch } from '@/utils/patch';

export const appThemeSet = createAction<Scheme>('persist/SET_APP_THEME');
export const accountThemeSwitched = createAction<boolean>('persist/ SWITCH_ACCOUNT_THEME');

export const theme = createReducer({ scheme: 'light' as Scheme, isBusinessAcc: false }, (on) =>
  on
    .addCase(appThemeSet, (state, { payload }) => patch(state, { scheme: payload }))
    .addCase(accountThemeSwitched, (state, { payload }) => patch(state, { isBusinessAcc: payload })),
);
