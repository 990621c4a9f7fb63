import { AUTOPAY } from '@/config/payments/autopay';
import type { InvoiceProfile, SystemName } from '@/services/types/accounts';
import type { AccountCard } from '@/store/accounts/accountUtils';

/** How far an account is with autopay; empty when it has none and nothing is under way. */
export type AutopayStatus = '' | 'Active' | 'Pending Activation' | 'Pending Deactivation';

export function getAutopaySignupStatus(system: SystemName, profile: InvoiceProfile = {}): AutopayStatus {
  const { AutopayTokenID: token, PaymentMethod, AutopayRequestHistory } = profile;
  // Only the mobile system tells by its token.
  if (system === 'QUASOR') {
    if (!token) return '';
    if (AUTOPAY.TOKEN_ID.includes(token)) return 'Active';
  }
  const request = AutopayRequestHistory?.Type;
  if (PaymentMethod === 'Credit Card') {
    return request === AUTOPAY.TYPE_TERMINATION ? 'Pending Deactivation' : 'Active';
  }
  const isAskedFor = request === AUTOPAY.TYPE_REGISTRATION || request === AUTOPAY.TYPE_MODIFICATION;
  return PaymentMethod === 'Cash' && isAskedFor ? 'Pending Activation' : '';
}

/** Whether an account of the mobile system has never had autopay. */
export function getIsNewQuasorAccount({ invoiceProfileIntegration: profile }: AccountCard): boolean {
  const token = profile?.AutopayTokenID;
  return token === undefined || (!token && !profile?.AutopayRequestHistory?.Type);
}
