/** What a browser needs because it can run the app in several tabs at once. A phone runs it once. */
import type { UnknownAction } from '@reduxjs/toolkit';

export const tabs = {
  /** Somebody signs in or out here: no other tab may go on with the session before, or save it again. */
  endOldSession(): void {},
  /** Follows the sign-ins and sign-outs in other tabs. */
  onSessionEnded(_end: () => void): void {},
  /** What has become of a payment here. */
  tellPayment(_news: UnknownAction): void {},
  /** Follows the payments in other tabs. */
  onPayment(_follow: (news: UnknownAction) => void): void {},
  /** The order of this payment is in the hands of this tab for as long as it is open. */
  holdOrder(_transId: string): void {},
  /** Whether any tab still holds the order of a payment. */
  async isOrderHeld(_transId: string): Promise<boolean> {
    return false;
  },
};
