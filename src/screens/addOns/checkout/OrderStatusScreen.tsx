import { useEffect, useState } from 'react';
import { Value } from '@/components/base/LabelValue';
import { Section } from '@/components/base/Section';

import { Text } from '@/components/base/Text';
import { BottomGradientButton } from '@/components/buttons/BottomGradientButton';
import { TextLink } from '@/components/buttons/TextLink';
import { Container } from '@/components/page/Container';
import { StatusHeader } from '@/components/page/Header';
import { OrderItem } from '@/components/page/RequestSubmitted';
import { CommonPage } from '@/components/page/states/CommonPage';
import { FeedbackForm } from '@/components/support/FeedbackForm';
import { FREE_BOX } from '@/config/addOns/addonCategories';
import { useBackKey } from '@/routes/backKey';
import { goHome, useParams } from '@/routes/navigate';
import { type Checkout, checkoutOf } from '@/screens/addOns/checkout/checkout';
import { Note } from '@/screens/addOns/checkout/Note';
import { feeOf } from '@/screens/addOns/checkout/orderTexts';
import { redeemPoints } from '@/screens/addOns/checkout/points';
import { OrderReceived } from '@/screens/addOns/OrderReceived';
import { moeAnalyticsLog } from '@/store/analytics/engagement';
import { setOrderMobileNumber } from '@/store/broadbandSignUp/ostraHome.actions';
import { openChatbot } from '@/store/identity/profile.links';
import { type AppThunk, useAppDispatch, useAppSelector } from '@/store/store';
import { isOneTime } from '@/utils/products/addOns';

const screenName = 'AddOnOrderStatus';

const NEXT_STEPS =
  'Please present your identification document (NRIC or Passport) for verification to collect your package from our delivery agent.\n\nOur delivery agent will contact you via contact number provided if needed.';

function feeItem({ order, isInstalled, offer, category }: Checkout) {
  const { label, text } = feeOf(order, isInstalled);
  const months = isOneTime(order) ? '' : ` for the next ${order.contractTerm} months.`;
  const value = (
    <>
      <Value>{text}</Value>
      {!isInstalled && offer.campaignCategory !== FREE_BOX && (
        <Note>{`Will be charged to your monthly bill${months}`}</Note>
      )}
      {!isInstalled && <Note isItalic>{category.deliveryTime}</Note>}
    </>
  );
  return { label, value };
}

const forget = () => setOrderMobileNumber(null);

/** The only way on: the checkout below would order again. */
const leave = (): AppThunk => (dispatch) => {
  dispatch(moeAnalyticsLog({ id: 'SA15', screenName }));
  dispatch(forget());
  goHome();
};

function Receipt({ checkout, orderNo }: { checkout: Checkout; orderNo: string }) {
  const dispatch = useAppDispatch();
  const { willUsePoint, accId, arg } = useParams(screenName) ?? {};
  const { order, device, category } = checkout;
  const id = category.events.completed;

  useEffect(() => {
    if (id) dispatch(moeAnalyticsLog({ id, screenName }));
    if (willUsePoint) dispatch(redeemPoints(accId));
  }, [dispatch, id, willUsePoint, accId]);

  return (
    <>
      <OrderReceived>
        <OrderItem
          label="Order Number"
          refId={orderNo}
          items={[
            {
              label: 'Your Order',
              value: `${order.totalQuantity} Unit(s) x ${device.displayName || order.deviceName}`,
            },
            feeItem(checkout),
            { label: 'Contact Number', value: arg?.billingContactNo },
            { label: 'Preferred Contact Number', value: arg?.contactNo },
          ]}
        />
        <Section title="What's Next">
          <Text type={{ textSize: 'Description' }} style={{ lineHeight: 20 }}>
            {NEXT_STEPS}
          </Text>
        </Section>
        <TextLink onPress={() => void openChatbot()}>Chat with us</TextLink>
      </OrderReceived>
      <FeedbackForm />
      <BottomGradientButton title="BACK TO HOME" onPress={() => dispatch(leave())} />
    </>
  );
}

/** Confirms the order of an add-on, and spends the points that pay for a part of it. */
export function OrderStatusScreen() {
  const dispatch = useAppDispatch();
  const orderNo = useAppSelector((state) => state.addon.setAddon.orderNo);
  // Whatever is chosen over this screen is no part of the order.
  const [checkout] = useState(useAppSelector(checkoutOf));
  useBackKey(() => dispatch(leave()));
  return (
    <Container>
      <StatusHeader caption="Order Completed" isSolid isBorderless leave={() => dispatch(forget())} />
      {checkout ? (
        <Receipt checkout={checkout} orderNo={orderNo} />
      ) : (
        <CommonPage pageType="isEmptyPage" type="Layout" />
      )}
    </Container>
  );
}
