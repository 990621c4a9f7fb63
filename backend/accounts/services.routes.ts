import type { SubscribedAddonsResponse } from '@/services/api/campaignApi';
import type { TvAppSubscription } from '@/services/api/profileApi';
import type { PendingActivationAccount } from '@/services/api/tvAppsApi';
import { capitalOk, ok, plain, refuse } from '../core/answers';
import type { Routes } from '../types';
import { toServices } from './accountRecords';
import { type Home, heldBy } from './accounts';
import { onAccount, onOwnAccount } from './onAccount';

const nothingSubscribed: SubscribedAddonsResponse = {
  subscribeAddon: [],
  tvPackSubscribeEligibility: false,
  tvPackUpgradeEligibility: false,
  tvPackSwapEligibility: false,
  tvSkinnyPackEligibility: false,
  tvSkinnyPackPromoEligibility: false,
};

const toSubscription = (accountId: string, accountType: string, plans: Home['streamingPlans']): TvAppSubscription => ({
  accountId,
  accountType,
  planSubscribed: plans.map(({ name: ottName, isActivated }, index) => ({
    ottPlanId: `P${index + 1}`,
    ottPlanType: 'Bundle',
    ottSubscribed: [{ ottMerchantId: index + 1, ottName, ottStatus: isActivated ? 'Active' : 'Inactive' }],
  })),
});

/** The services of an account and what its household has besides. */
export const serviceRoutes: Routes = {
  getServices: onAccount(
    ({ body }) => body.BillingAccountNo,
    (held) => capitalOk({ ServiceAccount: toServices(held) }),
  ),
  getServicesV6: onAccount(
    ({ body }) => body.billingAccountId ?? body.billingAccountNo,
    (held) => capitalOk({ ServiceAccount: toServices(held) }),
  ),
  subscribedAddons: onAccount(
    ({ query }) => query.billingAccountNo,
    ({ account, link }) => ok((!link && account.home?.subscribed) || nothingSubscribed),
  ),
  getTvAppsSubscription: onOwnAccount(
    ({ body }) => body.accountId,
    ({ account }, { body }) =>
      plain(toSubscription(body.accountId, body.accountType, account.home?.streamingPlans ?? [])),
  ),
  // Netflix comes with some plans, by their name.
  getNetflixEntitlement: onOwnAccount(
    ({ body }) => body.accountId,
    ({ account: { services } }) =>
      plain({ responseCode: services.some(({ ProdPromName }) => ProdPromName?.includes('Netflix')) ? '000' : '111' }),
  ),
  getNetflixToken: onOwnAccount(
    ({ body }) => body.accountId,
    (_, { operator }) => plain({ netflixRedirectionUrl: operator.atSite('/personal') }),
  ),
  getTvAppsPendingActivation({ person, operator, body }) {
    const waiting = heldBy(person, operator.accounts)
      .filter(({ account, link }) => !link && account.home?.streamingPlans.some(({ isActivated }) => !isActivated))
      .map(({ account }) => account.number);
    const asked: PendingActivationAccount[] = body.accountList;
    return plain({ accountList: asked.filter(({ billingAccountNo }) => waiting.includes(billingAccountNo)) });
  },
  getAddonOpenOrder: onOwnAccount(
    ({ query }) => query.billingAccountNo,
    ({ account }) => ok({ violateBusinessRule: Boolean(account.openOrder) }),
  ),
  getOpenOrder: onOwnAccount(
    ({ body }) => body.custUID,
    ({ account }) => capitalOk({ HasOpenOrder: Boolean(account.openOrder) }),
  ),
  getBroadbandUsage: onOwnAccount(
    ({ query }) => query.serviceId,
    ({ account }) => (account.home?.usage ? ok(account.home.usage) : refuse(404, 'No usage is known of this service')),
  ),
};
