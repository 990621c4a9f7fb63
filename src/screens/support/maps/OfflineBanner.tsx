/*
 * Warns over a map that the connection is gone, following the network state in the store and
 * drawing nothing while connected.
 */
import { StyleSheet } from 'react-native';

import { Glyph } from '@/components/base/pictures/Glyph';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { View } from '@/components/base/View';
import { overMap } from '@/components/support/MapSearchComponent';
import { useAppSelector } from '@/store/store';

/** Lies over a map for as long as the phone has no connection. */
export function OfflineBanner() {
  // Both hooks run at each render, the second inside the condition itself, so the early return
  // does not upset their order. A screen can therefore mount the banner permanently.
  const { inks } = useTheme();
  if (useAppSelector((state) => state.network.isConnected)) return null;
  return (
    <View type="Layout" role="alert" style={[overMap, styles.banner]}>
      <Glyph name="fa:times-circle" size={18} color={inks.red} />
      <Text isBold type={{ textSize: 'Description', textColor: 'red' }}>
        No Internet Connection
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, padding: 10 },
});
