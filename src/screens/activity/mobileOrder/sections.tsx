import { setStringAsync } from 'expo-clipboard';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/base/pictures/icons';
import { Row } from '@/components/base/Row';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { paymentOf } from '@/screens/activity/mobileOrder/orderStatus';
import { ActivityField, FieldValue } from '@/screens/activity/parts/fields';
import { CourierLink, OrderSection } from '@/screens/activity/parts/orderParts';
import type { MobileOrderStatus } from '@/services/types/activity';
import { patterns, readDate } from '@/utils/dates';
import { showRinggit } from '@/utils/price';
import { asText, fill } from '@/utils/text';

interface Props {
  order: MobileOrderStatus;
}

const Amount = ({ label, amount, isBold }: { label: string; amount: number; isBold?: boolean }) => (
  <Row>
    <Text type={{ textSize: 'Description' }}>{label}</Text>
    <Text isBold={isBold} type={{ textSize: isBold ? 'SubHeadline' : 'Description' }}>
      {showRinggit(amount)}
    </Text>
  </Row>
);

export function OrderPayment({ order }: Props) {
  const { rule } = useTheme();
  const { rows, total } = paymentOf(order);
  return (
    <OrderSection title="Payment Details">
      {Object.entries(rows).map(([label, amount]) => (
        <Amount key={label} label={label} amount={amount} />
      ))}
      <View style={rule} />
      <Amount label="Grand Total Payment" amount={total} isBold />
    </OrderSection>
  );
}

function collectionTime(date: unknown, time: unknown): string {
  const day = readDate(date, 'YYYYMMDD')?.format(patterns.date);
  const hour = readDate(time, 'HHmm')?.format(patterns.time);
  if (!day) return 'within 3 days';
  return hour ? `Self collect on ${day} (${hour} onwards)` : `Self collect on ${day}`;
}

export function PickUpDetails({ order }: Props) {
  const store = order.PickupInfoList ?? {};
  const town = fill('{SelfPickPostCode} {SelfPickCity}', store);
  return (
    <OrderSection title="Store Pick-up Details">
      <View>
        <FieldValue value={store.SelfPickBranchName} isBold />
        <FieldValue value={[store.SelfPickAddress1, store.SelfPickAddress2, town, store.SelfPickState]} />
      </View>
      <ActivityField label="BUSINESS HOUR" value={store.SelfPickBusHour} />
      <FieldValue value={collectionTime(store.SelfPickDate, store.SelfPickTime)} />
    </OrderSection>
  );
}

const addressLines = [
  '{deliveryAddress1},',
  '{deliveryAddress2},',
  '{deliveryCity}, {deliveryPostcode},',
  '{deliveryState}',
];

const deliveryNote = [
  '*FREE - no delivery charges imposed. ',
  '',
  '*Estimated delivery: ',
  '          - Within 1-3 days for Klang Valley and main cities.',
  '          - Within 5-7 days for outside Klang Valley',
  '            (inclusive East Malaysia).',
  '              ',
  '*ID must be presented upon collection for verification purposes. ',
].join('\n');

export function DeliveryDetails({ order }: Props) {
  const { colors } = useTheme();
  const number = asText(order.deliveryTrackingNo);
  const tracker = asText(order.deliveryTrackingUrl);
  return (
    <OrderSection title="Delivery Details">
      {number !== '' && (
        <ActivityField label="DELIVERY TRACKING NUMBER">
          <View style={styles.number}>
            <FieldValue value={number} />
            <IconButton
              label="Copy tracking number"
              glyph="materialicons:content-copy"
              glyphSize={20}
              color={colors.textButtonActiveColor}
              onPress={() => void setStringAsync(number).catch(() => false)}
            />
          </View>
        </ActivityField>
      )}
      {tracker !== '' && (
        <ActivityField label="DELIVERY URL TRACKER">
          <CourierLink address={tracker} color={colors.orangeColor}>
            {tracker}
          </CourierLink>
        </ActivityField>
      )}
      <ActivityField label="NAME" value={order.CustomerName} />
      <ActivityField
        label="DELIVERY ADDRESS"
        value={addressLines.map((line) => fill(line, order.DeliveryInfo ?? {}))}
      />
      <ActivityField label="ALTERNATIVE CONTACT NO" value={order.MobileNo} />
      <ActivityField label="DELIVERY NOTE">
        <Text type={{ textSize: 'SmallDescription' }}>{deliveryNote}</Text>
      </ActivityField>
    </OrderSection>
  );
}

const styles = StyleSheet.create({
  number: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
