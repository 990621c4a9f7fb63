import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Text } from '@/components/Text';

interface Props {
  label: string;
  /** A text, or whatever stands in its place. */
  children: ReactNode;
}

/** One thing that is known, under its name. */
export const LabelValue = ({ label, children }: Props) => (
  <View style={{ flexShrink: 1, gap: 2 }}>
    <Text type={{ textSize: 'Description2', textColor: 'grey' }}>{label}</Text>
    {typeof children === 'string' ? (
      <Text isBold type={{ textSize: 'SubHeadline' }}>
        {children}
      </Text>
    ) : (
      children
    )}
  </View>
);
