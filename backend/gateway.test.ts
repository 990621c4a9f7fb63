/*
 * Checks whom the gateway lets in, path by path, and how planned answers take the place of the
 * usual ones. `openGateway` builds a gateway with one valid key and one journey token, and its
 * `ask` reduces an answer to its status or 'cut'. The header sets at the top are variations on one
 * valid customer, so each row of the table differs from a good request in what its name says.
 */
import { endpoints } from '@/config/backEnd/endpoints';
import { makeGateway } from './gateway';
import { makeOperator } from './operator';

const aina = { 'x-gravitee-api-key': 'key', authorization: 'Bearer aina', scope: 'CONSUMER' };
const { 'x-gravitee-api-key': _, ...withoutKey } = aina;
const { authorization: __, ...guest } = aina;
const journey = { ...aina, authorization: 'Bearer journey', 'x-client-journey': 'QUASOR-V2' };

function openGateway() {
  const operator = makeOperator();
  operator.journeyTokens.issue('aina', 'QUASOR-V2', 'journey');
  // The token doubles as the person's id, so 'aina' finds a person, while 'thief' and 'journey'
  // find nobody here.
  const gateway = makeGateway({ operator, keys: ['key'], whoHas: async (token) => token });
  const ask = async (path: string, headers: Record<string, string> = aina) => {
    const answer = await gateway.answer({ method: 'GET', path, query: {}, headers, body: {} });
    return answer === 'cut' ? answer : answer.status;
  };
  return { gateway, ask };
}

test.each<[string, number, string, Record<string, string>]>([
  ['a customer', 200, endpoints.quickLinksSettings, aina],
  ['no gateway key', 403, endpoints.quickLinksSettings, withoutKey],
  ['another gateway key', 403, endpoints.quickLinksSettings, { ...aina, 'x-gravitee-api-key': 'old' }],
  ['no token', 401, endpoints.quickLinksSettings, guest],
  ['the token of nobody', 401, endpoints.quickLinksSettings, { ...aina, authorization: 'Bearer thief' }],
  ['no scope', 403, endpoints.quickLinksSettings, { ...aina, scope: '' }],
  ['a guest where no token is needed', 200, endpoints.requestVersionUpdate, guest],
  ['a guest where a token is optional', 200, endpoints.requestUpdateProfile, guest],
  ['a bad token where it is optional', 401, endpoints.requestUpdateProfile, { ...aina, authorization: 'Bearer thief' }],
  ['the token of a journey', 401, endpoints.quickLinksSettings, journey],
  ['a customer in an order journey', 401, endpoints.paymentCalculation, { ...journey, authorization: 'Bearer aina' }],
  ['an order journey that does not say so', 401, endpoints.paymentCalculation, { ...journey, 'x-client-journey': '' }],
  ['a customer who asks for the token of a journey', 200, endpoints.convertIDAASTOJWT, aina],
  ['an unknown path', 404, '/billing/free-money', aina],
  ['a path with another slash', 404, endpoints.getTallixRewardsItemById.replace('//', '/'), aina],
  ['an operation that the app never calls', 404, endpoints.setPrihatinRegister, aina],
])('%s gets %i', async (_who, status, path, headers) => {
  // Each row opens a gateway of its own, so no request or token carries over to the next.
  expect(await openGateway().ask(path, headers)).toBe(status);
});

test('planned answers come in their order, as often as asked for; then the usual ones return', async () => {
  const { gateway, ask } = openGateway();
  const path = endpoints.quickLinksSettings;
  gateway.plan(path, { status: 500, times: 2 });
  gateway.plan(path, { body: { response: [] } });
  gateway.plan(path, { isCut: true });
  // A plan with only a delay replaces nothing: the request waits 1 ms and then gets its usual 200,
  // the fifth answer. The sixth finds no plan left.
  gateway.plan(path, { delayMs: 1 });
  const answers = [];
  for (let asked = 0; asked < 6; asked++) answers.push(await ask(path));
  expect(answers).toEqual([500, 500, 200, 'cut', 200, 200]);
  // Requests are recorded before their plan is looked at, so the one that was cut counts too.
  expect(gateway.requestsTo(path)).toHaveLength(6);
  expect(gateway.requestsTo(endpoints.getDeepLink)).toEqual([]);
});
