import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet, View } from 'react-native';

import { Glyph } from '@/components/base/pictures/Glyph';
import { Text } from '@/components/base/Text';
import { useFailure } from '@/components/base/useFailure';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';

interface Props {
  message: string;
  tag?: { text: string; color: string };
  onViewMore?: () => void;
}

/** A message to the customer on the ground of their type, as wide as its place. */
export function Banner({ message, tag, onViewMore }: Props) {
  const { strong, deep, userType } = useTheme();
  return (
    <LinearGradient colors={[strong, deep]} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.banner}>
      <View aria-hidden style={StyleSheet.absoluteFill}>
        <View style={[styles.ring, styles.outer]} />
        <View style={[styles.ring, styles.inner]} />
        <View style={styles.motif}>
          <Glyph name={userType === 'business' ? 'ionic:storefront' : 'ionic:home'} size={64} color="#FFFFFFE6" />
          <Glyph name="ionic:wifi" size={30} color="#FFFFFFB3" style={styles.waves} />
        </View>
      </View>
      {tag && (
        <View style={[styles.tag, { backgroundColor: tag.color }]}>
          <Text isBold type={{ textSize: 'SmallDescription', textColor: 'white' }}>
            {tag.text}
          </Text>
        </View>
      )}
      <Text isBold type={{ textSize: 'Header', textColor: 'white' }} style={styles.message}>
        {message}
      </Text>
      {onViewMore && (
        <Touchable hitSlop={8} onPress={onViewMore} style={styles.button}>
          <Text isBold type={{ textSize: 'Description2' }} style={{ color: deep }}>
            View More
          </Text>
        </Touchable>
      )}
    </LinearGradient>
  );
}

interface PictureProps extends Omit<Props, 'tag'> {
  /** The address of a picture that says it all. */
  picture: string;
}

/** A picture that can be pressed. Where it can't be had, the message stands in its place. */
export function PictureBanner({ picture, message, onViewMore }: PictureProps) {
  const { iconBackground } = useTheme();
  const { hasFailed, fail } = useFailure(picture);
  if (hasFailed) return <Banner message={message} onViewMore={onViewMore} />;
  return (
    <Touchable aria-label={message} disabled={!onViewMore} onPress={onViewMore}>
      <Image
        source={{ uri: picture }}
        resizeMode="cover"
        onError={fail}
        style={[styles.picture, { backgroundColor: iconBackground }]}
      />
    </Touchable>
  );
}

const HEIGHT = 178;
const RING = 240;

const styles = StyleSheet.create({
  // Pictures come in these proportions, with words that reach to their edges.
  picture: { width: '100%', aspectRatio: 390 / HEIGHT },
  banner: {
    minHeight: HEIGHT,
    justifyContent: 'center',
    gap: 12,
    paddingVertical: 20,
    paddingLeft: 20,
    overflow: 'hidden',
  },
  ring: { position: 'absolute', borderRadius: RING, backgroundColor: '#FFFFFF1F' },
  outer: { width: RING, height: RING, right: -60, top: -30 },
  inner: { width: RING * 0.66, height: RING * 0.66, right: -20, top: 10 },
  motif: { position: 'absolute', right: 28, top: 0, bottom: 0, justifyContent: 'center', alignItems: 'center' },
  waves: { position: 'absolute', top: 36 },
  tag: { alignSelf: 'flex-start', paddingVertical: 3, paddingHorizontal: 10, borderRadius: 10 },
  message: { maxWidth: '62%', lineHeight: 24 },
  button: {
    alignSelf: 'flex-start',
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 18,
    backgroundColor: 'white',
  },
});
