import { useId } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { noteInput } from '@/routes/wayOut';

export interface TouchableProps extends Omit<PressableProps, 'style'> {
  style?: StyleProp<ViewStyle>;
  /** What it looks like while it is pressed. */
  pressedOpacity?: number;
  /** Whether a button is on, or a choice among buttons is the chosen one. */
  'aria-pressed'?: boolean;
}

/** A browser counts the taps of a double tap itself, in `detail`. A press by voice or key has no place. */
type Tap = { pageX: number; pageY: number; timestamp: number; detail?: number };

const DOUBLE_TAP_MS = 400;
const FINGER_WIDTH = 30;

let last: (Tap & { control: string }) | undefined;

/**
 * Whether a tap is the second of a double tap whose first has brought another control under the finger. The button
 * that pays often stands where the one that led to it stood.
 */
function isStray(control: string, { pageX, pageY, timestamp, detail }: Tap): boolean {
  if (last && last.control !== control && Math.hypot(pageX - last.pageX, pageY - last.pageY) < FINGER_WIDTH) {
    if (detail === undefined ? timestamp - last.timestamp < DOUBLE_TAP_MS : detail > 1) return true;
  }
  last = { control, pageX, pageY, timestamp };
  return false;
}

/** Whatever can be pressed: says so to a screen reader and shows it under the finger. */
export function Touchable({
  style,
  pressedOpacity = 0.6,
  role = 'button',
  disabled,
  onPress,
  ...rest
}: TouchableProps) {
  const isOn = rest['aria-pressed'];
  // With another label it is another control: a wizard keeps its button from step to step.
  const control = `${useId()} ${rest['aria-label']}`;
  const press = (event?: GestureResponderEvent) => {
    if (event?.nativeEvent && isStray(control, event.nativeEvent)) return;
    if (role === 'radio' || role === 'checkbox') noteInput();
    onPress?.(event as GestureResponderEvent);
  };
  return (
    <Pressable
      role={role}
      // A browser knows pressed buttons, and a phone selected ones.
      accessibilityState={isOn === undefined ? undefined : { selected: isOn }}
      {...rest}
      // Android takes a control that says nothing of it for as disabled as it was.
      disabled={Boolean(disabled)}
      onPress={onPress && press}
      style={({ pressed }) => [style, pressed && { opacity: pressedOpacity }]}
    />
  );
}
