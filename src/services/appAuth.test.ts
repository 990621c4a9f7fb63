/*
 * Runs the sign-in client against a fake provider, a fake browser and a store in memory, to pin
 * down when a session is over, how long tokens last and which answers finish a sign-in. `provider`
 * replaces `fetch`, and `mockPage` plays the customer at the provider's page. `mockKept` outlives
 * the module copies that `startApp` loads, which lets one test play several runs of the app. In
 * the sign-in tests `begin` has to come before `answer`, since it records the `state` that a
 * fitting answer repeats.
 */
import { createHash, randomUUID } from 'node:crypto';
import { type WebBrowserAuthSessionResult, WebBrowserResultType } from 'expo-web-browser';

import { appAuth, appAuthSettings, isRefused } from '@/services/appAuth';
import { holdTheClock } from '@/testing/time';

const mockKept = new Map<string, string>();

// What one run of the app keeps, the next one finds.
jest.mock('@/platform/secureStorage', () => ({
  getItem: async (name: string) => mockKept.get(name) ?? null,
  setItem: async (name: string, value: string) => void mockKept.set(name, value),
}));

let mockPage: (address: string) => Promise<WebBrowserAuthSessionResult>;

jest.mock('expo-web-browser', () => ({
  ...jest.requireActual('expo-web-browser'),
  openAuthSessionAsync: (address: string) => mockPage(address),
}));

const discovery = { authorization_endpoint: 'http://provider/auth', token_endpoint: 'http://provider/token' };

/** A provider that tells its addresses, and answers like this to a refresh. */
function provider(answer: () => Response) {
  global.fetch = jest.fn(async (address) =>
    String(address).endsWith('openid-configuration') ? new Response(JSON.stringify(discovery)) : answer(),
  );
}

/**
 * Returns a maker of responses, since the body of a `Response` can be read only once.
 */
const says = (body: unknown, status: number) => () => new Response(JSON.stringify(body), { status });

// Only a clear no from the provider may end a session. A 502 page or a lost connection says
// nothing about the refresh token, and taking it for a refusal would sign customers out over a
// network fault.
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
  // A refresh that succeeded would give tokens without a `message`; without this check it would
  // pass for a failure that isn't a refusal.
  expect(error).toHaveProperty('message');
  expect(isRefused(error)).toBe(isOver);
});

test('a session without a refresh token is over', async () => {
  expect(isRefused(await appAuth.refresh(null).catch((reason) => reason))).toBe(true);
});

test('the provider is asked for its addresses again after an answer without any', async () => {
  provider(says({ access_token: 'new' }, 200));
  jest.mocked(fetch).mockResolvedValueOnce(says({ message: 'Try later' }, 503)());
  // A fresh copy of the module is needed, as the shared one may hold addresses from the tests
  // above.
  await jest.isolateModulesAsync(async () => {
    const { refresh } = require('@/services/appAuth').appAuth as typeof appAuth;
    await expect(refresh('refresh token')).rejects.toThrow('no addresses');
    expect(await refresh('refresh token')).toMatchObject({ accessToken: 'new' });
  });
});

test('new tokens last from the moment that they were asked for, by the clock of this phone', async () => {
  const tokenSince = Date.parse('2024-05-01T02:00:00Z');
  const clock = jest.spyOn(Date, 'now').mockReturnValue(tokenSince);
  provider(() => {
    // The answer takes 30 seconds, and its `issued_at` is far off. The expiry is still 02:00:00
    // plus 60 seconds, so 02:01:00 and not 02:01:30.
    clock.mockReturnValue(tokenSince + 30_000);
    return says({ access_token: 'new', expires_in: 60, issued_at: 1 }, 200)();
  });
  const tokens = await appAuth.refresh('refresh token');
  clock.mockRestore();
  expect(tokens).toEqual({
    accessToken: 'new',
    tokenSince,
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

describe('a sign-in', () => {
  const goal = { route: 'About' };

  /** What the app has asked the provider for. */
  let asked: URLSearchParams;
  const answer = (fields = {}) =>
    `${appAuthSettings.redirectUrl}?${new URLSearchParams({ code: 'one', state: asked.get('state') ?? '', ...fields })}`;

  /** The client as a new run of the app has it: only what was kept is left of the last one. */
  function startApp(): typeof appAuth {
    let app = appAuth;
    jest.isolateModules(() => {
      app = require('@/services/appAuth').appAuth;
    });
    return app;
  }

  /** Opens the provider's page, where the customer does this. */
  async function begin(act: () => Promise<WebBrowserAuthSessionResult>) {
    const app = startApp();
    let tokens: ReturnType<typeof app.authorize> | undefined;
    // Waits only until the page opens. `tokens` goes back inside an object because an async
    // function that returned the promise itself would wait for it, and with `neverEnds` that has
    // no end.
    await new Promise<void>((resolve) => {
      mockPage = (address) => {
        asked = new URL(address).searchParams;
        resolve();
        return act();
      };
      tokens = app.authorize(goal);
    });
    return { app, tokens };
  }

  // Only the middle part is filled, as the client reads just the `nonce` there. It is a function
  // because `asked` changes with each sign-in.
  const idToken = () => `.${Buffer.from(JSON.stringify({ nonce: asked.get('nonce') })).toString('base64url')}.`;
  const neverEnds = () => new Promise<never>(() => {});

  beforeEach(() => {
    mockKept.clear();
    provider(() => says({ access_token: 'new', id_token: idToken() }, 200)());
  });

  test('is finished by the next run of the app when this one has ended behind the browser, once', async () => {
    await begin(neverEnds);
    const app = startApp();
    // An answer with another state must leave the kept sign-in alone, or the fitting one below
    // would find nothing.
    expect(await app.resume(answer({ state: 'of another' }))).toBeUndefined();

    const found = await app.resume(answer());
    expect(found?.goal).toEqual(goal);
    expect(await found?.authorize()).toMatchObject({ accessToken: 'new' });
    const sent = new URLSearchParams(String(jest.mocked(fetch).mock.lastCall?.[1]?.body));
    expect(sent.get('code')).toBe('one');
    const challenge = createHash('sha256')
      .update(sent.get('code_verifier') ?? '')
      .digest('hex');
    expect(challenge).toBe(asked.get('code_challenge'));

    // `resume` clears the store before it hands out the sign-in, so neither this run nor the next
    // can use the answer twice.
    expect(await app.resume(answer())).toBeUndefined();
    expect(await startApp().resume(answer())).toBeUndefined();
  });

  test('that takes too long is over', async () => {
    await begin(neverEnds);
    // Eleven minutes is one more than the limit of ten.
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 11 * 60_000);
    expect(await startApp().resume(answer())).toBeUndefined();
    jest.mocked(Date.now).mockRestore();
  });

  test('goes on when the customer has looked at the app before they finished', async () => {
    // A dismissal brings no url, so the sign-in stays kept though `authorize` gives nothing.
    const { app, tokens } = await begin(async () => ({ type: WebBrowserResultType.DISMISS }));
    expect(await tokens).toBeUndefined();
    expect((await app.resume(answer()))?.goal).toEqual(goal);
  });

  test('goes on after the answer to another one, which ends nothing but the waiting', async () => {
    const { app, tokens } = await begin(async () => ({ type: 'success', url: answer({ state: 'of another' }) }));
    await expect(tokens).rejects.toThrow();
    expect((await app.resume(answer()))?.goal).toEqual(goal);
  });

  test('whose answer is waited for takes it alone', async () => {
    const { app, tokens } = await begin(async () => ({ type: 'success', url: answer() }));
    // `resume` waits for the open page to end; by then the waiting `authorize` has cleared the
    // store, so the code is redeemed once.
    expect(await Promise.all([app.resume(answer()), tokens])).toMatchObject([undefined, { accessToken: 'new' }]);
  });

  describe('in a browser opens its window at once,', () => {
    const page = { closed: false, close: () => Object.assign(page, { closed: true }) };
    const open = jest.fn(() => page);

    beforeEach(() => {
      jest.doMock('@/platform/signInWindow', () => jest.requireActual('@/platform/signInWindow.web'));
      Object.assign(globalThis, { open, localStorage: { getItem: () => null }, screen: {}, crypto: { randomUUID } });
      page.closed = false;
      mockPage = jest.fn(neverEnds);
    });

    test('and who closes it before the provider has answered has changed their mind', async () => {
      holdTheClock();
      jest.mocked(fetch).mockImplementation(neverEnds);
      const tokens = startApp().authorize();
      // Checked without awaiting anything first: browsers tend to block a window that doesn't open
      // straight from a click.
      expect(open).toHaveBeenCalledTimes(1);
      page.close();
      jest.advanceTimersByTime(1000);
      expect(await tokens).toBeUndefined();
      expect(mockPage).not.toHaveBeenCalled();
    });

    test('and closes it when the provider can not be reached', async () => {
      jest.mocked(fetch).mockRejectedValue(new TypeError('Network request failed'));
      await expect(startApp().authorize()).rejects.toThrow();
      // The window opens before the addresses are known, so a failure that didn't close it would
      // leave it on the screen with no page to show.
      expect(page.closed).toBe(true);
    });
  });
});
