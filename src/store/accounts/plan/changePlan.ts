import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';

import type { Failure } from '@/services/answers';
import type { ChangePlanLeadAnswer, ChangePlanProduct, PlanOrderAnswer } from '@/services/types/changePlan';
import type { toOffer } from '@/store/accounts/plan/changePlanUtils';
import type { RootState } from '@/store/store';
import { patch } from '@/utils/patch';

/** A plan on its way to being ordered. */
export interface ChosenPlan extends ChangePlanProduct {
  /** Nobody has to come for the change. */
  isNoTruckRoll?: boolean;
  /** What the back end said to the order. */
  orderStatus?: PlanOrderAnswer;
}

interface ChangePlanState {
  isLoading: boolean;
  hasError: boolean;
  errorMessage: Failure | null;
  /** What the back end said to the last request that the staff follow up. */
  order: ChangePlanLeadAnswer;
  products: ChangePlanProduct[];
  productGroup: string[];
  salutation: string;
  /** The text of a plan that a campaign offers. */
  selectedChangePlan: string;
  /** Partial when an answer about a plan arrives after the plan itself was forgotten. */
  selectedChangePlanObject: Partial<ChosenPlan> | null;
  filterProductList: ChangePlanProduct[];
  productsAssessment: ChangePlanProduct[];
  eligibilityVelori: null;
}

const initialState: ChangePlanState = {
  isLoading: false,
  hasError: false,
  errorMessage: null,
  order: {},
  products: [],
  productGroup: [],
  salutation: 'Mr.',
  selectedChangePlan: '',
  selectedChangePlanObject: null,
  filterProductList: [],
  productsAssessment: [],
  eligibilityVelori: null,
};

type Offer = ReturnType<typeof toOffer>;

export const getProductsStarted = createAction('changePlan/GET_PRODUCTS');
export const getProductsSuccess = createAction<Offer>('changePlan/GET_PRODUCTS/SUCCESS');
export const getProductsFailed = createAction('changePlan/GET_PRODUCTS/FAILED');
export const getAssessmentStarted = createAction('changePlan/GET_PRODUCTS_ASSESSMENT');
export const getAssessmentSuccess = createAction<Offer>('changePlan/GET_PRODUCTS_ASSESSMENT_SUCCESS');
export const getAssessmentFailed = createAction('changePlan/GET_PRODUCTS_ASSESSMENT_FAILED');
export const setSelectedChangePlanObject = createAction<ChangePlanProduct>(
  'changePlan/GET_PRODUCTS/SET_SELECTED_CHANGE_PLAN_OBJECT',
);
export const setSelectedChangePlan = createAction<string>('changePlan/GET_PRODUCTS/SET_SELECTED_CHANGE_PLAN');
export const setSelectedSalutation = createAction<string>('changePlan/GET_PRODUCTS/SET_SELECTED_SALUTATION');
export const setFilterProductList = createAction<ChangePlanProduct[]>(
  'changePlan/GET_PRODUCTS/SET_FILTER_PRODUCT_LIST',
);
export const truckRollStarted = createAction('changePlan/TRUCKROLL_ELIGIBLE');
export const truckRollSuccess = createAction<boolean>('changePlan/TRUCKROLL_ELIGIBLE_SUCCESS');
export const truckRollFailed = createAction('changePlan/TRUCKROLL_ELIGIBLE_FAILED');
export const checkEligibleStarted = createAction('changePlan/CHECK_ELIGIBLE');
export const checkEligibleSuccess = createAction('changePlan/CHECK_ELIGIBLE_SUCCESS');
export const checkEligibleFailed = createAction('changePlan/CHECK_ELIGIBLE_FAILED');
export const submitOrderableStarted = createAction('changePlan/SUBMIT_ORDERABLE');
export const submitOrderableSuccess = createAction<PlanOrderAnswer>('changePlan/SUBMIT_ORDERABLE_SUCCESS');
export const submitOrderableFailed = createAction('changePlan/SUBMIT_ORDERABLE_FAILED');
export const createOrderStarted = createAction('changePlan/CREATE_ORDER');
export const createOrderSuccess = createAction<ChangePlanLeadAnswer>('changePlan/CREATE_ORDER/SUCCESS');
export const createOrderFailed = createAction<Failure>('changePlan/CREATE_ORDER/FAILED');
/** Forgets all of it, not only the chosen plan. */
export const resetSelectedChangePlanObject = createAction('changePlan/RESET_CHANGE_PLAN_OBJECT');

const started = isAnyOf(
  getAssessmentStarted,
  truckRollStarted,
  checkEligibleStarted,
  submitOrderableStarted,
  createOrderStarted,
);
const succeeded = isAnyOf(
  getProductsSuccess,
  getAssessmentSuccess,
  truckRollSuccess,
  checkEligibleSuccess,
  submitOrderableSuccess,
);
const failed = isAnyOf(getAssessmentFailed, truckRollFailed, checkEligibleFailed, submitOrderableFailed);

const learnt = (state: ChangePlanState, news: Partial<ChosenPlan>) => {
  state.selectedChangePlanObject = { ...state.selectedChangePlanObject, ...news };
};

/** The change of a home broadband plan, from the list of plans to the reference of the order. */
export const changePlan = createReducer(initialState, (on) =>
  on
    .addCase(getProductsStarted, () => ({ ...initialState, isLoading: true }))
    .addCase(getProductsSuccess, (state, { payload }) =>
      patch(state, { products: payload.product, productGroup: payload.group }),
    )
    .addCase(getProductsFailed, () => ({ ...initialState, hasError: true }))
    .addCase(getAssessmentStarted, (state) => patch(state, { hasError: false }))
    .addCase(getAssessmentSuccess, (state, { payload }) =>
      patch(state, { productsAssessment: payload.product, productGroup: payload.group }),
    )
    .addCase(setSelectedChangePlanObject, (state, { payload }) => patch(state, { selectedChangePlanObject: payload }))
    .addCase(setSelectedChangePlan, (state, { payload }) => patch(state, { selectedChangePlan: payload }))
    .addCase(setSelectedSalutation, (state, { payload }) => patch(state, { salutation: payload }))
    .addCase(setFilterProductList, (state, { payload }) => patch(state, { filterProductList: payload }))
    .addCase(truckRollSuccess, (state, { payload }) => learnt(state, { isNoTruckRoll: payload }))
    .addCase(truckRollFailed, (state) => learnt(state, { isNoTruckRoll: false }))
    .addCase(submitOrderableSuccess, (state, { payload }) => learnt(state, { orderStatus: payload }))
    .addCase(createOrderSuccess, (state, { payload }) => patch(state, { isLoading: false, order: payload }))
    .addCase(createOrderFailed, (_state, { payload }) => ({ ...initialState, errorMessage: payload }))
    .addCase(resetSelectedChangePlanObject, () => initialState)
    .addMatcher(started, (state) => patch(state, { isLoading: true }))
    .addMatcher(succeeded, (state) => patch(state, { isLoading: false, hasError: false }))
    .addMatcher(failed, (state) => patch(state, { isLoading: false, hasError: true })),
);

/** The plan that the customer has chosen; nothing once a failed request or the end of the journey has emptied the state. */
export const chosenPlan = ({ accounts }: RootState) => {
  const plan = accounts.changePlan.selectedChangePlanObject;
  return plan?.id ? (plan as ChosenPlan) : undefined;
};
