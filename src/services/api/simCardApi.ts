import { get, post } from '@/services/operation';

/** SIM replacement. */
export const simCardApi = {
  getSimCustomerInfo: get('getSimCustomerInfo'),
  getLovReason: get('getLovReason'),
  getSimReplacementFeeData: get('getSimReplacementFeeData'),
  checkOrderSimCardReplacement: get('simCardReplacementCheckOrder'),
  submitSimCardReplacementOrder: post('submitSimCardReplacementOrder'),
};
