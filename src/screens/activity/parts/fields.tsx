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

interface FieldProps {
  label: string;
  /** One text, or its lines. What an answer lacks shows as nothing. */
  value?: unknown;
  isBold?: boolean;
  /** Stands under the value, or in its place. */
  children?: ReactNode;
}

/** One thing that is known of an order or a report, under its label. */
export function ActivityField({ label, value, isBold, children }: FieldProps) {
  const text = [value].flat().map(asText).filter(Boolean).join('\n');
  return (
    <View style={styles.field}>
      <ActivityBlockSubtitle title={label} />
      {text !== '' && (
        <Text isBold={isBold} type={{ textSize: 'Description' }} style={styles.value}>
          {text}
        </Text>
      )}
      {children}
    </View>
  );
}

/** The fields of one section, in line with its `ActivityDetailBlock`. */
export const ActivityFields = ({ children }: { children: ReactNode }) => <View style={styles.fields}>{children}</View>;

const styles = StyleSheet.create({
  field: { gap: 4 },
  value: { lineHeight: 20 },
  fields: { gap: 16, padding: 15 },
});
