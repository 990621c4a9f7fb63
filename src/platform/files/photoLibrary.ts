import { launchImageLibraryAsync } from 'expo-image-picker';

/** Lets the customer pick a photo. Gives its address, or nothing when they change their mind. */
export async function pickPhoto(): Promise<string | undefined> {
  const picked = await launchImageLibraryAsync({ mediaTypes: 'images' }).catch(() => undefined);
  return picked?.assets?.[0]?.uri;
}
