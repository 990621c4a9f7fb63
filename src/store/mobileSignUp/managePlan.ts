/*
 * Holds the cart of the mobile sign-up, with the chosen plan, the numbers on offer and the data
 * for a change of plan. The cart actions mostly carry finished values: the sender has already
 * worked out the new cart, and the reducer stores it. Cases for single actions come first, then
 * matchers for groups of actions that are handled alike, and one action may pass through several
 * of these. The page of available numbers has its own pair of flags; the other requests share
 * hasError and isLoading. The selectors at the end answer questions about the cart and the chosen
 * plan.
 */
import { createAction, createReducer, createSelector, isAnyOf } from '@reduxjs/toolkit';

import type { Failure } from '@/services/answers';
import type { ChangeOfPlanOffering, NumberPage, SubscribedPlan } from '@/services/types/mobileSignUp';
import type { RootState } from '@/store/store';
import { patch } from '@/utils/patch';
import { type CartEntry, type CartLine, isSwitchedIn, linesOf, withLineChanged } from '@/utils/products/mobileCart';

/**
 * The casts widen the fields: without them null would be inferred as the only value, and the
 * reducer could not store anything else. Offerings below is picked from this type as well.
 */
const initialState = {
  /** Of the last verification, or query about the customer's lines. An error keeps the cart from its checkout. */
  hasError: false,
  isLoading: false,
  hasErrorRetrieveNumber: false,
  isLoadingRetrieveNumber: false,
  /** The code of the listed plan. */
  selectedPlantoBuy: null as string | null,
  /** Of a device plan: the stock-keeping code of its device, and the code of the plan. */
  selectedDevicePlan: undefined as string | undefined,
  selectedProductCode: null as string | null,
  /** Lines of one kind of purchase, then the empty slot while there may be more. */
  cart: [] as CartEntry[],
  /** No second group can be switched in. */
  hasSwitchZelvo: false,
  selectedItemManage: null as Partial<CartLine> | null,
  availableNumbers: null as NumberPage | null,
  /** The operator of the number that was verified last; empty after a new number. */
  portInNumberTelco: null as string | null,
  // A change of plan: the customer's lines, the chosen one, and what that may change to.
  existingPlans: null as SubscribedPlan[] | null,
  selectedMsisdn: null as string | null,
  selectedCurrentPlan: null as SubscribedPlan[] | null,
  availableCOP: null as ChangeOfPlanOffering[] | null,
  // No step of the sign-up fills these.
  totalUpfronPayment: 0,
  activeItem: null,
  ostraTacCode: null as unknown,
  ostraTacStatus: null as unknown,
};

// The cart.
export const setSelectedPlanToBuy = createAction<string | null>('ostraManagePlan/SET_SELECTED_BUY_PLAN');
/**
 * Both codes travel in one action, so the device and its plan change together. Passing undefined
 * and null clears them. selectedPlantoBuy stays as it is.
 */
export const setSelectedDevicePlan = createAction(
  'ostraManagePlan/SET_SELECTED_DEVICE_PLAN',
  (selectedDevicePlan: string | undefined, selectedProductCode: string | null) => ({
    payload: { selectedDevicePlan, selectedProductCode },
  }),
);
export const setCurrentPlanOption = createAction('ostraManagePlan/SET_CURRENT_PLAN_OPTION');
/**
 * The payload is the whole cart after the addition, not just the new lines, because the reducer
 * puts it in place of the old cart. Sending only the new line would drop the others.
 */
export const linesAdded = createAction<CartEntry[]>('ostraManagePlan/ADD_NEW_LINE');
export const switchedLinesAdded = createAction<CartEntry[]>('ostraManagePlan/ADD_SWITCH_TO_ZELVO_LINE');
/**
 * Carries complete lines without an empty slot, and the reducer works out hasSwitchZelvo from
 * them: true if at least one is switched in, false for an empty list. emptySlotRemoved does the
 * same, while actions such as lineRemoved leave the flag alone.
 */
export const lastPurchaseRemoved = createAction<CartLine[]>('ostraManagePlan/REMOVE_PREVIOUS_CART_ITEM');
export const emptySlotRemoved = createAction<CartLine[]>('ostraManagePlan/REMOVE_EMPTY_DATA');
export const lineRemoved = createAction<CartEntry[]>('ostraManagePlan/REMOVE_SELECTED_ITEM');
export const lineCompleted = createAction<CartEntry[]>('ostraManagePlan/SET_ITEM_COMPLETED');
export const planChanged = createAction<CartEntry[]>('ostraManagePlan/SET_NEW_PLAN');
export const typeOfPurchaseLeft = createAction<CartEntry[]>('ostraManagePlan/TYPE_OF_PURCHASE_BACK');
/**
 * Clears hasSwitchZelvo along with the lines, but keeps the chosen plan and selectedItemManage.
 */
export const setCartEmptyOstra = createAction('ostraManagePlan/EMPTIED_CART');
/**
 * Changes selectedItemManage only; the line in the cart keeps its number until a new cart is sent.
 */
export const setNewNumber = createAction<string>('ostraManagePlan/SET_NEW_NUMBER');
export const addOnPlanAdded = createAction<CartLine>('ostraManagePlan/ADD_ADDON_PLAN');

// The numbers.
export const getAvailableNumberStarted = createAction('ostraManagePlan/GET_AVAILABLE_NUMBER');
export const getAvailableNumberSuccess = createAction<NumberPage>('ostraManagePlan/GET_AVAILABLE_NUMBER_SUCCESS');
/**
 * The page loaded before stays in availableNumbers, so hasErrorRetrieveNumber is what tells that
 * it is not the one asked for last.
 */
export const getAvailableNumberFailed = createAction<Failure>('ostraManagePlan/GET_AVAILABLE_NUMBER_FAILED');
export const reserveNewNumberStarted = createAction('ostraManagePlan/RESERVE_NEW_NUMBER');
/**
 * The payload ends up in portInNumberTelco, so it names an operator and not the reserved number.
 */
export const reserveNewNumberSuccess = createAction<string>('ostraManagePlan/RESERVE_NEW_NUMBER_SUCCESS');
export const reserveNewNumberFailed = createAction('ostraManagePlan/RESERVE_NEW_NUMBER_FAILED');
/** The line with this id has given its number back and got no other. */
export const numberLost = createAction<number>('ostraManagePlan/NUMBER_LOST');
/**
 * Has no start action of its own: it only raises hasError and ends the loading.
 */
export const validateNumberFailed = createAction('ostraManagePlan/VALIDATE_OSTRA_NUMBER_FAILED');
export const getOrderBriefsStarted = createAction('ostraManagePlan/GET_ORDER_BRIEFS');
export const getOrderBriefsSuccess = createAction('ostraManagePlan/GET_ORDER_BRIEFS_SUCCESS');
export const getOrderBriefsFailed = createAction<Failure>('ostraManagePlan/GET_ORDER_BRIEFS_FAILED');
export const updateCartItemStarted = createAction('ostraManagePlan/UPDATE_CART_ITEM');
/**
 * The new cart and the end of the loading arrive in one action, so nobody sees the old cart with
 * isLoading already false.
 */
export const updateCartItemSuccess = createAction<CartEntry[]>('ostraManagePlan/UPDATE_CART_ITEM_SUCCESS');
export const updateCartItemFailed = createAction('ostraManagePlan/UPDATE_CART_ITEM_FAILED');
export const requestTacStarted = createAction('ostraManagePlan/REQUEST_OSTRA_TAC');
export const requestTacSuccess = createAction<unknown>('ostraManagePlan/REQUEST_OSTRA_TAC_SUCCESS');
export const requestTacFailed = createAction('ostraManagePlan/REQUEST_OSTRA_TAC_FAILED');
export const verifyTacStarted = createAction('ostraManagePlan/VERIFY_OSTRA_TAC');
export const verifyTacSuccess = createAction<unknown>('ostraManagePlan/VERIFY_OSTRA_TAC_SUCCESS');
export const verifyTacFailed = createAction('ostraManagePlan/VERIFY_OSTRA_TAC_FAILED');

// The change of plan.
type Offerings = Pick<typeof initialState, 'availableCOP' | 'selectedMsisdn'>;

export const getExistingPlansStarted = createAction('ostraManagePlan/GET_EXISTING_PLANS');
/**
 * Null when the answer held no list of plans. getExistingPlans treats that like an empty list.
 */
export const getExistingPlansSuccess = createAction<SubscribedPlan[] | null>(
  'ostraManagePlan/GET_EXISTING_PLANS_SUCCESS',
);
export const getExistingPlansFailed = createAction<Failure>('ostraManagePlan/GET_EXISTING_PLANS_FAILED');
export const getOfferingsStarted = createAction('ostraManagePlan/GET_COP_RETURN_PLANS');
export const getOfferingsSuccess = createAction<Offerings>('ostraManagePlan/GET_COP_RETURN_PLANS_SUCCESS');
/**
 * Has the same payload type as the success, because one matcher stores both. On a failure
 * availableCOP is null, which removes the offerings of a line chosen earlier, while the number is
 * kept.
 */
export const getOfferingsFailed = createAction<Offerings>('ostraManagePlan/GET_COP_RETURN_PLANS_FAILED');

/**
 * Spread into a patch next to what a success brings, so that flags and data change together.
 */
const ended = { hasError: false, isLoading: false };

/**
 * getAvailableNumberStarted is left out, as its case sets flags of its own. A new request listed
 * here clears the error of the one before.
 */
const isStart = isAnyOf(
  ...[reserveNewNumberStarted, getOrderBriefsStarted, updateCartItemStarted, requestTacStarted, verifyTacStarted],
  ...[getExistingPlansStarted, getOfferingsStarted],
);

/**
 * getOfferingsFailed also passes through an earlier matcher, which stores its payload; this group
 * then only sets the flags, so neither undoes the other.
 */
const isFailure = isAnyOf(
  ...[reserveNewNumberFailed, validateNumberFailed, getOrderBriefsFailed, updateCartItemFailed, requestTacFailed],
  ...[verifyTacFailed, getExistingPlansFailed, getOfferingsFailed],
);

/** The cart of the mobile sign-up. */
export const ostraManagePlan = createReducer(initialState, (on) =>
  on
    .addCase(setSelectedPlanToBuy, (state, { payload }) => patch(state, { selectedPlantoBuy: payload }))
    .addCase(setSelectedDevicePlan, (state, { payload }) => patch(state, payload))
    .addCase(setCartEmptyOstra, (state) => patch(state, { cart: [], hasSwitchZelvo: false }))
    .addCase(setNewNumber, (state, { payload }) => {
      // Spreading null gives an empty object, so this also works with no item selected. The result
      // is then just { number }, which is why the field is a Partial.
      state.selectedItemManage = { ...state.selectedItemManage, number: payload };
    })
    .addCase(addOnPlanAdded, (state, { payload }) => patch(state, { selectedItemManage: payload }))
    .addCase(getAvailableNumberStarted, (state) =>
      patch(state, { hasErrorRetrieveNumber: false, isLoadingRetrieveNumber: true }),
    )
    .addCase(getAvailableNumberSuccess, (state, { payload }) =>
      patch(state, { hasErrorRetrieveNumber: false, isLoadingRetrieveNumber: false, availableNumbers: payload }),
    )
    .addCase(getAvailableNumberFailed, (state) =>
      patch(state, { hasErrorRetrieveNumber: true, isLoadingRetrieveNumber: false }),
    )
    .addCase(reserveNewNumberSuccess, (state, { payload }) => patch(state, { ...ended, portInNumberTelco: payload }))
    .addCase(numberLost, (state, { payload }) => {
      // Status and number change together, so that a line does not keep a finished status after
      // its number is gone. The line is found by its id, not by its place in the cart.
      state.cart = withLineChanged(state.cart, payload, { status: 'In-Progress', number: null });
    })
    .addCase(getOrderBriefsSuccess, (state) => patch(state, ended))
    .addCase(updateCartItemSuccess, (state, { payload }) => patch(state, { ...ended, cart: payload }))
    .addCase(requestTacSuccess, (state, { payload }) => patch(state, { ...ended, ostraTacCode: payload }))
    .addCase(verifyTacSuccess, (state, { payload }) => patch(state, { ...ended, ostraTacStatus: payload }))
    .addCase(getExistingPlansSuccess, (state, { payload }) => patch(state, { existingPlans: payload }))
    .addMatcher(isAnyOf(getOfferingsSuccess, getOfferingsFailed), (state, { payload }) => {
      // The existing plans have to be loaded first, as the current plan is looked up among them.
      // For 0123456789 this gives the entries with that MSISDN, an empty list if there are none,
      // and null if no plans were loaded.
      const chosen = state.existingPlans?.filter(({ MSISDN }) => MSISDN === payload.selectedMsisdn);
      patch(state, { ...payload, selectedCurrentPlan: chosen ?? null });
    })
    .addMatcher(
      isAnyOf(linesAdded, switchedLinesAdded, lineRemoved, lineCompleted, planChanged, typeOfPurchaseLeft),
      (state, { payload }) => patch(state, { cart: payload }),
    )
    .addMatcher(isAnyOf(lastPurchaseRemoved, emptySlotRemoved), (state, { payload }) =>
      patch(state, { cart: payload, hasSwitchZelvo: payload.some(isSwitchedIn) }),
    )
    .addMatcher(isStart, (state) => patch(state, { hasError: false, isLoading: true }))
    .addMatcher(isFailure, (state) => patch(state, { hasError: true, isLoading: false })),
);

/** The lines of the cart, without its empty slot. */
export const signUpLines = createSelector((state: RootState) => state.ostra.managePlan.cart, linesOf);

/**
 * Either kind of plan will do: a selectedPlantoBuy of null falls through to selectedProductCode. A
 * device code in selectedDevicePlan is not enough without the code of its plan.
 */
export const hasChosenPlan = ({ ostra: { managePlan } }: RootState) =>
  Boolean(managePlan.selectedPlantoBuy ?? managePlan.selectedProductCode);

/**
 * Counts the empty slot too: a cart with nothing but the slot is true here, while signUpLines
 * gives an empty list for it.
 */
export const hasCart = (state: RootState) => state.ostra.managePlan.cart.length > 0;

/**
 * The first line speaks for all, since a cart holds one kind of purchase. Without lines the type
 * is undefined and the answer false.
 */
export const isChangeOfPlan = (state: RootState) => signUpLines(state)[0]?.type === 'Change of Plan';
