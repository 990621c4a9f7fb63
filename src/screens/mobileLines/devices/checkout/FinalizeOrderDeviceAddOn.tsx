import { useEffectEvent, useLayoutEffect } from 'react';
import { View } from 'react-native';

import { LabelValue, Value } from '@/components/base/LabelValue';
import { Rule, Section } from '@/components/base/Section';
import { Text } from '@/components/base/Text';
import {
  AmountRow,
  DeliveryAddress,
  GrandTotal,
  Payments,
  PersonalDetails,
} from '@/components/mobileLines/checkout/review';
import { PageBody } from '@/components/page/PageBody';
import { deviceNameOf } from '@/screens/mobileLines/devices/checkout/rules';
import { deliveryMethods } from '@/store/mobileLines/checkout/checkoutState';
import { retrieveTransactionRecord } from '@/store/mobileLines/checkout/payment.requests';
import { setPaymentGrandTotal, setPaymentUpfrontAmount } from '@/store/mobileLines/checkout/registerProfile';
import type { DeviceAddOnCartLine } from '@/store/mobileLines/device/deviceAddOn';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { plainRinggit, sumOf } from '@/utils/price';
import { getDevicePriceTotalAmount, getUpfrontTotalAmount } from '@/utils/products/orders';

const AddOnOrderSummary = ({ cart }: { cart: DeviceAddOnCartLine[] }) => (
  <Section title="Order Summary">
    {cart.map((line, place) => (
      <View key={line.serviceID} style={{ gap: 4 }}>
        {place > 0 && (
          <View style={{ marginBottom: 8 }}>
            <Rule />
          </View>
        )}
        <Value>{deviceNameOf(line)}</Value>
        <Text type={{ textSize: 'Description' }}>Contract {line.planContractDuration} months</Text>
        <Text type={{ textSize: 'Description' }}>Principal Line: {line.serviceID}</Text>
        <View style={{ flexDirection: 'row', gap: 40, marginTop: 8 }}>
          <LabelValue label="Device Price">{plainRinggit(line.planDevicePrice)}</LabelValue>
          <LabelValue label="Upfront Payment">{plainRinggit(line.planUpfrontPayment)}</LabelValue>
        </View>
      </View>
    ))}
  </Section>
);

/** The order to be checked. Its rows are summed from the cart; what is payable is what the back end will charge. */
export function FinalizeOrderDeviceAddOn() {
  const dispatch = useAppDispatch();
  const record = useAppSelector((state) => state.accounts.registerProfile);
  const { cart, currentDevice } = useAppSelector((state) => state.accounts.deviceAddOn);
  const isDoorstep = record.selectedDeliveryIndex === deliveryMethods.doorstep;
  const upfront = getUpfrontTotalAmount(cart);
  const devicePrice = getDevicePriceTotalAmount(cart, currentDevice);
  const subtotal = sumOf([upfront, devicePrice]);

  const begin = useEffectEvent(() => {
    dispatch(setPaymentUpfrontAmount(upfront));
    dispatch(setPaymentGrandTotal(subtotal));
    void dispatch(retrieveTransactionRecord());
  });
  useLayoutEffect(() => begin(), []);

  return (
    <PageBody>
      <AddOnOrderSummary cart={cart} />
      <PersonalDetails profile={record.registerProfile} address={record.billingAddress} />
      {isDoorstep && <DeliveryAddress address={record.tempDeliveryAddress} contactNo={record.tempProfile.contactNo} />}
      <Payments subtotal={subtotal} isDoorstep={isDoorstep} idType={record.registerProfile.idType}>
        <AmountRow label="TOTAL UPFRONT PAYMENT" amount={plainRinggit(upfront)} />
        {currentDevice.PlanCategory === 'Device' && (
          <AmountRow label="TOTAL DEVICE PRICE" amount={plainRinggit(devicePrice)} />
        )}
      </Payments>
      <GrandTotal amount={record.paymentDetails.grandTotal} />
    </PageBody>
  );
}
