/*
 * Checks the campaign screens and the two games from the outside: videos behind a sign-in, the
 * prize page, the campaign's web page and the scripts that the games run. The gateway is planned
 * before a screen opens, so its very first load meets the failure or the empty answer. What
 * reaches a web page is read from its props, and leaving is checked by the routes that remain.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { openBrowserAsync } from 'expo-web-browser';
import { endpoints } from '@/config/backEnd/endpoints';
import { scratchAndWin } from '@/config/offers/scratchAndWin';
import { wheelFiles } from '@/config/rewards/spinTheWheel';
import { openRoutes } from '@/routes/navigate';
import { logoutDispatch } from '@/store/identity/profile.signOut';
import { pressButton } from '@/testing/controls';
import { openScreen } from '@/testing/openScreen';
import { findWebPage } from '@/testing/webPage';

// Only the call that opens the browser is replaced; the rest of the module stays real. The test of
// the prize page reads the address from it.
jest.mock('expo-web-browser', () => ({ ...jest.requireActual('expo-web-browser'), openBrowserAsync: jest.fn() }));

test('whoever signs in to watch sees the videos, and a banner for the one that is still to come', async () => {
  const { gateway, store } = await openScreen('FunAtZelvo');
  // Waits for the three items first. Without that, finding no web view would prove only that
  // nothing had loaded, not that a guest is kept from watching.
  await waitFor(() => expect(store.getState().campaign.campaign.specialContentItem).toHaveLength(3));
  expect(screen.queryAllByTestId('web view')).toEqual([]);
  gateway.whoSignsIn = 'aina';
  await pressButton('LOGIN/REGISTER TO WATCH');
  expect(await screen.findByText('The best of the season')).toBeTruthy();
  // Three items are loaded but just two have a player, as the third has no video yet.
  expect(screen.getAllByTestId('web view')).toHaveLength(2);
});

test('the prize page loads again after a failure, outlasts a sign-out, and opens the campaign', async () => {
  const { store } = await openScreen('FunAtZelvoDetail', {
    signedInAs: 'aina',
    prepare: ({ plan }) => plan(endpoints.getFunZelvoContent, { status: 500 }),
  });
  await pressButton('TRY AGAIN');
  await screen.findByText('Prizes available to be won');
  // The content must survive the sign-out: the button needs its link afterwards.
  await act(async () => store.dispatch(logoutDispatch()));
  await pressButton('Join Now');
  await waitFor(() => expect(jest.mocked(openBrowserAsync).mock.lastCall?.[0]).toMatch(/\/personal\/lucky-draw$/));
});

test('the page of the campaign shows in a sandbox', async () => {
  await openScreen('CampaignWebView');
  const page = await findWebPage();
  expect(page).toMatchObject({ source: { address: expect.stringMatching(/lucky-draw$/) }, isTrusted: undefined });
  await pressButton('Back');
  await waitFor(() => expect(openRoutes()).toEqual(['Tab']));
});

// An undefined navFrom leads to the mobile game, so a screen opened without parameters still has a
// page and a landing.
test.each([
  ['ostraHome', /index-home\.html$/, 'zelvoHomeMain'],
  [undefined, /index-mobile\.html$/, 'zelvoMobileMain'],
])('the game of %s runs the script in %s, and gives way to %s', async (navFrom, address, landing) => {
  await openScreen('ScratchAndWin', { params: { navFrom } });
  const page = await findWebPage();
  expect(page).toMatchObject({ source: { address: expect.stringMatching(address) }, isTrusted: undefined });
  expect(page.script).toContain('You have won');
  // Without a handler, messages posted by the game have nowhere to go in the app.
  expect(page.system.onMessage).toBeUndefined();
  await pressButton('Back');
  await waitFor(() => expect(openRoutes()).toEqual(['Tab', landing]));
});

// A body alone is not enough to run. The rows cover a script that came with a 404, an empty one,
// one with unexpected content, and a campaign that failed to load.
test.each([
  ['ScratchAndWin', scratchAndWin.script, { status: 404, body: 'alert(1)' }],
  ['ScratchAndWin', scratchAndWin.script, { body: '' }],
  ['SpinTheWheel', wheelFiles.script, { body: 'steal()' }],
  ['CampaignWebView', endpoints.getFunZelvoContent, { status: 500 }],
] as const)('%s opens no page after %s gave %j, until it is tried again', async (route, path, answer) => {
  await openScreen(route, { prepare: ({ plan }) => plan(path, answer) });
  await screen.findByText('TRY AGAIN');
  expect(screen.queryByTestId('web view')).toBeNull();
  expect(screen.queryByText('Login Now')).toBeNull();
  await pressButton('TRY AGAIN');
  // The campaign page may have no script at all, hence the empty default. For the games this shows
  // that the refused body isn't kept for the second try.
  expect((await findWebPage()).script ?? '').not.toMatch(/alert\(1\)|steal/);
});

test.each(['CampaignWebView', 'FunAtZelvoDetail'] as const)(
  '%s waits for no campaign when none is on',
  async (route) => {
    await openScreen(route, {
      signedInAs: 'aina',
      // The request succeeds but holds no campaign. That has to end in the empty page, neither in
      // an error nor in endless loading.
      prepare: ({ plan }) => plan(endpoints.getFunZelvoContent, { body: { response: null } }),
    });
    expect(await screen.findByText("It's quiet here...")).toBeTruthy();
  },
);
