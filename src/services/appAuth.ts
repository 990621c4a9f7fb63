import {
  AuthRequest,
  type AuthSessionResult,
  exchangeCodeAsync,
  fetchDiscoveryAsync,
  Prompt,
  refreshAsync,
  TokenError,
  type TokenResponse,
} from 'expo-auth-session';
import { randomUUID } from 'expo-crypto';
import { Platform } from 'react-native';

import { API, environment } from '@/config/backEnd/api';
import { settings } from '@/config/settings';
import * as storage from '@/platform/secureStorage';
import { openSignInWindow } from '@/platform/signInWindow';
import { type Failure, isRecord } from '@/services/answers';
import { exchange } from '@/services/exchange';
import { type IdentityUserInfo, readClaims } from '@/services/identityClaims';
import { keptOnceLoaded } from '@/utils/keptOnceLoaded';
import { decodeBase64Url } from '@/utils/text';

export interface Authorisation {
  accessToken: string;
  /** When it was asked for, in milliseconds by the phone's own clock. */
  tokenSince: number;
  accessTokenExpirationDate: string | null;
  refreshToken: string | null;
}

const { issuer, clientId } = environment.appAuthConfig;

/** In a browser the provider sends the customer back to the app's own address. */
const redirectUri =
  Platform.OS === 'web' ? `${globalThis.location?.origin}/oauth2redirect` : 'zo.ravivez:/oauth2redirect';

export const appAuthSettings = {
  issuer,
  clientId,
  redirectUrl: redirectUri,
  grantTypes: ['refresh_token', 'authorization_code'],
  scopes: [
    ...['openid', 'offline', 'profile', 'national_id', 'email', 'phone', 'passport'],
    ...['cmd:req_identification', 'organisation'],
  ],
};

/** A phone may wait for an answer for ever, and whatever needs a token would wait with it. */
function inTime<T>(answer: Promise<T>): Promise<T> {
  let timer: ReturnType<typeof setTimeout>;
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('The identity provider gave no answer in time')), API.timeout);
  });
  return Promise.race([answer, late]).finally(() => clearTimeout(timer));
}

/** The provider's addresses. Its error answers are documents too, and must not be kept. */
const discover = keptOnceLoaded(async () => {
  const addresses = await inTime(fetchDiscoveryAsync(issuer));
  if (!addresses.authorizationEndpoint) throw new Error('The identity provider gave no addresses');
  return addresses;
});

/** A token's life begins when it is asked for: its answer may be long on its way, and the provider's clock is another one. */
function toAuthorisation({ accessToken, refreshToken, expiresIn }: TokenResponse, tokenSince: number): Authorisation {
  if (!accessToken) throw new Error('The identity provider answered without a token');
  return {
    accessToken,
    tokenSince,
    refreshToken: refreshToken ?? null,
    accessTokenExpirationDate: expiresIn ? new Date(tokenSince + expiresIn * 1000).toISOString() : null,
  };
}

const nonceOf = (idToken: string): unknown => JSON.parse(decodeBase64Url(idToken.split('.')[1] ?? '')).nonce;

/** A sign-in whose page is open. */
interface OpenSignIn {
  state: string;
  nonce: string;
  codeVerifier: string;
  openedAt: number;
  /** What its caller goes on with. */
  goal: unknown;
}

const KEPT = 'open-sign-in';

/** Long enough for a code that comes by SMS. */
const LONGEST_SIGN_IN_MS = 10 * 60_000;

/** Keeps what an answer has to fit for the next run of the app: Android may end this one behind the browser. */
async function keep(signIn: OpenSignIn | null): Promise<void> {
  if (Platform.OS !== 'web') await storage.setItem(KEPT, JSON.stringify(signIn)).catch(() => undefined);
}

/** Ends with the page that this run of the app has opened, once its answer is taken. */
let pageEnd: Promise<unknown> = Promise.resolve();

/** Whether an answer belongs to another sign-in, such as one whose page was left open. */
const isForeign = (result: AuthSessionResult) => result.type === 'error' && result.error?.code === 'state_mismatch';

/** The tokens for an answer of the provider. Nothing when the customer has changed their mind. */
async function redeem(result: AuthSessionResult, { nonce, codeVerifier }: OpenSignIn) {
  if (result.type === 'error' && result.error?.code !== 'access_denied') throw result.error;
  if (result.type !== 'success') return undefined;

  const code = result.params.code ?? '';
  const extraParams = { code_verifier: codeVerifier };
  const addresses = await discover();
  const askedAt = Date.now();
  const tokens = await inTime(exchangeCodeAsync({ clientId, redirectUri, code, extraParams }, addresses));
  if (tokens.idToken && nonceOf(tokens.idToken) !== nonce) throw new Error('These tokens answer another sign-in');
  return toAuthorisation(tokens, askedAt);
}

/** Whether a link brings an answer of the provider. */
export const isSignInAnswer = (link: string) => link.startsWith(redirectUri);

/** Whether a refresh failed for good: the provider answered, and said no. Otherwise it was out of reach. */
export const isRefused = (error: unknown): boolean =>
  error instanceof TokenError && !['server_error', 'temporarily_unavailable'].includes(error.code);

/** The client of the identity provider. */
export const appAuth = {
  /** Lets the customer sign in at the provider. Nothing when they change their mind; rejects when it fails. */
  async authorize(goal?: unknown): Promise<Authorisation | undefined> {
    const page = openSignInWindow();
    const addresses = await page.waitFor(discover());
    if (!addresses) return undefined;
    const nonce = randomUUID();
    const request = new AuthRequest({
      clientId,
      redirectUri,
      scopes: appAuthSettings.scopes,
      // Whoever signed in last on this phone need not be who signs in now.
      prompt: Prompt.Login,
      extraParams: { nonce },
    });
    // This also makes the verifier.
    await request.makeAuthUrlAsync(addresses);
    const { state, codeVerifier = '' } = request;
    const signIn = { state, nonce, codeVerifier, openedAt: Date.now(), goal };
    await keep(signIn);
    const answer = request.promptAsync(addresses, page.options).then(async (result) => {
      if ('url' in result && !isForeign(result)) await keep(null);
      return result;
    });
    pageEnd = answer.catch(() => undefined);
    return redeem(await answer, signIn);
  },

  /**
   * Finds the sign-in for an answer that nobody waits for any more: the app was ended behind the browser, or the customer
   * has looked at it meanwhile, which Android takes for a change of mind. Nothing for an answer that fits no sign-in,
   * comes late or has been used.
   */
  async resume(answer: string) {
    await pageEnd;
    const kept = await storage.getItem(KEPT).catch(() => null);
    const signIn: OpenSignIn | null = JSON.parse(kept ?? 'null');
    if (!signIn) return undefined;
    const result = new AuthRequest({ clientId, redirectUri, state: signIn.state }).parseReturnUrl(answer);
    if (isForeign(result)) return undefined;
    await keep(null);
    if (Date.now() > signIn.openedAt + LONGEST_SIGN_IN_MS) return undefined;
    return { goal: signIn.goal, authorize: () => redeem(result, signIn) };
  },

  /** New tokens for a refresh token. Rejects when the provider refuses it or can't be reached: see `isRefused`. */
  async refresh(refreshToken: string | null): Promise<Authorisation> {
    if (!refreshToken) throw new TokenError({ error: 'invalid_grant' });
    const addresses = await discover();
    const askedAt = Date.now();
    return toAuthorisation(await inTime(refreshAsync({ clientId, refreshToken }, addresses)), askedAt);
  },

  /** The provider's document, or nothing when it gives none. Its error answers are documents too. */
  async getUserInfoWithToken(token: string): Promise<IdentityUserInfo | undefined> {
    const headers: Record<string, string> = { Authorization: `Bearer ${token}` };
    // A browser sends its own cookies and no others.
    if (Platform.OS !== 'web') headers.Cookie = `csrf=${settings.identityCsrfCookie}`;
    const { data } = await exchange({ method: 'GET', url: `${issuer}/userinfo`, headers }).catch(
      (failure: Failure) => failure,
    );
    return isRecord(data) ? readClaims(data) : undefined;
  },
};
