import type { AuthRequestPromptOptions } from 'expo-auth-session';

interface SignInWindow {
  /** What is asked for before the provider's page can show. Nothing when the customer closes the window meanwhile. */
  waitFor<Answer>(answer: Promise<Answer>): Promise<Answer | undefined>;
  /** Leads the provider's page into it. */
  options?: AuthRequestPromptOptions;
}

/** A phone opens the provider's page itself, once there is something to show. */
export const openSignInWindow = (): SignInWindow => ({ waitFor: (answer) => answer });
