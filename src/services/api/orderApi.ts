/*
 * Posts streaming-app orders whose replies differ in depth: activation and swap wrap the order
 * reference in a partial answer, whereas the Netflix plan change returns it at the top level.
 */
import type { Answer } from '@/services/answers';
import { post } from '@/services/operation';
import type {
  NetflixChangePlanOrder,
  StreamingAppActivationOrder,
  StreamingAppSwapOrder,
} from '@/services/types/streaming';

interface Reference {
  /**
   * Optional, so a reply without a reference still fits the type.
   */
  orderRefNo?: string;
}

/** Streaming-app activation, swap and plan-change orders. */
export const orderApi = {
  requestTvAppsActivation: post<Partial<Answer<Reference>>, StreamingAppActivationOrder>('requestTvAppsActivation'),
  requestTvAppsSwap: post<Partial<Answer<Reference>>, StreamingAppSwapOrder>('requestTvAppsSwap'),
  requestNetflixChangePlanOrder: post<Reference, NetflixChangePlanOrder>('requestNetflixChangePlanOrder'),
};
