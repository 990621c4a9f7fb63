import { getApplicationIconAsync } from 'expo-intent-launcher';

/** Whether an Android phone has an app: only then has it its icon. It tells of no app that app.json does not name. */
export const isAppInstalled = (packageId: string): Promise<boolean> =>
  getApplicationIconAsync(packageId).then(
    () => true,
    () => false,
  );
