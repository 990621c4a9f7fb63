import { campaignApi } from '@/services/api/campaignApi';
import {
  getMicrositeContentFailed,
  getMicrositeContentStarted,
  getMicrositeContentSuccess,
} from '@/store/offers/microsite';
import { request } from '@/store/request';

export const getMicrositeContent = request({
  start: getMicrositeContentStarted,
  send: () => campaignApi.getMicrositeContent(),
  test: Array.isArray,
  done: getMicrositeContentSuccess,
  failed: () => getMicrositeContentFailed(),
  isPublic: true,
});
