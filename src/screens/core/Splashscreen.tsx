import { useEffect, useRef } from 'react';
import { Animated, Easing, StatusBar, useWindowDimensions } from 'react-native';

import { brandColors, Mark, WordMark } from '@/components/base/pictures/Logo';
import { View } from '@/components/base/View';
import { hasNativeDriver } from '@/platform/views/nativeDriver';

/** The motion ends before the splash does. A browser makes Home ready in the rest: until then it is busy with the frames. */
const MOTION_MS = 3000;
const LAST_FRAME = 90;

/** How large the system's own splash shows the mark (app.json). */
const SYSTEM_SIZE = 160;

/** The frames at which a signal leaves the mark. */
const signals = [8, 24, 40];

/** Time passed and way made. The native driver knows no easing between two values, only points on the way. */
const slowing = [0, 0.2, 0.4, 0.6, 0.8, 1].map((at) => [at, 1 - (1 - at) ** 3] as const);

/** Goes on from the system's own splash: the mark grows a little and sends out signals, then the name appears. */
export function Splashscreen() {
  const { width } = useWindowDimensions();
  const frame = useRef(new Animated.Value(0)).current;
  const size = width / 2;

  useEffect(() => {
    Animated.timing(frame, {
      toValue: LAST_FRAME,
      duration: MOTION_MS,
      easing: Easing.linear,
      useNativeDriver: hasNativeDriver,
    }).start();
  }, [frame]);

  /** From one value to the other between two frames, slower towards the end. */
  const during = (start: number, end: number, from: number, to: number) =>
    frame.interpolate({
      inputRange: slowing.map(([at]) => start + at * (end - start)),
      outputRange: slowing.map(([, way]) => from + way * (to - from)),
      extrapolate: 'clamp',
    });

  return (
    <View type="Splash">
      <StatusBar hidden />
      {signals.map((start) => (
        <Animated.View
          key={start}
          style={{
            position: 'absolute',
            width: size * 0.54,
            height: size * 0.54,
            borderRadius: size * 0.27,
            borderWidth: 2,
            borderColor: brandColors.orange,
            opacity: during(start, start + 50, 0.5, 0),
            transform: [{ scale: during(start, start + 50, 0.8, 3.2) }],
          }}
        />
      ))}
      <Animated.View style={{ transform: [{ scale: during(0, 15, SYSTEM_SIZE / size, 1) }] }}>
        <Mark size={size} />
      </Animated.View>
      <Animated.View
        style={{
          position: 'absolute',
          opacity: during(30, 55, 0, 1),
          transform: [{ translateY: during(30, 55, size * 0.6, size * 0.5) }],
        }}
      >
        <WordMark fontSize={size / 5} />
      </Animated.View>
    </View>
  );
}
