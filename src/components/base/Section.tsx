import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { HorizontalLine } from '@/components/base/HorizontalLine';
import { Text } from '@/components/base/Text';

type HeadingProps = Omit<ComponentProps<typeof Text>, 'role' | 'isBold' | 'type'>;

/** Names a sheet, as a caption names a screen. */
export const SheetTitle = (text: HeadingProps) => (
  <Text {...text} role="heading" isBold type={{ textSize: 'Header' }} />
);

/** Names a part of a page or of a card. */
export const SectionHeading = (text: HeadingProps) => (
  <Text {...text} role="heading" isBold type={{ textSize: 'SubHeadline' }} />
);

/** The line between two sections. It takes no room: the gap of what holds it does that. */
export const Rule = () => <HorizontalLine style={{ padding: 0, marginBottom: 0 }} />;

export interface SectionProps {
  title: string;
  children: ReactNode;
}

/** A part of a page under its title. */
export const Section = ({ title, style, children }: SectionProps & { style?: StyleProp<ViewStyle> }) => (
  <View style={[{ gap: 12 }, style]}>
    <SectionHeading>{title}</SectionHeading>
    {children}
  </View>
);

/** The same under the line that parts it from what came before, as on every review. It stands in a `PageBody`. */
export const RuledSection = (section: ComponentProps<typeof Section>) => (
  <>
    <Rule />
    <Section {...section} />
  </>
);
