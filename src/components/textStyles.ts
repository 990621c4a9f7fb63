import type { TextStyle } from 'react-native';

import { dense } from '@/platform/appMetrics';

const sizes = {
  title: dense(23, 25),
  headline: dense(18, 20),
  header: dense(14, 16),
  heading: dense(13, 14),
  description: dense(11, 12),
};
const fonts = { Bold: 'Lato-Bold', Reg: 'Lato-Regular' };
const textColors = {
  '': undefined,
  White: '#ffffff',
  Grey: '#888888',
  LightGrey: '#A8A8A8',
  Blue: '#143e8c',
  Orange: '#FF6600',
};

type Name = `${keyof typeof sizes}${keyof typeof fonts}${keyof typeof textColors}`;

const styleOf = (fontFamily: string, fontSize: number, color?: string): TextStyle => ({
  fontFamily,
  fontSize,
  // Without a colour of its own, a text keeps that of the theme.
  ...(color && { color }),
});

const byName = Object.fromEntries(
  Object.entries(sizes).flatMap(([role, size]) =>
    Object.entries(fonts).flatMap(([weight, font]) =>
      Object.entries(textColors).map(([color, value]) => [role + weight + color, styleOf(font, size, value)]),
    ),
  ),
) as Record<Name, TextStyle>;

/** Text styles by role, weight and colour, as in `headerBoldWhite`. */
export const commonStyles = {
  ...byName,
  // These shrink where the screen is fine enough to read them.
  descriptionBoldOrange: styleOf(fonts.Bold, dense(13, 12), '#EE7202'),
  descriptionRegOrange: styleOf(fonts.Reg, dense(14, 13), '#EE7202'),
  clickHeading: styleOf(fonts.Bold, dense(12, 14), '#FF6600'),
};
