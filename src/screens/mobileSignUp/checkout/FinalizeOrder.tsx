import { useEffect } from 'react';
import { View } from 'react-native';

import { RuledSection, Section } from '@/components/base/Section';
import { Text } from '@/components/base/Text';
import {
  AmountRow,
  DeliveryAddress,
  GrandTotal,
  Lines,
  Payments,
  PersonalDetails,
} from '@/components/mobileLines/checkout/review';
import { PageBody } from '@/components/page/PageBody';
import { OrderedLine } from '@/screens/mobileSignUp/checkout/OrderedLine';
import { addressOfBranch, PICK_UP_NOTE } from '@/screens/mobileSignUp/checkout/StoreLocation';
import type { BranchInfo } from '@/services/types/mobileCheckout';
import { deliveryMethods } from '@/store/mobileLines/checkout/checkoutState';
import { signUpAmounts } from '@/store/mobileSignUp/amounts';
import { signUpLines } from '@/store/mobileSignUp/managePlan';
import { isDevicePlan } from '@/store/mobileSignUp/ostra';
import {
  setPaymentDepositAmount,
  setPaymentDevicePriceAmount,
  setPaymentGrandTotal,
  setPaymentUpfrontAmount,
} from '@/store/mobileSignUp/registerProfile';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { plainRinggit, showRinggit } from '@/utils/price';

const PickUp = ({ branch }: { branch: BranchInfo }) => (
  <RuledSection title="Store Pick-up Details">
    <View style={{ gap: 2 }}>
      <Text isBold type={{ textSize: 'Description' }}>
        {branch.BranchName}
      </Text>
      <Text type={{ textSize: 'Description' }} style={{ lineHeight: 20 }}>
        {addressOfBranch(branch).filter(Boolean).join('\n')}
      </Text>
    </View>
    <Lines label="BUSINESS HOUR" lines={[branch.BranchOpeningHours, PICK_UP_NOTE]} />
  </RuledSection>
);

/** The whole order once more. The amounts that it shows are those that the next steps go by. */
export function FinalizeOrder() {
  const dispatch = useAppDispatch();
  const lines = useAppSelector(signUpLines);
  const hasDevice = useAppSelector(isDevicePlan);
  const { upfrontCharge, grandTotal, foreignerCharge, devicePrice } = useAppSelector(signUpAmounts);
  const { registerProfile, billingAddress, selectedDeliveryIndex, tempDeliveryAddress, tempProfile, storeAddress } =
    useAppSelector(({ ostra }) => ostra.registerProfile);
  const isDoorstep = selectedDeliveryIndex === deliveryMethods.doorstep;
  const { idType } = registerProfile;

  useEffect(() => {
    dispatch(setPaymentUpfrontAmount(upfrontCharge));
    dispatch(setPaymentGrandTotal(grandTotal));
    dispatch(setPaymentDepositAmount(foreignerCharge));
    dispatch(setPaymentDevicePriceAmount(devicePrice));
  }, [dispatch, upfrontCharge, grandTotal, foreignerCharge, devicePrice]);

  return (
    <PageBody>
      <Section title="Order Summary">
        {lines.map((line) => (
          <OrderedLine key={line.id} line={line} />
        ))}
      </Section>
      <PersonalDetails profile={registerProfile} address={billingAddress} />
      {isDoorstep ? (
        <DeliveryAddress address={tempDeliveryAddress} contactNo={tempProfile.contactNo} />
      ) : (
        storeAddress && <PickUp branch={storeAddress} />
      )}
      <Payments subtotal={grandTotal} isDoorstep={isDoorstep} idType={idType}>
        <AmountRow label="TOTAL UPFRONT PAYMENT" amount={showRinggit(upfrontCharge)} />
        {hasDevice && <AmountRow label="TOTAL DEVICE PRICE" amount={plainRinggit(devicePrice)} />}
        {idType === 'Passport' && <AmountRow label="FOREIGNER DEPOSIT" amount={plainRinggit(foreignerCharge)} />}
      </Payments>
      <GrandTotal amount={grandTotal} />
    </PageBody>
  );
}
