import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';

// What the blocks of an order's review and confirmation are written in.

interface Props {
  children: ReactNode;
}

/** A part of the page, over a line. */
export function Block({ children }: Props) {
  const { rule } = useTheme();
  return <View style={[{ gap: 12, paddingBottom: 16 }, rule]}>{children}</View>;
}

export const Heading = ({ children }: Props) => (
  <Text role="heading" isBold type={{ textSize: 'SubHeadline' }}>
    {children}
  </Text>
);

export const Words = ({ children, isBold }: Props & { isBold?: boolean }) => (
  <Text isBold={isBold} type={{ textSize: 'Description' }} style={{ flexShrink: 1, lineHeight: 20 }}>
    {children}
  </Text>
);

export const TaxNote = () => (
  <Text type={{ textSize: 'Reference', textColor: 'grey' }}>*Price shown is exclusive of Service Tax</Text>
);
