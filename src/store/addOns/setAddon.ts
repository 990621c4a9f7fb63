import { createAction, createReducer } from '@reduxjs/toolkit';

import type { AddonCustomerService, AddonDevice } from '@/services/types/addOns';
import type { EligibleOffer } from '@/store/offers/offer';
import { patch } from '@/utils/patch';

/** A special offer, or the card of a service's page, which tells less of itself. */
export type SelectedAddon = Pick<EligibleOffer, 'campaignCategory' | 'campaignDetailTitle'> & Partial<EligibleOffer>;

interface SetAddonState {
  selectedAddon?: SelectedAddon;
  // Both are empty until one is chosen.
  selectedService: Partial<AddonCustomerService>;
  selectedDevice: Partial<AddonDevice>;
  order: { deviceName: string };
  /** The reward points that pay a part of the order. */
  toRedeem?: number;
}

const initialState: SetAddonState = { selectedService: {}, selectedDevice: {}, order: { deviceName: '' } };

export const setSelectedAddon = createAction<SelectedAddon>('addon/SET_SELECTED_ADDON');
export const setSelectedService = createAction<SetAddonState['selectedService']>('addon/SET_SELECTED_SERVICE');
export const setSelectedDeviceAddon = createAction<AddonDevice>('addon/SET_SELECTED_DEVICE');

/** The order for a home that the customer puts together on the way through the add-on screens. */
export const setAddon = createReducer(initialState, (on) =>
  on
    .addCase(setSelectedAddon, (state, { payload }) => patch(state, { selectedAddon: payload }))
    .addCase(setSelectedService, (state, { payload }) => patch(state, { selectedService: payload }))
    .addCase(setSelectedDeviceAddon, (state, { payload }) => patch(state, { selectedDevice: payload })),
);
