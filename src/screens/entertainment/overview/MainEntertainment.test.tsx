import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState, Linking, Platform } from 'react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { URL } from '@/config/backEnd/url';
import { settings } from '@/config/settings';
import { goBack, navigationRef } from '@/routes/navigate';
import { getAddonOpenOrderSuccess } from '@/store/addOns/checkAddon';
import { getAddonSubscribedStarted } from '@/store/addOns/getAddon';
import { getAddonSubscribed } from '@/store/addOns/getAddon.requests';
import { getPendingOttActivationAccountList, getTvAppsSubscription } from '@/store/entertainment/tvApps.requests';
import { consentToAll, pressButton } from '@/testing/controls';
import { reach } from '@/testing/shown';
import { pickFibre } from '@/testing/streaming';
import { findWebPage } from '@/testing/webPage';
import { ACTIVATION_LINK } from '../../../../backend/entertainment/heldApps';

const { getTvAppsEntitlementList: entitlements } = endpoints;
const ainas = { accountType: 'Broadband', accountId: 'aina.rahman@zelvo' };

/** Aina's service, as its details leave it. */
async function withPlans() {
  const opened = await pickFibre('aina');
  await opened.store.dispatch(getTvAppsSubscription(ainas.accountId));
  const openURL = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  return { ...opened, opened: () => openURL.mock.calls.flat() };
}

const params = () => navigationRef.getCurrentRoute()?.params;

test('shows television and every app in its place, and each leads on with what it knows', async () => {
  const { gateway, open, opened } = await withPlans();
  await open('MainEntertainment');
  for (const text of [
    'Family Pack',
    'Please login using aina.rahman@iptv',
    'Netflix Standard',
    'Login ID:  0198765432',
    'Switching in progress ...',
    'Animvo',
  ]) {
    expect(await screen.findByText(text)).toBeTruthy();
  }
  expect(screen.getAllByText('Zelvo TV Box')).toHaveLength(2);
  for (const text of ['Viewlo', 'Layaro', 'Melodo', 'Free Zelvo TV Box']) expect(screen.queryByText(text)).toBeNull();
  expect(gateway.requestsTo(entitlements).map(({ body }) => body)).toEqual([
    { ...ainas, tvPackName: 'Family', internetPlanName: 'zelvo Home 300Mbps' },
  ]);
  expect(gateway.requestsTo(endpoints.getTvAppsProductCatalogSoftBundle).map(({ query }) => query)).toEqual([
    { tvPackName: 'Family', internetPlanName: 'zelvo%20Home%20300Mbps', addOns: 'true' },
  ]);

  for (const [name, route, given] of [
    ['Activate Viewlo, Dramora', 'TvappList', { groupList: [{ ottName: 'Viewlo' }, { ottName: 'Dramora' }] }],
    ['Activate Kidolo', 'TvappList', { type: 'P20', bundleType: 'Soft Bundle' }],
    ['Activate Disney+ Hotstar', 'TvappList', { type: 'NotP1' }],
    ['Re-Switch Dokuvi', 'TvappSwitchList', { ottPlanId: 'P11', selectedAppToSwitch: { ottName: 'Dokuvi' } }],
  ] as const) {
    await pressButton(name);
    await reach(route);
    expect(params()).toMatchObject(given);
    await act(async () => goBack());
  }
  expect(gateway.requestsTo(entitlements)).toHaveLength(1);

  await pressButton('Watch Now Animvo');
  await pressButton('Watch Now Zelvo TV app');
  expect(opened()).toEqual([
    expect.stringMatching(/\/ott\/partner\/animvo$/),
    Platform.OS === 'android' ? settings.tvApp.scheme : URL.zelvoTV,
  ]);

  fireEvent.press(screen.getByText('Change mobile no'));
  const { source, isPrivate } = await findWebPage();
  expect(isPrivate).toBe(true);
  expect(source).toEqual({
    address: URL.drupal.disneyChangeNumber,
    form: { accountId: ainas.accountId, ottUserId: '0198765432', ottTxnId: 7002 },
  });
});

test("an app with an activation link asks once for its partner's page; an answer without one is a failure", async () => {
  const { gateway, open, opened } = await withPlans();
  await open('MainEntertainment');
  gateway.plan(ACTIVATION_LINK, { status: 200, body: {} });
  await pressButton('Activate Cinevo');
  expect(await screen.findByText('Activation Failed')).toBeTruthy();
  await pressButton('Okay');

  for (const count of [1, 2]) {
    await pressButton('Activate Cinevo');
    await waitFor(() => expect(opened()).toEqual(Array(count).fill(expect.stringContaining('/cinevo?token='))));
  }
  const app = { ottMerchantId: 33, ottPlanType: 'Bundle', ottPlanId: 'P1', ottProductId: 'P1-CINEVO' };
  expect(gateway.requestsTo(ACTIVATION_LINK).map(({ body }) => body)).toEqual(
    Array(2).fill({ ...ainas, ...app, tokenErrorUrl: settings.tokenErrorUrl }),
  );
});

test('what was ordered or activated shows on the way back', async () => {
  const returns = jest.spyOn(AppState, 'addEventListener');
  const { gateway, open } = await withPlans();
  await open('MainEntertainment');
  await open('TvappAlacarteList');
  await pressButton('ADD Melodo');
  await pressButton('NEXT');
  await screen.findByText('Verified');
  await consentToAll();
  await pressButton('SUBMIT');
  await pressButton('BACK TO MY ENTERTAINMENT');
  await pressButton('Okay');
  await reach('MainEntertainment');
  expect(await screen.findByText('Melodo')).toBeTruthy();

  // The page of this partner opens outside the app.
  await pressButton('Activate Cinevo');
  await waitFor(() => expect(gateway.requestsTo(ACTIVATION_LINK)).toHaveLength(1));
  const asked = gateway.requestsTo(entitlements).length;
  await act(async () => {
    for (const [, listener] of returns.mock.calls) listener('active');
  });
  await waitFor(() => expect(gateway.requestsTo(entitlements)).toHaveLength(asked + 1));
});

test('a pack and an open-order check that answer late still count, but load nothing under another page', async () => {
  const { gateway, store, open } = await withPlans();
  const askedPacks = () => gateway.requestsTo(entitlements).map(({ body }) => body.tvPackName);
  store.dispatch(getAddonSubscribedStarted());
  await open('MainEntertainment');
  await screen.findByText('Animvo');
  await open('TvappAlacarteList');
  await act(() => store.dispatch(getAddonSubscribed(store.getState().accounts.accountDetails.currentService.acctObj)));
  expect(askedPacks()).toEqual(['']);

  await act(async () => goBack());
  await waitFor(() => expect(askedPacks()).toEqual(['', 'Family']));
  expect(screen.queryByText('UPGRADE TO ULTIMATE PACK')).toBeNull();
  await act(async () => store.dispatch(getAddonOpenOrderSuccess(false)));
  fireEvent.press(screen.getByText('UPGRADE TO ULTIMATE PACK'));
  await reach('TvpackList');
});

test("Home's prompt goes when the customer leaves with nothing left to activate", async () => {
  const { gateway, store, open } = await withPlans();
  const pending = () => store.getState().tvApps.pendingActivateAccountList;
  await act(() => store.dispatch(getPendingOttActivationAccountList()));
  await open('MainEntertainment');
  await screen.findByText('Animvo');
  expect(pending()).toHaveLength(1);
  gateway.plan(endpoints.getTvAppsPendingActivation, { body: { accountList: [] } });
  await open('Home');
  await waitFor(() => expect(pending()).toEqual([]));
});

test('without the plans of a service nothing is asked for', async () => {
  const { gateway, open } = await pickFibre('aina');
  await open('MainEntertainment');
  expect(await screen.findByText('Entertainment Pack')).toBeTruthy();
  expect(screen.queryByText('Streaming Apps')).toBeNull();
  expect(gateway.requestsTo(entitlements)).toEqual([]);
});
