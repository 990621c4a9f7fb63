import { useEffect, useState } from 'react';

import type { AccountCard } from '@/store/accounts/accountUtils';
import { getYearlyBillingSummary, setCurrentTabroData } from '@/store/bills/tabro.requests';
import { statementOf } from '@/store/bills/tabroCache';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Loads the latest statement and the annual ones of the account in view. Never gives those of another account. */
export function useStatements(account: Partial<AccountCard> = {}) {
  const { id, billingAccountNumber: number, EncryptedAccountNumber, SystemName: systemName } = account;
  const { latestBillingDate = null, isNonOwnerAccount = false } = account;
  const dispatch = useAppDispatch();
  const statement = useAppSelector((state) => statementOf(state.persist.tabro.tabroData, id));
  const billingSummary = useAppSelector((state) => state.tabro.billingSummary);
  // The slice's own flag falls with the first year that fails, and whenever a statement is made current.
  const [loadedNumber, setLoadedNumber] = useState<string>();

  useEffect(() => {
    if (!number || !systemName) return;
    let isInView = true;
    const query = { billingAccountNo: EncryptedAccountNumber, systemName };
    void dispatch(getYearlyBillingSummary(query, number)).then(() => isInView && setLoadedNumber(number));
    return () => {
      isInView = false;
      setLoadedNumber(undefined);
    };
  }, [dispatch, number, EncryptedAccountNumber, systemName]);

  // An account that was opened while the bills were loading learns its bill date only now.
  useEffect(() => {
    if (id) void dispatch(setCurrentTabroData({ id, EncryptedAccountNumber, latestBillingDate, isNonOwnerAccount }));
  }, [dispatch, id, EncryptedAccountNumber, latestBillingDate, isNonOwnerAccount]);

  const years = billingSummary.filter(({ accountNumber }) => accountNumber === number);
  return { statement, annual: { years, isLoading: loadedNumber !== number } };
}
