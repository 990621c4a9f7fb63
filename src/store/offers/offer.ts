import { createAction, createReducer } from '@reduxjs/toolkit';

import type { Failure } from '@/services/answers';
import type { CampaignOffer } from '@/services/types/offers';
import type { RootState } from '@/store/store';
import { patch } from '@/utils/patch';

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
export const getOfferDataFailed = createAction<Failure>('offer/GET_OFFER_DATA_FAILED');
export const resetOffer = createAction('offer/RESET_OFFER');

interface OfferState {
  eligible: EligibilityRow[];
  mesh6Eligibility?: EligibilityRow;
  offerData: EligibleOffer[];
  /** The last failure; a later success leaves it. */
  offerDataError: Failure | null;
}

const initialState: OfferState = { eligible: [], offerData: [], offerDataError: null };

/** What the operator offers this customer. The greetings keep a copy for the next start. */
export const offer = createReducer(initialState, (on) =>
  on
    .addCase(getOfferEligibleSuccess, (state, { payload }) =>
      patch(state, { eligible: payload.eligible, mesh6Eligibility: payload.mesh6Eligibility }),
    )
    .addCase(getOfferDataSuccess, (state, { payload }) => patch(state, { offerData: payload }))
    .addCase(getOfferDataFailed, (state, { payload }) => patch(state, { offerDataError: payload }))
    // The rows hold account numbers: they go with the offers.
    .addCase(resetOffer, () => initialState),
);

/** Whether reward points can pay for this customer's add-ons. */
export const rewardsApply = (state: RootState) => state.offer.eligible.some(([category]) => category === 'REWARD');
