/*
 * Walks through the add-on screens against a simulated back end, from the choice of a service to
 * the prepared order. Most tests put an offer in the store, press their way forward as a customer
 * would, and then compare the screen, the route, the store and the requests that were sent.
 * Answers can be planned per endpoint to bring about failures and refusals. The later tests enter
 * by other ways: from an account's page, and with no offer at all.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { navigate, navigationRef } from '@/routes/navigate';
import { setSelectedAddon } from '@/store/addOns/setAddon';
import { setOrderMobileNumber } from '@/store/broadbandSignUp/ostraHome.actions';
import { getOfferv3 } from '@/store/offers/offer.requests';
import { press, pressLabel } from '@/testing/controls';
import type { Network } from '@/testing/network';
import { openAccount } from '@/testing/openAccount';
import { openScreen } from '@/testing/openScreen';
import { here } from '@/testing/shown';
import { encryptNumber } from '../../../../backend/accounts/accounts';
import { refuse } from '../../../../backend/core/answers';

// The PDF view is native and cannot run under Jest. An empty component is enough, because the
// tests look at the route and its parameters and not at the document.
jest.mock('react-native-pdf', () => () => null);

/** Takes an offer up to the list of services. */
async function openServices(campaignCategory: string, prepare?: (gateway: Network) => void, signedInAs = 'aina') {
  // The callback gets the simulated network along with the opening of the app, so that planned
  // answers are in place before the screens under test ask for anything.
  const opened = await openScreen('About', { signedInAs, prepare });
  // The offer is stored before the navigation, as the services screen shows an empty page without
  // one. act lets the resulting updates settle before the test goes on.
  await act(async () => {
    opened.store.dispatch(setSelectedAddon({ campaignCategory, campaignDetailTitle: 'Offer' }));
    navigate('AddOnServices2');
  });
  return opened;
}

/**
 * Seven bullets stand for the masked unit number, so this also checks that the number is not shown
 * in the clear.
 */
const firstHome = () => press(/^•{7} Kenanga, 46200/);

test('smart devices show with their stock, and two of the chosen one are prepared for the chosen service', async () => {
  // The services fail at first, which brings up the retry page; the press on TRY AGAIN then has to
  // load them.
  const { gateway, store } = await openServices('SMARTDEVICE', ({ plan, answerLast }) => {
    plan(endpoints.getAddonServices, { status: 500 });
    answerLast(endpoints.checkSmartDeviceStock, { times: 2 });
  });
  await press('TRY AGAIN');
  await firstHome();
  // Neither this press nor the one on the phone may leave the list, which the check of the route
  // confirms. The card with low stock does open.
  await press('OUT OF STOCK');
  await press('Orbel Phone S');
  expect(here()).toBe('AddOnProduct2');
  await press('LOW STOCK');

  await screen.findByText('RM 1,299.00 (One Time Payment)');
  // Compares the complete list, so a second request for the open order would fail here. The
  // account number has to go out encrypted, under the category spelling of the back end.
  expect(gateway.requestsTo(endpoints.getAddonOpenOrder).map(({ query }) => query)).toEqual([
    { billingAccountNo: encryptNumber('1000100001'), category: 'smartdevice' },
  ]);
  // The quantity starts at 1. The first press makes it 2, which is allowed and shows no note; the
  // second runs into the limit of 2 and brings up the note.
  await pressLabel('Increase quantity');
  expect(screen.queryByText(/^You can select 2/)).toBeNull();
  await pressLabel('Increase quantity');
  expect(screen.getByText(/^You can select 2/)).toBeTruthy();
  await press('NEXT');
  await waitFor(() => expect(here()).toBe('AddOnCheckout2'));
  // The price is that of one device: 1299 stays as it is although two are ordered.
  expect(store.getState().addon.setAddon).toMatchObject({
    order: { partnerId: 'TV-43', totalQuantity: 2, devicePrice: 1299, billingAccountNo: '1000100001' },
    adressList: [{ unitNo: 'B-11-02' }],
  });
  // A device that is shipped needs no visit, so no appointment slots may be requested.
  expect(gateway.requestsTo(endpoints.retrieveAddonAppointmentSlots)).toEqual([]);
});

/**
 * Builds a refusal. The count is passed separately because a refusal can come with a count above
 * zero, as in the ZPB row.
 */
const no = (count: number, errorMsg?: string) => ({ body: { response: { eligibility: false, count, errorMsg } } });

// The same failure reads differently by category: a 500 offers a retry for SMARTHOME, but leads to
// a text of their own for ZPB and MESH. A message from the back end is shown word for word.
test.each([
  ['SMARTHOME', no(0, 'Your account is too new.'), 'Your account is too new.'],
  ['SMARTHOME', { isCut: true }, /^We have encountered a technical issue/],
  ['SMARTHOME', refuse(500, 'Down'), 'TRY AGAIN'],
  ['ZPB', no(2), /^This may due to/],
  ['ZPB', refuse(500, 'Down'), /no available add ons/],
  ['MESH', refuse(500, 'Down'), /100Mbps and above/],
])('%s says why it has no devices after %j', async (category, answer, text) => {
  await openServices(category, ({ plan }) => plan(endpoints.getAddonEligible, answer), 'maju');
  await pressLabel('kedaimaju@zelvobiz');
  expect(await screen.findByText(text)).toBeTruthy();
});

test('Mesh WiFi 6 is not shipped: its count is asked for, and then its slots', async () => {
  const { gateway, store } = await openServices('MESH');
  await act(() => store.dispatch(getOfferv3()));
  await firstHome();
  await press('Deco X60 Plus');
  await screen.findByText('per device');
  expect(screen.queryByText('Shipping')).toBeNull();
  // The offer is 'MESH', yet the open order is asked for under the spelling of the newest mesh
  // devices.
  expect(gateway.requestsTo(endpoints.getAddonOpenOrder)[0]?.query.category).toBe('Mesh Wifi 6');
  await press('NEXT');
  // The slots arrive after NEXT without a visible sign that the test could look for, so it waits
  // for the store to hold them before reading the request.
  await waitFor(() => expect(store.getState().addon.checkAddon.appointmentSlot).not.toBeNull());
  expect(gateway.requestsTo(endpoints.retrieveAddonAppointmentSlots)[0]?.body).toMatchObject({
    servicePointId: 'SP1000100001',
    appointmentProducts: { appointmentProduct: [{ partNumber: 'PN-MESH-X60P' }] },
  });
});

test('the card of a second home orders for that home, whose open order stops it; going back forgets the number', async () => {
  const { gateway, store } = await openAccount('AccountDetails', '1000100002');
  await pressLabel('Television and streaming in one box');
  await press('I WANT THIS');
  await screen.findByText(/already have an order/);
  // The owner is looked up in the accounts of the simulated operator, so the expected customer
  // number is the one on record for the second home and not for the first.
  const { customer } = gateway.operator.accounts.find(({ number }) => number === '1000100002') ?? {};
  expect(store.getState().addon.setAddon.selectedService).toMatchObject({
    customerAccountNo: customer?.number,
    encryptedBillingAccountNo: encryptNumber('1000100002'),
  });
  // The page on the open order takes the place of the product, and the button goes with it.
  expect(screen.queryByText('NEXT')).toBeNull();

  // Stands in for a checkout that has stored a number; without it, the null expected after going
  // back would prove nothing.
  await act(async () => store.dispatch(setOrderMobileNumber('0198765432')));
  await pressLabel('Back');
  await waitFor(() => expect(here()).toBe('AddOnProduct2'));
  expect(store.getState().ostraHome.ostraHome.MobileNumber).toBeNull();
});

test('a subscribed mesh shows its facts, and its terms as the questions', async () => {
  await openAccount('AccountDetails', '1000100001');
  await pressLabel('View Mesh Wi-Fi');
  await screen.findByText('2Unit(s)');
  await press('FAQ & TnC');
  await waitFor(() => expect(here()).toBe('PdfView'));
  // The row for questions has to open the document of the terms, so the address is checked and not
  // just the route.
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ uri: expect.stringContaining('terms') });
});

test('without an offer nothing is asked for; the free box without a service is not to be had', async () => {
  const { gateway, store } = await openScreen('AddOnServices2', { signedInAs: 'aina' });
  // Each round waits for the empty page of the current screen before moving on, and the loop ends
  // on the details screen, where the rest of the test takes place.
  for (const route of ['AddOnProduct2', 'AddonProductDetails2'] as const) {
    await screen.findByText("It's quiet here...");
    await act(async () => navigate(route));
  }
  const asked = [endpoints.getAddonServices, endpoints.getAddonEligible, endpoints.getAddonOpenOrder];
  // Has to be checked before an offer is stored, because an offer is what makes the list of
  // services send its request.
  expect(asked.flatMap((path) => gateway.requestsTo(path))).toEqual([]);
  // The free box is now selected but no service is, so the details screen changes from the empty
  // page to the one on eligibility.
  await act(async () => store.dispatch(setSelectedAddon({ campaignCategory: 'ZPBRM0', campaignDetailTitle: 'Box' })));
  expect(await screen.findByText(/^This may due to/)).toBeTruthy();
});
