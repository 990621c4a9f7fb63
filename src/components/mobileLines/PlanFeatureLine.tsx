import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Glyph, type GlyphName } from '@/components/base/pictures/Glyph';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import type { PlanFeature } from '@/utils/products/planFacts';

const glyphs = new Map<string, GlyphName>([
  ['Calls', 'ionic:call-outline'],
  ['Voice', 'ionic:call-outline'],
  ['Contract', 'ionic:document-text-outline'],
  ['Hotspot', 'materialicons:wifi-tethering'],
  ['SIM', 'materialicons:sim-card'],
  ['Reward', 'ionic:gift-outline'],
]);

/** What is said of a feature, behind the glyph of its type. */
export function FeatureText({ type, children }: { type: string; children: ReactNode }) {
  const { colors } = useTheme();
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
      <Glyph name={glyphs.get(type) ?? 'ionic:swap-vertical'} size={22} color={colors.imageIconColor} />
      <Text type={{ textSize: 'Description' }} style={{ flex: 1, lineHeight: 20 }}>
        {children}
      </Text>
    </View>
  );
}

const unlisted = ['SMS', 'Reward', 'whatsIncluded'];

export const PlanFeatureLine = ({ feature: { type, desc } }: { feature: PlanFeature }) =>
  desc && !unlisted.includes(type) ? <FeatureText type={type}>{desc}</FeatureText> : null;
