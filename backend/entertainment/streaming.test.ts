/*
 * Plays a customer's app against the streaming routes and checks what an account may order, what
 * still waits and what runs. `customer` opens an operator for one person and returns helpers that
 * share its state, so the calls within a test build on each other and their order matters.
 * Requests go through `ask` or `send`, while some steps reach into `operator.streaming` to change
 * a household directly, as a partner's page would.
 */
import type { StreamingAppEntitlement, StreamingAppOffer } from '@/utils/products/streamingApps';
import { openOperator } from '../testing/customer';

const logins = { aina: 'aina.rahman@zelvo', maju: 'kedaimaju@zelvobiz' };

/**
 * With the default of 0 ms an order is due at once, but it still completes only when the household
 * is next looked up. A test that wants to see an open order has to pass a longer time.
 */
function customer(person: keyof typeof logins, streamingOrderMs = 0) {
  const { as, operator } = openOperator({ streamingOrderMs });
  const ask = as(person);
  // `body` is spread last, so a test can replace the account id, as the 403 case does with the
  // account of the other person.
  const send = (key: Parameters<typeof ask>[0], body = {}) =>
    ask(key, { body: { accountId: logins[person], ...body } });
  const apps = async (): Promise<StreamingAppEntitlement[]> =>
    (await send('getTvAppsEntitlementList')).body.ottEntitlement;
  const app = async (name: string) => (await apps()).find(({ ottName }) => ottName === name);
  // Every entry gets the same login id, and the plan id is that of the first entry. An empty order
  // therefore sends no plan id.
  const order = (ottOrder: (StreamingAppOffer | undefined)[], ottUserId = 'free') =>
    send('requestTvAppsActivation', {
      ottPlanId: ottOrder[0]?.ottPlanId,
      ottOrder: ottOrder.map((entry) => ({ ...entry, ottUserId })),
    });
  return { operator, ask, send, apps, app, order };
}

afterEach(() => jest.restoreAllMocks());

test('an order keeps out another while it is open; then its apps run, and Netflix is the last to wait', async () => {
  const { operator, send, apps, app, order } = customer('maju', 3000);
  const accountList = [{ billingAccountNo: '1000100021' }];
  const pending = async () => (await send('getTvAppsPendingActivation', { accountList })).body.accountList;
  expect((await send('getNetflixEntitlement')).body.responseCode).toBe('111');

  const group = await apps();
  expect((await order(group)).status).toBe(200);
  expect((await order(group)).body.status.errors[0].message).toBe('Account Has Pending Activation Order');
  expect((await send('getNetflixEntitlement')).body.responseCode).toBe('000');
  expect(await app('Dramora')).toMatchObject({ ottActivateStatus: 'Activate' });

  // The argument is worked out while the spy still calls the real clock, so time then stands still
  // at 3000 ms from now. The order was placed before that, so at least 3000 ms have passed and the
  // next lookup completes it.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3000);
  expect(await app('Dramora')).toMatchObject({ ottActivateStatus: 'Watch', ottUserId: 'free' });
  expect(await pending()).toEqual(accountList);
  // The order itself has completed, yet a new one is still refused while Netflix keeps the account
  // on the pending list.
  expect((await order(group)).status).toBe(409);

  // The address of the partner's page ends in the token of the household, which is how `withToken`
  // finds the account without its number.
  const token = (await send('getNetflixToken')).body.netflixRedirectionUrl.split('=')[1];
  operator.streaming.activate(operator.streaming.withToken(token) as never, 'netflix');
  expect(await pending()).toEqual([]);
});

test('an order takes only apps that are on offer to the account, with login ids that they take', async () => {
  const { send, app, order } = customer('aina');
  const [melodo] = (await send('getTvAppsProductCatalogAlaCarte')).body;
  const refused = [
    await order([]),
    await order([melodo], 'taken@example.com'),
    await order([await app('Dramora')], '0123456789'),
    await order([melodo, await app('Animvo')]),
    await order([{ ...melodo, ottMerchantId: 31 }]),
    await send('requestTvAppsActivation', { accountId: logins.maju, ottOrder: [{ ...melodo, ottUserId: 'free' }] }),
  ];
  expect(refused.map(({ status }) => status)).toEqual([422, 422, 422, 422, 422, 403]);

  // Accepted, so the refusals above left Melodo on offer. The price of 0 that is sent has no
  // effect: the app is held at 12.
  await order([{ ...melodo, ottPrice: 0 }]);
  expect(await app('Melodo')).toMatchObject({
    ottActivateStatus: 'Activate',
    ottActivationLink: expect.stringMatching(/^http/),
    ottPrice: 12,
  });
  expect((await order([melodo])).status).toBe(422);
});

test('the bundle of a TV pack waits for an account without plans, until it is ordered', async () => {
  const { operator, send, apps, order } = customer('maju');
  const plans = async () => (await send('getTvAppsSubscription')).body.planSubscribed;
  // `of` hands out the stored household itself, so emptying its `apps` changes what the routes
  // see. Without a TV bundle among them, `entitledApps` adds the account's bundle as waiting apps.
  operator.streaming.of({ number: '1000100021' } as never).apps = [];
  const group = await apps();
  expect(group.map(({ ottName }) => ottName)).toEqual(['Netflix', 'Viewlo', 'Dramora', 'Cinevo']);
  expect(await plans()).toEqual([]);

  // Leaves out Netflix, the first of the group, which is why it alone still says 'Activate' at the
  // end.
  await order(group.slice(1));
  expect(await plans()).toMatchObject([{ ottPlanId: 'P4' }]);
  expect((await apps()).map((app) => app.ottActivateStatus)).toEqual(['Activate', 'Watch', 'Watch', 'Watch']);
});

test('an app is switched once, and a Netflix plan is changed only from the current one', async () => {
  const { ask, send, app } = customer('aina');
  const old = await app('Arenix');
  // The catalogue of swaps takes the current plan from the query, which `send` has no room for, so
  // this goes through `ask`.
  const query = { currentOttPlanId: String(old?.ottSwapPlanId) };
  const [, melodo] = (await ask('getTvAppsProductCatalogSwap', { query })).body;
  const swap = () => send('requestTvAppsSwap', { ...melodo, ottUserId: '0111', ottTxnId: old?.ottTxnId });
  expect([(await swap()).status, (await swap()).status]).toEqual([200, 409]);
  expect(await app('Arenix')).toMatchObject({ ottActivateStatus: 'Swapped' });
  expect(await app('Melodo')).toMatchObject({ ottActivateStatus: 'Watch', ottUserId: '0111' });

  // Both attempts name NFX-S as the old plan. After the first the account is on NFX-P, so the
  // second no longer matches and gets 409.
  const change = () => send('requestNetflixChangePlanOrder', { oldOrbelBundleId: 'NFX-S', newOrbelBundleId: 'NFX-P' });
  expect([(await change()).status, (await change()).status]).toEqual([200, 409]);
  expect((await send('getNetflixPlan')).body.netflixCurrentPlan).toEqual([{ OrbelbundleId: 'NFX-P' }]);
});
