import { environment } from '@/config/api';
import { endpoints } from '@/config/endpoints';
import { URL } from '@/config/url';
import type { Answer } from '@/services/answers';
import { httpService } from '@/services/httpService';
import { get, post } from '@/services/operation';

/** Campaigns, offer feeds, add-on products and orders, TV packs, microsite, cloud gaming. */
export const campaignApi = {
  getCampaigns: () => httpService.getXML<string>(environment.baseWhatsNewURL + endpoints.getCampaigns),
  getCampaignData: () => httpService.getXML<unknown>(environment.baseWhatsNewURL + endpoints.getOfferData),
  getMicrositeContent: () => httpService.getXML<unknown>(environment.baseWhatsNewURL + endpoints.getMicrositeContent),
  getMoreForYouCampaign: () => httpService.get<unknown[]>(URL.drupal.moreForYouCampaign),
  getPersonalizedMessage: () => httpService.get<unknown>(URL.drupal.personalizedMessage),
  getCampaignQuestion: post('getCampaignQuestion'),
  requestCampaignSubmitSurvey: post('requestCampaignSubmitSurvey'),
  getCampaignPlanRedeemList: get('getCampaignPlanRedeemList'),
  campaignCheckEligible: post('campaignCheckEligible'),
  getSpecialContent: get('getSpecialContent'),
  getFunZelvoContent: get('getFunZelvoContent'),
  getAddonProducts: get('getAddonProducts'),
  subscribedAddons: get('subscribedAddons'),
  getAddonServices: get('getAddonServices'),
  getAddonCampaign: get('getAddonCampaign'),
  getAddonEligible: get('getAddonEligible'),
  getAddonOpenOrder: get('getAddonOpenOrder'),
  checkSmartDeviceStock: get('checkSmartDeviceStock'),
  reserveSmartDeviceStock: post('reserveSmartDeviceStock'),
  retrieveAddonAppointmentSlots: post('retrieveAddonAppointmentSlots'),
  createAddonAppointment: post('createAddonAppointment'),
  getDeviceAddonOrderStatus: get('getDeviceAddonOrderStatus'),
  getTvPackList: get('getTvPackList'),
  getCurrentTvPack: (id: string) => httpService.get<Answer>(`${endpoints.getCurrentTvPack}/${encodeURIComponent(id)}`),
  requestCreateOrderTvPack: post('requestCreateOrderTvPack'),
  requestCloudGaming: post('requestCloudGaming'),
  getTvAppsVerify: post('getTvAppsVerify'),
  getTvAppsProductCatalog: get('getTvAppsProductCatalog'),
};
