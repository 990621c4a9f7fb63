import { StyleSheet, View } from 'react-native';

import { Glyph } from '@/components/base/pictures/Glyph';
import { IconButton } from '@/components/base/pictures/icons';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';

/** Floats over the top of a page, a part of which could not be loaded. The header's button stays free. */
export function ToastView({ retryApi }: { retryApi: () => void }) {
  const { colors, inks } = useTheme();
  return (
    <View role="alert" style={[styles.card, { backgroundColor: colors.homeCardColor, borderLeftColor: inks.red }]}>
      <Glyph name="fa:exclamation-circle" size={17} color={inks.red} />
      <View style={styles.texts}>
        <Text isBold type={{ textSize: 'Description' }}>
          Oh oh, Something went wrong.
        </Text>
        <Text type={{ textSize: 'Description2', textColor: 'grey' }}>Pull to refresh, to try again.</Text>
      </View>
      <IconButton label="Refresh" glyph="materialicons:cached" glyphSize={25} color="#ee7202" onPress={retryApi} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    top: 6,
    left: '2.5%',
    right: '2.5%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderLeftWidth: 5,
    borderRadius: 8,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.3)',
  },
  texts: { flex: 1, gap: 2 },
});
