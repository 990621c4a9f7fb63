import { useState } from 'react';
import { BottomLoadingButton } from '@/components/buttons/BottomGradientButton';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { ScrollView } from '@/components/page/ScrollView';
import { CommonPage } from '@/components/page/states/CommonPage';
import { useBackKey } from '@/routes/backKey';
import { useWayOut } from '@/routes/wayOut';
import { ProductSection } from '@/screens/addOns/catalogue/productParts';
import { Shipping } from '@/screens/addOns/catalogue/Shipping';
import { AddOnUserAgreement, hasAgreed } from '@/screens/addOns/checkout/AddOnUserAgreement';
import { AddonAddressList } from '@/screens/addOns/checkout/AddonAddressList';
import { AddonInstallationDetail } from '@/screens/addOns/checkout/AddonInstallationDetail';
import { AddOnItem, SubscriptionDetials } from '@/screens/addOns/checkout/charges';
import { type Checkout, checkoutOf, verifiedNumber } from '@/screens/addOns/checkout/checkout';
import { placeOrder } from '@/screens/addOns/checkout/placeOrder';
import { usePoints } from '@/screens/addOns/checkout/points';
import { VerifyMobile } from '@/screens/addOns/checkout/VerifyMobile';
import type { AddonDeliveryAddress } from '@/services/types/addOns';
import { confirmedSlot } from '@/store/addOns/setAddon';
import { type RootState, useAppDispatch, useAppSelector } from '@/store/store';

const needsNumber = ({ device }: Checkout) => ['Smart Devices', 'SMARTHOME'].includes(device.deviceType);

/** Whether the order has what it needs besides the consents. A type of device that we don't know can't be ordered. */
function isComplete(state: RootState, checkout: Checkout): boolean {
  if (checkout.category.consents === 'freeBox') return true;
  if (checkout.isInstalled) return confirmedSlot(state) !== null;
  if (needsNumber(checkout)) return verifiedNumber(state) !== undefined;
  return ['Mesh WiFi', 'ZPB'].includes(checkout.device.deviceType);
}

function Order({ checkout }: { checkout: Checkout }) {
  const { device, order, isInstalled, ownAddress, typedAddress } = checkout;
  const dispatch = useAppDispatch();
  const isReady = useAppSelector((state) => isComplete(state, checkout));
  const [given, setGiven] = useState<number[]>([]);
  const [step, setStep] = useState<'open' | 'reserving' | 'sending' | 'soldOut'>('open');
  // An address that was just typed is selected, until the customer goes back to the own one.
  const [passedOver, setPassedOver] = useState<AddonDeliveryAddress>();
  const address = typedAddress && typedAddress !== passedOver && !isInstalled ? typedAddress : ownAddress;
  const mayOrder = isReady && hasAgreed(checkout, given);
  const isBusy = step === 'reserving' || step === 'sending';
  // What is out of stock can't be sent again until a consent or the number changes.
  if (step === 'soldOut' && !mayOrder) setStep('open');

  // Some of it was typed or chosen on screens that have closed since.
  const hasChosen = given.length > 0 || Boolean(typedAddress) || (isReady && (isInstalled || needsNumber(checkout)));
  useWayOut({ question: 'LEAVE_PAGE' }, hasChosen);
  usePoints(checkout);
  useBackKey(undefined, isBusy);

  async function submit() {
    setStep('reserving');
    const end = await dispatch(placeOrder(checkout, address, () => setStep('sending')));
    if (end) setStep(end === 'soldOut' ? end : 'open');
  }

  return (
    <>
      <Header isSolid isBorderless caption="Checkout" />
      <ScrollView>
        {isInstalled ? (
          <ProductSection isFirst title="Installation Details">
            <AddonInstallationDetail address={ownAddress} />
          </ProductSection>
        ) : (
          <ProductSection isFirst title="Delivery Address (Billing Info)">
            <AddonAddressList
              entries={typedAddress ? [ownAddress, typedAddress] : [ownAddress]}
              selected={address}
              onSelect={(entry) => setPassedOver(entry === ownAddress ? typedAddress : undefined)}
            />
            {needsNumber(checkout) && <VerifyMobile />}
          </ProductSection>
        )}
        <ProductSection title="Add On Item">
          <AddOnItem device={device} order={order} />
        </ProductSection>
        {!isInstalled && <Shipping />}
        <ProductSection title="Subscription Details">
          <SubscriptionDetials order={order} />
        </ProductSection>
        <AddOnUserAgreement checkout={checkout} given={given} onChange={setGiven} />
      </ScrollView>
      <BottomLoadingButton
        label="SUBMIT"
        loading={step === 'reserving'}
        disabled={!mayOrder || step !== 'open'}
        onPress={() => void submit()}
      />
    </>
  );
}

/** The last look at the order of an add-on: where it goes, what it costs, and what the customer agrees to. */
export function AddonCheckout() {
  const checkout = useAppSelector(checkoutOf);
  return (
    <Container>
      {checkout ? (
        <Order checkout={checkout} />
      ) : (
        <>
          <Header isSolid caption="Checkout" />
          <CommonPage pageType="isEmptyPage" type="Layout" />
        </>
      )}
    </Container>
  );
}
