import { createAction } from '@reduxjs/toolkit';

import type { CampaignOffer } from '@/services/homeTypes';

/** One answer to "may this customer take part?": category, "ELIGIBLE" or not, billing account number, priority. */
export type EligibilityRow = string[];

/** A campaign that the customer may take part in, for which of their accounts, and how much the operator wants it. */
export interface EligibleOffer extends CampaignOffer {
  userBillingAccountNo: string;
  priority: string;
}

export const getOfferEligibleSuccess = createAction<{ eligible: EligibilityRow[]; mesh6Eligibility?: EligibilityRow }>(
  'offer/GET_OFFER_ELIGIBLE_SUCCESS',
);
export const getOfferDataSuccess = createAction<EligibleOffer[]>('offer/GET_OFFER_DATA_SUCCESS');
export const resetOffer = createAction('offer/RESET_OFFER');
