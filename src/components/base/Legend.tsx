import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/base/Text';

export type Shade = readonly [top: string, bottom: string];

/** What the colours of a graph stand for. Lies on a dark ground. */
export const Legend = ({ entries }: { entries: Record<string, Shade> }) => (
  <View style={styles.entries}>
    {Object.entries(entries).map(([caption, shade]) => (
      <View key={caption} style={styles.entry}>
        <LinearGradient colors={shade} style={styles.swatch} />
        <Text type={{ textSize: 'SmallDescription', textColor: 'white' }}>{caption}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  entries: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 24, rowGap: 6 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  swatch: { width: 12, height: 12, borderRadius: 6 },
});
