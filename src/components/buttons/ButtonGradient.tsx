import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Spinkit } from '@/components/base/Spinkit';
import { Text } from '@/components/base/Text';
import { type Theme, useTheme } from '@/components/base/useTheme';
import { type ButtonStyle, growing, splitStyle } from '@/components/buttons/buttonStyle';
import { Touchable, type TouchableProps } from '@/components/buttons/Touchable';
import { appMetrics, dense } from '@/platform/appMetrics';

interface Look {
  box: ViewStyle;
  /** From the first colour at the top to the second at the bottom. */
  gradient: (theme: Theme) => readonly [string, string];
  label: TextStyle;
  labelColor?: (theme: Theme) => string;
  hasBorder?: true;
}

const strongToDeep = ({ strong, deep }: Theme) => [strong, deep] as const;
const paper = ({ colors }: Theme) => [colors.backgroundColor2, colors.backgroundColor2] as const;
const greyed = ({ colors }: Theme) => [colors.color7, colors.color7] as const;
const inInk = ({ ink }: Theme) => ink;

const bold = (low: number, high: number): TextStyle => ({ fontFamily: 'Lato-Bold', fontSize: dense(low, high) });
const circle = (size: number): ViewStyle => ({ margin: 5, width: size, height: size, borderRadius: size / 2 });
const solid: ViewStyle = { margin: 5, height: 45, paddingHorizontal: 30, paddingVertical: 3, borderRadius: 5 };
const small: ViewStyle = { margin: 3, height: 24, paddingHorizontal: appMetrics.isIos ? 8.5 : 7.5, borderRadius: 5 };
const filter: ViewStyle = { margin: 5, height: 25, paddingHorizontal: 5, borderRadius: 3 };

const looks = {
  Solid: { box: solid, gradient: strongToDeep, label: bold(14, 16) },
  Solid2: { box: { height: 36, paddingHorizontal: 20, borderRadius: 3 }, gradient: strongToDeep, label: bold(11, 13) },
  Filter: { box: filter, gradient: strongToDeep, label: bold(10, 12) },
  FilterWhite: {
    box: filter,
    gradient: paper,
    label: bold(10, 12),
    labelColor: inInk,
    hasBorder: true,
  },
  Circle: { box: circle(35), gradient: strongToDeep, label: bold(24, 26) },
  CircleSmall: { box: circle(30), gradient: strongToDeep, label: bold(22, 24) },
  CircleSmallDisabled: {
    box: circle(30),
    gradient: () => ['#EEEEEE', '#EEEEEE'],
    label: bold(22, 24),
    labelColor: () => '#666666',
  },
  SolidWhite: {
    box: { margin: 5, height: 40, paddingHorizontal: 30, borderRadius: 5 },
    gradient: paper,
    label: bold(9, 11),
    labelColor: inInk,
    hasBorder: true,
  },
  SolidWhiteSmallRoundedSquare: {
    box: small,
    gradient: paper,
    label: bold(10, 12),
    labelColor: inInk,
    hasBorder: true,
  },
  SolidSmallRoundedSquare: { box: small, gradient: strongToDeep, label: bold(10, 12), hasBorder: true },
  SolidRoundedSquare: {
    box: { margin: 3, height: 35, paddingHorizontal: 30, borderRadius: 8 },
    gradient: strongToDeep,
    label: bold(12, 14),
    hasBorder: true,
  },
  Disabled: { box: solid, gradient: greyed, label: bold(14, 16) },
} satisfies Record<string, Look>;

export type GradientType = keyof typeof looks;

interface Props extends Omit<TouchableProps, 'style' | 'children'> {
  type?: GradientType;
  style?: ButtonStyle;
  children: ReactNode;
}

/** The button for the main action of a screen. "Disabled" is only a look: pass `disabled` as well. */
export function ButtonGradient({ type = 'Solid', style, children, ...rest }: Props) {
  const theme = useTheme();
  const look: Look = looks[type];
  const own = splitStyle(style);
  const border = look.hasBorder && { borderWidth: 1, borderColor: theme.strong };
  const color = look.labelColor?.(theme) ?? 'white';
  return (
    <Touchable {...rest} style={[styles.centred, growing(look.box, border, own.box)]}>
      <LinearGradient colors={look.gradient(theme)} style={StyleSheet.absoluteFill} />
      {typeof children === 'string' ? (
        <Text style={[look.label, { color, textAlign: 'center' }, own.label]}>{children}</Text>
      ) : (
        children
      )}
    </Touchable>
  );
}

interface LoadingProps extends Omit<Props, 'children'> {
  label: string;
  loading?: boolean;
}

/** The same with a spinner in place of its label while it loads. Pass `disabled` too, or it goes on taking presses. */
export function LoadingButtonGradient({
  label,
  type,
  loading,
  disabled,
  'aria-label': name = label,
  ...rest
}: LoadingProps) {
  const spinner = <Spinkit size={20} color={disabled ? 'white' : undefined} />;
  if (loading && !disabled) {
    return (
      <Touchable {...rest} aria-label={name} style={[styles.centred, splitStyle(rest.style).box]}>
        {spinner}
      </Touchable>
    );
  }
  return (
    <ButtonGradient {...rest} aria-label={name} type={disabled ? 'Disabled' : type} disabled={disabled}>
      {loading ? spinner : label}
    </ButtonGradient>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' } });
