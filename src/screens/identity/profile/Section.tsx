import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Text } from '@/components/base/Text';

/** A headed part of a page about the customer. */
export const Section = ({ title, children }: { title: ReactNode; children: ReactNode }) => (
  <View>
    {typeof title === 'string' ? <SectionTitle>{title}</SectionTitle> : title}
    {children}
  </View>
);

export const SectionTitle = ({ children }: { children: string }) => (
  <Text role="heading" isBold type={{ textSize: 'Header' }} style={{ marginBottom: 6 }}>
    {children}
  </Text>
);
