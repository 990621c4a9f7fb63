import { Linking } from 'react-native';

/** The link that started the app, if one did. */
export const getLaunchLink = (): Promise<string | null> => Linking.getInitialURL();

/** Calls back for every link that arrives while the app runs. */
export const onLink = (handle: (link: string) => void) => Linking.addEventListener('url', ({ url }) => handle(url));

/** Follows one of the app's own links from inside the app. */
export const followLink = async (link: string): Promise<void> => void (await Linking.openURL(link));
