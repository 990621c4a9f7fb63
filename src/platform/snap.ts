import { Platform, type ViewStyle } from 'react-native';

/** For what is swiped sideways on a page that scrolls: the browser keeps to the scrolling. */
export const swipedAside = Platform.OS === 'web' ? ({ touchAction: 'pan-y' } as object as ViewStyle) : undefined;
