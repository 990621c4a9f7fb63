import { isNotRefused, listOf } from '@/services/answers';
import type { MessageUpdate } from '@/services/api/notificationApi';
import { notificationApi } from '@/services/api/notificationApi';
import { serverMessagesChanged, serverMessagesSet } from '@/store/messages/notificationOneSignal';
import { type Outcome, request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { withBusy } from '@/store/ui/withBusy';

const fetchMessages = request({
  send: (playerId: string) => notificationApi.getAllNotificationFromOneSignal({ playerId }),
  test: isNotRefused,
  done: ({ response }) => serverMessagesSet(listOf(response)),
  about: (state) => state.notification.notificationOneSignal.changes,
});

/** Loads the list unseen. After a failure the last one stands. */
export const loadServerMessages = (): AppThunk<Promise<Outcome<unknown>>> => (dispatch, getState) =>
  dispatch(fetchMessages(getState().persist.notification.playerId));

export const getAllNotificationFromOneSignal = (): ReturnType<typeof loadServerMessages> => (dispatch) =>
  withBusy(() => dispatch(loadServerMessages()));

const unseen = {
  send: (change: MessageUpdate) => notificationApi.oneSignalNotificationUpdate(change),
  // The list that is loaded next shows what came of it.
  test: () => true,
  done: () => serverMessagesChanged(),
};
const updateUnseen = request(unseen);
const update = request({ ...unseen, dialog: 'GENERIC_ERROR_DIALOG' });

/** Marks messages as read, or deletes them. Gives whether the back end took it; unseen, a failure is not shown. */
export const readNotification =
  (change: MessageUpdate, { isUnseen = false } = {}): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const { ok } = await dispatch((isUnseen ? updateUnseen : update)(change));
    if (ok) await dispatch(loadServerMessages());
    return ok;
  };
