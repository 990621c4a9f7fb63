import { useLayoutEffect, useState } from 'react';

import { CheckoutWizard } from '@/components/mobileLines/checkout/CheckoutWizard';
import { CommonPage } from '@/components/page/CommonPage';
import { VerdoQuasorPaymentGateway } from '@/components/payments/VerdoQuasorPaymentGateway';
import { useHomeUnless } from '@/routes/useHomeUnless';
import { CustomerProfileDeviceAddOn } from '@/screens/mobileLines/devices/checkout/CustomerProfileDeviceAddOn';
import { DeliveryMethodDeviceAddOn } from '@/screens/mobileLines/devices/checkout/DeliveryMethodDeviceAddOn';
import { FinalizeOrderDeviceAddOn } from '@/screens/mobileLines/devices/checkout/FinalizeOrderDeviceAddOn';
import { OrderConfirmationDeviceAddOn } from '@/screens/mobileLines/devices/checkout/OrderConfirmationDeviceAddOn';
import { isDeliveryComplete } from '@/screens/mobileLines/devices/checkout/rules';
import { VerdoPaymentStatus } from '@/screens/payments/result/VerdoPaymentStatus';
import { initRegisterData } from '@/store/mobileLines/checkout/profile.requests';
import { updateTransactionRecord } from '@/store/mobileLines/checkout/record.requests';
import { resetRegisterData, setCurrentPosition } from '@/store/mobileLines/checkout/registerProfile';
import {
  leaveDeviceCheckout,
  leavePaymentResult,
  payForDevice,
  saveDelivery,
} from '@/store/mobileLines/device/wizard.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { blankProfile } from '@/utils/mobileOrder';

function Steps() {
  const dispatch = useAppDispatch();
  const record = useAppSelector((state) => state.accounts.registerProfile);
  const status = useAppSelector((state) => state.payment.global.paymentStatus.status);
  const { paymentPosition } = record.paymentDetails;
  // It stays so on the last step, until the payment is settled.
  const isAtGateway = paymentPosition === 1;
  const hasResult = paymentPosition === 2;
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
          isHomeHidden: isAtGateway || (hasResult && status !== 'UNSUCCESSFUL'),
          onPress: () => dispatch(leavePaymentResult()),
        },
        confirmation: {
          body: <OrderConfirmationDeviceAddOn />,
          button: isAtGateway ? undefined : 'SUBMIT RATING',
          onPress: () => dispatch(updateTransactionRecord(1, 'FO')),
        },
      }}
    />
  );
}

/** The checkout of a device for a line. */
export function DeviceAddOnRegistration() {
  const dispatch = useAppDispatch();
  const hasOrder = useHomeUnless(
    useAppSelector(
      ({ accounts, verdo }) => verdo.verdo.flowType === 'SOFT_BUNDLE' && accounts.deviceAddOn.cart.length > 0,
    ),
  );
  // A step acts as soon as it shows: none may show of an earlier order.
  const [isReset, setIsReset] = useState(false);

  useLayoutEffect(() => {
    if (!hasOrder) return;
    dispatch(resetRegisterData());
    void dispatch(initRegisterData());
    setIsReset(true);
  }, [dispatch, hasOrder]);

  return isReset && <Steps />;
}
