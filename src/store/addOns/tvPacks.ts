import { createAction, createReducer } from '@reduxjs/toolkit';

import type { CustomerInfoEntry, SubscribedAddonsResponse } from '@/services/api/campaignApi';
import type { TvPackItem, TvPackReceipt } from '@/services/types/addOns';
import { currentServiceSet } from '@/store/accounts/accountDetails';
import { getAddonSubscribedStarted, getAddonSubscribedSuccess } from '@/store/addOns/getAddon';
import { patch } from '@/utils/patch';

/** A pack, and whom and where it is for. */
export interface TvPackPurchase {
  customer: CustomerInfoEntry;
  pack: TvPackItem;
}

interface TvPacksState {
  /** The packs on offer. */
  tvPackList: TvPackItem[];
  isLoading: boolean;
  hasError: boolean;
  /** The service that was opened last. */
  service: string | null;
  /** The pack that its account has; empty without one. */
  tvPackDetails: Partial<NonNullable<SubscribedAddonsResponse['tvPackDetails']>>;
  /** What that pack costs a month, once the list has been loaded. */
  currentTvPackPrice: TvPackItem['monthlyCommitment'] | null;
  // What the account may do about its pack.
  tvPackSubscribe: boolean;
  tvPackUpgrade: boolean;
  tvPackSwap: boolean;
  tvSkinnyPackEligibility: boolean;
  tvSkinnyPackPromoEligibility: boolean;
  /** Whom and where an order is for. */
  personalInfo: CustomerInfoEntry | null;
  selectedPlan: TvPackItem | null;
  createOrderResponse: TvPackReceipt | null;
  /** What that receipt is for. */
  ordered: TvPackPurchase | null;
  createOrderIsLoading: boolean;
  createOrderHasError: boolean;
}

const noPack = {
  tvPackDetails: {},
  currentTvPackPrice: null,
  tvPackSubscribe: false,
  tvPackUpgrade: false,
  tvPackSwap: false,
  tvSkinnyPackEligibility: false,
  tvSkinnyPackPromoEligibility: false,
};

const initialState: TvPacksState = {
  tvPackList: [],
  isLoading: false,
  hasError: false,
  service: null,
  ...noPack,
  personalInfo: null,
  selectedPlan: null,
  createOrderResponse: null,
  ordered: null,
  createOrderIsLoading: false,
  createOrderHasError: false,
};

export const getTvPacksStarted = createAction('tvPacks/GET_TV_PACKS');
export const getTvPacksSuccess = createAction<TvPackItem[]>('tvPacks/GET_TV_PACKS_SUCCESS');
export const getTvPacksFailed = createAction('tvPacks/GET_TV_PACKS_FAILED');
export const currentPriceFound = createAction<TvPacksState['currentTvPackPrice']>('tvPacks/GET_CURRECT_TV_PACK_PRICE');
export const getPersonalInfoStarted = createAction('tvPacks/GET_PERSONAL_INFO');
export const getPersonalInfoSuccess = createAction<CustomerInfoEntry>('tvPacks/GET_PERSONAL_INFO_SUCCESS');
export const getPersonalInfoFailed = createAction('tvPacks/GET_PERSONAL_INFO_FAILED');
export const createOrderStarted = createAction('tvPacks/CREATE_ORDER_TV_PACKS');
export const createOrderSuccess = createAction(
  'tvPacks/CREATE_ORDER_TV_PACKS_SUCCESS',
  (receipt: TvPackReceipt, ordered: TvPackPurchase) => ({ payload: receipt, meta: ordered }),
);
export const createOrderFailed = createAction('tvPacks/CREATE_ORDER_TV_PACKS_FAILED');
export const setSelectedPlanTvPacks = createAction<TvPackItem>('tvPacks/SET_SELECTED_PLAN');
export const resetTvPacks = createAction('tvPacks/RESET_TV_PACKS');

export const tvPacks = createReducer(initialState, (on) =>
  on
    .addCase(getTvPacksStarted, (state) => patch(state, { isLoading: true, hasError: false }))
    .addCase(getTvPacksSuccess, (state, { payload }) =>
      patch(state, { tvPackList: payload, isLoading: false, hasError: false }),
    )
    .addCase(getTvPacksFailed, (state) => patch(state, { tvPackList: [], isLoading: false, hasError: true }))
    .addCase(currentPriceFound, (state, { payload }) => patch(state, { currentTvPackPrice: payload }))
    .addCase(getPersonalInfoStarted, (state) => patch(state, { isLoading: false, hasError: false }))
    .addCase(getPersonalInfoSuccess, (state, { payload }) =>
      patch(state, { personalInfo: payload, isLoading: false, hasError: false }),
    )
    .addCase(getPersonalInfoFailed, (state) => patch(state, { personalInfo: null, isLoading: false, hasError: true }))
    .addCase(setSelectedPlanTvPacks, (state, { payload }) => patch(state, { selectedPlan: payload }))
    .addCase(createOrderStarted, (state) => patch(state, { createOrderIsLoading: true, createOrderHasError: false }))
    .addCase(createOrderSuccess, (state, { payload, meta }) =>
      patch(state, {
        createOrderResponse: payload,
        ordered: meta,
        createOrderIsLoading: false,
        createOrderHasError: false,
      }),
    )
    .addCase(createOrderFailed, (state) =>
      patch(state, { createOrderResponse: null, createOrderIsLoading: false, createOrderHasError: true }),
    )
    // The pack of one account is not that of the next.
    .addCase(currentServiceSet, (state, { payload: { serviceObj } }) =>
      patch(state, {
        ...(serviceObj.ServiceID !== state.service && noPack),
        service: serviceObj.ServiceID,
        personalInfo: null,
      }),
    )
    .addCase(getAddonSubscribedStarted, (state) => patch(state, noPack))
    .addCase(getAddonSubscribedSuccess, (state, { payload }) =>
      patch(state, {
        tvPackDetails: payload.tvPackDetails ?? {},
        tvPackSubscribe: payload.tvPackSubscribeEligibility,
        tvPackUpgrade: payload.tvPackUpgradeEligibility,
        tvPackSwap: payload.tvPackSwapEligibility,
        tvSkinnyPackEligibility: payload.tvSkinnyPackEligibility,
        tvSkinnyPackPromoEligibility: payload.tvSkinnyPackPromoEligibility,
      }),
    )
    .addCase(resetTvPacks, () => initialState),
);
