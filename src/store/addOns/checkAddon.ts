import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';

import type { Failure } from '@/services/answers';
import type { AddonDevice, AddonEligibility, OrderReviewResponse } from '@/services/types/addOns';
import type { RootState } from '@/store/store';
import { patch } from '@/utils/patch';

interface CheckAddonState {
  /** Unknown until the latest check has answered. */
  addonEligible: boolean | null;
  /** How many more add-ons the account may take. */
  addonCount: number;
  /** Of the last check: the order of a smart device names it. */
  transactionId?: string;
  addonEligibleLoading: boolean;
  /** The devices that the account may order. */
  addonEligibleProduct: AddonDevice[];
  addonEligibleProductLoading: boolean;
  addonEligibleError: true | null;
  /** Why there are no devices: what the back end says to the customer, or the failure. */
  errorMsg?: string | Failure;
  /** Whether an order for the account is under way. It counts as one until a check says otherwise. */
  addonOpenOrder: boolean;
  /** Also while a device is being reserved. */
  addonOpenOrderLoading: boolean;
  appointmentSlot: OrderReviewResponse | null;
  isLoadingAppointment: boolean;
}

const initialState: CheckAddonState = {
  addonEligible: null,
  addonCount: 0,
  addonEligibleLoading: true,
  addonEligibleProduct: [],
  addonEligibleProductLoading: true,
  addonEligibleError: null,
  addonOpenOrder: true,
  addonOpenOrderLoading: false,
  appointmentSlot: null,
  isLoadingAppointment: false,
};

export const getAddonEligibleStarted = createAction('addon/GET_ADDON_ELIGIBLE');
export const getAddonEligibleSuccess = createAction<AddonEligibility>('addon/GET_ADDON_ELIGIBLE_SUCCESS');
export const getAddonEligibleFailed = createAction('addon/GET_ADDON_ELIGIBLE_FAILED');
export const getEligibleProductSuccess = createAction<AddonDevice[]>('addon/GET_ADDON_ELIGIBLE_PRODUCT_SUCCESS');
export const getEligibleProductFailed = createAction<CheckAddonState['errorMsg']>(
  'addon/GET_ADDON_ELIGIBLE_PRODUCT_FAILED',
);
export const getAddonOpenOrderStarted = createAction('addon/GET_ADDON_OPEN_ORDER');
export const getAddonOpenOrderSuccess = createAction<boolean>('addon/GET_ADDON_OPEN_ORDER_SUCCESS');
export const getAddonOpenOrderFailed = createAction('addon/GET_ADDON_OPEN_ORDER_FAILED');
export const checkStockStarted = createAction('addon/GET_SMART_DEVICE_STOCK');
export const checkStockSuccess = createAction('addon/CHECK_SMART_DEVICE_STOCK_SUCCESS');
export const checkStockFailed = createAction('addon/CHECK_SMART_DEVICE_STOCK_FAILED');
export const reserveStockStarted = createAction('addon/RESERVE_SMART_DEVICE_STOCK');
export const reserveStockSuccess = createAction('addon/RESERVE_SMART_DEVICE_STOCK_SUCCESS');
export const reserveStockFailed = createAction('addon/RESERVE_SMART_DEVICE_STOCK_FAILED');
export const retrieveSlotsStarted = createAction('addon/RETRIEVE_ADDON_APPOINTMENT_SLOT');
export const retrieveSlotsSuccess = createAction<OrderReviewResponse | null>(
  'addon/RETRIEVE_ADDON_APPOINTMENT_SLOT_SUCCESS',
);
export const retrieveSlotsFailed = createAction('addon/RETRIEVE_ADDON_APPOINTMENT_SLOT_FAILED');
export const resetAddonOpenOrder = createAction('addon/RESET_ADDON_OPEN_ORDER');
export const resetCheckAddon = createAction('addon/RESET_CHECK_ADDON');

/** What is asked before something is ordered for a home. */
export const checkAddon = createReducer(initialState, (on) =>
  on
    .addCase(getAddonEligibleStarted, (state) =>
      patch(state, { addonEligible: null, addonEligibleLoading: true, addonEligibleError: null }),
    )
    .addCase(getAddonEligibleSuccess, (state, { payload: { eligibility, count, transactionId } }) =>
      patch(state, {
        addonEligible: Boolean(eligibility),
        addonCount: Number(count) || 0,
        transactionId,
        addonEligibleLoading: false,
      }),
    )
    .addCase(getAddonEligibleFailed, (state) => patch(state, { addonEligible: false, addonEligibleLoading: false }))
    .addCase(getEligibleProductSuccess, (state, { payload }) =>
      patch(state, { addonEligibleProduct: payload, addonEligibleProductLoading: false, addonEligibleError: null }),
    )
    .addCase(getEligibleProductFailed, (state, { payload }) =>
      patch(state, { addonEligibleProductLoading: false, addonEligibleError: true, errorMsg: payload }),
    )
    .addCase(getAddonOpenOrderStarted, (state) => patch(state, { addonOpenOrder: true, addonOpenOrderLoading: true }))
    .addCase(getAddonOpenOrderSuccess, (state, { payload }) =>
      patch(state, { addonOpenOrder: payload, addonOpenOrderLoading: false }),
    )
    .addCase(getAddonOpenOrderFailed, (state) => patch(state, { addonOpenOrder: true, addonOpenOrderLoading: false }))
    .addCase(checkStockStarted, (state) => patch(state, { addonEligibleProductLoading: true }))
    .addCase(reserveStockStarted, (state) => patch(state, { addonOpenOrderLoading: true }))
    // The old slots are those of another order, and may be of another address.
    .addCase(retrieveSlotsStarted, (state) => patch(state, { appointmentSlot: null, isLoadingAppointment: true }))
    .addCase(retrieveSlotsSuccess, (state, { payload }) =>
      patch(state, { appointmentSlot: payload, isLoadingAppointment: false }),
    )
    .addCase(retrieveSlotsFailed, (state) => patch(state, { appointmentSlot: null, isLoadingAppointment: false }))
    .addCase(resetAddonOpenOrder, (state) => patch(state, { addonOpenOrder: true }))
    .addCase(resetCheckAddon, () => initialState)
    .addMatcher(isAnyOf(checkStockSuccess, checkStockFailed), (state) =>
      patch(state, { addonEligibleProductLoading: false }),
    )
    .addMatcher(isAnyOf(reserveStockSuccess, reserveStockFailed), (state) =>
      patch(state, { addonOpenOrderLoading: false }),
    ),
);

/** Whether the mesh offer shows this customer the newest devices in the place of the others. */
export const mayHaveMesh6 = (state: RootState) => state.persist.greetings.mesh6Eligibility?.[1] === 'ELIGIBLE';
