import { usePaymentResult } from '@/components/payments/usePaymentResult';
import type { ResultName } from '@/config/payments/payments';
import { useIsSignedIn } from '@/store/identity/useIsSignedIn';
import { submitPaidOrder } from '@/store/payments/finishPayment';
import type { Payment } from '@/store/payments/global';
import { useAppDispatch, useAppSelector } from '@/store/store';

function shownFor(result: ResultName, submission: Payment['submission']): ResultName {
  if (submission === 'UNSENT') return 'UNSENT_ORDER';
  if (submission === 'REFUSED') return 'FAILSUBMIT';
  return result === 'PENDING' || result === 'UNKNOWN' ? 'UNPAID_ORDER' : result;
}

/** How the payment of an order went, and what became of the order. One that is paid goes out at once. */
export function useOrderResult(payment: Payment) {
  const dispatch = useAppDispatch();
  const isSignedIn = useIsSignedIn();
  const submission = useAppSelector((state) => state.payment.global.submission);
  const submit = () => dispatch(submitPaidOrder(payment.transId));
  const outcome = usePaymentResult(payment, isSignedIn ? submit : undefined);
  return { ...outcome, isSettling: submission === 'SENDING', result: shownFor(outcome.result, submission) };
}
