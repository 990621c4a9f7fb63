import { createAction, createReducer } from '@reduxjs/toolkit';

import { settings } from '@/config/settings';
import type { Failure } from '@/services/answers';
import type { HotspotRow } from '@/services/types/hotspots';
import { patch } from '@/utils/patch';
import { type Position, positionOf } from '@/utils/positions';

export interface Point {
  coordinate: Position;
}

interface Place extends Point {
  title: string;
  description: string;
}

export interface HotspotSuggestion extends Place, Pick<HotspotRow, 'id' | 'apName' | 'apStatus' | 'premiseType'> {}

/** A hotspot or an outlet whose marker was pressed. */
export interface SelectedSite extends Place {
  appStatus: string;
}

export interface SearchError {
  errorCode?: number | string;
}

type Site = Pick<HotspotRow, 'siteName' | 'fullSiteAddress' | 'apStatus'> & Position;

export const placeOf = (site: Site): Place => ({
  coordinate: positionOf(site),
  title: site.siteName,
  description: site.fullSiteAddress,
});

export const toSelectedSite = (site: Site): SelectedSite => ({ ...placeOf(site), appStatus: site.apStatus });

const { defaultMapPlace } = settings;

const initialState = {
  isLoading: false,
  isLoadingNearByAp: false,
  hasError: false,
  /** Why the last search for suggestions failed. */
  error: undefined as SearchError | undefined,
  /** The suggestions of the search screen. */
  wifiData: [] as HotspotSuggestion[],
  /** The hotspots on the map. */
  nearByWifiAp: [] as HotspotRow[],
  selectedWifiAP: null as SelectedSite | HotspotSuggestion | null,
  // The default place. The maps take it from the settings.
  ...positionOf(defaultMapPlace),
  latitude_delta: 0.015,
  longitude_delta: 0.015,
  title: defaultMapPlace.name,
  description: defaultMapPlace.address,
  appStatus: 'ACTIVE',
};

export const getWifiDataStarted = createAction('wifi/GET_WIFI_DATA');
export const getWifiDataSuccess = createAction<HotspotSuggestion[]>('wifi/GET_WIFI_DATA_SUCCESS');
export const getWifiDataFailed = createAction<SearchError>('wifi/GET_WIFI_DATA_FAILED');
export const getNearByApStarted = createAction('wifi/GET_NEAR_BY_AP');
export const getNearByWifiApSuccess = createAction<HotspotRow[]>('wifi/GET_NEAR_BY_WIFI_AP_SUCCESS');
export const getNearByWifiApFailed = createAction<Failure>('wifi/GET_NEAR_BY_WIFI_AP_FAILED');
export const setSelectedWifiAP = createAction<SelectedSite | HotspotSuggestion>('wifi/SET_SELECTED_WIFI_AP');
export const resetError = createAction('wifi/RESET_HAS_ERROR');

export const wifi = createReducer(initialState, (on) =>
  on
    .addCase(getWifiDataStarted, (state) => patch(state, { isLoading: true }))
    .addCase(getWifiDataSuccess, (state, { payload }) =>
      patch(state, { wifiData: payload, isLoading: false, hasError: false, error: undefined }),
    )
    .addCase(getWifiDataFailed, (state, { payload }) => patch(state, { hasError: true, error: payload }))
    .addCase(getNearByApStarted, (state) => patch(state, { isLoadingNearByAp: true }))
    .addCase(getNearByWifiApSuccess, (state, { payload }) =>
      patch(state, { nearByWifiAp: payload, isLoadingNearByAp: false, hasError: false }),
    )
    .addCase(getNearByWifiApFailed, (state) => patch(state, { hasError: true }))
    .addCase(setSelectedWifiAP, (state, { payload }) => patch(state, { selectedWifiAP: payload }))
    .addCase(resetError, (state) => patch(state, { hasError: false })),
);
