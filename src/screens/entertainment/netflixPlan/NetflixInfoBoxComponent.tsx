import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Picture } from '@/components/base/pictures/Picture';
import { Text, useTextScale } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { inks } from '@/config/look/colors';

const looks = {
  label: { height: 60, color: undefined },
  'label-xs': { height: 30, color: undefined },
  default: { height: 60, color: 'lightGrey' },
  'default-xs': { height: 30, color: 'lightGrey' },
  current: { height: 60, color: 'lightGrey' },
  selected: { height: 60, color: 'red' },
  'selected-xs': { height: 30, color: 'red' },
} as const;

interface Props {
  type: keyof typeof looks;
  name?: string;
  current?: boolean;
  imageUrl?: string;
  title: string;
  title2: string;
  title3: string;
}

/** A column of the table that compares the plans: their labels, or one plan under its name. */
export function NetflixInfoBoxComponent({ type, name, current, imageUrl, title, title2, title3 }: Props) {
  const { rule, colors } = useTheme();
  // A price has to fit into a quarter of the page.
  const { width } = useWindowDimensions();
  const textScale = useTextScale();
  const fontSize = Math.min(11, Math.floor(width / 35));
  const { height, color } = looks[type];
  // Under white letters in both schemes.
  const ground = color && inks.light[color];
  return (
    <View style={[styles.column, { backgroundColor: colors.backgroundColor1 }]}>
      <View style={styles.top}>
        {imageUrl && <Picture address={imageUrl} glyph="ionic:film-outline" style={styles.logo} />}
        {color && (
          <>
            <View style={[styles.name, { backgroundColor: ground }]}>
              <Text isBold numberOfLines={1} type={{ textSize: 'Description2', textColor: 'white' }}>
                {name}
              </Text>
              {current && <Text type={{ textSize: 'SmallDescription', textColor: 'white' }}>(current)</Text>}
            </View>
            <View style={[styles.pointer, { borderTopColor: color === 'red' ? ground : 'transparent' }]} />
          </>
        )}
      </View>
      {Object.entries({ title, title2, title3 }).map(([row, text]) => (
        <View key={row} style={[styles.row, { height: height * textScale }, row !== 'title3' && rule]}>
          <Text type={{ textColor: color }} style={{ fontSize, textAlign: 'center' }}>
            {text}
          </Text>
        </View>
      ))}
    </View>
  );
}

const POINTER = 8;

const styles = StyleSheet.create({
  column: { flex: 1, marginHorizontal: 2, borderRadius: 8 },
  top: { height: 64 + POINTER, alignItems: 'center', justifyContent: 'center' },
  logo: { width: 56, height: 56, borderRadius: 10 },
  name: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  pointer: {
    borderWidth: POINTER,
    borderBottomWidth: 0,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  row: { justifyContent: 'center', paddingHorizontal: 1 },
});
