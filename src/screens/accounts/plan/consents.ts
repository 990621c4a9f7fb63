import type { Consent } from '@/components/forms/Consents';
import { contentAddress, URL } from '@/config/backEnd/url';
import type { ChangePlanProduct } from '@/services/types/changePlan';

const generalTerms = (text: string) => ({
  text,
  uri: URL.drupal.homeTnC,
  caption: 'General Terms & Conditions of zelvo',
});

const privacyNotice = (text: string) => ({
  text,
  uri: URL.drupal.corporatePrivacyNotice,
  caption: "Orbel's Privacy Notice",
});

/** For a plan that the app orders. */
export const orderConsents: Consent[] = [
  ['I acknowledge that I am subscribing to Zelvo Services with a contract of 24 Months'],
  [
    'By submitting this form, I have read and agree with ',
    privacyNotice("Orbel's Privacy Policy"),
    ' and the ',
    generalTerms('Terms and Conditions'),
  ],
];

/** For a plan that the staff arrange. */
export const requestConsents = ({ tnc, faq }: Pick<ChangePlanProduct, 'tnc' | 'faq'>): Consent[] => [
  ['I hereby consent to renew my service subscription contract to 24 months.'],
  [
    'I have read, understand and agreed to be bound by ',
    { text: 'Terms & Condition', uri: contentAddress(tnc), caption: 'Splendrix Campaign Terms & Conditions' },
    ' and ',
    { text: 'FAQ.', uri: contentAddress(faq), caption: 'FAQ' },
  ],
  ['I will ensure there is no outstanding in my Zelvo account(s).'],
  ['I hereby consent Zelvo to proceed my order.'],
  [
    'By clicking the submit button below, I agree that cancellation is not allowed and I acknowledge that I have read, understood and agreed to be bounded by the terms mentioned above, ',
    generalTerms('General Terms & Conditions of Zelvo'),
    ' and ',
    privacyNotice("Orbel's Privacy Notice."),
  ],
];
