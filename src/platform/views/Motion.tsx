import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { atRest, type MotionProps, type Pose, slowing } from '@/platform/views/motionTypes';

/** Goes once from one pose to another, beside the app's own work. */
export function Motion({ from, to, delayMs: delay = 0, durationMs: duration, style, children }: MotionProps) {
  const [way] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // The native driver would wait for a `delay` on the app's own thread, which is busy starting: it is part of the curve.
    const curve = Easing.bezier(...slowing);
    const easing = (at: number) => curve(Math.max(0, (at * (delay + duration) - delay) / duration));
    Animated.timing(way, { toValue: 1, duration: delay + duration, easing, useNativeDriver: true }).start();
  }, [way, delay, duration]);

  const along = (name: keyof Pose) =>
    way.interpolate({ inputRange: [0, 1], outputRange: [from[name] ?? atRest[name], to[name] ?? atRest[name]] });
  const transform = [{ translateY: along('translateY') }, { scale: along('scale') }];
  return <Animated.View style={[style, { opacity: along('opacity'), transform }]}>{children}</Animated.View>;
}
