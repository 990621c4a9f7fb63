import { createAction, createReducer } from '@reduxjs/toolkit';

import type { Failure } from '@/services/answers';
import type { OfferedPlan, PlanOffer, ValidityCheck } from '@/services/types/mobileLines';
import type { RootState } from '@/store/store';
import { patch } from '@/utils/patch';

interface PostpaidCOPState {
  isLoading: boolean;
  hasError: boolean;
  /** By line; a line without offers has no entry. */
  availableCOP: Record<string, PlanOffer[]>;
  /** What the line of the order may change to, the highest fee first. */
  selectPlanCOPPlans: OfferedPlan[];
  selectedCOPPlan: OfferedPlan | null;
  /** The `OfferingId` of the plan whose details show. */
  selectedPlanDetails: string | null;
  currentPlan: { OfferingId?: string; PlanName?: string } | null;
  currentServiceId: string | null;
  verdoCustomerInfo: ValidityCheck | null;
  hasCustomerValidationError: boolean;
  /** Its `TransactionID` is what new numbers are reserved for. */
  verdoCustInfoSupp: ValidityCheck | null;
  hasCopSuppCustValidError: boolean;
  rodiCOP: ValidityCheck | null;
  hasRodiCustomerValidationError: boolean;
  userAgreementChecked: boolean;
  isUpgrade: unknown;
}

const initialState: PostpaidCOPState = {
  isLoading: false,
  hasError: false,
  availableCOP: {},
  selectPlanCOPPlans: [],
  selectedCOPPlan: null,
  selectedPlanDetails: null,
  currentPlan: null,
  currentServiceId: null,
  verdoCustomerInfo: null,
  hasCustomerValidationError: false,
  verdoCustInfoSupp: null,
  hasCopSuppCustValidError: false,
  rodiCOP: null,
  hasRodiCustomerValidationError: false,
  userAgreementChecked: false,
  isUpgrade: null,
};

export const validateCustomerStarted = createAction('postpaidCOP/VALIDATE_CUSTOMER');
export const validateCustomerSuccess = createAction<ValidityCheck>('postpaidCOP/VALIDATE_CUSTOMER_SUCCESS');
export const validateCustomerFailed = createAction<Failure>('postpaidCOP/VALIDATE_CUSTOMER_FAILED');
export const validateSuppStarted = createAction('postpaidCOP/VALIDATE_CUSTOMER_SUPP');
export const validateSuppSuccess = createAction<ValidityCheck>('postpaidCOP/VALIDATE_CUSTOMER_SUPP_SUCCESS');
export const validateSuppFailed = createAction<ValidityCheck | null>('postpaidCOP/VALIDATE_CUSTOMER_SUPP_FAILED');
export const validateRodiStarted = createAction('postpaidCOP/VALIDATE_RODI_CUSTOMER');
export const validateRodiSuccess = createAction<ValidityCheck>('postpaidCOP/VALIDATE_RODI_CUSTOMER_SUCCESS');
export const validateRodiFailed = createAction<Failure>('postpaidCOP/VALIDATE_RODI_CUSTOMER_FAILED');
export const getChangePlansStarted = createAction('postpaidCOP/GET_AVAILABLE_CHANGE_PLANS');
export const getChangePlansSuccess = createAction<{ offers: PlanOffer[]; selectedMsisdn: string }>(
  'postpaidCOP/GET_AVAILABLE_CHANGE_PLANS_SUCCESS',
);
export const getChangePlansFailed = createAction<Failure>('postpaidCOP/GET_AVAILABLE_CHANGE_PLANS_FAILED');
export const setCopPlansStarted = createAction('postpaidCOP/SET_SELECT_PLAN_COP_PLANS');
export const setCopPlansSuccess = createAction<OfferedPlan[]>('postpaidCOP/SET_SELECT_PLAN_COP_PLANS_SUCCESS');
export const setCopPlansFailed = createAction('postpaidCOP/SET_SELECT_PLAN_COP_PLANS_FAILED');
export const setSelectedPlanDetails = createAction<string>('postpaidCOP/SET_SELECTED_PLAN_DETAILS');
export const setSelectedCopPlan = createAction<OfferedPlan>('postpaidCOP/SET_SELECTED_COP_PLAN');
/** Turns the tick over. */
export const setUserAgreement = createAction('postpaidCOP/SET_USER_AGREEMENT');
export const setInitialUserAgreement = createAction('postpaidCOP/SET_USER_AGREEMENT_FALSE');
export const checkUpgradeStarted = createAction('postpaidCOP/CHECK_PLAN_UPGRADE_DOWNGRADE');
export const checkUpgradeSuccess = createAction<unknown>('postpaidCOP/CHECK_PLAN_UPGRADE_DOWNGRADE_SUCCESS');
export const checkUpgradeFailed = createAction<Failure>('postpaidCOP/CHECK_PLAN_UPGRADE_DOWNGRADE_FAILED');
export const setCurrentPlanAndServiceID = createAction(
  'postpaidCOP/SET_CURRENT_PLAN_AND_SERVICE_ID',
  (OfferingId: string | undefined, PlanName: string | undefined, serviceId: string) => ({
    payload: { plan: { OfferingId, PlanName }, serviceId },
  }),
);
export const setInitialState = createAction('postpaidCOP/SET_INITIAL_STATE');
export const requestCopFrelStarted = createAction('postpaidCOP/REQUEST_COP_FREL');

const done = { isLoading: false, hasError: false };
const failed = { isLoading: false, hasError: true };

/** The change of a mobile line's plan, and the checks that open it and the order of supplementary lines. */
export const postpaidCOP = createReducer(initialState, (on) =>
  on
    .addCase(validateCustomerStarted, (state) =>
      patch(state, { verdoCustomerInfo: null, hasCustomerValidationError: false }),
    )
    .addCase(validateCustomerSuccess, (state, { payload }) =>
      patch(state, { verdoCustomerInfo: payload, hasCustomerValidationError: false }),
    )
    .addCase(validateCustomerFailed, (state) => patch(state, { hasCustomerValidationError: true }))
    .addCase(validateSuppStarted, (state) => patch(state, { verdoCustInfoSupp: null, hasCopSuppCustValidError: false }))
    .addCase(validateSuppSuccess, (state, { payload }) =>
      patch(state, { verdoCustInfoSupp: payload, hasCopSuppCustValidError: false }),
    )
    .addCase(validateSuppFailed, (state, { payload }) =>
      patch(state, { verdoCustInfoSupp: payload, hasCopSuppCustValidError: true }),
    )
    .addCase(validateRodiStarted, (state) => patch(state, { rodiCOP: null, hasRodiCustomerValidationError: false }))
    .addCase(validateRodiSuccess, (state, { payload }) =>
      patch(state, { rodiCOP: payload, hasRodiCustomerValidationError: false }),
    )
    .addCase(validateRodiFailed, (state) => patch(state, { rodiCOP: null, hasRodiCustomerValidationError: true }))
    .addCase(getChangePlansStarted, (state) => patch(state, { isLoading: true, hasError: false }))
    .addCase(getChangePlansSuccess, (state, { payload: { offers, selectedMsisdn } }) => {
      if (offers.length > 0) state.availableCOP[selectedMsisdn] = offers;
      patch(state, done);
    })
    .addCase(getChangePlansFailed, (state) => patch(state, failed))
    .addCase(setCopPlansSuccess, (state, { payload }) => patch(state, { selectPlanCOPPlans: payload }))
    .addCase(setSelectedPlanDetails, (state, { payload }) => patch(state, { selectedPlanDetails: payload }))
    .addCase(setSelectedCopPlan, (state, { payload }) => patch(state, { selectedCOPPlan: payload }))
    .addCase(setUserAgreement, (state) => patch(state, { userAgreementChecked: !state.userAgreementChecked }))
    .addCase(setInitialUserAgreement, (state) => patch(state, { userAgreementChecked: false }))
    .addCase(checkUpgradeStarted, (state) => patch(state, { isLoading: true }))
    .addCase(checkUpgradeSuccess, (state, { payload }) => patch(state, { ...done, isUpgrade: payload }))
    .addCase(checkUpgradeFailed, (state) => patch(state, failed))
    .addCase(setCurrentPlanAndServiceID, (state, { payload: { plan, serviceId } }) =>
      patch(state, { currentPlan: plan, currentServiceId: serviceId }),
    )
    .addCase(setInitialState, () => initialState),
);

export const isChangingPlan = ({ verdo, accounts }: RootState) =>
  verdo.verdo.flowType === 'CHANGE_OF_PLAN' && accounts.postpaidCOP.currentServiceId !== null;
