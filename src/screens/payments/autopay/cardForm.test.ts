/*
 * Checks the card form's pure functions without a screen: grouping while typing, telling the card
 * type, checking the fields and building the request. Form cases start from one complete set of
 * values and change a few, so each message can be traced to its change.
 */
import {
  type CardValues,
  cardTypeOf,
  checkCardForm,
  groupCardNumber,
  groupExpiry,
  toAutopayRequest,
} from '@/screens/payments/autopay/cardForm';
import type { AccountCard } from '@/store/accounts/accountUtils';

// The earlier text tells typing from deleting. "12" after "1" gains its slash, but "12" after
// "12/" stays bare; otherwise the slash would return at once and could not be deleted.
test.each([
  ['12', '123', '123', groupCardNumber],
  ['123', '1234', '1234 ', groupCardNumber],
  ['1234 ', '1234', '1234', groupCardNumber],
  ['1234', '12345', '1234 5', groupCardNumber],
  ['', '4111-1111-1111-11119', '4111 1111 1111 1111', groupCardNumber],
  ['1', '12', '12/', groupExpiry],
  ['12/', '12', '12', groupExpiry],
  ['12', '123', '12/3', groupExpiry],
  ['', '1225', '12/25', groupExpiry],
])('after "%s", "%s" shows as "%s"', (before, typed, shown, group) => expect(group(typed, before)).toBe(shown));

test('a pasted number counts by all its digits', () => {
  expect(cardTypeOf('5105-1051-0510-5100')).toBe('Mastercard');
  // Nineteen digits: cutting to sixteen before the check would make this a valid Visa.
  expect(cardTypeOf('4111111111111111222')).toBe('');
});

const complete: CardValues = {
  creditCardNo: '4111 1111 1111 1112',
  creditCardType: 'Visa',
  bank: { bankCode: 'SRJ', bankName: 'Bank Seroja' },
  expiryDate: '1268',
  ownerName: 'Aina',
  idType: 'MY KAS',
  idNumber: '900101-14-5678',
  relationship: 'Self',
  email: 'card@example.com',
  termsAndCondition: true,
};

// The expected fields stand in the order checkCardForm lists them, not in the order of the change.
test.each<[Partial<CardValues>, string[]]>([
  [{}, []],
  [{ idType: 'Company w/o BRN', idNumber: 'x' }, []],
  [{ idType: 'Company w/o BRN', idNumber: ' ' }, ['idNumber']],
  [{ idNumber: 'anything' }, ['idNumber']],
  [{ idType: 'MY PR', idNumber: 'anything' }, ['idNumber']],
  [{ ownerName: '  ', relationship: '', bank: null }, ['bank', 'ownerName', 'relationship']],
  [{ email: 'card@example', termsAndCondition: false }, ['email', 'termsAndCondition']],
])('a form with %j is wrong in %j', (change, fields) => {
  const wrong = Object.entries(checkCardForm({ ...complete, ...change })).filter(([, message]) => message);
  expect(wrong.map(([field]) => field)).toEqual(fields);
});

// The expiry "1268" must split into month 12 and year 2068 even without the slash.
test('an expiry without its slash keeps its year, and any method but cash changes the card', () => {
  const account = { invoiceProfileIntegration: { PaymentMethod: 'Bank' } } as AccountCard;
  expect(toAutopayRequest(complete, account)).toMatchObject({
    ccExpiryMonth: '12',
    ccExpiryYear: '2068',
    requestType: 'Modification',
  });
});
