import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from 'expo-location';

/** Whether the app may know where the phone is. Does not ask the customer. */
export const isLocationAllowed = async (): Promise<boolean> => (await getForegroundPermissionsAsync()).granted;

let asking: Promise<boolean> | undefined;

/** Asks the customer, if they have not answered yet. Whoever asks meanwhile shares the answer. */
export function askForLocation(): Promise<boolean> {
  asking ??= requestForegroundPermissionsAsync()
    .then(({ granted }) => granted)
    .finally(() => {
      asking = undefined;
    });
  return asking;
}
