import type { AccountCard } from '@/store/accounts/accountUtils';
import {
  bulkRequestNonOwnerCreatedetailsVemu,
  requestNonOwnerCreatedetailsVemu,
} from '@/store/payments/paymentNonOwner.requests';
import {
  bulkRequestOwnerCreatedetailsVemu,
  requestOwnerCreatedetailsVemu,
} from '@/store/payments/paymentOwner.requests';
import type { Bill } from '@/store/payments/startPayment';
import type { AppThunk } from '@/store/store';
import { dialogBoxList, internetConnectionCheck } from '@/store/ui/dialogBoxList';

// How accounts of the customer's list are paid. All go through Vemu, whatever their billing system.

/** Starts a payment when the phone is online, and after a yes where there is a question. */
export function confirmPayment(question: ReturnType<typeof questionBefore>, start: () => void): void {
  const startOnline = () => void internetConnectionCheck(start);
  if (question) dialogBoxList(question, startOnline);
  else startOnline();
}

export const askIfTerminated = ({ status }: AccountCard) =>
  status === 'Terminated' ? ('PAY_DISCLAIMER_POP_UP_ACCOUNT_CONFIRMATION' as const) : undefined;

/** What the Pay screen asks before it pays an account that may need no payment. */
export function questionBefore(account: AccountCard) {
  const { isNonOwnerAccount, SystemName, invoiceProfileIntegration: invoice } = account;
  const hasAutopay = !isNonOwnerAccount && SystemName === 'QUASOR' && Boolean(invoice?.AutopayTokenID);
  return askIfTerminated(account) ?? (hasAutopay ? ('PAY_AUTOPAY_ACCOUNT_CONFIRMATION' as const) : undefined);
}

export const payAccount =
  (bill: Bill, isNonOwnerAccount: boolean): AppThunk =>
  (dispatch, getState) => {
    const { billingAccountNo, amount } = bill;
    const email = getState().persist.profile.email ?? '';
    if (isNonOwnerAccount) void dispatch(requestNonOwnerCreatedetailsVemu({ billingAccountNo, amount, email }));
    else void dispatch(requestOwnerCreatedetailsVemu(bill));
  };

/** Whoever owns any account pays as an owner, even when all that they chose are linked. */
export const paySeveralAccounts =
  (bills: Bill[]): AppThunk =>
  (dispatch, getState) => {
    const { cacheState, profile } = getState().persist;
    if (cacheState.accounts.list_of_accounts.some(({ isNonOwnerAccount }) => !isNonOwnerAccount)) {
      void dispatch(bulkRequestOwnerCreatedetailsVemu(bills));
    } else {
      const unnumbered = bills.map((bill) => ({ ...bill, billNo: '' }));
      void dispatch(bulkRequestNonOwnerCreatedetailsVemu({ bills: unnumbered, email: profile.email ?? '' }));
    }
  };
