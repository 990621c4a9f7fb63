import { idFormatter } from '@/utils/formatters';

/** The identity provider's document on the customer. An error answer carries `code` instead. */
export interface IdentityUserInfo {
  sub?: string;
  name?: string;
  phone?: string;
  phone_number?: string;
  phone_number_timestamp?: string;
  email?: string;
  email_verified?: boolean;
  nickname?: string;
  picture?: string;
  national_id?: string | null;
  national_id_number?: string | null;
  national_id_type?: string | null;
  passport_number?: string | null;
  organisation_reg_number?: string | null;
  organisation_type?: string | null;
  code?: number;
}

const cardTypes: Record<string, string> = { MY_TENTERA: 'Military', MY_POLIS: 'Police' };
const nricTypes: Record<string, string> = { MY_KAS: 'MyKas', MY_PR: 'MyPr' };

export const organisationIdType = ({ organisation_type }: IdentityUserInfo) =>
  organisation_type === 'BUSINESS' ? 'Business Registration Number' : 'Company without BRN';

/** Numbers of the armed forces and the police have no groups. */
export const cardOf = ({ national_id_number, national_id_type }: IdentityUserInfo) => ({
  idType: cardTypes[national_id_type ?? ''] ?? 'New NRIC',
  idValue: cardTypes[national_id_type ?? ''] ? (national_id_number ?? null) : idFormatter(national_id_number),
});

/** The ID that a customer signs in with: an identity card before a passport, for a business its registration. */
export function signInIdentity(claims: IdentityUserInfo, userType: string) {
  if (userType === 'business') {
    const isOrganisation = 'organisation_reg_number' in claims || 'organisation_type' in claims;
    return isOrganisation
      ? { idType: organisationIdType(claims), idValue: claims.organisation_reg_number, nricType: '' }
      : { idType: '', idValue: null, nricType: '' };
  }
  if (claims.national_id_number) {
    return { ...cardOf(claims), nricType: nricTypes[claims.national_id_type ?? ''] ?? 'New NRIC' };
  }
  if (claims.national_id) return { idType: 'New NRIC', idValue: idFormatter(claims.national_id), nricType: '' };
  if ('passport_number' in claims) return { idType: 'Passport', idValue: claims.passport_number, nricType: '' };
  return { idType: '', idValue: null, nricType: '' };
}
