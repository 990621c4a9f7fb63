import { StyleSheet, View } from 'react-native';

import { Glyph, type GlyphName } from '@/components/base/pictures/Glyph';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { CardView } from '@/components/lists/CardView';

interface Props {
  glyph: GlyphName;
  title: string;
  description: string;
  onPress: () => void;
}

/** Recommends another app or service: its sign beside a few words. */
export function GlyphCard({ glyph, title, description, onPress }: Props) {
  const { iconBackground, iconColor } = useTheme();
  return (
    <CardView invert onPress={onPress} style={styles.card}>
      <View style={[styles.picture, { backgroundColor: iconBackground }]}>
        <Glyph name={glyph} size={30} color={iconColor} />
      </View>
      <View style={styles.texts}>
        <Text isBold type={{ textSize: 'SubHeadline2' }}>
          {title}
        </Text>
        <Text type={{ textSize: 'Description2', textColor: 'grey' }} style={{ lineHeight: 17 }}>
          {description}
        </Text>
      </View>
    </CardView>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  picture: { width: 64, height: 64, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, gap: 4 },
});
