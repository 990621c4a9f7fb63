import { Children, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Text, type TextColor } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { useTopInset } from '@/components/page/Container';

/** Without the inset for the status bar. */
export const headerHeight = 55;
/** How wide an action is. */
export const headerButton = 35;

export interface HeaderLook {
  /** Casts a shadow on what follows, unless it is borderless. */
  isSolid?: boolean;
  isBorderless?: boolean;
}

interface Props extends HeaderLook {
  left: ReactNode;
  middle?: ReactNode;
  /** The actions at the right. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const GAP = 10;

/** Both sides take the same width, so that the middle stays in the middle whatever they hold. */
export function HeaderRow({ left, middle, children, isSolid, isBorderless, style }: Props) {
  const { colors } = useTheme();
  const paddingTop = useTopInset();
  const actions = Children.toArray(children).length;
  const minWidth = Math.max(1, actions) * (headerButton + GAP) - GAP;
  const side = { flexGrow: 1, flexBasis: 0, minWidth, flexDirection: 'row', alignItems: 'center', gap: GAP } as const;
  return (
    <View
      style={[
        {
          paddingTop,
          backgroundColor: colors.backgroundColor2,
          boxShadow: isSolid && !isBorderless ? '0 4px 4px -2px rgba(0, 0, 0, 0.2)' : undefined,
          zIndex: 1,
        },
        style,
      ]}
    >
      <View
        style={{ height: headerHeight, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 15, gap: GAP }}
      >
        <View style={side}>{left}</View>
        {middle}
        <View style={[side, { justifyContent: 'flex-end' }]}>{children}</View>
      </View>
    </View>
  );
}

export const Caption = ({ children, color }: { children?: string; color?: TextColor }) => (
  <Text
    role="heading"
    type={{ textSize: 'Header', textColor: color }}
    isBold
    numberOfLines={1}
    style={{ flexShrink: 1, maxWidth: 250, textAlign: 'center' }}
  >
    {children}
  </Text>
);
