import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';

import { type Payment, paymentResumed } from '@/store/payments/global';
import { isForNoOrder } from '@/store/payments/orders';
import { useAppDispatch, useAppSelector } from '@/store/store';

/**
 * A link or a message can open the Pay screen over an order that is being paid. When the customer is back, the order's
 * payment is the one in progress again: else its money would end on the bill's receipt, and the order never be sent.
 */
export function useKeptOrderPayment(): void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const stored = useAppSelector((state) => state.payment.global);
  const kept = useRef<Payment>(undefined);

  useEffect(() => {
    if (!stored.transId) kept.current = undefined;
    else if (!isForNoOrder(stored)) kept.current = stored;
  }, [stored]);

  const resume = useEffectEvent(() => {
    const own = kept.current;
    if (own && isForNoOrder(stored) && stored.transId !== own.transId) dispatch(paymentResumed(own));
  });
  // Listens before the gateway's page does, which may have ended meanwhile and says so on focus.
  useLayoutEffect(() => navigation.addListener('focus', () => resume()), [navigation]);
}
