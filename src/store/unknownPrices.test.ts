import type { PlanFeeOption } from '@/services/types/broadbandSignUp';
import { getChangePlanProducts } from '@/store/accounts/plan/changePlan.requests';
import { getAddonDevices } from '@/store/addOns/getAddon.requests';
import { getOstraHomeProductAddon, getOstraHomeProductList } from '@/store/broadbandSignUp/catalogue.requests';
import { optionsOf } from '@/store/broadbandSignUp/homePlans';
import { getTvAppsProductCatalogAlaCarte } from '@/store/entertainment/catalogue.requests';
import { retrieveDeviceSpecification } from '@/store/mobileLines/device/deviceAddOn.requests';
import { setSelectPlanCopPlans } from '@/store/mobileLines/plan/postpaidCOP.requests';
import { getProductList } from '@/store/mobileSignUp/ostra.requests';
import type { AppThunk, RootState } from '@/store/store';
import { freshStore } from '@/testing/openScreen';
import { cardPrice, forSale } from '@/utils/products/addOns';

/** From now on the first amount of this name in an answer is missing, or comes as this. */
function lose(field: string, value: string | null = null) {
  const good = global.fetch;
  global.fetch = async (...request) => {
    const response = await good(...request);
    let isLost = false;
    const answer = JSON.stringify(await response.json(), (name, told) => {
      if (name !== field || isLost) return told;
      isLost = true;
      return value;
    });
    return new Response(answer, response);
  };
}

const offers = ['039', '129', '159'].map((fee) => ({ OfferingId: `PO6${fee}`, SubscriberId: 'S1' }));
const plansOnSale = ({ ostra }: RootState) => ostra.ostra.listOfProduct?.PromotionalProduct;
const phones = ({ accounts }: RootState) => accounts.deviceAddOn.list_of_device_spec;

test.each<[string, AppThunk<Promise<unknown>>, (state: RootState) => unknown[] | null | undefined]>([
  ['monthlyCommitment', getAddonDevices('SMARTDEVICE'), ({ addon }) => addon.getAddon.devices],
  [
    'ottPrice',
    getTvAppsProductCatalogAlaCarte({
      accountType: 'Broadband',
      accountId: 'aina.rahman@zelvo',
      planName: '',
    } as never),
    ({ tvApps }) => tvApps.tvAppList,
  ],
  ['planFee', getOstraHomeProductList(), ({ ostraHome }) => ostraHome.ostraHome.productList],
  [
    'price',
    getChangePlanProducts({ idType: 'New NRIC', productType: 'Home' }),
    ({ accounts }) => accounts.changePlan.products,
  ],
  ['MonthlyFee', getProductList(), plansOnSale],
  ['DevicePrice', getProductList(), plansOnSale],
  ['PlanFee', setSelectPlanCopPlans(offers), ({ accounts }) => accounts.postpaidCOP.selectPlanCOPPlans],
  ['price', retrieveDeviceSpecification({ ServiceOfferingId: 'PO6099' }), phones],
])('what has no %s is not offered (%#)', async (field, load, offered) => {
  const { store } = freshStore({ signedInAs: 'aina' });
  await store.dispatch(load);
  const all = offered(store.getState()) ?? [];
  lose(field);
  await store.dispatch(load);
  const left = offered(store.getState());
  expect(left).toHaveLength(all.length - 1);
  expect(all).toEqual(expect.arrayContaining(left ?? []));
});

test.each([
  ['UpfrontFee', getProductList(), plansOnSale],
  ['UpfrontFee', setSelectPlanCopPlans(offers), ({ accounts }: RootState) => accounts.postpaidCOP.selectPlanCOPPlans],
  ['upfront', retrieveDeviceSpecification({ ServiceOfferingId: 'PO6099' }), phones],
] as const)('no %s is none, but one that can not be read keeps from the sale (%#)', async (field, load, offered) => {
  const { store } = freshStore({ signedInAs: 'aina' });
  const count = async () => {
    await store.dispatch<Promise<unknown>>(load);
    return offered(store.getState())?.length ?? 0;
  };
  const all = await count();
  lose(field);
  expect(await count()).toBe(all);
  lose(field, 'on request');
  expect(await count()).toBe(all - 1);
});

test('a call plan without a monthly fee is offered', async () => {
  const { store } = freshStore({ signedInAs: 'aina' });
  const callPlan = { deviceOfferingGrp: 'IDD', deviceName: 'Voice IDD Per Call' };
  global.fetch = async () => Response.json({ response: [callPlan, { ...callPlan, monthlyRc: 'on request' }] });
  await store.dispatch(getOstraHomeProductAddon());
  expect(store.getState().ostraHome.ostraHome.iddProducts).toEqual([callPlan]);
});

test('a device without a contract is sold outright, and the free box needs no price', () => {
  const device = { contractTerm: null as never, devicePrice: 1299, monthlyCommitment: 0 };
  expect(forSale([device, { ...device, devicePrice: null as never }]).map(cardPrice)).toEqual([
    'RM1,299.00 (One Time Payment)',
  ]);
});

test('an option that does not tell its share costs what the plan alone does not', () => {
  const options = [{ price: 64 }, { price: '110', addonPrice: null }, { price: null }] as PlanFeeOption[];
  const planFee = JSON.stringify(options);
  expect(optionsOf({ planFee } as never).map(({ addonPrice }) => addonPrice)).toEqual([0, 46]);
});
