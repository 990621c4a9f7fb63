import { isNotRefused } from '@/services/answers';
import { ticketApi } from '@/services/api/ticketApi';
import { request } from '@/store/request';
import { checkTnpsFailed, checkTnpsStarted, checkTnpsSuccess } from '@/store/support/ticket';

/** Asks whether the customer is invited to the satisfaction survey. */
export const tnpsEligibility = request({
  start: checkTnpsStarted,
  send: () => ticketApi.checkEligibility(),
  test: (answer) => isNotRefused(answer) && Boolean(answer.response),
  done: ({ response: { Eligibility, surveyUrl = null } }) =>
    checkTnpsSuccess({ result: Eligibility === 'Y', surveyUrl }),
  failed: () => checkTnpsFailed(),
});
