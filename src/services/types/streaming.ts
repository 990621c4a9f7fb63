import type { CheckedApp, StreamingAppEntitlement } from '@/utils/products/streamingApps';

// The streaming apps of a fibre service. Their answers have no envelope, and a catalogue is a bare list.

/** Names a fibre service by its login to the internet. */
export interface StreamingAccount {
  accountType: 'Broadband';
  accountId: string;
}

/** The streaming plans of a fibre service. */
export interface TvAppSubscription {
  accountId: string;
  accountType: string;
  planSubscribed: { ottPlanId: string; ottPlanType: string; ottSubscribed: StreamingAppEntitlement[] }[];
}

/** An account whose streaming apps wait for activation. */
export interface PendingActivationAccount {
  billingAccountNo: string;
  serviceId?: string;
}

/** What decides on the apps that a service gets: the short name of its TV pack, and its plan. */
export type PlanNames = { tvPackName: string; internetPlanName: string };

/** Asks for the soft bundles: that of one plan, or all with `addOns`. */
export type SoftBundleQuery = PlanNames & { ottPlanId?: string; addOns?: boolean };

export interface LoginIdCheck extends StreamingAccount {
  ottMerchantId: number;
  ottUserId: string;
}

export type StreamingAppOrderItem = Pick<
  CheckedApp,
  'ottMerchantId' | 'ottProductId' | 'ottOmgId' | 'ottLoginType' | 'ottUserId'
>;

export interface StreamingOrder extends StreamingAccount {
  custName: string;
  custEmail: string;
  /** The full name. */
  tvPackName?: string;
  iptvId: string;
  ottPlanId?: string;
}

export interface StreamingAppActivationOrder extends StreamingOrder {
  ottOrder: StreamingAppOrderItem[];
}

export interface StreamingAppSwapOrder extends StreamingOrder, StreamingAppOrderItem {
  /** Of the app that goes. */
  ottTxnId?: number;
}

/** Goes to the activation link of an entitlement. */
export interface OttActivation
  extends Pick<StreamingAppEntitlement, 'ottMerchantId' | 'ottPlanType' | 'ottPlanId' | 'ottProductId'> {
  accountType: string;
  accountId: string;
  tokenErrorUrl: string;
}

/** Asks for a page of a partner, and names ours for a sign-up that fails. */
export interface PartnerPageRequest extends StreamingAccount {
  ottMerchantId?: number;
  tokenErrorUrl: string;
}

export interface NetflixChangePlanOrder extends StreamingAccount {
  oldOrbelBundleId: string;
  newOrbelBundleId: string;
}
