// What the back end says of push messages.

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
export interface DeviceRegistration {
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
