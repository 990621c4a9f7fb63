import type { ReactNode } from 'react';
import { View } from 'react-native';

import { LabelValue } from '@/components/base/LabelValue';
import { RuledSection } from '@/components/base/Section';

interface Props {
  /** With it they are a section of their own. */
  title?: string;
  /** By their labels, which show in capitals. A value is a text, or whatever stands in its place. */
  facts: Record<string, ReactNode>;
  /** Stands under them, such as a note. */
  children?: ReactNode;
}

/** What an order says, to be checked. It stands in a `PageBody`. */
export function Facts({ title, facts, children }: Props) {
  const rows = (
    <View style={{ gap: 12 }}>
      {Object.entries(facts).map(([label, value]) => (
        <LabelValue key={label} label={label.toUpperCase()}>
          {typeof value === 'number' ? String(value) : value}
        </LabelValue>
      ))}
      {children}
    </View>
  );
  return title ? <RuledSection title={title}>{rows}</RuledSection> : rows;
}
