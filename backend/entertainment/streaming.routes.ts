/*
 * Lists the streaming apps on offer and those an account has, and leads a waiting app to its
 * partner's page. Offers pass through `toEntry` and held apps through `toEntitlement`, which both
 * need the operator's `atSite` to build addresses. The activation route completes the path that an
 * entitlement's link begins: it answers with a partner address that carries the household's token.
 */
import type { PendingActivationAccount, TvAppSubscription } from '@/services/types/streaming';
import { heldBy } from '../accounts/accounts';
import { plain, refuse } from '../core/answers';
import type { Operator } from '../operator';
import type { Route, Routes } from '../types';
import { bundleOf, type Offer, offersOf, offersOfType, partners, toEntry } from './catalogue';
import { ACTIVATION_LINK, type HeldApp, isWaiting, toEntitlement } from './heldApps';
import { onHousehold } from './onHousehold';
import { alaCarteFor, entitledApps, type Household } from './streaming';

/** Every catalogue ends with an entry that was never given a name. */
const catalogue = (offers: Offer[], { atSite }: Operator) =>
  plain([...offers.map((offer) => toEntry(offer, atSite)), { ottMerchantId: 99, ottName: '', ottPlanId: 'P0' }]);

const entitlementsOf = (apps: HeldApp[], { atSite }: Operator) => apps.map((app) => toEntitlement(app, atSite));

function plansOf(household: Household, operator: Operator): TvAppSubscription['planSubscribed'] {
  const apps = entitlementsOf(household.apps, operator);
  // Collapses the apps to one entry per plan, in the order in which plans first occur: apps of P1,
  // P1 and P2 give two groups. The offers of a plan share one type, so it doesn't matter which of
  // them sets it.
  const types = new Map(household.apps.map(({ offer }) => [offer.plan, offer.type]));
  return [...types].map(([ottPlanId, ottPlanType]) => ({
    ottPlanId,
    ottPlanType,
    ottSubscribed: apps.filter((app) => app.ottPlanId === ottPlanId),
  }));
}

/** Which streaming apps there are, and which of them an account has. */
export const streamingRoutes: Routes = {
  // A name that contains `Ultimate` lists P4 and another name P2. Without a name there are no
  // offers, just the closing entry.
  getTvAppsProductCatalogV2: ({ query, operator }) => catalogue(bundleOf(query.tvPackName), operator),
  // Whichever plan is asked for.
  getTvAppsProductCatalogSoftBundle: ({ operator }) => catalogue(offersOfType('Soft Bundle'), operator),
  // Lists the apps of the plan that the query names; without one, no offer matches.
  getTvAppsProductCatalogSwap: ({ query, operator }) => catalogue(offersOf(query.currentOttPlanId), operator),
  getTvAppsProductCatalogAlaCarte: onHousehold((household, { operator }) =>
    catalogue(alaCarteFor(household), operator),
  ),
  getTvAppsEntitlementList: onHousehold((household, { account, operator }) =>
    plain({ ottEntitlement: entitlementsOf(entitledApps(household, account), operator) }),
  ),
  getTvAppsSubscription: onHousehold((household, { operator, body: { accountId, accountType } }) =>
    plain({ accountId, accountType, planSubscribed: plansOf(household, operator) } satisfies TvAppSubscription),
  ),
  getTvAppsPendingActivation({ person, operator, body }) {
    // Collects the person's accounts with at least one app in a waiting state, leaving out those
    // held through a link.
    const waiting = heldBy(person, operator.accounts)
      .filter(({ account, link }) => !link && entitledApps(operator.streaming.of(account), account).some(isWaiting))
      .map(({ account }) => account.number);
    const asked: PendingActivationAccount[] = body.accountList;
    // Filters the list that the client sent, so its entries come back unchanged and in their
    // order. An account that the person doesn't hold drops out, and so does one with nothing
    // waiting.
    return plain({ accountList: asked.filter(({ billingAccountNo }) => waiting.includes(billingAccountNo)) });
  },
};

/**
 * Keyed by the same constant from which `toEntitlement` builds its link, so the address given out
 * and the one served can't drift apart.
 */
export const linkedStreamingRoutes: Record<string, Route> = {
  [ACTIVATION_LINK]: onHousehold(({ apps, token }, { operator, body }) => {
    const app = apps.find(({ offer }) => partners[offer.partner].merchant === body.ottMerchantId);
    // An app that the household doesn't hold leaves `app` undefined and gets the same 409 as one
    // in another state.
    if (app?.state !== 'waitsAtPartner') return refuse(409, 'This app waits for no activation');
    return plain({ redirectionUrl: operator.atSite(`/ott/partner/${app.offer.partner}?token=${token}`) });
  }),
};
