/*
 * Drives the map and search screens from outside, with a simulated phone position and a simulated
 * back end. The tests press and type as a customer would, then check three things: where the map
 * was led, which requests went out and what is on screen. Several hold back a position or an
 * answer to fix the order in which things arrive. Links are caught before they leave the app.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { defaultRegion, regionAt } from '@/config/map';
import { outletList } from '@/config/support/outlets';
import * as fixes from '@/platform/maps/fixes';
import { goBack, navigate, openRoutes } from '@/routes/navigate';
import { setInternetStatus } from '@/store/core/network';
import { getWifiData } from '@/store/support/wifi.requests';
import { pressButton } from '@/testing/controls';
import { findMap, placePhone } from '@/testing/map';
import type { Network } from '@/testing/network';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/time';
import type { Position } from '@/utils/positions';
import { hotspots } from '../../../../backend/support/hotspots';

const SEARCH = 'Find me wifi at ...';
const aina = { signedInAs: 'aina' };
/**
 * Differs from there in both coordinates, which is what the map needs in order to follow.
 */
const here = { latitude: 3.1491, longitude: 101.6921 };
const there = { latitude: 3.1442, longitude: 101.6985 };

const type = async (field: string, text: string) =>
  fireEvent.changeText(await screen.findByPlaceholderText(field), text);

const queries = (gateway: Network) => gateway.requestsTo(endpoints.getNearByWifiAP).map(({ query }) => query);
/**
 * Builds the query expected for a position, with strings because they are compared as sent. The
 * map asks for 30 records and the suggestions of the search for 10, which tells the two kinds of
 * request apart.
 */
const around = ({ latitude, longitude }: Position, recordPerPage = '30') => ({
  latitude: String(latitude),
  longitude: String(longitude),
  pageNumber: '0',
  recordPerPage,
});

/**
 * The clearing matters if the method is already spied on, as earlier calls would then count. The
 * resolved value keeps a real link from being opened.
 */
const spyOnLinks = () => jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);

afterEach(() => jest.restoreAllMocks());

describe('the hotspot map', () => {
  test('follows a customer who moves in both coordinates, but not under the search, and not once it is closed', async () => {
    const phone = placePhone(here);
    const { gateway } = await openScreen('MapWifi', aina);
    const map = await findMap();
    // A marker on screen proves that the first answer is in before the phone starts to move.
    await screen.findByRole('button', { name: 'Cempaka Kopitiam' });
    expect(map.ledTo()).toEqual(regionAt(here));

    await phone.walkTo(there);
    // Changes the latitude alone, from 3.1442 to 3.2, so the map is expected to stay at there.
    await phone.walkTo({ ...there, latitude: 3.2 });
    expect(map.ledTo()).toEqual(regionAt(there));

    await pressButton(SEARCH);
    // Waits for the suggestions, so that their request is made before the phone moves on.
    await screen.findAllByText(/Jalan/);
    await phone.walkTo(here);
    // The third query comes from the search and carries the latitude 3.2, so the search used the
    // newest position although the map had not followed it. The walk back to here adds no fourth.
    expect(queries(gateway)).toEqual([around(here), around(there), around({ ...there, latitude: 3.2 }, '10')]);

    await act(async () => navigate('Home'));
    await waitFor(() => expect(phone.isWatched()).toBe(false));
  });

  test("on Huawei's services locates once; without a position it shows the default place", async () => {
    // A phone placed without coordinates has no position to give, hence the single query around
    // the default region below.
    const phone = placePhone();
    const { gateway } = await openScreen('HmsMapWifi', aina);
    await screen.findByRole('button', { name: 'Melati Kopitiam' });
    expect(queries(gateway)).toEqual([around(defaultRegion)]);
    expect(phone.isWatched()).toBe(false);
  });

  test('stays with the customer when the single fix fails after the watch has found them', async () => {
    const phone = placePhone();
    let giveUp = () => {};
    // The promise runs its function at once, so giveUp is already the real resolver when the
    // screen opens.
    jest.spyOn(fixes, 'nextFix').mockReturnValue(new Promise((resolve) => (giveUp = () => resolve(undefined))));
    await openScreen('MapWifi', aina);
    const map = await findMap();
    await phone.walkTo(here);
    // The single fix now ends with nothing, after the watch has reported here. Falling back to the
    // default region at this point would take the map away from the customer.
    await act(async () => giveUp());
    expect(map.ledTo()).toEqual(regionAt(here));
  });

  test('asks a guest to sign in, and neither locates nor loads', async () => {
    const phone = placePhone(here);
    const { gateway } = await openScreen('MapWifi');
    expect(await screen.findByText('Enjoy FREE WiFi from Zelvo')).toBeTruthy();
    await pressButton('Login Now');
    // Compared as one list, so that a failure shows the requests, the watch and the open screen
    // together.
    expect([queries(gateway), phone.isWatched(), openRoutes().at(-1)]).toEqual([[], false, 'Login']);
  });

  test('shows a card for each hotspot at a pressed marker, and the way there', async () => {
    placePhone(here);
    const opened = spyOnLinks();
    await openScreen('MapWifi', aina);
    await pressButton('Harmoni Mall Roof Garden');
    // This text is the same on each hotspot card, so counting it counts the cards: three hotspots
    // share that marker.
    expect(await screen.findAllByText('500m')).toHaveLength(3);

    // The index has to point at the hotspot whose marker is pressed next, since its address and
    // coordinates are expected below.
    const { latitude, longitude, fullSiteAddress } = hotspots[3];
    await pressButton('Melati Kopitiam');
    await screen.findByText(fullSiteAddress);
    await pressButton('Directions');
    await pressButton('Drive Along');
    // The outer list also proves that exactly one link was opened, with the hotspot's own
    // coordinates.
    expect(opened.mock.calls).toEqual([[expect.stringContaining(`/drive?to=${latitude},${longitude}&`)]]);
  });
});

describe('the hotspot search', () => {
  test('shows the last keyword that found something, and a pick leads the map there', async () => {
    placePhone(here);
    const { gateway, store } = await openScreen('MapWifi', aina);
    const map = await findMap();
    await pressButton(SEARCH);
    await screen.findByText('Harmoni Mall Level 2');

    // The answer for Clinic is held back while the one for hotel comes through. Once released it
    // is out of date and must not replace the newer rows.
    const release = gateway.hold(endpoints.getWifiData);
    await type(SEARCH, 'Clinic');
    await type(SEARCH, ' hotel');
    await screen.findByText('Melati Hotel');
    release();
    await settle();
    // A search that finds nothing, and then an emptied field, both have to leave the hotel rows in
    // place, or the press further down would find no row.
    await type(SEARCH, 'nowhere');
    await type(SEARCH, '');
    await settle();
    // Index 1 is the second search. Its leading space shows that the text is sent as typed.
    expect(gateway.requestsTo(endpoints.getWifiData)[1].query).toMatchObject({ query: ' hotel', recordPerPage: '10' });

    await pressButton(/^Pelangi Hotel/);
    const picked = hotspots[59];
    // This query fails on more than one match, so it also proves that a single card is shown.
    await screen.findByText('500m');
    expect(screen.getByText(picked.fullSiteAddress)).toBeTruthy();
    expect(map.ledTo()).toEqual(regionAt(picked));
    // In order: the map around the customer, the suggestions, and the map around the pick.
    // Emptying the field added none, because there were still rows to show.
    expect(queries(gateway)).toEqual([around(here), around(here, '10'), around(picked)]);
    // The position went out in queries, and this checks that its latitude did not end up in the
    // stored request log.
    expect(JSON.stringify(store.getState().apilog)).not.toContain(String(here.latitude));
  });

  test('starts no search for a position that comes after the customer has typed', async () => {
    let found = () => {};
    // Holds the position back until found is called, which lets the typing come first.
    jest.spyOn(fixes, 'nextFix').mockReturnValue(new Promise((resolve) => (found = () => resolve(here))));
    const { gateway } = await openScreen('MapSearchWifi', aina);
    await type(SEARCH, 'hotel');
    await act(async () => found());
    await screen.findByText('Melati Hotel');
    // The late position belongs to an effect that has been cleaned up since, so no request for
    // nearby hotspots may follow.
    expect(queries(gateway)).toEqual([]);
  });

  // The first two failures carry a code in their body, and it appears in the line. The cut
  // connection has none, so v: follows directly after Error.
  test.each([
    [{ status: 500, body: { Status: { Code: 5031 } } }, /^Error 5031 v: \S+ \d\d:\d\d$/],
    [{ body: { Status: { Code: 404, Type: 'NOK' } } }, /^Error 404 v: /],
    [{ isCut: true }, /^Error v: /],
  ])('tells of the failure %j, until its own arrow is pressed', async (planned, line) => {
    placePhone(here);
    const { gateway, store } = await openScreen('MapSearchWifi', aina);
    await screen.findByText('Harmoni Mall Level 2');
    // Planned after the suggestions have loaded, so that it is the typed search that fails.
    gateway.plan(endpoints.getWifiData, planned);
    await type(SEARCH, 'hotel');
    expect(await screen.findByText(line)).toBeTruthy();

    // Goes back without the header's arrow, so the failure is not reset and has to show again when
    // the screen is reopened.
    await act(async () => goBack());
    await act(async () => navigate('MapSearchWifi'));
    expect(screen.getByText('Uh oh! something went wrong')).toBeTruthy();
    await pressButton('Back');
    expect(store.getState().maps.wifi.hasError).toBe(false);
  });

  test('tells a failure of the map from a lost connection', async () => {
    placePhone(here);
    const prepare = ({ plan }: Network) => plan(endpoints.getNearByWifiAP, { status: 500 });
    // Starts on another screen so that suggestions can be put into the store before the map makes
    // its failing request.
    const { store } = await openScreen('Home', { ...aina, prepare });
    // With suggestions at hand the search asks for none, whose answer would clear the failure.
    await store.dispatch(getWifiData('hotel'));
    await act(async () => navigate('MapWifi'));
    await waitFor(() => expect(store.getState().maps.wifi.hasError).toBe(true));
    await pressButton(SEARCH);
    // The map's failure sets hasError without an error object, which is what selects this message
    // over the general one.
    expect(await screen.findByText("Uh oh! We couldn't locate the wifi")).toBeTruthy();
    // The failure is still in the store, so this shows that being offline takes precedence over
    // it.
    act(() => void store.dispatch(setInternetStatus(false)));
    expect(screen.getByText('You seem to be offline')).toBeTruthy();
    await pressButton('Back');
    // The arrow has cleared the failure but not the lost connection, so the map underneath shows
    // its banner.
    expect(await screen.findByText('No Internet Connection')).toBeTruthy();
  });
});

describe('the outlets', () => {
  const NAME = 'Enter DevovAdere Name';

  test('are found by any part of their names, letter for letter', async () => {
    await openScreen('Map');
    // Two spaces bring up the whole list, spaces around a word are ignored and capitals do not
    // matter. The last two would mean something in a regular expression, but here they are
    // ordinary characters that occur in no name.
    for (const [text, count] of Object.entries({ '': 0, '  ': 85, ' kota ': 3, IPOH: 1, '.*': 0, '(': 0 })) {
      await type(NAME, text);
      // The pattern wants a character after the space, so the bare caption in the header is not
      // counted. The text is part of the comparison to show which entry failed.
      expect([text, screen.queryAllByText(/^DevovAdere ./).length]).toEqual([text, count]);
    }
    // As many distinct positions as outlets found above. The card depends on it, since it takes
    // the first outlet at a point.
    expect(new Set(outletList.map(({ latitude, longitude }) => `${latitude} ${longitude}`)).size).toBe(85);
  });

  test('show their card after a pick from the list, not after a press on the marker', async () => {
    const phone = placePhone(here);
    const opened = spyOnLinks();
    await openScreen('Map');
    const map = await findMap();
    expect([map.ledTo(), phone.isWatched()]).toEqual([defaultRegion, false]);
    // Outlets are marked once the map has a region. No position arrives in this test, so moving
    // the map has to supply one.
    map.moveTo(regionAt(outletList[0]));
    await pressButton(outletList[0].siteName);
    expect(screen.queryByText('Operation Hour')).toBeNull();

    await type(NAME, 'shah');
    fireEvent.press(screen.getByText('DevovAdere Shah Alam'));
    // The index has to match the name pressed above, because its address and position are
    // compared.
    const outlet = outletList[10];
    expect(map.ledTo()).toEqual(regionAt(outlet));
    expect(screen.getByText(outlet.fullSiteAddress)).toBeTruthy();
    await pressButton('SHOW ME THE WAY');
    // A message may open another screen over the question.
    const question = () => screen.queryByText('Choose an app to guide you', { includeHiddenElements: true });
    await act(async () => navigate('Inbox'));
    // Hidden elements are included in the lookup, so null means that the question is really gone
    // while the other screen is on top.
    expect(question()).toBeNull();
    await act(async () => goBack());
    // The card kept its state underneath, so the question returns without another press on the
    // button.
    expect(question()).toBeTruthy();
    await pressButton('Zelvo Maps');
    expect(opened.mock.calls).toEqual([
      [expect.stringMatching(/to=3.073281,101.518461&name=DevovAdere%20Shah%20Alam$/)],
    ]);
  });
});
