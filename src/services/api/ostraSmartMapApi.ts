import type { Query } from '@/services/exchange';
import { smartMapHttpService } from '@/services/httpService';

const get =
  <T = unknown>(path: string) =>
  (query: Query) =>
    smartMapHttpService.get<T>(path, query);

/** Address search and geocoding on the map service. */
export const ostraSmartMapApi = {
  searchAddressListAutoComplete: get('/search/autocomplete'),
  getAddressGeocode: get('/search/geocode'),
  getAddressByCoordinates: get('/search/reversegeocode'),
};
