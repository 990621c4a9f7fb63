/*
 * Draws the headings that open a section of a page, and the plain bar that parts two sections. The
 * headings hold no state: each renders the string it gets with the role of a heading, which lets
 * screen readers announce it as one. They differ in size and in the margins they bring along. Only
 * the bar reads the theme here; the headings leave colours to `Text` and `View`, or to the caller.
 */
import { Text } from '@/components/Text';
import { useTheme } from '@/components/useTheme';
import { View } from '@/components/View';
import { dense } from '@/platform/appMetrics';

// What parts the sections of a page, and names them.

interface TitleProps {
  name: string;
  /** Sets the title off as a band of its own. */
  color?: { bgColor?: string; fontColor: string };
}

/**
 * The band and the letters are coloured apart. With `fontColor` alone the check on `bgColor`
 * yields false, which a style array skips, so the view keeps its own background.
 */
export const TitleSection = ({ name, color }: TitleProps) => (
  <View type="Layout" style={[{ padding: 15 }, color?.bgColor !== undefined && { backgroundColor: color.bgColor }]}>
    <Text role="heading" isBold type={{ textSize: 'Header' }} style={color && { color: color.fontColor }}>
      {name}
    </Text>
  </View>
);

export const ContentTitle = ({ text }: { text: string }) => (
  <Text role="heading" isBold type={{ textColor: 'darkGrey' }} style={{ fontSize: dense(18, 20) }}>
    {text}
  </Text>
);

export const SubTitleSeparator = ({ header }: { header: string }) => (
  <Text role="heading" isBold type={{ textSize: 'SubHeadline' }} style={{ marginTop: 20, marginHorizontal: 15 }}>
    {header}
  </Text>
);

export const NormalSeparator = ({ header, subHeader }: { header: string; subHeader?: string }) => (
  <View style={{ gap: 4, marginTop: 20, marginBottom: 10, marginHorizontal: 15 }}>
    <Text role="heading" isBold type={{ textSize: 'SubHeadline' }}>
      {header}
    </Text>
    {subHeader && <Text type={{ textSize: 'Description', textColor: 'grey' }}>{subHeader}</Text>}
  </View>
);

export function SeparatorLine() {
  const { colors } = useTheme();
  return <View style={{ height: 5, backgroundColor: colors.backgroundColor3 }} />;
}
