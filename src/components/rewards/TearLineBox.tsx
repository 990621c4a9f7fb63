import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useTheme } from '@/components/base/useTheme';

/** From one hole of the perforation to the next. */
const TEAR = 25;
const HOLE = 15;

function TearLine({ edge }: { edge: 'top' | 'bottom' }) {
  const { colors } = useTheme();
  const { width } = useWindowDimensions();
  const holes = Array.from({ length: Math.floor(width / TEAR) - 2 }, (_, place) => place);
  return (
    <View aria-hidden style={[styles.line, { [edge]: -HOLE / 2 }]}>
      {holes.map((place) => (
        <View key={place} style={[styles.hole, { backgroundColor: colors.backgroundColor1 }]} />
      ))}
    </View>
  );
}

/** A coupon, torn off at the top and at the bottom. It lies on the theme's first background. */
export function TearLineBox({ children }: { children: ReactNode }) {
  const { accent } = useTheme();
  return (
    <View style={[styles.box, { backgroundColor: `${accent}1f` }]}>
      <TearLine edge="top" />
      {children}
      <TearLine edge="bottom" />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 8, paddingVertical: 26, paddingHorizontal: 16, overflow: 'hidden' },
  line: { position: 'absolute', left: 0, right: 0, flexDirection: 'row', justifyContent: 'space-evenly' },
  hole: { width: HOLE, height: HOLE, borderRadius: HOLE / 2 },
});
