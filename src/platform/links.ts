import { clearInitialURL, getLinkingURL } from 'expo-linking';
import { Linking } from 'react-native';

/**
 * The link that started the app, if one did. Once: Android may draw the app anew while it runs. React Native's own
 * `getInitialURL` misses the link that brings back an app which Android has ended in the background.
 */
export async function getLaunchLink(): Promise<string | null> {
  const link = getLinkingURL();
  clearInitialURL();
  return link;
}

/** Calls back for every link that arrives while the app runs. */
export const onLink = (handle: (link: string) => void) =>
  Linking.addEventListener('url', ({ url }) => {
    clearInitialURL();
    handle(url);
  });

/** Lets one of the app's own links arrive, from inside the app. */
export const followLink = (link: string): Promise<boolean> =>
  Linking.openURL(link).then(
    () => true,
    () => false,
  );
