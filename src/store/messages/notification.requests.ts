import dayjs from 'dayjs';

import type { PushMessage } from '@/platform/vendors/messageTypes';
import { notificationApi } from '@/services/api/notificationApi';
import { notificationAdded, optInFailed, optInStarted, optInSucceeded } from '@/store/messages/notification';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { patterns, showDate } from '@/utils/dates';
import { asText } from '@/utils/text';

/** Tells the back end that the customer wants messages on this phone. The next start tries again what failed. */
export const optNotification = request({
  start: optInStarted,
  send: notificationApi.requestNotification,
  test: ({ code }) => code === 200,
  done: () => optInSucceeded(),
  failed: optInFailed,
});

/** When a message was sent, as far as the phone says so. */
function sentTime(rawPayload = ''): number | undefined {
  try {
    return Number(JSON.parse(rawPayload)['google.sent_time']);
  } catch {
    return undefined;
  }
}

/** Keeps a message that has arrived. Whatever it lacks, it is not lost; whatever it holds, the inbox can draw it. */
export const addNotification = (message: PushMessage) =>
  notificationAdded({
    ...message,
    title: asText(message.title),
    body: asText(message.body),
    isRead: false,
    dateTime: showDate(sentTime(message.rawPayload), patterns.message) ?? dayjs().format(patterns.message),
  });

/** Keeps a message that the customer tapped, unless it is there from its arrival. */
export const addNewNotification =
  (message: PushMessage): AppThunk =>
  (dispatch, getState) => {
    const { messages } = getState().persist.notification;
    const isKnown = messages.some(({ notificationId }) => notificationId === message.notificationId);
    if (!isKnown) dispatch(addNotification(message));
  };
