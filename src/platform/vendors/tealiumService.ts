import { settings } from '@/config/settings';
import { tell } from '@/platform/vendors/outsideServices';

/** The tag-management service. */
export const TealiumService = {
  initialize: () =>
    tell('tealium', 'initialize', {
      ...settings.tagManagement,
      environment: 'prod',
      dispatchers: ['Collect', 'TagManagement', 'RemoteCommands'],
    }),
  /** The service itself gets no events: what screens report stays here, in a deployment too. */
  trackEvent: (name: string, data: Record<string, unknown>) => tell('tealium', 'trackEvent', name, data),
};
