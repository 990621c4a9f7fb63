import { StyleSheet, View } from 'react-native';
import { Glyph } from '@/components/base/pictures/Glyph';
import { GlyphDisc } from '@/components/base/pictures/GlyphDisc';
import { SectionHeading } from '@/components/base/Section';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';

const signs = { check: 'feather:check', cross: 'feather:x', clock: 'feather:clock' } as const;
const fills = { green: '#2B9A28', red: '#D9342B', orange: '#F07F01' };

interface ResultSignProps {
  sign: keyof typeof signs;
  fill: keyof typeof fills;
}

/** Tells at a glance how a payment went. */
export function ResultSign({ sign, fill }: ResultSignProps) {
  const { colors } = useTheme();
  return (
    <View style={[styles.halo, { backgroundColor: `${fills[fill]}26` }]}>
      <GlyphDisc name={signs[sign]} size={68} color={colors.whiteTransparent} fill={fills[fill]} />
    </View>
  );
}

export interface DetailRow {
  label: string;
  value?: string | null;
  /** A tick stands before the label. */
  isTicked?: boolean;
}

function RowLine({ label, value, isTicked }: DetailRow) {
  const { rule, colors } = useTheme();
  return (
    <View accessible style={[styles.row, rule]}>
      {isTicked && <Glyph name="fa:check" size={12} color={colors.statusVerifiedGreen} />}
      <Text type={{ textSize: 'Description', textColor: 'grey' }}>{label}</Text>
      <Text isBold selectable type={{ textSize: 'Description' }} style={styles.value}>
        {value}
      </Text>
    </View>
  );
}

/** What a receipt says of a payment. A row that does not apply is `false`. */
export const PaymentDetails = ({ rows }: { rows: (DetailRow | false)[] }) => (
  <View>
    <SectionHeading style={styles.heading}>PAYMENT DETAILS</SectionHeading>
    {/* biome-ignore lint/suspicious/noArrayIndexKey: labels may repeat, and the rows never move */}
    {rows.map((row, index) => row && <RowLine key={index} {...row} />)}
  </View>
);

const styles = StyleSheet.create({
  halo: { alignSelf: 'center', marginBottom: 8, padding: 10, borderRadius: 44 },
  heading: { marginBottom: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 12 },
  value: { flex: 1, textAlign: 'right' },
});
