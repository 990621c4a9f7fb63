import type { ReactNode } from 'react';
import { View } from 'react-native';

import { LabelValue } from '@/components/base/LabelValue';
import { SubTitleSeparator } from '@/components/base/separators';

interface Props {
  title?: string;
  /** By their labels, which show in capitals. A value is a text, or whatever stands in its place. */
  facts: Record<string, ReactNode>;
  /** Stands under them, such as a note. */
  children?: ReactNode;
}

/** A section of a review: what an order says, to be checked. It brings its own margins. */
export const Facts = ({ title, facts, children }: Props) => (
  <View>
    {title && <SubTitleSeparator header={title} />}
    <View style={{ gap: 12, paddingHorizontal: 20, paddingVertical: 10 }}>
      {Object.entries(facts).map(([label, value]) => (
        <LabelValue key={label} label={label.toUpperCase()}>
          {typeof value === 'number' ? String(value) : value}
        </LabelValue>
      ))}
      {children}
    </View>
  </View>
);
