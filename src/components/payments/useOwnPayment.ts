import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import type { Payment } from '@/store/payments/global';
import { useAppSelector } from '@/store/store';

/**
 * The payment that a page is about, as it was when the page took it up. Pages stay mounted under the next ones, where
 * another payment may be created: a page takes that up only when it is in front again, and when it is one for this page.
 */
export function useOwnPayment(isForThisPage: (payment: Payment) => boolean = () => true): Payment | undefined {
  const stored = useAppSelector((state) => state.payment.global);
  const offered = stored.transId && isForThisPage(stored) ? stored : undefined;
  const [own, setOwn] = useState(offered);
  const isFocused = useIsFocused();

  if (own && !stored.transId) setOwn(undefined);
  else if (offered && isFocused && offered.transId !== own?.transId) setOwn(offered);
  return own;
}
