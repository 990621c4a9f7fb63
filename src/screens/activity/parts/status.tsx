import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ArrowRight } from '@/components/base/pictures/icons';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { readableOn } from '@/utils/contrast';
import { asText } from '@/utils/text';

interface BandProps {
  /** Empty for a status that has none: then the texts are those of the page. */
  fill: string;
  textColor: string;
  /** Of the lines, where it is another than that of the number. */
  linesColor?: string;
  number: unknown;
  lines: unknown[];
}

/** The band at the top of an order or a report: its number, and how it stands. */
export function StatusBand({ fill, textColor, linesColor = textColor, number, lines }: BandProps) {
  const { rule } = useTheme();
  const text = lines.map(asText).filter(Boolean).join('\n');
  return (
    <View style={[styles.band, fill ? { backgroundColor: fill } : rule]}>
      <Text isBold type={{ textSize: 'Header' }} style={!!fill && { color: readableOn(fill, textColor) }}>
        {asText(number)}
      </Text>
      {text !== '' && (
        <Text
          type={{ textSize: 'Description' }}
          style={[styles.lines, !!fill && { color: readableOn(fill, linesColor) }]}
        >
          {text}
        </Text>
      )}
    </View>
  );
}

/** What an order or a report is about. */
export function Subject({ children }: { children: unknown }) {
  const { scheme } = useTheme();
  return (
    <Text isBold type={{ textSize: 'SubHeadline' }} style={[styles.shrinks, { color: subjectColors[scheme] }]}>
      {asText(children)}
    </Text>
  );
}

const subjectColors = { light: '#717FBA', dark: '#A5B1E6' };

/** A status behind a dot of its colour. Without a colour there is no dot. */
export const StatusDot = ({ color, children }: { color: string; children: ReactNode }) => (
  <View style={styles.beside}>
    {color !== '' && color !== 'none' && <View style={[styles.dot, { backgroundColor: color }]} />}
    {children}
  </View>
);

interface LinkProps {
  children: string;
  /** Orange, or the grey of a disabled link. Without it, that of the customer's type. */
  color?: string;
  disabled?: boolean;
  onPress: () => void;
}

/** Leads to the progress of what it stands beside. */
export function TrackLink({ children, color, disabled, onPress }: LinkProps) {
  const { ink, inks } = useTheme();
  // The orange of an arrow is too faint for a text.
  const textColor = color && !disabled ? inks.personal : color;
  return (
    <Touchable role="link" disabled={disabled} hitSlop={12} onPress={onPress} style={styles.beside}>
      <Text isBold type={{ textSize: 'Description' }} style={{ color: textColor ?? ink }}>
        {children}
      </Text>
      <ArrowRight size={22} color={color ?? ink} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  band: { minHeight: 60, justifyContent: 'center', gap: 2, paddingHorizontal: 20, paddingVertical: 12 },
  lines: { lineHeight: 20 },
  shrinks: { flexShrink: 1 },
  beside: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
