import { useEffect, useEffectEvent, useState } from 'react';

import { type CheckoutStep, CheckoutWizard } from '@/components/mobileLines/checkout/CheckoutWizard';
import { OrderPage } from '@/components/mobileLines/OrderPage';
import { CommonPage } from '@/components/page/states/CommonPage';
import { VerdoQuasorPaymentGateway as OstraQuasorPaymentGateway } from '@/components/payments/VerdoQuasorPaymentGateway';
import { goHome } from '@/routes/navigate';
import { CustomerProfile } from '@/screens/mobileSignUp/checkout/CustomerProfile';
import { DeliveryMethod } from '@/screens/mobileSignUp/checkout/DeliveryMethod';
import { FinalizeOrder } from '@/screens/mobileSignUp/checkout/FinalizeOrder';
import { OrderConfirmation } from '@/screens/mobileSignUp/checkout/OrderConfirmation';
import { PaymentStatusBody } from '@/screens/payments/result/PaymentStatusBody';
import { deliveryMethods, paymentPositions } from '@/store/mobileLines/checkout/checkoutState';
import { hasCart, setCartEmptyOstra } from '@/store/mobileSignUp/managePlan';
import { setCurrentPositionOstra } from '@/store/mobileSignUp/registerProfile';
import { initRegisterData } from '@/store/mobileSignUp/registerProfile.requests';
import {
  closeCheckout,
  enterCheckout,
  followPayment,
  signUpPaymentStatus,
  submitCollection,
  submitProfile,
  submitRating,
  submitSummary,
} from '@/store/mobileSignUp/wizard.requests';
import { askToLeaveOrder, leaveGateway } from '@/store/payments/finishPayment';
import { useAppDispatch, useAppSelector } from '@/store/store';

const OstraPaymentStatus = () => <PaymentStatusBody footerButtonHide />;

/** The gateway's page, and then what came of it. */
function usePaymentStep(leave: () => void): CheckoutStep {
  const dispatch = useAppDispatch();
  const position = useAppSelector(({ ostra }) => ostra.registerProfile.paymentDetails.paymentPosition);
  const status = useAppSelector(signUpPaymentStatus);
  const { isLoading, submission } = useAppSelector(({ payment }) => payment.global);
  // The result asks for the status whenever it is drawn anew.
  const [asked, setAsked] = useState(0);
  const isOpen = !status || status === 'PENDING';
  const isBusy = isLoading || submission === 'SENDING';

  function onPress() {
    if (isOpen) setAsked(asked + 1);
    return dispatch(followPayment());
  }

  if (position === paymentPositions.gateway) {
    const onBack = () => dispatch(leaveGateway());
    return { body: <OstraQuasorPaymentGateway />, button: undefined, onPress, isHomeHidden: true, onBack };
  }
  const paidButton = submission === 'UNSENT' ? 'SEND ORDER' : 'CONTINUE';
  const isDeclined = status === 'UNSUCCESSFUL';
  return {
    body: position === paymentPositions.result && <OstraPaymentStatus key={asked} />,
    button: isDeclined ? 'TRY AGAIN' : isOpen ? 'CHECK AGAIN' : paidButton,
    isInactive: isBusy,
    onPress,
    isHomeHidden: isBusy || submission === 'TAKEN' || submission === 'REFUSED',
    onHome: isDeclined ? undefined : () => dispatch(askToLeaveOrder(leave)),
  };
}

function Wizard() {
  const dispatch = useAppDispatch();
  const checkout = useAppSelector(({ ostra }) => ostra.registerProfile);
  const [entry, setEntry] = useState<'stale' | 'loading' | 'done'>('stale');

  async function load() {
    setEntry('loading');
    await dispatch(initRegisterData());
    setEntry('done');
  }
  const enter = useEffectEvent(() => {
    dispatch(enterCheckout());
    void load();
  });
  useEffect(() => {
    enter();
    return () => dispatch(closeCheckout());
  }, [dispatch]);

  const leave = () => dispatch(setCartEmptyOstra());
  const payment = usePaymentStep(() => {
    goHome();
    leave();
  });

  // The step at which an earlier checkout was left must not show: it would ask for its delivery, or its payment.
  if (entry === 'stale') return null;

  const hasProfile = checkout.registerProfile.idType !== '';
  const isProfileValid =
    checkout.registerFormValidated &&
    checkout.billAddressFormValidated &&
    checkout.postcodeFormValidated &&
    checkout.mobilenumFormValidated &&
    checkout.emailFormValidated;
  // The branches of another state take the chosen one away when they arrive.
  const hasBranch = checkout.storeAddress !== null && !checkout.isLoadingBranchList;

  return (
    <CheckoutWizard
      position={checkout.currentPosition}
      onBack={(position) => dispatch(setCurrentPositionOstra(position))}
      onLeave={leave}
      steps={{
        profile: {
          body: hasProfile ? <CustomerProfile /> : entry === 'done' && <CommonPage onPressCallApiAgain={load} />,
          button: 'CONTINUE',
          isInactive: !isProfileValid,
          onPress: () => dispatch(submitProfile()),
        },
        collection: {
          body: <DeliveryMethod />,
          button: 'PROCEED TO FINALIZE ORDER',
          isInactive: checkout.selectedDeliveryIndex === deliveryMethods.pickUp && !hasBranch,
          onPress: () => dispatch(submitCollection()),
        },
        finalize: { body: <FinalizeOrder />, button: 'SUBMIT', onPress: () => dispatch(submitSummary()) },
        payment,
        confirmation: { body: <OrderConfirmation />, button: 'SUBMIT RATING', onPress: () => dispatch(submitRating()) },
      }}
    />
  );
}

/** The checkout of a mobile sign-up. */
export const Registration = () => (
  <OrderPage isRunning={hasCart}>
    <Wizard />
  </OrderPage>
);
