import { useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Glyph, type GlyphName } from '@/components/base/Glyph';
import { useTheme } from '@/components/base/useTheme';

interface Props {
  address: string;
  /** Stands in its place for as long as there is none, also when it can't be had. */
  glyph?: GlyphName;
  glyphSize?: number;
  /** Gives the picture its size. */
  style: StyleProp<ViewStyle>;
}

/** A picture from the network that fills its place. */
export function Picture({ address, glyph = 'ionic:gift-outline', glyphSize = 32, style }: Props) {
  const { accent } = useTheme();
  const [shown, setShown] = useState<string>();
  return (
    <View style={[styles.place, { backgroundColor: `${accent}1f` }, style]}>
      {shown !== address && <Glyph name={glyph} size={glyphSize} color={`${accent}80`} />}
      <Image
        source={{ uri: address }}
        resizeMode="cover"
        onLoad={() => setShown(address)}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
