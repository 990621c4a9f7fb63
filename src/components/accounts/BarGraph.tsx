import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { Legend, type Shade } from '@/components/base/Legend';
import { Text } from '@/components/base/Text';
import type { BillMonth } from '@/store/bills/billGraphUtils';

const HEIGHT = 150;
/** Leaves room for a label above and a month below. */
const MAX_BAR = 108;
const MONTHS = 6;
/** The room between the bars does not grow with the text. */
const LARGEST = 1.2;

const billColors: Shade = ['#EE7936', '#EA3C4A'];
const secondColors: Shade = ['#51B2F9', '#3F11BC'];

function Bar({ height, colors }: { height: number; colors: Shade }) {
  const current = useRef(new Animated.Value(height)).current;

  useEffect(() => {
    Animated.timing(current, { toValue: height, duration: 900, useNativeDriver: false }).start();
  }, [current, height]);

  return (
    <Animated.View style={[styles.bar, { height: current }]}>
      <LinearGradient colors={colors} style={{ flex: 1 }} />
    </Animated.View>
  );
}

const spoken = ({ month, due, label, second }: BillMonth) =>
  `${month}: bill ${label || `RM${due}`}, payment RM${second}`;

/** The last six months, each with a bar for its bill and one beside it. Lies on a dark ground. */
export function BarGraph({ months }: { months: BillMonth[] }) {
  const shown = months.slice(-MONTHS);
  const highest = Math.max(1, ...shown.flatMap(({ due, second }) => [due, second]));
  const scaled = (amount: number) => (amount / highest) * MAX_BAR;
  return (
    <View accessible role="img" aria-label={shown.map(spoken).join('; ')} style={styles.graph}>
      {shown.map(({ month, due, label, second }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a bar stays in its place and changes its height.
        <View key={index} style={styles.month}>
          <Text maxFontSizeMultiplier={LARGEST} style={styles.label}>
            {label}
          </Text>
          <View style={styles.bars}>
            <Bar height={scaled(due)} colors={billColors} />
            <Bar height={scaled(second)} colors={secondColors} />
          </View>
          <Text maxFontSizeMultiplier={LARGEST} style={styles.name}>
            {month}
          </Text>
        </View>
      ))}
    </View>
  );
}

export const BarLegend = () => <Legend entries={{ 'Bill Statement': billColors, 'Payment Made': secondColors }} />;

const styles = StyleSheet.create({
  graph: { alignSelf: 'stretch', flexDirection: 'row', height: HEIGHT },
  month: { width: `${100 / MONTHS}%`, justifyContent: 'flex-end', alignItems: 'center' },
  bars: { flexDirection: 'row', alignItems: 'flex-end', gap: 1 },
  bar: { width: 16, borderRadius: 9, overflow: 'hidden' },
  // May be wider than its month.
  label: { width: 80, marginBottom: 6, textAlign: 'center', fontFamily: 'Lato-Bold', fontSize: 10, color: 'white' },
  name: { marginTop: 8, fontFamily: 'Lato-Bold', fontSize: 9, color: 'white' },
});
