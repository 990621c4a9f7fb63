import { API, environment } from '@/config/backEnd/api';
import { navigate } from '@/routes/navigate';
import { connectHttpService, httpService, type Session } from '@/services/httpService';
import { decodeBase64 } from '@/utils/text';

jest.mock('@/routes/navigate', () => ({ navigate: jest.fn(), navigationRef: { isReady: () => false } }));

const signedIn = {
  customer: 'aina',
  token: 'user',
  isBusiness: false,
  quasorToken: 'quasor',
  homeJourneyToken: 'home',
};
const guest = { customer: null, token: null, isBusiness: false, quasorToken: null, homeJourneyToken: null };
let session: Session = signedIn;

const host = {
  session: () => session,
  freshToken: jest.fn(async () => session.token),
  renewJourney: jest.fn(async () => {}),
  signOut: jest.fn(),
  reportError: jest.fn(),
  requireUpdate: jest.fn(),
  ordersTouched: jest.fn(),
  log: jest.fn(),
};

const send = jest.fn();
global.fetch = send;

const responseOf = (status: number, body?: unknown, headers = {}) => ({
  ok: status < 300,
  status,
  headers: new Headers(headers),
  text: async () => (typeof body === 'string' ? body : (JSON.stringify(body) ?? '')),
});

/** Settles what the next request gets. */
const answer = (...response: Parameters<typeof responseOf>) => send.mockResolvedValueOnce(responseOf(...response));

const sentHeaders = () => send.mock.calls.at(-1)[1].headers;

beforeEach(() => {
  jest.clearAllMocks();
  session = signedIn;
  connectHttpService(host);
});

const FOREIGN = 'https://partner.example/activate?key=1';
const key = decodeBase64(environment.apiKey);
const withUser = {
  'X-Gravitee-Api-Key': key,
  Authorization: 'Bearer user',
  Scope: 'CONSUMER',
  'Cache-Control': 'no-store',
};
const light = { 'x-calling-application': 'DoDirad', LightWeightFlag: 'YES', data: '' };

test.each([
  ['global/app/home', { ...withUser, 'X-Client-Journey': undefined, 'x-calling-application': undefined }],
  ['/services/retrieve-customer-info', { ...withUser, LightWeightFlag: 'NO' }],
  ['/billing/v4', { ...withUser, ...light }],
  ['/profiling/services/v5', { ...withUser, ...light, 'x-calling-application': 'QUASOR' }],
  ['/catalogue/v2/mivra/products/user/recommendations', { ...withUser, 'Cache-Control': 'no-cache' }],
  ['/global/forceupdate', { 'X-Gravitee-Api-Key': key, Authorization: undefined, Scope: undefined }],
  ['/order/payment/calculate', { Authorization: 'Bearer quasor', 'X-Client-Journey': 'QUASOR-V2' }],
  ['/security/convert/idaas-jwt', { ...withUser, 'X-Client-Journey': 'QUASOR-V2' }],
  ['/order/ostra/create/order', { Authorization: 'Bearer home', 'X-Client-Journey': 'OSTRA-HOME-V2' }],
  ['/security/v2/verify-tac', { ...withUser, 'X-Client-Journey': 'OSTRA-HOME-V2' }],
  ['/catalogue/v2/home/product/plan', { Authorization: 'Bearer home', Scope: undefined }],
  [FOREIGN, { Authorization: undefined, 'X-Gravitee-Api-Key': undefined, Scope: undefined }],
])('%s carries its headers', async (path, headers) => {
  answer(200, {});
  await httpService.get(path);
  const asked = Object.keys(headers).map((name) => [name, sentHeaders()[name]]);
  expect(Object.fromEntries(asked)).toEqual(headers);
});

test('joins a path to the gateway with one slash, and says whose accounts are meant and for whom', async () => {
  session = { ...signedIn, isBusiness: true };
  answer(200, {});
  await httpService.get('campaign//v1/item', { id: 'a b', none: undefined }, true);
  expect(send.mock.calls[0][0]).toBe(`${environment.baseURL}/campaign//v1/item?id=a+b`);
  expect(sentHeaders()).toMatchObject({ IsNonOwner: 'Y', Scope: 'SME' });
});

test.each([
  ['global/app/home', []],
  ['/global/app/home', [['Token_Failed']]],
])('a guest who asks for %s sends no word in place of a token', async (path, signOuts) => {
  session = guest;
  answer(200, {});
  await httpService.get(path);
  expect(sentHeaders()).not.toHaveProperty('Authorization');
  expect(host.signOut.mock.calls).toEqual(signOuts);
});

test('an answer may send only the request for a feed on to another address', async () => {
  const redirect = () => send.mock.calls.at(-1)[1].redirect;
  answer(200, {});
  await httpService.post('/any', { card: '4111' });
  expect(redirect()).toBe('error');
  answer(200, '<feed/>');
  await httpService.getXML('https://content.example/feed');
  expect(redirect()).toBe('follow');
});

const envelope = { Status: { Code: 200, Type: 'OK' } };

test.each([
  ['/any', 200, envelope, { ...envelope, code: 200 }],
  ['/any', 202, undefined, { code: 202 }],
  ['/any', 204, undefined, { code: 204 }],
  ['/any', 204, envelope, {}],
  ['/any', 200, undefined, undefined],
  ['/any', 200, 'no JSON', undefined],
  ['/any', 200, 'true', undefined],
  ['/notification/submit-feeback-form', 201, envelope, { code: 201 }],
  ['/notification/submit-feeback-form', 200, 'Sign in to this network', undefined],
  ['/order/appointment/v1/postpone-appointment', 200, 'true', true],
  ['/order/appointment/v1/getOrbelForceAcceptanceForm', 200, 'JVBERi0=', 'JVBERi0='],
  ['https://content.example/personalized-message', 200, envelope, envelope],
  ['/order/5g/device/unlock', 200, envelope, { status: 200, headers: {}, data: envelope }],
])('%s with %i and %j gives %j', async (path, status, body, result) => {
  answer(status, body);
  expect(await httpService.get(path)).toEqual(result);
});

test('a list stays a list and has the status beside its items', async () => {
  answer(200, [1, 2]);
  const list = await httpService.get<number[]>('/any');
  expect([...(list ?? [])]).toEqual([1, 2]);
  expect(list?.code).toBe(200);
});

const refusal = (message: string) => ({ status: { errors: [{ message }] } });

test.each([
  ['a refused token', '/any', 401, refusal('expired'), { signOut: 'Token_Invalid', errorCode: '401' }],
  ['a refused token without a word', '/any', 401, undefined, { signOut: 'Token_Invalid', errorCode: '401' }],
  ['a refused order token', '/order/payment/calculate', 401, {}, { signOut: 'Token_Invalid', errorCode: '401' }],
  ['an open profile', '/any', 401, refusal('Profile is not verified'), { to: 'ProfileValidation', errorCode: '401' }],
  ['too many requests', '/any', 429, undefined, { to: 'Home' }],
  ['too many requests while an order is paid', '/payment/v1/ostra-status', 429, undefined, {}],
  ['a broken service', '/any', 500, 'Oops', { errorCode: '500' }],
  ['a refusal that needs no token', '/global/forceupdate', 401, undefined, {}],
  ['a foreign refusal', FOREIGN, 401, undefined, {}],
  ['a foreign wish for an update', FOREIGN, 412, undefined, {}],
])('%s rejects and has its effect', async (_, path, status, body, { signOut, to, errorCode }: Effects) => {
  answer(status, body, { 'x-gravitee-transaction-id': 't-1' });
  await expect(httpService.post(path)).rejects.toMatchObject({ status });
  expect(host.signOut.mock.calls).toEqual(signOut ? [[signOut]] : []);
  expect(jest.mocked(navigate).mock.calls).toEqual(to ? [[to]] : []);
  expect(host.reportError.mock.calls).toEqual([[], ...(errorCode ? [[{ errorCode, transId: 't-1' }]] : [])]);
  expect(host.requireUpdate).not.toHaveBeenCalled();
});

interface Effects {
  signOut?: string;
  to?: string;
  errorCode?: string;
}

test.each([
  [{ errors: [{ message: 'Upgrade: 5.1.0:now' }] }, ' 5.1.0'],
  [{ errors: [{ message: 'Upgrade' }] }, ''],
  [{ errors: [] }, ''],
  [undefined, ''],
])('412 with %j asks for the version %p and leaves no result', async (body, version) => {
  answer(412, body);
  expect(await httpService.get('/global/forceupdate')).toBeUndefined();
  expect(host.requireUpdate).toHaveBeenCalledWith(version);
});

test('without a connection there is no result, whether the gateway or the identity provider is out of reach', async () => {
  const lost = { errorCode: 'KZA-500', transId: 'Network Error' };
  send.mockRejectedValueOnce(new TypeError('Failed to fetch'));
  expect(await httpService.get('/any')).toBeUndefined();
  host.freshToken.mockRejectedValueOnce(new Error());
  expect(await httpService.get('/any')).toBeUndefined();
  expect(host.reportError.mock.calls).toEqual([[], [lost], [], [lost]]);
  expect(host.signOut).not.toHaveBeenCalled();
  expect(send).toHaveBeenCalledTimes(1);
});

test.each([
  ['{"status":{"code":200,"type":"NO', {}],
  ['[{"id":1},', {}],
  ['', { 'Content-Length': '48' }],
])('a success that breaks off after %p is a lost connection', async (beginning, headers) => {
  answer(200, beginning, headers);
  expect(await httpService.post('/any')).toBeUndefined();
  expect(host.reportError).toHaveBeenLastCalledWith({ errorCode: 'KZA-500', transId: 'Network Error' });
});

test('a request is given up when its time is over', async () => {
  jest.useFakeTimers();
  send.mockImplementationOnce(
    (_url, { signal }) => new Promise((_, reject) => signal.addEventListener('abort', () => reject(new Error()))),
  );
  const failed = expect(httpService.get('/any')).rejects.toMatchObject({ name: 'TimeoutError' });
  await jest.advanceTimersByTimeAsync(API.timeout);
  await failed;
  jest.useRealTimers();
});

test.each([
  ['has signed out', guest],
  ['has a new token', { ...signedIn, token: 'new' }],
])('a late refusal of the old token leaves a customer alone who %s', async (_, next) => {
  send.mockImplementationOnce(async () => {
    session = next;
    return responseOf(401);
  });
  await expect(httpService.get('/any')).rejects.toMatchObject({ status: 401 });
  expect(host.signOut).not.toHaveBeenCalled();
});

const renewed = { ...signedIn, quasorToken: 'quasor 2', homeJourneyToken: 'home 2' };
const none = { ...signedIn, homeJourneyToken: null };
const someoneElse = { ...renewed, customer: 'marco' };

test.each<[string, string, number[], Session, string[], { renewals?: number; signOuts?: number }]>([
  [
    'goes out again with a new token',
    '/order/quasor/update-transactions',
    [401, 200],
    renewed,
    ['quasor', 'quasor 2'],
    {},
  ],
  ['does so for a one-time code', '/security/v1/store-tac', [401, 200], renewed, ['home', 'home 2'], {}],
  ['goes out as the user who gets none', '/order/ostra/create/order', [401, 200], none, ['home', 'user'], {}],
  [
    'ends the session when refused again',
    '/order/ostra/create/order',
    [401, 401],
    renewed,
    ['home', 'home 2'],
    { signOuts: 1 },
  ],
  ['ends it without a new token', '/order/payment/calculate', [401], signedIn, ['quasor'], { signOuts: 1 }],
  ['is not repeated for somebody else', '/order/payment/calculate', [401], someoneElse, ['quasor'], {}],
  ['is not repeated after a fault', '/order/v2/customer/create-order', [500], renewed, ['quasor'], { renewals: 0 }],
  ['is not repeated as one too many', '/order/ostra/create/order', [429], renewed, ['home'], { renewals: 0 }],
  [
    'ends it for the token of the user',
    '/security/v2/verify-tac',
    [401],
    renewed,
    ['user'],
    { renewals: 0, signOuts: 1 },
  ],
])('a refused request of a journey %s', async (_, path, statuses, next, tokens, { renewals = 1, signOuts = 0 }) => {
  host.renewJourney.mockImplementation(async () => {
    session = next;
  });
  for (const status of statuses) answer(status, {});
  const result = await httpService.post(path, { order: 1 }).catch((failure) => failure);
  expect(result.code ?? result.status).toBe(statuses.at(-1));
  expect(send.mock.calls.map(([, { headers }]) => headers.Authorization)).toEqual(tokens.map((one) => `Bearer ${one}`));
  expect(new Set(send.mock.calls.map(([, { body }]) => body))).toEqual(new Set(['{"order":1}']));
  expect([host.renewJourney, host.signOut].map(({ mock }) => mock.calls.length)).toEqual([renewals, signOuts]);
});

test('sends nothing to an address that others can read', async () => {
  await expect(httpService.post('http://partner.example/activate', {})).rejects.toBeTruthy();
  expect(send).not.toHaveBeenCalled();
});

test('neither the log nor a failure holds a key, a token or a code', async () => {
  answer(200, { JWTToken: 'secret-1' });
  await httpService.post('/security/v2/verify-tac', { TacCode: 'secret-2' });
  answer(500, { idValue: 'secret-3' }, { 'set-cookie': 'secret-4' });
  const failure = await httpService.post(`${FOREIGN}&token=secret-5`).catch((reason) => reason);
  expect(failure.config).toEqual({ method: 'POST', url: 'https://partner.example/activate' });
  expect(host.log).toHaveBeenCalledTimes(4);
  expect(JSON.stringify([failure, host.log.mock.calls])).not.toMatch(new RegExp(`secret-|Bearer|${key}`));
});
