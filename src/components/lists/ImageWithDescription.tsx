import { StyleSheet, View } from 'react-native';

import type { GlyphName } from '@/components/base/pictures/Glyph';
import { Picture } from '@/components/base/pictures/Picture';
import { Text } from '@/components/base/Text';

interface DescribedImage {
  /** The address of a picture. */
  icon?: string;
  /** Stands for a picture that is missing. */
  glyph?: GlyphName;
  title: string;
  desc?: string[];
  contents?: string[];
}

/** A feature of a plan: its icon, its title and a line for each thing to say about it. */
export const ImageWithDescription = ({
  item: { icon, glyph, title, desc = [], contents = [] },
}: {
  item: DescribedImage;
}) => (
  <View style={styles.row}>
    <Picture address={icon} glyph={glyph} glyphSize={26} style={styles.icon} />
    <View style={styles.texts}>
      <Text isBold type={{ textSize: 'Description' }}>
        {title}
      </Text>
      {[...desc, ...contents].map((line) => (
        <Text key={line} type={{ textSize: 'Description2', textColor: 'grey' }}>
          {line}
        </Text>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 14, paddingVertical: 10, paddingHorizontal: 20 },
  icon: { width: 50, height: 50, borderRadius: 10 },
  texts: { flex: 1, justifyContent: 'center', gap: 2 },
});
