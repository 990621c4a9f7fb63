import { capitalOk, ok } from '../core/answers';
import { funContent } from '../home/promotions';
import type { Routes } from '../types';
import { addonCampaigns, eligibility } from './offers';

/** In which campaigns customers may take part. The campaigns themselves are feeds of the public site. */
export const offerRoutes: Routes = {
  campaignCheckEligible: ({ operator, person, body }) =>
    capitalOk({ CampaignEligibilityList: eligibility(person, operator.accounts, String(body.Action).split(',')) }),
  getAddonCampaign: ({ operator }) => ok(addonCampaigns(operator.atSite)),
  getFunZelvoContent: ({ operator }) => ok(funContent(operator.atSite)),
};
