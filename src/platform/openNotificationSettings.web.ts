/** A page can't open the browser's settings. It can only ask, and that as long as nobody has answered. */
export async function openNotificationSettings(): Promise<void> {
  await globalThis.Notification?.requestPermission();
}
