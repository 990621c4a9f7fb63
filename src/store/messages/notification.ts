import { createAction, createReducer } from '@reduxjs/toolkit';

import type { PushMessage } from '@/platform/vendors/messageTypes';
import type { Failure } from '@/services/answers';
import { optOutNotification } from '@/store/identity/profile';
import { patch } from '@/utils/patch';

/** A push message that arrived on this phone. */
export interface CachedPushMessage extends PushMessage {
  title: string;
  body: string;
  isRead: boolean;
  /** As all times of messages: "01 May, 2024, 09:30 AM". */
  dateTime: string;
}

export const savePlayerId = createAction<string>('persist/SAVE_PLAYER_ID');
export const optInStarted = createAction('persist/OPTIN_NOTIFICATION');
export const optInSucceeded = createAction('persist/OPTIN_SUCCESS');
export const optInFailed = createAction<Failure>('persist/OPTIN_FAILED');
export const notificationAdded = createAction<CachedPushMessage>('persist/ADD_NOTIFICATION');
// These two take the id of a message. One that came twice is one to the customer.
export const readCachedNotification = createAction<string>('persist/UPDATE_NEW_MSG_COUNT');
export const deleteCachedNotification = createAction<string>('persist/DELETE_NOTIFICATION');
export const deleteAllCachedNotification = createAction('persist/DELETE_ALL_NOTIFICATION');

const initialState = {
  /** Newest first. */
  messages: [] as CachedPushMessage[],
  /** The back end knows that this customer wants messages on this phone. */
  optin: false,
  /** How the push service knows this phone. */
  playerId: '',
  /** Shown to the support team; nothing sets it. */
  mid: '',
};

/** The push messages of this phone, and its registration for them. */
export const notification = createReducer(initialState, (on) =>
  on
    .addCase(savePlayerId, (state, { payload }) => patch(state, { playerId: payload }))
    .addCase(optInSucceeded, (state) => patch(state, { optin: true }))
    .addCase(optInFailed, (state) => patch(state, { optin: false }))
    .addCase(optOutNotification, () => initialState)
    .addCase(notificationAdded, (state, { payload }) => {
      state.messages.unshift(payload);
    })
    .addCase(readCachedNotification, (state, { payload: id }) => {
      for (const message of state.messages) if (message.notificationId === id) message.isRead = true;
    })
    .addCase(deleteCachedNotification, (state, { payload: id }) =>
      patch(state, { messages: state.messages.filter(({ notificationId }) => notificationId !== id) }),
    )
    .addCase(deleteAllCachedNotification, (state) => patch(state, { messages: [] })),
);
