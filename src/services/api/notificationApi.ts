import type { Answer } from '@/services/answers';
import type { DeviceRegistration, MessageUpdate, ServerMessage } from '@/services/messageTypes';
import { get, post } from '@/services/operation';

/** Notification submit, push inbox. */
export const notificationApi = {
  /** Gives nothing but `code`, the HTTP status. */
  requestNotification: post<unknown, DeviceRegistration>('requestNotification'),
  getAllNotificationFromOneSignal: get<Answer<ServerMessage[]>, { playerId: string }>(
    'getAllNotificationFromOneSignal',
  ),
  /** Done when `code` is 201. */
  oneSignalNotificationUpdate: post<Answer, MessageUpdate>('oneSignalNotificationUpdate'),
};
