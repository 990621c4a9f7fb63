import { navigate } from '@/routes/navigate';
import { type BackEndSession, profileApi } from '@/services/api/profileApi';
import { logEvent } from '@/store/analytics/firebase.requests';
import { getStore } from '@/store/getStore';
import {
  scopeOf,
  validationAnswered,
  validationFailed,
  validationStarted,
  validationSucceeded,
} from '@/store/identity/profile';
import { checkAccessTokenV2 } from '@/store/identity/profile.token';
import { isStillFor, request } from '@/store/request';
import { afterBackEndSignIn, afterEverySignIn, type ServiceStatus } from '@/store/signInSteps';
import type { AppThunk, RootState } from '@/store/store';

/** What the back end wants to know of the identity provider's session. */
export async function backEndSession(seconds: number): Promise<BackEndSession> {
  const { dispatch, getState } = getStore();
  const scope = scopeOf(getState().persist.profile);
  const access_token = await dispatch(checkAccessTokenV2());
  return { access_token, expires_in: seconds, refresh_token: null, scope, source: 'VIREVOR-ODA' };
}

const known: Record<ServiceStatus, { isValidated: boolean; isCustomer: boolean; event: 'MP23' | 'MP24' | 'MP25' }> = {
  SA_NEED_INPUT: { isValidated: false, isCustomer: true, event: 'MP23' },
  VERIFIED: { isValidated: true, isCustomer: true, event: 'MP24' },
  NO: { isValidated: false, isCustomer: false, event: 'MP25' },
};

const isKnown = (status: string): status is ServiceStatus => Object.hasOwn(known, status);

/** What follows from the back end's word on an identity. `before` is the state when it was asked. */
export const followServiceStatus =
  (status: string, before: RootState): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!isKnown(status)) return;
    const { event, ...flags } = known[status];
    const isHere = () => isStillFor(before, getState());
    const load = async () => {
      for (const { on, run, isAwaited } of afterBackEndSignIn) {
        if (!on.includes(status) || !isHere()) continue;
        const loading = dispatch(run(before));
        if (isAwaited) await loading;
      }
    };

    if (status === 'SA_NEED_INPUT') navigate('ProfileValidation');
    // Whoever has no services may still see accounts that others share: their list comes first.
    if (status === 'NO') await load();
    if (!isHere()) return;
    dispatch(validationSucceeded(flags));
    logEvent(event, { api1: 'requestLoginSB' });
    if (status !== 'NO') await load();
  };

const signInToBackEnd = request({
  start: validationStarted,
  send: async () => profileApi.requestLoginSB(await backEndSession(3600)),
  test: ({ Data }) => Boolean(Data),
  done: () => validationAnswered(),
  failed: validationFailed,
  event: { failed: 'MP26', api1: 'requestLoginSB' },
});

/** Signs the identity in to the back end, once. */
export const loginSB = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const before = getState();
  if (before.persist.profile.isLoginSB) return;
  const outcome = await dispatch(signInToBackEnd());
  if (!outcome.ok) return;
  for (const load of afterEverySignIn) void dispatch(load());
  await dispatch(followServiceStatus(outcome.answer.Data.ServiceStatus, before));
};
