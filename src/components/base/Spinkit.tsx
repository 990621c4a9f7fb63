import { useEffect, useRef } from 'react';
import { Animated, Easing, View } from 'react-native';

import { useTheme } from '@/components/base/useTheme';
import { hasNativeDriver } from '@/platform/views/nativeDriver';

const BARS = [0, 1, 2, 3, 4];

interface Props {
  isVisible?: boolean;
  size?: number;
  color?: string;
}

/** The loading indicator: five bars in a wave, in the customer's accent unless told otherwise. */
export function Spinkit({ isVisible = true, size = 40, color }: Props) {
  const { iconColor } = useTheme();
  const wave = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    if (!isVisible) return;
    const running = Animated.loop(
      Animated.timing(wave, { toValue: 1, duration: 1200, easing: Easing.linear, useNativeDriver: hasNativeDriver }),
    );
    running.start();
    return () => running.stop();
  }, [wave, isVisible]);

  if (!isVisible) return null;
  return (
    <View
      role="progressbar"
      aria-label="Loading"
      style={{ width: size, height: size, flexDirection: 'row', justifyContent: 'space-between' }}
    >
      {BARS.map((bar) => {
        const peak = 0.2 + bar * 0.1;
        const scaleY = wave.interpolate({
          inputRange: [0, peak - 0.2, peak, peak + 0.2, 1].map((at, index) => at + index * 1e-6),
          outputRange: [0.4, 0.4, 1, 0.4, 0.4],
        });
        return (
          <Animated.View
            key={bar}
            style={{ width: size / 8, backgroundColor: color ?? iconColor, transform: [{ scaleY }] }}
          />
        );
      })}
    </View>
  );
}
