import type { Answer } from '@/services/answers';
import { get, post } from '@/services/operation';

/** A push message in the list that the back end keeps for a device. */
export interface ServerMessage {
  id: string;
  title: string;
  /** The text of the message. */
  details: string;
  createdAt: string;
  read: boolean;
}

/** Tells the back end that a customer wants push messages on a device. */
interface DeviceRegistration {
  playerId: string;
  notificationType: 'optin';
}

/** Marks one message of the back end's list as read, deletes one, or deletes all. */
export type MessageUpdate =
  | {
      action: 'manual';
      playerId?: string;
      notificationDetails: { notificationId: string; action: 'read' | 'delete' }[];
    }
  | { action: 'deleteAll'; playerId: string };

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
