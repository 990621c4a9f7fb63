import { appAuth, isRefused } from '@/services/appAuth';

const discovery = { authorization_endpoint: 'http://provider/auth', token_endpoint: 'http://provider/token' };

/** A provider that tells its addresses, and answers like this to a refresh. */
function provider(answer: () => Response) {
  global.fetch = jest.fn(async (address) =>
    String(address).endsWith('openid-configuration') ? new Response(JSON.stringify(discovery)) : answer(),
  );
}

const says = (body: unknown, status: number) => () => new Response(JSON.stringify(body), { status });

test.each([
  ['a spent token', true, says({ error: 'invalid_grant' }, 400)],
  ['a failure of its own', false, says({ error: 'server_error' }, 500)],
  ['a page of a server on the way', false, () => new Response('<h1>Bad gateway</h1>', { status: 502 })],
  ['an answer without a token', false, says({ message: 'Try later' }, 503)],
  [
    'nothing',
    false,
    () => {
      throw new TypeError('Network request failed');
    },
  ],
])('%s ends the session: %s', async (_, isOver, answer) => {
  provider(answer);
  const error = await appAuth.refresh('refresh token').catch((reason) => reason);
  expect(error).toHaveProperty('message');
  expect(isRefused(error)).toBe(isOver);
});

test('a session without a refresh token is over', async () => {
  expect(isRefused(await appAuth.refresh(null).catch((reason) => reason))).toBe(true);
});

test('new tokens come with the moment of their expiry, when it is known', async () => {
  provider(says({ access_token: 'new', expires_in: 60, issued_at: 1_714_528_800 }, 200));
  expect(await appAuth.refresh('refresh token')).toEqual({
    accessToken: 'new',
    refreshToken: null,
    accessTokenExpirationDate: '2024-05-01T02:01:00.000Z',
  });
});

test.each([
  ['a document', says({ sub: 'aina' }, 200), { sub: 'aina' }],
  ['an error answer, which is one too', says({ code: 40009 }, 400), { code: 40009 }],
  ['text', () => new Response('Gone'), undefined],
])('the user information is %s', async (_, answer, expected) => {
  provider(answer);
  expect(await appAuth.getUserInfoWithToken('token')).toEqual(expected);
});
