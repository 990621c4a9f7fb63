import { tell } from '@/platform/outsideServices';

/** The engagement service: what customers do, who they are, and the messages it has for them. */
export const engagement = {
  trackEvent: (name: string, attributes: Record<string, unknown>) => tell('engagement', 'trackEvent', name, attributes),
};
