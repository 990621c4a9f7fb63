import type { InboxMessage } from '@/store/messages/inbox';
import {
  deleteAllCachedNotification,
  deleteCachedNotification,
  readCachedNotification,
} from '@/store/messages/notification';
import {
  deleteAllNotificationMoe,
  deleteNotificationMoe,
  getAllNotificationFromMoengage,
  readNotificationMoe,
} from '@/store/messages/notificationMoe.requests';
import { getAllNotificationFromOneSignal, readNotification } from '@/store/messages/notificationOneSignal.requests';
import type { AppThunk } from '@/store/store';

// A push message lies on this phone, at the back end, or in both places: it is read and deleted in both, so that it does
// not come back with the next list.

export const reloadInbox = (): ReturnType<typeof getAllNotificationFromOneSignal> => (dispatch) => {
  void dispatch(getAllNotificationFromMoengage());
  return dispatch(getAllNotificationFromOneSignal());
};

const updateOne =
  (notificationId: string, action: 'read' | 'delete', options?: { isUnseen: boolean }): AppThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const playerId = getState().persist.notification.playerId || undefined;
    const notificationDetails = [{ notificationId, action }];
    return dispatch(readNotification({ playerId, action: 'manual', notificationDetails }, options));
  };

export const readMessage =
  ({ campaignId, pushFrom, isRead }: InboxMessage): AppThunk =>
  (dispatch) => {
    if (pushFrom === 'moengage') void dispatch(readNotificationMoe(campaignId));
    else if (!isRead) {
      dispatch(readCachedNotification(campaignId));
      // A message that lies on this phone can be read without a connection.
      void dispatch(updateOne(campaignId, 'read', { isUnseen: pushFrom === 'onesignalcached' }));
    }
  };

/** The phone's copy goes whatever the back end answers. Its failure shows where that leaves the message in the list. */
export const deleteMessage =
  ({ campaignId, pushFrom }: InboxMessage): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (pushFrom === 'moengage') return dispatch(deleteNotificationMoe(campaignId));
    dispatch(deleteCachedNotification(campaignId));
    const isListed = getState().notification.notificationOneSignal.messages.some(({ id }) => id === campaignId);
    await dispatch(updateOne(campaignId, 'delete', { isUnseen: !isListed }));
  };

export const deleteAllMessages = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  void dispatch(deleteAllNotificationMoe());
  const { playerId } = getState().persist.notification;
  dispatch(deleteAllCachedNotification());
  await dispatch(readNotification({ action: 'deleteAll', playerId }));
};
