import { createAction, createReducer } from '@reduxjs/toolkit';

import type { AddonCampaignEntry } from '@/services/types/offers';
import { patch } from '@/utils/patch';

const initialState = { addonCampaign: [] as AddonCampaignEntry[] };

export const getAddonCampaignStarted = createAction('addon/GET_ADDON_CAMPAIGN');
export const getAddonCampaignSuccess = createAction<AddonCampaignEntry[]>('addon/GET_ADDON_CAMPAIGN_SUCCESS');
export const getAddonCampaignFailed = createAction('addon/GET_ADDON_CAMPAIGN_FAILED');

/** The campaigns for something to add to a fibre service: the same for all customers. */
export const addon = createReducer(initialState, (on) =>
  on
    .addCase(getAddonCampaignStarted, () => initialState)
    .addCase(getAddonCampaignSuccess, (state, { payload }) => patch(state, { addonCampaign: payload })),
);
