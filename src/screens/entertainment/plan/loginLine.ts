import { isNetflix, type StreamingAppOffer } from '@/utils/products/streamingApps';

export const loginLine = (app: StreamingAppOffer, loginId: string) =>
  isNetflix(app) ? 'Activate Netflix at next step' : `LOGIN ID :  ${loginId}`;
