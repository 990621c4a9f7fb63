/*
 * Runs the screens on which a customer finds an installation address: the map, the coverage check
 * and the typed form. The tests open a screen against a planned gateway and a placed phone, act as
 * the customer would, then check the route reached and the address in the store. Failures and
 * positions have to be set before the step that meets them. The spies on permission and app state
 * belong to the coverage tests, which renew them before each test.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus, Linking, Platform } from 'react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import * as location from '@/platform/maps/location';
import { goBack, goHome, navigate, openRoutes } from '@/routes/navigate';
import { homeSignUpOf } from '@/store/broadbandSignUp/ostraHome';
import { setCheckCoverage } from '@/store/broadbandSignUp/places/address';
import { getAddressListFromSolr } from '@/store/broadbandSignUp/places/address.requests';
import { stackList } from '@/store/broadbandSignUp/places/pagination';
import {
  getAddressByCoordinates,
  getAddressList,
  getGeocodeByAddress,
} from '@/store/broadbandSignUp/places/smartMap.requests';
import { store } from '@/store/store';
import { choose, consentToAll, press, pressButton, pressLabel, type } from '@/testing/controls';
import { listenToEvents } from '@/testing/events';
import { findMap, placePhone } from '@/testing/map';
import { freshStore, openScreen } from '@/testing/openScreen';
import { reach } from '@/testing/shown';

/**
 * In the answers that the tests expect, town lies in Petaling Jaya and suburb in Bayan Lepas. The
 * island has an address but no houses, and the village has no premises, which leads to the
 * wait-list.
 */
const town = { latitude: 3.1478, longitude: 101.6937 };
const suburb = { latitude: 5.2945, longitude: 100.2593 };
const village = { latitude: 4.1842, longitude: 102.0468 };
const island = { latitude: 4.2275, longitude: 100.5577 };
const mapPath = (name: string) => `/smartmap/api/search/${name}`;

/**
 * A function, so that each check reads the address of that moment.
 */
const stored = () => store.getState().ostraHome.address.installationAddress;

// Also puts back Platform.OS, which one test replaces, so the tests after it run on the usual
// system.
afterEach(() => jest.restoreAllMocks());

test('the place that was asked for last is selected, and no position reaches the log', async () => {
  const { gateway } = freshStore();
  gateway.answerLast(mapPath('autocomplete'));
  // Both searches are under way at once. The list has to belong to the later one, 'melur 5', since
  // its first entry is what the next step looks up.
  await Promise.all(['kenanga', 'melur 5'].map((text) => store.dispatch(getAddressList(text))));
  const [{ text }] = store.getState().ostra.smartMap.list_of_address ?? [];
  gateway.answerLast(mapPath('reversegeocode'));
  // The position is asked for first and the typed address second, so the selection must end up as
  // Lorong Melur 5 and not as the street in town.
  await Promise.all([store.dispatch(getAddressByCoordinates(town)), store.dispatch(getGeocodeByAddress(text))]);
  // An answer without any address counts as not ok. The checks below show that it leaves the
  // earlier selection in place.
  gateway.plan(mapPath('reversegeocode'), { body: [] });
  expect((await store.dispatch(getAddressByCoordinates(town))).ok).toBe(false);

  const { ostra, apilog } = store.getState();
  expect(ostra.smartMap.selectedAddress).toMatchObject({
    street: 'Lorong Melur 5',
    latitude: ostra.smartMap.geocode?.lat,
  });
  // Proves that the calls were logged at all. Without it, the next check would pass on an empty
  // log.
  expect(JSON.stringify(apilog)).toContain('reversegeocode');
  // The digits are the beginnings of the two longitudes in use: 101.6937 for town and 100.2593 for
  // suburb.
  expect(JSON.stringify(apilog)).not.toMatch(/101\.69|100\.25/);
});

describe('on the map', () => {
  test('a customer is found, searches elsewhere, narrows the houses and picks one', async () => {
    placePhone(town);
    const { gateway } = await openScreen('SearchAddress', { signedInAs: 'ravi' });
    await screen.findByText(/^Residensi Sastria/);
    await pressButton('Search your location ...');
    await screen.findByText('Your search result will be available here.');
    fireEvent.changeText(screen.getByPlaceholderText('Search your location ...'), 'melur');
    await press(/^Lorong Melur 4/);
    // The button keeps the text that was typed, not the name of the street that was picked.
    await screen.findByRole('button', { name: 'melur' });
    expect((await findMap()).ledTo()).toEqual({ ...suburb, zoom: 18 });

    await pressButton('Use this location');
    await press('Filter');
    // The houses are asked for with the address of the picked place, and its coordinates travel as
    // text.
    expect(gateway.requestsTo(endpoints.getAddressFromSolr)[0].query).toEqual({
      street: 'Lorong Melur 4',
      city: 'Bayan Lepas',
      state: 'PULAU PINANG',
      latitude: '5.2945',
      longitude: '100.2593',
    });
    // A lone bracket is no valid regular expression. Here it has to be taken as plain text that
    // fits no unit.
    await type('UNIT NO.', '(');
    await screen.findByText('No nearby house found.');
    await type('UNIT NO.', '7');
    // With no street chosen, 7 also finds 27, because a part of the number is enough.
    await screen.findByText(/^27, Lorong Melur 4/);
    await choose('STREET', 'Lorong Melur 5');
    // A street takes the unit letter for letter: 17 has gone too.
    expect(screen.getAllByText(/^\d+, Lorong/)).toHaveLength(1);
    await press(/^7, Lorong Melur 5/);
    await reach('zelvoHomeCustomerProfile');
    expect(stored()).toMatchObject({ addressId: 'G8203', houseNo: '7', streetType: 'JALAN' });
  });

  test('a pin without an address goes back, and a failed search shows no houses of the last place', async () => {
    // The phone has no position here, yet the map begins in town, and that is where the failed pin
    // must lead back to.
    placePhone();
    const { gateway } = await openScreen('SearchAddress');
    await screen.findByText(/^Residensi Sastria/);
    const map = await findMap();
    // Planned after the first address was found, so it is the dropped pin that meets the failure.
    gateway.plan(mapPath('reversegeocode'), { status: 500 });
    map.dropPin('Installation address', suburb);
    map.moveTo({ ...suburb, zoom: 18 });
    await screen.findByText(/^Residensi Sastria/);
    // The zoom is left out of the comparison; just the coordinates have to be those of town again.
    await waitFor(() => expect(map.ledTo()).toMatchObject(town));

    await pressButton('Use this location');
    await screen.findByText(/^B-9-03, LEVEL 9, Residensi/);
    await press('Change Location');
    await reach('SearchAddress');
    map.dropPin('Installation address', island);
    await screen.findByText('Jalan Teluk Nipah');
    await pressButton('Use this location');
    // The list of the first place, with B-9-03 in it, must not come back here. With no premises
    // there is no filter link either.
    await screen.findByText('No nearby house found.');
    expect(screen.queryByText('Filter')).toBeNull();
  });
});

describe('the coverage check', () => {
  let isAllowed: jest.SpyInstance;
  // Holds what the app registered for changes of its state, so that returnToApp can call it by
  // hand. Entries leave through remove, as they would on a real unsubscription.
  const listeners = new Set<(state: AppStateStatus) => void>();
  const returnToApp = () =>
    act(async () => {
      for (const tell of listeners) tell('active');
    });

  // Set up anew for each test, because the afterEach above takes the spies away again.
  beforeEach(() => {
    isAllowed = jest.spyOn(location, 'isLocationAllowed').mockResolvedValue(true);
    jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
      listeners.add(listener);
      return { remove: () => void listeners.delete(listener) };
    });
  });

  // The phone gets its place before GeoLocation opens, so the first look for a position already
  // finds it, or finds none when no place is given.
  async function begin(at?: typeof town) {
    const phone = placePhone(at);
    const { gateway } = await openScreen('GeoLocation');
    store.dispatch(setCheckCoverage());
    return { phone, gateway };
  }

  test('lists the premises page by page, filters them, and leads to the plans', async () => {
    const { phone, gateway } = await begin(town);
    await screen.findByText('Petaling Jaya\nSELANGOR');
    // Once the address is shown, the position must no longer be followed.
    expect(phone.isWatched()).toBe(false);
    // The first request uses up the planned failure, so TRY AGAIN gets the list.
    gateway.plan(endpoints.getAddressFromSolr, { status: 500 });
    await press('Confirm Location');
    await press('TRY AGAIN');
    await screen.findByText(/^UNIT B-9-01, LEVEL 9/);

    // The length is read before each stackList. The 62 premises come as 25, then 50, then the
    // remaining 12, and a further call adds nothing.
    const counts = [1, 2, 3, 4].map(() => {
      const { length } = store.getState().pagination.items;
      store.dispatch(stackList());
      return length;
    });
    expect(counts).toEqual([25, 50, 62, 62]);

    // The address of the order is the one that was confirmed.
    await phone.walkTo(suburb);
    // The phone has moved, but coming back to the app while the list is open must start no second
    // lookup. The count stays at the one from the beginning.
    await returnToApp();
    expect(gateway.requestsTo(mapPath('reversegeocode'))).toHaveLength(1);

    await press('Filter');
    await choose('STREET', 'Persiaran Dahlia');
    await type('UNIT NO.', 'zzzz');
    await screen.findByText('No result found\nin this area...');
    await type('UNIT NO.', '10-03');
    await waitFor(() => expect(screen.getAllByText(/^UNIT \S+,/)[0]).toHaveTextContent(/^UNIT D-10-03/));
    await press(/^UNIT D-10-03/);
    // Here the address is stored before a plan is chosen, so the check leads to the plans and not
    // to the personal details.
    await reach('zelvoHomeMain');
    expect(stored()).toMatchObject({ addressId: 'G7306', streetType: 'PERSIARAN', propertyTypeVal: 'High-Rise' });
  });

  const getItNow = (plan: string) => pressButton(`Get It Now, ${plan}`);

  /** From Home to the personal details of an order for the flat that the check found. */
  async function orderCovered(signedInAs?: string) {
    placePhone(town);
    const { gateway } = await openScreen('Home', { signedInAs });
    await pressButton('Fibre Coverage');
    await press('Confirm Location');
    await press(/^UNIT B-9-03/);
    await getItNow('300Mbps');
    return gateway;
  }

  test('lends its house to the sign-up that it led into, through the gate too, and to no other', async () => {
    const gateway = await orderCovered();
    gateway.whoSignsIn = 'aina';
    await press('LOGIN');
    await reach('zelvoHomeMain');
    // The plan is asked for again after the sign-in. It must skip ExistingPlans, since the house
    // from the check is still there.
    await getItNow('300Mbps');
    await reach('zelvoHomeCustomerProfile');
    expect(stored()).toMatchObject({ houseNo: 'B-9-03' });

    // Going Home ends the loan: the same plan now leads to ExistingPlans, and no address is
    // stored.
    await act(async () => goHome());
    await act(async () => navigate('zelvoHomeMain'));
    await getItNow('300Mbps');
    await reach('ExistingPlans');
    expect(stored()).toBeNull();
  });

  test.each(['Home', 'the confirmation'])('lends nothing to the order after one, begun from %s', async (from) => {
    await orderCovered('aina');
    await press('NEXT');
    await pressLabel('International Call Plan');
    await press('NEXT');
    // The order matters, since each press brings up what the next one needs.
    for (const text of ['Installation Details', 'Edit', 'Weekday', 'Confirm']) await press(text);
    await consentToAll();
    await press('Submit');
    await reach('zelvoHomeOrderSubmitted');

    // The one difference between the two cases: the new order starts from Home or straight from
    // the confirmation.
    if (from === 'Home') await act(async () => goHome());
    await act(async () => navigate('zelvoHomeMain'));
    await getItNow('300Mbps');
    await reach('ExistingPlans');
    expect(stored()).toBeNull();
    // The first order included a call plan. In the new draft idd is null and the monthly total is
    // 129, so nothing of that choice was carried over.
    expect(homeSignUpOf(store.getState())).toMatchObject({
      draftInfo: { idd: null, planMonthlyTotalPrice: 129 },
      selectedInstallationSlot: 2,
    });
  });

  test('without premises offers the wait-list, whose way back passes the empty list', async () => {
    const { gateway } = await begin(village);
    await press('Confirm Location');
    await screen.findByText('Would you like to pledge or register under our waitlist?');
    await screen.findByText('High-Rise');
    await pressButton('Back');
    await reach('GeoLocation');

    // Who has left by the time of the answer is not fetched back.
    const release = gateway.hold(endpoints.getAddressFromSolr, { times: 2 });
    await act(async () => navigate('zelvoHomeDeliveryAddress'));
    // Begun while the answers are held, so it is still open when the customer goes back.
    const search = store.dispatch(getAddressListFromSolr(village));
    await act(async () => goBack());
    release();
    // Awaited after the release, because a held search could not finish before it.
    await search;
    expect(openRoutes().at(-1)).toBe('GeoLocation');
  });

  test('goes on by itself when the permission was given in the settings', async () => {
    isAllowed.mockResolvedValue(false);
    const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
    await begin(suburb);
    await press('Go To Settings');
    expect(openSettings).toHaveBeenCalled();
    // Changed before the return, because the return is what makes the app look at the permission
    // again.
    isAllowed.mockResolvedValue(true);
    await returnToApp();
    await screen.findByText('Bayan Lepas\nPULAU PINANG');
    await press('Search for a different location');
    await reach('zelvoHomeMain');
    // begin had set this flag. Choosing another location has to end the check, or the plans would
    // still be treated as part of it.
    expect(store.getState().ostraHome.address.isCheckCoverage).toBe(false);
  });

  // A missing position leads to the manual form where permission is given, and to the settings
  // where it is not. The test name takes the first two values; the button is the expected result.
  test.each([
    ['android', true, 'Enter Address Manually'],
    ['ios', true, 'Enter Address Manually'],
    ['ios', false, 'Go To Settings'],
  ] as const)('without a position on %s, allowed: %s', async (system, isGranted, button) => {
    placePhone();
    isAllowed.mockResolvedValue(isGranted);
    await openScreen('About');
    // Replaced before GeoLocation is mounted, so that its first render already sees the system
    // under test.
    jest.replaceProperty(Platform, 'OS', system);
    await act(async () => navigate('GeoLocation'));
    expect(await screen.findByText(button)).toBeTruthy();
  });
});

test('a typed address needs its lists and its required fields, and a street type only for a landed house', async () => {
  await openScreen('zelvoHomeDeliveryAddress', {
    signedInAs: 'ravi',
    params: { fromNearbyHouseScreen: true },
    prepare: ({ plan }) => plan(endpoints.getListOfValue, { status: 500, times: 3 }),
  });
  // One press has to make up for all three planned failures, as no second TRY AGAIN may be left.
  await pressButton('TRY AGAIN');
  await screen.findByText('Landed');
  expect(screen.getAllByRole('radio')).toHaveLength(2);
  expect(screen.queryByText('TRY AGAIN')).toBeNull();
  await press('Proceed');
  await screen.findByText('Please select this field');
  expect(screen.getAllByText('Please insert this field')).toHaveLength(6);

  const typed = { 'HOUSE/UNIT NO': '9', STREET: 'Ros', SECTION: 'Indah', POSTCODE: '40000', CITY: 'Shah Alam' };
  for (const [label, text] of Object.entries(typed)) await type(label, text);
  await choose('STATE', 'SELANGOR');
  // Listening starts before the first, refused Proceed. The two events expected at the end
  // therefore also show that a refused press logs nothing.
  const events = listenToEvents();
  await press('Landed');
  await press('Proceed');
  // With the five texts and the state filled in, a landed house still lacks its street type. The
  // high-rise below goes through with the same entries.
  expect(screen.getAllByText('Please insert this field')).toHaveLength(1);
  expect(stored()).toBeNull();

  await press('High-Rise');
  await press('Proceed');
  await reach('zelvoHomeCustomerProfile');
  expect(events()).toEqual(['User tap Proceed on manual address [SELANGOR]', 'Submit House']);
  // Optional fields left blank are stored as empty strings, while a high-rise gets no streetType
  // at all.
  expect(stored()).toEqual({
    propertyTypeVal: 'High-Rise',
    houseNo: '9',
    floor: '',
    block: '',
    building: '',
    street: 'Ros',
    section: 'Indah',
    postcode: '40000',
    city: 'Shah Alam',
    state: 'SELANGOR',
    addressSource: 'UserInput',
  });
});
