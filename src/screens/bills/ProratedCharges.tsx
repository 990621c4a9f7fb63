import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { SectionBill } from '@/screens/bills/SectionBill';
import { listOf } from '@/services/answers';
import type { BillDetails, SubscriptionCharge } from '@/services/types/bills';
import { showRinggit } from '@/utils/price';

/** The share of the bill's period that a charge covers. */
function SliderComponent({ barSlider, chargeAmount }: { barSlider: string; chargeAmount: string }) {
  const { colors } = useTheme();
  if (barSlider !== 'half' && barSlider !== 'full') return null;
  const isHalf = barSlider === 'half';
  const marker = (
    <View style={[styles.marker, { borderColor: colors.personal, backgroundColor: colors.joinRewardsCardColor1 }]} />
  );
  return (
    <View style={styles.slider}>
      {isHalf && <View style={[styles.segment, { width: '50%', backgroundColor: colors.backgroundColor3 }]} />}
      {marker}
      <View style={[styles.segment, { width: isHalf ? '35%' : '85%', backgroundColor: colors.personal }]}>
        <Text isBold type={{ textSize: 'Description2', textColor: 'white' }}>
          {showRinggit(chargeAmount)}
        </Text>
      </View>
      {marker}
    </View>
  );
}

function Subscription({ band, title, charges }: { band: string; title: string; charges: SubscriptionCharge[] }) {
  const { colors } = useTheme();
  return (
    <View style={{ gap: 12 }}>
      <Text
        isBold
        type={{ textSize: 'SmallDescription' }}
        style={[styles.band, { backgroundColor: colors.backgroundColor3 }]}
      >
        {band}
      </Text>
      <Text isBold type={{ textSize: 'SubHeadline' }}>
        {title}
      </Text>
      {listOf(charges).map(({ title, period, startDate, endDate, sliderType, amount }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two charges may be alike.
        <View key={index} style={{ gap: 4 }}>
          <Text type={{ textSize: 'Description' }}>
            {title} ({period})
          </Text>
          <Text type={{ textSize: 'Description2', textColor: 'grey' }}>
            {startDate} - {endDate}
          </Text>
          <SliderComponent barSlider={sliderType} chargeAmount={amount} />
        </View>
      ))}
    </View>
  );
}

/** How a bill comes about in whose period a package began, perhaps in the place of another. */
export const ProratedCharges = ({ details, hasPrevious }: { details: BillDetails; hasPrevious: boolean }) => (
  <SectionBill
    title={`New Package was Activated on ${details.newSubscriptionDate ?? ''}`}
    desc="Here is the calculation of the prorated charges"
  >
    {hasPrevious && (
      <Subscription
        band=" PREVIOUS SUBSCRIPTION "
        title={details.previousSubscriptionTitle}
        charges={details.previousSubscription}
      />
    )}
    <Subscription band="NEW SUBSCRIPTION" title={details.newSubscriptionTitle} charges={details.newSubscription} />
  </SectionBill>
);

const styles = StyleSheet.create({
  band: { paddingVertical: 8, borderRadius: 4, overflow: 'hidden', textAlign: 'center' },
  slider: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginTop: 4 },
  segment: { minHeight: 24, alignItems: 'center', justifyContent: 'center' },
  marker: { width: 12, height: 32, borderWidth: 1.5, borderRadius: 4 },
});
