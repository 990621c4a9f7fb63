/*
 * Checks the start of payments against a simulated gateway, from the request body to the payment
 * kept in the store and the events told to analytics. Each test begins with a fresh store,
 * dispatches real thunks and then looks at the recorded requests and the state. Later tests cover
 * what must not leak from one payment into another, failed starts, and the check and history of
 * payments for others. Answers planned or held on the gateway have to be set up before the
 * dispatch that meets them.
 */
import { endpoints } from '@/config/backEnd/endpoints';
import { returnAddress } from '@/config/payments/payments';
import { told } from '@/platform/vendors/outsideServices';
import { setPaymentWebViewError } from '@/store/payments/global';
import { get5gPaymentStatus, getStatusOf } from '@/store/payments/global.requests';
import { requestGuestCreatedetailsIpay88, requestGuestCreatedetailsVemu } from '@/store/payments/paymentGuest.requests';
import {
  bulkRequestNonOwnerCreatedetailsVemu,
  getNonOwnerAccountPaymentHistory,
  getNonOwnerAccountVarification,
  requestNonOwnerCreatedetailsIpay88,
} from '@/store/payments/paymentNonOwner.requests';
import { requestOwnerCreatedetailsIpay88, requestOwnerCreatedetailsVemu } from '@/store/payments/paymentOwner.requests';
import { type AppThunk, store } from '@/store/store';
import { freshStore } from '@/testing/openScreen';
import { endPayment } from '@/testing/payment';
import { dialog } from '@/testing/shown';

const bill = { billNo: 'B7', billingAccountNo: '1000100001', amount: '12.50' };
/**
 * The three decimals show that the amount is sent as it was given, without rounding.
 */
const payee = { billingAccountNo: '1000100012', amount: '1.999', email: 'payer@example.com' };
/**
 * The same payee in the field names that `getNonOwnerAccountVarification` takes.
 */
const entry = { BillingAccountNo: '1000100012', AmountToBePaid: '20', Email: 'payer@example.com' };
/**
 * `toBilling` adds these two to every account.
 */
const taxes = { priceBeforeTax: '', taxAmount: '' };
const own = { billings: [{ ...bill, ...taxes }] };
/**
 * An account of somebody else has no known bill, so its number goes out as an empty text.
 */
const others = {
  payerEmail: payee.email,
  billings: [{ billNo: '', billingAccountNo: '1000100012', amount: '1.999', ...taxes }],
};
/**
 * What `ipay88Body` sends beyond the common fields.
 */
const byCard = { paymentMethod: '2', source: 'VIREVOR-ODA', systemName: 'ZAZIDU' };

/**
 * Reads the store anew at each call, so it has to be called again after a dispatch.
 */
const payment = () => store.getState().payment.global;
/**
 * Calls without an `event_label` become an empty list, which `flatMap` drops.
 */
const labels = () => told.flatMap(({ values }) => (values[1] as { event_label?: string })?.event_label ?? []);

type Key = keyof typeof endpoints;

// Columns: the endpoint that creates the payment, the thunk, what its body has beyond the common
// fields, the endpoint asked for the result, and the label logged for a success. The thunks are
// made with the table but run only when dispatched, after the store has been refreshed.
test.each<[Key, AppThunk<unknown>, object, Key, string]>([
  [
    'requestOwnerCreatedetailsVemu',
    requestOwnerCreatedetailsVemu(bill),
    { ...own, paymentMethod: '1' },
    'getPaymentStatusVemu',
    'PAY_BILL_SUCCESS',
  ],
  [
    'requestOwnerCreatedetailsIpay88',
    requestOwnerCreatedetailsIpay88(bill),
    { ...own, ...byCard },
    'getPaymentStatusIpay88',
    'PAY_BILL_SUCCESS',
  ],
  [
    'requestNonOwnerCreatedetailsVemu',
    bulkRequestNonOwnerCreatedetailsVemu({ bills: [{ ...payee, billNo: '' }], email: payee.email }),
    { ...others, paymentMethod: '1' },
    'getPaymentStatusVemu',
    'PAY_BILL_SUCCESS',
  ],
  [
    'requestNonOwnerCreatedetailsIpay88',
    requestNonOwnerCreatedetailsIpay88(payee),
    { ...others, ...byCard },
    'getPaymentStatusIpay88',
    'PAY_BILL_SUCCESS',
  ],
  [
    'requestGuestCreatedetailsVemu',
    requestGuestCreatedetailsVemu(payee),
    { ...others, paymentMethod: '2', source: 'VIREVOR-ODA' },
    'getGuestPaymentStatusVemu',
    'PAY_FA_GUEST_SUCCESS',
  ],
  [
    'requestGuestCreatedetailsIpay88',
    requestGuestCreatedetailsIpay88(payee),
    { ...others, ...byCard },
    'getGuestPaymentStatusIpay88',
    'PAY_FA_GUEST_SUCCESS',
  ],
])('%s sends its body, and its result is asked of the same gateway', async (key, start, body, statusKey, label) => {
  // Guest payments are tried signed out, the others signed in.
  const { gateway } = freshStore({ signedInAs: key.includes('Guest') ? undefined : 'aina' });
  await store.dispatch(start);
  // `toEqual` ignores keys that are undefined, so the `payerEmail` that a customer's own iPay88
  // payment leaves undefined needs no mention.
  expect(gateway.requestsTo(endpoints[key])[0]?.body).toEqual({ isMobile: false, URL: returnAddress, ...body });

  // The payment has to end before its status is asked, or there would be no success to find.
  endPayment(gateway, 'SUCCESSFUL');
  expect(await store.dispatch(getStatusOf(payment()))).toMatchObject({ status: 'SUCCESSFUL' });
  expect(gateway.requestsTo(endpoints[statusKey])).toHaveLength(1);
  // The last two labels are the creation and then the result, whatever was logged earlier.
  expect(labels().slice(-2)).toEqual(['PAY_BILL_CC', label]);
});

// The first payment is given a status and a web view error, so that there is something the next
// could inherit.
test('a new payment inherits nothing of the last one, and a second tap creates no second', async () => {
  const { gateway } = freshStore({ signedInAs: 'aina' });
  await store.dispatch(requestOwnerCreatedetailsIpay88(bill));
  await store.dispatch(getStatusOf(payment()));
  store.dispatch(setPaymentWebViewError('Proxy Error'));
  // Both thunks are dispatched before either is awaited, so the second meets the guard while the
  // first still holds it.
  await Promise.all(
    [requestOwnerCreatedetailsVemu(bill), requestNonOwnerCreatedetailsIpay88(payee)].map((start) =>
      store.dispatch<unknown>(start),
    ),
  );

  // One from the first start and one from the two simultaneous taps; without the guard there would
  // be three.
  expect(gateway.operator.payments.all).toHaveLength(2);
  // An empty `systemName` shows that the Vemu start won, and that the name left by iPay88 is gone.
  expect(payment()).toMatchObject({
    transId: gateway.operator.payments.all[1]?.id,
    systemName: '',
    webViewError: null,
  });
  // Checked with `toEqual`, since an empty object inside `toMatchObject` would match a filled
  // status as well.
  expect(payment().paymentStatus).toEqual({});
});

// The first answer lacks an id, and the second has one but fails `isSecure`. The last two bring no
// usable answer at all.
test.each([
  ['a refusal inside an HTTP success', { body: { Status: { Type: 'NOK' } } }],
  ['an address that is not secure', { body: { MERCHANT_TRANID: 'T1', VEMU_URL: 'http://gateway.example' } }],
  ['an HTTP error', { status: 500 }],
  ['no answer', { isCut: true }],
])('%s fails the start, and leaves the last payment as it is', async (_, answer) => {
  const { gateway } = freshStore({ signedInAs: 'aina' });
  await store.dispatch(requestOwnerCreatedetailsVemu(bill));
  const before = payment();
  // Planned after the first start has succeeded, so that only the second one fails.
  gateway.plan(endpoints.requestOwnerCreatedetailsVemu, answer);
  await store.dispatch(requestOwnerCreatedetailsVemu(bill));
  // `toBe` compares the reference: the failed start may not even replace the payment with an equal
  // copy.
  expect(payment()).toBe(before);
  expect(dialog()).toMatchObject({ isVisible: true, title: 'Unable to proceed' });
  expect(labels().at(-1)).toBe('TAP_BUTTON_PAY_FAILED');
});

// The order is the point: the status of the first payment is asked and held, the second payment is
// created, and only then is the answer let through.
test("a late answer about the last payment does not become the next one's", async () => {
  const { gateway } = freshStore({ signedInAs: 'aina' });
  await store.dispatch(requestOwnerCreatedetailsVemu(bill));
  const answer = gateway.hold(endpoints.getPaymentStatusOstra, { body: { status: 'SUCCESSFUL' } });
  // `transId` is read here, while the first payment is still the one in progress.
  const late = store.dispatch(get5gPaymentStatus(payment().transId ?? ''));
  await store.dispatch(requestOwnerCreatedetailsVemu(bill));
  answer();
  // The late answer resolves to null and leaves the new payment's status empty, although it said
  // 'SUCCESSFUL'.
  expect(await late).toBeNull();
  expect(payment().paymentStatus).toEqual({});
});

// Without a name the check runs as a guest. A lost connection gets its own title, apart from an
// HTTP error.
test.each([
  ['aina', { status: 404 }, 'Sorry!'],
  [undefined, { status: 404 }, 'Sorry!'],
  ['aina', { isCut: true }, 'No internet Connection'],
])('the check of %s that gets %j says "%s", and stops spinning', async (signedInAs, answer, title) => {
  const { gateway } = freshStore({ signedInAs });
  // The check goes to the endpoint that creates a payment, and which one depends on whether
  // somebody is signed in.
  gateway.plan(endpoints[signedInAs ? 'requestNonOwnerCreatedetailsVemu' : 'requestGuestCreatedetailsVemu'], answer);
  await store.dispatch(getNonOwnerAccountVarification(entry));
  expect(dialog().title).toBe(title);
  // The entry stays in the state even though its check failed.
  expect(store.getState().payment.paymentNonOwner).toMatchObject({ isLoading: false, nonOwnerVerification: entry });
});

test('the history holds what was paid for others, and tells a refusal from an answer without a list', async () => {
  const { gateway } = freshStore({ signedInAs: 'aina' });
  const load = async () => {
    await store.dispatch(getNonOwnerAccountPaymentHistory());
    return store.getState().payment.paymentNonOwner;
  };
  // Each payment is ended before the next begins, so the status given belongs to the one just
  // created.
  for (const [AmountToBePaid, status] of [
    ['20', 'SUCCESSFUL'],
    ['30', 'UNSUCCESSFUL'],
  ] as const) {
    await store.dispatch(getNonOwnerAccountVarification({ ...entry, AmountToBePaid }));
    endPayment(gateway, status);
  }
  // An array in `toMatchObject` must also match in length, so this proves that the unsuccessful 30
  // is left out. The 20 comes back as '20.00'.
  expect((await load()).nonOwnerHistory).toMatchObject([{ accountNo: '1000100012', amount: '20.00' }]);

  // Two answers for one endpoint are used up in the order they were planned: the refusal first,
  // then the success without a list.
  gateway.plan(endpoints.getNonOwnerAccountPaymentHistory, { body: { Status: { Type: 'NOK' } } });
  gateway.plan(endpoints.getNonOwnerAccountPaymentHistory, { body: { Status: { Type: 'OK' } } });
  expect((await load()).error).toBe('tibco failed');
  // A success without a list counts as an empty history, and clears the error left by the refusal.
  expect(await load()).toMatchObject({ error: null, nonOwnerHistory: [] });
});
