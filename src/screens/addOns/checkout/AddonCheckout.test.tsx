/*
 * Drives the add-on checkout through its screens against a simulated back end, from the choice of
 * a device to the confirmation and the redemption of points. Each test starts signed in on the
 * About screen, and `openCheckout` then fills the store and runs the real `prepareOrder`. The
 * tests judge by what is shown, by what the store holds and by the bodies that reached the back
 * end, so an empty list from `sent` proves that a request was not made.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { type EndpointKey, endpoints } from '@/config/backEnd/endpoints';
import { goBack, navigate, openRoutes } from '@/routes/navigate';
import { prepareOrder } from '@/screens/addOns/catalogue/prepareOrder';
import { getAddonEligible } from '@/store/addOns/checkAddon.requests';
import { getAddonServices } from '@/store/addOns/getAddon.requests';
import { setSelectedAddon, setSelectedDeviceAddon, setSelectedService } from '@/store/addOns/setAddon';
import { openNamedRoute } from '@/store/messages/openFromOutside';
import { getOfferEligibleSuccess } from '@/store/offers/offer';
import { queryMembership } from '@/store/rewards/membership.requests';
import { store } from '@/store/store';
import { button, press, pressButton, pressLabel, type } from '@/testing/controls';
import type { Network } from '@/testing/network';
import { openScreen } from '@/testing/openScreen';
import { pressBackKey } from '@/testing/payment';
import { bodiesTo } from '@/testing/rewards';
import { shownDialog } from '@/testing/shown';
import { catalogue, type Kind, toAddonDevice } from '../../../../backend/addOns/devices';

let gateway: Network;
const sent = (key: EndpointKey) => bodiesTo(gateway, key);
/**
 * Reads the store anew on each call, because a state object kept from before an action would be
 * out of date.
 */
const held = () => store.getState().addon.setAddon;
/**
 * Places count all checkboxes on the screen from 0. A press toggles, so naming a place twice
 * leaves it as it was.
 */
const tick = (...places: number[]) => {
  for (const place of places) fireEvent.press(screen.getAllByRole('checkbox')[place] as never);
};

// The services must be there before `openCheckout` picks a home from them, and the membership
// before points can be offered.
beforeEach(async () => {
  ({ gateway } = await openScreen('About', { signedInAs: 'aina' }));
  await store.dispatch(getAddonServices('mesh'));
  await store.dispatch(queryMembership());
});

/** As the detail of a device opens it, for Aina's first home unless told otherwise. */
async function openCheckout(kind: Kind, sku: string, { quantity = 1, home = 0, priced = {} } = {}) {
  const sold = catalogue[kind].find((device) => device.sku === sku) as never;
  // `priced` is laid over the converted device, so a test can set a price that the catalogue does
  // not have.
  const device = { ...toAddonDevice(kind, sold, gateway.operator.atSite), ...priced };
  // Some tests call this again while a checkout is still open, so another screen comes to the
  // front first.
  await act(async () => navigate('About'));
  await act(async () => {
    // Mesh 6 has no offer of its own here: it is sold under MESH, just as `loadProducts` asks for
    // it under that category.
    store.dispatch(setSelectedAddon({ campaignCategory: kind === 'MESH6' ? 'MESH' : kind, campaignDetailTitle: '' }));
    store.dispatch(setSelectedService(store.getState().addon.getAddon.services[home] ?? {}));
    store.dispatch(setSelectedDeviceAddon(device));
    // Has to come last, since it reads the selected service and offer from the store.
    store.dispatch(prepareOrder(device, quantity));
  });
  // Returning earlier would let a test submit before the bills have arrived.
  await waitFor(() => expect(store.getState().rewards.rewards.tallixCustomerBills).not.toEqual([]));
}

/**
 * Waits for 'Change', which marks the number as proved; before that the code may still be under
 * way.
 */
async function verify(number: string) {
  await type('Mobile Number', number);
  await press('Verify');
  fireEvent.changeText(await screen.findByLabelText('Code'), '1234');
  await screen.findByText('Change');
}

async function tapSlot(days: number, time: RegExp) {
  const day = dayjs().add(days, 'day').format('dddd, D MMMM YYYY');
  // Five days after the 30th, for example, lie in the next month. One page forward is the most
  // this does, so `days` has to stay small.
  if (!screen.queryByLabelText(day)) fireEvent.press(screen.getByLabelText('Next month'));
  fireEvent.press(screen.getByLabelText(day));
  // A day alone is not a choice: CONFIRM must not show until a time is picked too.
  expect(screen.queryByText('CONFIRM')).toBeNull();
  fireEvent.press(screen.getAllByRole('radio', { name: time })[0] as never);
}

async function submit() {
  await press('SUBMIT');
  await screen.findByText('We have received your order');
}

test('a slot counts only with an id and for its own service, and its order number goes with no other device', async () => {
  await openCheckout('MESH6', 'MESH-X60');
  tick(0, 1);
  await press('Select Installation Time');
  await tapSlot(5, /^03:/);
  await press('CONFIRM');
  // The consents are ticked and the slot is confirmed, so only the missing id of the slot can hold
  // the order back.
  expect(button('SUBMIT')).toBeDisabled();
  await press('Select Installation Time');
  await tapSlot(2, /^12:30/);
  await press('CONFIRM');
  expect(screen.getByText(dayjs().add(2, 'day').format('DD MMMM YYYY (dddd)'))).toBeTruthy();
  expect(button('SUBMIT')).toBeEnabled();

  // Same device, other home: the slot confirmed above must neither unlock SUBMIT nor appear as
  // chosen in the calendar.
  await openCheckout('MESH6', 'MESH-X60', { home: 1 });
  tick(0, 1);
  expect(button('SUBMIT')).toBeDisabled();
  await press('Select Installation Time');
  expect(screen.queryByText('CONFIRM')).toBeNull();

  // `prepareOrder` does not ask for eligibility, so the test loads it itself.
  await store.dispatch(getAddonEligible({ category: 'SMARTDEVICE', billingAccountNo: '1000100001' }));
  await openCheckout('SMARTDEVICE', 'TV-60');
  await verify('0173334444');
  tick(0, 1);
  await submit();
  // Opening a device of another type has reset the slot, so no appointment may be made for it.
  expect(sent('createAddonAppointment')).toEqual([]);
  expect(sent('submitMeshZpbOrder')).toMatchObject([
    { frontendOrderId: expect.stringMatching(/^GV/), transactionId: expect.any(String), category: 'smartdevice' },
  ]);
});

test('without slots an installation says so and can not be ordered', async () => {
  // The request succeeds but brings no slots, which must count as a problem too.
  gateway.plan(endpoints.retrieveAddonAppointmentSlots, { status: 200, body: {} });
  await openCheckout('MESH6', 'MESH-X60');
  await screen.findByText('Unexpected error occurred, Please try again later');
  tick(0, 1);
  expect(button('SUBMIT')).toBeDisabled();
});

test('a smart home needs a number and three consents, and is stopped by an empty stock but not by a silent one', async () => {
  await openCheckout('SMARTHOME', 'HOME-SECURE');
  // Nine digits, one short of the number used below: it is refused on the screen, before any code
  // is requested.
  await type('Mobile Number', '017333444');
  await press('Verify');
  expect(screen.getByText('Enter a valid mobile number')).toBeTruthy();
  expect(sent('requestOstraHomeTac')).toEqual([]);
  // First and last would do for other devices; a smart home also needs the one in the middle.
  tick(0, 2);
  await verify('0173334444');
  expect(button('SUBMIT')).toBeDisabled();
  tick(1);

  // Both answers are planned at once but met in turn. The first submit stops at the stock and
  // never reaches the reservation; the second gets past the stock and fails at the reservation.
  gateway.plan(endpoints.checkSmartDeviceStock, { status: 200, body: { response: 'Out of Stock' } });
  gateway.plan(endpoints.reserveSmartDeviceStock, { status: 500 });
  await press('SUBMIT');
  await screen.findByText(/stock is temporarily unavailable/);
  await press('OKAY');
  expect(await screen.findByRole('button', { name: 'SUBMIT' })).toBeDisabled();
  // Takes the second consent back and gives it again. All three end up ticked as before, but the
  // change makes SUBMIT usable after the empty stock.
  tick(1, 1);
  await press('SUBMIT');
  await screen.findByText(/Reservation for your order is unsuccessful/);
  await press('OKAY');
  // Unlike an empty stock, a failed reservation leaves SUBMIT enabled for another try.
  expect(await screen.findByRole('button', { name: 'SUBMIT' })).toBeEnabled();
  expect(sent('submitMeshZpbOrder')).toEqual([]);

  // A stock check that fails does not stop the order, so this time the order itself is sent, and
  // it is the order that fails.
  gateway.plan(endpoints.checkSmartDeviceStock, { status: 500 });
  gateway.plan(endpoints.submitMeshZpbOrder, { status: 500 });
  await press('SUBMIT');
  // The number has to be proved again, but not typed again.
  await screen.findByText('Verify', { includeHiddenElements: true });
  expect(screen.getByDisplayValue('0173334444', { includeHiddenElements: true })).toBeTruthy();
  // The proved number goes out as the contact, and the billing contact keeps its own number.
  expect(sent('submitMeshZpbOrder')).toMatchObject([
    { category: 'smarthome', contactNo: '0173334444', billingContactNo: '0123456789' },
  ]);
  // A failed order stays in the checkout and must not cost any points.
  expect(openRoutes().at(-1)).toBe('AddOnCheckout2');
  expect(sent('getRedeemItem')).toEqual([]);
});

test('the free box needs all nine items, and takes no points', async () => {
  // The price is set above zero, so that the absence of a redemption can't be put down to there
  // being nothing to pay.
  await openCheckout('ZPBRM0', 'BOX-RM0', { priced: { devicePrice: 240 } });
  // Eight of nine, with place 8 left out.
  tick(0, 1, 2, 3, 4, 5, 6, 7);
  expect(button('SUBMIT')).toBeDisabled();
  tick(8);
  await submit();
  expect(screen.getByText('Receive within 7 working days')).toBeTruthy();
  expect(screen.queryByText(/Will be charged to/)).toBeNull();
  expect(sent('getRedeemItem')).toEqual([]);
});

test('points pay for all units, once for an order, also when nobody had asked yet whether rewards apply', async () => {
  // Empties the eligible offers, as if they had never been asked for; the checkout has to fetch
  // them itself, which the wait below confirms.
  store.dispatch(getOfferEligibleSuccess({ eligible: [] }));
  await openCheckout('MESH', 'MESH-M4', { quantity: 2, priced: { devicePrice: '19.99' } });
  await waitFor(() => expect(store.getState().offer.eligible).not.toEqual([]));
  // The price arrives as a string: 19.99 times 2 units is 39.98, at 100 points to the ringgit
  // 3998.
  expect(held().redeemable).toBe(3998);
  tick(0, 1);
  await submit();
  // 12345 points less 3998 leave 8347.
  await waitFor(() => expect(store.getState().rewards.rewards.tallixMembershipDetails?.available_points).toBe(8347));

  // Opens the confirmation a second time with the same wish to use points. The array below has to
  // match in length too, so a second redemption would fail the test.
  await act(async () => goBack());
  await act(async () => navigate('AddOnOrderStatus', { willUsePoint: true, accId: 'B1000100001' }));
  expect(sent('getRedeemItem')).toMatchObject([{ itemId: 2038, quantity: 39.98, accountId: 'B1000100001' }]);
});

test('the points go to the bill of the home that the add-on is for', async () => {
  const home = gateway.operator.accounts.find(({ number }) => number === '1000100002');
  // Changes the account inside the simulated back end, which has to happen before the order is
  // sent.
  Object.assign(home ?? {}, { openOrder: undefined });
  await openCheckout('MESH', 'MESH-M4', { home: 1 });
  tick(0, 1);
  await submit();
  // Home 1 is the second service, so the bill must end in 2 and not be that of the first home.
  await waitFor(() => expect(sent('getRedeemItem')).toMatchObject([{ accountId: 'B1000100002' }]));
});

test.each([
  ['the arrow', () => pressButton('Back')],
  ['the back key', pressBackKey],
])('%s of a finished order leads Home, and not to the button that sent it', async (_, leave) => {
  await openCheckout('ZPB', 'BOX');
  tick(0, 1);
  await submit();
  await leave();
  // Nothing but the tabs may remain, or going back could reach the checkout again.
  await waitFor(() => expect(openRoutes()).toEqual(['Tab']));
});

test('an order is confirmed as it was sent, whatever offer a message has opened meanwhile', async () => {
  await openCheckout('ZPB', 'BOX');
  tick(0, 1);
  // Holds the answer back, so that the selection can change while the order is under way.
  const release = gateway.hold(endpoints.submitMeshZpbOrder);
  await press('SUBMIT');
  await act(async () => {
    store.dispatch(setSelectedAddon({ campaignCategory: 'MESH', campaignDetailTitle: '' }));
    store.dispatch(setSelectedService(store.getState().addon.getAddon.services[1] ?? {}));
  });
  release();
  await screen.findByText('We have received your order');
  expect(screen.getByText(/^1 Unit\(s\) x /)).toBeTruthy();
  // The item and the bill must be those of the ZPB order from the first home. Reading the
  // selection after the answer would give the MESH item, 2038, and the second home.
  await waitFor(() => expect(sent('getRedeemItem')).toMatchObject([{ itemId: 2044, accountId: 'B1000100001' }]));
});

test('an order that is accepted without a number is confirmed all the same, and takes its points', async () => {
  // Accepted by its status alone, without an order number.
  gateway.plan(endpoints.submitMeshZpbOrder, { body: { response: { Status: 'SUCCESS' } } });
  await openCheckout('ZPB', 'BOX');
  tick(0, 1);
  await submit();
  await waitFor(() => expect(sent('getRedeemItem')).toMatchObject([{ itemId: 2044, quantity: 123.45 }]));
});

test('the slider stores a ringgit at least, and only when it is confirmed', async () => {
  await openCheckout('ZPB', 'BOX');
  // Close has to come first: it shows that 12345 points stay stored although the slider was moved
  // to 0. CONFIRM then stores 100, one ringgit, for the same move.
  for (const [end, stored] of [
    ['Close', 12_345],
    ['CONFIRM', 100],
  ] as const) {
    await act(async () => navigate('RewardPointSlider'));
    expect(screen.getByText('RM 123.45')).toBeTruthy();
    fireEvent(screen.getByLabelText('Points to redeem'), 'slidingComplete', 0);
    fireEvent.press(button(end));
    expect(held().toRedeem).toBe(stored);
  }
});

test('a typed address is checked, loses the floor of a house, and gets the order', async () => {
  const pick = async (list: string, choice: string) => {
    fireEvent.press(screen.getByRole('combobox', { name: list }));
    fireEvent.press(await screen.findByRole('radio', { name: choice }));
  };
  await openCheckout('ZPB', 'BOX');
  await act(async () => navigate('AddOnAddressForm2'));
  // An untouched form must not complain yet.
  expect(screen.queryByRole('alert')).toBeNull();
  for (const [label, wrong, message, right] of [
    ['RECIPIENT NAME', 'Siti!', /valid name/, 'Siti'],
    ['CONTACT NUMBER', '01911122', /Phone no format/, '019111222'],
    ['EMAIL ADDRESS', 'siti@home', /Email format/, 'siti@example.com'],
    ['POSTCODE', '3000', /Postcode format/, '30000'],
    ['CITY', '', /Please fill up/, 'Ipoh'],
  ] as const) {
    await type(label, wrong);
    // `getByRole` fails when there are two alerts, so each right value has to clear its message
    // before the next row.
    expect(screen.getByRole('alert')).toHaveTextContent(message);
    await type(label, right);
  }
  await type('UNIT NO', '7');
  await type('STREET NAME', 'Mawar');
  await pick('Select Street Type', 'JALAN');
  await pick('Select State', 'PERAK');
  await pick('Select Property', 'High-Rise');
  await type('FLOOR', '3');
  // A floor alone does not complete a high-rise address; as a landed one the same entries can be
  // saved.
  expect(button('SAVE')).toBeDisabled();
  await pick('Select Property', 'Landed');
  await press('SAVE');
  // The address is saved, but the order is not sent, so a route opened from outside has to ask
  // first. Closing the dialog stays in the checkout.
  await act(async () => openNamedRoute('ExistingPlans'));
  expect(shownDialog()).toBe('LEAVE_PAGE');
  await pressLabel('Close');

  tick(0, 1);
  await submit();
  // The floor typed as 3 for the high-rise must not travel with the landed address.
  expect(sent('submitMeshZpbAddress')).toMatchObject([{ addressType: 'Landed', floorNo: '', city: 'Ipoh' }]);
  // The order refers to the new address by the id given to it, and takes the typed name and number
  // instead of those of the service.
  expect(sent('submitMeshZpbOrder')).toMatchObject([
    { addressId: expect.stringMatching(/^AD/), defaultAddress: false, name: 'Siti', contactNo: '019111222' },
  ]);
  expect(screen.queryByText('Contact Number')).toBeNull();
});

test('another offer does not get the device, in the open checkout or on the screens that a message opens later', async () => {
  await openCheckout('ZPB', 'BOX');
  // The selected device still belongs to ZPB, so it must not be sold under the new offer.
  await act(async () => void store.dispatch(setSelectedAddon({ campaignCategory: 'ZPBRM0', campaignDetailTitle: '' })));
  expect(screen.queryByText('SUBMIT')).toBeNull();
  for (const route of ['AddOnCheckout2', 'AddonProductDetails2'] as const) {
    // Leaves the screen first, so that each route is opened anew with the mismatched device and
    // offer.
    await act(async () => navigate('About'));
    await act(async () => navigate(route));
    expect(screen.getByText("It's quiet here...")).toBeTruthy();
  }
});
