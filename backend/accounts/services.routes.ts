/*
 * Answers questions about one account: its services, add-ons, open order and broadband usage. Each
 * route gives a wrapper the way to read the account number or service from the request, and a
 * second function that shapes the answer from what the wrapper found.
 */
import { capitalOk, ok, refuse } from '../core/answers';
import type { Routes } from '../types';
import { toServices } from './accountRecords';
import { nothingSubscribed } from './homes';
import { onAccount, onOwnAccount } from './onAccount';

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
    ({ account, link }, { operator }) => {
      operator.addOns.settle();
      // Who comes through a link gets the empty answer, as does an account without a home.
      return ok((!link && account.home?.subscribed) || nothingSubscribed());
    },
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
