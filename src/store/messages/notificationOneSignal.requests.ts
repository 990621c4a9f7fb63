import { isNotRefused, listOf, refusalOf } from '@/services/answers';
import type { MessageUpdate, ServerMessage } from '@/services/api/notificationApi';
import { notificationApi } from '@/services/api/notificationApi';
import { serverMessagesChanged, serverMessagesSet } from '@/store/messages/notificationOneSignal';
import { type Outcome, request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { withBusy } from '@/store/ui/withBusy';
import { asText } from '@/utils/text';

const checked = (message: ServerMessage): ServerMessage => ({
  ...message,
  title: asText(message.title),
  details: asText(message.details),
  createdAt: asText(message.createdAt),
});

const fetchMessages = request({
  send: (playerId: string) => notificationApi.getAllNotificationFromOneSignal({ playerId }),
  test: isNotRefused,
  done: ({ response }) => serverMessagesSet(listOf(response).map(checked)),
  // Every change is followed by a load: a list that was asked for before it is out of date.
  isLatestOnly: true,
});

/** Loads the list unseen. After a failure the last one stands. */
export const loadServerMessages = (): AppThunk<Promise<Outcome<unknown>>> => (dispatch, getState) =>
  dispatch(fetchMessages(getState().persist.notification.playerId));

export const getAllNotificationFromOneSignal = (): ReturnType<typeof loadServerMessages> => (dispatch) =>
  withBusy(() => dispatch(loadServerMessages()));

const update = request({
  send: (change: MessageUpdate) => notificationApi.oneSignalNotificationUpdate(change),
  test: ({ code }) => code === 201,
  done: () => serverMessagesChanged(),
});

/**
 * Marks messages as read, or deletes them. Gives whether the back end did it. An answer that only does not say so is
 * not shown; unseen, no failure is.
 */
export const readNotification =
  (change: MessageUpdate, { isUnseen = false } = {}): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const outcome = await dispatch(update(change));
    if (outcome.ok) await dispatch(loadServerMessages());
    else if (outcome.failure && !refusalOf(outcome.failure) && !isUnseen) dialogBoxList('GENERIC_ERROR_DIALOG');
    return outcome.ok;
  };
