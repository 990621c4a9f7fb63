import { PaymentGatewayComponent } from '@/components/payments/PaymentGatewayComponent';
import { useBackKey } from '@/routes/backKey';
import { vemuAddress } from '@/store/payments/gatewayAddress';
import { useAppSelector } from '@/store/store';

/** The gateway's page for a mobile order, which is left only through the gateway. */
export function VerdoQuasorPaymentGateway() {
  const details = useAppSelector((state) => state.payment.paymentOwner.ownerCreateDetails);
  useBackKey(undefined, details !== null);
  return details && <PaymentGatewayComponent paymentData={details} urlParams={vemuAddress(details)} />;
}
