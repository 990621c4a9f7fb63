import { goOnByName } from '@/routes/navigate';
import { isNotRefused } from '@/services/answers';
import { campaignApi } from '@/services/api/campaignApi';
import type { CampaignSurvey } from '@/services/types/offers';
import { logEvent } from '@/store/analytics/firebase.requests';
import {
  getCampaignDataFailed,
  getCampaignDataStarted,
  getCampaignDataSuccess,
  getPlanRedeemFailed,
  getPlanRedeemStarted,
  getPlanRedeemSuccess,
  getQuestionFailed,
  getQuestionStarted,
  getQuestionSuccess,
  submitSurveyFailed,
  submitSurveyStarted,
  submitSurveySuccess,
} from '@/store/offers/campaign';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { showDialogDispatch } from '@/store/ui/app.dispatchers';

// The steps of the campaign for the renewal of a contract. The app has none of its screens: they are asked for by name.

export const retrieveCampaign = request({
  start: getCampaignDataStarted,
  send: () => campaignApi.getCampaignData(),
  test: Array.isArray,
  done: getCampaignDataSuccess,
  failed: () => getCampaignDataFailed(),
  event: { done: 'O04', failed: 'O05', api1: 'requestVersionUpdate' },
  isPublic: true,
});

const checkContracts = request({
  start: getPlanRedeemStarted,
  send: () => campaignApi.getCampaignPlanRedeemList(),
  test: ({ Response }) => Array.isArray(Response?.ServiceInfoList),
  done: ({ Response }) => getPlanRedeemSuccess(Response),
  failed: () => getPlanRedeemFailed(),
  event: { failed: 'CG05', api1: 'Retrieve/Customer-Contract' },
  dialog: 'GENERIC_ERROR_DIALOG',
});

/** Looks whether any of the customer's services may take part in the selected campaign, and goes on accordingly. */
export const getCampaignPlanRedeem = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { campaignFaqLink } = getState().campaign.campaign.selectedCampaignDetails;
  const [faqTncLinkConsumer = '', faqTncLinkBusiness = ''] = campaignFaqLink?.split(';') ?? [];
  const outcome = await dispatch(checkContracts());
  if (!outcome.ok) return;
  const services = outcome.answer.Response.ServiceInfoList;
  if (services.length === 0) {
    logEvent('CG04');
    showDialogDispatch({
      title: 'We’re Sorry…',
      body: { type: 'campaignPayToNothing', dialogParams: { faqTncLinkConsumer, faqTncLinkBusiness } },
    });
    return;
  }
  logEvent('CG03');
  const isEligible = services.some(({ ServiceLabel }) => ServiceLabel !== 'NOTELIGIBLE');
  goOnByName(isEligible ? 'CampaignVerifyProfileScreen' : 'CampaignNotEligibleScreen');
};

export const getCampaignQuestion = request({
  start: getQuestionStarted,
  send: (query: object) => campaignApi.getCampaignQuestion(query),
  test: ({ Response }) => Array.isArray(Response),
  done: ({ Response }) =>
    getQuestionSuccess(
      Response.map((question) => (question.questionType === 'NUMBER' ? { ...question, answer: 0 } : question)),
    ),
  failed: () => getQuestionFailed(),
});

const submitSurvey = request({
  start: submitSurveyStarted,
  send: (survey: CampaignSurvey) => campaignApi.requestCampaignSubmitSurvey(survey),
  test: isNotRefused,
  done: ({ Response }) => submitSurveySuccess(Response),
  failed: submitSurveyFailed,
  event: ({ camsEmail }) => ({ done: 'CG06', failed: 'CG07', email: camsEmail }),
  dialog: 'GENERIC_ERROR_DIALOG',
  isSingle: true,
});

export const requestCampaignSubmitSurvey =
  (survey: CampaignSurvey): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if ((await dispatch(submitSurvey(survey))).ok) goOnByName('CampaignFinishScreen');
  };
