import { navigate } from '@/routes/navigate';
import { hasList, isNotRefused, listOf } from '@/services/answers';
import { type SurveySubmission, type TnpsQuestion, ticketApi } from '@/services/api/ticketApi';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import {
  checkTnpsFailed,
  checkTnpsStarted,
  checkTnpsSuccess,
  getQuestionsFailed,
  getQuestionsStarted,
  getQuestionsSuccess,
  submitSurveyFailed,
  submitSurveyStarted,
  submitSurveySuccess,
} from '@/store/support/ticket';
import { asText } from '@/utils/text';

/** Asks whether the customer is invited to the satisfaction survey. */
export const tnpsEligibility = request({
  start: checkTnpsStarted,
  send: () => ticketApi.checkEligibility(),
  test: (answer) => isNotRefused(answer) && Boolean(answer.response),
  done: ({ response: { Eligibility, surveyUrl = null } }) =>
    checkTnpsSuccess({ result: Eligibility === 'Y', surveyUrl }),
  failed: () => checkTnpsFailed(),
});

/** Questions go by their places, so a gap stays as a blank one. */
function readQuestion(entry: Partial<TnpsQuestion> | null): TnpsQuestion {
  const reasons = listOf(entry?.reasons)
    .map(({ description, imageUrl }) => ({ description: asText(description), imageUrl: asText(imageUrl) }))
    .filter(({ description }) => description);
  return { question: asText(entry?.question), ...(Array.isArray(entry?.reasons) && { reasons }) };
}

export const getTNPSQuestionnaire = request({
  start: getQuestionsStarted,
  send: () => ticketApi.getQuestionnaire(),
  test: hasList,
  done: ({ response }) => getQuestionsSuccess(response.map(readQuestion)),
  failed: () => getQuestionsFailed(),
  isLatestOnly: true,
});

const submitSurvey = request({
  start: submitSurveyStarted,
  send: (body: SurveySubmission) => ticketApi.submitTnps(body),
  test: isNotRefused,
  done: ({ response = null }) => submitSurveySuccess(response),
  failed: submitSurveyFailed,
  isBusy: true,
  isSingle: true,
  dialog: 'GENERIC_ERROR_DIALOG',
});

/** Who has answered is no longer invited: Home takes its ribbon away. */
export const requestTNPSSubmitSurvey =
  (body: SurveySubmission): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (!(await dispatch(submitSurvey(body))).ok) return;
    dispatch(checkTnpsSuccess({ result: false, surveyUrl: null }));
    navigate('SurveySuccess');
  };
