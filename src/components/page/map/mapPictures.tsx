/*
 * Draws the markers and gives the measures that go with them. A shape pairs a size with an anchor,
 * the point that lies on the position, counted from the top left. Drawing and shape must change
 * together, or a marker points beside its place.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { Glyph, type GlyphName } from '@/components/base/pictures/Glyph';
import { useTheme } from '@/components/base/useTheme';
import type { MarkShape } from '@/platform/maps/mapViewTypes';

/**
 * The tip is 50 down: the middle of the square is at 23, its turned corner reaches 28.3 further,
 * and the rounding of 3 takes off 1.2.
 */
export const dropShape: MarkShape = { size: [46, 52], anchor: [23, 50] };
export const dotShape: MarkShape = { size: [36, 36], anchor: [18, 18] };

/** A drop that stands on its tip. */
export function Drop({ glyph, isSelected }: { glyph: GlyphName; isSelected?: boolean }) {
  const { accent } = useTheme();
  return (
    <View style={styles.dropPlace}>
      <View style={[styles.drop, { backgroundColor: isSelected ? '#143e8c' : accent }]} />
      <Glyph name={glyph} size={20} color="white" />
    </View>
  );
}

/** Where the customer is. */
export const Dot = () => (
  <View style={styles.halo}>
    <View style={styles.dot} />
  </View>
);

/** A picture from the network. A drop stands on the same point for as long as there is none. */
export function PinPicture({ address, anchor, onChange }: { address: string; onChange: () => void } & MarkShape) {
  // Keeps the address, not a flag, so that a new address brings the drop back until its own
  // picture has loaded.
  const [loaded, setLoaded] = useState<string>();
  const isThere = loaded === address;
  const changed = useEffectEvent(onChange);
  useEffect(() => {
    if (isThere) changed();
  }, [isThere]);

  // The drop is shifted until its tip meets the pin's anchor: for [50, 110], left is 50 - 23 = 27
  // and top is 110 - 50 = 60.
  return (
    <>
      {!isThere && (
        <View
          style={{ position: 'absolute', left: anchor[0] - dropShape.anchor[0], top: anchor[1] - dropShape.anchor[1] }}
        >
          <Drop glyph="ionic:ellipse" />
        </View>
      )}
      <Image
        source={{ uri: address }}
        resizeMode="contain"
        fadeDuration={0}
        onLoad={() => setLoaded(address)}
        style={StyleSheet.absoluteFill}
      />
    </>
  );
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  dropPlace: { ...centred, width: 46, height: 46 },
  drop: {
    position: 'absolute',
    width: 40,
    height: 40,
    borderRadius: 20,
    borderBottomRightRadius: 3,
    borderWidth: 2,
    borderColor: 'white',
    boxShadow: '1px 1px 4px #00000059',
    transform: [{ rotate: '45deg' }],
  },
  halo: { ...centred, width: 36, height: 36, borderRadius: 18, backgroundColor: '#1567ff33' },
  dot: { width: 18, height: 18, borderRadius: 9, borderWidth: 3, borderColor: 'white', backgroundColor: '#1567ff' },
});
