import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';

const PLACES = [0, 1, 2, 3, 4, 5];

interface Props {
  /** The place of the field that matters, from the top left. */
  place: number;
  field: string;
  example: string;
}

/** A picture of a bill on which one field can be read. Paper is white in the dark, too. */
export function SampleBill({ place, field, example }: Props) {
  const { accent } = useTheme();
  return (
    <View role="img" aria-label={`A bill with the ${field} ${example}`} style={styles.bill}>
      <View style={styles.head}>
        <Text allowFontScaling={false} isPrimaryBrand style={{ fontSize: 14, color: accent }}>
          orbel
        </Text>
        <View style={[styles.line, { width: 60 }]} />
      </View>
      <View style={styles.fields}>
        {PLACES.map((at) =>
          at === place ? (
            <View key={at} style={[styles.field, { borderColor: accent, backgroundColor: `${accent}14` }]}>
              <Text allowFontScaling={false} style={{ fontSize: 9, color: '#6B6B6B' }}>
                {field}
              </Text>
              <Text allowFontScaling={false} isBold numberOfLines={1} style={{ fontSize: 10, color: '#292929' }}>
                {example}
              </Text>
            </View>
          ) : (
            <View key={at} style={styles.field}>
              <View style={[styles.line, { width: '45%' }]} />
              <View style={[styles.line, { width: '75%' }]} />
            </View>
          ),
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bill: {
    aspectRatio: 25 / 11,
    padding: 10,
    borderRadius: 6,
    borderWidth: 1,
    borderColor: '#DADADA',
    backgroundColor: '#FFFFFF',
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 6 },
  fields: { flex: 1, flexDirection: 'row', flexWrap: 'wrap' },
  field: {
    width: '33.3%',
    height: '50%',
    paddingHorizontal: 4,
    justifyContent: 'center',
    gap: 5,
    borderWidth: 1.5,
    borderRadius: 6,
    borderColor: 'transparent',
  },
  line: { height: 6, borderRadius: 3, backgroundColor: '#E4E4E4' },
});
