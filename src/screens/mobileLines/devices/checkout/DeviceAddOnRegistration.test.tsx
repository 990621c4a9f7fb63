import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type EndpointKey, endpoints } from '@/config/backEnd/endpoints';
import { openRoutes } from '@/routes/navigate';
import { getPaymentStatusSuccess } from '@/store/payments/global';
import { store } from '@/store/store';
import { button, type } from '@/testing/controls';
import { chooseOn, confirmDevice, openCatalogue, WAIVED } from '@/testing/devices';
import type { Network } from '@/testing/network';
import { endPayment, payAtGateway, pressBackKey } from '@/testing/payment';
import { findWebPage } from '@/testing/webPage';

let gateway: Network;
const sent = (key: EndpointKey) => gateway.requestsTo(endpoints[key]).map(({ body }) => body);
const fail = (key: EndpointKey) => gateway.plan(endpoints[key], { status: 500 });
const isHome = () => waitFor(() => expect(openRoutes()).toEqual(['Tab']));
/** The last unit of its kind, for RM 2299.50 and RM 450 upfront. */
const PRO = ['Orbel Phone X3 Pro', 'Midnight', '512GB', '36 months'] as const;
const unitsOfPro = () => gateway.operator.mobile.stock.amountOf('SKU-DV2006');

async function press(caption: string) {
  await screen.findByText(caption);
  await waitFor(() => expect(store.getState().app.activityModal.isVisible).toBe(false));
  fireEvent.press(screen.getByText(caption));
}

async function pick([model, ...options]: readonly [string, ...string[]] = PRO, line?: number) {
  gateway = await openCatalogue(line);
  fireEvent.press(chooseOn(model, ...options).getByText('ADD DEVICE'));
}

async function reachReview(...device: Parameters<typeof pick>) {
  await pick(...device);
  confirmDevice();
  await press('CONTINUE');
  await press('PROCEED TO FINALIZE ORDER');
}

test('the forms take only what they allow, and save what was entered where it belongs', async () => {
  await pick();
  confirmDevice();
  await screen.findByText('CONTINUE');
  for (const wrong of ['012345678', '1123456789']) {
    await type('CONTACT NUMBER', wrong);
    expect(button('CONTINUE')).toBeDisabled();
  }
  for (const text of ['0191112222', '0191112222a', '019111222233']) await type('CONTACT NUMBER', text);
  await type('EMAIL ADDRESS', 'aina@');
  expect(button('CONTINUE')).toBeDisabled();
  await type('EMAIL ADDRESS', 'new@example.com');
  await press('CONTINUE');

  await screen.findByText('Doorstep Delivery');
  await type('POSTCODE', '9999');
  expect(button('PROCEED TO FINALIZE ORDER')).toBeDisabled();
  await type('POSTCODE', '99999');
  await type('ADDRESS LINE 2', '');
  await type('ALTERNATE CONTACT NO.', '0173334444');
  await press('PROCEED TO FINALIZE ORDER');
  await press('Try Again');
  for (const text of ['50100', '501001']) await type('POSTCODE', text);
  await press('PROCEED TO FINALIZE ORDER');
  await screen.findByText('PAY');
  expect(sent('updateQuasorTransactionRecordV2')).toMatchObject([
    { LastStep: 'CS' },
    {
      ProfileDetails: {
        PersonalDetails: { ContactMobileNumber: '0191112222', ContactEmail: 'new@example.com' },
        BillingDetails: { PostCode: '46200' },
      },
    },
    { LastStep: 'DEL' },
  ]);
  expect(gateway.operator.mobile.transactions.all[0]?.checkout?.delivery).toMatchObject({
    DeliveryPostcode: '50100',
    DeliveryMobileNo: '0173334444',
  });

  await pressBackKey();
  expect(screen.getByText('Finalize Order')).toBeTruthy();
  fireEvent.press(await screen.findByLabelText('Home'));
  await press('Back To Home');
  await isHome();
  await waitFor(() => expect(unitsOfPro()).toBe(1));
});

test('a profile that did not load can not be saved; its dialog loads it again, or can be closed', async () => {
  await pick();
  fail('retrieveQuasorPersonalDetails');
  confirmDevice();
  await screen.findByText('Okay');
  expect(screen.queryByText('CONTINUE')).toBeNull();
  fail('retrieveQuasorPersonalDetails');
  await press('Okay');
  await waitFor(() => expect(sent('retrieveQuasorPersonalDetails')).toHaveLength(2));
  await screen.findByText('Okay');
  fireEvent.press(screen.getAllByLabelText('Close').at(-1) as never);
  await press('TRY AGAIN');
  expect(await screen.findByDisplayValue('Aina binti Rahman')).toBeTruthy();
});

test('what is payable is the record’s total: one that was not read is read, not paid', async () => {
  await pick();
  fail('retrieve5gTransactionRecord');
  confirmDevice();
  for (const caption of ['CONTINUE', 'PROCEED TO FINALIZE ORDER', 'Okay', 'PAY']) await press(caption);
  expect(await screen.findByText('RM 2749.50')).toBeTruthy();
  expect(screen.getByText('RM 2749.00')).toBeTruthy();
  expect(sent('request5gOwnerCreatedetailsVemu')).toEqual([]);
});

test.each([
  ['UNSUCCESSFUL', 'Yikes,', 1, []],
  ['PENDING', 'Hold on!', 0, ['Back To Home']],
] as const)(
  'a payment that is %s adds nothing; only a declined one frees the device',
  async (status, title, units, question) => {
    await reachReview();
    await press('PAY');
    await payAtGateway(gateway, status);
    await screen.findByText(title);
    expect(screen.queryAllByLabelText('Home')).toHaveLength(units);
    for (const caption of ['BACK TO HOME', ...question]) await press(caption);
    await isHome();
    expect([unitsOfPro(), sent('addDeviceSoftBundle'), store.getState().accounts.deviceAddOn.cart]).toEqual([
      units,
      [],
      [],
    ]);
  },
);

test('when another try of a declined payment can not be begun, the way home still frees the device', async () => {
  await reachReview();
  await press('PAY');
  await payAtGateway(gateway, 'UNSUCCESSFUL');
  fail('request5gOwnerCreatedetailsVemu');
  await press('Try Again');
  await screen.findByText('Oh uh!');
  fireEvent.press(screen.getAllByLabelText('Close').at(-1) as never);
  await press('BACK TO HOME');
  await isHome();
  expect(unitsOfPro()).toBe(1);
});

test('one request too many leads nobody out of an order: the next try opens the gateway', async () => {
  await reachReview();
  await press('PAY');
  await payAtGateway(gateway, 'UNSUCCESSFUL');
  gateway.plan(endpoints.request5gOwnerCreatedetailsVemu, { status: 429 });
  await press('Try Again');
  await press('TRY AGAIN');
  await payAtGateway(gateway);
  await screen.findByText('Order Confirmed');
  expect([sent('addDeviceSoftBundle').length, gateway.operator.payments.all.length]).toEqual([1, 2]);
});

test('nothing leads away from a payment whose status is still being asked', async () => {
  await reachReview();
  await press('PAY');
  const answer = gateway.hold(endpoints.getDeviceAddOnPaymentStatus);
  await payAtGateway(gateway, 'SUCCESSFUL');
  await screen.findByText('Order Confirmation');
  expect(screen.queryByLabelText('Home')).toBeNull();
  answer();
  await screen.findByText('Order Confirmed');
  await screen.findByLabelText('Home');
});

test.each([
  ['the catalogue', () => pick(), confirmDevice],
  ['the wizard', () => reachReview(), () => press('PAY')],
])('a session that ends in %s takes the order along: signing in again leads Home', async (_, reach, goOn) => {
  await reach();
  await waitFor(() => expect(store.getState().app.activityModal.isVisible).toBe(false));
  gateway.endSessions();
  await goOn();
  await screen.findByText('Your session has expired');
  await waitFor(() => expect(store.getState().app.activityModal.isVisible).toBe(false));
  expect(store.getState().app.dialog.isVisible).toBe(false);
  await press('RE-LOGIN');
  await isHome();
});

test('no error takes the place of a forced update', async () => {
  await pick();
  gateway.plan(endpoints.lockDeviceSoftBundle, { status: 412, body: { errors: [{ message: 'Update:9.9.9' }] } });
  confirmDevice();
  await waitFor(() => expect(sent('lockDeviceSoftBundle')).toHaveLength(1));
  await waitFor(() => expect(store.getState().app.activityModal.isVisible).toBe(false));
  expect(store.getState().app.dialog.body).toMatchObject({ type: 'NEW_APP_VERSION_AVAILABLE' });
});

test('a payment that went through although the gateway’s page broke still gets its device', async () => {
  await reachReview();
  await press('PAY');
  const page = await findWebPage();
  endPayment(gateway, 'SUCCESSFUL');
  const answer = gateway.hold(endpoints.getDeviceAddOnPaymentStatus);
  await page.open('https://gateway.example/broken', '502 Bad Gateway');
  expect(button('BACK TO HOME')).toBeDisabled();
  answer();
  await screen.findByText('Order Confirmed');
  expect(sent('addDeviceSoftBundle')).toMatchObject([{ MSISDN: '0123456789', OfferingId: 'DV2006' }]);
});

test('a free device is ordered once its record is final and an answer comes, and a refusal is not shown as confirmed', async () => {
  await reachReview(['Kilau One', 'Glacier', '128GB', '24 months'], WAIVED);
  await screen.findByText('PAY');
  fail('updateQuasorTransactionRecordV2');
  for (const caption of ['PAY', 'Okay']) await press(caption);
  expect(sent('addDeviceSoftBundle')).toEqual([]);

  gateway.plan(endpoints.addDeviceSoftBundle, { status: 503 });
  gateway.plan(endpoints.addDeviceSoftBundle, { body: { Status: { Code: 400, Type: 'NOK' } } });
  // After any failure, the first press reads the record again.
  for (const caption of ['PAY', 'PAY', 'Okay', 'PAY']) await press(caption);
  expect(await screen.findByText('We are validating your order')).toBeTruthy();
  expect([sent('addDeviceSoftBundle').length, sent('getDeviceAddOnPaymentStatus')]).toEqual([2, []]);

  // As an earlier payment has left it.
  store.dispatch(getPaymentStatusSuccess({ status: 'UNSUCCESSFUL' }));
  fireEvent.press(screen.getAllByLabelText('Home').at(-1) as never);
  await isHome();
  expect(sent('unlockDevice')).toEqual([]);
});
