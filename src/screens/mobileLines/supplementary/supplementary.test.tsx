import { act, screen, waitFor } from '@testing-library/react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { goBack, navigate, openRoutes } from '@/routes/navigate';
import { addedLines } from '@/store/mobileLines/cart/managePlan';
import { store } from '@/store/store';
import { cartShows, dismiss, press, route, type } from '@/testing/cartScreens';
import { button } from '@/testing/controls';
import type { Network } from '@/testing/network';
import { openAccount } from '@/testing/openAccount';
import { openScreen } from '@/testing/openScreen';
import { freeNumbers } from '@/testing/signUp';
import { linesOf } from '../../../../backend/mobileLines/numbers';

const ADD_MORE = 'Add More Supplementary Lines';
const numbers = () => addedLines(store.getState()).map(({ number }) => number);
const released = (gateway: Network) =>
  gateway
    .requestsTo(endpoints.reserve5gSuppLinesAvailableNumber)
    .flatMap(({ body }) => (body.OperationType === 'UNRESERVE' ? body.MSISDN : []));

async function startOrder() {
  const { gateway } = await openAccount('AccountDetails', '4000400001');
  await press('+ Add Supplementary Line', 'link');
  return gateway;
}

async function reserve(number: string) {
  await press('Select Number', 'link');
  await press(number, 'radio');
  await press('CONFIRM');
}

test.each([
  ['the personal details do not load', endpoints.retrieveQuasorPersonalDetails, { status: 500 }],
  [
    'no plan is for supplementary lines',
    endpoints.get5gQuasorProductList,
    { body: { response: { DisplayProduct: [] } } },
  ],
])('"Next" stays when %s', async (_, path, answer) => {
  const gateway = await startOrder();
  gateway.plan(path, answer);
  await press('Next');
  await press('Okay');
  expect([route(), numbers()]).toEqual(['OptionSupplementaryNumber', []]);
  expect(gateway.requestsTo(path)).toHaveLength(1);
});

test('new numbers count in the total while they are reserved, fill the group, and are given back', async () => {
  const gateway = await startOrder();
  await press('Next');
  expect(button('AGREE & SUBMIT')).toBeDisabled();

  await press('Select Number', 'link');
  await press(freeNumbers[0], 'radio');
  await press('Refresh', 'link');
  expect(button('CONFIRM')).toBeDisabled();
  await screen.findAllByRole('radio');
  await type('FAVOURITE NUMBER', '88x88');
  await press('Search');
  await press(freeNumbers[2], 'radio');
  const searches = gateway.requestsTo(endpoints.request5gSuppLinesAvailableNumber);
  expect(searches.map(({ body }) => [body.NumPatterns, body.startNum])).toEqual([
    [undefined, 0],
    ['', 1],
    ['8888', 2],
    ['8888', 0],
  ]);
  gateway.plan(endpoints.reserve5gSuppLinesAvailableNumber, { body: { response: { Status: 'Item is taken' } } });
  await press('CONFIRM');
  await dismiss('OSTRA_NUMBER_NOT_AVAILABLE');
  await cartShows('RM 0');
  await press('CONFIRM');

  await press(ADD_MORE, 'link');
  await reserve(freeNumbers[0]);
  await press(ADD_MORE, 'link');
  await cartShows('RM 78');
  // The group has two members already.
  expect(screen.queryByText(ADD_MORE)).toBeNull();

  await press(`Cancel ${freeNumbers[2]}`, 'link');
  await cartShows('RM 39');
  await press('Back');
  await waitFor(() => expect(released(gateway)).toEqual([freeNumbers[2], freeNumbers[0]]));
  expect([route(), numbers()]).toEqual(['OptionSupplementaryNumber', []]);
});

test('a ported number goes out with one 0, also after a submission that failed and after the review', async () => {
  const gateway = await startOrder();
  await press(/Switch to Zelvo Mobile/, 'radio');
  await press('Next');
  await type('SUPPLEMENTARY NUMBER', '151234560');
  expect(screen.getByRole('link', { name: 'Verify' })).toBeDisabled();
  await type('SUPPLEMENTARY NUMBER', '161234560');
  await press(ADD_MORE, 'link');
  await dismiss('VERDO_VERIFY_LINE_BEFOREHAND');
  await press('Verify', 'link');
  await press(ADD_MORE, 'link');
  await cartShows('RM 0');

  gateway.plan(endpoints.paymentCalculate, { status: 500 });
  await press('AGREE & SUBMIT');
  await dismiss('GENERIC_ERROR_DIALOG');
  expect([route(), numbers()]).toEqual(['ListSupplementaryNumber', ['161234560']]);

  await press('AGREE & SUBMIT');
  expect([route(), numbers()]).toEqual(['ReviewChangePlan', ['0161234560']]);
  await act(async () => goBack());
  expect(numbers()).toEqual(['161234560']);
});

async function verifyPortedNumber() {
  const gateway = await startOrder();
  await press(/Switch to Zelvo Mobile/, 'radio');
  await press('Next');
  await type('SUPPLEMENTARY NUMBER', '161234560');
  await press('Verify', 'link');
  return gateway;
}

test('a free order whose answer was lost is confirmed by the next press, and adds its line once', async () => {
  const gateway = await verifyPortedNumber();
  await press('AGREE & SUBMIT');
  await press(/I have read and agree/, 'checkbox');
  gateway.plan(endpoints.addMemberSupplementary, { isAnswerLost: true });
  await press('AGREE & SUBMIT');
  await press('Okay');
  await press('AGREE & SUBMIT');
  expect(route()).toBe('ConfirmationChangePlan');
  expect(gateway.operator.accounts.flatMap(linesOf).filter((line) => line === '0161234560')).toHaveLength(1);
});

test('no error covers the way back in when the session ends while the lines are priced', async () => {
  const gateway = await verifyPortedNumber();
  gateway.plan(endpoints.paymentCalculate, { status: 401 });
  await press('AGREE & SUBMIT');
  expect([route(), store.getState().app.dialog.isVisible]).toEqual(['Relogin', false]);
});

test('opened without their order, the pages lead Home and search no number', async () => {
  const { gateway } = await openScreen('Home', { signedInAs: 'aina' });
  for (const name of ['OptionSupplementaryNumber', 'ListSupplementaryNumber', 'ReserveSupplementaryNumber'] as const) {
    await act(async () => navigate(name));
    await waitFor(() => expect(openRoutes()).toEqual(['Tab']));
  }
  expect(gateway.requestsTo(endpoints.request5gSuppLinesAvailableNumber)).toEqual([]);
});
