import { createAction, createReducer } from '@reduxjs/toolkit';

export const forceLogoutDone = createAction<boolean>('persist/FORCE_LOGOUT');

export const forceAction = createReducer({ forceLogoutFlag: false }, (on) =>
  on.addCase(forceLogoutDone, (_, { payload }) => ({ forceLogoutFlag: payload })),
);
