/*
 * Pairs the calls that open a payment with those that ask how it went. The create-details calls
 * return VemuDetails or Ipay88Details according to the gateway in their name, and the status query
 * has to name the payment by that gateway's own key. Owner, non-owner and guest payments have
 * separate create operations sharing CreateDetailsRequest, so the member chosen, not the request
 * type, tells them apart. Autopay uses its own request and wrapped answer, and submitAutoPayForm
 * calls the operation submitAutoPay.
 */
import type { CapitalAnswer } from '@/services/answers';
import { get, post } from '@/services/operation';
import type { AutopayCreateDetails, AutopayCreateDetailsRequest, AutopayFormRequest } from '@/services/types/autopay';
import type {
  CreateDetailsRequest,
  Ipay88Details,
  PayForAnyoneHistoryEntry,
  PaymentStatus,
  RoamingDepositRequest,
  SignUpPaymentRequest,
  VemuDetails,
} from '@/services/types/payments';

// How a status query names its payment.
type OfVemu = { MERCHANT_TRANID: string };
/**
 * A different key from OfVemu's, so an object literal written for one gateway's status query does
 * not compile for the other's.
 */
type OfIpay88 = { UNIQUE_TRX_ID: string };
/**
 * Adds a second field to the Vemu key, for the sign-up and device add-on status queries. It may be
 * missing or null, while MERCHANT_TRANID stays required.
 */
type OfOrder = OfVemu & { ID_VALUE?: string | null };

/** Payment create-details, payment status, autopay, non-owner payments. */
export const paymentApi = {
  requestOwnerCreatedetailsVemu: post<VemuDetails, CreateDetailsRequest>('requestOwnerCreatedetailsVemu'),
  requestOwnerCreatedetailsIpay88: post<Ipay88Details, CreateDetailsRequest>('requestOwnerCreatedetailsIpay88'),
  request5gOwnerCreatedetailsVemu: post<VemuDetails, CreateDetailsRequest>('request5gOwnerCreatedetailsVemu'),
  requestOwnerCreatedetailsInternationalRoaming: post<VemuDetails, RoamingDepositRequest>(
    'requestOwnerCreatedetailsInternationalRoaming',
  ),
  requestQuasorOwnerCreatedetailsInternationalRoaming: post<VemuDetails, RoamingDepositRequest>(
    'requestQuasorOwnerCreatedetailsInternationalRoaming',
  ),
  requestQuasorCreatedetailsOstra: post<VemuDetails, SignUpPaymentRequest>('requestQuasorCreatedetailsOstra'),
  requestNonOwnerCreatedetailsVemu: post<VemuDetails, CreateDetailsRequest>('requestNonOwnerCreatedetailsVemu'),
  requestNonOwnerCreatedetailsIpay88: post<Ipay88Details, CreateDetailsRequest>('requestNonOwnerCreatedetailsIpay88'),
  requestGuestCreatedetailsVemu: post<VemuDetails, CreateDetailsRequest>('requestGuestCreatedetailsVemu'),
  requestGuestCreatedetailsIpay88: post<Ipay88Details, CreateDetailsRequest>('requestGuestCreatedetailsIpay88'),
  requestAutopayCreatedetailsIpay88: post<CapitalAnswer<AutopayCreateDetails>, AutopayCreateDetailsRequest>(
    'requestAutopayCreatedetailsIpay88',
  ),
  submitAutoPayForm: post<CapitalAnswer, AutopayFormRequest>('submitAutoPay'),
  getPaymentStatusVemu: get<PaymentStatus, OfVemu>('getPaymentStatusVemu'),
  getPaymentStatusIpay88: get<PaymentStatus, OfIpay88>('getPaymentStatusIpay88'),
  getPaymentStatusOstra: get<PaymentStatus, OfOrder>('getPaymentStatusOstra'),
  getDeviceAddOnPaymentStatus: get<PaymentStatus, OfOrder>('getDeviceAddOnPaymentStatus'),
  getGuestPaymentStatusVemu: get<PaymentStatus, OfVemu>('getGuestPaymentStatusVemu'),
  getGuestPaymentStatusIpay88: get<PaymentStatus, OfIpay88>('getGuestPaymentStatusIpay88'),
  getNonOwnerAccountPaymentHistory: get<CapitalAnswer<PayForAnyoneHistoryEntry[]>>('getNonOwnerAccountPaymentHistory'),
};
