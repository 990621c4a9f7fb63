import { useEffect, useEffectEvent, useLayoutEffect } from 'react';

import { Section } from '@/components/base/Section';
import { Text } from '@/components/base/Text';
import { DeliveryForm, MethodCard } from '@/components/mobileLines/checkout/delivery';
import { Lines } from '@/components/mobileLines/checkout/review';
import { PageBody } from '@/components/page/PageBody';
import { StoreLocation } from '@/screens/mobileSignUp/checkout/StoreLocation';
import { deliveryMethods } from '@/store/mobileLines/checkout/checkoutState';
import { isDevicePlan } from '@/store/mobileSignUp/ostra';
import {
  setTempDeliveryAddress,
  updateDeliveryMethodOstra,
  updateTempDeliveryAddress,
} from '@/store/mobileSignUp/registerProfile';
import { retrieveQuasorDeliveryInfo } from '@/store/mobileSignUp/registerProfile.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { textboxValidator } from '@/utils/validators';

/** Starts from the billing address whenever it shows, and changes a copy of it. */
function ManageDeliveryAddress() {
  const dispatch = useAppDispatch();
  const { billingAddress, registerProfile, tempDeliveryAddress, tempProfile } = useAppSelector(
    ({ ostra }) => ostra.registerProfile,
  );
  // The box takes nothing but digits: with a "+" it could not be corrected.
  const start = useEffectEvent(() =>
    dispatch(setTempDeliveryAddress(billingAddress, { contactNo: registerProfile.contactNo.replace('+', '') })),
  );
  useLayoutEffect(() => void start(), []);

  return (
    <DeliveryForm
      address={tempDeliveryAddress}
      contactNo={tempProfile.contactNo}
      isContactWrong={!textboxValidator.isValidMobileNumber7(tempProfile.contactNo)}
      onChange={(address, contactNo) => dispatch(updateTempDeliveryAddress(address, { contactNo }))}
    />
  );
}

/** How the order reaches the customer. A device can't be picked up. */
export function DeliveryMethod() {
  const dispatch = useAppDispatch();
  const selected = useAppSelector(({ ostra }) => ostra.registerProfile.selectedDeliveryIndex);
  const { fullName, idValue, contactNo } = useAppSelector(({ ostra }) => ostra.registerProfile.registerProfile);
  const hasDevice = useAppSelector(isDevicePlan);
  useEffect(() => void dispatch(retrieveQuasorDeliveryInfo()), [dispatch]);

  const method = (index: number) => ({
    isSelected: selected === index,
    onPress: () => dispatch(updateDeliveryMethodOstra(index)),
  });
  return (
    <PageBody>
      <MethodCard title="Doorstep Delivery" {...method(deliveryMethods.doorstep)}>
        <ManageDeliveryAddress />
      </MethodCard>
      {!hasDevice && (
        <MethodCard title="Store Pick-up" {...method(deliveryMethods.pickUp)}>
          <StoreLocation />
        </MethodCard>
      )}
      <Section title="Recipient Details">
        <Text type={{ textSize: 'Description', textColor: 'grey' }}>Remember to have your ID ready</Text>
        <Lines label="FULL NAME / ID" lines={[fullName, idValue]} />
        <Lines label="CONTACT NUMBER" lines={[contactNo]} />
      </Section>
    </PageBody>
  );
}
