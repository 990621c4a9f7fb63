import { useEffect, useEffectEvent, useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Glyph, type GlyphName } from '@/components/base/pictures/Glyph';
import { useFailure } from '@/components/base/useFailure';
import { useTheme } from '@/components/base/useTheme';
import { isSecure } from '@/config/backEnd/origins';

interface Props {
  address: string | undefined;
  /** Stands in its place for as long as there is none, also when it can't be had. */
  glyph?: GlyphName | null;
  glyphSize?: number;
  /** "contain" cuts nothing off; a blurred copy fills the rest. */
  fit?: 'cover' | 'contain';
  /** Gives the picture its size. */
  style: StyleProp<ViewStyle>;
}

/** A picture from the network that fills its place. */
export function Picture({ address, glyph = 'ionic:gift-outline', glyphSize = 32, fit = 'cover', style }: Props) {
  const { accent } = useTheme();
  const [shown, setShown] = useState<string>();
  const { hasFailed, fail } = useFailure(address);
  return (
    <View style={[styles.place, { backgroundColor: `${accent}1f` }, style]}>
      {glyph && (!address || shown !== address) && <Glyph name={glyph} size={glyphSize} color={`${accent}80`} />}
      {fit === 'contain' && address && shown === address ? (
        <Image source={{ uri: address }} blurRadius={20} style={styles.backdrop} />
      ) : null}
      {address && !hasFailed ? (
        <Image
          source={{ uri: address }}
          resizeMode={fit}
          onLoad={() => setShown(address)}
          onError={fail}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
    </View>
  );
}

/** How large a picture from the network is, once that is known. */
export function usePictureSize(address: string | undefined) {
  const [size, setSize] = useState<{ width: number; aspectRatio: number }>();
  const { hasFailed, fail } = useFailure(address);
  const onFailure = useEffectEvent(fail);
  useEffect(() => {
    if (!address || !isSecure(address) || hasFailed) return;
    const measured = (width: number, height: number) => height > 0 && setSize({ width, aspectRatio: width / height });
    Image.getSize(address, measured, onFailure);
  }, [address, hasFailed]);
  return size;
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  // Beyond the edges, where a blur runs thin.
  backdrop: { position: 'absolute', top: -40, right: -40, bottom: -40, left: -40 },
});
