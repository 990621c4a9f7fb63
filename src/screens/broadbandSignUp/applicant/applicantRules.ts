import type { Messages } from '@/components/forms/useForm';
import type { GuestUser } from '@/store/broadbandSignUp/ostraHome.actions';
import type { UserProfile } from '@/store/identity/profile';
import { cardOwnerId, email, passportLengthValidator } from '@/utils/validators';

export type Applicant = Record<keyof GuestUser, string>;

/** The fields that the profile has settled: they can't be edited, so they are not checked either. */
type Locks = Partial<Record<keyof Applicant, boolean>>;

export const EXAMPLE_EMAIL = 'name@example.com';

const INSERT = 'Please insert this field';

const identityCard = { hint: 'eg: 000000-00-0000', message: 'Invalid format. (e.g: 999999-99-9999)' };

/** How the number of each kind of document looks. */
export const idFormats: Record<string, { hint: string; message?: string }> = {
  'New NRIC': identityCard,
  'MY PR': identityCard,
  'MY KAS': identityCard,
  'Old IC': { hint: 'e.g: 9999999', message: 'Invalid format. (e.g: 9999999)' },
  Passport: {
    hint: 'e.g: A30309090',
    message: 'Invalid format. Passport number length must be between 8-20 characters.(e.g: A30309090)',
  },
  Military: { hint: 'e.g: JMF12345', message: 'Invalid format. (e.g: JMF12345)' },
  Police: { hint: 'e.g: RF/123456', message: 'Invalid format. (e.g: RF/123456)' },
  BRN: { hint: 'LLP99999999-LGN', message: 'Invalid format (e.g: LLP99999999-LGN)' },
  'Company w/o BRN': { hint: '' },
};

export function initialApplicant(profile: UserProfile, saved: GuestUser): Applicant {
  const document = saved.idType === profile.idType ? saved : profile;
  return {
    name: saved.name || profile.name || '',
    idType: document.idType || '',
    idValue: document.idValue || '',
    email: saved.email || profile.email || '',
    country: saved.country || '',
    date_of_birth: saved.date_of_birth || '',
    phoneNumber: profile.idaasData?.phone_number || '',
  };
}

export const locksOf = (profile: UserProfile): Locks => ({
  name: Boolean(profile.name),
  idType: Boolean(profile.idType),
  idValue: Boolean(profile.idValue) && profile.idType !== 'Passport',
  email: Boolean(profile.email),
});

function checkId({ idType, idValue }: Applicant): string | undefined {
  if (idType === 'Company w/o BRN') return undefined;
  if (idValue === '') return INSERT;
  const { isValid } = idType === 'Passport' ? passportLengthValidator(idValue) : cardOwnerId(idValue, idType);
  return isValid ? undefined : (idFormats[idType]?.message ?? INSERT);
}

function checkEmail(address: string): string | undefined {
  if (address === '') return 'Please fill up this field';
  return email(address).isValid ? undefined : `Invalid format. Email format is ${EXAMPLE_EMAIL}`;
}

export function checkPhone(number: string): string | undefined {
  if (!/\d{9}/.test(number)) return 'Invalid Mobile Number';
  return number.length > 12 ? 'Mobile number to long' : undefined;
}

export function checkApplicant(applicant: Applicant, locks: Locks): Messages<Applicant> {
  const messages = {
    name: applicant.name === '' ? INSERT : undefined,
    idType: applicant.idType === '' ? 'Please select this field' : undefined,
    idValue: checkId(applicant),
    email: checkEmail(applicant.email),
    phoneNumber: checkPhone(applicant.phoneNumber),
  };
  return Object.fromEntries(Object.entries(messages).filter(([field]) => !locks[field as keyof Applicant]));
}
