import { createAction, createReducer } from '@reduxjs/toolkit';

import type { CoverageAddress, InstallationAddress } from '@/services/types/premises';
import { orderSteps } from '@/store/broadbandSignUp/order';
import type { SavedInstallationAddress } from '@/utils/addresses';
import { patch } from '@/utils/patch';

type Option = { label: string; value: string };

/** What the last search for premises found. */
interface Premises {
  addressListFromSolr: CoverageAddress[] | null;
  /** Those that the filters of the coverage check let through. */
  fuzzyList: CoverageAddress[];
  filterBuildingList: Option[] | null;
  filterStreet: Option[] | null;
}

interface AddressState extends Premises {
  hasError: boolean;
  isLoading: boolean;
  /** The customer came to check the coverage: the address is chosen first, the plan after it. */
  isCheckCoverage: boolean;
  installationAddress: InstallationAddress | null;
  deliveryAddress: object | null;
  /** The route that asked for the delivery address. */
  fromScreen: string | null;
  isSameAsInstallationAddress: boolean;
}

const noPremises: Premises = { addressListFromSolr: null, fuzzyList: [], filterBuildingList: null, filterStreet: null };
const noDelivery = { deliveryAddress: null, isSameAsInstallationAddress: true };
const done = { isLoading: false, hasError: false };

const initialState: AddressState = {
  ...done,
  isCheckCoverage: false,
  installationAddress: null,
  fromScreen: null,
  ...noDelivery,
  ...noPremises,
};

export const getAddressListFromSolrStarted = createAction('address/GET_ADDRESS_LIST_SOLR');
export const getAddressListFromSolrSuccess = createAction<Premises>('address/GET_ADDRESS_LIST_SOLR_SUCCESS');
export const getAddressListFromSolrFailed = createAction('address/GET_ADDRESS_LIST_SOLR_FAILED');
export const updateFuzzyList = createAction<CoverageAddress[]>('address/UPDATE_FUZZY_LIST');
export const saveInstallationAddress = createAction<InstallationAddress>('address/INSTALLATION_ADDRESS_SUCCESS');
export const resetInstallationAddress = createAction('address/RESET_INSTALLATION_ADDRESS');
/** Takes up the address of a saved order. */
export const modifyInstallationAddress = (saved: SavedInstallationAddress) =>
  saveInstallationAddress({
    addressId: saved.AddressId || '',
    area: saved.Area || '',
    building: saved.Building || '',
    floor: saved.Floor || '',
    houseNo: saved.Unit || '',
    section: saved.Section || '',
    propertyTypeVal: saved.PremiseType || '',
    streetType: saved.StreetType || '',
    street: saved.Street ?? undefined,
    city: saved.City,
    state: saved.State,
    postcode: saved.PostCode,
    addressSource: saved.AddressSource,
  });

export const deliveryAddressSaved = createAction<object>('address/DELIVERY_ADDRESS_SUCCESS');
export const resetDeliveryAddress = createAction('address/RESET_DELIVERY_ADDRESS');
export const setFromScreen = createAction<string>('address/FROM_SCREEN_FLAG');
export const setIsSameAsInstallationAddress = createAction<boolean>('address/SET_IS_SAME_INSTALLATION_ADDRESS');
export const setCheckCoverage = createAction('address/SET_CHECK_COVERAGE');
export const resetCheckCoverage = createAction('address/RESET_CHECK_COVERAGE');

export const address = createReducer(initialState, (on) =>
  on
    .addCase(getAddressListFromSolrStarted, (state) => patch(state, { isLoading: true, hasError: false }))
    .addCase(getAddressListFromSolrSuccess, (state, { payload }) => patch(state, { ...done, ...payload }))
    .addCase(getAddressListFromSolrFailed, (state) => patch(state, { isLoading: false, hasError: true }))
    .addCase(updateFuzzyList, (state, { payload }) => patch(state, { fuzzyList: payload }))
    .addCase(saveInstallationAddress, (state, { payload }) => patch(state, { ...done, installationAddress: payload }))
    .addCase(resetInstallationAddress, (state) => patch(state, { installationAddress: null, ...noPremises }))
    .addCase(deliveryAddressSaved, (state, { payload }) => patch(state, { ...done, deliveryAddress: payload }))
    .addCase(resetDeliveryAddress, (state) => patch(state, noDelivery))
    .addCase(setFromScreen, (state, { payload }) => patch(state, { ...done, fromScreen: payload }))
    .addCase(setIsSameAsInstallationAddress, (state, { payload }) =>
      patch(state, { isSameAsInstallationAddress: payload }),
    )
    // The house that a coverage check finds counts for the sign-up that it leads into: none comes in, and none outlives it.
    .addCase(setCheckCoverage, (state) => patch(state, { isCheckCoverage: true, installationAddress: null }))
    .addCase(resetCheckCoverage, (state) => {
      if (state.isCheckCoverage) patch(state, { isCheckCoverage: false, installationAddress: null });
    })
    // Its confirmation still shows the house.
    .addCase(orderSteps.J5.success, (state) => patch(state, { isCheckCoverage: false })),
);
