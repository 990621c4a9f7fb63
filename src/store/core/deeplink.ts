/*
 * Keeps the table of links from the last fetch and, apart from it, a piece of link data as text. A
 * start clears the table, so it is null until a fetch succeeds.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { patch } from '@/utils/patch';

export interface LinkingTable {
  prefixes: string[];
  /**
   * A text is the path of a screen; an object holds the paths of the screens nested in it.
   */
  config: { screens: Record<string, string | { screens: Record<string, string> }> };
}

export const getDeepLinkStarted = createAction('deeplink/GET_DEEPLINK');
export const getDeepLinkSuccess = createAction<LinkingTable>('deeplink/GET_DEEPLINK_SUCCESS');
export const getDeepLinkFailed = createAction('deeplink/GET_DEEPLINK_FAIL');
export const setDeepLinkData = createAction<string>('deeplink/SET_DEEPLINK_DATA');

/**
 * deeplinkData begins as the text 'null', which is truthy.
 */
const initialState = { deepLinkConfig: null as LinkingTable | null, deeplinkData: 'null' };

export const deeplink = createReducer(initialState, (on) =>
  on
    .addCase(getDeepLinkStarted, (state) => patch(state, { deepLinkConfig: null }))
    .addCase(getDeepLinkSuccess, (state, { payload }) => patch(state, { deepLinkConfig: payload }))
    .addCase(setDeepLinkData, (state, { payload }) => patch(state, { deeplinkData: payload })),
);
