import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';

import type { Failure } from '@/services/answers';
import type {
  CampaignOffer,
  CampaignQuestion,
  CustomerContracts,
  FunContent,
  SpecialContentHeader,
  SpecialContentItem,
} from '@/services/types/offers';
import { patch } from '@/utils/patch';

interface CampaignState {
  // Of all requests but that of the special content: the last one decides.
  isLoading: boolean;
  hasError: boolean;
  /** The feed as it came. */
  campaignData: CampaignOffer[];
  selectedCampaignId: string | null;
  selectedCampaignDetails: Partial<CampaignOffer>;
  /** The check of the contracts leaves its answer here too. */
  campaignQuestion: CampaignQuestion[] | CustomerContracts;
  campaignSubmitSurvey: unknown;
  campaignReferenceNo: string | null;
  // Kept for the screens of the renewal, which the app does not have yet.
  formParam: unknown;
  eligibleForCampaign: boolean;
  /** The videos of the season. */
  specialContentItem: SpecialContentItem[];
  specialContentBannerItem: SpecialContentHeader;
  specialContentIsLoading: boolean;
  /** The campaign with prizes that is on. */
  funZelvoContent: FunContent | null;
}

const initialState: CampaignState = {
  isLoading: false,
  hasError: false,
  campaignData: [],
  selectedCampaignId: null,
  selectedCampaignDetails: {},
  campaignQuestion: [],
  campaignSubmitSurvey: null,
  campaignReferenceNo: null,
  formParam: null,
  eligibleForCampaign: false,
  specialContentItem: [],
  specialContentBannerItem: {},
  specialContentIsLoading: false,
  funZelvoContent: null,
};

export const getCampaignDataStarted = createAction('campaign/GET_CAMPAIGN_DATA');
export const getCampaignDataSuccess = createAction<CampaignOffer[]>('campaign/GET_CAMPAIGN_DATA_SUCCESS');
export const getCampaignDataFailed = createAction('campaign/GET_CAMPAIGN_DATA_FAILED');
export const getQuestionStarted = createAction('campaign/GET_CAMPAIGN_QUESTION');
export const getQuestionSuccess = createAction<CampaignQuestion[]>('campaign/GET_CAMPAIGN_QUESTION_SUCCESS');
export const getQuestionFailed = createAction('campaign/GET_CAMPAIGN_QUESTION_FAILED');
export const submitSurveyStarted = createAction('campaign/REQUEST_CAMPAIGN_SUBMIT_SURVEY');
export const submitSurveySuccess = createAction<unknown>('campaign/REQUEST_CAMPAIGN_SUBMIT_SURVEY_SUCCESS');
export const submitSurveyFailed = createAction<Failure>('campaign/REQUEST_CAMPAIGN_SUBMIT_SURVEY_FAILED');
export const getPlanRedeemStarted = createAction('campaign/GET_CAMPAIGN_PLAN_REDEEM');
export const getPlanRedeemSuccess = createAction<CustomerContracts>('campaign/GET_CAMPAIGN_PLAN_REDEEM_SUCCESS');
export const getPlanRedeemFailed = createAction('campaign/GET_CAMPAIGN_PLAN_REDEEM_FAILED');
export const payNothingStarted = createAction('campaign/SUBMIT_CAMPAIGN_PAY_NOTHING');
export const payNothingSuccess = createAction<string>('campaign/SUBMIT_CAMPAIGN_PAY_NOTHING_SUCCESS');
export const payNothingFailed = createAction('campaign/SUBMIT_CAMPAIGN_PAY_NOTHING_FAILED');
export const setSelectedCampaignDetails = createAction<CampaignOffer>('campaign/SET_SELECTED_CAMPAIGN_DETAILS');
/** Selects the campaign of the feed that has this id. */
export const selectCampaignId = createAction<string>('campaign/SET_SELECTED_CAMPAIGN_ID');
export const getSpecialContentStarted = createAction('campaign/GET_SPECIAL_CONTENT');
export const getSpecialContentSuccess = createAction<{ items: SpecialContentItem[]; header: SpecialContentHeader }>(
  'campaign/GET_SPECIAL_CONTENT_SUCCESS',
);
export const getSpecialContentFailed = createAction('campaign/GET_SPECIAL_CONTENT_FAILED');
export const getFunContentStarted = createAction('campaign/GET_FUN_ZELVO_CONTENT');
export const getFunContentSuccess = createAction<FunContent | null>('campaign/GET_FUN_ZELVO_CONTENT_SUCCESS');
export const getFunContentFailed = createAction('campaign/GET_FUN_ZELVO_CONTENT_FAILED');
export const resetCampaign = createAction('campaign/RESET_CAMPAIGN_STATE');

const isStarted = isAnyOf(
  getCampaignDataStarted,
  getQuestionStarted,
  submitSurveyStarted,
  getPlanRedeemStarted,
  payNothingStarted,
  getFunContentStarted,
);

const isFailed = isAnyOf(
  getCampaignDataFailed,
  getQuestionFailed,
  submitSurveyFailed,
  getPlanRedeemFailed,
  payNothingFailed,
  getFunContentFailed,
);

const done = (state: CampaignState, answer: Partial<CampaignState>) =>
  patch(state, { ...answer, isLoading: false, hasError: false });

/** What entertains the customer, and the campaign for the renewal of a contract. */
export const campaign = createReducer(initialState, (on) =>
  on
    .addCase(getCampaignDataSuccess, (state, { payload }) => done(state, { campaignData: payload }))
    .addCase(getQuestionSuccess, (state, { payload }) => done(state, { campaignQuestion: payload }))
    .addCase(submitSurveySuccess, (state, { payload }) => done(state, { campaignSubmitSurvey: payload }))
    .addCase(getPlanRedeemSuccess, (state, { payload }) => done(state, { campaignQuestion: payload }))
    .addCase(payNothingSuccess, (state, { payload }) => done(state, { campaignReferenceNo: payload }))
    .addCase(getFunContentSuccess, (state, { payload }) => done(state, { funZelvoContent: payload }))
    .addCase(setSelectedCampaignDetails, (state, { payload }) => patch(state, { selectedCampaignDetails: payload }))
    .addCase(selectCampaignId, (state, { payload }) => {
      state.selectedCampaignId = payload;
      state.selectedCampaignDetails = state.campaignData.find(({ campaignId }) => campaignId === payload) ?? {};
    })
    .addCase(getSpecialContentStarted, (state) =>
      patch(state, { specialContentIsLoading: true, specialContentItem: [], specialContentBannerItem: {} }),
    )
    .addCase(getSpecialContentSuccess, (state, { payload: { items, header } }) =>
      patch(state, { specialContentIsLoading: false, specialContentItem: items, specialContentBannerItem: header }),
    )
    .addCase(getSpecialContentFailed, (state) => patch(state, { specialContentIsLoading: false }))
    .addCase(resetCampaign, () => initialState)
    .addMatcher(isStarted, (state) => patch(state, { isLoading: true, hasError: false }))
    .addMatcher(isFailed, (state) => patch(state, { isLoading: false, hasError: true })),
);
