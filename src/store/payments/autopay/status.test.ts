/*
 * Checks in two tables how an account's system, token, payment method and last request decide its
 * autopay status, and which mobile accounts count as never having had autopay.
 */
import type { InvoiceProfile, SystemName } from '@/services/types/accounts';
import type { AccountCard } from '@/store/accounts/accountUtils';
import { getAutopaySignupStatus, getIsNewQuasorAccount } from '@/store/payments/autopay/status';

const last = (Type: string) => ({ AutopayRequestHistory: { Type } });

// Token "A" settles a QUASOR account as Active despite Cash, while KELVA with the same token gets
// nothing. "Z" falls through to the payment method: Credit Card gives Active, Cash with a
// Registration gives Pending Activation.
test.each<[SystemName, InvoiceProfile | undefined, string]>([
  ['QUASOR', { AutopayTokenID: 'A', PaymentMethod: 'Cash' }, 'Active'],
  ['QUASOR', { AutopayTokenID: '', PaymentMethod: 'Credit Card' }, ''],
  ['QUASOR', { AutopayTokenID: 'Z', PaymentMethod: 'Credit Card' }, 'Active'],
  ['QUASOR', { AutopayTokenID: 'Z', PaymentMethod: 'Cash', ...last('Registration') }, 'Pending Activation'],
  ['KELVA', { AutopayTokenID: 'A', PaymentMethod: 'Cash' }, ''],
  ['KELVA', { PaymentMethod: 'Cash', ...last('Termination') }, ''],
  ['DORVAN', { PaymentMethod: 'Credit Card', ...last('Modification') }, 'Active'],
  ['DORVAN', { PaymentMethod: 'Credit Card', ...last('Termination') }, 'Pending Deactivation'],
  ['ZAZIDU', { PaymentMethod: 'Bank' }, ''],
  ['KELVA', undefined, ''],
])('autopay of a %s account with %j is "%s"', (system, profile, status) => {
  expect(getAutopaySignupStatus(system, profile)).toBe(status);
});

// An undefined token is enough for true, even beside a Termination. A null one is not: there the
// request type decides, so null with a Termination gives false.
test.each<[InvoiceProfile | undefined, boolean]>([
  [undefined, true],
  [last('Termination'), true],
  [{ AutopayTokenID: '', ...last('') }, true],
  [{ AutopayTokenID: null, ...last('Termination') }, false],
  [{ AutopayTokenID: 'Z' }, false],
])('a mobile account with %j has never had autopay: %s', (invoiceProfileIntegration, isNew) => {
  // The cast is enough because the function reads no other field of the card.
  expect(getIsNewQuasorAccount({ invoiceProfileIntegration } as AccountCard)).toBe(isNew);
});
