import { createAction, createReducer } from '@reduxjs/toolkit';

import type { Payment } from '@/store/payments/global';
import type { RootState } from '@/store/store';

/** A payment whose page at the bank was opened: it may be paid, whatever has become of the app since. */
export interface OpenedPayment extends Pick<Payment, 'kind' | 'transId' | 'systemName' | 'accountNumbers'> {
  openedAt: number;
  /** Nobody for a guest. */
  customer: string | null;
  /** Of the order that waits for the money. Only the run of the app that put it together can send it. */
  orderNumber?: string | null;
}

/**
 * So long what is due may not show a payment yet: an hour until billing knows of it, as the receipt says, and another for
 * which the app keeps the list that it got before. The third is for the bank's page, which was opened first.
 */
const REFLECTED_MS = 3 * 3_600_000;

/** By then the bank has decided on any payment. */
const DECIDED_MS = 7 * 24 * 3_600_000;

/** One that was opened later than now is from before the phone's clock was put back. */
const isOpen = ({ openedAt }: OpenedPayment) => Math.abs(Date.now() - openedAt) < DECIDED_MS;

export const gatewayOpened = createAction<OpenedPayment>('payment/GATEWAY_OPENED');
/** Nothing more will come of a payment: it was declined, or its order is answered, given up or named. */
export const paymentSettled = createAction<Payment['transId']>('payment/SETTLED');

export const openedPayments = createReducer({ list: [] as OpenedPayment[] }, (on) =>
  on
    .addCase(gatewayOpened, ({ list }, { payload }) => ({
      list: [...list.filter((one) => one.transId !== payload.transId && isOpen(one)), payload],
    }))
    .addCase(paymentSettled, ({ list }, { payload }) => ({ list: list.filter(({ transId }) => transId !== payload) })),
);

/** An account goes by its own number on some pages, and by that of its bill on others. A guest has no list that tells. */
export const withOtherNames = (numbers: string[], { persist }: RootState) => [
  ...numbers,
  ...persist.cacheState.accounts.list_of_accounts.flatMap(({ AccountNumber, latestBilling }) => {
    const names = [AccountNumber, latestBilling?.AccountNo ?? AccountNumber];
    return names.some((name) => numbers.includes(name)) ? names : [];
  }),
];

/** An earlier payment for what is paid now, which the amount on the screen may not know of yet. */
export function earlierPayment(state: RootState): OpenedPayment | undefined {
  const { payment, persist } = state;
  const { kind, transId } = payment.global;
  const accountNumbers = withOtherNames(payment.global.accountNumbers, state);
  // A bill that fails to come anew stays for days. What is no bill has an amount of its own.
  const bills = kind === 'bills' ? persist.cacheState.accounts.list_of_accounts : [];
  const knownAt = (number: string) =>
    Math.min(Date.now(), bills.find(({ AccountNumber }) => AccountNumber === number)?.billedAt ?? Infinity);
  return persist.openedPayments.list.findLast(
    (one) =>
      one.transId !== transId &&
      one.kind === kind &&
      isOpen(one) &&
      one.accountNumbers.some(
        (number) => accountNumbers.includes(number) && knownAt(number) < one.openedAt + REFLECTED_MS,
      ),
  );
}

/** The customer's last order of this kind of which nobody knows yet whether it is paid. */
export const earlierOrder = ({ persist }: RootState, kind: Payment['kind']) =>
  persist.openedPayments.list.findLast(
    (one) => one.kind === kind && one.customer === persist.profile.id && isOpen(one),
  );

/**
 * The customer's orders whose payment outlived the run of the app that would have sent them. None once something is paid
 * in this run: how another payment stands would be taken for that one's status.
 */
export const lostOrders = ({ payment, persist }: RootState) =>
  persist.openedPayments.list.filter(
    (one) => one.orderNumber && isOpen(one) && one.customer === persist.profile.id && !payment.global.transId,
  );
