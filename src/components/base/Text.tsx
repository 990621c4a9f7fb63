import { Text as PlainText, type TextProps, type TextStyle, useWindowDimensions } from 'react-native';

import { type Theme, useTheme } from '@/components/base/useTheme';
import { dense } from '@/platform/appMetrics';

const sizes = {
  BigTitle: dense(23, 25),
  BigHeadline: dense(21, 23),
  Headline: dense(18, 20),
  Header: dense(16, 18),
  SubHeadline: dense(14, 16),
  SubHeadline2: dense(14, 15),
  HomeLinks: dense(13, 16, 3),
  Heading: dense(13, 14),
  Title: dense(13, 14),
  Description: dense(13, 14),
  Subtitle: dense(13, 14),
  Description2: dense(12, 13),
  SmallDescription: dense(11, 12),
  Reference: dense(9, 10),
  SmallLabel: dense(8, 9),
};

const textColors = {
  grey: ({ inks }: Theme) => inks.grey,
  lightGrey: ({ inks }: Theme) => inks.lightGrey,
  darkGrey: ({ colors }: Theme) => colors.color5,
  orange: ({ inks }: Theme) => inks.orange,
  blue: ({ inks }: Theme) => inks.blue,
  red: ({ inks }: Theme) => inks.red,
  userTypeColor: ({ ink }: Theme) => ink,
  white: () => 'white',
  black: () => 'black',
};

/** How many times larger the system may draw a text: an iPhone's largest sizes would leave no room for anything else. */
export const LARGEST = 2;

/** How many times larger it does. What has to hold a text in one line grows along. */
export const useTextScale = () => Math.min(useWindowDimensions().fontScale, LARGEST);

export type TextSize = keyof typeof sizes;
export type TextColor = keyof typeof textColors;

interface Props extends TextProps {
  type?: { textSize?: TextSize; textColor?: TextColor };
  isBold?: boolean;
  isItalic?: boolean;
  isPrimaryBrand?: boolean;
}

function fontFamily({ isBold, isItalic, isPrimaryBrand }: Props): string | undefined {
  if (isItalic) return undefined;
  if (isPrimaryBrand) return 'HKGroteskWide-Bold';
  return isBold ? 'Roboto-Bold' : 'Roboto-Regular';
}

/** Text in a size and colour of the theme. */
export function Text({ type = {}, isBold, isItalic, isPrimaryBrand, style, ...rest }: Props) {
  const theme = useTheme();
  const { textSize, textColor } = type;
  const own: TextStyle = {
    color: textColor ? textColors[textColor](theme) : theme.colors.color1,
    fontSize: textSize ? sizes[textSize] : 10,
    fontFamily: fontFamily({ isBold, isItalic, isPrimaryBrand }),
    fontStyle: isItalic ? 'italic' : undefined,
  };
  return <PlainText maxFontSizeMultiplier={LARGEST} {...rest} style={[own, style]} />;
}
