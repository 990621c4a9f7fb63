import type { StyleProp, TextStyle } from 'react-native';

import { Glyph, type GlyphName } from '@/components/Glyph';
import { Touchable } from '@/components/Touchable';
import { useTheme } from '@/components/useTheme';
import { goBack } from '@/navigation/routes';
import { dense } from '@/platform/appMetrics';

const ORANGE = '#FF6600';

interface IconProps {
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
}

export const ArrowLeft = ({ size = 30, color = ORANGE, style }: IconProps) => (
  <Glyph name="fa:arrow-left" size={size} color={color} style={[{ alignSelf: 'center' }, style]} />
);

export const ArrowRight = ({ size = dense(25, 30), color = '#ffffff', style }: IconProps) => (
  <Glyph name="fa:angle-right" size={size} color={color} style={style} />
);

export const RightArrow = ({ isEnable, style }: { isEnable?: boolean; style?: StyleProp<TextStyle> }) => (
  <ArrowRight size={dense(15, 17)} color={isEnable ? ORANGE : '#FFFFFF'} style={[{ marginLeft: 0 }, style]} />
);

interface DiscProps {
  label: string;
  glyph: GlyphName;
  glyphSize: number;
  color?: string;
  /** Across; without it there is no disc behind the glyph. */
  disc?: number;
  discColor?: string;
  opacity?: number;
  disabled?: boolean;
  onPress?: () => void;
}

/** A glyph on a disc that can be pressed. Its touch zone is larger than it looks. */
export function IconButton({
  label,
  glyph,
  glyphSize,
  color = ORANGE,
  disc,
  discColor,
  opacity = 1,
  disabled,
  onPress,
}: DiscProps) {
  const { colors } = useTheme();
  const shape = disc !== undefined && {
    width: disc,
    height: disc,
    borderRadius: disc / 2,
    backgroundColor: discColor ?? colors.headerButtonBg,
  };
  return (
    <Touchable
      aria-label={label}
      disabled={disabled}
      hitSlop={10}
      onPress={onPress}
      style={[{ alignItems: 'center', justifyContent: 'center', opacity }, shape]}
    >
      <Glyph name={glyph} size={glyphSize} color={color} />
    </Touchable>
  );
}

interface CloseProps {
  color?: string;
  hasCircle?: boolean;
  circleColor?: string;
  opacityNumber?: number;
  disabled?: boolean;
  onPress?: () => void;
}

export const Close = ({
  color,
  hasCircle = true,
  circleColor,
  opacityNumber,
  disabled,
  onPress = goBack,
}: CloseProps) => (
  <IconButton
    label="Close"
    glyph="fa:times"
    glyphSize={25}
    color={color}
    disc={hasCircle ? 30 : undefined}
    discColor={circleColor}
    opacity={opacityNumber}
    disabled={disabled}
    onPress={onPress}
  />
);

export const Back = ({ hasCircle = true, onPress = goBack }: { hasCircle?: boolean; onPress?: () => void }) => (
  <IconButton
    label="Back"
    glyph="fa:arrow-left"
    glyphSize={hasCircle ? 18 : 30}
    disc={hasCircle ? 30 : undefined}
    onPress={onPress}
  />
);

export const Refresh = ({ onPressRefresh }: { onPressRefresh?: () => void }) => (
  <IconButton label="Refresh" glyph="materialicons:refresh" glyphSize={20} disc={35} onPress={onPressRefresh} />
);
