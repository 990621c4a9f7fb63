import { isSecure } from '@/config/backEnd/origins';
import { settings } from '@/config/settings';
import { NETFLIX } from '@/config/streaming';
import { recordsOf } from '@/services/answers';
import { orderApi } from '@/services/api/orderApi';
import { profileApi } from '@/services/api/profileApi';
import { tvAppsApi } from '@/services/api/tvAppsApi';
import type { NetflixChangePlanOrder } from '@/services/types/streaming';
import { isAccepted, type Order } from '@/store/entertainment/orders.requests';
import { broadband, catalogueNames, type Subscriber } from '@/store/entertainment/subscriber';
import { type Load, request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { tellOfFailedOrder } from '@/store/ui/tellOfFailedOrder';
import type { CurrentNetflixPlan, NetflixPlan } from '@/utils/products/streamingApps';
import { asText } from '@/utils/text';

const { tokenErrorUrl } = settings;

const netflixOf = (accountId: string) => ({ ...broadband(accountId), ottMerchantId: NETFLIX, tokenErrorUrl });

const askForEntitlement = request({
  send: (accountId: string) => profileApi.getNetflixEntitlement(netflixOf(accountId)),
  test: ({ responseCode }) => responseCode === '000',
});

const askForToken = request({
  send: (accountId: string) => profileApi.getNetflixToken(netflixOf(accountId)),
  test: ({ code }) => code === 200,
});

const askForActivation =
  (accountId: string): ReturnType<typeof askForToken> =>
  async (dispatch) => {
    const entitlement = await dispatch(askForEntitlement(accountId));
    return entitlement.ok ? dispatch(askForToken(accountId)) : entitlement;
  };

/** Whether Netflix comes with the plan of this login and can be activated now. */
export const canActivateNetflix =
  (accountId: string): AppThunk<Promise<boolean>> =>
  async (dispatch) =>
    (await dispatch(askForActivation(accountId))).ok;

const ifSecure = (address: unknown) => (isSecure(asText(address)) ? asText(address) : undefined);

/** The partner's page on which this login signs up. */
export const getActivationAddress =
  (accountId: string): Load<string> =>
  async (dispatch) => {
    const outcome = await dispatch(askForActivation(accountId));
    return outcome.ok ? ifSecure(outcome.answer.netflixRedirectionUrl) : undefined;
  };

const askForRecovery = request({
  send: (accountId: string) => tvAppsApi.requestNetflixAccountRecovery({ ...broadband(accountId), tokenErrorUrl }),
  test: () => true,
});

/** The partner's page on which this login gets back into its account. */
export const getRecoveryAddress =
  (accountId: string): Load<string> =>
  async (dispatch) => {
    const outcome = await dispatch(askForRecovery(accountId));
    return outcome.ok ? ifSecure(outcome.answer.netflixAccRecoveryUrl) : undefined;
  };

const askForPlan = request({
  send: (accountId: string) => profileApi.getNetflixPlan(broadband(accountId)),
  test: () => true,
});

/** By the last letter of the bundle's id. */
const planNames: Record<string, string> = { B: 'Netflix Basic', S: 'Netflix Standard', P: 'Netflix Premium' };

/** What Netflix is called with the plan that this login has. */
export const getNetflixName =
  (accountId: string): Load<string> =>
  async (dispatch) => {
    const outcome = await dispatch(askForPlan(accountId));
    if (!outcome.ok) return undefined;
    const { netflixCurrentPlan } = outcome.answer;
    if (netflixCurrentPlan === null) return 'Netflix';
    const [plan] = recordsOf(netflixCurrentPlan);
    return plan && (planNames[asText(plan.OrbelbundleId).slice(-1)] ?? 'Netflix');
  };

const askForCatalogue = request({
  send(subscriber: Subscriber) {
    const { internetPlanName, tvPackName } = catalogueNames(subscriber, 'netflix');
    return tvAppsApi.getNetflixCatalog({ internetPlanName, ottPlanName: tvPackName });
  },
  test: Array.isArray,
});

export interface NetflixPlans {
  currentPlan: CurrentNetflixPlan;
  plans: NetflixPlan[];
}

/** The plan that a service has, and those that it can have. */
export const getNetflixPlans =
  (subscriber: Subscriber): Load<NetflixPlans> =>
  async (dispatch) => {
    const held = await dispatch(askForPlan(subscriber.accountId));
    const [currentPlan] =
      held.ok && held.answer.responseCode === '200' ? recordsOf(held.answer.netflixCurrentPlan) : [];
    if (!currentPlan) return undefined;
    const catalogue = await dispatch(askForCatalogue(subscriber));
    return catalogue.ok ? { currentPlan, plans: recordsOf(catalogue.answer) } : undefined;
  };

const sendChange = request({
  send: (order: NetflixChangePlanOrder) => orderApi.requestNetflixChangePlanOrder(order),
  test: isAccepted,
  isSingle: true,
});

const holds =
  (accountId: string, { orbelBundleId }: NetflixPlan): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const held = await dispatch(askForPlan(accountId));
    return held.ok && recordsOf(held.answer.netflixCurrentPlan)[0]?.OrbelbundleId === orbelBundleId;
  };

/** Orders another plan. */
export const orderNetflixPlan =
  (accountId: string, current: CurrentNetflixPlan, chosen: NetflixPlan): Order =>
  async (dispatch) => {
    const bundles = { oldOrbelBundleId: current.OrbelbundleId, newOrbelBundleId: chosen.orbelBundleId };
    const outcome = await dispatch(sendChange({ ...broadband(accountId), ...bundles }));
    if (outcome.ok) return asText(outcome.answer.orderRefNo);
    if (outcome.failure) await dispatch(tellOfFailedOrder(holds(accountId, chosen), 'DEVICE_PENDING_ORDER_ERROR'));
    return undefined;
  };
