import { type ComponentProps, useEffect, useRef } from 'react';
import { Animated, Easing, type ViewProps } from 'react-native';

import { Text } from '@/components/base/Text';
import { hasNativeDriver } from '@/platform/views/nativeDriver';

const animations = {
  fadeIn: { from: 0, to: 1, style: (value: Animated.Value) => ({ opacity: value }) },
  zoomIn: {
    from: 0.3,
    to: 1,
    style: (value: Animated.Value) => ({
      opacity: value.interpolate({ inputRange: [0.3, 0.65, 1], outputRange: [0, 1, 1] }),
      transform: [{ scale: value }],
    }),
  },
  slideUp: {
    from: 400,
    to: 0,
    style: (value: Animated.Value) => ({ transform: [{ translateY: value }] }),
  },
  pulse: {
    from: 0,
    to: 1,
    style: (value: Animated.Value) => ({
      transform: [{ scale: value.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 1.05, 1] }) }],
    }),
  },
};

interface Motion {
  animation: keyof typeof animations;
  duration?: number;
  delay?: number;
  /** Goes on without end. */
  isEndless?: boolean;
}

/** A box that enters with an animation, or keeps moving. */
export function AnimatableView({
  animation,
  duration = 1000,
  delay,
  isEndless = false,
  style,
  ...rest
}: Motion & ViewProps) {
  const { from, to, style: moving } = animations[animation];
  const value = useRef(new Animated.Value(from)).current;

  useEffect(() => {
    const step = Animated.timing(value, {
      toValue: to,
      duration,
      delay,
      easing: Easing.out(Easing.ease),
      useNativeDriver: hasNativeDriver,
    });
    const running = isEndless ? Animated.loop(step) : step;
    running.start();
    return () => running.stop();
  }, [value, to, duration, delay, isEndless]);

  return <Animated.View {...rest} style={[style, moving(value)]} />;
}

/** The same for a text. */
export const AnimatableText = ({
  animation,
  duration,
  delay,
  isEndless,
  ...text
}: Motion & ComponentProps<typeof Text>) => (
  <AnimatableView animation={animation} duration={duration} delay={delay} isEndless={isEndless}>
    <Text {...text} />
  </AnimatableView>
);
