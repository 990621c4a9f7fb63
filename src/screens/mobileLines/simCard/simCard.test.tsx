/*
 * Runs the SIM card replacement through its real screens and store against a simulated back end,
 * and checks both what is shown and what was sent. Most tests open the form with a reason already
 * chosen and then vary the address or the planned answers. They cover the way to a finished order,
 * the checks on a new address, failed loading, how the line is found, refused or lost orders, and
 * the alerts that come before the form.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { goBack } from '@/routes/navigate';
import type { BillingAccount } from '@/services/types/accounts';
import { openNamedRoute } from '@/store/messages/openFromOutside';
import { billingAddressText } from '@/store/mobileLines/simCard/simOrder';
import { store } from '@/store/store';
import { press, pressLabel, type } from '@/testing/controls';
import type { Network } from '@/testing/network';
import { openLine } from '@/testing/openLine';
import { shownDialog } from '@/testing/shown';

const SECOND = '0126655447';

const sim = () => store.getState().accounts.simCard;
/**
 * Lists the orders that were really sent, which lets a test tell a fee that was shown from an
 * order that was placed.
 */
const orders = (gateway: Network) => gateway.requestsTo(endpoints.submitSimCardReplacementOrder);

/**
 * Leaves the form with one valid answer, the reason, and the billing address still chosen, so
 * Submit works at once. Planned answers go in through `prepare`, before the screen makes its
 * requests.
 */
async function openForm(prepare?: (gateway: Network) => void) {
  const opened = await openLine('SimCardReplacement', SECOND, prepare);
  await press('Select reason');
  await press('Stolen');
  return opened;
}

test('the SIM card of the open line goes to the billing address, at the fee that was shown', async () => {
  const { gateway } = await openForm();
  await press('Submit');
  await screen.findByText(/A fee of RM10\.00 will be included/);
  // Submit has only asked for the fee; the order waits for Confirm.
  expect(orders(gateway)).toHaveLength(0);
  await press('Confirm');
  await screen.findByText(`Sim Card Replacement for +6${SECOND}`);
  // The number on the page must be the one the simulated operator stored. If it stored none, the
  // search is for "none" and fails.
  expect(screen.getByText(gateway.operator.mobile.simOrders.get(SECOND)?.orderId ?? 'none')).toBeTruthy();

  const { address, email, phone } = gateway.operator.accounts.find(({ number }) => number === '4000400001') ?? {};
  // The list must match in length too, so this also proves that the fee was asked for just once.
  expect(gateway.requestsTo(endpoints.getSimReplacementFeeData)).toMatchObject([
    { query: { subscriberId: `SUB${SECOND}`, offeringId: 'PO6039', reasonCode: 'SR02' } },
  ]);
  const body = orders(gateway)[0]?.body;
  expect(body).toMatchObject({ subscriberId: `SUB${SECOND}`, serviceNumber: `6${SECOND}` });
  expect(body.orderInfo.deliveryInfo.shippingInfo).toMatchObject({
    addressInfo: {
      addr1: `NO. ${address?.unit}`,
      addr2: address?.street,
      addr3: address?.building,
      addr4: address?.streetType,
      addr7: address?.city,
      postalCode: address?.postcode,
    },
    contactPersonInfo: { email, mobilePhone: phone },
  });
});

test('another address has to be whole before anything is ordered, and then takes the place of the billing address', async () => {
  const { gateway } = await openForm();
  await press('Deliver to new address');
  await screen.findByText('Save');
  // Back without saving: the new address stays chosen but there is none, so Submit must not even
  // ask for the fee.
  await act(async () => goBack());
  await press('Submit');
  expect(gateway.requestsTo(endpoints.getSimReplacementFeeData)).toHaveLength(0);

  await press('Deliver to new address');
  await screen.findByText('Save');
  await type('Postcode', '3000');
  await press('Save');
  // Three, for both address lines and the city. The postcode is filled but too short and has its
  // own message, and the missing state says "Please select this field".
  expect(screen.getAllByText('Please insert this field')).toHaveLength(3);
  expect(screen.getByText('Invalid postcode')).toBeTruthy();
  await type('Address Line 1', '7 Kinta Court');
  await type('Address Line 2', 'Jalan Raja');
  await type('Postcode', '30000');
  await type('City', 'Ipoh');
  await press('Select State');
  await press('PERAK');
  await press('Save');

  await screen.findByText('Edit');
  await type('ALTERNATE CONTACT NO', '0171112233');
  // The reason is not chosen again: the form has kept it while the address page was open.
  await press('Submit');
  await press('Confirm');
  await screen.findByText('Your request has been completed!');
  // The saved text ends in a space, which the text query trims before comparing.
  expect(screen.getByText('7 Kinta Court, Jalan Raja, 30000, Ipoh, PERAK')).toBeTruthy();
  // The alternate number replaces the account's own phone as the contact for the delivery.
  expect(orders(gateway)[0]?.body.orderInfo.deliveryInfo.shippingInfo).toMatchObject({
    addressInfo: {
      addr1: '7 Kinta Court',
      addr2: 'Jalan Raja',
      addr3: '',
      addr7: 'Ipoh',
      addr8: '1008',
      postalCode: '30000',
    },
    contactPersonInfo: { mobilePhone: '0171112233' },
  });
});

test('a message does not close the form unasked, also once its fee was shown', async () => {
  await openForm();
  await press('Submit');
  await screen.findByText(/A fee of RM10\.00/);
  // Declines the fee with the cross, which leaves the form open with its values. A route opened
  // from outside must then still ask before leaving it.
  await pressLabel('Close');
  await act(async () => openNamedRoute('ExistingPlans'));
  expect(shownDialog()).toBe('LEAVE_PAGE');
});

test.each(['getLovReason', 'getSimCustomerInfo'] as const)(
  'a failed %s is told, and can be tried again',
  async (endpoint) => {
    // The failure is meant for the first load alone; after TRY AGAIN the same endpoint has to
    // answer normally, or no reason could be chosen.
    await openLine('SimCardReplacement', SECOND, ({ plan }) => plan(endpoints[endpoint], { status: 500 }));
    await press('TRY AGAIN');
    await press('Select reason');
    await press('Stolen');
    await press('Submit');
    expect(await screen.findByText(/A fee of RM10\.00/)).toBeTruthy();
  },
);

// The object has just the fields that matter here, hence the cast. The house number is missing and
// the building is null; neither may appear as "undefined" or "null" in the text.
test('a part of the billing address that is null or missing leaves only its separator', () => {
  const account = { BuildingName: null, StreetName: 'Raja', PostalCode: '30000', City: 'Ipoh', State: 'PERAK' };
  expect(billingAddressText(account as unknown as BillingAccount)).toBe(' ,  Raja, 30000 Ipoh, PERAK');
});

const subscriber = (subscriberId: string, serviceNumber: string) => ({
  subscriberBasicInfo: { subscriberId, serviceNumber, primaryOfferingId: 'PO1' },
});

// A line is matched by its number with a 6 in front, here 60126655447. A single subscriber is
// taken even if its number does not match; among several without a match none is taken, and no fee
// is asked for.
test.each([
  ['by its number', [subscriber('1', '60123456789'), subscriber('2', `6${SECOND}`)], ['2']],
  ['as the only one', [subscriber('1', 'unknown')], ['1']],
  ['not at all among others', [subscriber('1', '60123456789'), subscriber('2', '60198877665')], []],
])('the line is found %s', async (_how, subscriberInfo, asked) => {
  const { gateway } = await openForm(({ plan }) => {
    plan(endpoints.getSimCustomerInfo, { body: { Response: { subscriberInfo } } });
    // A fee without items cannot be used, so all three cases end in the same dialog. What tells
    // them apart is the subscriber the fee was asked for.
    plan(endpoints.getSimReplacementFeeData, { body: { Response: { businessFee: { pricingItems: [] } } } });
  });
  await press('Submit');
  await waitFor(() => expect(shownDialog()).toBe('GENERIC_ERROR_DIALOG'));
  expect(gateway.requestsTo(endpoints.getSimReplacementFeeData).map(({ query }) => query.subscriberId)).toEqual(asked);
});

const refusal = (message: string) => ({ status: 400, body: { status: { errors: [{ message }] } } });

// Only the refusal that names an uncompleted swap gets its own dialog; a similar beginning is not
// enough. The last case is an answer with code 200 but an empty order, which must not pass for a
// success.
test.each([
  [refusal('Order verified failed. The Swap Sim order has not been completed.'), 'SIM_ORDER_NOT_COMPLETED'],
  [refusal('Order verified failed. Something else.'), 'GENERIC_ERROR_DIALOG'],
  [refusal('The system is busy'), 'GENERIC_ERROR_DIALOG'],
  [{ body: { Status: { Code: 200 }, Response: { responseOrder: {} } } }, 'GENERIC_ERROR_DIALOG'],
])('an order that is not taken opens a dialog and keeps the form (%#)', async (answer, dialog) => {
  await openForm(({ plan }) => plan(endpoints.submitSimCardReplacementOrder, answer));
  await press('Submit');
  await press('Confirm');
  await waitFor(() => expect(shownDialog()).toBe(dialog));
  // The open dialog can hide the form from queries, so hidden elements are included. The chosen
  // reason shows that the form was not reset.
  expect(screen.getByText('Stolen', { includeHiddenElements: true })).toBeTruthy();
});

// With no answer it is unknown whether the order was taken, so the app has to treat it as open.
test('an order whose answer is lost takes the place of the form: no second card can be ordered', async () => {
  const { gateway } = await openForm(({ plan }) =>
    plan(endpoints.submitSimCardReplacementOrder, { isAnswerLost: true }),
  );
  await press('Submit');
  await press('Confirm');
  await waitFor(() => expect(shownDialog()).toBe('SIM_ORDER_NOT_COMPLETED'));
  await press('Okay');
  expect(await screen.findByText(/you already have an order with us/)).toBeTruthy();
  // The pending page has replaced the whole form, and the count below shows that the order was not
  // sent again.
  expect(screen.queryByText('Submit')).toBeNull();
  expect(orders(gateway)).toHaveLength(1);
});

test.each([
  [SECOND, false, /You are about to request/],
  [SECOND, true, /There is open order/],
  ['0127788990', false, /not eligible for SIM card replacement/],
])('the card of %s, with an open order: %s, says %s', async (line, status, text) => {
  await openLine('AccountDetails', line, ({ plan }) =>
    plan(endpoints.simCardReplacementCheckOrder, { body: { response: { status } } }),
  );
  // The row does nothing until the order status is known, so a press before this answer would open
  // no alert.
  await waitFor(() => expect(sim().orderStatus).toEqual({ status }));
  await press('SIM Card Replacement');
  expect(screen.getByText(text)).toBeTruthy();
});
