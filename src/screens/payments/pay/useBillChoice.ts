import { useMemo, useState } from 'react';

import { type AccountListEntry, addItemPayment, paymentData } from '@/store/accounts/accountUtils';
import { amountOf } from '@/utils/price';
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

const isDueKnown = ({ latestDueUnbilledUsage: due }: AccountListEntry) => amountOf(due.OutstandingAmount) !== undefined;

/**
 * Which accounts the customer pays, and how much of each: at first the first one, and what is due. Both are held by
 * account number, because the list may arrive late, without its amounts, or in another order. Nothing is
 * filled in from a list that `mayBeOutdated`.
 */
export function useBillChoice(entries: AccountListEntry[], mayBeOutdated: boolean) {
  const accounts = useMemo(() => addItemPayment(entries.filter(isFirstOfItsNumber)), [entries]);
  const [amounts, setAmounts] = useState<Record<string, string>>({});
  const [chosen, setChosen] = useState<Record<string, boolean>>();

  const [first] = accounts;
  if (first && !chosen) setChosen({ [first.AccountNumber]: true });
  const unfilled = accounts.filter((account) => isDueKnown(account) && !(account.AccountNumber in amounts));
  if (unfilled.length > 0 && !mayBeOutdated) {
    const due = unfilled.map((account) => [account.AccountNumber, paymentData.validateAmount(account)]);
    setAmounts({ ...amounts, ...Object.fromEntries(due) });
  }

  return {
    choices: accounts.map((account): BillChoice => {
      const amount = amounts[account.AccountNumber] ?? '0.00';
      const isValid = paymentValidator.validAmount(amount, paymentData.validateAmount(account));
      return { account, amount, isValid, isChosen: Boolean(chosen?.[account.AccountNumber]) };
    }),
    toggle: (number: string) => setChosen((before) => ({ ...before, [number]: !before?.[number] })),
    enter: (number: string, text: string) =>
      setAmounts((before) => ({ ...before, [number]: paymentValidator.getFormattedAmount(text) })),
  };
}
