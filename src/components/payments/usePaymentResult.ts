import { useEffect, useEffectEvent, useState } from 'react';

import type { ResultName } from '@/config/payments/payments';
import type { PaymentStatus } from '@/services/types/payments';
import type { Payment } from '@/store/payments/global';
import { getStatusOf } from '@/store/payments/global.requests';
import { useAppDispatch } from '@/store/store';

/** A page that broke says nothing of the money: it counts only when the back end has said that there is none. */
function resultOf(answer: PaymentStatus | null | undefined, { webViewError }: Payment): ResultName {
  const status = answer?.status;
  if (status === 'UNSUCCESSFUL') return webViewError ? 'ERROR' : status;
  return status === 'SUCCESSFUL' || status === 'PENDING' ? status : 'UNKNOWN';
}

/**
 * Asks how a payment went, and keeps that answer: what the store holds may be an earlier payment's, or be emptied for
 * the next. `onPaid` is what has to follow the money; `isSettling` lasts until that is done.
 */
export function usePaymentResult(payment: Payment, onPaid?: () => Promise<unknown>) {
  const dispatch = useAppDispatch();
  /** Null when none could be had. Once its order was sent, a payment is known to be good. */
  const [answer, setAnswer] = useState<PaymentStatus | null | undefined>(
    payment.submission ? payment.paymentStatus : undefined,
  );
  const [isSettling, setIsSettling] = useState(false);

  async function ask() {
    setAnswer(undefined);
    const answered = await dispatch(getStatusOf(payment));
    setAnswer(answered ?? null);
    if (answered?.status !== 'SUCCESSFUL' || !onPaid) return;
    setIsSettling(true);
    await onPaid();
    setIsSettling(false);
  }
  const askAtFirst = useEffectEvent(() => {
    if (answer === undefined) void ask();
  });
  useEffect(() => askAtFirst(), []);

  const result = resultOf(answer, payment);
  const isForBill = payment.kind === 'bills';
  return {
    isAsking: answer === undefined,
    isSettling,
    answer: answer ?? {},
    result,
    // A bill that is pending can be paid again, and shows in the end on the account.
    askAgain: result === 'UNKNOWN' || (result === 'PENDING' && !isForBill) ? () => void ask() : undefined,
  };
}
