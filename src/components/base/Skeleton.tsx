import { useEffect, useRef } from 'react';
import { Animated, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';

import { animatedBanner } from '@/components/page/animatedBanner';
import { dense } from '@/platform/appMetrics';
import { hasNativeDriver } from '@/platform/views/nativeDriver';

interface Props {
  height: number;
  width: DimensionValue;
  variant?: 'square' | 'circle';
  style?: StyleProp<ViewStyle>;
}

/** The sizes of what a page of text is made of, as in `<Skeleton {...skeleton.title} />`. */
export const skeleton = {
  topBanner: { height: animatedBanner, width: '100%' },
  title: { height: 15, width: 150 },
  longDescription: { height: 15, width: '100%' },
  shortDescription: { height: 15, width: 250 },
  bottomButton: { height: dense(40, 50), width: '100%' },
} as const satisfies Record<string, Props>;

/** A grey box that pulses in the place of what is still loading. */
export function Skeleton({ height, width, variant = 'square', style }: Props) {
  const opacity = useRef(new Animated.Value(0.3)).current;

  useEffect(() => {
    const fadeTo = (toValue: number, duration: number) =>
      Animated.timing(opacity, { toValue, duration, useNativeDriver: hasNativeDriver });
    const pulse = Animated.loop(Animated.sequence([fadeTo(1, 500), fadeTo(0.3, 800)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity]);

  const borderRadius = variant === 'circle' ? height / 2 : 4;
  return (
    <Animated.View
      role="progressbar"
      aria-label="Loading"
      style={[{ height, width, borderRadius, backgroundColor: '#dcdcdc' }, style, { opacity }]}
    />
  );
}
