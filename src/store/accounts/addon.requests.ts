import { campaignApi } from '@/services/api/campaignApi';
import { getAddonCampaignFailed, getAddonCampaignStarted, getAddonCampaignSuccess } from '@/store/accounts/addon';
import { request } from '@/store/request';

export const getAddonCampaign = request({
  start: getAddonCampaignStarted,
  send: () => campaignApi.getAddonCampaign(),
  test: ({ response }) => Array.isArray(response),
  done: ({ response }) => getAddonCampaignSuccess(response),
  failed: () => getAddonCampaignFailed(),
  isPublic: true,
});
