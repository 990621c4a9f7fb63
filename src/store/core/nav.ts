/*
 * Keeps two separate notes on navigation, each replaced by its own action.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { patch } from '@/utils/patch';

export const activeScreenSet = createAction<string>('nav/SET_ACTIVE_SCREEN');
export const screenStateSet = createAction<string>('nav/SET_SCREEN_STATE');

/**
 * screenState is an empty object until the first screenStateSet and a text after it, so readers
 * must allow for both.
 */
const initialState = { activeScreen: '', screenState: {} as string | object };

export const nav = createReducer(initialState, (on) =>
  on
    .addCase(activeScreenSet, (state, { payload }) => patch(state, { activeScreen: payload }))
    .addCase(screenStateSet, (state, { payload }) => patch(state, { screenState: payload })),
);
