import { createAction, createReducer } from '@reduxjs/toolkit';

export const eventLogged = createAction<Record<string, unknown>>('analytics/LOG_EVENTS');
export const userIdSet = createAction<string | null>('analytics/SET_USER_ID');
export const userPropertySet = createAction<{ property: string; value: string | null }>('analytics/SET_USER_PROPERTY');

const initialState: Record<string, unknown> = {
  event: null,
  param_id: null,
  param_type: null,
  param_content: null,
  user_id: null,
  user_property: null,
};

/** Mirrors what was last logged. */
export const firebase = createReducer(initialState, (on) =>
  on
    .addCase(eventLogged, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(userIdSet, (state, { payload }) => ({ ...state, user_id: payload }))
    .addCase(userPropertySet, (state, { payload }) => ({ ...state, user_property: payload })),
);
