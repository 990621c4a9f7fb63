import { createAction, createReducer } from '@reduxjs/toolkit';

export const toggleAllowTrace = createAction<boolean>('persist/TOGGLE_ALLOW_TRACE');

/** Whether the customer allowed tracking; asked for on iOS only. */
export const trace = createReducer({ allow: false }, (on) =>
  on.addCase(toggleAllowTrace, (_, { payload }) => ({ allow: payload })),
);
