/** What a browser needs because it can run the app in several tabs at once. A phone runs it once. */
export const tabs = {
  /** Somebody signs in or out here: no other tab may go on with the session before, or save it again. */
  endOldSession(): void {},
  /** Follows the sign-ins and sign-outs in other tabs. */
  onSessionEnded(_end: () => void): void {},
  /** The bills of these accounts may be paid from now on: no other tab may go on asking for them. */
  tellPayment(_accountNumbers: string[]): void {},
  /** Follows the payments in other tabs. */
  onPayment(_follow: (accountNumbers: string[]) => void): void {},
};
