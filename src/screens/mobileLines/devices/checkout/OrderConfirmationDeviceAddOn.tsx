import { useEffect, useState } from 'react';

import { LabelValue } from '@/components/base/LabelValue';
import { OrderOutcome } from '@/components/mobileLines/checkout/OrderOutcome';
import { AmountRow } from '@/components/mobileLines/checkout/review';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { deviceNameOf } from '@/screens/mobileLines/devices/checkout/rules';
import { handlePayment } from '@/store/mobileLines/checkout/payment.requests';
import { setFeedbackOrderConfirmation, setRatingOrderConfirmation } from '@/store/mobileLines/checkout/registerProfile';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { plainRinggit } from '@/utils/price';
import { isForeigner } from '@/utils/products/mobileOrder';

/** Settles the payment, if there was one, and then tells what became of the order. */
export function OrderConfirmationDeviceAddOn() {
  const dispatch = useAppDispatch();
  const { orderConfirmation, paymentDetails } = useAppSelector((state) => state.accounts.registerProfile);
  const { cart, transactionID } = useAppSelector((state) => state.accounts.deviceAddOn);
  const idType = useAppSelector((state) => state.persist.profile.idType);
  const isAsking = useAppSelector((state) => state.payment.global.isLoading);
  const { upfrontCharge, foreignerCharge, grandTotal } = paymentDetails;
  const [isSettling, setIsSettling] = useState(grandTotal > 0);

  useEffect(() => {
    void dispatch(handlePayment()).then(() => setIsSettling(false));
  }, [dispatch]);

  if (isSettling) {
    return <LoadingActivityIndicator bottomText={isAsking ? undefined : 'Hold on, this may take some time'} />;
  }
  return (
    <OrderOutcome
      confirmation={orderConfirmation}
      orderNumber={transactionID}
      lines={cart.map((line) => (
        <LabelValue key={line.serviceID} isRow label={line.serviceID}>
          {deviceNameOf(line)}
        </LabelValue>
      ))}
      amounts={
        <>
          <AmountRow label="Device Price" amount={cart[0] ? plainRinggit(cart[0].planDevicePrice) : ''} />
          <AmountRow label="Total Upfront Payment" amount={plainRinggit(upfrontCharge)} />
          {isForeigner(idType) && <AmountRow label="Deposit" amount={plainRinggit(foreignerCharge)} />}
          <AmountRow isBold label="Total Amount Paid" amount={plainRinggit(grandTotal)} />
        </>
      }
      onRating={(rating) => dispatch(setRatingOrderConfirmation(rating))}
      onFeedback={(feedback) => dispatch(setFeedbackOrderConfirmation(feedback))}
    />
  );
}
