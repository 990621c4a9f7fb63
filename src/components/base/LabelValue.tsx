import type { ReactNode } from 'react';
import { StyleSheet, type TextProps, View } from 'react-native';

import { Text } from '@/components/base/Text';

interface Props {
  label: string;
  /** The value stands at the other end of the line. */
  isRow?: boolean;
  isCentred?: boolean;
  /** A text, or whatever stands in its place. */
  children: ReactNode;
}

/** The look of what stands by a label. */
export const Value = ({ style, ...text }: TextProps) => (
  <Text {...text} isBold type={{ textSize: 'Description' }} style={[styles.line, style]} />
);

/**
 * How a text behaves beside another one. A phone would make it narrower than its longest word, and break that: a number,
 * or any other short word on its own, keeps its width.
 */
export const shrinking = (text: string) => ({ flexShrink: /^\S{0,16}$/.test(text) ? 0 : 1 });

/** One thing that is known, by its name. */
export const LabelValue = ({ label, isRow, isCentred, children }: Props) => (
  <View style={[isRow ? styles.row : styles.column, isCentred && { alignItems: 'center' }]}>
    <Text
      type={{ textSize: isRow ? 'Description' : 'Description2', textColor: 'grey' }}
      style={isRow ? [styles.line, shrinking(label)] : styles.label}
    >
      {label}
    </Text>
    {typeof children === 'string' ? (
      <Value style={isRow && [styles.end, shrinking(children)]}>{children}</Value>
    ) : (
      children
    )}
  </View>
);

const styles = StyleSheet.create({
  column: { flexShrink: 1, gap: 2 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  line: { lineHeight: 19 },
  label: { flexShrink: 1 },
  end: { textAlign: 'right' },
});
