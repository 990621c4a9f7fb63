/*
 * Draws a glyph on a round ground in the theme's colours, picked from a table by the kind of
 * account.
 */
import { View } from 'react-native';

import { Glyph, type GlyphName } from '@/components/Glyph';
import { useTheme } from '@/components/useTheme';
import { ASSETS } from '@/config/assets';

/**
 * Keys have to match the kind letter for letter, spaces and capitals included; a kind that isn't
 * listed gets the house.
 */
const glyphs: Record<string, GlyphName> = {
  Postpaid: ASSETS.mobilePostpaid,
  'zelvo World': 'ionic:globe-outline',
  'zelvo Air': ASSETS.wirelessBroadband,
};

/** The picture of an account, by the kind that its card names. */
export function AccountIcon({ kind }: { kind: string }) {
  const { iconColor, iconBackground } = useTheme();
  return (
    <View
      style={{
        width: 40,
        height: 40,
        borderRadius: 20,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: iconBackground,
      }}
    >
      <Glyph name={glyphs[kind] ?? 'ionic:home-outline'} size={22} color={iconColor} />
    </View>
  );
}
