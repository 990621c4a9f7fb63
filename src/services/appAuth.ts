import {
  AuthRequest,
  type DiscoveryDocument,
  exchangeCodeAsync,
  fetchDiscoveryAsync,
  Prompt,
  refreshAsync,
  type TokenResponse,
} from 'expo-auth-session';
import { randomUUID } from 'expo-crypto';
import { maybeCompleteAuthSession } from 'expo-web-browser';
import { Platform } from 'react-native';

import { environment } from '@/config/api';
import { settings } from '@/config/settings';
import type { IdentityUserInfo } from '@/services/identityClaims';
import { decodeBase64Url } from '@/utils/text';

export interface Authorisation {
  accessToken: string;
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

// In a browser the provider's answer opens the app once more, in the pop-up: hand the answer over and close it.
maybeCompleteAuthSession();

let discovery: Promise<DiscoveryDocument> | undefined;

/** The provider's addresses, asked for once; a failed try is no reason not to ask again. */
function discover(): Promise<DiscoveryDocument> {
  discovery ??= fetchDiscoveryAsync(issuer).catch((error) => {
    discovery = undefined;
    throw error;
  });
  return discovery;
}

const toAuthorisation = ({ accessToken, refreshToken, issuedAt, expiresIn }: TokenResponse): Authorisation => ({
  accessToken,
  refreshToken: refreshToken ?? null,
  accessTokenExpirationDate: expiresIn ? new Date((issuedAt + expiresIn) * 1000).toISOString() : null,
});

const nonceOf = (idToken: string): unknown => JSON.parse(decodeBase64Url(idToken.split('.')[1] ?? '')).nonce;

async function askToSignIn(): Promise<Authorisation | undefined> {
  const addresses = await discover();
  const nonce = randomUUID();
  const request = new AuthRequest({
    clientId,
    redirectUri,
    scopes: appAuthSettings.scopes,
    // Whoever signed in last on this phone need not be who signs in now.
    prompt: Prompt.Login,
    extraParams: { nonce },
  });
  const result = await request.promptAsync(addresses);
  if (result.type !== 'success') return undefined;

  const tokens = await exchangeCodeAsync(
    {
      clientId,
      redirectUri,
      code: result.params.code ?? '',
      extraParams: { code_verifier: request.codeVerifier ?? '' },
    },
    addresses,
  );
  if (tokens.idToken && nonceOf(tokens.idToken) !== nonce) return undefined;
  return toAuthorisation(tokens);
}

/** The client of the identity provider. */
export const appAuth = {
  /** Lets the customer sign in at the provider. Nothing when they cancel or it fails. */
  authorize: (): Promise<Authorisation | undefined> => askToSignIn().catch(() => undefined),

  /** Rejects when the provider refuses the refresh token or can't be reached. */
  refresh: async (refreshToken: string | null): Promise<Authorisation> =>
    toAuthorisation(await refreshAsync({ clientId, refreshToken: refreshToken ?? undefined }, await discover())),

  /** The provider's document, or nothing when it gives none. Its error answers are documents too. */
  async getUserInfoWithToken(token: string): Promise<IdentityUserInfo | undefined> {
    const headers: Record<string, string> = { Authorization: `Bearer ${token}` };
    // A browser sends its own cookies and no others.
    if (Platform.OS !== 'web') headers.Cookie = `csrf=${settings.identityCsrfCookie}`;
    try {
      return await (await fetch(`${issuer}/userinfo`, { headers })).json();
    } catch {
      return undefined;
    }
  },
};
