/*
 * Names the documents that go with an order of a mobile plan, and of one with a device, as pairs
 * of a title and a key. The key picks the address out of `URL.drupal`, so no address stands here,
 * and the compiler rejects a key that the link table lacks.
 */
import type { URL } from '@/config/backEnd/url';

export type AgreementDocument = readonly [title: string, document: keyof typeof URL.drupal];

/**
 * Spread into both lists below, so a change here reaches the plan and the device plan alike.
 */
const useOfService: AgreementDocument[] = [
  ['Terms of Use', 'ostraTermOfUse'],
  ['Acceptable Use Policy', 'acceptableUsePolicy'],
  ['Acceptable Use Policy - Value Plan', 'valuePlanAcceptableUsePolicy'],
];

/** What a customer has to have read before ordering a mobile plan, and one with a device. */
export const agreements = {
  plan: [
    ...useOfService,
    ['Privacy Statement', 'privacyStatement'],
    ['Store Terms and Conditions', 'storeTnC'],
    ['Specific Terms-Rate plan for Consumer - Ultimate Plan', 'specificTerms'],
    ['Specific Terms-Rate plan for Consumer - Value Plan', 'specificTermsValuePlan'],
    ['Consumer Terms & Conditions for mobile', 'postpaidConsumerService'],
    ['Campaign Terms & Conditions', 'doubleQuotaTnC'],
    ['Specific Terms Product Plan For Consumer zelvo Air Service', 'zelvoAirTnC'],
    ['Consumer Terms and Conditions for zelvo Air Service', 'zelvoAirTnC'],
  ],
  devicePlan: [...useOfService, ['Consumer Terms & Conditions for Device Bundle', 'deviceBundleTnC']],
} satisfies Record<string, AgreementDocument[]>;
