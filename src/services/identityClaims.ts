import { idFormatter } from '@/utils/formatters';
import { asText } from '@/utils/text';

/** The identity provider's document on the customer. An error answer carries `code` or `error` instead. */
export interface IdentityUserInfo {
  sub?: string | null;
  name?: string | null;
  phone?: string | null;
  phone_number?: string | null;
  phone_number_timestamp?: string;
  email?: string | null;
  email_verified?: boolean;
  nickname?: string | null;
  picture?: string | null;
  national_id?: string | null;
  national_id_number?: string | null;
  national_id_type?: string | null;
  passport_number?: string | null;
  organisation_reg_number?: string | null;
  organisation_type?: string | null;
  code?: number;
  error?: string;
}

const texts: ReadonlySet<string> = new Set<keyof IdentityUserInfo>([
  ...(['sub', 'name', 'nickname', 'email', 'phone', 'phone_number', 'picture'] as const),
  ...(['national_id', 'national_id_number', 'national_id_type', 'passport_number'] as const),
  ...(['organisation_reg_number', 'organisation_type'] as const),
]);

/** A claim as the app keeps and draws it: what is to be a text is one, or null. */
const readClaim = ([name, value]: [string, unknown]) => [
  name,
  texts.has(name) && typeof value !== 'string' ? asText(value) || null : value,
];

/** A document of the provider. It is saved: what a screen can't draw would break every start. */
export const readClaims = (document: object): IdentityUserInfo =>
  Object.fromEntries(Object.entries(document).map(readClaim));

/** By which numbers a customer of each type is known: any of them will do. */
export const identityNumbers = {
  personal: ['national_id_number', 'passport_number'],
  business: ['organisation_reg_number'],
} as const;

/** Whether two documents speak of the same identity: they share a number, or neither has one. */
export function isSameIdentity(
  userType: keyof typeof identityNumbers,
  stored: IdentityUserInfo | null,
  fresh: IdentityUserInfo,
): boolean {
  const numbers = identityNumbers[userType];
  const isShared = numbers.some((number) => fresh[number] && fresh[number] === stored?.[number]);
  return isShared || numbers.every((number) => !fresh[number] && !stored?.[number]);
}

const cardTypes = new Map<unknown, string>([
  ['MY_TENTERA', 'Military'],
  ['MY_POLIS', 'Police'],
]);
const nricTypes = new Map<unknown, string>([
  ['MY_KAS', 'MyKas'],
  ['MY_PR', 'MyPr'],
]);

export const organisationOf = ({ organisation_type, organisation_reg_number }: IdentityUserInfo) => ({
  idType: organisation_type === 'BUSINESS' ? 'Business Registration Number' : 'Company without BRN',
  idValue: organisation_reg_number,
});

/** Numbers of the armed forces and the police have no groups. */
export function cardOf({ national_id_number, national_id_type }: IdentityUserInfo) {
  const idType = cardTypes.get(national_id_type);
  return idType
    ? { idType, idValue: national_id_number }
    : { idType: 'New NRIC', idValue: national_id_number && idFormatter(national_id_number) };
}

/** The ID that a customer signs in with: an identity card before a passport, for a business its registration. */
export function signInIdentity(claims: IdentityUserInfo, userType: string) {
  const none = { idType: '', idValue: null, nricType: '' };
  if (userType === 'business') {
    const isOrganisation = 'organisation_reg_number' in claims || 'organisation_type' in claims;
    return isOrganisation ? { ...none, ...organisationOf(claims) } : none;
  }
  if (claims.national_id_number) {
    return { ...cardOf(claims), nricType: nricTypes.get(claims.national_id_type) ?? 'New NRIC' };
  }
  if (claims.national_id) return { ...none, idType: 'New NRIC', idValue: idFormatter(claims.national_id) };
  if ('passport_number' in claims) return { ...none, idType: 'Passport', idValue: claims.passport_number };
  return none;
}

/** The ID after a visit to the provider's dashboard. Unlike at sign-in a passport comes before an identity card. */
export function refreshedIdentity(claims: IdentityUserInfo, userType: string) {
  if (userType === 'business') return organisationOf(claims);
  if (claims.passport_number) return { idType: 'Passport', idValue: claims.passport_number };
  return claims.national_id_type ? cardOf(claims) : { idType: null, idValue: null };
}
