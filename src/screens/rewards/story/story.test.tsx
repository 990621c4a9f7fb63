/*
 * Plays the report from the banner on Home to the place where a page's button leads. `play`
 * restores saved banner ids, opens Home and presses the banner; the tests then read the screen and
 * the current route. They cover the order of the pages, a story of one page, and a page that fails
 * to load.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { endpoints } from '@/config/backEnd/endpoints';
import { navigationRef } from '@/routes/navigate';
import type { Network } from '@/testing/network';
import { openScreen } from '@/testing/openScreen';

/**
 * A function, so that each try inside `waitFor` reads the route of that moment.
 */
const here = () => navigationRef.getCurrentRoute();

/** As after a restart: the banner is there, and no membership. */
async function play(bannerIds: number[], prepare?: (gateway: Network) => void) {
  // Only the ids and the date range are saved; the pages themselves are still to be fetched when
  // the banner is pressed.
  const personalizedrewards = { bannerUrl: 'banner', bannerIds, reportDateRange: 'May to June' };
  await openScreen('Home', { signedInAs: 'aina', saved: { points: { memberId: 7001 }, personalizedrewards }, prepare });
  const banner = await screen.findByRole('button', { name: 'Your personalised Zelvo Rewards report' });
  await act(async () => fireEvent.press(banner));
}

// The ids are out of order on purpose: 3, 1, 2 must open on page 1, and 4, 2 on page 2 although 4
// is listed first.
test.each([
  [[3, 1, 2], 'See my benefits', { name: 'RewardsScreen' }],
  [[4, 2], 'Get a bill rebate', { name: 'SelectAccountScreen', params: { rewardsItem: { id: 11 } } }],
  [[4, 3], 'Find the next one', { name: 'BrowseRewards', params: { typeName: 'Vouchers' } }],
])('the pages %j begin with the lowest, whose "%s" leads on', async (ids, label, route) => {
  await play(ids);
  const button = await screen.findByText(label);
  expect(screen.getByText('May to June')).toBeTruthy();
  fireEvent.press(button);
  await waitFor(() => expect(here()).toMatchObject(route));
});

test('a single page has no bar; its faces lead to the store and to support', async () => {
  // The spy keeps the addresses from leaving the test and records them in the order of the
  // presses.
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await play([4]);
  fireEvent.press(await screen.findByLabelText('Sad'));
  fireEvent.press(screen.getByLabelText('Happy'));
  await waitFor(() => expect(opened).toHaveBeenCalledTimes(2));
  // Each call has one argument, so `flat` leaves a plain list of addresses: the mail of the sad
  // face first, then the store.
  expect(opened.mock.calls.flat()).toEqual([
    expect.stringMatching(/^mailto:help@example.com\?subject=dodirad%20app&body=Name%3A%0D%0Azelvo/),
    expect.stringMatching(/^market:/),
  ]);
  expect(screen.queryByText('May to June')).toBeNull();
});

test('one lost page closes the story with a word', async () => {
  // Two pages are asked for and one cut is planned, so a single failure is enough to end the
  // story, with the customer on Home.
  await play([1, 2], (gateway) => gateway.plan(endpoints.getPersonalizedReward, { isCut: true }));
  await screen.findByText('Unable to proceed');
  expect(here()?.name).toBe('Home');
});
