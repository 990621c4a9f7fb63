/*
 * Drives the offer screen through the whole app, against a gateway that each test can plan, hold
 * or inspect. An offer is reached in two ways: openLinked passes its type as a route parameter,
 * while openSelected saves a list of offers and picks one from Home through the store. The tests
 * then press buttons by name and check three things together: what shows, what the store holds and
 * which requests went out. Several depend on order: an answer is held before the screen opens and
 * released only after the state that it must not disturb is in place.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { told } from '@/platform/vendors/outsideServices';
import { goBack, navigate, openRoutes } from '@/routes/navigate';
import { logoutDispatch } from '@/store/identity/profile.signOut';
import type { EligibleOffer } from '@/store/offers/offer';
import { showAddonOffer } from '@/store/offers/openOffer';
import type { Network } from '@/testing/network';
import { openScreen } from '@/testing/openScreen';
import { here } from '@/testing/shown';
import { holdTheClock, settle } from '@/testing/time';
import { nowSeconds } from '@/utils/dates';

/**
 * Waits until a button of this name appears, then presses the one at the index, counted from 0 in
 * screen order. It doesn't wait for further buttons, so the index must exist as soon as the first
 * is found.
 */
const press = async (name: string, index = 0) =>
  fireEvent.press((await screen.findAllByRole('button', { name }))[index] as never);
/**
 * The type ends up as the linked offer of OfferScreen, which looks it up among the customer's
 * offers. What prepare plans has to be in place before the first request, so it is handed to
 * openScreen instead of being run afterwards.
 */
const openLinked = (type: string, prepare?: (gateway: Network) => void) =>
  openScreen('SpecialOffer', { signedInAs: 'aina', params: { type }, prepare });
/**
 * Gives one category for each request, in the order sent. Comparing the whole list therefore also
 * catches a request too many, as well as one for the wrong devices.
 */
const askedDevices = (gateway: Network) =>
  gateway.requestsTo(endpoints.getAddonProducts).map(({ query }) => query.category);

/**
 * Fills in three fields and leaves the cast to cover the rest. Two offers may share a category and
 * differ only in their account, which the tests of the free box rely on.
 */
const offerOf = (campaignCategory: string, userBillingAccountNo = '1000100001') =>
  ({ campaignCategory, campaignDetailTitle: `Take ${campaignCategory}`, userBillingAccountNo }) as EligibleOffer;

/** Opens the last of these offers as a tile of Home does. */
async function openSelected(offerData: EligibleOffer[], prepare?: (gateway: Network) => void) {
  // A cacheTime other than 0 is what the screen reads as a list that has been loaded. The list
  // must hold at least one offer, as the last one is opened below.
  const saved = { greetings: { offer: { cacheTime: nowSeconds(), offerData } } };
  const opened = await openScreen('Home', { signedInAs: 'aina', saved, prepare });
  await act(async () => opened.store.dispatch(showAddonOffer(offerData.at(-1) as EligibleOffer)));
  return opened;
}

const [faq, terms] = ['Frequently Asked Questions', 'Terms & Conditions'];

// After the type come the category asked for, a text of a model, the number of web views and the
// labels of the links. Each remaining list belongs to one button and names the screens reported
// when it is pressed. For SMARTHOME the first button reports nothing and the second reports
// 'Add-On Smart Home - Get It Now'.
test.each([
  ['MESH', 'Mesh Wifi 6', /^Two units for 500/, 5, ['FAQ and T&C'], ['SpecialOffer', 'SpecialOffer'], []],
  ['ZPB', 'zpb', /RM 10 a month\.$/, 1, [faq, terms, 'Warranty Policy'], ['SpecialOffer', 'SpecialOffer'], []],
  ['SMARTDEVICE', 'SMARTDEVICE', /^Eleven/, 0, [faq, terms], ['SpecialOffer'], ['Add-On Smart Device - Get It Now']],
  ['SMARTHOME', 'SMARTHOME', /^Camera/, 0, [faq, terms], [], ['Add-On Smart Home - Get It Now']],
])('a link to %s shows the devices of %s, and both buttons start its order', async (type, ...expected) => {
  // The rest element gathers the two last columns, so the position of a list in screenNames is
  // also the index of its button.
  const [devices, model, videos, documents, ...screenNames] = expected;
  const { gateway, store } = await openLinked(type);
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  expect(screen.getAllByText(model).length).toBeGreaterThan(0);
  expect(askedDevices(gateway)).toEqual([devices]);
  expect(screen.queryAllByTestId('web view')).toHaveLength(videos);
  expect(screen.getAllByRole('link').map(({ props }) => props.accessibilityLabel)).toEqual(documents);

  for (const [button, names] of screenNames.entries()) {
    // The log of told events keeps growing, so its length before the press marks where this press
    // begins. With 7 entries before it, slice(7) leaves out all that earlier presses and the
    // opening have told.
    const before = told.length;
    await press('GET IT NOW', button);
    await waitFor(() => expect(here()).toBe('AddOnServices2'));
    const viewed = told.slice(before).filter(({ values }) => values[0] === 'Viewed App Screen');
    const reported = viewed.map(({ values }) => (values[1] as { screen_name: string }).screen_name);
    // The order screen reports its own view too. That one is dropped, which leaves what the button
    // itself has reported.
    expect(reported.filter((name) => name !== 'AddOnServices2')).toEqual(names);
    // The next round presses a button of the offer again, so the order screen has to be closed
    // first.
    await act(async () => goBack());
  }
  expect(store.getState().addon.setAddon.selectedAddon?.campaignCategory).toBe(type);
});

test('a device with several ways to pay shows once, in its first place and with its last price', async () => {
  await openSelected([offerOf('SMARTDEVICE')]);
  // The pattern matches one summary for each device shown, so the length of this list proves that
  // no device is repeated and its order proves their places.
  const summaries = (await screen.findAllByText(/RM \d+ a month/)).map(({ props }) => props.children);
  expect(summaries).toEqual([expect.stringContaining('RM 42'), expect.stringContaining('RM 119')]);
  expect(screen.queryByText('Support')).toBeNull();
});

test('the late devices of the last offer neither show nor are redeemed', async () => {
  // Does nothing until prepare puts the real release in its place, which happens while the screen
  // is being opened.
  let release = () => {};
  const { gateway, store } = await openSelected([offerOf('ZPBRM0'), offerOf('MESH')], ({ hold }) => {
    release = hold(endpoints.getAddonProducts);
  });
  // The request for the first offer must be on its way before the other is selected. Otherwise
  // there would be no late answer to ignore.
  await waitFor(() => expect(askedDevices(gateway)).toEqual(['mesh']));
  await act(async () => store.dispatch(showAddonOffer(offerOf('ZPBRM0'))));
  await screen.findByText(/Free for 24 months/);
  release();
  // Gives the released answer time to arrive. Without this, the checks below would pass simply
  // because nothing had come yet.
  await settle();
  expect(screen.queryByText('Deco M4')).toBeNull();
  expect(store.getState().addon.setAddon.selectedDevice.deviceName).toBe('PLUS BOX RM0');
});

test('the models load again after a failure, and after another offer has taken their place', async () => {
  const { gateway } = await openLinked('ZPBRM0', ({ plan }) => plan(endpoints.getAddonProducts, { status: 500 }));
  await press('TRY AGAIN');
  await screen.findByText(/Free for 24 months/);
  await press('REDEEM NOW');
  await screen.findByText('You are only eligible for 1 unit only');
  await settle();
  // Forgets the requests so far, so that the empty list below means that going back to the same
  // offer asked for nothing. The wait before it keeps stragglers from being counted afterwards.
  gateway.reset();
  await act(async () => goBack());
  expect(screen.getAllByText('REDEEM NOW')).toHaveLength(2);
  expect(askedDevices(gateway)).toEqual([]);

  // The other route shows the same screen above the first one and selects MESH. Going back gives
  // focus to the first, which selects its own offer again, and its models have to return with it.
  await act(async () => navigate('FreeZpb', { type: 'MESH' }));
  await screen.findByText('Deco X60 Plus');
  await act(async () => goBack());
  expect(await screen.findByText(/Free for 24 months/)).toBeTruthy();
});

test('the free box is redeemed for the account of its offer, and for no other', async () => {
  const [first, second] = [offerOf('ZPBRM0', '1000100001'), offerOf('ZPBRM0', '1000100002')];
  const { gateway, store } = await openSelected([second, first]);
  // Starts from Home each time, so that a redemption doesn't build on the screen left by the one
  // before. It returns the service that the store holds once the details are open.
  async function redeem(offer: EligibleOffer) {
    await act(async () => navigate('Home'));
    await act(async () => store.dispatch(showAddonOffer(offer)));
    await screen.findByText(/Free for 24 months/);
    await press('REDEEM NOW');
    await waitFor(() => expect(here()).toBe('AddonProductDetails2'));
    return store.getState().addon.setAddon.selectedService;
  }

  expect(await redeem(first)).toMatchObject({ billingAccountNo: '1000100001' });
  expect(await redeem(second)).toMatchObject({ billingAccountNo: '1000100002', postcode: expect.any(String) });
  // With no services to choose from, the account of the previous redemption must not linger: the
  // selected service has to be empty, not that of the second offer.
  gateway.plan(endpoints.getAddonServices, { body: { response: [] } });
  expect(await redeem(first)).toEqual({});
});

test('the card of an account that is not offered the free box does not redeem that of another account', async () => {
  const { gateway, store } = await openSelected([offerOf('ZPBRM0', '1000100001')]);
  // This account is missing from the saved list, which holds the free box for 1000100001 only. The
  // category is the same, so a lookup by category alone would find the wrong account.
  await act(async () => store.dispatch(showAddonOffer(offerOf('ZPBRM0', '1000100002'))));
  await screen.findByText(/Free for 24 months/);
  await press('REDEEM NOW');
  expect(await screen.findByText(/^This may due to/)).toBeTruthy();
  expect(store.getState().addon.setAddon.selectedService).toEqual({});
  expect(gateway.requestsTo(endpoints.getAddonOpenOrder)).toEqual([]);
});

// An empty list and a failed request must end alike: in a message, with no services asked for.
test.each([{ body: { response: [] } }, { status: 500 }])('there is nothing to redeem after %j', async (answer) => {
  let release = () => {};
  const { gateway, store } = await openSelected([offerOf('ZPBRM0')], ({ hold }) => {
    release = hold(endpoints.getAddonProducts, answer);
  });
  // Pressed while the devices are still held back. It is too early to say that there are none, so
  // no dialog may open yet.
  await press('REDEEM NOW');
  expect(store.getState().app.dialog.isVisible).toBe(false);
  release();
  // The category is set after a failure as well, which makes it the sign that loading has ended.
  // The second button is pressed next, so both are covered.
  await waitFor(() => expect(store.getState().addon.getAddon.devicesCategory).toBe('ZPBRM0'));
  await press('REDEEM NOW', 1);
  expect(await screen.findByText(/^Deals cannot be grabbed/)).toBeTruthy();
  expect(screen.queryByRole('progressbar')).toBeNull();
  expect(gateway.requestsTo(endpoints.getAddonServices)).toEqual([]);
});

// The first row names no type: fromWeb 'go' alone stands for the free box. The const assertion
// keeps the route names literal, as openScreen needs them.
test.each([
  ['FreeZpb', { fromWeb: 'go' }, 'Explore on Free Plus Box Models'],
  ['SpecialOffer', { type: 'SMARTHOME' }, 'Explore on Smart Home Models'],
] as const)('a guest signs in on the way to %s with %j', async (route, params, heading) => {
  const { gateway } = await openScreen(route, { params });
  await screen.findByText('LOGIN');
  expect(gateway.requestsTo(endpoints.campaignCheckEligible)).toEqual([]);
  gateway.whoSignsIn = 'aina';
  await press('LOGIN');
  expect(await screen.findByText(heading)).toBeTruthy();
  // The sign-in must leave no screen of its own behind. Back then resets the stack, because the
  // offer was opened by a link, and only Tab remains.
  expect(openRoutes()).toEqual(['Tab', route]);
  await press('Back');
  await waitFor(() => expect(openRoutes()).toEqual(['Tab']));
});

test('a sign-out sends nobody to the gate from a hidden offer, and nobody twice', async () => {
  // Comes before the screen opens, so that the timers it starts are already under the test's
  // control.
  holdTheClock();
  const { store } = await openLinked('MESH');
  await screen.findByText('Deco X60 Plus');
  await act(async () => navigate('About'));
  await act(async () => store.dispatch(logoutDispatch()));
  // Runs the timers that are due, so that a delayed move to the sign-in would show up here instead
  // of after the check.
  await act(() => jest.advanceTimersByTimeAsync(300));
  expect(here()).toBe('About');

  await act(async () => goBack());
  await screen.findByText('LOGIN');
  // Leaves the sign-in without signing in. The offer has focus again and knows that it has sent
  // the guest once, so it offers a button instead of sending them back.
  await act(async () => goBack());
  await screen.findByText('Login Now');
  await act(() => jest.advanceTimersByTimeAsync(300));
  expect(here()).toBe('SpecialOffer');
});

test('a link tells of offers that did not load, of one that the customer lacks, and of maintenance', async () => {
  // Both planned failures are used up before TRY AGAIN is pressed, so the third request succeeds.
  // The list then exists without this offer, which turns the error into the message that it isn't
  // available. The maintenance key has the form that the screen looks up, 'SpecialOffer/' and the
  // category.
  const { gateway } = await openLinked('OSTRADEVICEBUNDLE', ({ plan, operator }) => {
    plan(endpoints.getOfferData, { status: 500, times: 2 });
    operator.underMaintenance.add('SpecialOffer/ZPB');
  });
  await waitFor(() => expect(gateway.requestsTo(endpoints.getOfferData)).toHaveLength(2));
  await press('TRY AGAIN');
  expect(await screen.findByText('Thank you for your interest')).toBeTruthy();

  await act(async () => navigate('SpecialOffer', { type: 'ZPB' }));
  expect(await screen.findByText(/undergoing\smaintenance/)).toBeTruthy();
  expect(screen.queryByText('GET IT NOW')).toBeNull();
});
