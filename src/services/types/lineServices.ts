// What is asked and answered about the services of one mobile line: add-ons, the subsidy and its SIM card.

import type { Amount } from '@/services/types/mobileLines';

export interface AddOnPurchase {
  SubscriberId?: string;
  PrimaryOfferingId?: string;
  OfferingId: string;
  OfferingName: string;
  OfferingPrice: number;
  BillingAccountNo: string;
  GroupOfferingId?: string;
  /** Only for data: null when the line is in no group. */
  GroupId?: string | null;
}

/** "Success", or why not. */
export type AddOnPurchaseResult = string | { message?: string } | null;

export type VoltiaLine = { billingAccountNo: string; msisdn: string };

export type VoltiaOrder = VoltiaLine & { SubscriberId?: string };

export interface VoltiaSubscription {
  packageEligibility: boolean;
  /** Against its name: true when the subsidy can't be cancelled today. */
  terminationEligibility: boolean;
  isRegisteredPrihatinUser: boolean;
  customerName: string;
  idValue: string;
  msisdn: string;
}

export interface VoltiaResult {
  /** "GREEN" says yes, "YELLOW" no. */
  responseFlag: string;
  responseMessage: string;
  responseCode: string;
}

type Code = string | number;

/** A reason for a new SIM card, or a state, with its code. */
export interface CodedValue {
  value: string;
  valueId: Code;
}

export interface SimSubscriber {
  subscriberId: Code;
  primaryOfferingId: Code;
  serviceNumber: string;
}

export interface SimCustomerInfo {
  subscriberInfo?: { subscriberBasicInfo?: SimSubscriber }[];
  individualInfo?: { firstName?: string };
}

export type SimFeeQuery = { subscriberId: Code; offeringId: Code; reasonCode: Code };

export interface SimFeeItem {
  payMode: string;
  feeType: string;
  chargeCode: string;
  /** In sen. */
  amount: Amount;
  includedTax: unknown;
}

export interface SimReplacementFee {
  businessFee?: { pricingItems?: SimFeeItem[] };
}

export type SimAddressInfo = Record<`addr${1 | 2 | 3 | 4 | 5 | 6 | 7}` | 'postalCode', string> & {
  addrClass: 'S';
  /** The codes of state and country. */
  addr8?: Code;
  addr9: number;
};

export interface SimReplacementOrder {
  orderInfo: {
    deliveryInfo: {
      deliveryMethod: 'L';
      shippingInfo: {
        shippingCarrierId: 'ZIDI';
        shippingModeId: 1;
        remark: string;
        addressInfo: SimAddressInfo;
        contactPersonInfo: { firstName?: string; mobilePhone?: string; email?: string; opCode: 'A' };
      };
    };
    feeItemInfo: { feeItem: SimFeeItem };
  };
  subscriberId: Code;
  serviceNumber: string;
  changeSubsIdentitys: { identityType: 2; resourceType: 4; activationType: 'I'; reasonCode: Code; remark: '' };
}

export interface SimOrderResult {
  responseOrder?: { orderId?: string };
  responseHeader?: { status: string };
}
