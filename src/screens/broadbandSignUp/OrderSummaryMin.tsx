import { StyleSheet, View } from 'react-native';
import { LabelValue } from '@/components/base/LabelValue';
import { Row } from '@/components/base/Row';
import { Rule } from '@/components/base/Section';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { ExpandNCollapse } from '@/components/lists/ExpandNCollapse';
import type { Amount } from '@/services/types/broadbandSignUp';
import { includedLines, priceOfPack, withoutCurrency } from '@/store/broadbandSignUp/homePlans';
import { type DraftInfo, monthlyTotalOf, planWith } from '@/store/broadbandSignUp/orderSummary';
import { homeSignUpOf } from '@/store/broadbandSignUp/ostraHome';
import { useAppSelector } from '@/store/store';

/** An amount as it is held, without added decimals. Empty while there is none. */
export const inRinggit = (amount?: Amount | null) => ((amount ?? '') === '' ? '' : `RM ${amount}`);

/** The price of an extra, which each source names differently. One that says "0" is free. */
function priceAmong(...prices: (Amount | undefined)[]): Amount | undefined {
  const isFree = prices.includes('0') && prices.includes(undefined);
  return isFree ? undefined : prices.find(Boolean);
}

/** The extras that cost something. */
const extrasOf = ({ SmartDevices: device, idd, tvPack }: DraftInfo) =>
  [
    {
      name: device?.addonName || device?.DeviceName || device?.deviceName,
      price: priceAmong(device?.addonPrice, device?.MonthlyRc, device?.monthlyRc),
    },
    {
      name: idd?.PlanId || idd?.deviceName || idd?.DeviceName,
      price: withoutCurrency(priceAmong(idd?.Price, idd?.monthlyRc, idd?.MonthlyRc)),
    },
    { name: tvPack?.marketingName || tvPack?.ProductName, price: priceOfPack(tvPack) },
  ].filter(({ price }) => price);

/** The plan, what it includes and its extras. It brings its own margins. */
export function OrderSummaryMin({ hasTotal }: { hasTotal?: boolean }) {
  const { tint, colors } = useTheme();
  const { draftInfo, productList } = useAppSelector(homeSignUpOf);
  const plan = draftInfo?.ProductDetails;
  const name = plan?.displayName || planWith(productList, plan?.planId ?? plan?.PlanID)?.displayName || plan?.PlanName;
  const extras = extrasOf(draftInfo ?? {});
  const heading = (text: string) => (
    <Text type={{ textSize: 'Description2' }} style={{ color: colors.color2 }}>
      {text}
    </Text>
  );

  return (
    <View style={styles.section}>
      <ExpandNCollapse expand title="Order Summary" textSize="SubHeadline">
        <View style={styles.parts}>
          <Row style={styles.row}>
            <LabelValue label="Plan Name">{name ?? ''}</LabelValue>
            <LabelValue label="Monthly">{inRinggit(draftInfo?.PlanFee)}</LabelValue>
          </Row>
          <View style={[styles.band, { backgroundColor: tint }]}>
            <ExpandNCollapse title="What's Included">
              <Text type={{ textSize: 'Description' }} style={styles.included}>
                {includedLines(draftInfo?.planFeaturesDesc)
                  .map((line) => `•  ${line}`)
                  .join('\n')}
              </Text>
            </ExpandNCollapse>
          </View>
          {extras.length > 0 && (
            <View style={styles.extras}>
              <Row>
                {heading('ADD ON(S)')}
                {heading('Monthly')}
              </Row>
              {extras.map((extra) => (
                <Charge key={extra.name} label={extra.name} amount={extra.price} />
              ))}
            </View>
          )}
          {hasTotal && (
            <>
              <Rule />
              <MonthlyTotal />
            </>
          )}
        </View>
      </ExpandNCollapse>
    </View>
  );
}

const Charge = ({ label, amount, isTotal }: { label?: string; amount?: Amount | null; isTotal?: boolean }) => (
  <Row accessible style={styles.row}>
    <Text isBold={isTotal} type={{ textSize: isTotal ? 'SubHeadline' : 'Description' }} style={styles.label}>
      {label}
    </Text>
    <Text isBold type={{ textSize: isTotal ? 'SubHeadline' : 'Description' }}>
      {inRinggit(amount)}
    </Text>
  </Row>
);

export function MonthlyTotal() {
  const { draftInfo } = useAppSelector(homeSignUpOf);
  return <Charge isTotal label="Monthly Total" amount={monthlyTotalOf(draftInfo ?? {})} />;
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: 20, paddingVertical: 4 },
  parts: { gap: 14, paddingBottom: 12 },
  row: { gap: 16, alignItems: 'flex-start' },
  label: { flexShrink: 1 },
  band: { paddingHorizontal: 15, borderRadius: 10 },
  included: { lineHeight: 23, paddingBottom: 12 },
  extras: { gap: 8 },
});
