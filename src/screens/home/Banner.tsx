import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { Glyph } from '@/components/Glyph';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { useTheme } from '@/components/useTheme';

interface Tag {
  text: string;
  color: string;
}

interface Props {
  message: string;
  tag?: Tag;
  /** Covers the message once it has loaded. */
  picture?: string;
  /** Without a picture it gets a button of its own. */
  onPress?: () => void;
}

/** A message to the customer on the ground of their type, as wide as its place. */
export function Banner({ message, tag, picture, onPress }: Props) {
  const { strong, deep, userType } = useTheme();
  const ground = (children?: ReactNode) => (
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
      {children}
    </LinearGradient>
  );

  if (!picture) {
    const button = onPress && (
      <Touchable hitSlop={8} onPress={onPress} style={styles.button}>
        <Text isBold type={{ textSize: 'Description2' }} style={{ color: deep }}>
          View More
        </Text>
      </Touchable>
    );
    return ground(button);
  }
  return (
    <Touchable aria-label={message} disabled={!onPress} onPress={onPress}>
      {ground(<Image source={{ uri: picture }} resizeMode="cover" style={StyleSheet.absoluteFill} />)}
    </Touchable>
  );
}

const RING = 240;

const styles = StyleSheet.create({
  banner: {
    minHeight: 178,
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
