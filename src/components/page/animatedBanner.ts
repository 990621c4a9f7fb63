import { type Animated, StyleSheet } from 'react-native';

/** The height of the picture that opens a page. */
export const animatedBanner = 350;

const at = [-animatedBanner, 0, animatedBanner, animatedBanner + 1];

/** A picture that stays behind while the page scrolls, and grows when the page is pulled down. */
export const animatedDeviceBundleBannerImage = (scrollOffset: Animated.Value) => ({
  transform: [
    { translateY: scrollOffset.interpolate({ inputRange: at, outputRange: [-175, 0, 87.5, 87.5] }) },
    { scale: scrollOffset.interpolate({ inputRange: at, outputRange: [2, 1, 0.5, 0.5] }) },
  ],
});

/** The same in the size of the banner. */
export const animatedBannerImage = (scrollOffset: Animated.Value, width: number) => ({
  width,
  height: animatedBanner,
  ...animatedDeviceBundleBannerImage(scrollOffset),
});

export const { animatedScrollView } = StyleSheet.create({
  // Reaches far above the page, so that a pulled banner is not cut off at the top.
  animatedScrollView: { marginTop: -1000, paddingTop: 1000, alignItems: 'center', overflow: 'hidden' },
});
