import { tell } from '@/platform/outsideServices';

/** The tag-management service. */
export const TealiumService = {
  trackEvent: (name: string, data: Record<string, unknown>) => tell('tealium', 'trackEvent', name, data),
};
