import { get, post } from '@/services/operation';

/** 5G postpaid change of plan. */
export const postpaidCOPApi = {
  request5GPlansRetrieve: post('request5GPlansRetrieve'),
  isUpgrade: post('isUpgrade'),
  checkCopValidity: post('checkCopValidity'),
  checkRodiCopValidity: post('checkRodiCopValidity'),
  calculateOneOffFee: post('calculateOneOffFee'),
  lockDeviceCOP: get('lockDeviceCOP'),
  unlockDevice: get('unlockDevice'),
  retrieveTransactionRecordCOP: post('retrieveTransactionRecordCOP'),
  updateTransactionRecordCOP: post('updateTransactionRecordCOP'),
  requestChangeOfPlan: post('requestChangeOfPlan'),
};
