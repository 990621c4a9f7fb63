import { namedEvents, screenEvents } from '@/config/analytics/engagementEvents';
import { engagement } from '@/platform/vendors/engagement';
import { trackingAllowed } from '@/store/analytics/firebase.requests';
import type { UserProfile } from '@/store/identity/profile';
import type { AppThunk } from '@/store/store';
import { amountOf } from '@/utils/price';
import { fill } from '@/utils/text';

// What the engagement service learns of the customer. Without the consent to tracking it learns nothing.

const ifAllowed =
  (tell: () => void): AppThunk =>
  (_dispatch, getState) => {
    if (trackingAllowed(getState())) tell();
  };

export const moePushLogin = ({ idValue = null, idType, name = null, email = null }: Partial<UserProfile>) =>
  ifAllowed(() => {
    engagement.login({ id: idValue, name, email });
    engagement.setUserAttribute('User Type', idType);
  });

export const moePushLogout = () => ifAllowed(engagement.logout);

/** The service takes numbers with their country code. A number without one is of this country. */
export const moePushPhone = (phone: string) =>
  ifAllowed(() => engagement.setPhone(phone.startsWith('+') ? phone : phone.replace(/^6?/, '+6')));

interface EventParams<Id> {
  id?: Id;
  screenName: string;
  /** What the event is about: a plan, a product, an offer. */
  api1?: string;
  transactionId?: string;
  store?: string;
  feedbackInfo?: Record<string, unknown>;
}

/** A place that stands alone keeps its value as it is, and takes the attribute away when there is none. */
function attributesOf(row: Record<string, string>, { feedbackInfo = {}, ...params }: EventParams<string>) {
  const paid_amount = amountOf(feedbackInfo.paid_amount as string | undefined);
  const values: Record<string, unknown> = { ...params, ...feedbackInfo, paid_amount };
  const attributes = Object.entries(row).map(([name, text]) => {
    const [, alone] = /^\{(\w+)\}$/.exec(text) ?? [];
    return [fill(name, values, String), alone ? values[alone] : fill(text, values, String)];
  });
  return Object.fromEntries(attributes.filter(([, value]) => value != null));
}

const screenAttributes = (screenName: string) => ({ screen_name: screenName, screenName });

/** Reports the screen, with what the customer did there. */
export const moeAnalyticsLog = (params: EventParams<keyof typeof screenEvents>) =>
  ifAllowed(() => {
    const attributes = attributesOf(params.id ? screenEvents[params.id] : {}, params);
    if (params.id === 'MOE01') engagement.trackEvent('Tap - Moe Banner Card', attributes);
    engagement.trackEvent('Viewed App Screen', { ...attributes, ...screenAttributes(params.screenName) });
  });

/** Reports an event that has a name of its own. */
export const moeLogEvents = (params: EventParams<keyof typeof namedEvents> & { id: keyof typeof namedEvents }) =>
  ifAllowed(() => {
    const [name, row] = namedEvents[params.id];
    engagement.trackEvent(name, { ...screenAttributes(params.screenName), ...attributesOf(row, params) });
  });
