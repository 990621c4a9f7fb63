import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { commonRows, NextStep, PaymentResult } from '@/components/payments/PaymentResult';
import { useOrderResult } from '@/components/payments/useOrderResult';
import { useOwnPayment } from '@/components/payments/useOwnPayment';
import { useBackKey } from '@/routes/backKey';
import { goHome } from '@/routes/navigate';
import { useWayOut } from '@/routes/wayOut';
import { askToLeaveOrder, sendAgain } from '@/store/payments/finishPayment';
import type { Payment } from '@/store/payments/global';
import { type OrderKind, orderKindOf, orderOf } from '@/store/payments/orders';
import { type AppThunk, useAppDispatch, useAppSelector } from '@/store/store';

type Kind = Exclude<OrderKind, 'signUp'>;

/** Gives up the order of the payment in progress, if its wizard does not do that itself. */
export const endOrder =
  (status?: string): AppThunk =>
  (dispatch, getState) => {
    const { kind } = getState().payment.global;
    if (kind !== 'changeOfPlan' && kind !== 'supplementaryLines') return;
    if (status === 'UNSUCCESSFUL') dispatch(orderOf(kind).release());
    dispatch(orderOf(kind).reset());
  };

interface Props {
  footerButtonHide?: boolean;
}

function Status({ payment, kind, footerButtonHide }: Props & { payment: Payment; kind: Kind }) {
  const dispatch = useAppDispatch();
  const order = orderOf(kind);
  const orderNumber = useAppSelector(order.orderNumber);
  const { isAsking, isSettling, answer, result, askAgain } = useOrderResult(payment);

  // The wizard of a device has a button of its own to leave by.
  const isWizard = kind === 'deviceAddOn';
  const end = () => dispatch(endOrder(answer.status));
  const leave = isWizard
    ? undefined
    : () =>
        dispatch(
          askToLeaveOrder(() => {
            goHome();
            end();
          }),
        );
  // Behind this page lies the gateway's, which has ended and lets nobody out.
  useBackKey(isAsking || isSettling ? undefined : leave, !isWizard);
  useWayOut({ leave: end }, !isWizard);

  const { receipt, amount, paidAccount, date, method } = commonRows(answer);
  return (
    <PaymentResult
      isAsking={isAsking}
      isSettling={isSettling}
      answer={answer}
      askAgain={askAgain}
      result={result}
      rows={[
        { label: 'Account No.', value: answer.accountDetails?.[0]?.account },
        receipt,
        amount,
        !isWizard && paidAccount,
        date,
        method,
        { label: 'Order Number', value: orderNumber },
      ]}
      footer={leave && !footerButtonHide && <BottomActionButton content="BACK TO HOME" onPress={leave} />}
    >
      {result === 'UNSUCCESSFUL' && <NextStep label="Try Again" onPress={() => void dispatch(order.tryAgain())} />}
      {result === 'UNSENT_ORDER' && (
        <NextStep label="Send Order" onPress={() => void dispatch(sendAgain(payment.transId))} />
      )}
    </PaymentResult>
  );
}

/** How the payment of an existing customer's mobile order went. A paid change of plan, or paid lines, are submitted. */
export function VerdoPaymentStatus(props: Props) {
  const payment = useOwnPayment();
  const kind = payment && orderKindOf(payment);
  if (!kind || kind === 'signUp') return null;
  return <Status key={payment.transId} payment={payment} kind={kind} {...props} />;
}
