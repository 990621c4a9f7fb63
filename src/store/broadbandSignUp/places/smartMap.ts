import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';

import type { Failure } from '@/services/answers';
import type { Geocode, SavedMapAddress, SmartMapAddress } from '@/services/types/premises';
import { patch } from '@/utils/patch';

interface SmartMapState {
  isLoading: boolean;
  hasError: Failure | false;
  /** The suggestions for what was typed last. */
  list_of_address: { text: string }[] | null;
  geocode: Geocode | null;
  selectedAddress: SmartMapAddress | null;
}

const initialState: SmartMapState = {
  isLoading: false,
  hasError: false,
  list_of_address: null,
  geocode: null,
  selectedAddress: null,
};

type Place = { selectedAddress: SmartMapAddress; geocode: Geocode };

export const getAddressListStarted = createAction('ostraSmartMap/GET_ADDRESS_LIST');
export const getAddressListSuccess = createAction<{ list_of_address: { text: string }[] }>(
  'ostraSmartMap/GET_ADDRESS_LIST_SUCCESS',
);
export const getAddressListFailed = createAction<Failure>('ostraSmartMap/GET_ADDRESS_LIST_FAILED');
export const getGeocodeByAddressStarted = createAction('ostraSmartMap/GET_GEOCODE_BY_ADDRESS');
export const getGeocodeByAddressSuccess = createAction<Place>('ostraSmartMap/GET_GEOCODE_BY_ADDRESS_SUCCESS');
export const getGeocodeByAddressFailed = createAction<Failure>('ostraSmartMap/GET_GEOCODE_BY_ADDRESS_FAILED');
export const getAddressByCoordinatesStarted = createAction('ostraSmartMap/GET_ADDRESS_BY_COORDINATES');
export const getAddressByCoordinatesSuccess = createAction<Place>('ostraSmartMap/GET_ADDRESS_BY_COORDINATES_SUCCESS');
export const getAddressByCoordinatesFailed = createAction<Failure>('ostraSmartMap/GET_ADDRESS_BY_COORDINATES_FAILED');

/** Selects the address that a saved order was placed at. */
export const setSelectedSmartMapAddress = createAction(
  'ostraSmartMap/SET_SELECTED_ADDRESS',
  (saved: SavedMapAddress): { payload: { selectedAddress: SmartMapAddress } } => ({
    payload: {
      selectedAddress: {
        formatted_address: saved.FormattedAddress,
        apt: saved.Apt || '',
        building: saved.Building || '',
        street: saved.Street,
        street_type: saved.StreetType || '',
        city: saved.City,
        state: saved.State,
        section: saved.Section || '',
        postcode: saved.PostCode,
        latitude: saved.Location?.Lat,
        longitude: saved.Location?.Lon,
      },
    },
  }),
);

export const smartMap = createReducer(initialState, (on) =>
  on
    .addMatcher(isAnyOf(getAddressListStarted, getGeocodeByAddressStarted, getAddressByCoordinatesStarted), (state) =>
      patch(state, { isLoading: true, hasError: false }),
    )
    .addMatcher(
      isAnyOf(
        getAddressListSuccess,
        getGeocodeByAddressSuccess,
        getAddressByCoordinatesSuccess,
        setSelectedSmartMapAddress,
      ),
      (state, { payload }) => patch(state, { ...payload, isLoading: false, hasError: false }),
    )
    .addMatcher(
      isAnyOf(getAddressListFailed, getGeocodeByAddressFailed, getAddressByCoordinatesFailed),
      (state, { payload }) => patch(state, { isLoading: false, hasError: payload }),
    ),
);
