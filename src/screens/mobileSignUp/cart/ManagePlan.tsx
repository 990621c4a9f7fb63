import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { GlyphDisc } from '@/components/base/pictures/GlyphDisc';
import { Text } from '@/components/base/Text';
import { PickerRectangle } from '@/components/forms/pickers/PickerComponent';
import { CardView } from '@/components/lists/CardView';
import { CartBar, CartPage } from '@/components/mobileLines/cart/CartPage';
import { Band, LineCard, NumberRow, PlanName, useOpenLine } from '@/components/mobileLines/cart/LineCard';
import { LineSummaries } from '@/components/mobileLines/cart/LineSummaries';
import { ASSETS } from '@/config/look/assets';
import { toOptions } from '@/config/options';
import { TealiumService } from '@/platform/vendors/tealiumService';
import { navigate, useParams } from '@/routes/navigate';
import { cartTotal } from '@/screens/mobileSignUp/cart/cartTotal';
import { ManageYourLine } from '@/screens/mobileSignUp/cart/ManageYourLine';
import { SelectNewNumber } from '@/screens/mobileSignUp/cart/SelectNewNumber';
import { useCartExits } from '@/screens/mobileSignUp/cart/useCartExits';
import { moeAnalyticsLog } from '@/store/analytics/engagement';
import { logEvent } from '@/store/analytics/firebase.requests';
import { removeEmptyData, removeSelectedCartItem, setNewPlanSecond } from '@/store/mobileSignUp/cart';
import { hasCart, signUpLines } from '@/store/mobileSignUp/managePlan';
import { isDevicePlan, isExempt } from '@/store/mobileSignUp/ostra';
import { checkStockAvailability } from '@/store/mobileSignUp/ostra.requests';
import { type AppThunk, useAppDispatch, useAppSelector } from '@/store/store';
import { toPriceFormat } from '@/utils/price';
import { type CartLine, isCartLine, isVerified } from '@/utils/products/mobileCart';

/** Gives a line another plan of the kind that is being bought. A device has to be in stock. */
function PlanPicker({ line, disabled }: { line: CartLine; disabled?: boolean }) {
  const dispatch = useAppDispatch();
  const isForDevice = useAppSelector(isDevicePlan);
  const products = useAppSelector((state) => state.ostra.ostra.listOfProduct?.DisplayProduct) ?? [];
  const plans = products.filter(({ Category }) => (Category === 'DEVICEBUNDLE') === isForDevice);
  // A switched-in line has the name of an offer, which the list may lack.
  const names = new Set([...plans.map(({ DisplayName }) => DisplayName), line.planName]);

  const choose = async (name: string) => {
    const planCode = plans.find(({ DisplayName }) => DisplayName === name)?.PlanCode;
    if (isForDevice && !(await dispatch(checkStockAvailability({ isFromPicker: true, planCode })))) return;
    dispatch(setNewPlanSecond(line.id, name));
  };

  return (
    <PickerRectangle
      aria-label="Plan"
      data={toOptions([...names])}
      selectedValue={line.planName}
      disabled={disabled}
      onValueChange={choose}
    />
  );
}

const EmptySlot = ({ onPress }: { onPress: () => void }) => (
  <CardView aria-label="Tap to Add Line" onPress={onPress}>
    <Band />
    <View style={styles.slot}>
      <GlyphDisc name={ASSETS.mobilePostpaid} />
      <Text isBold type={{ textSize: 'Description', textColor: 'userTypeColor' }}>
        Tap to Add Line
      </Text>
    </View>
  </CardView>
);

const checkOut = (): AppThunk => (dispatch, getState) => {
  const { ostra, nav } = getState();
  logEvent('QO20');
  dispatch(moeAnalyticsLog({ id: 'QO20', api1: ostra.ostra.planType, screenName: nav.activeScreen }));
  TealiumService.trackEvent('checkout_view', {
    tealium_event: 'checkout_view',
    screen_name: 'Cart - Manage Plan',
    checkout_step: 1,
    plan_name: ostra.managePlan.cart.map((entry) => (isCartLine(entry) ? entry.planName : '')),
  });
  navigate('OstraUserAgreement');
};

/** The cart of a sign-up with new numbers, or with numbers of another operator. */
export function ManagePlan() {
  const dispatch = useAppDispatch();
  const [keepsPlans] = useState(useParams('ManagePlanOstra')?.isFromDeviceBundle);
  const { cart, hasError } = useAppSelector((state) => state.ostra.managePlan);
  const lines = useAppSelector(signUpLines);
  const terms = {
    isDevicePlan: useAppSelector(isDevicePlan),
    isExempt: useAppSelector(isExempt),
    hasPassport: useAppSelector((state) => state.persist.profile.idType === 'Passport'),
  };
  const cards = useOpenLine(lines);

  const card = (line: CartLine) => {
    const isOpen = cards.isOpen(line);
    const Editor = line.type === 'New Number' ? SelectNewNumber : ManageYourLine;
    const moveOn = () => {
      logEvent('QO20');
      cards.openNext(line);
    };
    return (
      <LineCard key={line.id} line={line} isOpen={isOpen}>
        {isOpen ? <PlanPicker line={line} disabled={keepsPlans} /> : <PlanName line={line} />}
        <NumberRow line={line} isOpen={isOpen} onToggle={() => cards.toggle(line)} />
        {isOpen && <Editor selectedItemManage={line} onPressVerify={moveOn} />}
      </LineCard>
    );
  };

  return (
    <CartPage
      isRunning={hasCart}
      caption="Manage Plan"
      {...useCartExits()}
      bar={
        <CartBar
          total={toPriceFormat(cartTotal(lines, terms))}
          buttonText="CHECKOUT"
          disabled={lines.length === 0 || !lines.every(isVerified) || hasError}
          onPress={() => dispatch(checkOut())}
        />
      }
      summary={
        <LineSummaries
          lines={lines}
          chargesOf={(line) => ({
            upfront: terms.hasPassport && !terms.isDevicePlan ? 0 : line.planUpfrontPayment,
            hasDeposit: terms.hasPassport,
            devicePrice: terms.isDevicePlan ? line.planDevicePrice : undefined,
          })}
          onDelete={terms.isDevicePlan ? undefined : ({ id }) => dispatch(removeSelectedCartItem(id))}
        />
      }
    >
      {lines.map(card)}
      {cart.length > lines.length && <EmptySlot onPress={() => dispatch(removeEmptyData())} />}
    </CartPage>
  );
}

const styles = StyleSheet.create({ slot: { alignItems: 'center', gap: 8, padding: 16 } });
