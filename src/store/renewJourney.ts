import { isNotRefused, isRefusal } from '@/services/answers';
import { ostraHomeApi } from '@/services/api/ostraHomeApi';
import { noAnswer } from '@/services/exchange';
import type { Journey } from '@/services/httpService';
import { jwtTokenRenewed } from '@/store/broadbandSignUp/ostraHome.actions';
import { conversion } from '@/store/identity/profile.signIn';
import { type Outcome, request } from '@/store/request';
import type { AppThunk } from '@/store/store';

// Unlike the requests that open a journey these leave alone what its screens show of them.
const renewals: Record<Journey, () => AppThunk<Promise<Outcome<unknown>>>> = {
  'QUASOR-V2': request(conversion),
  'OSTRA-HOME-V2': request({
    send: () => ostraHomeApi.getJwtToken(),
    test: isNotRefused,
    done: ({ token }) => jwtTokenRenewed(token ?? null),
  }),
};

const renew =
  (journey: Journey): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const outcome = await dispatch(renewals[journey]());
    if (outcome.ok) return;
    if (!outcome.failure || !isRefusal(outcome.failure)) throw outcome.failure ?? noAnswer;
    // Whoever gets none for home broadband orders with their own.
    if (journey === 'OSTRA-HOME-V2') dispatch(jwtTokenRenewed(null));
  };

const renewing = new Map<Journey, Promise<void>>();

/**
 * Fetches a new token for a journey in the middle of it. Requests that are refused together share it. Rejects when
 * nobody can tell whether there is one, so that a lost connection costs no session.
 */
export const renewJourney =
  (journey: Journey): AppThunk<Promise<void>> =>
  (dispatch) => {
    const running = renewing.get(journey) ?? dispatch(renew(journey)).finally(() => renewing.delete(journey));
    renewing.set(journey, running);
    return running;
  };
