import { View } from 'react-native';

import { Glyph, type GlyphName } from '@/components/base/pictures/Glyph';
import { useTheme } from '@/components/base/useTheme';

const circle = (size: number, backgroundColor: string) =>
  ({
    width: size,
    height: size,
    borderRadius: size / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor,
  }) as const;

/** The picture of a page: a large glyph on a disc in the tint of the customer's type. */
export function Illustration({ name, size = 180 }: { name: GlyphName; size?: number }) {
  const { accent, iconColor } = useTheme();
  return (
    <View aria-hidden style={circle(size, `${accent}12`)}>
      <View style={circle(size * 0.74, `${accent}1f`)}>
        <Glyph name={name} size={size * 0.4} color={iconColor} />
      </View>
    </View>
  );
}

/** The same on a band across the page, where a page begins with it. */
export function IllustrationBand({ name }: { name: GlyphName }) {
  const { tint } = useTheme();
  return (
    <View
      style={{ width: '100%', aspectRatio: 2, alignItems: 'center', justifyContent: 'center', backgroundColor: tint }}
    >
      <Illustration name={name} size={150} />
    </View>
  );
}
