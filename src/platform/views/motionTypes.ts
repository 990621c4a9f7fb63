import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';

export interface Pose {
  opacity?: number;
  scale?: number;
  translateY?: number;
}

export interface MotionProps {
  from: Pose;
  to: Pose;
  delayMs?: number;
  durationMs: number;
  style?: ViewStyle;
  children?: ReactNode;
}

/** Slower towards the end: the control points of a Bézier curve. */
export const slowing = [0.33, 1, 0.68, 1] as const;

export const atRest = { opacity: 1, scale: 1, translateY: 0 };
