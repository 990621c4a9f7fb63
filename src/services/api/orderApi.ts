import { post } from '@/services/operation';

/** Streaming-app activation, swap and plan-change orders. */
export const orderApi = {
  requestTvAppsActivation: post('requestTvAppsActivation'),
  requestTvAppsSwap: post('requestTvAppsSwap'),
  requestNetflixChangePlanOrder: post('requestNetflixChangePlanOrder'),
};
