import { StyleSheet, View } from 'react-native';

import { Glyph } from '@/components/base/pictures/Glyph';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { lastFeature, type PlanFeature } from '@/utils/products/planFacts';

function FeatureBox({ title, feature }: { title: string; feature?: PlanFeature }) {
  const { tint, iconColor } = useTheme();
  return (
    <View style={[styles.box, { backgroundColor: tint }]}>
      <Text isBold type={{ textSize: 'SmallDescription', textColor: 'grey' }}>
        {title}
      </Text>
      {String(feature?.quota).includes('Unlimited') ? (
        <View accessible role="img" aria-label="Unlimited" style={styles.unlimited}>
          <Glyph name="ionic:infinite" size={34} color={iconColor} />
        </View>
      ) : (
        <>
          <Text isBold type={{ textSize: 'Headline' }} style={styles.centred}>
            {feature?.quota}
          </Text>
          <Text type={{ textSize: 'Reference', textColor: 'grey' }} style={styles.centred}>
            {feature?.desc}
          </Text>
        </>
      )}
    </View>
  );
}

/** What a plan allows of data, calls and texts. A plan without data shows none of them. */
export function FeatureBoxArray({ features }: { features: PlanFeature[] }) {
  const data = lastFeature(features, 'Data');
  if (!data?.quota) return null;
  return (
    <View style={styles.row}>
      <FeatureBox title="DATA" feature={data} />
      <FeatureBox title="CALLS" feature={lastFeature(features, 'Calls')} />
      <FeatureBox title="TEXT" feature={lastFeature(features, 'SMS', 'TEXT', 'TEXTS', 'Texts')} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  box: { flex: 1, alignItems: 'center', gap: 3, paddingVertical: 10, paddingHorizontal: 4, borderRadius: 8 },
  unlimited: { flexGrow: 1, justifyContent: 'center' },
  centred: { textAlign: 'center' },
});
