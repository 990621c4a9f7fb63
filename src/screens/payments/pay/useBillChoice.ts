import { useMemo, useState } from 'react';

import { type AccountListEntry, addItemPayment, paymentData } from '@/store/accounts/accountUtils';
import { paymentValidator } from '@/utils/validators';

export type PayableAccount = ReturnType<typeof addItemPayment>[number];

export interface BillChoice {
  account: PayableAccount;
  /** With two decimals. */
  amount: string;
  isChosen: boolean;
  isValid: boolean;
}

/** A closed account may stand in the list once for each of its owner's customer accounts. It is paid once. */
const isFirstOfItsNumber = ({ AccountNumber }: AccountListEntry, place: number, all: AccountListEntry[]) =>
  all.findIndex((other) => other.AccountNumber === AccountNumber) === place;

/**
 * Which accounts the customer pays, and how much of each: at first the first one, and always what the list calls due
 * unless she has typed another amount. Choices and typed amounts are held by account number, because the list may arrive
 * late, or in another order.
 */
export function useBillChoice(entries: AccountListEntry[]) {
  const accounts = useMemo(() => addItemPayment(entries.filter(isFirstOfItsNumber)), [entries]);
  const [typed, setTyped] = useState<Record<string, string>>({});
  const [chosen, setChosen] = useState<Record<string, boolean>>();

  const [first] = accounts;
  if (first && !chosen) setChosen({ [first.AccountNumber]: true });

  return {
    choices: accounts.map((account): BillChoice => {
      const due = paymentData.validateAmount(account);
      const amount = typed[account.AccountNumber] ?? due;
      const isValid = paymentValidator.validAmount(amount, due);
      return { account, amount, isValid, isChosen: Boolean(chosen?.[account.AccountNumber]) };
    }),
    toggle: (number: string) => setChosen((before) => ({ ...before, [number]: !before?.[number] })),
    enter: (number: string, text: string) =>
      setTyped((before) => ({ ...before, [number]: paymentValidator.getFormattedAmount(text) })),
  };
}
