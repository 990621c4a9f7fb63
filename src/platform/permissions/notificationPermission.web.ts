// The web build presents itself as a phone. This is the one switch in the settings of that phone.

const KEY = 'notifications';

export const areNotificationsEnabled = async (): Promise<boolean> => localStorage.getItem(KEY) !== 'off';

/** This phone allows them from the start. */
export const askForNotifications = async (): Promise<void> => undefined;

export async function switchNotifications(): Promise<void> {
  localStorage.setItem(KEY, (await areNotificationsEnabled()) ? 'off' : 'on');
}
