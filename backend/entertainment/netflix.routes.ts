/*
 * Answers the Netflix requests about a household: whether it may have Netflix, where to sign up or
 * recover the account, and which plan it is on. Being entitled is enough for the sign-up address,
 * but recovery and plans need Netflix to be running. The addresses carry the household's token, by
 * which the partner pages find it again.
 */
import type { NetflixPlan } from '@/utils/products/streamingApps';
import type { Account } from '../accounts/accounts';
import { plain, refuse } from '../core/answers';
import type { Routes } from '../types';
import { onHousehold } from './onHousehold';
import { appOf, type Household, isRunning } from './streaming';

/**
 * `orbelBundleId` is the key: the household stores this id as its current plan, and change orders
 * are matched against it.
 */
const plans: NetflixPlan[] = [
  { name: 'Basic', price: 0, orbelBundleId: 'NFX-B' },
  { name: 'Standard', price: 17, orbelBundleId: 'NFX-S' },
  { name: 'Premium', price: 35, orbelBundleId: 'NFX-P' },
];

/** Netflix comes with some internet plans, by their name, and with the order of a bundle that holds it. */
const isEntitled = (household: Household, { services }: Account) =>
  appOf(household, 'netflix') !== undefined || services.some(({ ProdPromName }) => ProdPromName?.includes('Netflix'));

const noNetflix = refuse(404, 'This service has no Netflix');

/** Netflix has plans and pages of its own. */
export const netflixRoutes: Routes = {
  getNetflixEntitlement: onHousehold((household, { account }) =>
    plain({ responseCode: isEntitled(household, account) ? '000' : '111' }),
  ),
  getNetflixToken: onHousehold((household, { account, operator }) =>
    isEntitled(household, account)
      ? plain({ netflixRedirectionUrl: operator.atSite(`/netflix/start?token=${household.token}`) })
      : noNetflix,
  ),
  requestNetflixAccountRecovery: onHousehold((household, { operator }) =>
    isRunning(household, 'netflix')
      ? plain({ netflixAccRecoveryUrl: operator.atSite(`/netflix/recovery?token=${household.token}`) })
      : noNetflix,
  ),
  getNetflixPlan: onHousehold((household) =>
    isRunning(household, 'netflix')
      ? plain({ responseCode: '200', netflixCurrentPlan: [{ OrbelbundleId: household.netflixPlan }] })
      : plain({ responseCode: '404', netflixCurrentPlan: null }),
  ),
  getNetflixCatalog: () => plain(plans),
  requestNetflixChangePlanOrder: onHousehold((household, { body, operator }) => {
    // The checks run before the plan is written, so a refused order leaves the household as it
    // was.
    if (!isRunning(household, 'netflix')) return noNetflix;
    // The client must name the plan it believes to be current, so an order based on an outdated
    // one gets a 409.
    if (body.oldOrbelBundleId !== household.netflixPlan) return refuse(409, 'This is not the current plan');
    const plan = plans.find(({ orbelBundleId }) => orbelBundleId === body.newOrbelBundleId);
    // Refuses an unknown id as well as the present plan. From `NFX-S`, an order for `NFX-P` passes
    // and one for `NFX-S` gets a 422.
    if (!plan || plan.orbelBundleId === household.netflixPlan) return refuse(422, 'This is not another plan');
    household.netflixPlan = plan.orbelBundleId;
    return plain({ orderRefNo: operator.newReference('NFX') });
  }),
};
