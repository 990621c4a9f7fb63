/*
 * Keeps the links by screen and, independently, a piece of link data as text. The cases assign to
 * the draft that Immer provides, which yields a new state without changing the old one.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';

export interface LinkingTable {
  prefixes: string[];
  /**
   * A screen has either a path of its own or an object with the paths nested under it.
   */
  config: { screens: Record<string, string | { screens: Record<string, string> }> };
}

export const getDeepLinkStarted = createAction('deeplink/GET_DEEPLINK');
export const getDeepLinkSuccess = createAction<LinkingTable>('deeplink/GET_DEEPLINK_SUCCESS');
export const getDeepLinkFailed = createAction('deeplink/GET_DEEPLINK_FAIL');
export const setDeepLinkData = createAction<string>('deeplink/SET_DEEPLINK_DATA');

/**
 * The text 'null' marks that no link data has been set; a comparison with null does not find it.
 */
const initialState = { deepLinkConfig: null as LinkingTable | null, deeplinkData: 'null' };

export const deeplink = createReducer(initialState, (on) =>
  on
    .addCase(getDeepLinkStarted, (state) => {
      // The old table goes at the start, so it cannot be read while the next is on its way.
      state.deepLinkConfig = null;
    })
    .addCase(getDeepLinkSuccess, (state, { payload }) => {
      state.deepLinkConfig = payload;
    })
    .addCase(setDeepLinkData, (state, { payload }) => {
      state.deeplinkData = payload;
    }),
);
