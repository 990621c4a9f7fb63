import type { ReactNode } from 'react';
import type { TextStyle, ViewStyle } from 'react-native';
import { Text } from '@/components/base/Text';
import { type Theme, useTheme } from '@/components/base/useTheme';
import { type ButtonStyle, splitStyle } from '@/components/buttons/buttonStyle';
import { Touchable, type TouchableProps } from '@/components/buttons/Touchable';
import { dense } from '@/platform/appMetrics';

const chip: ViewStyle = { borderWidth: 1, padding: 5, alignItems: 'center', justifyContent: 'center' };
const small = { fontSize: dense(10, 12) };

const looks = {
  Active: ({ accent, ink }) => ({
    box: { ...chip, borderColor: accent, height: 30, width: '23%' },
    label: { ...small, fontFamily: 'Roboto-Bold', color: ink },
  }),
  InActive: ({ colors: { textInputTextColor: color } }) => ({
    box: { ...chip, borderColor: color, height: 30, width: '23%' },
    label: { ...small, fontFamily: 'Lato-Bold', color },
  }),
  Open: ({ accent, ink }) => ({
    box: { ...chip, borderColor: accent, marginHorizontal: 15, alignSelf: 'flex-start' },
    label: { ...small, fontFamily: 'Roboto-Bold', color: ink },
  }),
} satisfies Record<string, (theme: Theme) => { box: ViewStyle; label: TextStyle }>;

interface Props extends Omit<TouchableProps, 'style' | 'children'> {
  type: keyof typeof looks;
  style?: ButtonStyle;
  children: ReactNode;
}

/** A chip by which a list is filtered. */
export function FilterButton({ type, style, children, ...rest }: Props) {
  const { box, label } = looks[type](useTheme());
  const own = splitStyle(style);
  return (
    <Touchable {...rest} aria-pressed={type !== 'InActive'} style={[box, own.box]}>
      <Text style={[label, own.label]}>{children}</Text>
    </Touchable>
  );
}
