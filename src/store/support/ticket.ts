import { createAction, createReducer } from '@reduxjs/toolkit';

import type { Failure } from '@/services/answers';
import type { TnpsQuestion } from '@/services/api/ticketApi';
import { patch } from '@/utils/patch';

const initialState = {
  /** These two are of the questionnaire. */
  isLoading: false,
  hasError: false,
  tnpsQuestionnaire: [] as TnpsQuestion[],
  tnpsSubmitSurvey: null as unknown,
  tnpsSubmitSurveyLoading: false,
  tnpsSubmitSurveyError: false,
  formParam: null as unknown,
  eligibleForTNPS: false,
  surveyUrl: null as string | null,
};

export const checkTnpsStarted = createAction('ticket/CHECK_TNPS_ELIGIBILITY');
/** Whether the customer is invited to the satisfaction survey, and where it is. */
export const checkTnpsSuccess = createAction<{ result: boolean; surveyUrl: string | null }>(
  'ticket/CHECK_TNPS_ELIGIBILITY_SUCCESS',
);
export const checkTnpsFailed = createAction('ticket/CHECK_TNPS_ELIGIBILITY_FAILED');
export const getQuestionsStarted = createAction('ticket/GET_TNPS_QUESTION');
export const getQuestionsSuccess = createAction<TnpsQuestion[]>('ticket/GET_TNPS_QUESTION_SUCCESS');
export const getQuestionsFailed = createAction('ticket/GET_TNPS_QUESTION_FAILED');
export const updateTNPSQuestionnaire = createAction<TnpsQuestion[]>('ticket/UPDATE_TNPS_QUESTION');
export const saveTNPSFormValue = createAction<unknown>('ticket/SAVE_TNPS_FORM_VALUE');
export const submitSurveyStarted = createAction('ticket/REQUEST_TNPS_SUBMIT_SURVEY');
export const submitSurveySuccess = createAction<unknown>('ticket/REQUEST_TNPS_SUBMIT_SURVEY_SUCCESS');
export const submitSurveyFailed = createAction<Failure>('ticket/REQUEST_TNPS_SUBMIT_SURVEY_FAILED');
export const resetTicketState = createAction('ticket/RESET_TNPS_STATE');

const atRest = { hasError: false, isLoading: false, tnpsSubmitSurveyLoading: false, tnpsSubmitSurveyError: false };

/** The satisfaction survey: who is invited, its questions, and how its answers went out. */
export const ticket = createReducer(initialState, (on) =>
  on
    .addCase(checkTnpsSuccess, (state, { payload: { result, surveyUrl } }) =>
      patch(state, { eligibleForTNPS: result, surveyUrl }),
    )
    .addCase(checkTnpsFailed, (state) => patch(state, { eligibleForTNPS: false }))
    .addCase(getQuestionsStarted, (state) => patch(state, { hasError: false, isLoading: true }))
    .addCase(getQuestionsSuccess, (state, { payload }) =>
      patch(state, { hasError: false, isLoading: false, tnpsQuestionnaire: payload }),
    )
    .addCase(getQuestionsFailed, (state) => patch(state, { hasError: true, isLoading: false }))
    .addCase(updateTNPSQuestionnaire, (state, { payload }) => patch(state, { tnpsQuestionnaire: payload }))
    .addCase(saveTNPSFormValue, (state, { payload }) => patch(state, { formParam: payload }))
    .addCase(submitSurveyStarted, (state) => patch(state, { ...atRest, tnpsSubmitSurveyLoading: true }))
    .addCase(submitSurveySuccess, (state, { payload }) => patch(state, { ...atRest, tnpsSubmitSurvey: payload }))
    .addCase(submitSurveyFailed, (state) => patch(state, { ...atRest, tnpsSubmitSurveyError: true }))
    .addCase(resetTicketState, () => initialState),
);
