import type { SystemName } from '@/services/types/accounts';

export interface AutopayBank {
  bankCode: string;
  bankName: string;
}

/** Asks the back end to prepare the card gateway for an account of the mobile system. */
export interface AutopayCreateDetailsRequest {
  BillingAccNo: string;
  URL: string;
  Email: string;
  IdType: string;
  IdValue: string;
  SystemName: SystemName;
  Type: 'Registration' | 'Termination';
  /** The gateway's own words for the same two. */
  ActionType: 'BT' | 'UBC';
  PaymentMethod: '55';
  Amount: 1;
}

export interface AutopayCreateDetails {
  /** The number of the request. */
  SRNumber: string;
  PaymentUrl: string;
  /** By which the gateway knows the registered card. */
  CCID?: string;
  MerchantCode?: string;
  PaymentMethod?: string;
  Amount?: string;
  Currency?: string;
  ProdDesc?: string;
  Lang?: string;
  Signature?: string;
  ResponseUrl?: string;
  BackendUrl?: string;
  ActionType?: string;
}

/** A sign-up, a change of card or a termination. Only a termination outside the mobile system names no card. */
export interface AutopayFormRequest {
  accountNumber: string;
  systemName: SystemName;
  ccNumber?: string;
  ccIssuerBank?: string;
  ccIssuerBankName?: string;
  ccExpiryMonth?: string;
  ccExpiryYear?: string;
  ccHolderName?: string;
  ccOwnerIdType?: string;
  ccOwnerIdNumber?: string;
  ccCardType?: string;
  ccOwnerCustomerRelation?: string;
  notificationEmail: string;
  requestType: 'Registration' | 'Modification' | 'Termination';
  /** The day of the account's last request, as it is shown. */
  autopayRequestHistory?: string;
  // Of a termination in the mobile system.
  tokenID?: '';
  srNumber?: string;
}
