import type { StyleProp, TextStyle } from 'react-native';

import { Glyph, type GlyphName } from '@/components/base/pictures/Glyph';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { dense } from '@/platform/appMetrics';
import { goBack } from '@/routes/navigate';

interface ArrowProps {
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
}

export function ArrowLeft({ size = 30, color, style }: ArrowProps) {
  const { iconColor } = useTheme();
  return <Glyph name="fa:arrow-left" size={size} color={color ?? iconColor} style={[{ alignSelf: 'center' }, style]} />;
}

/** White, for the filled ground that most of them stand on. */
export const ArrowRight = ({ size = dense(25, 30), color = '#FFFFFF', style }: ArrowProps) => (
  <Glyph name="fa:angle-right" size={size} color={color} style={style} />
);

/** Ends a row that leads somewhere. */
export function RightArrow({ isEnable }: { isEnable?: boolean }) {
  const { iconColor, inks } = useTheme();
  return <ArrowRight size={dense(15, 17)} color={isEnable ? iconColor : inks.lightGrey} />;
}

interface IconButtonProps {
  label: string;
  glyph: GlyphName;
  glyphSize: number;
  color?: string;
  /** Across; without it there is no disc behind the glyph. */
  disc?: number;
  discColor?: string;
  disabled?: boolean;
  onPress?: () => void;
}

/** A glyph on a disc that can be pressed. Its touch zone is larger than it looks. */
export function IconButton({ label, glyph, glyphSize, color, disc, discColor, disabled, onPress }: IconButtonProps) {
  const { colors, iconColor } = useTheme();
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
      style={[{ alignItems: 'center', justifyContent: 'center' }, shape]}
    >
      <Glyph name={glyph} size={glyphSize} color={color ?? iconColor} />
    </Touchable>
  );
}

interface ButtonProps {
  disabled?: boolean;
  onPress?: () => void;
}

export const Close = ({ disabled, onPress = goBack }: ButtonProps) => (
  <IconButton label="Close" glyph="fa:times" glyphSize={20} disc={30} disabled={disabled} onPress={onPress} />
);

export const Back = ({ onPress = goBack }: ButtonProps) => (
  <IconButton label="Back" glyph="fa:arrow-left" glyphSize={18} disc={30} onPress={onPress} />
);

interface PlusProps extends ButtonProps {
  /** What it adds, for screen readers. */
  label?: string;
  size?: number;
  color?: string;
  circleSize?: number;
  circleColor?: string;
}

export function Plus({
  label = 'Add',
  size = dense(18, 23),
  circleSize = dense(25, 30),
  circleColor,
  onPress = goBack,
  ...rest
}: PlusProps) {
  const { iconBackground } = useTheme();
  return (
    <IconButton
      {...rest}
      label={label}
      glyph="fa:plus"
      glyphSize={size}
      disc={circleSize}
      discColor={circleColor ?? iconBackground}
      onPress={onPress}
    />
  );
}

export const Refresh = ({ onPressRefresh }: { onPressRefresh?: () => void }) => (
  <IconButton label="Refresh" glyph="materialicons:refresh" glyphSize={20} disc={35} onPress={onPressRefresh} />
);
