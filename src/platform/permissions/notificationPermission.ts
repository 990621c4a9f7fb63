// By this one file: the package's index would start to watch for push tokens, and those are the push service's.
import { getPermissionsAsync, requestPermissionsAsync } from 'expo-notifications/build/NotificationPermissions';

import { inTurn } from '@/platform/permissions/inTurn';
import * as storage from '@/platform/secureStorage';

const ASKED = 'asked-for-notifications';

/** Whether the phone lets the app show notifications. */
export const areNotificationsEnabled = async (): Promise<boolean> => (await getPermissionsAsync()).status === 'granted';

/** Asks the customer once. Android would let the app ask again after a first refusal. */
export const askForNotifications = (): Promise<void> =>
  inTurn(async () => {
    const { granted, canAskAgain } = await getPermissionsAsync();
    if (granted || !canAskAgain || (await storage.getItem(ASKED))) return;
    await requestPermissionsAsync();
    await storage.setItem(ASKED, 'yes');
  });
