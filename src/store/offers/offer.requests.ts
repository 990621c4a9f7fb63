import { campaignApi } from '@/services/api/campaignApi';
import { type CampaignGroup, campaignGroups, joinOffers, toRow } from '@/store/offers/eligibleOffers';
import {
  type EligibilityRow,
  getOfferDataFailed,
  getOfferDataSuccess,
  getOfferEligibleSuccess,
} from '@/store/offers/offer';
import { isStillFor, request } from '@/store/request';
import type { AppThunk } from '@/store/store';

const checkEligibility = request({
  async send(group: CampaignGroup) {
    const answer = await campaignApi.campaignCheckEligible({ Action: group.Action });
    return answer && (answer.Response?.CampaignEligibilityList ?? []).map(toRow(group));
  },
  test: () => true,
  failed: getOfferDataFailed,
});

const loadCampaigns = request({
  send: (_: EligibilityRow[]) => campaignApi.getCampaignData(),
  test: Array.isArray,
  done: (campaigns, rows) => getOfferDataSuccess(joinOffers(campaigns, rows)),
  failed: getOfferDataFailed,
});

/** Loads the campaigns that the customer may take part in. Of those that could not be asked about, none is offered. */
export const getOfferv3 = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const before = getState();
  const eligible: EligibilityRow[] = [];
  for (const group of campaignGroups) {
    const outcome = await dispatch(checkEligibility(group));
    if (!isStillFor(before, getState())) return;
    if (outcome.ok) eligible.push(...outcome.answer);
  }
  const mesh6Eligibility = eligible.find(([category]) => category === 'MESH WIFI 6');
  dispatch(getOfferEligibleSuccess({ eligible, mesh6Eligibility }));
  await dispatch(loadCampaigns(eligible));
};
