import { Fragment, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Illustration } from '@/components/base/pictures/Illustration';
import { SeparatorLine } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { ScrollView } from '@/components/page/ScrollView';
import { CommonPage } from '@/components/page/states/CommonPage';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { pagePictures } from '@/config/look/assets';
import { isPickUp, isUnpaid, orderBanner } from '@/screens/activity/mobileOrder/orderStatus';
import { DeliveryDetails, OrderPayment, PickUpDetails } from '@/screens/activity/mobileOrder/sections';
import { TickerOrderLine } from '@/screens/activity/mobileOrder/TickerOrderLine';
import { OrderSection } from '@/screens/activity/parts/orderParts';
import { StatusBand } from '@/screens/activity/parts/status';
import { hasFields, listOf } from '@/services/answers';
import type { MobileOrderStatus } from '@/services/types/activity';
import { getMobileTransStatus } from '@/store/activity/opened.requests';
import { cancelMobileOrder } from '@/store/activity/orders.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

function CancelOrder({ reference }: { reference: string }) {
  const dispatch = useAppDispatch();
  const { scheme, inks } = useTheme();
  const ask = () => dialogBoxList('OSTRA_CANCEL_ORDER', () => void dispatch(cancelMobileOrder(reference)));
  return (
    <Touchable onPress={ask} style={styles.cancel}>
      <Text isBold type={{ textSize: 'SubHeadline' }} style={{ color: scheme === 'dark' ? inks.red : '#E5004C' }}>
        Cancel Order
      </Text>
    </Touchable>
  );
}

function Order({ reference, order }: { reference: string | null; order: MobileOrderStatus }) {
  const { rule } = useTheme();
  const lines = listOf(order.ServiceLineStatus);
  const { text, fill = '' } = orderBanner(lines);
  const isDraft = !fill;
  const HandOver = isPickUp(order) ? PickUpDetails : hasFields(order.DeliveryInfo) && DeliveryDetails;

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <StatusBand fill={fill} textColor="#ffffff" number={reference} lines={[text]} />
      {isDraft && (
        <View style={styles.picture}>
          <Illustration name={pagePictures['activity-draft']} size={170} />
        </View>
      )}
      <OrderSection title="Order Items">
        {lines.map((line, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a line of a draft may have no number yet
          <Fragment key={index}>
            {index > 0 && <View style={rule} />}
            <TickerOrderLine item={line} isDraft={isDraft} />
          </Fragment>
        ))}
      </OrderSection>
      {isDraft ? (
        reference !== null && lines.some(isUnpaid) && <CancelOrder reference={reference} />
      ) : (
        <>
          <SeparatorLine />
          <OrderPayment order={order} />
          {HandOver && <SeparatorLine />}
          {HandOver && <HandOver order={order} />}
        </>
      )}
    </ScrollView>
  );
}

/** A mobile order as a whole: how it stands, its lines, what it cost and how it gets to the customer. */
export function ActivitySummary() {
  const dispatch = useAppDispatch();
  const { selectedRefNo, activityDetails, isLoading, hasErrorStatus } = useAppSelector((state) => state.activities);
  // At first the state holds the order that was open before, and a late answer of the list ends its `isLoading` too.
  const [isOpening, setIsOpening] = useState(selectedRefNo !== null);
  const load = async () => selectedRefNo !== null && dispatch(getMobileTransStatus(selectedRefNo));

  const open = useEffectEvent(() => load().then(() => setIsOpening(false)));
  useEffect(() => void open(), []);

  return (
    <Container>
      <Header isSolid caption="Activity Summary" />
      {isOpening || isLoading ? (
        <LoadingActivityIndicator size={30} />
      ) : hasErrorStatus ? (
        <CommonPage onPressCallApiAgain={() => void load()} />
      ) : (
        <Order reference={selectedRefNo} order={activityDetails} />
      )}
    </Container>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 25 },
  picture: { height: 200, alignItems: 'center', justifyContent: 'center' },
  cancel: { alignSelf: 'center', padding: 15 },
});
