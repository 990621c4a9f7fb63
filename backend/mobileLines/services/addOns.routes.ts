/*
 * Sells an add-on for one mobile line. The request is checked against the line, the list of
 * add-ons and the line's state, and only then is a balance added to the service and a purchase to
 * its account, so a refused request changes nothing.
 */
import dayjs from 'dayjs';

import type { AddOnPurchase, AddOnPurchaseResult } from '@/services/types/lineServices';
import { balance, findAddOn } from '../../accounts/services';
import { ok, refuse } from '../../core/answers';
import type { Routes } from '../../types';
import { lineAddOns } from './addOns';

/** This service says no inside a yes. */
const decline = (message: string) => ok({ message } satisfies AddOnPurchaseResult);

export const lineAddOnRoutes: Routes = {
  requestBuy5gQuasorTopupServices({ person, operator, body }) {
    const { SubscriberId, BillingAccountNo, OfferingId, OfferingPrice, GroupId }: AddOnPurchase = body;
    const line = operator.mobile.findLine(person, SubscriberId);
    if (!line || line.account.number !== BillingAccountNo)
      return refuse(403, 'This is not a line of yours', 'NOT_YOURS');
    const { account, service } = line;
    const addOn = lineAddOns.find(({ id }) => id === OfferingId);
    // A shared add-on needs the group that the line itself is in. A missing GroupId is refused
    // first, or it would match a line without a group.
    if (!addOn || (addOn.isShared && (!GroupId || GroupId !== service.GroupId))) {
      return decline('This add-on is not offered for this line.');
    }
    const { name, cents, adds, needs } = addOn;
    // The price comes in ringgit and is compared in whole cents: 2.5 becomes 250. A missing price
    // becomes NaN, which equals no price and is declined.
    if (Math.round(OfferingPrice * 100) !== cents) return decline('The price of this add-on has changed.');
    if (service.Status !== 'Active') return decline('Add-ons can only be bought for an active line.');
    if (needs && findAddOn([service], SubscriberId, needs[0])?.IsActivated !== 'enabled') return decline(needs[1]);

    // A shared add-on goes to the group's balances, any other to the line's own. Either list may
    // not exist yet.
    const list = addOn.isShared ? 'GroupAddOnBalanceList' : 'AddOnBalanceList';
    service[list] = [...(service[list] ?? []), balance(adds[0], name, 0, adds[1])];
    account.purchases.unshift({ date: dayjs(), cents, discountCents: 0, product: name, line: service.ServiceID });
    return ok('Success');
  },
};
