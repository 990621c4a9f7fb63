/*
 * Shows the opened smart-device order in four cards: the device, the courier, a timeline and the
 * single courier events. The order comes from useDeviceOrder, which loads it if the state does not
 * hold it, and the flags of that hook decide what stands under the header. While a load runs or
 * after one failed, the hook withholds whatever order the state has, so the cards of another order
 * are not shown beside the indicator or the error page.
 */
import { setStringAsync } from 'expo-clipboard';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { CommonPage } from '@/components/page/states/CommonPage';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { useDeviceOrder } from '@/screens/activity/deviceOrder/useDeviceOrder';
import { ActivityField, FieldValue } from '@/screens/activity/parts/fields';
import { NothingOpened } from '@/screens/activity/parts/NothingOpened';
import { CourierLink, OrderCard, OrderCards, OrderTimeline } from '@/screens/activity/parts/orderParts';
import { getTrackingNumber, mobileTrackingModel2 } from '@/screens/activity/trackingModel';
import type { DeliveryTrackingEntry } from '@/services/types/activity';
import type { DeviceOrder } from '@/store/activity/opened';
import { encodeAddress } from '@/utils/documents/links';
import { asText } from '@/utils/text';

/**
 * Without a count the result is the empty text itself and not a bare "months"; a count of 24 gives
 * "24 months".
 */
const months = (count: unknown) => asText(count) && `${count} months`;

function TrackingNumber({ number }: { number: string }) {
  const [isCopied, setIsCopied] = useState(false);
  // The promise resolves to whether the text was copied, and that answer goes straight into the
  // state. A rejection puts the label back to COPY; after a success it stays COPIED! until a later
  // attempt fails or the row is unmounted.
  const copy = () => void setStringAsync(number).then(setIsCopied, () => setIsCopied(false));
  return (
    <Touchable hitSlop={10} onPress={copy} style={styles.number}>
      <FieldValue value={number} />
      <Text isBold type={{ textSize: 'Description2', textColor: 'userTypeColor' }}>
        {isCopied ? 'COPIED!' : 'COPY'}
      </Text>
    </Touchable>
  );
}

/**
 * The const assertion keeps both names as literal types, which the type prop of Text can check.
 */
const grey = { textSize: 'Description2', textColor: 'grey' } as const;

/**
 * An event that lacks a status or a date keeps its four lines, with the absent ones empty.
 */
const CourierEvent = ({ event }: { event: DeliveryTrackingEntry }) => (
  <View style={styles.event}>
    <Text type={grey}>{asText(event.trackingNo)}</Text>
    <Text isBold type={{ textSize: 'Description2' }}>
      {asText(event.trackingStatus)}
    </Text>
    <Text type={grey}>{asText(event.trackingDesc)}</Text>
    <Text isBold type={grey}>
      {asText(event.trackingDate)}
    </Text>
  </View>
);

function Order({ deviceDetail, orderDeliveryDetail, orderTracking }: DeviceOrder) {
  const { colors, inks } = useTheme();
  const { deliveryPartnerOrderDate, courierName, courierURL } = orderDeliveryDetail;
  // Empty text means that there is no number yet; the row with the copy button is then left out.
  const number = getTrackingNumber(orderTracking);
  // The events belong to the store and sort works in place, so a copy is sorted. Row numbers are
  // compared as numbers: 2, 10, 3 becomes 10, 3, 2, while a comparison as text would put 10 last.
  const newestFirst = [...orderTracking].sort((one, other) => other.rowNo - one.rowNo);

  // The courier's name appears only as a link, so without an address its whole field is left out.
  // The double negation keeps an empty address from becoming a child of the card.
  return (
    <OrderCards>
      <OrderCard title="Device Details">
        <ActivityField label="Device" value={deviceDetail.deviceName} />
        <ActivityField label="Warranty" value={months(deviceDetail.warrantyPeriod)} />
        <ActivityField label="Payment Period" value={months(deviceDetail.paymentPeriod)} />
      </OrderCard>
      <OrderCard title="Courier Details">
        <ActivityField label="Date Created" value={deliveryPartnerOrderDate} />
        {!!courierURL && (
          <ActivityField label="Courier Name">
            <CourierLink address={encodeAddress(asText(courierURL))} color={inks.blue}>
              {asText(courierName)}
            </CourierLink>
          </ActivityField>
        )}
        <ActivityField label="Tracking Number">{number !== '' && <TrackingNumber number={number} />}</ActivityField>
      </OrderCard>
      <OrderCard title="Tracking Status">
        <OrderTimeline
          events={mobileTrackingModel2(orderTracking)}
          titleColor={colors.color1}
          descriptionColor={colors.color2}
        />
      </OrderCard>
      <OrderCard title="Tracking Details">
        {newestFirst.map((event, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two events may have the same number
          <CourierEvent key={index} event={event} />
        ))}
      </OrderCard>
    </OrderCards>
  );
}

/** The device of an order, its courier, and where it has been. */
export function ActivityDetailsDeviceAddonOrder() {
  // What remains after the named fields is the order itself, passed on as the props of Order.
  const { entry, isLoading, hasError, isHeld, reload, ...order } = useDeviceOrder();
  return (
    <Container>
      <Header isSolid caption="Smart Device" />
      {!entry && <NothingOpened />}
      {isLoading && <LoadingActivityIndicator />}
      {hasError && <CommonPage onPressCallApiAgain={reload} />}
      {isHeld && <Order {...order} />}
    </Container>
  );
}

const styles = StyleSheet.create({
  number: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  event: { gap: 2 },
});
