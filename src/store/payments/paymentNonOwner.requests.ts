import { returnAddress } from '@/config/payments/payments';
import { navigate } from '@/routes/navigate';
import { type CapitalAnswer, listOf, refusalOf } from '@/services/answers';
import { paymentApi } from '@/services/api/paymentApi';
import type { CreateDetailsRequest } from '@/services/types/payments';
import type { AccountListEntry } from '@/store/accounts/accountUtils';
import { logEvent } from '@/store/analytics/firebase.requests';
import { single } from '@/store/guards';
import { openGateway } from '@/store/payments/opened.requests';
import { requestGuestCreatedetailsVemu } from '@/store/payments/paymentGuest.requests';
import {
  nonOwnerIpay88,
  nonOwnerVemu,
  type PayForAnyoneEntry,
  paymentHistory,
  verification,
} from '@/store/payments/paymentNonOwner';
import {
  type Bill,
  billEvents,
  ipay88,
  ipay88Body,
  type PayeeBill,
  startPayment,
  toBilling,
  vemu,
} from '@/store/payments/startPayment';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

const throughVemu = {
  ...nonOwnerVemu,
  gateway: vemu,
  send: paymentApi.requestNonOwnerCreatedetailsVemu,
  success: () => nonOwnerVemu.success(),
  event: billEvents,
};

const vemuBody = (bills: (Bill | PayeeBill)[], payerEmail: string): CreateDetailsRequest => ({
  paymentMethod: '1',
  isMobile: false,
  URL: returnAddress,
  payerEmail,
  billings: bills.map(toBilling),
});

/** Pays somebody else's account. Only one of the customer's list leads straight to the gateway: others are confirmed first. */
export const requestNonOwnerCreatedetailsVemu = startPayment({
  ...throughVemu,
  body: (bill: PayeeBill) => vemuBody([bill], bill.email),
  next:
    ({ billings: [paid] }) =>
    (dispatch, getState) => {
      const { list_of_accounts } = getState().persist.cacheState.accounts;
      // It may go by the number of its bill.
      const isPayee = ({ AccountNumber, latestBilling }: AccountListEntry) =>
        paid && [AccountNumber, latestBilling?.AccountNo].includes(paid.billingAccountNo);
      if (list_of_accounts.some(isPayee)) dispatch(openGateway(vemu.route));
    },
});

/** Pays several linked accounts at once. */
export const bulkRequestNonOwnerCreatedetailsVemu = startPayment({
  ...throughVemu,
  body: ({ bills, email }: { bills: Bill[]; email: string }) => vemuBody(bills, email),
});

export const requestNonOwnerCreatedetailsIpay88 = startPayment({
  ...nonOwnerIpay88,
  gateway: ipay88,
  body: (bill: PayeeBill) => ipay88Body(bill, bill.email),
  send: paymentApi.requestNonOwnerCreatedetailsIpay88,
  success: () => nonOwnerIpay88.success(),
});

/** Checks what a payer has typed, and lets them confirm it. An account exists when a payment can be created for it. */
export const getNonOwnerAccountVarification = single(
  (entry: PayForAnyoneEntry): AppThunk<Promise<void>> =>
    async (dispatch, getState) => {
      const api1 = 'getNonOwnerAccountVerification';
      const start = getState().persist.profile.token ? requestNonOwnerCreatedetailsVemu : requestGuestCreatedetailsVemu;
      dispatch(verification.started());
      dispatch(verification.success({ ...entry }));
      const outcome = await dispatch(
        start({ billingAccountNo: entry.BillingAccountNo, amount: entry.AmountToBePaid, email: entry.Email }),
      );
      if (outcome.ok) {
        navigate('PayNonOwnerVerificationScreen');
        logEvent('PN21', { api1 });
      } else if (outcome.failure) {
        // Without an answer nothing speaks against the number.
        const isRefused = Boolean(outcome.failure.status ?? outcome.failure.data);
        dialogBoxList(isRefused ? 'PFA_INVALID_ACCOUNT' : 'NO_INTERNET_CONNECTION');
        dispatch(verification.failed(outcome.failure));
        if (isRefused) logEvent('PN23', { api1 });
      }
    },
);

/** What the signed-in customer has paid for others. */
export const getNonOwnerAccountPaymentHistory = request({
  start: paymentHistory.started,
  send: () => paymentApi.getNonOwnerAccountPaymentHistory(),
  test: ({ Status }) => Status?.Type === 'OK',
  done: ({ Response }) => paymentHistory.success(listOf(Response)),
  failed: (failure) =>
    refusalOf<CapitalAnswer>(failure)?.Status ? paymentHistory.refused('tibco failed') : paymentHistory.failed(failure),
});
