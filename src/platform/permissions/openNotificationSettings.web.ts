import { switchNotifications } from '@/platform/permissions/notificationPermission.web';

/** There is no page to open: the switch on it turns, and the app is in front again. */
export async function openNotificationSettings(): Promise<void> {
  await switchNotifications();
  document.dispatchEvent(new Event('visibilitychange'));
}
