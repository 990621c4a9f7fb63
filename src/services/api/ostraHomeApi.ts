import { get, post } from '@/services/operation';

/** Home broadband sign-up channel. */
export const ostraHomeApi = {
  requestOstraHomeTac: post('requestOstraHomeTac'),
  verifyOstraHomeTac: post('verifyOstraHomeTac'),
  getJwtToken: get('getJwtToken'),
  getOstraHomeProductList: get('getOstraHomeProductList'),
  getProductAddOn: get('getProductAddOn'),
  getAddressFromSolr: get('getAddressFromSolr'),
  ostraHomeCreateOrder: post('ostraHomeCreateOrder'),
  getDraftOrder: get('getDraftOrder'),
  deleteOstraHomeDraftOrder: post('deleteOstraHomeDraftOrder'),
  beforeSubmitTnpsRating: post('beforeSubmitTnpsRating'),
  submitTnpsRating: get('submitTnpsRating'),
};
