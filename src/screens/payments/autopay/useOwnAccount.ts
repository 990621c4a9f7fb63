import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { navigate } from '@/routes/navigate';
import type { AccountCard } from '@/store/accounts/accountUtils';
import { useAppSelector } from '@/store/store';

/** The open account, when it is the customer's own. A link may come without one: that leads to the Account tab. */
export function useOwnAccount(): AccountCard | undefined {
  const card = useAppSelector((state) => state.accounts.details.current_account);
  const isOwn = card.billingAccountNumber !== undefined && !card.isNonOwnerAccount;
  useFocusEffect(
    useCallback(() => {
      if (!isOwn) navigate('Account');
    }, [isOwn]),
  );
  return isOwn ? card : undefined;
}
