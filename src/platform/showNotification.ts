// By its single files: the package's index would begin to watch for push tokens, and those are the push service's.
import { dismissAllNotificationsAsync } from 'expo-notifications/build/dismissAllNotificationsAsync';
import { AndroidImportance } from 'expo-notifications/build/NotificationChannelManager.types';
import {
  addNotificationResponseReceivedListener,
  clearLastNotificationResponse,
  getLastNotificationResponse,
} from 'expo-notifications/build/NotificationsEmitter';
import { setNotificationHandler } from 'expo-notifications/build/NotificationsHandler';
import { scheduleNotificationAsync } from 'expo-notifications/build/scheduleNotificationAsync';
import { setNotificationChannelAsync } from 'expo-notifications/build/setNotificationChannelAsync';
import { Platform } from 'react-native';

import type { EngagementMessage, PushMessage } from '@/platform/vendors/messageTypes';
import { asText } from '@/utils/text';

/** The services whose messages a phone shows, and what a tap hands back to them. */
export interface Messages {
  push: PushMessage;
  engagement: EngagementMessage;
}

export interface Notification {
  title?: string | null;
  body?: string | null;
  from: keyof Messages;
  message: Messages[keyof Messages];
}

/** What Android's settings list the messages under. */
const channelId = 'messages';

const openers: { [From in keyof Messages]?: (message: Messages[From]) => void } = {};

// While the app is in front, the phone asks it what to do with a message. Android drops down only one with a sound.
setNotificationHandler({
  handleNotification: async () => ({
    shouldShowBanner: true,
    shouldShowList: true,
    shouldPlaySound: true,
    shouldSetBadge: false,
  }),
});
addNotificationResponseReceivedListener(openTapped);

/** The phone keeps the last tap until somebody can open its message: that tap may have started the app. */
function openTapped(): void {
  const tapped = getLastNotificationResponse()?.notification.request;
  const { from, message } = tapped?.content.data ?? {};
  const open = openers[from as keyof Messages];
  // What claims to come by push is not of this file: any other app can start this one with such a message.
  const isForeign = (tapped?.trigger as { type?: string } | null | undefined)?.type === 'push';
  if (!open || isForeign) return;
  clearLastNotificationResponse();
  open(JSON.parse(message as string));
}

/** Hands a service the messages of its own that the customer taps. Takes the place of what it gave before. */
export function onNotificationTap<From extends keyof Messages>(
  from: From,
  open: (message: Messages[From]) => void,
): void {
  Object.assign(openers, { [from]: open });
  openTapped();
}

/** Lets the phone show a message over whatever is on the screen. A phone that can't has it in the inbox all the same. */
export async function showNotification({ title, body, from, message }: Notification): Promise<void> {
  // Closures would not outlive the app, and iOS takes no null among the data: the message goes along as text.
  const content = { title: asText(title), body: asText(body), data: { from, message: JSON.stringify(message) } };
  try {
    if (Platform.OS === 'android') {
      await setNotificationChannelAsync(channelId, { name: 'Notifications', importance: AndroidImportance.HIGH });
    }
    await scheduleNotificationAsync({ content, trigger: { channelId } });
  } catch {}
}

/** Takes away what the phone still shows, and a tap that nobody has answered yet. */
export function clearNotifications(): void {
  void dismissAllNotificationsAsync().catch(() => undefined);
  clearLastNotificationResponse();
}
