import { Linking } from 'react-native';

/** The link that started the app, if one did. */
export const getLaunchLink = (): Promise<string | null> => Linking.getInitialURL();

/** Calls back for every link that arrives while the app runs. */
export const onLink = (handle: (link: string) => void) => Linking.addEventListener('url', ({ url }) => handle(url));

/** Lets one of the app's own links arrive, from inside the app. */
export const followLink = (link: string): Promise<boolean> =>
  Linking.openURL(link).then(
    () => true,
    () => false,
  );
