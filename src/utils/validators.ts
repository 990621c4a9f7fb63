import { isSecure } from '@/config/backEnd/origins';
import { digitsOf } from '@/utils/formatters';

type Text = string | null | undefined;

/** The message tells what is wrong when it is; a form shows it only then. */
export interface Check {
  isValid: boolean;
  message: string;
}

const notNull = (value: unknown): Check => ({
  isValid: value !== undefined && value !== null && value !== '',
  message: 'Cannot blank',
});

/** A check of a whole text, which has to be there at all. */
function checkText(text: Text, pattern: RegExp, message: string): Check {
  const presence = notNull(text);
  return presence.isValid ? { isValid: pattern.test(text ?? ''), message } : presence;
}

const identityNumbers = new Map<string, [pattern: RegExp, message: string]>([
  ['New NRIC', [/^\d{6}-\d{2}-\d{4}$/, 'Not a valid New NRIC/MY PR/My KAS']],
  ['Old IC', [/^[A-Z\d]{6,8}$/, 'Not a valid Old IC']],
  ['Passport', [/^[A-Z\d]+$/, 'Not a valid Passport/Company w/o BRN']],
  ['Military', [/^([A-Z]{2}\d{2,4}|[A-Z]{3}\d{5}|[A-Z]\d{4,8})$/, 'Not a valid Military']],
  ['Police', [/^([A-Z]{1,2}\d{2,6}|[A-Z]{2}\/([A-Z]\d{3,5}|\d{6}))$/, 'Not a valid Police']],
  ['BRN', [/^(LLP\d{8}-LGN|([A-Z]{2}|00)\d{7}-[A-Z]|([A-Z]{2}\/)?\d{1,7}-[A-Z])$/, 'Not a valid BRN']],
]);

/** An identity number, by the kind of document that it stands in. */
export function cardOwnerId(number: Text, type: string): Check {
  const [pattern, message] = identityNumbers.get(type) ?? [/\S/, 'Default value'];
  return checkText(number?.toUpperCase(), pattern, message);
}

export const passportLengthValidator = (number: Text) =>
  checkText(number, /^(?!0+$)[a-z\d]{8,20}$/i, 'Passport number length must be between 8-20 characters');

const localPart = /([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*|".+")/;
const domain = /(\[\d{1,3}(\.\d{1,3}){3}\]|([a-z\d-]+\.)+[a-z]{2,})/;
const address = new RegExp(`^${localPart.source}@${domain.source}$`);

export const email = (text: Text) => checkText(text?.toLowerCase(), address, 'Not a valid email');

export const phoneNumber = (text: Text) => checkText(text, /^\d{10,12}$/, 'Not a valid phone number');

/** The cards that can pay. */
export function creditCardNumber(text: string) {
  const number = text.replaceAll(' ', '');
  const cardType = /^4\d{15}$/.test(number) ? 'Visa' : /^5[1-5]\d{14}$/.test(number) ? 'Mastercard' : '';
  return {
    isValid: cardType !== '',
    message: 'Please verify your credit card number',
    cardType,
    isAmex: false,
  } as const;
}

/** A month and a year of two digits. A card is good until its month ends. */
export function cardExpiryDate(text: string): { valid: boolean; errorMessage: string } {
  const [, month, year] = (/^(\d\d)(\d\d)/.exec(digitsOf(text)) ?? []).map(Number);
  if (month === undefined || year === undefined) return { valid: false, errorMessage: 'Please fill up this field' };
  if (month < 1 || month > 12) return { valid: false, errorMessage: 'Invalid Expiry Date' };
  const now = new Date();
  const isPast = new Date(year + (year < 69 ? 2000 : 1900), month) <= now;
  return isPast
    ? { valid: false, errorMessage: 'Expiry date must be a future date' }
    : { valid: true, errorMessage: 'No Error' };
}

type Amount = string | number;

const isNumeric = (amount: Amount) => String(amount).trim() !== '' && Number.isFinite(Number(amount));

/** The least that can be paid of a bill, in ringgit. */
export const LEAST_PAYMENT = 1;

export const paymentValidator = {
  isEditableAmount: isNumeric,
  isNegativeAmount: (entered: Amount) => isNumeric(entered) && Number(entered) < 0,
  maximumAmount: (entered: Amount) => isNumeric(entered) && Number(entered) > 100_000,
  isValidAmount: (entered: Amount) => Number(entered) >= 1 && Number(entered) <= 1000,
  /** A bill below the least payment is paid as it stands. */
  validAmount(entered: string, due: string): boolean {
    if (!isNumeric(entered)) return false;
    return Number(due) > 0 && Number(due) < LEAST_PAYMENT ? entered === due : Number(entered) >= LEAST_PAYMENT;
  },
  /** What was typed as an amount, the way a till takes it: its digits are sen. */
  getFormattedAmount(text: string): string {
    const sen = Number.parseInt(text.replace(/[^\d-]/g, ''), 10);
    return Number.isNaN(sen) ? '0.00' : (sen / 100).toFixed(2);
  },
};

const matches = (pattern: RegExp) => (text: Text) => pattern.test(text ?? '');

const startsWithCardNumber = matches(/^\d{12}/);

export const textboxValidator = {
  isValidGeneral: matches(/^[a-z\d]{4,60}$/i),
  isValidEmail: matches(/[\w.%+-]+@[a-z\d.-]+\.[a-z]{2,64}/i),
  isValidAccountNumber: matches(/^[a-z\d]{9,}$/i),
  isValidFullName: matches(/^[a-z\d@'. -]+$/i),
  isValidMyKAD: startsWithCardNumber,
  isValidMyKAS: startsWithCardNumber,
  isValidMyPR: startsWithCardNumber,
  isValidMilitary: matches(/^[a-z\d]{1,9}$/i),
  isValidPolice: matches(/^[a-z\d/]{1,9}$/i),
  isValidPassport: matches(/^[a-z\d]+$/i),
  isValidBRN: matches(/^[\d/-]{0,18}$/),
  isValidMobileNumberZero: matches(/^0\d{8,}$/),
  isValidMobileNumber7: matches(/^\d{9,60}$/),
  isValidMobileNumber8: matches(/^\d{10,60}$/),
  isValidMobileNumberMax11: matches(/^\d{0,11}$/),
  isValidPostcode: matches(/^\d{5}$/),
  /** While a postcode is being typed. */
  isNumberPostcode: matches(/^\d{0,5}$/),
  isNotEmptyString: matches(/\S/),
  isValidNickName: matches(/^.{1,25}$/),
};

/** Where nobody was ever born, by the codes in the middle of an identity-card number. */
const NO_PLACES = ['00', '17', '18', '19', '20', '69', '70', '73', '80', '94', '95', '96', '97'];

export const ostraValidator = {
  isValidIDNumber: (number: string) =>
    /^[\d./]{6}-[\d./]{2}-[\d./]{4}$/.test(number) && !NO_PLACES.includes(number.slice(7, 9)),
};

/** A mobile number without its leading zero. Those that begin with 11 are longer, and 15 is no mobile network. */
export function validatePhoneNumber(number: Text): boolean {
  const start = Number(number?.slice(0, 2));
  if (!(start >= 8 && start <= 19) || start === 15) return false;
  return start === 11 ? textboxValidator.isValidMobileNumber8(number) : textboxValidator.isValidMobileNumber7(number);
}

export const token = { checkExpired: (expiry: string | Date) => new Date(expiry).getTime() < Date.now() };

/** Whether a name or an address ends like that of a picture. */
export const isValidImage = matches(/\.(jpe?g|png|webp|avif|gif)$/);

/** Whether a picture lies at an address. */
export async function isValidImageURL(url: string): Promise<boolean> {
  if (!isSecure(url)) return false;
  try {
    const { headers } = await fetch(url, { method: 'HEAD' });
    return headers.get('content-type')?.includes('image') ?? false;
  } catch {
    return false;
  }
}
