import { useEffect } from 'react';
import { View } from 'react-native';
import { AnimatableView } from '@/components/base/AnimatableView';
import { Rule } from '@/components/base/Section';
import { Intro } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { RadioRow } from '@/components/forms/RadioRow';
import { OrderPage } from '@/components/mobileLines/OrderPage';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { goBack } from '@/routes/navigate';
import { ManageAlternateContact, ManageDeliveryAddress } from '@/screens/mobileLines/delivery/editors';
import { hasOrderToShow } from '@/store/mobileLines/checkout/orderFlows';
import { retrieveQuasorDeliveryInfo } from '@/store/mobileLines/checkout/profile.requests';
import {
  updateAddressIndex,
  updateDeliveryAddress,
  updateTempDeliveryAddress,
} from '@/store/mobileLines/checkout/registerProfile';
import { useAppDispatch, useAppSelector } from '@/store/store';
import type { BillingAddressForm } from '@/utils/products/mobileOrder';
import { textboxValidator, validatePhoneNumber } from '@/utils/validators';

const BILLING_ADDRESS = 1;
const ANOTHER_ADDRESS = 2;

const isWhole = ({ billAddr1, billCity, billPostcode, billState }: BillingAddressForm) =>
  Boolean(billAddr1 && billCity && billState) && textboxValidator.isValidPostcode(billPostcode);

function AddressSelection({ title, index }: { title: string; index: number }) {
  const dispatch = useAppDispatch();
  const isSelected = useAppSelector((state) => state.accounts.registerProfile.selectedAddressIndex === index);
  const select = () => dispatch(updateAddressIndex(index));
  return <RadioRow title={title} textColor="userTypeColor" isSelected={isSelected} onPress={select} />;
}

function Delivery() {
  const dispatch = useAppDispatch();
  const record = useAppSelector((state) => state.accounts.registerProfile);
  const { selectedAddressIndex, billingAddress, deliveryAddress, alternateContact, tempDeliveryAddress } = record;
  const { contactNo } = record.tempProfile;
  const isAnother = selectedAddressIndex === ANOTHER_ADDRESS;

  // biome-ignore lint/correctness/useExhaustiveDependencies: each option begins with what was saved last.
  useEffect(() => {
    dispatch(updateTempDeliveryAddress(deliveryAddress, { contactNo: alternateContact.slice(1) }));
  }, [isAnother]);

  async function save() {
    const newDeliveryAddress = isAnother ? tempDeliveryAddress : billingAddress;
    if (!(await dispatch(retrieveQuasorDeliveryInfo(newDeliveryAddress)))) return;
    dispatch(updateDeliveryAddress({ newDeliveryAddress, alternativeContact: `0${contactNo}` }));
    goBack();
  }

  const canSave = validatePhoneNumber(contactNo) && (!isAnother || isWhole(tempDeliveryAddress));
  return (
    <>
      <PageBody>
        <View style={{ gap: 4 }}>
          <Text role="heading" isBold type={{ textSize: 'Headline', textColor: 'userTypeColor' }}>
            Doorstep Delivery
          </Text>
          <Intro>Delivery Address</Intro>
        </View>
        <View role="radiogroup" aria-label="Delivery Address">
          <AddressSelection title="Same as Billing Address" index={BILLING_ADDRESS} />
          <Rule />
          <AddressSelection title="Delivery to another address" index={ANOTHER_ADDRESS} />
        </View>
        <AnimatableView key={selectedAddressIndex} animation="fadeIn" style={{ gap: 12 }}>
          {isAnother ? <ManageDeliveryAddress /> : <ManageAlternateContact />}
        </AnimatableView>
      </PageBody>
      <BottomActionButton content="SAVE" isInactive={!canSave} onPress={save} />
    </>
  );
}

/** Changes where the goods of the running order go, and whom the courier calls. */
export const UpdateDeliveryAddress = () => (
  <OrderPage isRunning={hasOrderToShow}>
    <Header caption="Update Delivery Address" isSolid />
    <Delivery />
  </OrderPage>
);
