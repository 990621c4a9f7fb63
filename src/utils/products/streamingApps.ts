import { NETFLIX } from '@/config/streaming';
import { asText } from '@/utils/text';

/** An entry of a catalogue. */
export interface StreamingAppOffer {
  /** The partner whose app it is. */
  ottMerchantId: number;
  ottName: string;
  ottIconPath?: string | null;
  ottPlanId: string;
  ottProductId: string;
  ottOmgId?: string;
  /** What the app takes as login id: "mobile", "email", or else the login to the internet. */
  ottLoginType?: string;
  /** In ringgit a month. */
  ottPrice?: number;
  ottSequence?: number;
  /** Stands in place of the login id. */
  ottVerificationInstruction?: string | null;
}

/** An app that a service has, or may activate. Dates read "MM/DD/YYYY hh:mm:ss A". */
export interface StreamingAppEntitlement extends StreamingAppOffer {
  /** "N/A" without one. */
  ottUserId?: string | null;
  ottTxnId?: number;
  /** "Activate", "Watch" or "Swapped". */
  ottActivateStatus: string;
  /** "Group": together with the others of its plan; or "Self". */
  ottActivateType?: string;
  /** Such as "Ala Carte" or "Soft Bundle". */
  ottPlanType?: string;
  ottPlanName?: string;
  /** "Active", "Inactive", "Swap_Retry" or "Processing_Active". */
  ottPlanStatus?: string;
  /** "Active", "Inactive", "Swapped", "Swap_Retry" or "Swap_Fail". */
  ottStatus?: string;
  bundleType?: string | null;
  ottStartDate?: string | null;
  ottExpiryDate?: string | null;
  swapOttStartDate?: string | null;
  swapOttExpiryDate?: string | null;
  /** "yes" when it may be switched. */
  swapAvailable?: string;
  /** Such as "Switch" or "Re-Switch". */
  swapMode?: string | null;
  /** "yes" when it was switched away. */
  swapped?: string;
  /** Selects the catalogue of what it may be switched to. */
  ottSwapPlanId?: string | null;
  /** Of a switch that is under way; 0 or null without one. */
  swappedOttTxnId?: number | null;
  /** Takes the request to activate it. */
  ottActivationLink?: string | null;
  ottUniversalLink?: string | null;
  showChangePlan?: boolean;
}

/** An app after the check of its login id. */
export interface CheckedApp extends StreamingAppOffer {
  ottUserId: string;
  ottUserIdVerified: boolean;
  editableUserId: boolean;
  /** Whether its form for another login id is closed. */
  hideForm: boolean;
  /** Whether another login id is being checked. */
  loading: boolean;
}

export interface CurrentNetflixPlan {
  OrbelbundleId: string;
}

export interface NetflixPlan {
  /** "Basic", "Standard" or "Premium". */
  name: string;
  /** In ringgit a month, on top of the plan. */
  price: number;
  orbelBundleId: string;
}

export const isNetflix = ({ ottMerchantId }: StreamingAppOffer) => ottMerchantId === NETFLIX;

export const isDisney = ({ ottName }: StreamingAppOffer) => asText(ottName).includes('Disney');

/** Whether an app can be activated now. */
export const isWaiting = ({ ottActivateStatus }: StreamingAppEntitlement) => ottActivateStatus === 'Activate';

/** Tells the entries of a list apart: a partner may have several offers. */
export const keyOf = (app: StreamingAppOffer) => `${app.ottMerchantId} ${app.ottProductId} ${app.ottOmgId}`;

export const isChecked = (app: StreamingAppOffer): app is CheckedApp => 'ottUserIdVerified' in app;

/** One offer is paid for three months at once, which its catalogue entry does not tell. */
export const isForThreeMonths = ({ ottPlanId, ottOmgId }: StreamingAppOffer) => ottPlanId === 'P8' && ottOmgId === '70';

/** Whether an app may go into an order as it stands. */
export const isOrderable = ({ ottUserIdVerified, loading }: CheckedApp) => ottUserIdVerified && !loading;

/** The swap catalogue in the order in which it is offered. */
export const disneyFirst = (apps: StreamingAppOffer[]) => [
  ...apps.filter(isDisney).reverse(),
  ...apps.filter((app) => !isDisney(app)),
];
