import { OrderPage } from '@/components/mobileLines/OrderPage';
import { Header } from '@/components/page/Header';
import { VerdoQuasorPaymentGateway } from '@/components/payments/VerdoQuasorPaymentGateway';
import { useBackKey } from '@/routes/backKey';
import { useWayOut } from '@/routes/wayOut';
import { endOrder, VerdoPaymentStatus } from '@/screens/payments/result/VerdoPaymentStatus';
import { leaveGateway } from '@/store/payments/finishPayment';
import { type RootState, useAppDispatch, useAppSelector } from '@/store/store';

const isOrderPayment = ({ payment: { global } }: RootState) =>
  global.kind === 'changeOfPlan' || global.kind === 'supplementaryLines';

/** The gateway's page, for a change of plan or for added lines. */
export function VerdoPaymentContainer() {
  const dispatch = useAppDispatch();
  const hasPayment = useAppSelector(isOrderPayment);
  useBackKey(() => dispatch(leaveGateway()), hasPayment);
  // What is held for the order stays so: it may be paid.
  useWayOut({ leave: () => dispatch(endOrder()) }, hasPayment);
  return (
    <OrderPage isRunning={isOrderPayment}>
      <Header isSolid caption="Payment Gateway" />
      <VerdoQuasorPaymentGateway />
    </OrderPage>
  );
}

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
