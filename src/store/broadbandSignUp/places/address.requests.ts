import { toOptions } from '@/config/options';
import { navigate, openRoutes } from '@/routes/navigate';
import { recordsOf } from '@/services/answers';
import { ostraHomeApi } from '@/services/api/ostraHomeApi';
import type { PremisesAnswer, SmartMapAddress } from '@/services/types/premises';
import {
  deliveryAddressSaved,
  getAddressListFromSolrFailed,
  getAddressListFromSolrStarted,
  getAddressListFromSolrSuccess,
} from '@/store/broadbandSignUp/places/address';
import { addressUtil } from '@/store/broadbandSignUp/places/addressUtil';
import { setPagination } from '@/store/broadbandSignUp/places/pagination';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';

export const openAddressForm = () => navigate('zelvoHomeDeliveryAddress', { fromNearbyHouseScreen: true });

const premisesOf = ({ response }: PremisesAnswer) =>
  recordsOf([...response.AddressByKeywords, ...response.AddressByCoordinates]);

const searchPremises = request({
  start: getAddressListFromSolrStarted,
  send: ({ street, city, state, latitude, longitude }: SmartMapAddress) =>
    ostraHomeApi.getAddressFromSolr({ street, city, state, latitude, longitude }),
  test: ({ response }) => [response?.AddressByKeywords, response?.AddressByCoordinates].every(Array.isArray),
  done(answer) {
    const premises = premisesOf(answer);
    return getAddressListFromSolrSuccess({
      addressListFromSolr: premises,
      fuzzyList: premises,
      filterStreet: toOptions(addressUtil.categories(premises, 'street')),
      filterBuildingList: toOptions(addressUtil.categories(premises, 'building')),
    });
  },
  failed: () => getAddressListFromSolrFailed(),
  isLatestOnly: true,
});

/** Finds the premises that fibre reaches around an address. A coverage check that finds none ends at the wait-list. */
export const getAddressListFromSolr =
  (address: SmartMapAddress | null): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const checkingAt = getState().ostraHome.address.isCheckCoverage && openRoutes().at(-1);
    const outcome = await dispatch(searchPremises(address ?? {}));
    if (!outcome.ok) return;
    const premises = premisesOf(outcome.answer);
    dispatch(setPagination(premises));
    if (premises.length === 0 && checkingAt && checkingAt === openRoutes().at(-1)) openAddressForm();
  };

export const saveDeliveryAddress =
  (address: object): AppThunk =>
  (dispatch, getState) => {
    dispatch(deliveryAddressSaved(address));
    const isForDevice = getState().ostraHome.address.fromScreen === 'SelectSmartDevice';
    navigate(isForDevice ? 'zelvoHomeAddOn' : 'zelvoHomeCustomerProfile');
  };
