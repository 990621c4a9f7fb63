/*
 * Quotes the penalty for ending a device contract early, and ends the contract. Both routes first
 * find the caller's own line and then the device on it. Removal moves the penalty from the line's
 * terms to the account's unbilled amount, so it is charged once.
 */
import type { DeviceRemovalRequest, PenaltyFee, PenaltyFeeRequest } from '@/services/types/mobileLines';
import { capitalOk, capitalRefuse, ok, refuse } from '../core/answers';
import type { Routes } from '../types';
import type { OwnLine } from './mobile';

const holds = ({ service }: OwnLine, instance: unknown) =>
  service.SubscribedDeviceAddOn?.some(({ OfferingInstId }) => OfferingInstId === instance);

const notYours = refuse(403, 'This is not a line of yours', 'NOT_YOURS');

/** Ending the contract of a device early. */
export const deviceRemovalRoutes: Routes = {
  calculateOneOffFee({ person, operator, body }) {
    const { subscriberId, delOfferings }: Partial<PenaltyFeeRequest> = body;
    const line = operator.mobile.findLine(person, subscriberId);
    if (!line) return notYours;
    if (!holds(line, delOfferings?.offeringInstId)) return refuse(404, 'The line has no such device');
    // In cents: 25000 stands for 250 ringgit. None or zero gives an empty answer, not an item of
    // 0.
    const amount = line.terms.penaltyCents;
    return ok((amount ? { penaltyFeeItems: [{ pricingItems: [{ amount }] }] } : {}) satisfies PenaltyFee);
  },

  removeDeviceSoftBundle({ person, operator, body }) {
    const { SubscriberId, MSISDN, OfferingInstId }: DeviceRemovalRequest = body;
    const line = operator.mobile.findLine(person, SubscriberId);
    // Number and subscriber must name the same line. The second test is needed when both are
    // missing, as undefined equals undefined.
    if (line?.service.ServiceID !== MSISDN || !line) return notYours;
    if (!holds(line, OfferingInstId)) return capitalRefuse(404, 'The line has no such device');
    const { account, service, terms } = line;
    service.SubscribedDeviceAddOn = service.SubscribedDeviceAddOn?.filter(
      (one) => one.OfferingInstId !== OfferingInstId,
    );
    // Added before it is cleared below; a later removal on this line then adds 0.
    account.unbilledCents += terms.penaltyCents ?? 0;
    terms.penaltyCents = undefined;
    return capitalOk('Order Creation Success');
  },
};
