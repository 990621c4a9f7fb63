/*
 * Shows how an opened smart-device order stands and where it is to be delivered. Two independent
 * loads feed it: useDeviceOrder gets the order, and the effect here gets the customer with
 * getCustomerInfo. The flags of the second one alone choose between indicator, error page and
 * content; until the order arrives, OrderState draws what an order without events gives. The
 * details screen behind Track My Order uses the same hook, so an order that is held by then is not
 * loaded twice.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { Row } from '@/components/base/Row';
import { SeparatorLine } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { ScrollView } from '@/components/page/ScrollView';
import { CommonPage } from '@/components/page/states/CommonPage';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { navigate, useParams } from '@/routes/navigate';
import { useDeviceOrder } from '@/screens/activity/deviceOrder/useDeviceOrder';
import { ActivityField, ActivityFields } from '@/screens/activity/parts/fields';
import { NothingOpened } from '@/screens/activity/parts/NothingOpened';
import { OrderSection, StagePill, TrackMyOrder } from '@/screens/activity/parts/orderParts';
import { Subject } from '@/screens/activity/parts/status';
import { getTrackingNumber, mobileTrackingModel3 } from '@/screens/activity/trackingModel';
import { hasFields } from '@/services/answers';
import type { ActivityRecord } from '@/services/types/activity';
import type { DeviceOrder } from '@/store/activity/opened';
import { getCustomerInfo } from '@/store/activity/orders.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { readableOn } from '@/utils/contrast';
import { asText, fill } from '@/utils/text';

/**
 * Each template becomes one line of the address, filled from the fields of deliveryInfo that are
 * named in braces: unit B-11-02 on floor 11 gives "B-11-02, 11".
 */
const addressLines = ['{unitNo}, {floorNo}', '{section}, {streetName}', '{city}, {postcode}', '{state}'];

/**
 * Draws the banner and the item row from one list of events, so that the status, the colours and
 * the tracking number agree. With an empty status or fewer than two events that list is empty: the
 * reference number can show already, but the tracking number stays blank.
 */
function OrderState({ order, status }: { order: DeviceOrder; status: string }) {
  // A single event of the courier changes nothing here yet.
  const events = status !== '' && order.orderTracking.length > 1 ? order.orderTracking : [];
  const banner = mobileTrackingModel3(events);
  const backgroundColor = banner.titleProgressBackgroundColor;
  // Banner and pill share this pair of colours, so the text colour is worked out against the very
  // fill it is laid on.
  const color = readableOn(backgroundColor, banner.textColor);
  // The labels are also the React keys, so they have to differ. The reference is read from the
  // order and not from the events, which is why it does not wait for the courier.
  const numbers = {
    'REFERENCE NUMBER': asText(order.orderDeliveryDetail.crmOrderId),
    'COURIER TRACKING NUMBER': getTrackingNumber(events),
  };

  return (
    <>
      <View style={[styles.banner, { backgroundColor }]}>
        <View style={styles.halves}>
          {Object.entries(numbers).map(([label, number]) => (
            <View key={label} style={styles.half}>
              <Text type={{ textSize: 'Reference' }} style={{ color }}>
                {label}
              </Text>
              <Text isBold type={{ textSize: 'SubHeadline' }} style={[styles.number, { color }]}>
                {number}
              </Text>
            </View>
          ))}
        </View>
        <Text type={{ textSize: 'Description' }} style={{ color }}>
          {banner.orderStatus}
        </Text>
      </View>
      <ActivityFields>
        <Row style={styles.row}>
          <Subject>Order Item</Subject>
          <StagePill fill={backgroundColor} color={color}>
            {banner.statusLabel}
          </StagePill>
        </Row>
        <Row style={styles.row}>
          <Text isBold type={{ textSize: 'SubHeadline' }} style={styles.half}>
            {asText(order.deviceDetail.deviceName)}
          </Text>
          <TrackMyOrder disabled={banner.disableTracking} onPress={() => navigate('ActivityDetailsDeviceAddonOrder')} />
        </Row>
      </ActivityFields>
    </>
  );
}

/** A smart-device order: how it stands, and where it goes. The page does not wait for the order, only for the address. */
export function SummaryDeviceAddonOrder() {
  const dispatch = useAppDispatch();
  // The status comes with the navigation and not from the order, so it is known before the order
  // has loaded.
  const { status } = useParams('ActivitySummaryDeviceAddonOrder');
  const { isLoading, hasError, customerInfo, deliveryInfo } = useAppSelector(
    (state) => state.activities.activitySummary,
  );
  // The hook's own isLoading and hasError stay inside order and are not shown: after a failed
  // order load this page stands, and the details screen asks again on entry.
  const { entry, ...order } = useDeviceOrder();
  const hasCustomer = hasFields(customerInfo);

  const load = ({ referenceNumber }: ActivityRecord) => void dispatch(getCustomerInfo(referenceNumber));
  // As an effect event this reads the latest hasCustomer without making it a dependency. The
  // effect therefore runs for a change of entry only, and a failed load is not repeated by itself
  // but waits for the button on the error page. A customer that is held is taken as the one for
  // this entry.
  const loadUnlessHeld = useEffectEvent((opened: ActivityRecord) => hasCustomer || load(opened));
  useEffect(() => {
    if (entry) loadUnlessHeld(entry);
  }, [entry]);

  return (
    <Container>
      <Header isSolid isBorderless caption="My Activity" />
      {isLoading && <LoadingActivityIndicator />}
      {!entry && <NothingOpened />}
      {hasError && entry && <CommonPage onPressCallApiAgain={() => load(entry)} />}
      {hasCustomer && entry && (
        <ScrollView>
          <OrderState order={order} status={status} />
          <SeparatorLine />
          <OrderSection title="Delivery Details">
            <ActivityField label="NAME" value={customerInfo.name} />
            <ActivityField label="DELIVERY ADDRESS" value={addressLines.map((line) => fill(line, deliveryInfo))} />
            <ActivityField label="ALTERNATIVE CONTACT NO" value={customerInfo.contactNo} />
            <ActivityField label="DELIVERY NOTE" value="Free Delivery Charge - 7 to 14 working days." />
          </OrderSection>
        </ScrollView>
      )}
    </Container>
  );
}

/**
 * The minimum height of number keeps its line open while the number is still empty.
 */
const styles = StyleSheet.create({
  banner: { gap: 8, paddingHorizontal: 20, paddingVertical: 12 },
  halves: { flexDirection: 'row', gap: 8 },
  half: { flex: 1, gap: 2 },
  number: { minHeight: 20 },
  row: { gap: 12 },
});
