import type { EventId } from '@/config/analytics/events';
import { IPAY88_SYSTEM } from '@/config/payments/payments';
import type { Failure } from '@/services/answers';
import { paymentApi } from '@/services/api/paymentApi';
import { noAnswer } from '@/services/exchange';
import type { PaymentStatus } from '@/services/types/payments';
import { logEvent } from '@/store/analytics/firebase.requests';
import {
  getPaymentStatusFailed,
  getPaymentStatusStarted,
  getPaymentStatusSuccess,
  type Payment,
  resetPaymentStatus,
} from '@/store/payments/global';
import { settlePayment } from '@/store/payments/opened.requests';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';

type Ask = (id: string, idValue?: string | null) => Promise<PaymentStatus | undefined>;

const queries = {
  vemu: (id) => paymentApi.getPaymentStatusVemu({ MERCHANT_TRANID: id }),
  ipay88: (id) => paymentApi.getPaymentStatusIpay88({ UNIQUE_TRX_ID: id }),
  order: (id, ID_VALUE) => paymentApi.getPaymentStatusOstra({ MERCHANT_TRANID: id, ID_VALUE }),
  deviceAddOn: (id, ID_VALUE) => paymentApi.getDeviceAddOnPaymentStatus({ MERCHANT_TRANID: id, ID_VALUE }),
  guestVemu: (id) => paymentApi.getGuestPaymentStatusVemu({ MERCHANT_TRANID: id }),
  guestIpay88: (id) => paymentApi.getGuestPaymentStatusIpay88({ UNIQUE_TRX_ID: id }),
} satisfies Record<string, Ask>;

type QueryKind = keyof typeof queries;

const outcomeEvents = {
  guest: { SUCCESSFUL: 'PN28', UNSUCCESSFUL: 'PN30', other: 'PN29' },
  roaming: { SUCCESSFUL: 'PN17', UNSUCCESSFUL: 'PN19', other: 'PN18' },
  owner: { SUCCESSFUL: 'PN12', UNSUCCESSFUL: 'PN14', other: 'PN13' },
} satisfies Record<string, Record<string, EventId<never>>>;

function payerOf(query: QueryKind, { kind }: Payment): keyof typeof outcomeEvents {
  if (query === 'guestVemu' || query === 'guestIpay88') return 'guest';
  return kind === 'deposit' ? 'roaming' : 'owner';
}

const api1 = 'getVemuPaymentStatus';

const isUnanswered = (failure?: Failure) => failure?.message === noAnswer.message;

const askStatus = request({
  start: getPaymentStatusStarted,
  send: ({ kind, id, idValue }: { kind: QueryKind; id: string; idValue?: string | null }) => queries[kind](id, idValue),
  // What names no status is no result yet.
  test: () => true,
  done: (answer) => getPaymentStatusSuccess(answer),
  failed: (failure) => getPaymentStatusFailed(isUnanswered(failure) ? 'EMPTY RESPONSE FROM API' : failure),
  event: (_, failure) => ({ done: 'PN07', failed: isUnanswered(failure) ? undefined : 'PN08', api1 }),
  about: ({ payment }) => payment.global.transId,
});

/** Asks the back end how a payment stands. Resolves to nothing when that can't be had. */
const queryStatus =
  (kind: QueryKind, id: string): AppThunk<Promise<PaymentStatus | undefined>> =>
  async (dispatch, getState) => {
    const { payment, persist } = getState();
    const outcome = await dispatch(askStatus({ kind, id, idValue: persist.profile.idValue }));
    if (!outcome.ok) return undefined;
    const { status, payment_method } = outcome.answer;
    if (status === 'UNSUCCESSFUL') dispatch(settlePayment(id));
    if (typeof payment_method === 'string') {
      logEvent(payment_method.includes('Credit Card (MYR)') ? 'PN11' : 'PN10');
      const events = outcomeEvents[payerOf(kind, payment.global)];
      logEvent(events[status === 'SUCCESSFUL' || status === 'UNSUCCESSFUL' ? status : 'other']);
    } else {
      dispatch(getPaymentStatusFailed('The answer names no payment method'));
      logEvent('PN08', { api1 });
    }
    return outcome.answer;
  };

const getPaymentStatusVemu = (id: string, isSignUp = false) => queryStatus(isSignUp ? 'order' : 'vemu', id);
const getPaymentStatusIpay88 = (id: string) => queryStatus('ipay88', id);
const getGuestPaymentStatusVemu = (id: string) => queryStatus('guestVemu', id);
const getGuestPaymentStatusIpay88 = (id: string) => queryStatus('guestIpay88', id);

const queryVerdoStatus =
  (id: string, isDeviceAddOn: boolean): ReturnType<typeof queryStatus> =>
  (dispatch) => {
    dispatch(resetPaymentStatus());
    return dispatch(queryStatus(isDeviceAddOn ? 'deviceAddOn' : 'order', id));
  };

/** Whether the order of an existing customer has been paid; null when that can't be had. */
export const get5gPaymentStatus =
  (id: string, isDeviceAddOn = false): AppThunk<Promise<boolean | null>> =>
  async (dispatch) => {
    const answer = await dispatch(queryVerdoStatus(id, isDeviceAddOn));
    return answer ? answer.status === 'SUCCESSFUL' : null;
  };

/** Asks for the status of a payment where it is to be had: that depends on its gateway, its payer and what it is for. */
export const getStatusOf =
  ({ transId, systemName, kind }: Pick<Payment, 'transId' | 'systemName' | 'kind'>): ReturnType<typeof queryStatus> =>
  async (dispatch, getState) => {
    if (!transId) return undefined;
    const isGuest = !getState().persist.profile.token;
    if (systemName === IPAY88_SYSTEM) {
      return dispatch(isGuest ? getGuestPaymentStatusIpay88(transId) : getPaymentStatusIpay88(transId));
    }
    if (isGuest) return dispatch(getGuestPaymentStatusVemu(transId));
    if (kind === 'bills' || kind === 'deposit') return dispatch(getPaymentStatusVemu(transId));
    if (kind === 'signUp') return dispatch(getPaymentStatusVemu(transId, true));
    return dispatch(queryVerdoStatus(transId, kind === 'deviceAddOn'));
  };
