import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { commonRows, PayAgain, PaymentResult } from '@/components/payments/PaymentResult';
import { useOrderResult } from '@/components/payments/useOrderResult';
import { useOwnPayment } from '@/components/payments/useOwnPayment';
import { navigate } from '@/routes/navigate';
import { type Payment, resetPaymentFlag } from '@/store/payments/global';
import { orderOf } from '@/store/payments/orders';
import { useAppDispatch, useAppSelector } from '@/store/store';

interface Props {
  /** The wizard has a button of its own, which also asks again, and sends again. */
  footerButtonHide?: boolean;
}

function Body({ payment, footerButtonHide }: Props & { payment: Payment }) {
  const dispatch = useAppDispatch();
  const { isOstra, isIRPayment, isVerdo } = payment;
  const orderNumber = useAppSelector((state) => (isOstra ? orderOf('signUp').orderNumber(state) : undefined));
  const outcome = useOrderResult(payment);
  const { result } = outcome;
  const { receipt, amount, paidAccount, date, method, reference } = commonRows(outcome.answer);
  const hasOrder = isOstra && result !== 'UNSUCCESSFUL' && result !== 'ERROR';

  function leave() {
    dispatch(resetPaymentFlag());
    if (isIRPayment && result === 'UNSUCCESSFUL') navigate('AccountDetails');
    else navigate(isOstra && result === 'SUCCESSFUL' ? 'ShareMoment' : 'Home');
  }
  const way = isIRPayment ? 'BACK TO APP' : 'BACK TO HOME';

  return (
    <PaymentResult
      {...outcome}
      askAgain={footerButtonHide ? undefined : outcome.askAgain}
      rows={[
        receipt,
        amount,
        !isOstra && paidAccount,
        date,
        method,
        !isOstra && reference,
        hasOrder && { label: 'Order Number', value: orderNumber },
      ]}
      footer={!footerButtonHide && <BottomActionButton content={isOstra ? 'CONTINUE' : way} onPress={leave} />}
    >
      {!isOstra && !isIRPayment && !isVerdo && <PayAgain result={result} />}
    </PaymentResult>
  );
}

/** How the payment of a new mobile customer's order went: a step of the sign-up. */
export function PaymentStatusBody(props: Props) {
  const payment = useOwnPayment();
  return payment && <Body key={payment.transId} payment={payment} {...props} />;
}
