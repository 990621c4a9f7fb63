import { randomUUID } from 'node:crypto';
import dayjs from 'dayjs';

import type { Account } from '../accounts/accounts';
import { bundleOfAccount, NETFLIX_PLAN, type Offer, offerOf, offersOfType, type PartnerId } from './catalogue';
import { demoApps, type HeldApp, isWaiting } from './heldApps';

/** The streaming apps of one account. Its plans, its entitlements and whether anything waits are views of `apps`. */
export interface Household {
  apps: HeldApp[];
  /** Names the account in the addresses of the partners' pages. */
  token: string;
  /** The bundle of its Netflix plan, once that runs. */
  netflixPlan: string;
  openOrder?: { placedAt: number; complete: () => void };
}

export const appOf = ({ apps }: Household, partner: string) => apps.find(({ offer }) => offer.partner === partner);

export function isRunning(household: Household, partner: string): boolean {
  const app = appOf(household, partner);
  return app !== undefined && !isWaiting(app);
}

/** What an account may buy: nothing that it has already. */
export const alaCarteFor = (household: Household) =>
  offersOfType('Ala Carte').filter(({ partner }) =>
    [undefined, 'ended', 'switched'].includes(appOf(household, partner)?.state),
  );

/** All that an account has or may activate. The bundle of a first TV pack waits, and is no plan until it is ordered. */
export function entitledApps(household: Household, account: Account): HeldApp[] {
  const { apps } = household;
  if (apps.some(({ offer }) => offer.type === 'Bundle' && offer.partner !== 'netflix')) return apps;
  const bundle = bundleOfAccount(account).filter(({ partner }) => !appOf(household, partner));
  return [...apps, ...bundle.map((offer): HeldApp => ({ offer, state: 'waitsInGroup', txnId: 0 }))];
}

export function makeStreaming(settings: { streamingOrderMs: number }) {
  const households = new Map<string, Household>();
  let txnId = 7000;
  const newTxnId = () => ++txnId;

  /** An account has each app once: a new one takes the place of the last. */
  function hold(household: Household, offer: Offer, state: HeldApp['state'], loginId?: string): void {
    const app: HeldApp = { offer, state, loginId, txnId: newTxnId() };
    if (!isWaiting(app)) app.since = dayjs();
    household.apps = [...household.apps.filter((other) => other.offer.partner !== offer.partner), app];
  }

  function upToDate(household: Household): Household {
    const { openOrder } = household;
    if (openOrder && Date.now() - openOrder.placedAt >= settings.streamingOrderMs) {
      household.openOrder = undefined;
      openOrder.complete();
    }
    return household;
  }

  return {
    hold,

    of({ number }: Account): Household {
      const household = households.get(number) ?? {
        apps: demoApps(number, newTxnId),
        token: randomUUID(),
        netflixPlan: 'NFX-S',
      };
      households.set(number, household);
      return upToDate(household);
    },

    /** For the partners' pages: the account that their address names. */
    withToken(token: unknown): Household | undefined {
      const household = [...households.values()].find((known) => known.token === token);
      return household && upToDate(household);
    },

    /** Takes an order, which stays open for a while. */
    order(household: Household, complete: () => void): void {
      household.openOrder = { placedAt: Date.now(), complete };
    },

    /** The customer has finished a partner's page. Netflix may come with the internet plan, without any order. */
    activate(household: Household, partner: PartnerId): void {
      if (isRunning(household, partner)) return;
      const app = appOf(household, partner);
      if (app) hold(household, app.offer, 'running', app.loginId);
      else if (partner === 'netflix') hold(household, offerOf(NETFLIX_PLAN, partner), 'running');
    },
  };
}
