import type { CapitalAnswer } from '@/services/answers';
import { get, getOwned, post } from '@/services/operation';

/** Existing-customer 5G orders, device add-ons. */
export const verdoApi = {
  getAccountMainV5: getOwned('getAccountMainV5'),
  get5gQuasorProductList: get('get5gQuasorProductList'),
  getOpenOrder: post<CapitalAnswer<{ HasOpenOrder: boolean }>, { idValue: string; custUID?: string }>('getOpenOrder'),
  get5gOrderBriefs: get('get5gOrderBriefs'),
  checkDeviceAddOnValidity: post('checkDeviceAddOnValidity'),
  validatePortInNumber: post('validatePortInNumber'),
  getDeviceSpecifications: post('getDeviceSpecifications'),
  getDeviceStockAmount: get('getDeviceStockAmount'),
  lockDeviceSoftBundle: get('lockDeviceSoftBundle'),
  addDeviceSoftBundle: post('addDeviceSoftBundle'),
  removeDeviceSoftBundle: post('removeDeviceSoftBundle'),
  calculateOneOffFee: post('calculateOneOffFee'),
  paymentCalculate: post('paymentCalculate'),
  retrieve5gTransactionRecord: post('retrieve5gTransactionRecord'),
  updateQuasorTransactionRecordV2: post('updateQuasorTransactionRecordV2'),
  retrieveQuasorTransactionRecordV3: post('retrieveQuasorTransactionRecordV3'),
  retrieveQuasorDeliveryInfo: post('retrieveQuasorDeliveryInfo'),
};
