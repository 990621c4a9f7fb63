import { createAction, createReducer } from '@reduxjs/toolkit';

import type { ServerMessage } from '@/services/api/notificationApi';
import { optOutNotification } from '@/store/identity/profile';
import { patch } from '@/utils/patch';

export const serverMessagesSet = createAction<ServerMessage[]>(
  'notificationOneSignal/SET_NOTIFICATION_ONE_SIGNAL_DATA_SUCCESS',
);
export const serverMessagesChanged = createAction('notificationOneSignal/READ_ONE_SIGNAL_NOTIFICATION_SUCCESS');

const initialState = { messages: [] as ServerMessage[] };

/** The push messages that the back end keeps for this phone. */
export const notificationOneSignal = createReducer(initialState, (on) =>
  on
    .addCase(serverMessagesSet, (state, { payload }) => patch(state, { messages: payload }))
    .addCase(optOutNotification, (state) => patch(state, { messages: [] })),
);
