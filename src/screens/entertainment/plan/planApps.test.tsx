import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { goBack, openRoutes } from '@/routes/navigate';
import { getTvAppListFailed } from '@/store/entertainment/tvApps';
import { openNamedRoute } from '@/store/messages/openFromOutside';
import { button, consentToAll, pressButton } from '@/testing/controls';
import { openScreen } from '@/testing/openScreen';
import { pressBackKey } from '@/testing/payment';
import { reach } from '@/testing/shown';
import { pickFibre, submitAndLookElsewhere, typeLoginId } from '@/testing/streaming';
import { settle } from '@/testing/time';

const { getTvAppsProductCatalogV2: bundles, getTvAppsVerify: checks, requestTvAppsActivation: orders } = endpoints;

/** Aina's summary of a soft bundle with one app, ready to be sent. */
async function reviewSoftBundle() {
  const opened = await pickFibre('aina');
  await opened.open('TvappList', { type: 'P20' });
  await screen.findByText('Kidolo');
  await pressButton('NEXT');
  await consentToAll();
  return opened;
}

test('a refused login id holds the order back until it is corrected; Netflix is left for its own pages', async () => {
  const { gateway, store, open } = await pickFibre('maju');
  await open('TvappList', { type: 'NotP1' });
  for (const text of ['Activate Netflix at next step', 'LOGIN ID :  kedaimaju@zelvobiz', 'LOGIN ID :  0123456789']) {
    expect(await screen.findByText(text)).toBeTruthy();
  }
  expect(gateway.requestsTo(bundles).map(({ query }) => query)).toEqual([
    { tvPackName: 'Ultimate Plus', internetPlanName: 'zelvo%20Biz%20300Mbps' },
  ]);
  const release = gateway.hold(checks);
  await pressButton('NEXT');
  await screen.findByText('Validating apps ...');
  release();
  await consentToAll();
  expect(openRoutes().slice(-2)).toEqual(['TvappList', 'TvappReviewOrder']);
  expect(screen.getByText('Verify Failed')).toBeTruthy();
  expect(screen.queryByRole('link', { name: 'EDIT Viewlo' })).toBeNull();
  expect(button('NEXT')).toBeDisabled();

  // Two forms are open at once: each app is checked with what was typed for it.
  await typeLoginId('Dramora', 'Mobile Number', '0171112222');
  await typeLoginId('Cinevo', 'Email Address', 'films@example.com');
  for (const verify of screen.getAllByText('VERIFY')) fireEvent.press(verify);
  await waitFor(() => expect(button('NEXT')).toBeEnabled());
  await pressButton('NEXT');
  await reach('TvappNetflixToken');

  expect(gateway.requestsTo(orders).map(({ body }) => body)).toEqual([
    {
      custName: 'Farid Osman',
      custEmail: 'maju@example.com',
      tvPackName: 'Ultimate Plus Pack',
      iptvId: 'kedaimaju@iptv',
      ottPlanId: 'P4',
      accountType: 'Broadband',
      accountId: 'kedaimaju@zelvobiz',
      ottOrder: [
        [31, 'P4-VIEWLO', 'zelvo', 'kedaimaju@zelvobiz'],
        [32, 'P4-DRAMORA', 'mobile', '0171112222'],
        [33, 'P4-CINEVO', 'email', 'films@example.com'],
      ].map(([ottMerchantId, ottProductId, ottLoginType, ottUserId]) => ({
        ottMerchantId,
        ottProductId,
        ottOmgId: expect.any(String),
        ottLoginType,
        ottUserId,
      })),
    },
  ]);

  await open('TvappStatus');
  for (const text of ['OTT1001', 'Activation at Netflix App', 'Login ID: 0171112222']) {
    expect(await screen.findByText(text)).toBeTruthy();
  }
  await pressButton('BACK TO HOME');
  await reach('Home');
  expect(store.getState().tvApps).toMatchObject({ order: { refNo: null }, tvAppList: [] });
});

test('nothing is ordered while a login id is being replaced, and only status 200 accepts one', async () => {
  const { gateway } = await reviewSoftBundle();
  expect(screen.queryByText('Golvio')).toBeNull();
  expect(button('SUBMIT')).toBeEnabled();
  const release = gateway.hold(checks, { status: 201, body: {} });
  await typeLoginId('Kidolo', 'Email Address', 'kids@example.com');
  fireEvent.press(screen.getByText('VERIFY'));
  expect(button('SUBMIT')).toBeDisabled();
  release();
  expect(await screen.findByText('Verify Failed')).toBeTruthy();
  expect(button('SUBMIT')).toBeDisabled();
});

test('an order that is accepted while a link shows another service is confirmed on the way back', async () => {
  const { gateway } = await reviewSoftBundle();
  await submitAndLookElsewhere(gateway);
  await pressButton('SUBMIT');
  expect(await screen.findByText('OTT1001')).toBeTruthy();
  expect(gateway.requestsTo(orders)).toHaveLength(1);
});

test('an order that is not accepted says so and can be sent again; an accepted one needs no reference', async () => {
  const { gateway, store } = await reviewSoftBundle();
  const errors = [{ message: 'Account Has Pending Activation Order' }];
  for (const [answer, text] of [
    [{ status: 409, body: { status: { errors } } }, /There is open order waiting/],
    [{ status: 202, body: { response: { orderRefNo: 'OTT1' } } }, 'Unable to proceed'],
    [{ body: { Status: { Type: 'NOK' } } }, 'Unable to proceed'],
    [{ isCut: true }, 'Unable to proceed'],
  ] as const) {
    gateway.plan(orders, answer);
    await pressButton('SUBMIT');
    expect(await screen.findByText(text)).toBeTruthy();
    await pressButton('Okay');
    expect(store.getState().tvApps.order.refNo).toBeNull();
  }
  gateway.plan(orders, { status: 201, body: {} });
  await pressButton('SUBMIT');
  expect(await screen.findByText('Login ID: aina@example.com')).toBeTruthy();
  await reach('TvappStatus');
});

test('who comes back to the summary after the order can neither change it nor send it again', async () => {
  const { gateway, store } = await reviewSoftBundle();
  await typeLoginId('Kidolo', 'Email Address', 'kids@example.com');
  await pressButton('SUBMIT');
  await reach('TvappStatus');
  await act(async () => goBack());
  expect(screen.queryByText(/^(VERIFY|EDIT)$/)).toBeNull();
  await pressButton('SUBMIT');
  expect(await screen.findByText('OTT1001')).toBeTruthy();
  expect(screen.getByText('Login ID: aina@example.com')).toBeTruthy();
  expect(gateway.requestsTo(orders)).toHaveLength(1);

  // An activation without an order would end on its number.
  await act(async () => openNamedRoute('ExistingPlans'));
  await reach('ExistingPlans');
  expect(store.getState().tvApps.order.refNo).toBeNull();
});

test.each(['TvappStatus', 'TvappReviewOrder'] as const)(
  'an order on its way holds the customer; once it is accepted, back from %s leads home, not to its list',
  async (route) => {
    const { gateway, open } = await reviewSoftBundle();
    const release = gateway.hold(orders);
    await pressButton('SUBMIT');
    await pressBackKey();
    await pressButton('Back');
    release();
    await reach('TvappStatus');
    await open(route);
    await pressBackKey();
    await reach('Home');
  },
);

test('who leaves while the login ids are checked is not taken on to the summary', async () => {
  const { gateway, open } = await pickFibre('maju');
  await open('TvappList', { type: 'NetflixExist' });
  await screen.findByText('Viewlo');
  expect(screen.queryByText('Netflix')).toBeNull();
  const release = gateway.hold(checks);
  await pressButton('NEXT');
  await act(async () => goBack());
  release();
  await settle();
  expect(openRoutes().at(-1)).toBe('TvappList');
});

test('where a plan has no catalogue of its own, the apps of another one are not offered as its bundle', async () => {
  const { open } = await pickFibre('aina');
  await open('TvappAlacarteList');
  await screen.findByText('Melodo');
  await open('TvappList', { type: 'P1' });
  expect(await screen.findByRole('button', { name: 'NEXT' })).toBeDisabled();
  expect(screen.queryByText('Melodo')).toBeNull();
});

test('a failed catalogue can be tried again, an empty one leads nowhere, and a group needs none', async () => {
  const { gateway, store, open } = await pickFibre('aina');
  gateway.plan(bundles, { body: { apps: [] } });
  gateway.plan(bundles, { body: [{ ottMerchantId: 1 }] });
  await open('TvappList', { type: 'NotP1' });
  await pressButton('TRY AGAIN');
  expect(await screen.findByRole('button', { name: 'NEXT' })).toBeDisabled();

  await act(async () => {
    goBack();
    store.dispatch(getTvAppListFailed());
  });
  const viewlo = { ottMerchantId: 31, ottName: 'Viewlo', ottPlanId: 'P2', ottProductId: 'P2-VIEWLO' };
  await open('TvappList', { type: 'groupList', groupList: [{ ...viewlo, ottActivateStatus: 'Activate' }] });
  await pressButton('TRY AGAIN');
  expect(await screen.findByText('LOGIN ID :  aina.rahman@zelvo')).toBeTruthy();
  expect(gateway.requestsTo(bundles)).toHaveLength(2);
});

test('without an order the last page leads to the details of the service', async () => {
  await openScreen('TvappStatus', { signedInAs: 'aina' });
  await reach('AccountDetails');
});
