import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';

import type { Failure } from '@/services/answers';
import type {
  DeviceAddOnOffer,
  DeviceInfo,
  DeviceSpecification,
  PenaltyFee,
  ValidityCheck,
} from '@/services/types/mobileLines';
import { currentServiceSet } from '@/store/accounts/accountDetails';
import { patch } from '@/utils/patch';
import { amountOf } from '@/utils/price';

/** A device with the offer by which a line may buy it. */
export type AddOnDevice = Omit<DeviceAddOnOffer, 'PlanPrice'> & DeviceSpecification & { PlanPrice?: number };

/** A device of either catalogue: that of a change of plan has no offers. */
export type DeviceSpecRecord = DeviceSpecification & Partial<AddOnDevice>;

/** A device that the customer picked: its amounts can be added up. */
type PickedDevice = DeviceSpecRecord & { DeviceInfo: DeviceInfo & { upfront: number; price: number } };

export interface DeviceAddOnCartLine {
  planName?: string;
  deviceStorageSize: string;
  deviceColor: string;
  planContractDuration: number | string;
  planUpfrontPayment: number;
  planDevicePrice: number;
  /** The line that the device is for. */
  serviceID: string;
}

/** What the customer confirms before the checkout. */
export interface DeviceAddOnPopUpParam {
  name: string;
  storageSize: string;
  color: string;
  price: number;
  contract: number | string;
  skuCode: string;
  /** Missing when the upfront payment is waived. */
  upfront?: number;
}

interface DeviceAddOnState {
  isLoading: boolean;
  hasError: boolean;
  /** By line; a line without offers has no entry. */
  retrievedDeviceAddOns: Record<string, DeviceAddOnOffer[]>;
  /** The catalogue of a device for a line. */
  list_of_addOnDevices: AddOnDevice[];
  /** The catalogue of a change of plan. */
  list_of_device_spec: DeviceSpecification[];
  detail_of_addOnDevices: DeviceSpecRecord | null;
  currentDevice: Partial<PickedDevice>;
  bypassUpfrontPayment: boolean;
  stock: number;
  verdoCustInfoDevAddOn: ValidityCheck | null;
  transactionID: string | null;
  /** One line at most. */
  cart: DeviceAddOnCartLine[];
  devicePenalty: PenaltyFee;
  getPenaltyFeeError: boolean;
}

const initialState: DeviceAddOnState = {
  isLoading: true,
  hasError: false,
  retrievedDeviceAddOns: {},
  list_of_addOnDevices: [],
  list_of_device_spec: [],
  detail_of_addOnDevices: null,
  currentDevice: {},
  bypassUpfrontPayment: false,
  stock: 0,
  verdoCustInfoDevAddOn: null,
  transactionID: null,
  cart: [],
  devicePenalty: {},
  getPenaltyFeeError: false,
};

export const checkValidityStarted = createAction('deviceAddOn/CHECK_VERDO_VALIDITY');
export const checkValiditySuccess = createAction<ValidityCheck>('deviceAddOn/CHECK_VERDO_VALIDITY_SUCCESS');
export const checkValidityFailed = createAction<Failure>('deviceAddOn/CHECK_VERDO_VALIDITY_FAILED');
export const deviceTransactionIdSet = createAction<string | undefined>('deviceAddOn/SET_TRANSACTION_ID');
export const getAddOnDevicesStarted = createAction('deviceAddOn/GET_ADDON_DEVICES');
export const retrieveDeviceAddOnSuccess = createAction<{ offers: DeviceAddOnOffer[]; selectedMsisdn: string }>(
  'deviceAddOn/RETRIEVE_DEVICE_ADD_ON_SUCCESS',
);
export const getAddOnDevicesSuccess = createAction<AddOnDevice[]>('deviceAddOn/GET_ADDON_DEVICES_SUCCESS');
export const getAddOnDevicesFailed = createAction<Failure>('deviceAddOn/GET_ADDON_DEVICES_FAILED');
export const retrieveDeviceSpecStarted = createAction('deviceAddOn/RETRIEVE_DEVICE_SPEC');
export const retrieveDeviceSpecSuccess = createAction<DeviceSpecification[]>(
  'deviceAddOn/RETRIEVE_DEVICE_SPEC_SUCCESS',
);
export const retrieveDeviceSpecFailed = createAction<Failure>('deviceAddOn/RETRIEVE_DEVICE_SPEC_FAILED');
export const setDeviceDetails = createAction<DeviceSpecRecord | null>('deviceAddOn/GET_ADDON_DEVICES_DETAILS');
export const setCurrentDevice = createAction('deviceAddOn/SET_CURRENT_DEVICE', (device: DeviceSpecRecord) => {
  const { upfront, price } = device.DeviceInfo;
  const DeviceInfo = {
    ...device.DeviceInfo,
    upfront: amountOf(upfront) ?? Number.NaN,
    price: amountOf(price) ?? Number.NaN,
  };
  return { payload: { ...device, DeviceInfo } };
});
export const setBypassStarted = createAction('deviceAddOn/SET_BYPASS_UPFRONT_PAYMENT');
export const setBypassSuccess = createAction<boolean>('deviceAddOn/SET_BYPASS_UPFRONT_PAYMENT_SUCCESS');
export const setBypassFailed = createAction('deviceAddOn/SET_BYPASS_UPFRONT_PAYMENT_FAILED');
export const getStockAmountStarted = createAction('deviceAddOn/GET_STOCK_AMOUNT');
export const getStockAmountSuccess = createAction<number>('deviceAddOn/GET_STOCK_AMOUNT_SUCCESS');
export const getStockAmountFailed = createAction<Failure>('deviceAddOn/GET_STOCK_AMOUNT_FAILED');
export const setDeviceCartStarted = createAction('deviceAddOn/SET_CART');
export const setDeviceCartSuccess = createAction<DeviceAddOnCartLine[]>('deviceAddOn/SET_CART_SUCCESS');
export const setDeviceCartFailed = createAction('deviceAddOn/SET_CART_FAILED');
export const setCartEmptyDeviceAddOn = createAction('deviceAddOn/EMPTIED_CART');
export const getPenaltyFeeStarted = createAction('deviceAddOn/GET_PENALTY_FEE');
export const getPenaltyFeeSuccess = createAction<PenaltyFee>('deviceAddOn/GET_PENALTY_FEE_SUCCESS');
export const getPenaltyFeeFailed = createAction<Failure>('deviceAddOn/GET_PENALTY_FEE_FAILED');
export const removeDeviceStarted = createAction('deviceAddOn/REMOVE_DEVICE_SOFT_BUNDLE');
export const removeDeviceSuccess = createAction('deviceAddOn/REMOVE_DEVICE_SOFT_BUNDLE_SUCCESS');
export const removeDeviceFailed = createAction<Failure>('deviceAddOn/REMOVE_DEVICE_SOFT_BUNDLE_FAILED');

const done = { isLoading: false, hasError: false };

const isStart = isAnyOf(
  checkValidityStarted,
  getAddOnDevicesStarted,
  getStockAmountStarted,
  setDeviceCartStarted,
  removeDeviceStarted,
);

const isFailure = isAnyOf(
  checkValidityFailed,
  getAddOnDevicesFailed,
  retrieveDeviceSpecFailed,
  setBypassFailed,
  getStockAmountFailed,
  setDeviceCartFailed,
  removeDeviceFailed,
);

/** The devices that mobile lines may buy on contract, and the one that is being bought. */
export const deviceAddOn = createReducer(initialState, (on) =>
  on
    // The waiver and the penalty of one line must not price the order of the next.
    .addCase(currentServiceSet, (state) => patch(state, { bypassUpfrontPayment: false, devicePenalty: {} }))
    .addCase(checkValiditySuccess, (state, { payload }) => patch(state, { ...done, verdoCustInfoDevAddOn: payload }))
    .addCase(deviceTransactionIdSet, (state, { payload }) => patch(state, { transactionID: payload ?? null }))
    .addCase(retrieveDeviceAddOnSuccess, (state, { payload: { offers, selectedMsisdn } }) => {
      if (offers.length > 0) state.retrievedDeviceAddOns[selectedMsisdn] = offers;
      patch(state, done);
    })
    .addCase(getAddOnDevicesSuccess, (state, { payload }) => patch(state, { ...done, list_of_addOnDevices: payload }))
    .addCase(retrieveDeviceSpecStarted, (state) => patch(state, { isLoading: true, list_of_device_spec: [] }))
    .addCase(retrieveDeviceSpecSuccess, (state, { payload }) => patch(state, { ...done, list_of_device_spec: payload }))
    .addCase(setDeviceDetails, (state, { payload }) =>
      patch(state, { isLoading: false, detail_of_addOnDevices: payload }),
    )
    .addCase(setCurrentDevice, (state, { payload }) => patch(state, { currentDevice: payload }))
    .addCase(setBypassStarted, (state) =>
      patch(state, { isLoading: true, hasError: false, bypassUpfrontPayment: false }),
    )
    .addCase(setBypassSuccess, (state, { payload }) => patch(state, { ...done, bypassUpfrontPayment: payload }))
    .addCase(getStockAmountSuccess, (state, { payload }) => patch(state, { ...done, stock: payload }))
    .addCase(setDeviceCartSuccess, (state, { payload }) => patch(state, { ...done, cart: payload }))
    .addCase(setCartEmptyDeviceAddOn, (state) => patch(state, { cart: [] }))
    .addCase(getPenaltyFeeStarted, (state) => patch(state, { isLoading: true, getPenaltyFeeError: false }))
    .addCase(getPenaltyFeeSuccess, (state, { payload }) =>
      patch(state, { isLoading: false, getPenaltyFeeError: false, devicePenalty: payload }),
    )
    .addCase(getPenaltyFeeFailed, (state) => patch(state, { isLoading: false, getPenaltyFeeError: true }))
    .addCase(removeDeviceSuccess, (state) => patch(state, { isLoading: false }))
    .addMatcher(isStart, (state) => patch(state, { isLoading: true }))
    .addMatcher(isFailure, (state) => patch(state, { isLoading: false, hasError: true })),
);

export const penaltyCents = ({ penaltyFeeItems }: PenaltyFee) =>
  amountOf(penaltyFeeItems?.[0]?.pricingItems?.[0]?.amount) ?? 0;
