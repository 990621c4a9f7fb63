import { get } from '@/services/operation';

/** Broadband usage. */
export const internetUsageApi = {
  getInternetUsage: get('getBroadbandUsage'),
};
