import { createAction, createReducer, createSelector, isAnyOf } from '@reduxjs/toolkit';

import type { Failure } from '@/services/answers';
import type { Amount, MobilePlanRecord } from '@/services/types/mobileLines';
import type { RootState } from '@/store/store';
import { patch } from '@/utils/patch';
import { type CartEntry, type CartLine, linesOf } from '@/utils/products/mobileCart';
import type { PlanFeature } from '@/utils/products/planFacts';

/** A device that is bought with a new plan. */
export interface PlanChangeDevice {
  brand: string;
  model: string;
  deviceStorageSize: string;
  deviceColor: string;
  deviceContractDuration: number | string;
  deviceUpfrontPayment: Amount;
  devicePrice: Amount;
  skucode: string;
  taxAmount: number;
  taxCode: string;
  deviceOfferingId: string;
}

/** The only line of the cart in a change of plan. */
export interface PlanChangeLine {
  productCode: string;
  planName: string;
  planData: PlanFeature[];
  planPrice: Amount;
  planUpfrontPayment: Amount;
  planCode?: string;
  offeringId: string;
  offeringName?: string;
  subscriberId: string;
  /** In ringgit, for a device contract that ends early. */
  penaltyCharges: number;
  serviceID: string | null;
  deviceAddOn?: PlanChangeDevice;
}

export type VerdoCart = (PlanChangeLine | CartEntry)[];

interface ManagePlanState {
  isLoading: boolean;
  hasError: boolean;
  cart: VerdoCart;
  /** The plan that supplementary lines get, and that of their principal line. */
  selectedPlantoBuy: MobilePlanRecord | null;
  primaryPlanForSupp: MobilePlanRecord | null;
  /** The one line that is being given a new number, as it was when the page opened. */
  cartForReservePage: CartLine[];
  /** The operator of the number that was last checked or reserved. */
  portInNumberTelco: string | null;
  hasSwitchZelvo: boolean;
}

const initialState: ManagePlanState = {
  isLoading: false,
  hasError: false,
  cart: [],
  selectedPlantoBuy: null,
  primaryPlanForSupp: null,
  cartForReservePage: [],
  portInNumberTelco: null,
  hasSwitchZelvo: false,
};

export const setCartStarted = createAction('verdoManagePlan/SET_CART');
export const setCartSuccess = createAction<VerdoCart>('verdoManagePlan/SET_CART_SUCCESS');
export const setCartFailed = createAction('verdoManagePlan/SET_CART_FAILED');
export const updateCartStarted = createAction('verdoManagePlan/UPDATE_CART');
export const deviceAdded = createAction<VerdoCart>('verdoManagePlan/UPDATE_CART_WITH_DEVICE_SUCCESS');
export const deviceRemoved = createAction<VerdoCart>('verdoManagePlan/UPDATE_CART_WITHOUT_DEVICE_SUCCESS');
export const penaltyChargesSet = createAction<VerdoCart>('verdoManagePlan/UPDATE_CART_WITH_PENALTY_CHARGES_SUCCESS');
export const setCartEmpty = createAction('verdoManagePlan/SET_CART_EMPTY');
export const newLineAdded = createAction<VerdoCart>('verdoManagePlan/ADD_NEW_LINE');
export const previousItemRemoved = createAction<{ cart: VerdoCart; dataHasSwitchZelvo: boolean }>(
  'verdoManagePlan/REMOVE_PREVIOUS_CART_ITEM',
);
export const selectedItemRemoved = createAction<VerdoCart>('verdoManagePlan/REMOVE_SELECTED_ITEM');
export const cartFiltered = createAction<VerdoCart>('verdoManagePlan/FILTER_VERIFIED_CART');
export const cartUnfiltered = createAction<VerdoCart>('verdoManagePlan/UNFILTER_VERIFIED_CART');
export const numberEdited = createAction<VerdoCart>('verdoManagePlan/SET_EDIT_MNP_NUMBER');
export const setSelectedPlanToBuy = createAction<MobilePlanRecord>('verdoManagePlan/SET_SELECTED_BUY_PLAN');
export const setPrimaryObjectForSupp = createAction<MobilePlanRecord | null>('verdoManagePlan/SET_PRIMARY_OBJECT_SUPP');
export const setCartReservePage = createAction('verdoManagePlan/SET_CART_RESERVE_PAGE', (line: CartLine) => ({
  payload: [line],
}));
export const resetCartReservePage = createAction('verdoManagePlan/RESET_CART_RESERVE_PAGE');
export const reserveStarted = createAction('verdoManagePlan/RESERVE_NEW_NUMBER');
export const reserveSuccess = createAction<string>('verdoManagePlan/RESERVE_NEW_NUMBER_SUCCESS');
export const reserveFailed = createAction<Failure>('verdoManagePlan/RESERVE_NEW_NUMBER_FAILED');
export const unreserveStarted = createAction('verdoManagePlan/UNRESERVE_NEW_NUMBER');
export const unreserveSuccess = createAction<string>('verdoManagePlan/UNRESERVE_NEW_NUMBER_SUCCESS');
export const unreserveFailed = createAction<Failure>('verdoManagePlan/UNRESERVE_NEW_NUMBER_FAILED');
export const updateCartItemStarted = createAction('verdoManagePlan/UPDATE_CART_ITEM');
export const updateCartItemSuccess = createAction<VerdoCart>('verdoManagePlan/UPDATE_CART_ITEM_SUCCESS');
export const updateCartItemFailed = createAction('verdoManagePlan/UPDATE_CART_ITEM_FAILED');
export const getOrderBriefsStarted = createAction('verdoManagePlan/GET_ORDER_BRIEFS');
export const getOrderBriefsSuccess = createAction('verdoManagePlan/GET_ORDER_BRIEFS_SUCCESS');
export const getOrderBriefsFailed = createAction<Failure>('verdoManagePlan/GET_ORDER_BRIEFS_FAILED');
export const validatePortInStarted = createAction('verdoManagePlan/VALIDATE_PORT_IN_NUMBER');
export const validatePortInSuccess = createAction('verdoManagePlan/VALIDATE_PORT_IN_NUMBER_SUCCESS');
export const validatePortInFailed = createAction<Failure | undefined>('verdoManagePlan/VALIDATE_PORT_IN_NUMBER_FAILED');

const done = { isLoading: false, hasError: false };

const isNumberStart = isAnyOf(
  reserveStarted,
  unreserveStarted,
  updateCartItemStarted,
  getOrderBriefsStarted,
  validatePortInStarted,
);
const endsWithCart = isAnyOf(setCartSuccess, deviceAdded, deviceRemoved, penaltyChargesSet, updateCartItemSuccess);
const isCartEdit = isAnyOf(newLineAdded, selectedItemRemoved, cartFiltered, cartUnfiltered, numberEdited);
const isFailure = isAnyOf(
  setCartFailed,
  reserveFailed,
  unreserveFailed,
  updateCartItemFailed,
  getOrderBriefsFailed,
  validatePortInFailed,
);

/** The cart of an existing customer: one line with its new plan, or the lines that are to join a group. */
export const managePlan = createReducer(initialState, (on) =>
  on
    .addCase(setCartEmpty, (state) => patch(state, { cart: [] }))
    .addCase(previousItemRemoved, (state, { payload: { cart, dataHasSwitchZelvo } }) =>
      patch(state, { cart, hasSwitchZelvo: dataHasSwitchZelvo }),
    )
    .addCase(setSelectedPlanToBuy, (state, { payload }) => patch(state, { selectedPlantoBuy: payload }))
    .addCase(setPrimaryObjectForSupp, (state, { payload }) => patch(state, { primaryPlanForSupp: payload }))
    .addCase(setCartReservePage, (state, { payload }) => patch(state, { cartForReservePage: payload }))
    .addCase(resetCartReservePage, (state) => patch(state, { cartForReservePage: [] }))
    .addCase(reserveSuccess, (state, { payload }) => patch(state, { ...done, portInNumberTelco: payload }))
    .addMatcher(isAnyOf(setCartStarted, updateCartStarted), (state) => patch(state, { isLoading: true }))
    .addMatcher(isNumberStart, (state) => patch(state, { isLoading: true, hasError: false }))
    .addMatcher(isAnyOf(unreserveSuccess, getOrderBriefsSuccess, validatePortInSuccess), (state) => patch(state, done))
    .addMatcher(endsWithCart, (state, { payload }) => patch(state, { ...done, cart: payload }))
    .addMatcher(isCartEdit, (state, { payload }) => patch(state, { cart: payload }))
    .addMatcher(isFailure, (state) => patch(state, { isLoading: false, hasError: true })),
);

export const isPlanChangeLine = (entry: VerdoCart[number]): entry is PlanChangeLine => 'serviceID' in entry;

/** The line of a change of plan; nothing once the cart was emptied. */
export const planChangeLine = (state: RootState) => state.verdo.managePlan.cart.find(isPlanChangeLine);

/** The lines that are to join the group, without the empty slot. */
export const addedLines = createSelector([(state: RootState) => state.verdo.managePlan.cart], linesOf);
