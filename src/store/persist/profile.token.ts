import { appAuth, appAuthSettings } from '@/services/appAuth';
import { tokenRemained, tokenUpdated, tokenUpdateFailed, tokenUpdateStarted } from '@/store/persist/profile';
import { refreshTokenError } from '@/store/report';
import { sendReport } from '@/store/report.requests';
import type { AppThunk } from '@/store/store';
import { toExpiryText } from '@/utils/dates';

/** Only what names the failure: the rest of it may hold the refresh token. */
function describe(error: unknown) {
  const { name, message, code } = (error ?? {}) as { name?: string; message?: string; code?: string };
  return { name, message, code };
}

const updateTokenv2 = (): AppThunk<Promise<string | undefined>> => async (dispatch, getState) => {
  const { refreshToken, accessTokenExpirationDate } = getState().persist.profile;
  dispatch(tokenUpdateStarted());
  try {
    const tokens = await appAuth.refresh(refreshToken);
    // Somebody signed out or in meanwhile: these tokens are not theirs.
    if (getState().persist.profile.refreshToken !== refreshToken) return undefined;
    dispatch(tokenUpdated(tokens));
    return tokens.accessToken;
  } catch (error) {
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
    // Out of reach is not a refusal: only the caller's own request fails, the customer stays signed in.
    if (error instanceof TypeError || !getState().network.isConnected) throw error;
    return undefined;
  }
};

let refreshing: Promise<string | undefined> | undefined;

/**
 * The access token to use, refreshed once its expiry is reached. Nothing when there is none to be had. Requests that
 * find it expired together share one refresh: a refresh token may work only once.
 */
export const checkAccessTokenV2 = (): AppThunk<Promise<string | null | undefined>> => async (dispatch, getState) => {
  const { token, accessTokenExpirationDate: expiry } = getState().persist.profile;
  const now = toExpiryText(Date.now()) ?? '';
  // An expiry that can't be read counts as reached.
  const isExpired = expiry !== null && (toExpiryText(expiry) === null || now >= expiry);
  if (!isExpired) {
    dispatch(tokenRemained());
    return token;
  }
  refreshing ??= dispatch(updateTokenv2()).finally(() => {
    refreshing = undefined;
  });
  return refreshing;
};
