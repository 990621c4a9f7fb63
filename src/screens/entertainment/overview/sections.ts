import { recordsOf } from '@/services/answers';
import type { TvAppSubscription } from '@/services/types/streaming';
import { isNetflix, isWaiting, type StreamingAppEntitlement } from '@/utils/products/streamingApps';
import { readPackName } from '@/utils/products/tvPackNames';

type App = StreamingAppEntitlement;

/** A switch has failed: the app is still the customer's, and may be switched again. */
export const isSwitchAgain = (status: string | undefined, { swapMode }: App) =>
  status === 'Swap_Retry' && swapMode === 'Re-Switch';

/** The entitlements of a service by the places where the page shows them, each in their order. */
export function sectionsOf(apps: App[]) {
  const ofPlans = apps.filter((app) => app.ottPlanType !== 'Ala Carte');
  return {
    groupList: ofPlans.filter((app) => isWaiting(app) && app.ottActivateType === 'Group'),
    bundleList: ofPlans.filter(
      (app) => app.ottActivateType === 'Self' || ['Watch', 'Swapped'].includes(app.ottActivateStatus),
    ),
    alaCarteList: apps.filter(
      (app) =>
        app.ottActivateType === 'Self' && (app.ottPlanType === 'Ala Carte' || app.ottPlanName === 'zelvo tv ala carte'),
    ),
  };
}

/** Whether a bought app has a row. */
export const isSubscribed = (app: App) =>
  app.ottPlanStatus === 'Active' || app.ottPlanStatus === 'Processing_Active' || isSwitchAgain(app.ottPlanStatus, app);

const FIRST_BUNDLE = 'P1';
const laterBundles = ['P2', 'P4', 'P5', 'P6'];

/** Which apps are offered to a service that has a bundle without them. */
export function promotionsFor(planSubscribed: TvAppSubscription['planSubscribed'], packName: string | undefined) {
  const plans = recordsOf(planSubscribed).map(({ ottPlanId: id, ottSubscribed }) => {
    const apps = recordsOf(ottSubscribed);
    const isActive = apps.some((app) => app.ottStatus === 'Active' || isSwitchAgain(app.ottStatus, app));
    return { id, isActive, hasNetflix: apps.some(isNetflix) };
  });
  const active = plans.findLast(({ id, isActive }) => isActive && (id === FIRST_BUNDLE || laterBundles.includes(id)));
  const hasInactive = plans.some(({ id, isActive }) => !isActive && laterBundles.includes(id));
  const pack = readPackName(packName);
  return {
    netflix: hasInactive && !plans.some(({ hasNetflix }) => hasNetflix) && /Ultimate (Plus|Max)/.test(pack),
    disney: active?.id === FIRST_BUNDLE && !pack.includes('Staff'),
  };
}
