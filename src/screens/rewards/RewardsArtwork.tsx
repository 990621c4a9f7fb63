import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { Glyph } from '@/components/base/pictures/Glyph';

/** The programme's own picture. White words may stand on its left side. */
export const RewardsArtwork = ({ style, children }: { style: ViewStyle; children?: ReactNode }) => (
  <View style={[styles.picture, style]}>
    <LinearGradient colors={['#143E8C', '#081C48']} end={{ x: 1, y: 1 }} style={StyleSheet.absoluteFill} />
    <View aria-hidden style={[styles.ring, styles.outer]}>
      <View style={[styles.ring, styles.inner]}>
        <Glyph name="ionic:gift" size={64} color="#FF9147" />
        <Glyph name="ionic:sparkles" size={24} color="#FFE08A" style={styles.sparkles} />
      </View>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  picture: { width: '100%', justifyContent: 'center', gap: 8, padding: 20, overflow: 'hidden' },
  ring: { alignItems: 'center', justifyContent: 'center', borderRadius: 100, backgroundColor: '#5B8CFF24' },
  outer: { position: 'absolute', right: -35, bottom: -35, width: 190, height: 190 },
  inner: { width: 124, height: 124 },
  sparkles: { position: 'absolute', top: 6, right: 14 },
});
