import { isNotRefused } from '@/services/answers';
import { campaignApi } from '@/services/api/campaignApi';
import { getFunContentFailed, getFunContentStarted, getFunContentSuccess } from '@/store/offers/campaign';
import { request } from '@/store/request';

export const getFunZelvoContent = request({
  start: getFunContentStarted,
  send: () => campaignApi.getFunZelvoContent(),
  test: isNotRefused,
  done: ({ response }) => getFunContentSuccess(response),
  failed: () => getFunContentFailed(),
  isPublic: true,
});
