import { firstErrorText, isNotRefused, recordsOf } from '@/services/answers';
import { ostraApi } from '@/services/api/ostraApi';
import type { SubscribedPlan } from '@/services/types/mobileSignUp';
import { followOfferings, openChangeOfPlan } from '@/store/mobileSignUp/cart';
import {
  getExistingPlansFailed,
  getExistingPlansStarted,
  getExistingPlansSuccess,
  getOfferingsFailed,
  getOfferingsStarted,
  getOfferingsSuccess,
  signUpLines,
} from '@/store/mobileSignUp/managePlan';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

// A customer moves a line that they have to a device plan.

const loadLines = request({
  start: getExistingPlansStarted,
  send: () => ostraApi.getQuasorExistingPlans(),
  test: isNotRefused,
  done: ({ response }) => getExistingPlansSuccess(response?.SubscribedPlan ? recordsOf(response.SubscribedPlan) : null),
  failed: getExistingPlansFailed,
  isBusy: true,
  isSingle: true,
});

const noAccountTexts = ['No ZAzidu account found for this user', 'No Quasor account found for this user'];

/** The customer's mobile lines, at least one. False when there are none to be had: the customer knows why by then. */
export const getExistingPlans =
  (): AppThunk<Promise<[SubscribedPlan, ...SubscribedPlan[]] | false>> => async (dispatch, getState) => {
    const outcome = await dispatch(loadLines());
    if (outcome.ok) {
      const [first, ...others] = getState().ostra.managePlan.existingPlans ?? [];
      if (first) return [first, ...others];
      dialogBoxList('DEVICE_NON_ZELVO_MOBILE');
    } else if (outcome.failure) {
      const hasNoAccount = noAccountTexts.includes(firstErrorText(outcome.failure.data));
      dialogBoxList(hasNoAccount ? 'DEVICE_NON_ZELVO_MOBILE' : 'GENERIC_ERROR_DIALOG');
    }
    return false;
  };

const loadOfferings = request({
  start: getOfferingsStarted,
  send: (query: { isContinue: 'NO' | 'YES'; MSISDN: string }) => ostraApi.requestCOPReturnPlans(query),
  test: (answer) => Boolean(answer.response) && isNotRefused(answer),
  done: ({ response }, { MSISDN }) =>
    getOfferingsSuccess({ availableCOP: recordsOf(response.PrimaryPlans), selectedMsisdn: MSISDN }),
  failed: (_, { MSISDN }) => getOfferingsFailed({ availableCOP: null, selectedMsisdn: MSISDN }),
  // Its failure keeps the number too, which must not come back after a sign-out.
  about: (state) => state.persist.profile.id,
  isBusy: true,
  isLatestOnly: true,
});

/**
 * Loads the device plans that a line may change to, and keeps the cart's line in step with them. An empty cart gets its
 * line and opens, also when nothing is offered: another of the customer's lines may do. "YES" gives up the line's
 * privileges in a closed user group.
 */
export const getCOPReturnPlans =
  (MSISDN: string, isContinue: 'NO' | 'YES'): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const outcome = await dispatch(loadOfferings({ isContinue, MSISDN }));
    if (!outcome.ok && !outcome.failure) return;
    const message = outcome.ok ? '' : firstErrorText(outcome.failure?.data);
    const isAnswered = outcome.ok || message === 'OFFERINGS EMPTY';
    if (isAnswered && signUpLines(getState()).length === 0) dispatch(openChangeOfPlan());
    dispatch(followOfferings());

    if (message === 'SUBSCRIBER NOT ALLOWED TO CHANGE PLAN') {
      dialogBoxList('SUBSCRIBER_NOT_ALLOWED_TO_CHANGE_PLAN', () => void dispatch(getCOPReturnPlans(MSISDN, 'YES')));
    } else if (message && !isAnswered) dialogBoxList('GENERIC_ERROR_DIALOG');
  };
