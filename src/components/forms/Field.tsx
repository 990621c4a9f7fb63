import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTextScale } from '@/components/base/Text';
import { FieldError, FieldLabel } from '@/components/forms/FormField';
import { dense } from '@/platform/appMetrics';

interface Props {
  /** Stands above the value. */
  label?: string;
  /** Stands in the place of the value while there is none. */
  placeholder?: string;
  /** What the placeholder leaves free at the right. */
  inset?: number;
  hasValue: boolean;
  /** For texts of the usual size: it grows with them. */
  height?: number;
  ruleColor: string;
  ruleWidth?: number;
  /** The line under the rule; without a text it only keeps its space. */
  message?: string;
  messageColor?: string;
  children: ReactNode;
}

/** What the fields on a rule share: the label, the rule, and the line under it. */
export function Field({
  label,
  placeholder,
  inset = 0,
  hasValue,
  height = 40,
  ruleColor,
  ruleWidth = 1,
  message,
  messageColor,
  children,
}: Props) {
  const scaled = height * useTextScale();
  return (
    <View style={{ minHeight: scaled + 20 }}>
      <View style={[styles.row, { height: scaled, borderBottomColor: ruleColor, borderBottomWidth: ruleWidth }]}>
        <FieldLabel
          numberOfLines={1}
          style={[styles.label, hasValue ? styles.above : [styles.inPlace, { right: inset }]]}
        >
          {hasValue ? label : placeholder}
        </FieldLabel>
        {children}
      </View>
      {Boolean(message) && <FieldError style={{ marginTop: 2, color: messageColor }}>{message}</FieldError>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  label: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
  above: { top: 0 },
  inPlace: { bottom: 6, fontFamily: 'Lato-Regular', fontSize: dense(13, 14) },
});
