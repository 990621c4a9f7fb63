import { act, fireEvent, screen } from '@testing-library/react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { settings } from '@/config/settings';
import { openRoutes } from '@/routes/navigate';
import { orderRefNoSet } from '@/store/entertainment/tvApps';
import { pressButton } from '@/testing/controls';
import { reach } from '@/testing/shown';
import { pickFibre } from '@/testing/streaming';
import { findWebPage } from '@/testing/webPage';

const { getNetflixEntitlement: entitlement, getNetflixToken: token, requestNetflixAccountRecovery } = endpoints;
const asked = { accountType: 'Broadband', accountId: 'aina.rahman@zelvo', tokenErrorUrl: settings.tokenErrorUrl };

async function openSignUp() {
  fireEvent.press(await screen.findByText('Activate Netflix'));
  return findWebPage();
}

test.each([
  ['a service without Netflix', entitlement, { status: 200, body: { responseCode: '111' } }],
  ['a failed request', token, { status: 500 }],
  ['an answer without an address', token, { status: 200, body: {} }],
  ['an address that is not secure', token, { status: 200, body: { netflixRedirectionUrl: 'http://films.example' } }],
])('%s ends on the error page, from which the activation begins anew', async (_, path, answer) => {
  const { gateway, open } = await pickFibre('aina');
  gateway.plan(path, answer);
  await open('TvappNetflixToken');
  await pressButton('TRY AGAIN');
  const page = await openSignUp();
  expect(page.source).toEqual({ address: expect.stringContaining('/netflix/start?token=') });
  expect(gateway.requestsTo(entitlement).map(({ body }) => body)).toEqual(
    Array(2).fill({ ...asked, ottMerchantId: 14 }),
  );
});

test.each([
  ['/browse', 'OTT7', 'TvappStatus'],
  ['/browse', null, 'AccountDetails'],
  ['/partner/bundle/usedToken', 'OTT7', 'TvappNetflixUsedToken'],
  ['/signup/password', 'OTT7', 'TvappStatus'],
] as const)('the page %s after the order %s, or closing it, leads to %s', async (path, order, route) => {
  const { store, open } = await pickFibre('aina');
  if (order) await act(async () => store.dispatch(orderRefNoSet(order)));
  await open('TvappNetflixToken');
  const page = await openSignUp();
  await page.open(`https://films.example${path}?from=zelvo`);
  if (path === '/signup/password') {
    expect(openRoutes().at(-1)).toBe('TvappNetflixWebview');
    await pressButton('Close');
  }
  await reach(route);
});

test('the recovery of an account survives a failure, and leaves nothing to come back to', async () => {
  const { gateway, open } = await pickFibre('aina');
  gateway.plan(requestNetflixAccountRecovery, { status: 500 });
  await open('TvappNetflixAccountRecovery');
  await pressButton('TRY AGAIN');
  expect((await findWebPage()).source).toEqual({ address: expect.stringContaining('/netflix/recovery?token=') });
  expect(gateway.requestsTo(requestNetflixAccountRecovery)[1]?.body).toEqual(asked);
  await pressButton('Close');
  expect(openRoutes().slice(-2)).toEqual(['About', 'MainEntertainment']);
});
