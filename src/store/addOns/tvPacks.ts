import { createAction, createReducer } from '@reduxjs/toolkit';

import type { SubscribedAddonsResponse } from '@/services/api/campaignApi';
import { getAddonSubscribedStarted, getAddonSubscribedSuccess } from '@/store/addOns/getAddon';

interface TvPacksState {
  /** The pack that the open account has; empty without one. */
  tvPackDetails: Partial<NonNullable<SubscribedAddonsResponse['tvPackDetails']>>;
  // What the account may do about its pack.
  tvPackSubscribe: boolean;
  tvPackUpgrade: boolean;
  tvPackSwap: boolean;
}

const initialState: TvPacksState = {
  tvPackDetails: {},
  tvPackSubscribe: false,
  tvPackUpgrade: false,
  tvPackSwap: false,
};

export const resetTvPacks = createAction('tvPacks/RESET_TV_PACKS');

export const tvPacks = createReducer(initialState, (on) =>
  on
    // The pack of one account is not that of the next.
    .addCase(getAddonSubscribedStarted, () => initialState)
    .addCase(getAddonSubscribedSuccess, (_state, { payload }) => ({
      tvPackDetails: payload.tvPackDetails ?? {},
      tvPackSubscribe: payload.tvPackSubscribeEligibility,
      tvPackUpgrade: payload.tvPackUpgradeEligibility,
      tvPackSwap: payload.tvPackSwapEligibility,
    }))
    .addCase(resetTvPacks, () => initialState),
);
