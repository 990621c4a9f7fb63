import type { ReactNode } from 'react';
import { View } from 'react-native';

import { SectionHeading } from '@/components/base/Section';

/** A headed part of a page about the customer. */
export const Section = ({ title, children }: { title: ReactNode; children: ReactNode }) => (
  <View>
    {typeof title === 'string' ? <SectionTitle>{title}</SectionTitle> : title}
    {children}
  </View>
);

export const SectionTitle = ({ children }: { children: string }) => (
  <SectionHeading style={{ marginBottom: 6 }}>{children}</SectionHeading>
);
