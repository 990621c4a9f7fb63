import { randomUUID } from 'node:crypto';

export type Journey = 'QUASOR-V2' | 'OSTRA-HOME-V2';

/** The tokens of the orders that have their own. They lapse soon, often while a customer still fills in the order. */
export function makeJourneyTokens(settings: { journeyTokenMs: number }) {
  const tokens = new Map<string, { person: string; journey: Journey; issuedAt: number }>();
  return {
    issue(person: string, journey: Journey, token: string = randomUUID()): string {
      tokens.set(token, { person, journey, issuedAt: Date.now() });
      return token;
    },
    /** Who may order with this token. */
    ownerOf(token: string | undefined, journey: Journey): string | undefined {
      const found = tokens.get(token ?? '');
      if (found?.journey !== journey || Date.now() - found.issuedAt >= settings.journeyTokenMs) return undefined;
      return found.person;
    },
    /** All that are out there have lapsed. */
    lapse: () => tokens.clear(),
  };
}
