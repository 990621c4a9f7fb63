/*
 * Connects the app's campaign and renewal requests to the functions that work out the answers.
 * Handlers take the person and the shared operator from the route context, and do no more than
 * unpack the request and wrap the result.
 */
import { capitalOk, ok, refuse } from '../core/answers';
import { funContent } from '../home/promotions';
import type { Routes } from '../types';
import { addonCampaigns, contractsOf, eligibility, renewalQuestions } from './offers';
import { specialContent } from './specialContent';

/** In which campaigns customers may take part. The campaigns themselves are feeds of the public site. */
export const offerRoutes: Routes = {
  // Action is a comma-separated list of words. A missing one becomes the text "undefined", which
  // matches no campaign and so gives an empty list.
  campaignCheckEligible: ({ operator, person, body, headers }) =>
    capitalOk({
      CampaignEligibilityList: eligibility(
        person,
        operator.accounts,
        String(body.Action).split(','),
        headers.scope === 'SME',
      ),
    }),
  getAddonCampaign: ({ operator }) => ok(addonCampaigns(operator.atSite)),
  getFunZelvoContent: ({ operator }) => ok(funContent(operator.atSite)),
  getSpecialContent: ({ operator }) => ok(specialContent(operator.atSite)),

  // The renewal of a contract.
  getCampaignPlanRedeemList: ({ operator, person }) => capitalOk(contractsOf(person, operator.accounts)),
  getCampaignQuestion: () => capitalOk(renewalQuestions),
  // The number comes from the operator's one counter for all kinds of request: the first after a
  // start would be CR1001.
  requestCampaignSubmitSurvey: ({ operator, body }) =>
    body.camsEmail ? capitalOk({ ReferenceNo: operator.newReference('CR') }) : refuse(400, 'camsEmail is missing'),
};
