import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';

import { atRest, type MotionProps, type Pose, slowing } from '@/platform/views/motionTypes';

function keyframe(pose: Pose): Keyframe {
  const { opacity, scale, translateY } = { ...atRest, ...pose };
  return { opacity, transform: `translateY(${translateY}px) scale(${scale})` };
}

/** The browser's own animation: `Animated` would have to be loaded first, and would work out every frame in the app. */
export function Motion({ from, to, delayMs: delay = 0, durationMs: duration, style, children }: MotionProps) {
  const view = useRef<View & HTMLElement>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: it goes once
  useLayoutEffect(() => {
    const easing = `cubic-bezier(${slowing})`;
    view.current?.animate([keyframe(from), keyframe(to)], { delay, duration, easing, fill: 'both' });
  }, []);

  return (
    <View ref={view} style={style}>
      {children}
    </View>
  );
}
