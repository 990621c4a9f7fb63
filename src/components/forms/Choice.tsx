import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';

import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';

export interface ChoiceProps {
  isSelected?: boolean;
  size?: number;
  /** Without it the mark only shows the choice of what stands around it. */
  onPress?: () => void;
  shouldDisable?: boolean;
  label?: string;
}

interface Props extends ChoiceProps {
  role: 'checkbox' | 'radio';
  style: ViewStyle;
  children: ReactNode;
}

/** The frame of a box or a card that is one of several to choose from. */
export function useChoiceFrame(isSelected: boolean): ViewStyle {
  const { colors, iconColor } = useTheme();
  return { borderWidth: 2, borderRadius: 9, borderColor: isSelected ? iconColor : colors.horizontalLineColor };
}

/** The framed mark of something that can be chosen. */
export function Choice({ role, isSelected, shouldDisable, label, onPress, style, children }: Props) {
  const frame = [{ alignItems: 'center', justifyContent: 'center' } as const, style];
  if (!onPress) return <View style={frame}>{children}</View>;
  return (
    <Touchable
      role={role}
      aria-label={label}
      aria-checked={isSelected}
      disabled={shouldDisable}
      hitSlop={10}
      onPress={onPress}
      style={frame}
    >
      {children}
    </Touchable>
  );
}
