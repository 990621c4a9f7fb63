import { get, post } from '@/services/operation';

/** Payment create-details, payment status, autopay, non-owner payments. */
export const paymentApi = {
  requestOwnerCreatedetailsVemu: post('requestOwnerCreatedetailsVemu'),
  requestOwnerCreatedetailsIpay88: post('requestOwnerCreatedetailsIpay88'),
  request5gOwnerCreatedetailsVemu: post('request5gOwnerCreatedetailsVemu'),
  requestOwnerCreatedetailsInternationalRoaming: post('requestOwnerCreatedetailsInternationalRoaming'),
  requestQuasorOwnerCreatedetailsInternationalRoaming: post('requestQuasorOwnerCreatedetailsInternationalRoaming'),
  requestQuasorCreatedetailsOstra: post('requestQuasorCreatedetailsOstra'),
  requestNonOwnerCreatedetailsVemu: post('requestNonOwnerCreatedetailsVemu'),
  requestNonOwnerCreatedetailsIpay88: post('requestNonOwnerCreatedetailsIpay88'),
  requestGuestCreatedetailsVemu: post('requestGuestCreatedetailsVemu'),
  requestGuestCreatedetailsIpay88: post('requestGuestCreatedetailsIpay88'),
  requestAutopayCreatedetailsIpay88: post('requestAutopayCreatedetailsIpay88'),
  submitAutoPayForm: post('submitAutoPay'),
  getPaymentStatusVemu: get('getPaymentStatusVemu'),
  getPaymentStatusIpay88: get('getPaymentStatusIpay88'),
  getPaymentStatusOstra: get('getPaymentStatusOstra'),
  getDeviceAddOnPaymentStatus: get('getDeviceAddOnPaymentStatus'),
  getGuestPaymentStatusVemu: get('getGuestPaymentStatusVemu'),
  getGuestPaymentStatusIpay88: get('getGuestPaymentStatusIpay88'),
  getNonOwnerAccountPaymentHistory: get('getNonOwnerAccountPaymentHistory'),
  getNonOwnerAccountVerification: post('getNonOwnerAccountVerification'),
};
