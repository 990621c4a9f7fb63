import { Platform, type ViewStyle } from 'react-native';

const inBrowser = (style: object) => (Platform.OS === 'web' ? (style as ViewStyle) : undefined);

/** For what is swiped sideways on a page that scrolls: the browser keeps to the scrolling. */
export const swipedAside = inBrowser({ touchAction: 'pan-y' });

/** For what is dragged up and down: the browser neither scrolls nor marks text. */
export const dragged = inBrowser({ touchAction: 'none', userSelect: 'none' });

/** Lets a list come to rest with a row in its middle: a browser knows no `snapToInterval`. */
export const snapsRows = {
  list: inBrowser({ scrollSnapType: 'y mandatory' }),
  row: inBrowser({ scrollSnapAlign: 'center' }),
};

/** For a part of a long page that begins out of sight: the browser lays it out only when it comes near. */
export const drawnWhenNear = inBrowser({ contentVisibility: 'auto', containIntrinsicSize: 'auto 1000px' });

/** For what holds pages side by side: the browser would scroll to one out of sight whose field gets the focus, and stay. */
export const unscrolled = inBrowser({ overflow: 'clip' });
