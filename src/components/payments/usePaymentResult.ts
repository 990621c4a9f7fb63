import { useEffect, useEffectEvent, useState } from 'react';

import type { ResultName } from '@/config/payments';
import type { PaymentStatus } from '@/services/types/payments';
import type { Payment } from '@/store/payments/global';
import { getStatusOf } from '@/store/payments/global.requests';
import { useAppDispatch } from '@/store/store';

/** Money that the back end has, or waits for, counts for more than a page that broke. */
function resultOf({ status }: PaymentStatus, { webViewError }: Payment): ResultName {
  if (status === 'SUCCESSFUL' || status === 'PENDING') return status;
  if (webViewError) return 'ERROR';
  return status === 'UNSUCCESSFUL' ? status : 'UNKNOWN';
}

/**
 * Asks once how a payment went, and keeps that answer: what the store holds may be an earlier payment's, or be emptied
 * for the next. `onPaid` is what has to follow the money; `isSettling` lasts until that is done.
 */
export function usePaymentResult(payment: Payment, onPaid?: () => Promise<unknown>) {
  const dispatch = useAppDispatch();
  const [answer, setAnswer] = useState<PaymentStatus>();
  const [isSettling, setIsSettling] = useState(false);

  const ask = useEffectEvent(async () => {
    const answered = (await dispatch(getStatusOf(payment))) ?? {};
    setAnswer(answered);
    if (answered.status !== 'SUCCESSFUL' || !onPaid) return;
    setIsSettling(true);
    await onPaid();
    setIsSettling(false);
  });
  useEffect(() => void ask(), []);

  return { isAsking: !answer, isSettling, answer: answer ?? {}, result: resultOf(answer ?? {}, payment) };
}
