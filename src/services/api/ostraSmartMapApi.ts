/*
 * Sends address lookups through smartMapHttpService, with literal paths instead of operation
 * names.
 */
import type { Query } from '@/services/exchange';
import { smartMapHttpService } from '@/services/httpService';
import type { MapPlace } from '@/services/types/premises';

/**
 * Works in two steps: the first call fixes path and type, and nothing is sent until the returned
 * function receives a query.
 */
const get =
  <T>(path: string) =>
  (query: Query) =>
    smartMapHttpService.get<T>(path, query);

/** Address search and geocoding on the map service. */
export const ostraSmartMapApi = {
  searchAddressListAutoComplete: get<{ text: string }[]>('/search/autocomplete'),
  getAddressGeocode: get<{ output: MapPlace }>('/search/geocode'),
  getAddressByCoordinates: get<MapPlace[]>('/search/reversegeocode'),
};
