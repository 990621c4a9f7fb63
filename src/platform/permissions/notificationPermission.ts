import { PermissionsAndroid, Platform } from 'react-native';

const permission = PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS;

/** Android asks for the permission from version 13 on. */
const hasPermission = Platform.OS === 'android' && Platform.Version >= 33;

/**
 * Whether the phone lets the app show notifications. iOS tells it only to a push package: a deployment that adds one
 * answers here with what that package says.
 */
export async function areNotificationsEnabled(): Promise<boolean> {
  if (Platform.OS !== 'android') return false;
  return !hasPermission || PermissionsAndroid.check(permission);
}

/** Asks the customer, if they have not answered yet. */
export async function askForNotifications(): Promise<void> {
  if (hasPermission) await PermissionsAndroid.request(permission);
}
