import { getApplicationIconAsync, startActivityAsync } from 'expo-intent-launcher';
import { Platform } from 'react-native';

/** Whether an Android phone has an app: only then has it its icon. It tells of no app that app.json does not name. */
export const isAppInstalled = (packageId: string): Promise<boolean> =>
  getApplicationIconAsync(packageId).then(
    () => true,
    () => false,
  );

const NEW_TASK = 0x1000_0000;
const NO_BROWSER = 0x400;

/** Opens a web address in the app that has it for its own, and in no browser. Android can tell them apart since its version 11. */
export const openInOwnApp = async (address: string): Promise<boolean> =>
  Platform.OS === 'android' &&
  Platform.Version >= 30 &&
  startActivityAsync('android.intent.action.VIEW', {
    data: address,
    category: 'android.intent.category.BROWSABLE',
    flags: NEW_TASK | NO_BROWSER,
  }).then(
    () => true,
    () => false,
  );
