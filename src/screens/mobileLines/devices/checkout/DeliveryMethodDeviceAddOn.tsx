import { useEffect, useLayoutEffect } from 'react';

import { DeliveryForm, MethodCard } from '@/components/mobileLines/checkout/delivery';
import { PageBody } from '@/components/page/PageBody';
import { isContactNumber } from '@/screens/mobileLines/devices/checkout/rules';
import { deliveryMethods } from '@/store/mobileLines/checkout/checkoutState';
import { retrieveQuasorDeliveryInfo } from '@/store/mobileLines/checkout/profile.requests';
import {
  setTempDeliveryAddress,
  updateDeliveryMethod,
  updateTempDeliveryAddress,
} from '@/store/mobileLines/checkout/registerProfile';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Begins with the billing address each time that it shows. */
function ManageDeliveryAddressDeviceAddOn() {
  const dispatch = useAppDispatch();
  const { billingAddress, registerProfile, tempDeliveryAddress, tempProfile } = useAppSelector(
    (state) => state.accounts.registerProfile,
  );
  useLayoutEffect(() => {
    dispatch(setTempDeliveryAddress(billingAddress, registerProfile));
  }, [dispatch, billingAddress, registerProfile]);

  return (
    <DeliveryForm
      address={tempDeliveryAddress}
      contactNo={tempProfile.contactNo}
      isContactWrong={!isContactNumber(tempProfile.contactNo)}
      onChange={(address, contactNo) => dispatch(updateTempDeliveryAddress(address, { ...tempProfile, contactNo }))}
    />
  );
}

/** A device always comes to the door. */
export function DeliveryMethodDeviceAddOn() {
  const dispatch = useAppDispatch();
  const { billingAddress, selectedDeliveryIndex } = useAppSelector((state) => state.accounts.registerProfile);
  const { billPostcode } = billingAddress;
  useEffect(() => {
    void dispatch(retrieveQuasorDeliveryInfo({ billPostcode }));
  }, [dispatch, billPostcode]);

  return (
    <PageBody>
      <MethodCard
        title="Doorstep Delivery"
        isSelected={selectedDeliveryIndex === deliveryMethods.doorstep}
        onPress={() => dispatch(updateDeliveryMethod(deliveryMethods.doorstep))}
      >
        <ManageDeliveryAddressDeviceAddOn />
      </MethodCard>
    </PageBody>
  );
}
