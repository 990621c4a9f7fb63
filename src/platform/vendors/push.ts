import { randomUUID } from 'expo-crypto';
import { askForNotifications } from '@/platform/permissions/notificationPermission';
import * as storage from '@/platform/secureStorage';
import { onNotificationTap, showNotification } from '@/platform/showNotification';
import { onDelivery } from '@/platform/vendors/deliveries';
import type { PushMessage } from '@/platform/vendors/messageTypes';
import { tell } from '@/platform/vendors/outsideServices';

interface PushHandlers {
  /** The service knows this phone from now on, or knows it under another id. */
  onSubscribed: () => void;
  /** A message came while the app is in front. The phone shows it once `display` is called. */
  onReceived: (message: PushMessage, display: () => void) => void;
  /** The customer tapped a message. */
  onOpened: (message: PushMessage) => void;
}

const KEY = 'push-device';

let device: Promise<string> | undefined;

async function readDevice(): Promise<string> {
  const id = (await storage.getItem(KEY)) ?? randomUUID();
  await storage.setItem(KEY, id);
  return id;
}

/** The push service. */
export const push = {
  /** Takes the place of all handlers of an earlier start. */
  start(appId: string, { onSubscribed, onReceived, onOpened }: PushHandlers): void {
    tell('push', 'start', appId);
    onDelivery('push', (message) => {
      const { title, body } = message;
      onReceived(message, () => void showNotification({ title, body, from: 'push', message }));
    });
    onNotificationTap('push', onOpened);
    // The service knows the phone of a customer who wants no notifications too.
    void askForNotifications().then(onSubscribed, onSubscribed);
  },

  /** How the service knows this phone. Whoever has this id can read its messages: nobody can guess it. */
  getUserId: (): Promise<string> => (device ??= readDevice()),

  shareLocation: () => tell('push', 'shareLocation'),
  removeExternalUserId: () => tell('push', 'removeExternalUserId'),
};
