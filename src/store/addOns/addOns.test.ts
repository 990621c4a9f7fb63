import { FREE_BOX } from '@/config/addOns/addonCategories';
import { endpoints } from '@/config/backEnd/endpoints';
import { navigate } from '@/routes/navigate';
import type { AddonOrderRequest, AppointmentChoice, InstallationSlotRequest } from '@/services/types/addOns';
import {
  getAddonEligibleProduct,
  reserveSmartDeviceStock,
  retrieveAddonAppointmentSlots,
} from '@/store/addOns/checkAddon.requests';
import { confirmedSlot, setSelectedAppointmentDateSlot, slotsOfDay } from '@/store/addOns/setAddon';
import { setDateFromCalender, submitOrder, submitOrderWithNewDeliveryAddress } from '@/store/addOns/setAddon.requests';
import { store } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { freshStore } from '@/testing/openScreen';

jest.mock('@/routes/navigate', () => ({ ...jest.requireActual('@/routes/navigate'), navigate: jest.fn() }));
jest.mock('@/store/ui/dialogBoxList');
beforeEach(() => jest.clearAllMocks());

const HOME = '1000100001';
const start = () => freshStore({ signedInAs: 'aina' }).gateway;

const orderFor = ({ operator }: ReturnType<typeof start>, more: Partial<AddonOrderRequest> = {}): AddonOrderRequest => {
  const account = operator.accounts.find(({ number }) => number === HOME);
  return {
    billingAccountNo: HOME,
    accountNo: account?.customer.number,
    addressId: account?.services[0]?.addressId,
    category: 'mesh',
    partnerId: 'MESH-M4',
    deviceName: 'Deco',
    contractTerm: '24',
    devicePrice: 240,
    purchasePrice: 216,
    monthlyCommitment: 10,
    leasingType: 'Instalment',
    totalQuantity: 1,
    defaultAddress: true,
    ...more,
  };
};

const askForSlots = (account: string) =>
  store.dispatch(retrieveAddonAppointmentSlots({ servicePointId: `SP${account}` } as InstallationSlotRequest));

/** Confirms the first slot of an installation at home, and gives what its order names besides. */
async function planInstallation(): Promise<Partial<AddonOrderRequest>> {
  await askForSlots(HOME);
  const { OrderId, GetAppointmentSlots } = store.getState().addon.checkAddon.appointmentSlot ?? {};
  const date = GetAppointmentSlots?.AppointmentSlot?.[0]?.SlotStart.slice(0, 10) ?? '';
  store.dispatch(setDateFromCalender(date));
  store.dispatch(setSelectedAppointmentDateSlot({ ...slotsOfDay(store.getState())?.[0], date } as AppointmentChoice));
  return {
    category: 'MESH WIFI 6',
    partnerId: 'MESH-X60',
    orderNumber: OrderId,
    frontendOrderId: 'other',
    serviceRegion: GetAppointmentSlots?.RNORegion,
    servicePointId: `SP${HOME}`,
    serviceId: 'aina@zelvo',
    selectedAddonAppointmentSlot: confirmedSlot(store.getState()),
  };
}

test.each([
  ['zpb', { eligibility: true, count: 1 }, [{ category: 'zpb', serviceId: 'S' }], 1, undefined],
  ['zpb', { eligibility: false, count: 2 }, [{ category: 'zpb' }], undefined, undefined],
  ['zpb', { eligibility: false }, [{ category: 'zpb' }], undefined, undefined],
  ['zpb', { eligibility: false, count: 0, errorMsg: 'Too new' }, [], undefined, 'Too new'],
  ['Mesh WiFi 6', { eligibility: false, count: 0 }, [{ category: 'Mesh WiFi 6', serviceId: 'S' }], 2, undefined],
])('the products of %s after the answer %j', async (category, response, queries, count, errorMsg) => {
  const gateway = start();
  gateway.plan(endpoints.getAddonEligible, { body: { response } });
  const devices = await store.dispatch(getAddonEligibleProduct({ category, billingAccountNo: HOME, serviceId: 'S' }));
  expect(gateway.requestsTo(endpoints.getAddonProducts).map(({ query }) => query)).toEqual(queries);
  expect(devices?.length).toBe(count);
  expect(store.getState().addon.checkAddon.errorMsg).toBe(errorMsg);
});

test.each([
  [FREE_BOX, 1],
  ['SMARTDEVICE', 0],
])('of the category %s without a price, %i is offered', async (category, count) => {
  const gateway = start();
  gateway.plan(endpoints.getAddonEligible, { body: { response: { eligibility: true, count: 1 } } });
  const response = [{ partnerId: 'BOX', devicePrice: null, monthlyCommitment: null }];
  gateway.plan(endpoints.getAddonProducts, { body: { response } });
  expect(await store.dispatch(getAddonEligibleProduct({ category, billingAccountNo: HOME }))).toHaveLength(count);
});

test.each([{ isCut: true }, { body: {} }, { status: 409 }])('a reservation fails aloud after %j', async (answer) => {
  start().plan(endpoints.reserveSmartDeviceStock, answer);
  const body = { itemLineID: HOME, category: 'SMARTDEVICE', deviceName: 'TV', itemSKU: 'TV-60' };
  expect(await store.dispatch(reserveSmartDeviceStock(body))).toBeUndefined();
  expect(dialogBoxList).toHaveBeenCalledWith('RESERVED_DEVICE_STOCK_ERROR');
});

test('a slot counts only while the answer that is held offers it', async () => {
  const gateway = start();
  await planInstallation();
  const held = () => [confirmedSlot(store.getState()), slotsOfDay(store.getState())].map(Boolean);
  await askForSlots('1000100002');
  expect(held()).toEqual([false, false]);
  await askForSlots(HOME);
  expect(held()).toEqual([true, true]);
  gateway.plan(endpoints.retrieveAddonAppointmentSlots, { body: {} });
  await askForSlots(HOME);
  expect(held()).toEqual([false, false]);
  expect(store.getState().addon.checkAddon.isLoadingAppointment).toBe(false);
});

test('an installation is booked first, and ordered once under the number of its slots', async () => {
  const gateway = start();
  const order = { arg: orderFor(gateway, await planInstallation()), willUsePoint: true, accId: 7 };
  gateway.plan(endpoints.createAddonAppointment, { body: { Status: { Code: 200, Type: 'NOK' } } });
  await store.dispatch(submitOrder(order));
  expect(dialogBoxList).toHaveBeenLastCalledWith('GENERIC_ERROR_DIALOG');

  await Promise.all([store.dispatch(submitOrder(order)), store.dispatch(submitOrder(order))]);
  expect(gateway.requestsTo(endpoints.submitMeshZpbOrder).map(({ body }) => body)).toMatchObject([
    { frontendOrderId: order.arg.orderNumber, serviceId: 'aina@zelvo', devicePrice: '240', purchasePrice: '216' },
  ]);
  expect(navigate).toHaveBeenCalledWith('AddOnOrderStatus', order);
  expect(store.getState().addon.setAddon.orderNo).toMatch(/^AO/);

  await store.dispatch(submitOrder({ arg: orderFor(gateway), willUsePoint: false }));
  expect(dialogBoxList).toHaveBeenLastCalledWith('DEVICE_PENDING_ORDER_ERROR');
  expect(navigate).toHaveBeenCalledTimes(1);
});

test('an order goes to a new address only once that has an id, and is done only by "SUCCESS"', async () => {
  const gateway = start();
  const arg1 = {
    addressType: 'Landed',
    unitNo: '5',
    streetName: 'Mawar',
    city: 'Ipoh',
    postcode: '30000',
    state: 'PERAK',
  };
  const submit = () =>
    store.dispatch(submitOrderWithNewDeliveryAddress({ arg1, arg2: orderFor(gateway), willUsePoint: false }));
  const sent = () => gateway.requestsTo(endpoints.submitMeshZpbOrder).map(({ body }) => body.addressId);

  gateway.plan(endpoints.submitMeshZpbAddress, { body: { response: {} } });
  await submit();
  expect(sent()).toEqual([]);
  gateway.plan(endpoints.submitMeshZpbOrder, { body: { response: { Status: 'PENDING', OrderNo: '1' } } });
  await submit();
  expect(store.getState().addon.setAddon).toMatchObject({ orderNo: '', orderError: 'submit nok' });
  expect(jest.mocked(dialogBoxList).mock.calls).toEqual([['GENERIC_ERROR_DIALOG'], ['GENERIC_ERROR_DIALOG']]);

  await submit();
  expect(sent().at(-1)).toBe([...gateway.operator.addOns.addresses.keys()].at(-1));
  expect(jest.mocked(navigate).mock.calls).toEqual([['AddOnOrderStatus', { willUsePoint: false }]]);
});
