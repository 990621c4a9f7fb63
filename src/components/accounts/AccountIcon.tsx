import type { GlyphName } from '@/components/base/Glyph';
import { GlyphDisc } from '@/components/base/GlyphDisc';
import { ASSETS } from '@/config/assets';

const glyphs: Record<string, GlyphName> = {
  Postpaid: ASSETS.mobilePostpaid,
  'zelvo World': 'ionic:globe-outline',
  'zelvo Air': ASSETS.wirelessBroadband,
};

/** The picture of an account, by the kind that its card names. */
export const AccountIcon = ({ kind }: { kind: string }) => <GlyphDisc name={glyphs[kind] ?? 'ionic:home-outline'} />;
