import { useEffect, useRef } from 'react';
import { Animated, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';

import { hasNativeDriver } from '@/platform/nativeDriver';

interface Props {
  height: number;
  width: DimensionValue;
  variant?: 'square' | 'circle';
  style?: StyleProp<ViewStyle>;
}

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
  return <Animated.View style={[{ height, width, borderRadius, backgroundColor: '#dcdcdc' }, style, { opacity }]} />;
}
