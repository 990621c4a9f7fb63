import { screen } from '@testing-library/react-native';

import { endpoints } from '@/config/backEnd/endpoints';
import type { PlainRoute } from '@/routes/params';
import { openAccount } from '@/testing/openAccount';
import { openScreen } from '@/testing/openScreen';

jest.mock('react-native-sortables', () => require('@/testing/sortables'));

test.each<[PlainRoute, keyof typeof endpoints, string]>([
  ['SetFavouriteAccount', 'getFavouriteAccount', 'No available account '],
  ['SetQuickLinks', 'quickLinksSettings', 'Error retrieving quicklinks.\nPlease try again later.'],
  ['Inbox', 'getAllNotificationFromOneSignal', "It's so lonely here..."],
  ['InternetUsage', 'getFavouriteAccount', 'No zelvo Home account found'],
  ['InternetUsage', 'getBroadbandUsage', 'Unexpected error occurred.'],
])('%s does not wait for what an answer of %s lacks', async (route, endpoint, text) => {
  for (const response of [null, {}]) {
    await openScreen(route, {
      signedInAs: 'aina',
      prepare: ({ plan }) =>
        plan(endpoints[endpoint], { body: { status: { code: 200, type: 'OK' }, response }, times: 9 }),
    });
    expect(await screen.findByText(text)).toBeTruthy();
    screen.unmount();
  }
});

/** Spoils every answer of a path: all fields of these names are null, or their lists begin with a gap. */
function spoil(endpoint: keyof typeof endpoints, change: 'null' | 'gap', names: string[]): void {
  const ask = global.fetch;
  const spoilt = (name: string, value: unknown) => {
    if (!names.includes(name)) return value;
    return change === 'gap' && Array.isArray(value) ? [null, ...value] : null;
  };
  global.fetch = async (address, options) => {
    const answer = await ask(address, options);
    if (!String(address).includes(endpoints[endpoint])) return answer;
    return new Response(JSON.stringify(await answer.json(), spoilt), answer);
  };
}

const HOME = '1000100001';
const MOBILE = '4000400001';
const plans = ['faq', 'tnc', 'planBundles', 'displayName', 'banner'];

test.each<[PlainRoute, keyof typeof endpoints, 'null' | 'gap', string[], string, string]>([
  ['Account', 'getFinalAccount', 'null', ['BillingAccounts'], HOME, 'My House'],
  ['Account', 'getFinalAccount', 'null', ['CustomerAccounts'], HOME, 'My House'],
  ['Account', 'getAccountMainV3', 'gap', ['CustomerAccounts', 'BillingAccounts', 'ListOfServices'], HOME, 'My House'],
  ['AccountDetails', 'checkScreenMaintenance', 'gap', ['response'], HOME, 'FIND OUT MORE'],
  ['AccountSummary', 'getServicesV6', 'gap', ['ServiceAccount'], MOBILE, 'PRIMARY 1'],
  ['AccountSummary', 'getBillings', 'gap', ['BillingHistory'], HOME, 'My House'],
  ['ChangePlanList', 'getChangePlanProductList', 'null', plans, HOME, 'Choose Plan'],
  ['ChangePlanList', 'getChangePlanProductList', 'gap', plans, HOME, 'Choose Plan'],
  ['PlanList', 'getQuasorProductList', 'null', ['DisplayName'], HOME, 'BUY NOW'],
])('%s is there when %s has a %s in %j', async (route, endpoint, change, names, account, text) => {
  await openAccount(route, account, { signedInAs: 'aina', prepare: () => spoil(endpoint, change, names) });
  expect((await screen.findAllByText(text)).length).toBeGreaterThan(0);
});
