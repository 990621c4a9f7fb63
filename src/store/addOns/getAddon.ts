import { createAction, createReducer } from '@reduxjs/toolkit';

import type { Failure } from '@/services/answers';
import type { SubscribedAddon, SubscribedAddonsResponse } from '@/services/api/campaignApi';
import { patch } from '@/utils/patch';

interface GetAddonState {
  /** What the open account has besides its plan. */
  subscribedAddon: SubscribedAddon[];
  subscribedError: Failure | null;
}

const initialState: GetAddonState = { subscribedAddon: [], subscribedError: null };

export const getAddonSubscribedStarted = createAction('addon/GET_ADDON_SUBSCRIBED');
/** Also tells of the television of the account. */
export const getAddonSubscribedSuccess = createAction<SubscribedAddonsResponse>('addon/GET_ADDON_SUBSCRIBED_SUCCESS');
export const getAddonSubscribedFailed = createAction<Failure>('addon/GET_ADDON_SUBSCRIBED_FAILED');

export const getAddon = createReducer(initialState, (on) =>
  on
    .addCase(getAddonSubscribedSuccess, (state, { payload }) =>
      patch(state, { subscribedAddon: payload.subscribeAddon }),
    )
    .addCase(getAddonSubscribedFailed, (state, { payload }) => patch(state, { subscribedError: payload }))
    .addCase(getAddonSubscribedStarted, () => initialState),
);
