/*
 * Exercises the smart-device order screens against the app's store and a gateway whose answers
 * each test can plan. Every test opens an entry through withActivities, then checks both what is
 * on the screen and what was asked of the gateway, since a needless or missing request would not
 * always be visible.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setStringAsync } from 'expo-clipboard';
import { openBrowserAsync } from 'expo-web-browser';

import { endpoints } from '@/config/backEnd/endpoints';
import { goBack } from '@/routes/navigate';
import { store } from '@/store/store';
import { withActivities } from '@/testing/activities';

// Resolves to true because the label COPIED! is set from that value.
jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => true) }));
jest.mock('expo-web-browser', () => ({ ...jest.requireActual('expo-web-browser'), openBrowserAsync: jest.fn() }));

const ORDER = endpoints.getDeviceAddonOrderStatus;

test('a second order never shows the first, not while it loads and not after a failure', async () => {
  const { gateway, open } = await withActivities();
  // Counts the texts that belong to the first order only.
  const ofTheFirst = () => screen.queryAllByText(/Smart TV|SD5002|CX885002MY|[cC]ompleted/).length;
  await open('1-SD5002');
  expect(await screen.findByText('Your order has been completed')).toBeTruthy();
  // Proves that the pattern finds the first order while it is shown; without this the zeros below
  // would mean little.
  expect(ofTheFirst()).toBe(5);

  goBack();
  // Two failures are needed: one for the load of the summary and one for the load that the details
  // screen starts on entry. TRY AGAIN is then the first to succeed.
  const release = gateway.hold(ORDER, { status: 500, times: 2 });
  await open('1-SD5001');
  expect(await screen.findByText('We are processing your order')).toBeTruthy();
  expect(ofTheFirst()).toBe(0);
  release();
  await waitFor(() => expect(store.getState().activities.orderDetails.hasError).toBe(true));
  expect(ofTheFirst()).toBe(0);

  fireEvent.press(screen.getByText('Track My Order'));
  await waitFor(() => expect(gateway.requestsTo(ORDER)).toHaveLength(3));
  fireEvent.press(await screen.findByText('TRY AGAIN'));
  expect(await screen.findByText('24 months')).toBeTruthy();
  expect(gateway.requestsTo(ORDER).at(-1)?.query).toEqual({ orderId: 'GV5001', siebelOrderId: '1SD5001' });

  // Its only event gives the summary no number yet.
  goBack();
  expect(await screen.findByText('SD5001')).toBeTruthy();
  expect(screen.queryAllByText('CX885001MY')).toHaveLength(0);
});

test('the courier is told newest first, with the latest number to copy and its page encoded once', async () => {
  const { gateway, open } = await withActivities();
  // The 10 among single digits would expose a sort by text. Status and date are left out on
  // purpose of the checks for undefined below.
  const tracking = [2, 10, 3].map((rowNo) => ({ rowNo, trackingNo: `N${rowNo}`, trackingDesc: `Step ${rowNo}` }));
  // One space is escaped already and one is not: the first must stay %20 and not turn into %2520,
  // while the second has to become %20.
  const courier = { courierName: 'Kilat', courierURL: 'https://kilat.example/a%20b?q=c d' };
  const orderDeliveryDetail = { crmOrderId: 'SD5001', ...courier, tracking };
  gateway.plan(ORDER, { body: { response: { deviceDetail: { deviceName: 'Tab' }, orderDeliveryDetail } } });
  await open('1-SD5001');
  await screen.findByText('N10');
  fireEvent.press(screen.getByText('Track My Order'));

  fireEvent.press(await screen.findByText('COPY'));
  expect(await screen.findByText('COPIED!')).toBeTruthy();
  expect(setStringAsync).toHaveBeenCalledWith('N10');
  expect(screen.getAllByText(/^Step/).map(({ props }) => props.children)).toEqual(['Step 10', 'Step 3', 'Step 2']);
  expect(screen.queryAllByText(/undefined|months/)).toHaveLength(0);
  fireEvent.press(screen.getByText('Kilat'));
  expect(jest.mocked(openBrowserAsync).mock.lastCall?.[0]).toBe('https://kilat.example/a%20b?q=c%20d');
  // The details screen took the order that the summary had loaded, because its crmOrderId matches
  // the opened entry.
  expect(gateway.requestsTo(ORDER)).toHaveLength(1);
});

test('an answer without a customer is a failure that can be tried again', async () => {
  const { gateway, open } = await withActivities();
  // The planned answer serves the first request only, so TRY AGAIN gets the usual customer.
  gateway.plan(endpoints.getAddonServices, { body: { response: [] } });
  await open('1-SD5001');
  fireEvent.press(await screen.findByText('TRY AGAIN'));
  expect(await screen.findByText(/^B-11-02, 11\sSeksyen 13, Kenanga\sPetaling Jaya, 46200/)).toBeTruthy();
  expect(gateway.requestsTo(endpoints.getAddonServices).at(-1)?.query).toEqual({ category: 'smart device' });
});
