import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openBrowserAsync } from 'expo-web-browser';

import { endpoints } from '@/config/endpoints';
import { scratchAndWin } from '@/config/scratchAndWin';
import { navigationRef } from '@/routes/navigate';
import { logoutDispatch } from '@/store/identity/profile.signOut';
import { openScreen } from '@/testing/openScreen';
import { findWebPage } from '@/testing/webPage';

jest.mock('expo-web-browser', () => ({ ...jest.requireActual('expo-web-browser'), openBrowserAsync: jest.fn() }));

const stack = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

test('whoever signs in to watch sees the videos, and a banner for the one that is still to come', async () => {
  const { gateway, store } = await openScreen('FunAtZelvo');
  await waitFor(() => expect(store.getState().campaign.campaign.specialContentItem).toHaveLength(3));
  expect(screen.queryAllByTestId('web view')).toEqual([]);
  gateway.whoSignsIn = 'aina';
  await press('LOGIN/REGISTER TO WATCH');
  expect(await screen.findByText('The best of the season')).toBeTruthy();
  expect(screen.getAllByTestId('web view')).toHaveLength(2);
});

test('the prize page loads again after a failure, outlasts a sign-out, and opens the campaign', async () => {
  const { store } = await openScreen('FunAtZelvoDetail', {
    signedInAs: 'aina',
    prepare: ({ plan }) => plan(endpoints.getFunZelvoContent, { status: 500 }),
  });
  await press('TRY AGAIN');
  await screen.findByText('Prizes available to be won');
  await act(async () => store.dispatch(logoutDispatch()));
  await press('Join Now');
  await waitFor(() => expect(jest.mocked(openBrowserAsync).mock.lastCall?.[0]).toMatch(/\/personal\/lucky-draw$/));
});

test('the page of the campaign shows in a sandbox', async () => {
  await openScreen('CampaignWebView');
  const page = await findWebPage();
  expect(page).toMatchObject({ source: { address: expect.stringMatching(/lucky-draw$/) }, isTrusted: undefined });
  await press('Back');
  await waitFor(() => expect(stack()).toEqual(['Tab']));
});

test.each([
  ['ostraHome', /index-home\.html$/, 'zelvoHomeMain'],
  [undefined, /index-mobile\.html$/, 'zelvoMobileMain'],
])('the game of %s runs the script in %s, and gives way to %s', async (navFrom, address, landing) => {
  await openScreen('ScratchAndWin', { params: { navFrom } });
  const page = await findWebPage();
  expect(page).toMatchObject({ source: { address: expect.stringMatching(address) }, isTrusted: undefined });
  expect(page.script).toContain('You have won');
  expect(page.system.onMessage).toBeUndefined();
  await press('Back');
  await waitFor(() => expect(stack()).toEqual(['Tab', landing]));
});

test('the text of an error is no script', async () => {
  const { gateway } = await openScreen('ScratchAndWin', {
    prepare: ({ plan }) => plan(scratchAndWin.script, { status: 404, body: 'alert(1)' }),
  });
  await waitFor(() => expect(gateway.requestsTo(scratchAndWin.script)).toHaveLength(1));
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(screen.queryByTestId('web view')).toBeNull();
  expect(screen.getByRole('button', { name: 'Back' })).toBeTruthy();
});
