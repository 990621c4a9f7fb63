// By this one file: the package's index would start to watch for push tokens, and those are the push service's.
import { getPermissionsAsync, requestPermissionsAsync } from 'expo-notifications/build/NotificationPermissions';

import { inTurn } from '@/platform/permissions/inTurn';

/** Whether the phone lets the app show notifications. */
export const areNotificationsEnabled = async (): Promise<boolean> => (await getPermissionsAsync()).status === 'granted';

/** Asks the customer, if the phone still lets the app ask. */
export const askForNotifications = (): Promise<void> =>
  inTurn(async () => {
    const { granted, canAskAgain } = await getPermissionsAsync();
    if (!granted && canAskAgain) await requestPermissionsAsync();
  });
