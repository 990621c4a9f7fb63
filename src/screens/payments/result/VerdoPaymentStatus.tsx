import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { commonRows, NextStep, PaymentResult } from '@/components/payments/PaymentResult';
import { useOwnPayment } from '@/components/payments/useOwnPayment';
import { usePaymentResult } from '@/components/payments/usePaymentResult';
import type { ResultName } from '@/config/payments/payments';
import { useBackKey } from '@/routes/backKey';
import { navigate } from '@/routes/navigate';
import { useIsSignedIn } from '@/store/identity/useIsSignedIn';
import { submitPaidOrder } from '@/store/payments/finishPayment';
import { type Payment, resetVerdoPaymentFlag } from '@/store/payments/global';
import { type OrderKind, orderKindOf, orderOf } from '@/store/payments/orders';
import { type AppThunk, useAppDispatch, useAppSelector } from '@/store/store';

type Kind = Exclude<OrderKind, 'signUp'>;

const endOrder =
  (kind: Exclude<Kind, 'deviceAddOn'>, status?: string): AppThunk =>
  (dispatch, getState) => {
    if (kind === 'changeOfPlan' && status === 'UNSUCCESSFUL' && orderOf(kind).holdsDevice(getState())) {
      dispatch(orderOf(kind).unlockDevice());
    }
    dispatch(orderOf(kind).reset());
    dispatch(resetVerdoPaymentFlag());
    navigate('Home');
  };

function shownFor(result: ResultName, hasFailed: boolean): ResultName {
  if (result === 'SUCCESSFUL' && hasFailed) return 'FAILSUBMIT';
  return result === 'UNKNOWN' ? 'UNKNOWN_ORDER' : result;
}

interface Props {
  footerButtonHide?: boolean;
}

function Status({ payment, kind, footerButtonHide }: Props & { payment: Payment; kind: Kind }) {
  const dispatch = useAppDispatch();
  const order = orderOf(kind);
  const orderNumber = useAppSelector(order.orderNumber);
  const hasSubmitError = useAppSelector(order.hasSubmitError);
  const submission = useAppSelector((state) => state.payment.global.submission);
  const isSignedIn = useIsSignedIn();

  // The wizard of a device add-on completes its order, and leads on, by itself.
  const isWizard = kind === 'deviceAddOn';
  const submit = isWizard || !isSignedIn ? undefined : () => dispatch(submitPaidOrder(payment, orderOf(kind)));
  const { isAsking, answer, result, askAgain } = usePaymentResult(payment, submit);
  const isSettling = submission === 'SENDING';
  const leave = isWizard ? undefined : () => dispatch(endOrder(kind, answer.status));
  // Behind this page lies the gateway's, which has ended and lets nobody out.
  useBackKey(isAsking || isSettling ? undefined : leave, !isWizard);

  const { receipt, amount, paidAccount, date, method } = commonRows(answer);
  return (
    <PaymentResult
      isAsking={isAsking}
      isSettling={isSettling}
      answer={answer}
      askAgain={askAgain}
      result={shownFor(result, hasSubmitError || submission === 'FAILED')}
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
