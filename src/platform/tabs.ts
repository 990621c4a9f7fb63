/** What a browser needs because it can run the app in several tabs at once. A phone runs it once. */
export const tabs = {
  /** The customer signs out: no other tab may go on with their session, or save it again. */
  endSession(): void {},
  /** A customer has signed in here. */
  beginSession(): void {},
  /** Follows the sign-outs in other tabs. */
  onSessionEnded(_end: () => void): void {},
};
