import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Text } from '@/components/base/Text';

/** Names a part of a page, a card or a sheet. */
export const SectionHeading = (text: Omit<ComponentProps<typeof Text>, 'role' | 'isBold' | 'type'>) => (
  <Text {...text} role="heading" isBold type={{ textSize: 'Header' }} />
);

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
