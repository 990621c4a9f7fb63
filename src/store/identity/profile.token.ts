import { renewTokens } from '@/platform/renewTokens';
import { appAuth, appAuthSettings, isRefused } from '@/services/appAuth';
import { noAnswer } from '@/services/exchange';
import { refreshTokenError } from '@/store/core/report';
import { sendReport } from '@/store/core/report.requests';
import {
  tokenRemained,
  tokenUpdated,
  tokenUpdateFailed,
  tokenUpdateStarted,
  type UserProfile,
} from '@/store/identity/profile';
import type { AppThunk } from '@/store/store';
import { isLasting } from '@/utils/dates';

/** Only what names the failure: the rest of it may hold the refresh token. */
function describe(error: unknown) {
  const { name, message, code } = (error ?? {}) as { name?: string; message?: string; code?: string };
  return { name, message, code };
}

const updateTokenv2 = (): AppThunk<Promise<string | undefined>> => async (dispatch, getState) => {
  const { refreshToken, accessTokenExpirationDate } = getState().persist.profile;
  dispatch(tokenUpdateStarted());
  const { tokens, error } = await renewTokens(refreshToken, appAuth.refresh).then(
    (given) => ({ tokens: given, error: undefined }),
    (reason: unknown) => ({ tokens: undefined, error: reason }),
  );
  // Somebody has signed out or in meanwhile: this answer says nothing about the customer who is there now.
  if (getState().persist.profile.refreshToken !== refreshToken) throw noAnswer;
  if (tokens) {
    dispatch(tokenUpdated(tokens));
    return tokens.accessToken;
  }

  const failure = describe(error);
  dispatch(refreshTokenError(failure));
  void dispatch(
    sendReport({
      error_message: { error: failure },
      token_expiry_details: accessTokenExpirationDate,
      ...appAuthSettings,
    }),
  );
  dispatch(tokenUpdateFailed());
  // The customer stays signed in; only the request that wanted the token fails, as it would without a connection.
  if (!isRefused(error)) throw noAnswer;
  return undefined;
};

/** An expiry that can't be read counts as reached; a token without one lasts. */
const isReached = ({ accessTokenExpirationDate: expiry, tokenSince }: UserProfile) =>
  expiry !== null && !isLasting(tokenSince, expiry);

let refreshing: Promise<string | undefined> | undefined;

/**
 * The access token to use, refreshed once its expiry is reached. Nothing when the provider gives none any more; rejects
 * while it can't be reached. Requests that find the token expired together share one refresh: a refresh token may work
 * only once.
 */
export const checkAccessTokenV2 = (): AppThunk<Promise<string | null | undefined>> => async (dispatch, getState) => {
  const { profile } = getState().persist;
  if (!isReached(profile)) {
    dispatch(tokenRemained());
    return profile.token;
  }
  refreshing ??= dispatch(updateTokenv2()).finally(() => {
    refreshing = undefined;
  });
  return refreshing;
};
