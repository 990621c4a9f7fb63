import { createAction, createReducer } from '@reduxjs/toolkit';

import type { SubscribedAddonsResponse } from '@/services/api/campaignApi';
import type { TvPackItem } from '@/services/types/addOns';
import { getAddonSubscribedStarted, getAddonSubscribedSuccess } from '@/store/addOns/getAddon';
import { patch } from '@/utils/patch';

interface TvPacksState {
  /** The packs on offer. */
  tvPackList: TvPackItem[];
  isLoading: boolean;
  hasError: boolean;
  /** The pack that the open account has; empty without one. */
  tvPackDetails: Partial<NonNullable<SubscribedAddonsResponse['tvPackDetails']>>;
  // What the account may do about its pack.
  tvPackSubscribe: boolean;
  tvPackUpgrade: boolean;
  tvPackSwap: boolean;
  tvSkinnyPackEligibility: boolean;
  tvSkinnyPackPromoEligibility: boolean;
}

const noPack = {
  tvPackDetails: {},
  tvPackSubscribe: false,
  tvPackUpgrade: false,
  tvPackSwap: false,
  tvSkinnyPackEligibility: false,
  tvSkinnyPackPromoEligibility: false,
};

const initialState: TvPacksState = { tvPackList: [], isLoading: false, hasError: false, ...noPack };

export const getTvPacksStarted = createAction('tvPacks/GET_TV_PACKS');
export const getTvPacksSuccess = createAction<TvPackItem[]>('tvPacks/GET_TV_PACKS_SUCCESS');
export const getTvPacksFailed = createAction('tvPacks/GET_TV_PACKS_FAILED');
export const resetTvPacks = createAction('tvPacks/RESET_TV_PACKS');

export const tvPacks = createReducer(initialState, (on) =>
  on
    .addCase(getTvPacksStarted, (state) => patch(state, { isLoading: true, hasError: false }))
    .addCase(getTvPacksSuccess, (state, { payload }) =>
      patch(state, { tvPackList: payload, isLoading: false, hasError: false }),
    )
    .addCase(getTvPacksFailed, (state) => patch(state, { tvPackList: [], isLoading: false, hasError: true }))
    // The pack of one account is not that of the next.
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
