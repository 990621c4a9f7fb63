import { settings } from '@/config/settings';
import { getPosition } from '@/platform/maps/position';
import { isRecord, recordsOf } from '@/services/answers';
import { ostraSmartMapApi } from '@/services/api/ostraSmartMapApi';
import {
  getAddressByCoordinatesFailed,
  getAddressByCoordinatesStarted,
  getAddressByCoordinatesSuccess,
  getAddressListFailed,
  getAddressListStarted,
  getAddressListSuccess,
  getGeocodeByAddressFailed,
  getGeocodeByAddressStarted,
  getGeocodeByAddressSuccess,
} from '@/store/broadbandSignUp/places/smartMap';
import { beginLatest, guard } from '@/store/guards';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import type { Position } from '@/utils/positions';

/** The place that was asked for last is the selected one, whether by its text or by its position. */
const place = guard();

export const getAddressList = request({
  start: getAddressListStarted,
  send: (text: string) => ostraSmartMapApi.searchAddressListAutoComplete({ q: text, limit: 10 }),
  test: ({ data }) => Array.isArray(data),
  done: ({ data }) => getAddressListSuccess({ list_of_address: recordsOf(data) }),
  failed: getAddressListFailed,
  isLatestOnly: true,
});

/** Selects the address that a suggestion names. */
export const getGeocodeByAddress = request({
  start: getGeocodeByAddressStarted,
  send: (text: string) => ostraSmartMapApi.getAddressGeocode({ address: text }),
  test: ({ data }) => isRecord(data?.output?.location),
  done: ({ data: { output } }) =>
    getGeocodeByAddressSuccess({
      selectedAddress: { ...output, latitude: output.location.lat, longitude: output.location.lon },
      geocode: output.location,
    }),
  failed: getGeocodeByAddressFailed,
  isLatestOnly: place,
});

/** Selects the address at a position. The map stays on that position, which may lie beside the address. */
export const getAddressByCoordinates = request({
  start: getAddressByCoordinatesStarted,
  send: ({ latitude, longitude }: Position) =>
    ostraSmartMapApi.getAddressByCoordinates({ lat: latitude, lon: longitude }),
  test: ({ data }) => isRecord(data?.[0]?.location),
  done: ({ data: [{ formatted_address, street, city, state, building, location }] }, { latitude, longitude }) =>
    getAddressByCoordinatesSuccess({
      selectedAddress: {
        formatted_address,
        street,
        city,
        state,
        building,
        latitude: location.lat,
        longitude: location.lon,
      },
      geocode: { lat: latitude, lon: longitude },
    }),
  failed: getAddressByCoordinatesFailed,
  isLatestOnly: place,
});

/** Selects the address where the phone is, else the default one, unless the customer picks one in the meantime. */
export const selectAddressHere = (): AppThunk<Promise<void>> => async (dispatch) => {
  const isLatest = beginLatest(place);
  const here = await getPosition({ enableHighAccuracy: false, timeout: 5000, maximumAge: 10_000 });
  if (isLatest()) await dispatch(getAddressByCoordinates(here ?? settings.defaultMapPlace));
};
