import { View } from 'react-native';

import { Glyph, type GlyphName } from '@/components/base/pictures/Glyph';
import { useTheme } from '@/components/base/useTheme';

interface Props {
  name?: GlyphName;
  /** Across. */
  size?: number;
  color?: string;
  fill?: string;
}

/** A glyph on a disc, in the colours of the customer's type unless it has its own. */
export function GlyphDisc({ name, size = 40, color, fill }: Props) {
  const { iconColor, iconBackground } = useTheme();
  return (
    <View
      aria-hidden
      style={{
        width: size,
        height: size,
        borderRadius: size / 2,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: fill ?? iconBackground,
      }}
    >
      {name && <Glyph name={name} size={size * 0.55} color={color ?? iconColor} />}
    </View>
  );
}
