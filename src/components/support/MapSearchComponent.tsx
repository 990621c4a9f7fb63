import { StyleSheet, type ViewStyle } from 'react-native';

import { Glyph } from '@/components/base/Glyph';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { View } from '@/components/base/View';
import { Touchable } from '@/components/buttons/Touchable';

/** The edge of whatever lies over a map. */
export const overMap: ViewStyle = { borderRadius: 10, boxShadow: '0 1px 5px #00000040' };

/** Looks like a search field, and leads to the screen that has one. */
export function MapSearchComponent({ placeholder, onPress }: { placeholder: string; onPress: () => void }) {
  const { iconColor } = useTheme();
  return (
    <View type="Layout" style={overMap}>
      <Touchable aria-label={placeholder} onPress={onPress} style={styles.row}>
        <Text numberOfLines={1} type={{ textSize: 'Title', textColor: 'grey' }} style={{ flex: 1 }}>
          {placeholder}
        </Text>
        <Glyph name="feather:search" size={20} color={iconColor} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 46, paddingHorizontal: 14 },
});
