import type { Consent } from '@/components/forms/Consents';
import { URL } from '@/config/backEnd/url';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';
import { readDate } from '@/utils/dates';

export const RECEIVED =
  'We have received your request and it is being processed. An email confirmation will be sent to you shortly.';

export const WILL_NOTIFY =
  'We will notify you through email and SMS within 24 hours once your streaming apps are activated.';

const terms = { text: 'Terms and Conditions', onPress: () => void inAppBrowserService.open(URL.drupal.streamingTnC) };

export const offerConsent: Consent = [
  "By submitting this form, I have read and agree with Orbel's  ",
  terms,
  '  of the product offerings.',
];

export const activationConsents: Consent[] = [['I acknowledge on my streaming apps activation.'], offerConsent];

export const switchConsents: Consent[] = [['I have read and agree with  ', terms, '  of the OTT Activation.']];

/** A date of an entitlement behind its label; an empty text without one. */
export function dateLine(label: string, date: string | null | undefined): string {
  const day = readDate(date, 'MM/DD/YYYY hh:mm:ss A');
  return day ? label + day.format('DD MMMM YYYY') : '';
}
