/*
 * Supplies the pieces of a place search on a map: a bar that imitates a field, the field itself,
 * and a round button. The bar is one large button that shows its placeholder and calls `onPress`;
 * typing happens in the field, whose text is held by the caller. The bar and the button share
 * `overMap` for their shadow, while the field takes `rule` from the theme.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import { Glyph, type GlyphName } from '@/components/base/pictures/Glyph';
import { IconButton } from '@/components/base/pictures/icons';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { View } from '@/components/base/View';
import { Touchable } from '@/components/buttons/Touchable';
import { TextInput } from '@/components/forms/TextInput';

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

/** That field. */
export function PlaceSearchField(input: { placeholder: string; value: string; onChangeText: (text: string) => void }) {
  // The field takes the focus when it mounts, so typing can start without another press.
  // `returnKeyType` only labels the key of the keyboard; the text reaches the caller through
  // `onChangeText`.
  const { iconColor, rule } = useTheme();
  return (
    <View style={[styles.search, rule]}>
      <Glyph name="ionic:location" size={24} color={iconColor} />
      <TextInput {...input} autoFocus aria-label={input.placeholder} returnKeyType="search" style={styles.input} />
    </View>
  );
}

/** A round button over a map. */
export function MapButton(button: { label: string; glyph: GlyphName; onPress: () => void }) {
  // The radius of 20 overrides the 10 of `overMap`. It is half of the disc of 40, so the shadow
  // follows the circle and not a rounded square.
  const { colors } = useTheme();
  return (
    <View style={[overMap, { borderRadius: 20 }]}>
      <IconButton {...button} glyphSize={24} disc={40} discColor={colors.backgroundColor2} />
    </View>
  );
}

/**
 * `row` has a minimum height where `input` has a fixed one, so the bar can grow with a large
 * system font.
 */
const styles = StyleSheet.create({
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 15,
    paddingVertical: 8,
  },
  input: { flex: 1, height: 44, paddingHorizontal: 6, fontSize: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 46, paddingHorizontal: 14 },
});
