import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { commonRows, PayAgain, PaymentResult } from '@/components/payments/PaymentResult';
import { useOrderResult } from '@/components/payments/useOrderResult';
import { useOwnPayment } from '@/components/payments/useOwnPayment';
import { navigate } from '@/routes/navigate';
import type { Payment } from '@/store/payments/global';
import { orderOf } from '@/store/payments/orders';
import { useAppSelector } from '@/store/store';

interface Props {
  /** The wizard has a button of its own, which also asks again, and sends again. */
  footerButtonHide?: boolean;
}

function Body({ payment, footerButtonHide }: Props & { payment: Payment }) {
  const { kind } = payment;
  const isSignUp = kind === 'signUp';
  const isDeposit = kind === 'deposit';
  const orderNumber = useAppSelector((state) => (isSignUp ? orderOf('signUp').orderNumber(state) : undefined));
  const outcome = useOrderResult(payment);
  const { result } = outcome;
  const { receipt, amount, paidAccount, date, method, reference } = commonRows(outcome.answer);
  const hasOrder = isSignUp && result !== 'UNSUCCESSFUL' && result !== 'ERROR';

  function leave() {
    if (isDeposit && result === 'UNSUCCESSFUL') navigate('AccountDetails');
    else navigate(isSignUp && result === 'SUCCESSFUL' ? 'ShareMoment' : 'Home');
  }
  const way = isDeposit ? 'BACK TO APP' : 'BACK TO HOME';

  return (
    <PaymentResult
      {...outcome}
      askAgain={footerButtonHide ? undefined : outcome.askAgain}
      rows={[
        receipt,
        amount,
        !isSignUp && paidAccount,
        date,
        method,
        !isSignUp && reference,
        hasOrder && { label: 'Order Number', value: orderNumber },
      ]}
      footer={!footerButtonHide && <BottomActionButton content={isSignUp ? 'CONTINUE' : way} onPress={leave} />}
    >
      {!isSignUp && !isDeposit && kind !== 'deviceAddOn' && <PayAgain result={result} />}
    </PaymentResult>
  );
}

/** How the payment of a new mobile customer's order went: a step of the sign-up. */
export function PaymentStatusBody(props: Props) {
  const payment = useOwnPayment();
  return payment && <Body key={payment.transId} payment={payment} {...props} />;
}
