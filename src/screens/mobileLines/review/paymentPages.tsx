import { OrderPage } from '@/components/mobileLines/OrderPage';
import { Header } from '@/components/page/Header';
import { VerdoQuasorPaymentGateway } from '@/components/payments/VerdoQuasorPaymentGateway';
import { VerdoPaymentStatus } from '@/screens/payments/result/VerdoPaymentStatus';
import { type RootState, useAppSelector } from '@/store/store';

const isOrderPayment = ({ payment: { global } }: RootState) =>
  Boolean(global.transId) && (global.isVerdoCop || global.isVerdoAddSupp);

/** The gateway's page, for a change of plan or for added lines. */
export const VerdoPaymentContainer = () => (
  <OrderPage isRunning={isOrderPayment}>
    <VerdoQuasorPaymentGateway />
  </OrderPage>
);

/** Where the gateway leads back to. */
export function VerdoReceiptContainer() {
  const transactionId = useAppSelector(({ verdo }) => verdo.verdo.transactionId);
  return (
    <OrderPage isRunning={isOrderPayment}>
      <Header hideIcon caption="Receipt" onShare={transactionId ?? undefined} />
      <VerdoPaymentStatus />
    </OrderPage>
  );
}
