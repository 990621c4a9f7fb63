import type { ReactNode } from 'react';
import type { TextStyle, ViewStyle } from 'react-native';
import { Text } from '@/components/base/Text';
import { type Theme, useTheme } from '@/components/base/useTheme';
import { type ButtonStyle, growing, splitStyle } from '@/components/buttons/buttonStyle';
import { Touchable, type TouchableProps } from '@/components/buttons/Touchable';
import { dense } from '@/platform/appMetrics';

const centred: ViewStyle = { alignItems: 'center', justifyContent: 'center' };
const solid: ViewStyle = { ...centred, margin: 5, height: 35, paddingHorizontal: 30, borderRadius: 8 };
const caption = { fontFamily: 'Lato-Bold', fontSize: dense(12, 14) };

type Look = (theme: Theme) => { box: ViewStyle; label: TextStyle };

const looks = {
  Solid: ({ accent }) => ({ box: { ...solid, backgroundColor: accent }, label: { ...caption, color: 'white' } }),
  Outline: ({ accent, ink }) => ({
    box: { ...solid, borderRadius: 17.5, borderWidth: 1, borderColor: accent },
    label: { ...caption, color: ink },
  }),
  DynamicSize: ({ ink }) => ({
    box: { padding: 5, margin: 10, alignSelf: 'flex-start' },
    label: { fontFamily: 'Roboto-Regular', fontSize: dense(10, 12), color: ink },
  }),
  Logout: ({ userType, inks }) => {
    const color = userType === 'business' ? inks.blue : inks.red;
    return {
      box: { ...solid, marginBottom: 10, borderWidth: 1, borderColor: color, borderRadius: 5 },
      label: { fontSize: dense(13, 15), color },
    };
  },
  Disabled: ({ colors }) => ({
    box: { ...solid, backgroundColor: colors.color7 },
    label: { ...caption, color: 'white' },
  }),
} satisfies Record<string, Look>;

interface Props extends Omit<TouchableProps, 'style' | 'children'> {
  type?: keyof typeof looks;
  style?: ButtonStyle;
  children: ReactNode;
}

/** A flat button. "Disabled" is only a look: pass `disabled` as well. */
export function Button({ type = 'Solid', style, children, ...rest }: Props) {
  const look = looks[type](useTheme());
  const own = splitStyle(style);
  return (
    <Touchable hitSlop={5} {...rest} style={growing(look.box, own.box)}>
      <Text style={[{ textAlign: 'center' }, look.label, own.label]}>{children}</Text>
    </Touchable>
  );
}
