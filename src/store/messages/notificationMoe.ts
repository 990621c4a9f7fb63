import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';

import type { EngagementMessage } from '@/platform/vendors/messageTypes';
import { optOutNotification } from '@/store/identity/profile';
import { patch } from '@/utils/patch';

export const engagementMessagesAdded = createAction<EngagementMessage[]>(
  'notificationMoe/SET_NOTIFICATION_MOE_DATA_SUCCESS',
);
// These two take the id of a message.
export const engagementMessageRead = createAction<string>('notificationMoe/UPDATE_NEW_MSG_MOE_COUNT');
export const engagementMessageDeleted = createAction<string>('notificationMoe/DELETE_NOTIFICATION_MOE');
export const allEngagementMessagesDeleted = createAction('notificationMoe/DELETE_ALL_NOTIFICATION_MOE');

const initialState = { messages: [] as (EngagementMessage & { isRead: boolean })[] };

/** The messages of the engagement service. They stay until the customer deletes them, also when the service drops them. */
export const notificationMoe = createReducer(initialState, (on) =>
  on
    .addCase(engagementMessagesAdded, (state, { payload }) => {
      const known = new Set(state.messages.map(({ campaignId }) => campaignId));
      const added = payload.filter(({ campaignId }) => !known.has(campaignId));
      state.messages.push(...added.map((message) => ({ ...message, isRead: false })));
    })
    .addCase(engagementMessageRead, (state, { payload: id }) => {
      for (const message of state.messages) if (message.campaignId === id) message.isRead = true;
    })
    .addCase(engagementMessageDeleted, (state, { payload: id }) =>
      patch(state, { messages: state.messages.filter(({ campaignId }) => campaignId !== id) }),
    )
    .addMatcher(isAnyOf(allEngagementMessagesDeleted, optOutNotification), () => initialState),
);
