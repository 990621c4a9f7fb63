import type { Consent } from '@/components/forms/Consents';
import { URL } from '@/config/backEnd/url';

const document = (text: string, caption: string, path: string) => ({
  text,
  caption,
  uri: `${URL.drupalHostname}/sites/default/files/page/assets/${path}`,
});

const finalTerms = (terms: Consent[number], privacyPath: string): Consent => [
  'By clicking the submit button below, I agree that cancellation is not allowed and I acknowledge that I have read, understood and agreed to be bounded by the terms mentioned above, ',
  terms,
  ' and ',
  document("Orbel's Privacy Notice.", "Orbel's Privacy Notice", privacyPath),
];

export const upgradeConsents: Consent[] = [
  ['I hereby consent to renew my service subscription contract to 24 months.'],
  [
    'I have read, understand and agreed to be bound by ',
    document(
      'Splendrix Campaign Terms & Condition',
      'Splendrix Campaign Terms & Conditions',
      'documents/vevedoredez/Splendrix%20-%20TnC.pdf',
    ),
    ' and ',
    document('FAQ.', 'FAQ', 'documents/splendrix/Splendrix%20Campaign%20(Existing%20customers)%20TnC_06092022.pdf'),
  ],
  ['I will ensure there is no outstanding in my zelvo account(s).'],
  ['I hereby consent zelvo to proceed my order.'],
  finalTerms(
    document(
      'General Terms & Conditions of zelvo',
      'General Terms & Conditions of zelvo',
      'documents/vevedoredez/Orbel%20General%20TnC.pdf',
    ),
    'documents/vevedoredez/Orbel%20Privacy%20Notice.pdf',
  ),
];

export const gamingConsents: Consent[] = [
  ['I will ensure there is no outstanding in my Zelvo account(s).'],
  finalTerms(
    document(
      'General Terms & Conditions of Zelvo',
      'General Terms & Conditions',
      'documents/Draft%20T%26C%20cloud%20gaming%20for%20digital.pdf',
    ),
    'images/vevedoredez/cloud-gaming/PRIVACY_NOTICE.pdf',
  ),
  ['I hereby consent Zelvo to proceed my cloud gaming subscription request.'],
];
