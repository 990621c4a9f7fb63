import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { AnimatableView } from '@/components/base/AnimatableView';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';

interface Props {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Takes the colour of the cards on Home. */
  invert?: boolean;
  onPress?: () => void;
  /** One to press shows at once, as in a long list: cards that fade in while it scrolls lag behind the finger. */
  isStill?: boolean;
  'aria-label'?: string;
}

/** A card that fades in when it first shows. It reacts to presses only when there is something to do. */
export function CardView({ children, style, invert, isStill, onPress, 'aria-label': label }: Props) {
  const { colors } = useTheme();
  const box: ViewStyle = {
    minHeight: 50,
    borderRadius: 10,
    borderWidth: 0.5,
    borderColor: colors.headerButtonBg,
    backgroundColor: invert ? colors.homeCardColor : colors.cardColor,
    boxShadow: `1px 1px 4.65px ${colors.barChartBorder}`,
  };
  if (!onPress) {
    return (
      <AnimatableView animation="fadeIn" style={[box, style]}>
        {children}
      </AnimatableView>
    );
  }
  const card = (
    <Touchable aria-label={label} onPress={onPress} style={[box, style]}>
      {children}
    </Touchable>
  );
  return isStill ? card : <AnimatableView animation="fadeIn">{card}</AnimatableView>;
}
