import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/base/Text';
import { asText } from '@/utils/text';

/** The label of a field. */
export const ActivityBlockSubtitle = ({ title }: { title: string }) => (
  <Text isBold type={{ textSize: 'SmallDescription', textColor: 'grey' }}>
    {title}
  </Text>
);

interface ValueProps {
  /** One text, or its lines. What an answer lacks shows as nothing, and leaves no line of commas behind. */
  value?: unknown;
  isBold?: boolean;
}

export function FieldValue({ value, isBold }: ValueProps) {
  const lines = [value].flat().map(asText);
  const text = lines.filter((line) => /[^\s,]/.test(line)).join('\n');
  if (!text) return null;
  return (
    <Text isBold={isBold} type={{ textSize: 'Description' }} style={styles.value}>
      {text}
    </Text>
  );
}

interface FieldProps extends ValueProps {
  label: string;
  /** Stands under the value, or in its place. */
  children?: ReactNode;
}

/** One thing that is known of an order or a report, under its label. */
export const ActivityField = ({ label, children, ...value }: FieldProps) => (
  <View style={styles.field}>
    <ActivityBlockSubtitle title={label} />
    <FieldValue {...value} />
    {children}
  </View>
);

/** The fields of one section, in line with its `ActivityDetailBlock`. */
export const ActivityFields = ({ children }: { children: ReactNode }) => <View style={styles.fields}>{children}</View>;

const styles = StyleSheet.create({
  field: { gap: 4 },
  value: { flexShrink: 1, lineHeight: 20 },
  fields: { gap: 16, paddingHorizontal: 20, paddingVertical: 15 },
});
