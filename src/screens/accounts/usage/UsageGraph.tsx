import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

import { AnimatableView } from '@/components/base/AnimatableView';
import { Legend } from '@/components/base/Legend';
import { Glyph } from '@/components/base/pictures/Glyph';
import { Spinkit } from '@/components/base/Spinkit';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { usageAreas } from '@/screens/accounts/usage/usageAreas';
import type { BroadbandUsage } from '@/services/api/internetUsageApi';

type Months = BroadbandUsage['timelineUsage'];

const HEIGHT = 300;
/** Leaves room for the volumes above and the months below. */
const AREA = { top: 40, height: 225 };

/** How much was loaded in each month. Lies on a dark ground. */
export function UsageGraph({ months }: { months?: Months }) {
  const { colors } = useTheme();
  return (
    <View style={{ gap: 15 }}>
      <Legend entries={{ 'Downloaded volume': ['white', 'white'], 'Uploaded volume': ['#6F2E71', '#6F2E71'] }} />
      {months ? (
        <Graph months={months} />
      ) : (
        <View style={styles.loading}>
          <Spinkit size={30} color="white" />
        </View>
      )}
      <View style={[styles.note, { backgroundColor: colors.backgroundColor2 }]}>
        <Glyph name="ionic:heart-outline" size={29} color="#f37a4d" />
        <Text type={{ textSize: 'Description2' }} style={{ flex: 1, lineHeight: 18 }}>
          This feature allows you to view and monitor your monthly Internet usage. You are currently enjoying unlimited
          Internet usage.
        </Text>
      </View>
    </View>
  );
}

const spoken = ({ monthYear, download, upload }: Months[number]) =>
  `${monthYear}: ${download}GB downloaded, ${upload}GB uploaded`;

function Graph({ months }: { months: Months }) {
  const [width, setWidth] = useState(0);
  const { downloads, uploads, tops } = usageAreas(months, { width, height: AREA.height });
  return (
    <View
      role="img"
      aria-label={months.map(spoken).join('; ')}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={{ height: HEIGHT }}
    >
      <AnimatableView animation="fadeIn" duration={900}>
        <Svg width={width} height={AREA.height} style={{ marginTop: AREA.top }}>
          <Defs>
            <LinearGradient id="uploads" x1="0" y1="0" x2="0" y2="1">
              <Stop offset="0.35" stopColor="#7F427B" />
              <Stop offset="0.65" stopColor="#95497C" />
            </LinearGradient>
            <LinearGradient id="downloads" x1="0" y1="0" x2="0" y2="1">
              <Stop offset="0.1" stopColor="#E9CED9" />
              <Stop offset="0.9" stopColor="#D08FA9" />
            </LinearGradient>
          </Defs>
          <Path d={downloads} fill="url(#downloads)" />
          <Path d={uploads} fill="url(#uploads)" />
        </Svg>
      </AnimatableView>
      <View style={styles.months}>
        {months.map(({ monthYear, download }, index) => (
          <View key={monthYear} style={styles.month}>
            <Text style={[styles.label, { marginTop: (tops[index] ?? 0) + AREA.top - 20 }]}>{download}GB</Text>
            <Text style={styles.label}>{monthYear}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  loading: { height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
  note: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 15, borderRadius: 12 },
  months: { position: 'absolute', top: 0, bottom: 0, width: '100%', flexDirection: 'row' },
  month: { flex: 1, alignItems: 'center', justifyContent: 'space-between' },
  label: { fontFamily: 'Lato-Bold', fontSize: 10, color: 'white' },
});
