/*
 * Checks how the map groups, draws and follows through the handle that show returns: moveTo plays
 * the map coming to rest somewhere, and ledTo tells where the component last sent it. The two
 * differ once the customer pans, which is what the tests on following rely on. Markers are found
 * by their labels, as buttons.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, type ReactElement, useEffect, useState } from 'react';
import { Provider } from 'react-redux';

import { SiteMap } from '@/components/page/map/SiteMap';
import { watchPosition } from '@/platform/maps/position';
import { findMap, placePhone } from '@/testing/map';
import { freshStore } from '@/testing/openScreen';

/**
 * Market and Station lie 0.0002 degrees of latitude and 0.0004 of longitude apart: one marker at
 * zoom 12, two at 17.
 */
const market = { siteName: 'Market', latitude: 3.145712, longitude: 101.695301 };
const station = { siteName: 'Station', latitude: 3.145912, longitude: 101.695701 };
const airport = { siteName: 'Airport', latitude: 2.9456, longitude: 101.7072 };
const start = { latitude: 3.1, longitude: 101.6, zoom: 12 };

function show(map: ReactElement) {
  const { store } = freshStore();
  render(map, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });
  return findMap();
}

const markers = () => screen.queryAllByRole('button').map(({ props }) => props['aria-label']);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('sites close together share a marker, which leads to where each has its own', async () => {
  const onPress = jest.fn();
  // Nowhere has a latitude beyond 90 and gets no marker, yet it keeps its index, so Market is
  // still found as row 1.
  const rows = [{ siteName: 'Nowhere', latitude: 101.7, longitude: 3.1 }, market, station, airport];
  const map = await show(<SiteMap region={start} sites={{ rows, glyph: 'ionic:wifi', selected: station, onPress }} />);
  expect(markers().sort()).toEqual(['2 places', 'Airport']);

  press('2 places');
  // The middle of the two: (3.145712 + 3.145912) / 2 = 3.145812 for the latitude.
  expect(map.ledTo()).toEqual({
    latitude: expect.closeTo(3.1458, 4),
    longitude: expect.closeTo(101.6955, 4),
    zoom: 17,
  });
  // Still counts as 17, because 0.01 is added before rounding down; 16.9999 alone would give 16.
  map.moveTo({ ...map.ledTo(), zoom: 16.9999 });
  expect(markers().sort()).toEqual(['Market', 'Station']);
  expect(screen.UNSAFE_getByProps({ isOnTop: true }).props.label).toBe('Station');

  press('Market');
  expect(onPress.mock.calls).toEqual([[market]]);
});

test('of 2,000 sites only those around the screen have a marker, and a pan draws none of them again', async () => {
  // One site every 0.001 degrees northwards: site 1000 stands at latitude 4, site 1500 at 4.5.
  const rows = Array.from({ length: 2000 }, (_, step) => ({
    ...market,
    siteName: `${step}`,
    latitude: 3 + step / 1000,
  }));
  const at = (latitude: number) => ({ ...market, latitude, zoom: 17 });
  const map = await show(<SiteMap region={at(4)} sites={{ rows, glyph: 'ionic:wifi', onPress() {} }} />);
  const drawn = () => screen.getByRole('button', { name: '1000' }).props;
  const before = drawn();
  expect(markers().length).toBeLessThan(25);

  map.moveTo(at(4.005));
  // The very same props object shows that React has not rendered this marker again.
  expect(drawn()).toBe(before);
  map.moveTo(at(4.5));
  expect([markers().includes('1500'), markers().includes('1000')]).toEqual([true, false]);
});

/**
 * The mock records each region and also hands it back as `region`, as a screen may do.
 */
function Following({ told }: { told: jest.Mock }) {
  const [region, setRegion] = useState(start);
  useEffect(() => watchPosition((fix) => setRegion({ ...fix, zoom: 12 })), []);
  return <SiteMap region={region} onRegionChange={told.mockImplementation(setRegion)} />;
}

test('the map follows its screen, and stays where the customer has moved it', async () => {
  const panned = { latitude: 3.2, longitude: 101.8, zoom: 14 };
  const told = jest.fn();
  const phone = placePhone();
  const map = await show(<Following told={told} />);

  // A millionth of a degree is less than a point at zoom 12, so this is not told as a move.
  map.moveTo({ ...start, latitude: 3.100001 });
  map.moveTo(panned);
  expect(told.mock.calls).toEqual([[panned]]);
  // The panned region came back as `region`, but the map is there already, so no new glide starts.
  expect(map.ledTo()).toEqual(start);

  await phone.walkTo({ latitude: 3.3, longitude: 101.5 });
  expect(map.ledTo()).toEqual({ latitude: 3.3, longitude: 101.5, zoom: 12 });
});

test('a dropped pin tells where it is; a position that is none shows no map', async () => {
  const pin: ComponentProps<typeof SiteMap>['pin'] = {
    position: start,
    label: 'Your address',
    picture: 'https://site.example/pin.png',
    size: [110, 140],
    anchor: [50, 110],
    onDrop: jest.fn(),
  };
  const map = await show(<SiteMap region={start} pin={pin} />);
  map.dropPin('Your address', airport);
  expect(pin.onDrop).toHaveBeenCalledWith({ latitude: 2.9456, longitude: 101.7072 });

  screen.rerender(<SiteMap region={{ ...start, latitude: Number.NaN }} pin={pin} />);
  expect(screen.queryByTestId('map')).toBeNull();
});
