import { TokenError } from 'expo-auth-session';
import { environment } from '@/config/backEnd/api';
import { type Authorisation, appAuth } from '@/services/appAuth';
import { settle } from '@/testing/time';
import { decodeBase64 } from '@/utils/text';
import { readForm } from '../../backend/core/multipart';
import { makeGateway } from '../../backend/gateway';
import { makeOperator } from '../../backend/operator';
import type { Planned } from '../../backend/types';

const HOUR_MS = 3_600_000;

/**
 * The development back end without its network: what the app asks of the gateway goes straight to it, and a customer of
 * the test's choice takes the place of the identity provider's page.
 */
export function fakeNetwork() {
  const operator = makeOperator();
  let isConnected = true;
  let issued = 0;
  const goodTokens = new Set<string>();

  function lose(): never {
    throw new TypeError('Network request failed');
  }

  /** Tokens name their owner, as in "aina 3". */
  function tokensFor(id: string): Authorisation {
    issued += 1;
    const accessToken = `${id} ${issued}`;
    const refreshToken = `refresh ${accessToken}`;
    goodTokens.add(accessToken).add(refreshToken);
    const tokenSince = Date.now();
    const accessTokenExpirationDate = new Date(tokenSince + HOUR_MS).toISOString();
    return { accessToken, refreshToken, tokenSince, accessTokenExpirationDate };
  }

  const gateway = makeGateway({
    operator,
    keys: [decodeBase64(environment.apiKey)],
    whoHas: async (token) => (goodTokens.has(token) ? token.split(' ')[0] : undefined),
  });

  const network = {
    ...gateway,
    operator,
    tokensFor,
    /** Who signs in when the app opens the identity provider's page. Nobody: the customer closes it again. */
    whoSignsIn: undefined as string | undefined,
    /** Lets all other answers overtake that of the next request of a path: it comes once the app has nothing else to do. */
    answerLast(path: string, next?: Planned): void {
      gateway.plan(path, { ...next, until: settle });
    },
    /** Makes the back end refuse every token that is out there. */
    endSessions: () => goodTokens.clear(),
    disconnect: () => {
      isConnected = false;
    },
    connect: () => {
      isConnected = true;
    },
  };

  Object.assign(appAuth, {
    async authorize() {
      if (!isConnected) lose();
      return network.whoSignsIn && tokensFor(network.whoSignsIn);
    },
    async refresh(refreshToken) {
      if (!isConnected) lose();
      // Like the real provider's, a refresh token works once.
      if (!refreshToken || !goodTokens.delete(refreshToken)) throw new TokenError({ error: 'invalid_grant' });
      return tokensFor(refreshToken.split(' ')[1] ?? '');
    },
    async getUserInfoWithToken(token) {
      if (!isConnected) return undefined;
      return goodTokens.has(token) ? operator.personOf(token.split(' ')[0])?.claims : { error: 'invalid_token' };
    },
  } as typeof appAuth);

  global.fetch = (async (address: string, { method = 'GET', headers = {}, body }: RequestInit = {}) => {
    const { pathname, searchParams } = new URL(address);
    const [path = ''] = address.startsWith(environment.baseURL)
      ? address.slice(environment.baseURL.length).split('?')
      : [pathname];
    const sent = Object.entries(headers as Record<string, string>).map(([name, value]) => [name.toLowerCase(), value]);
    if (!isConnected) lose();
    const answer = await gateway.answer({
      method,
      path,
      query: Object.fromEntries(searchParams),
      headers: Object.fromEntries(sent),
      body: typeof body === 'string' ? JSON.parse(body) : body instanceof FormData ? await readForm(body) : {},
    });
    if (answer === 'cut') lose();
    return new Response(typeof answer.body === 'string' ? answer.body : JSON.stringify(answer.body), answer);
  }) as typeof fetch;

  return network;
}

export type Network = ReturnType<typeof fakeNetwork>;
