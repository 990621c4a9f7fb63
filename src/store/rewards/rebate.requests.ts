import { navigate } from '@/routes/navigate';
import { listOf } from '@/services/answers';
import { rewardsApi } from '@/services/api/rewardsApi';
import type { Rebate } from '@/services/types/rebates';
import { logEvent } from '@/store/analytics/firebase.requests';
import { guard } from '@/store/guards';
import { type Outcome, request } from '@/store/request';
import {
  checkRebateFailed,
  checkRebateStarted,
  checkRebateSuccess,
  claimRebateFailed,
  claimRebateStarted,
  claimRebateSuccess,
  claimRebateV2Failed,
  claimRebateV2Started,
  claimRebateV2Success,
} from '@/store/rewards/rebate';
import type { AppThunk } from '@/store/store';

type Reference = Rebate['referenceNumber'];

const check = request({
  start: checkRebateStarted,
  send: () => rewardsApi.checkEligible24HourRebate(),
  // Any other success, such as "no content", says that there is nothing to claim.
  test: ({ code, response }) => code !== 200 || Boolean(response),
  done: ({ code, response }) => checkRebateSuccess(code === 200 ? listOf(response) : []),
  failed: () => checkRebateFailed(),
  event: { failed: 'R19' },
});

/** Asks what the signed-in customer may claim, on whichever of their accounts. */
export const checkEligibilityRebate24Hour = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if ((await dispatch(check())).ok) logEvent(getState().rewards.rebate.eligible ? 'R18' : 'R19');
};

const claim = { event: { done: 'R20', failed: 'R21' }, dialog: 'GENERIC_ERROR_DIALOG', isSingle: guard() } as const;

const claimForAccount = request({
  ...claim,
  start: claimRebateV2Started,
  send: rewardsApi.claimRebate24HourV3,
  test: ({ response }) => response === 'Ticket successfully Submitted',
  done: () => claimRebateV2Success(),
  failed: () => claimRebateV2Failed(),
});

const claimById = request({
  ...claim,
  start: claimRebateStarted,
  send: rewardsApi.claimRebate24Hour,
  test: () => true,
  done: () => claimRebateSuccess(),
  failed: () => claimRebateFailed(),
});

const confirming =
  (claiming: AppThunk<Promise<Outcome<unknown>>>, referenceNumber: Reference): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if ((await dispatch(claiming)).ok) navigate('RebateSuccess', { referenceNumber });
  };

export const claimRebate24HourV3 = (billAcctNo: string, referenceNumber: Reference, serviceId: string) =>
  confirming(claimForAccount({ billAcctNo, ttNumber: referenceNumber, serviceId }), referenceNumber);

/** The older claim, which needs no sign-in. */
export const claimRebate24Hour = (idValue: string, referenceNumber: Reference) =>
  confirming(claimById({ idValue, referenceNumber }), referenceNumber);
