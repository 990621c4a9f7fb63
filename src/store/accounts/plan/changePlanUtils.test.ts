import type { CustomerInfoEntry } from '@/services/api/campaignApi';
import type { ChangePlanProduct, PlanRecord } from '@/services/types/changePlan';
import type { ServiceSelection } from '@/store/accounts/accountInfoUtils';
import {
  isOrderable,
  monthlyPrice,
  offeredPlan,
  plansIn,
  toLead,
  toOffer,
  toOrder,
} from '@/store/accounts/plan/changePlanUtils';

const texts = { displayName: 'Fast', banner: '', orderableMivra: 'Y' } as const;

const plan = (id: string, more: Partial<ChangePlanProduct> = {}) =>
  ({ id, name: `Home ${id}`, group: 'Home', price: 99, planDetailsApp: [texts], ...more }) as ChangePlanProduct;

const ids = (plans: { id: string }[]) => plans.map(({ id }) => id).join(' ');

test('offers what is for sale, gigabits first and the fastest of the rest next', () => {
  const records: PlanRecord[] = [
    ...[30, 1, 500, 2, 100].map((speed) => plan(String(speed), { speed, group: speed < 100 ? 'Edge' : 'Middle' })),
    ...['n/a', '', null, undefined].map((id) => ({ ...plan('0', { speed: 900 }), id })),
    { ...plan('old'), planDetailsApp: undefined },
    { ...plan('bare'), planDetailsApp: [] },
  ];
  const { product, group } = toOffer(records);
  expect(ids(product)).toBe('2 1 500 100 30');
  expect(group).toEqual(['Edge', 'Middle']);
});

test('shows the recommended plans of a category first and keeps the order otherwise', () => {
  const plans = ['1', '2', '3', '4'].map((id) => plan(id, Number(id) % 2 ? {} : { isRecommendedBySorvane: true }));
  expect(ids(plansIn('Home', [...plans, plan('5', { group: 'TV', isRecommendedBySorvane: true })]))).toBe('2 4 1 3');
  expect(ids(plans)).toBe('1 2 3 4');
});

test.each([
  [true, 'Y', true, true],
  [true, 'Y', false, false],
  [true, 'N', true, false],
  [false, 'Y', true, false],
] as const)(
  'recommended %s, orderable %s, without a visit %s: the app orders it %s',
  (isRecommended, mark, isNoTruckRoll, isOrdered) => {
    const texted = plan('1', {
      isRecommendedBySorvane: isRecommended,
      planDetailsApp: [{ ...texts, orderableMivra: mark }],
    });
    expect(isOrderable(texted, isNoTruckRoll)).toBe(isOrdered);
  },
);

test.each([
  ['RM159', '500Mbps', 'offered'],
  ['RM15', '500Mbps', undefined],
  ['RM159', '800Mbps', undefined],
])('an offer of %s for %s means the plan "%s"', (planPrice, planSpeedCategory, id) => {
  const plans = [plan('first'), plan('offered', { productNameDisplay: 'Home 500Mbps RM159.00' })];
  expect(offeredPlan(plans, { planPrice, planSpeedCategory })?.id).toBe(id);
});

test.each([
  [99, 'RM99.00/mth'],
  [129.5, 'RM129.50/mth'],
])('a price of %s reads %s', (price, text) => expect(monthlyPrice(plan('1', { price }))).toBe(text));

const voice = { ProductName: 'Voice', SerialNumber: '0377280014' };
const internet = { ProductName: 'Internet', SerialNumber: 'aina@zelvo' };

const serviceWith = (...Products: { ProductName: string; SerialNumber: string }[]) =>
  ({
    serviceObj: { ProdPromName: 'Home 300', UnitLot: 'B-1', City: 'Ipoh', Products },
    acctObj: { phone: '0123', email: 'aina@example.com' },
  }) as unknown as ServiceSelection;

test('an order names the customer as the back end knows them', () => {
  const customer = {
    encryptedBillingAccountNo: 'a+/=',
    customerAccountNo: '20',
    deliveryAddress: { addressId: 'AD' },
    contactId: 'C',
    name: 'Aina',
    contactNo: '012',
  } as CustomerInfoEntry;
  expect(toOrder(serviceWith(voice, internet), plan('1'), customer)).toEqual({
    serviceId: '0377280014',
    newPlanId: '1',
    newPlanName: 'Home 1',
    encryptedBillingAccountNo: 'a+/=',
    accountId: '20',
    addressId: 'AD',
    contactId: 'C',
    customerName: 'Aina',
    mobileNumber: '012',
  });
});

test.each([
  ['aina@zelvo', [voice, internet]],
  ['0377280014', [voice]],
  ['', []],
])('a request knows the service as "%s"', (serviceIdentifier, products) => {
  const profile = { name: 'Aina', idType: 'New NRIC', idValue: '900101-14-5678' };
  const wishes = { salutation: 'Ms.', secondaryMobileNumber: '', preferredContactTime: 'PM' } as const;
  expect(toLead(serviceWith(...products), plan('1'), profile, wishes)).toMatchObject({
    ...wishes,
    serviceIdentifier,
    Name: 'Aina',
    idValue: '900101-14-5678',
    mobileNumber: '0123',
    unitNumber: 'B-1',
    level: '',
    city: 'Ipoh',
    productFrom: 'Home 300',
    productTo: '1',
    maxFrelPerDay: 3,
  });
});
