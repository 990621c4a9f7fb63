import type { GlyphName } from '@/components/base/pictures/Glyph';
import { GlyphDisc } from '@/components/base/pictures/GlyphDisc';
import { useTheme } from '@/components/base/useTheme';
import { ASSETS } from '@/config/look/assets';

const world = 'ionic:globe-outline';

/** Every other kind is a home. */
const glyphs: Record<string, GlyphName> = {
  Postpaid: ASSETS.mobilePostpaid,
  'zelvo World': world,
  'zelvo Air': ASSETS.wirelessBroadband,
  isMobile: ASSETS.mobilePostpaid,
  isZelvoWorld: world,
  isZelvoAir: ASSETS.wirelessBroadband,
};

/** The picture of an account, by the kind that its card or `addItemPayment` names. Without a kind, a grey disc. */
export function AccountIcon({ kind }: { kind?: string }) {
  const { colors } = useTheme();
  if (kind === undefined) return <GlyphDisc fill={colors.backgroundColor3} />;
  return <GlyphDisc name={glyphs[kind] ?? 'ionic:home-outline'} />;
}
