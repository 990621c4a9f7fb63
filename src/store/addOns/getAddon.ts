import { createAction, createReducer } from '@reduxjs/toolkit';

import type { Failure } from '@/services/answers';
import type { SubscribedAddonsResponse } from '@/services/api/campaignApi';
import type { AddonCustomerService, AddonDevice } from '@/services/types/addOns';
import type { RootState } from '@/store/store';
import { patch } from '@/utils/patch';
import type { SubscribedAddon } from '@/utils/products/addOns';

interface GetAddonState {
  /** Those of the offer that was asked for last. */
  devices: AddonDevice[];
  /** The category of that request, once it has ended. */
  devicesCategory: string | null;
  devicesError: Failure | null;
  /** The customer's services that can take an add-on. */
  services: AddonCustomerService[];
  isLoading: boolean;
  servicesError: Failure | null;
  /** What the open account has besides its plan. */
  subscribedAddon: SubscribedAddon[];
  subscribedError: Failure | null;
}

const initialState: GetAddonState = {
  devices: [],
  devicesCategory: null,
  devicesError: null,
  services: [],
  isLoading: false,
  servicesError: null,
  subscribedAddon: [],
  subscribedError: null,
};

export const getAddonDevicesStarted = createAction('addon/GET_ADDON_DEVICES');
export const getAddonDevicesSuccess = createAction<{ category: string; devices: AddonDevice[] }>(
  'addon/GET_ADDON_DEVICES_SUCCESS',
);
export const getAddonDevicesFailed = createAction<{ category: string; failure: Failure }>(
  'addon/GET_ADDON_DEVICES_FAILED',
);
export const getAddonServicesStarted = createAction('addon/GET_ADDON_SERVICES');
export const getAddonServicesSuccess = createAction<AddonCustomerService[]>('addon/GET_ADDON_SERVICES_SUCCESS');
export const getAddonServicesFailed = createAction<Failure>('addon/GET_ADDON_SERVICES_FAILED');
export const getAddonSubscribedStarted = createAction('addon/GET_ADDON_SUBSCRIBED');
/** Also tells of the television of the account. */
export const getAddonSubscribedSuccess = createAction<SubscribedAddonsResponse>('addon/GET_ADDON_SUBSCRIBED_SUCCESS');
export const getAddonSubscribedFailed = createAction<Failure>('addon/GET_ADDON_SUBSCRIBED_FAILED');

export const getAddon = createReducer(initialState, (on) =>
  on
    .addCase(getAddonDevicesStarted, (state) =>
      patch(state, { devices: [], devicesCategory: null, devicesError: null }),
    )
    .addCase(getAddonDevicesSuccess, (state, { payload }) =>
      patch(state, { devices: payload.devices, devicesCategory: payload.category }),
    )
    .addCase(getAddonDevicesFailed, (state, { payload }) =>
      patch(state, { devicesError: payload.failure, devicesCategory: payload.category }),
    )
    .addCase(getAddonServicesStarted, (state) => patch(state, { services: [], isLoading: true, servicesError: null }))
    .addCase(getAddonServicesSuccess, (state, { payload }) => patch(state, { services: payload, isLoading: false }))
    .addCase(getAddonServicesFailed, (state, { payload }) => patch(state, { servicesError: payload, isLoading: false }))
    .addCase(getAddonSubscribedStarted, (state) => patch(state, { subscribedAddon: [], subscribedError: null }))
    .addCase(getAddonSubscribedSuccess, (state, { payload }) =>
      patch(state, { subscribedAddon: payload.subscribeAddon }),
    )
    .addCase(getAddonSubscribedFailed, (state, { payload }) => patch(state, { subscribedError: payload })),
);

/** The devices of a category, none after a failure. Nothing until their request has ended. */
export const devicesOf = ({ addon: { getAddon } }: RootState, category: string) =>
  getAddon.devicesCategory === category ? getAddon.devices : undefined;
