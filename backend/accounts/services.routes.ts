import type { SubscribedAddonsResponse } from '@/services/api/campaignApi';
import { capitalOk, ok, refuse } from '../core/answers';
import type { Routes } from '../types';
import { toServices } from './accountRecords';
import { onAccount, onOwnAccount } from './onAccount';

const nothingSubscribed: SubscribedAddonsResponse = {
  subscribeAddon: [],
  tvPackSubscribeEligibility: false,
  tvPackUpgradeEligibility: false,
  tvPackSwapEligibility: false,
  tvSkinnyPackEligibility: false,
  tvSkinnyPackPromoEligibility: false,
};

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
