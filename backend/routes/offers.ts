import { addonCampaigns, eligibility } from '../model/offers';
import { funContent } from '../model/promotions';
import { capitalOk, ok } from './answers';
import type { Routes } from './routes';

/** In which campaigns customers may take part. The campaigns themselves are feeds of the public site. */
export const offerRoutes: Routes = {
  campaignCheckEligible: ({ operator, person, body }) =>
    capitalOk({ CampaignEligibilityList: eligibility(person, operator.accounts, String(body.Action).split(',')) }),
  getAddonCampaign: ({ operator }) => ok(addonCampaigns(operator.atSite)),
  getFunZelvoContent: ({ operator }) => ok(funContent(operator.atSite)),
};
