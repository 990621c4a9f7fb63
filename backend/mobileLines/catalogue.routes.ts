/*
 * Answers what a line can be offered: plans, add-ons and devices, taken from the operator's mobile
 * catalogue. Where an offer depends on a line, the line is first looked up among those of the
 * caller, and a failed lookup leads to empty lists, not to an error.
 */
import type { DeviceSpecificationAnswer, PlanOffer, ProductList } from '@/services/types/mobileLines';
import { ok, plain, refuse } from '../core/answers';
import type { Routes } from '../types';
import { offerOf } from './devices';
import { lineAddOns, toAddOnOffer } from './services/addOns';

/** What mobile lines may buy. A line that is not the caller's own is offered nothing. */
export const mobileCatalogueRoutes: Routes = {
  get5gQuasorProductList: ({ operator }) =>
    ok({ DisplayProduct: operator.mobile.plans, PromotionalProduct: [] } satisfies ProductList),

  request5GPlansRetrieve({ person, operator, body }) {
    const line = operator.mobile.findLine(person, body.msisdn);
    // The line's present plan is left out, so what remains are real changes.
    const PrimaryPlans: PlanOffer[] = (line?.terms.planOffers ?? [])
      .filter((id) => id !== line?.service.ProdCode)
      .map((OfferingId) => ({ OfferingId, SubscriberId: line?.service.SubscriberId ?? '' }));
    return ok({ PrimaryPlans });
  },

  isUpgrade({ operator, body }) {
    // The order matters: first the present plan, then the wanted one.
    const [from, to] = [body.PrimaryOfferingId, body.OfferingId].map((id) =>
      operator.mobile.plans.find(({ OfferingId }) => OfferingId === id),
    );
    if (!from || !to) return refuse(404, 'No such plan');
    // Only a lower fee is a downgrade: from 100 to 80 gives DOWNGRADE, while an equal fee counts
    // as UPGRADE.
    return plain({ status: Number(to.PlanFee) < Number(from.PlanFee) ? 'DOWNGRADE' : 'UPGRADE' });
  },

  getQuasorTopupServices({ person, operator: { mobile }, body }) {
    const line = mobile.findLine(person, body.SubscriberId);
    const DeviceDetails = line?.terms.hasDeviceOffers
      ? mobile.devices.map(({ DeviceInfo }) => offerOf(DeviceInfo))
      : [];
    // An add-on without the isShared mark counts as one for a single line.
    const offers = (areShared: boolean) =>
      lineAddOns.filter(({ isShared = false }) => isShared === areShared).map(toAddOnOffer);
    const TopupDetails = line ? offers(false) : [];
    // Shared add-ons need both a line that belongs to a group and a request that names the group's
    // offering.
    const GroupDetails = line?.service.GroupId && body.GroupOfferingId ? offers(true) : [];
    // This service gives its code as text.
    return plain({
      Status: { Code: '200', Type: 'OK' },
      Response: { TopupDetails, GroupDetails, DeviceDetails },
    });
  },

  getDeviceSpecifications({ operator: { mobile }, body }) {
    // The devices do not differ by plan; a known plan gets the whole list and an unknown one an
    // empty list.
    const isPlan = mobile.plans.some(({ OfferingId }) => OfferingId === body.ServiceOfferingId);
    return plain({ RetrieveDeviceSpecification: isPlan ? mobile.devices : [] } satisfies DeviceSpecificationAnswer);
  },

  getDeviceStockAmount: ({ operator, query: { skuCode = '' } }) =>
    ok({ amount: String(operator.mobile.stock.amountOf(skuCode)) }),
};
