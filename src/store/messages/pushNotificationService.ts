import { settings } from '@/config/settings';
import { askForLocation } from '@/platform/maps/location';
import type { PushMessage } from '@/platform/vendors/messageTypes';
import { push } from '@/platform/vendors/push';
import { navigate } from '@/routes/navigate';
import { getStore, stateNow } from '@/store/getStore';
import { savePlayerId } from '@/store/messages/notification';
import { addNewNotification, addNotification, optNotification } from '@/store/messages/notification.requests';
import { getAllNotificationFromOneSignal, loadServerMessages } from '@/store/messages/notificationOneSignal.requests';
import { asText } from '@/utils/text';

const persisted = () => stateNow().persist;

const optIn = (playerId: string) => getStore().dispatch(optNotification({ playerId, notificationType: 'optin' }));

/** Tells the back end under which id the push service knows this phone, if it does not know yet. */
async function registerDevice(): Promise<void> {
  const playerId = await push.getUserId();
  const { profile, notification } = persisted();
  if (!profile.token || playerId === notification.playerId) return;
  getStore().dispatch(savePlayerId(playerId));
  await optIn(playerId);
}

/** Registers the phone of whoever is signed in, and finds out what waits for them: the badges count it. */
async function register(): Promise<void> {
  const { profile, notification } = persisted();
  if (!profile.token) return;
  if (!notification.optin) await (notification.playerId ? optIn(notification.playerId) : registerDevice());
  await getStore().dispatch(loadServerMessages());
}

const isHuawei = () => persisted().deviceInfo.isHMS === true;

/** On Huawei phones the text comes with the campaign data, its blanks written as "+". */
function textOf(message: PushMessage): PushMessage {
  const data = isHuawei() ? message.additionalData : undefined;
  const body = asText(data?.body).replaceAll('+', ' ');
  return { ...message, title: data?.title ?? message.title, body: body || message.body };
}

function onReceived(message: PushMessage, display: () => void): void {
  if (message.additionalData || !isHuawei()) getStore().dispatch(addNotification(textOf(message)));
  setTimeout(display, 0);
}

function onOpened(message: PushMessage): void {
  const { title, body } = message.additionalData ?? {};
  if (isHuawei() && !(title && body)) return;
  const { dispatch } = getStore();
  dispatch(addNewNotification(textOf(message)));
  void dispatch(getAllNotificationFromOneSignal());
  setTimeout(() => navigate('Inbox'), 200);
}

export const pushNotificationService = {
  /** Ready once messages are taken; the registration of the phone goes on by itself. */
  async initialize(): Promise<void> {
    push.start(settings.pushAppId, { onSubscribed: () => void registerDevice(), onReceived, onOpened });
    void register();
  },

  /** Lets the push service choose messages by where the phone is. */
  location(): void {
    push.shareLocation();
    void askForLocation().catch(() => undefined);
  },
};
