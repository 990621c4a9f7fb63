import { get, post } from '@/services/operation';

/** Notification submit, push inbox. */
export const notificationApi = {
  requestNotification: post('requestNotification'),
  getAllNotificationFromOneSignal: get('getAllNotificationFromOneSignal'),
  oneSignalNotificationUpdate: post('oneSignalNotificationUpdate'),
};
