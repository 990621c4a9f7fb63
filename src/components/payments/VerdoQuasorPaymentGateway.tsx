import { PaymentGatewayComponent } from '@/components/payments/PaymentGatewayComponent';
import { vemuAddress } from '@/store/payments/gatewayAddress';
import { useAppSelector } from '@/store/store';

/** The gateway's page for a mobile order. Arrow and back key are those of the screen that holds it: see `leaveGateway`. */
export function VerdoQuasorPaymentGateway() {
  const details = useAppSelector((state) => state.payment.paymentOwner.ownerCreateDetails);
  return details && <PaymentGatewayComponent paymentData={details} urlParams={vemuAddress(details)} />;
}
