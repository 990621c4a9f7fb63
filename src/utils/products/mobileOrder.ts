import dayjs, { type Dayjs } from 'dayjs';

import { countryCodeToName, stateCaseSensitive } from '@/utils/addresses';
import { formatDate, patterns, readDate, readDay } from '@/utils/dates';

// The forms of a mobile order's checkout, and the records that the back end takes of them. They are the same for a
// sign-up and for an existing customer's order.

export const blankProfile = {
  /** The back end knows the customer and has all their details: the forms start as valid. */
  existingUser: false,
  existingUserDataNotComplete: false,
  fullName: '',
  idType: '',
  idValue: '',
  gender: '',
  country: 'Malaysia',
  contactNo: '',
  email: '',
  /** Day, name of the month (short or full) and year. */
  dob: '',
  language: '',
};

export const blankBillingAddress = {
  billAddr1: '',
  billAddr2: '',
  billCity: '',
  billPostcode: '',
  billState: '',
  billCountry: 'Malaysia',
};

export const blankDeliveryAddress = {
  deliAddr1: '',
  deliAddr2: '',
  deliCity: '',
  deliPostcode: '',
  deliState: '',
  deliCountry: 'Malaysia',
};

export type RegistrationProfile = typeof blankProfile;
export type BillingAddressForm = typeof blankBillingAddress;
export type DeliveryAddressForm = typeof blankDeliveryAddress;

/** What a prefill starts from: unlike the untouched forms it assumes no country. */
export const unknownProfile: RegistrationProfile = { ...blankProfile, country: '', language: 'Bahasa Melayu' };
export const unknownAddress: BillingAddressForm = { ...blankBillingAddress, billCountry: '' };

/** An identity-card number begins with the day of birth. Its year is the last one that ends in those two digits. */
export function birthDateOf(idValue: string | null | undefined): Dayjs | undefined {
  const [, yy, month, day] = /^(\d\d)(\d\d)(\d\d)/.exec(idValue ?? '') ?? [];
  if (!yy) return undefined;
  const century = Number(yy) > dayjs().year() - 2000 ? '19' : '20';
  return readDay(`${century}${yy}-${month}-${day}`);
}

/** The last digit of an identity-card number is even for women. */
export const genderOf = (idValue: string) => (/[02468]$/.test(idValue) ? 'Female' : 'Male');

/** Their ID makes a customer leave a deposit. */
export const isForeigner = (idType: string | null | undefined) => idType === 'Passport' || idType === 'Working Permit';

const idTypeNames = new Map([
  ['Military', 'Military'],
  ['BRN', 'Company BRN'],
]);

/** A profile with the ID type as the forms name it, and with what follows from the ID. */
export function withFormIdType(profile: RegistrationProfile): RegistrationProfile {
  const { idType, idValue } = profile;
  if (idType === 'Passport') return profile;
  const local = { ...profile, country: 'Malaysia' };
  if (idType !== 'New NRIC') return { ...local, idType: idTypeNames.get(idType) ?? 'Other' };
  const dob = birthDateOf(idValue)?.format('DD MMMM YYYY') ?? '';
  return { ...local, idType: 'NRIC', gender: genderOf(idValue), dob };
}

/** What the back end has on file of a customer whom it knows. */
export interface CustomerOnFile {
  /** Two letters. */
  OrbelCountry?: string;
  OrbelDateOfBirth?: string;
  OrbelPreferredLanguage?: string;
}

function languageOf(code: string | undefined): string {
  if (code === '') return '';
  return code === 'en-my' ? 'English' : 'Bahasa Melayu';
}

/** The same as the forms show it. */
export function profileOnFile({ OrbelCountry, OrbelDateOfBirth = '', OrbelPreferredLanguage }: CustomerOnFile) {
  const born = /^\d{4}-\d\d-\d\d$/.test(OrbelDateOfBirth) ? readDay(OrbelDateOfBirth) : undefined;
  return {
    country: String(countryCodeToName(OrbelCountry) ?? ''),
    dob: born?.format(patterns.date) ?? '',
    language: languageOf(OrbelPreferredLanguage),
  };
}

export function toPersonalDetails(profile: RegistrationProfile) {
  const born = readDate(profile.dob, patterns.date);
  return {
    CustomerName: profile.fullName,
    PrimaryIdType: profile.idType,
    PrimaryIdValue: profile.idValue,
    ApplGender: profile.gender,
    Nationality: profile.country,
    DateOfBirth: born ? formatDate(born) : '',
    ContactEmail: profile.email,
    ContactMobileNumber: profile.contactNo,
    PrefferedLanguage: profile.language,
  };
}

export const toBillingDetails = (address: BillingAddressForm) => ({
  AddressLine1: address.billAddr1,
  AddressLine2: address.billAddr2,
  PostCode: address.billPostcode,
  City: address.billCity,
  State: address.billState,
  Country: address.billCountry,
});

/** The courier knows the federal territories by their towns. */
const deliveryStates = new Map([
  ['WILAYAH PERSEKUTUAN', 'KUALA LUMPUR'],
  ['WILAYAH PERSEKUTUAN LABUAN', 'LABUAN'],
  ['WILAYAH PERSEKUTUAN PUTRAJAYA', 'PUTRAJAYA'],
]);

export const toDeliveryAddress = (address: Partial<BillingAddressForm>, contactNo: string) => ({
  DeliveryAddress1: address.billAddr1,
  DeliveryAddress2: address.billAddr2,
  DeliveryPostcode: address.billPostcode,
  DeliveryCity: address.billCity,
  DeliveryState: deliveryStates.get(address.billState ?? '') ?? address.billState,
  DeliveryCountry: 'MY',
  DeliveryMobileNo: contactNo,
  Remarks: 'Success',
});

/** What the step "FO-1" sends, by which an order becomes final. */
export const finalStep = { Status: '1', LastStep: 'FO', FinalizeDetails: { AutopayFlag: 'N' } } as const;

/** What the step "FO" adds: who recommended the operator, and how the customer liked ordering. */
export const toFinalizeDetails = (referralCode: string, opinion: { rating: number; feedback: string }) => ({
  RefCode: referralCode,
  RefType: 'OKB',
  AutopayFlag: 'N',
  Rating: String(opinion.rating),
  Feedback: opinion.feedback,
});

/** Asks whether the courier goes to a postcode. */
export const toDeliveryQuery = (postcode: string | undefined) => ({
  requestHeader: { eventName: 'evODoDiradSLACheck', shippingCarrierId: 'ZIDI' },
  deliveryType: 1,
  postcode,
});

/** The dialog for the error text of a refused delivery check. */
export const deliveryDialogOf = (errorText: string) =>
  /cannot deliver to selected address/i.test(errorText) ? 'OSTRA_POSTCODE_INVALID' : 'GENERIC_ERROR_DIALOG';

/** Asks for the branches of a state in capitals at which an order can be picked up. */
export const toBranchQuery = (state: string) => ({
  State: stateCaseSensitive(state),
  BranchType: 'DEVOVADERE',
  Indicator: 'BRANCH',
});

export const isFilled = (form: object) => !Object.values(form).includes('');
