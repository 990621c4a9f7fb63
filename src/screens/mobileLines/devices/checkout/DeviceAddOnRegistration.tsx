import { useLayoutEffect, useState } from 'react';

import { CheckoutWizard } from '@/components/mobileLines/checkout/CheckoutWizard';
import { OrderPage } from '@/components/mobileLines/OrderPage';
import { CommonPage } from '@/components/page/states/CommonPage';
import { VerdoQuasorPaymentGateway } from '@/components/payments/VerdoQuasorPaymentGateway';
import { CustomerProfileDeviceAddOn } from '@/screens/mobileLines/devices/checkout/CustomerProfileDeviceAddOn';
import { DeliveryMethodDeviceAddOn } from '@/screens/mobileLines/devices/checkout/DeliveryMethodDeviceAddOn';
import { FinalizeOrderDeviceAddOn } from '@/screens/mobileLines/devices/checkout/FinalizeOrderDeviceAddOn';
import { OrderConfirmationDeviceAddOn } from '@/screens/mobileLines/devices/checkout/OrderConfirmationDeviceAddOn';
import { isDeliveryComplete } from '@/screens/mobileLines/devices/checkout/rules';
import { VerdoPaymentStatus } from '@/screens/payments/result/VerdoPaymentStatus';
import { paymentPositions } from '@/store/mobileLines/checkout/checkoutState';
import { initRegisterData } from '@/store/mobileLines/checkout/profile.requests';
import { updateTransactionRecord } from '@/store/mobileLines/checkout/record.requests';
import { resetRegisterData, setCurrentPosition } from '@/store/mobileLines/checkout/registerProfile';
import {
  leaveDeviceCheckout,
  leavePaymentResult,
  payForDevice,
  saveDelivery,
} from '@/store/mobileLines/device/wizard.requests';
import { leaveGateway } from '@/store/payments/finishPayment';
import { type RootState, useAppDispatch, useAppSelector } from '@/store/store';
import { blankProfile } from '@/utils/products/mobileOrder';

function Steps() {
  const dispatch = useAppDispatch();
  const record = useAppSelector((state) => state.accounts.registerProfile);
  const status = useAppSelector((state) => state.payment.global.paymentStatus.status);
  const isAsking = useAppSelector(({ payment: { global } }) => global.isLoading || global.submission === 'SENDING');
  const { paymentPosition } = record.paymentDetails;
  // It stays so on the last step, until the payment is settled.
  const isAtGateway = paymentPosition === paymentPositions.gateway;
  const hasResult = paymentPosition === paymentPositions.result;
  const isFilled = record.registerProfile !== blankProfile;

  return (
    <CheckoutWizard
      position={record.currentPosition}
      onBack={(position) => dispatch(setCurrentPosition(position))}
      onLeave={() => dispatch(leaveDeviceCheckout())}
      steps={{
        profile: {
          body: isFilled ? (
            <CustomerProfileDeviceAddOn />
          ) : (
            record.hasError && <CommonPage onPressCallApiAgain={() => void dispatch(initRegisterData())} />
          ),
          button: isFilled ? 'CONTINUE' : undefined,
          isInactive: !(record.mobilenumFormValidated && record.emailFormValidated),
          onPress: () => dispatch(updateTransactionRecord(1, 'RP')),
        },
        collection: {
          body: <DeliveryMethodDeviceAddOn />,
          button: 'PROCEED TO FINALIZE ORDER',
          isInactive: !isDeliveryComplete(record),
          onPress: () => dispatch(saveDelivery()),
        },
        finalize: { body: <FinalizeOrderDeviceAddOn />, button: 'PAY', onPress: () => dispatch(payForDevice()) },
        payment: {
          body: isAtGateway ? <VerdoQuasorPaymentGateway /> : hasResult && <VerdoPaymentStatus />,
          button: isAtGateway ? undefined : 'BACK TO HOME',
          // Here and on the last step: whoever left before the answer might have paid for a device that is never ordered.
          isInactive: isAsking,
          isHomeHidden: isAtGateway || (hasResult && status !== 'UNSUCCESSFUL'),
          onPress: () => dispatch(leavePaymentResult()),
          onBack: isAtGateway ? () => dispatch(leaveGateway()) : undefined,
        },
        confirmation: {
          body: <OrderConfirmationDeviceAddOn />,
          button: isAtGateway ? undefined : 'SUBMIT RATING',
          isHomeHidden: isAtGateway,
          onPress: () => dispatch(updateTransactionRecord(1, 'FO')),
        },
      }}
    />
  );
}

function Checkout() {
  const dispatch = useAppDispatch();
  // A step acts as soon as it shows: none may show of an earlier order.
  const [isReset, setIsReset] = useState(false);

  useLayoutEffect(() => {
    dispatch(resetRegisterData());
    void dispatch(initRegisterData());
    setIsReset(true);
  }, [dispatch]);

  return isReset && <Steps />;
}

const hasDeviceInCart = ({ accounts, verdo }: RootState) =>
  verdo.verdo.flowType === 'SOFT_BUNDLE' && accounts.deviceAddOn.cart.length > 0;

/** The checkout of a device for a line. */
export const DeviceAddOnRegistration = () => (
  <OrderPage isRunning={hasDeviceInCart}>
    <Checkout />
  </OrderPage>
);
