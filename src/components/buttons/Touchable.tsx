import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

export interface TouchableProps extends Omit<PressableProps, 'style'> {
  style?: StyleProp<ViewStyle>;
  /** What it looks like while it is pressed. */
  pressedOpacity?: number;
}

/** Whatever can be pressed: says so to a screen reader and shows it under the finger. */
export function Touchable({ style, pressedOpacity = 0.6, role = 'button', ...rest }: TouchableProps) {
  return <Pressable role={role} {...rest} style={({ pressed }) => [style, pressed && { opacity: pressedOpacity }]} />;
}
