import { get, getOwned, post } from '@/services/operation';

/** Account lists, billing profile, favourite account, add-ons, phone settings, non-owner accounts, one-time codes. */
export const accountApi = {
  getAccountMain: get('getAccountMain'),
  getAccountMainV3: getOwned('getAccountMainV3'),
  getAccountMainV6: getOwned('getAccountMainV6'),
  getBillingProfile: post('retrieveBillingProfile'),
  getNonOwnerAccountManageVerification: get('getNonOwnerAccountManageVerification'),
  getFavouriteAccountV2: get('getFavouriteAccount'),
  getFavouriteAccountHome: get('getHomeInfo'),
  setFavouriteAccountV2: post('setFavouriteAccount'),
  requestUpdateBillingEmail: post('requestUpdateBillingEmail'),
  requestUpdateBillingContactNumber: post('requestUpdateBillingContactNumber'),
  requestUpdateBillingAddress: post('requestUpdateBillingAddress'),
  requestUpdateBillingProfile: post('requestUpdateBillingProfile'),
  requestUpdateAddOn: post('requestUpdateAddOn'),
  requestPhoneSettings: post('requestPhoneSettings'),
  requestQuasorPhoneSettings: post('requestQuasorPhoneSettings'),
  requestIREligibility: post('requestIREligibility'),
  requestNonOwnerAccount: post('requestNonOwnerAccount'),
  requestListOfBank: get('getListOfBank'),
  requestTacNumber: post('requestTacNumber'),
  verifyTacNumber: post('verifyTacNumber'),
  requestActivateQuasorAddOn: post('requestActivateQuasorAddOn'),
  requestDeactivateQuasorAddOn: post('requestDeactivateQuasorAddOn'),
  requestQuasorIREligibility: post('requestQuasorIREligibility'),
  getFinalAccount: get('getFinalAccount'),
};
