import { tell } from '@/platform/vendors/outsideServices';

type Parameters = Record<string, unknown>;

/** The analytics service. */
export const analytics = {
  logEvent: (name: string, parameters: Parameters) => tell('analytics', 'logEvent', name, parameters),
  logScreenView: (screen: { screen_name: string; screen_class: string }) => tell('analytics', 'logScreenView', screen),
  setUserId: (id: string | null) => tell('analytics', 'setUserId', id),
  setUserProperty: (name: string, value: string | null) => tell('analytics', 'setUserProperty', name, value),
};

/** The analytics kit of phones with the other mobile services. */
export const huaweiAnalytics = {
  logEvent: (name: string, parameters: Parameters) => tell('huaweiAnalytics', 'logEvent', name, parameters),
};
