import type { Messages } from '@/components/forms/useForm';
import { AUTOPAY, cardOwnerIds } from '@/config/payments/autopay';
import type { AutopayBank, AutopayFormRequest } from '@/services/types/autopay';
import type { AccountCard } from '@/store/accounts/accountUtils';
import { digitsOf } from '@/utils/formatters';
import { cardExpiryDate, cardOwnerId, creditCardNumber, textboxValidator } from '@/utils/validators';

export const emptyCardForm = {
  /** As it shows, in groups. */
  creditCardNo: '',
  /** Empty for a number that is no supported card. */
  creditCardType: '' as ReturnType<typeof creditCardNumber>['cardType'],
  bank: null as AutopayBank | null,
  expiryDate: '',
  ownerName: '',
  idType: 'New NRIC' as keyof typeof cardOwnerIds,
  idNumber: '',
  relationship: '',
  email: '',
  termsAndCondition: false,
};

export type CardValues = typeof emptyCardForm;

/** A full group gets its separator at once. So a text that has become shorter stays as it is: else none could be deleted. */
const inGroups = (size: number, count: number, separator: string) => (typed: string, before: string) => {
  const digits = digitsOf(typed).slice(0, size * count);
  if (typed.length < before.length || digits.length < size) return typed;
  return digits.replace(new RegExp(`\\d{${size}}`, 'g'), `$&${separator}`).slice(0, (size + 1) * count - 1);
};

export const groupCardNumber = inGroups(4, 4, ' ');
export const groupExpiry = inGroups(2, 2, '/');

/** Of all digits that were typed: a longer number that was pasted must not pass for its first sixteen. */
export const cardTypeOf = (typed: string) => creditCardNumber(digitsOf(typed)).cardType;

const unless = (isRight: unknown, message = 'Please fill up this field') => (isRight ? undefined : message);

export function checkCardForm(values: CardValues): Messages<CardValues> {
  const expiry = cardExpiryDate(values.expiryDate);
  const id = cardOwnerId(values.idNumber, cardOwnerIds[values.idType].checkedAs);
  return {
    creditCardNo: unless(values.creditCardType, 'Please enter supported card (Master/VISA)'),
    bank: unless(values.bank?.bankName),
    expiryDate: unless(expiry.valid, expiry.errorMessage),
    ownerName: unless(values.ownerName.trim()),
    idNumber: unless(id.isValid, id.message),
    relationship: unless(values.relationship),
    email: unless(textboxValidator.isValidEmail(values.email), 'Invalid format. Email format is name@example.com'),
    termsAndCondition: unless(values.termsAndCondition),
  };
}

/** The form changes the card of any account that is not paid by hand. */
export const isSignUp = (account?: AccountCard) => account?.invoiceProfileIntegration?.PaymentMethod === 'Cash';

export function toAutopayRequest(values: CardValues, account: AccountCard): AutopayFormRequest {
  const expiry = digitsOf(values.expiryDate);
  return {
    accountNumber: account.id,
    systemName: account.SystemName,
    ccNumber: digitsOf(values.creditCardNo),
    ccIssuerBank: values.bank?.bankCode,
    ccIssuerBankName: values.bank?.bankName,
    ccExpiryMonth: expiry.slice(0, 2),
    ccExpiryYear: `20${expiry.slice(2, 4)}`,
    ccHolderName: values.ownerName.trim(),
    ccOwnerIdType: values.idType,
    ccOwnerIdNumber: values.idNumber,
    ccCardType: values.creditCardType,
    ccOwnerCustomerRelation: values.relationship,
    notificationEmail: values.email,
    requestType: isSignUp(account) ? AUTOPAY.TYPE_REGISTRATION : AUTOPAY.TYPE_MODIFICATION,
  };
}
