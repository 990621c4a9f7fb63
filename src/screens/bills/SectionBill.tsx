import type { ReactNode } from 'react';
import { View } from 'react-native';

import { SectionHeading } from '@/components/base/Section';
import { Text } from '@/components/base/Text';

interface Props {
  title: string;
  desc?: string;
  children: ReactNode;
}

/** A part of a page about a bill, under its title. */
export const SectionBill = ({ title, desc, children }: Props) => (
  <View style={{ gap: 16 }}>
    <View style={{ gap: 4 }}>
      <SectionHeading>{title}</SectionHeading>
      {desc && <Text type={{ textSize: 'Description', textColor: 'grey' }}>{desc}</Text>}
    </View>
    {children}
  </View>
);
