import { withoutNulls } from '@/services/answers';
import type { CustomerInfoEntry } from '@/services/api/campaignApi';
import type { ChangePlanLead, ChangePlanProduct, PlanOrder, PlanRecord } from '@/services/types/changePlan';
import type { ServiceSelection } from '@/store/accounts/accountInfoUtils';
import type { UserProfile } from '@/store/identity/profile';
import { amountOf, toPriceFormat } from '@/utils/price';

const isForSale = (plan: PlanRecord): plan is ChangePlanProduct =>
  Boolean(plan.id) && plan.id !== 'n/a' && Boolean(plan.planDetailsApp?.length) && amountOf(plan.price) !== undefined;

const megabits = ({ speed }: ChangePlanProduct) => (speed === 1 || speed === 2 ? speed * 1_000_000 : speed);

/** A plan that its texts do not name has the name of its record. */
function named(plan: ChangePlanProduct): ChangePlanProduct {
  const [texts, ...others] = plan.planDetailsApp;
  return {
    ...plan,
    planDetailsApp: [{ ...texts, displayName: texts.displayName || plan.name }, ...others],
    // An empty text stands for an empty list.
    planBundles: plan.planBundles || undefined,
  };
}

/** The plans for sale with their categories, the fastest first. */
export function toOffer(records: PlanRecord[]) {
  const product = withoutNulls(records)
    .filter(isForSale)
    .map(named)
    .sort((one, other) => megabits(other) - megabits(one));
  return { product, group: [...new Set(product.map(({ group }) => group))] };
}

const rank = ({ isRecommendedBySorvane }: ChangePlanProduct) => (isRecommendedBySorvane ? 0 : 1);

/** The plans of a category, those that the operator recommends first. */
export const plansIn = (category: string | undefined, plans: ChangePlanProduct[]) =>
  plans.filter(({ group }) => group === category).sort((one, other) => rank(one) - rank(other));

export const monthlyPrice = ({ price }: ChangePlanProduct) => `RM${toPriceFormat(amountOf(price))}/mth`;

/** Whether the app may order a plan. For all others the staff call the customer. */
export const isOrderable = ({ isRecommendedBySorvane, planDetailsApp }: ChangePlanProduct, isNoTruckRoll: boolean) =>
  isRecommendedBySorvane && planDetailsApp[0].orderableMivra === 'Y' && isNoTruckRoll;

/** What a campaign says of the plan that it offers, as "RM159" and "500Mbps". */
export interface PlanOffer {
  planPrice?: string;
  planSpeedCategory?: string;
}

export const isOffer = ({ planPrice, planSpeedCategory }: PlanOffer) => Boolean(planPrice && planSpeedCategory);

/** A price is not found in a higher one that begins with it. */
const has = (name: string, text: string) =>
  name
    .split(text)
    .slice(1)
    .some((rest) => !/^\d/.test(rest));

/** The plan whose name has the price and the speed of an offer. */
export const offeredPlan = (plans: ChangePlanProduct[], { planPrice = '', planSpeedCategory = '' }: PlanOffer) =>
  plans.find(({ productNameDisplay: name = '' }) => has(name, planPrice) && has(name, planSpeedCategory));

/** The login or number by which orders know a service. */
export const serviceIdOf = ({ serviceObj }: ServiceSelection) => serviceObj.Products?.[0]?.SerialNumber ?? '';

/** What orders a plan. */
export const toOrder = (
  selection: ServiceSelection,
  { id, name }: ChangePlanProduct,
  customer: CustomerInfoEntry,
): PlanOrder => ({
  serviceId: serviceIdOf(selection),
  newPlanId: id,
  newPlanName: name,
  encryptedBillingAccountNo: customer.encryptedBillingAccountNo,
  accountId: customer.customerAccountNo,
  addressId: customer.deliveryAddress.addressId,
  contactId: customer.contactId,
  customerName: customer.name,
  mobileNumber: customer.contactNo,
});

export type ContactTime = ChangePlanLead['preferredContactTime'];

/** What the customer says on the way to a request. */
export interface Wishes {
  salutation: string;
  secondaryMobileNumber: string;
  preferredContactTime: ContactTime;
}

/** What asks the staff for another plan. */
export function toLead(
  { serviceObj: service, acctObj }: ServiceSelection,
  { id }: Pick<ChangePlanProduct, 'id'>,
  { name, idType, idValue }: Pick<UserProfile, 'name' | 'idType' | 'idValue'>,
  { salutation, secondaryMobileNumber, preferredContactTime }: Wishes,
): ChangePlanLead {
  const serialOf = (product: string) =>
    service.Products?.find(({ ProductName }) => ProductName === product)?.SerialNumber;
  return {
    code: 'CMP',
    frolCategory: 'Change My Plan',
    frelTeam: 'Residential',
    Name: name ?? '',
    salutation,
    idType: idType ?? '',
    idValue: idValue ?? '',
    mobileNumber: acctObj.phone ?? '',
    secondaryMobileNumber,
    preferredContactTime,
    email: acctObj.email ?? '',
    product: '',
    unitNumber: service.UnitLot || '',
    level: service.FloorNo || '',
    complex: '',
    streetType: service.StreetType || '',
    streetName: service.StreetName || '',
    sectionName: service.Section || '',
    postcode: service.Postcode || '',
    city: service.City || '',
    state: service.State || '',
    maxFrelPerDay: 3,
    source: 'VIREVOR-ODA',
    salary: '',
    productFrom: service.ProdPromName ?? '',
    productTo: id,
    serviceIdentifier: serialOf('Internet') || serialOf('Voice') || '',
  };
}
