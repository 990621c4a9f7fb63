import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from 'expo-location';

/** Whether the app may know where the phone is. Does not ask the customer. */
export const isLocationAllowed = async (): Promise<boolean> => (await getForegroundPermissionsAsync()).granted;

/** Asks the customer, if they have not answered yet. */
export const askForLocation = async (): Promise<boolean> => (await requestForegroundPermissionsAsync()).granted;
