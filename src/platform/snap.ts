import { Platform, type ViewStyle } from 'react-native';

const inBrowser = (style: object) => (Platform.OS === 'web' ? (style as ViewStyle) : undefined);

/** The web build drops `snapToInterval`; there the browser's own scroll snap does it. For a list that scrolls along an axis. */
export const snapList = (axis: 'x' | 'y') => inBrowser({ scrollSnapType: `${axis} mandatory` });
/** For each item of such a list. */
export const snapItem = inBrowser({ scrollSnapAlign: 'center', scrollSnapStop: 'always' });
/** For what is swiped sideways on a page that scrolls: the browser keeps to the scrolling. */
export const swipedAside = inBrowser({ touchAction: 'pan-y' });
