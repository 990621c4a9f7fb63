import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { endpoints } from '@/config/backEnd/endpoints';
import { navigate, openRoutes } from '@/routes/navigate';
import { addTopTabs, allDevices, getModels, type StockedDevice } from '@/screens/mobileLines/devices/catalogue';
import { planChangeLine } from '@/store/mobileLines/cart/managePlan';
import { setCartCOP } from '@/store/mobileLines/cart/planChangeLine';
import { retrieveDeviceSpecification } from '@/store/mobileLines/device/deviceAddOn.requests';
import { setSelectedCopPlan } from '@/store/mobileLines/plan/postpaidCOP';
import { store } from '@/store/store';
import { chooseOn, confirmDevice, openCatalogue, WAIVED } from '@/testing/devices';
import { openAccount } from '@/testing/openAccount';
import { openScreen } from '@/testing/openScreen';

const X2 = 'Orbel Phone X2';
const route = () => openRoutes().at(-1);
const hasFailed = () => waitFor(() => expect(store.getState().app.dialog.isVisible).toBe(true));
const isDone = () => waitFor(() => expect(store.getState().app.activityModal.isVisible).toBe(false));

test('models are grouped brand by brand as they first appear, and one without a brand shows nowhere', () => {
  const devices = [
    ['Kilau', 'Max'],
    ['Orbel', 'X'],
    ['', 'Nameless'],
    ['Kilau', 'One'],
    ['Kilau', 'Max'],
  ].map(([brand, model]) => ({ DeviceInfo: { brand, model } }) as StockedDevice);
  const tabs = addTopTabs([allDevices], devices);
  expect(tabs.map(({ key }) => key)).toEqual(['all', 'kilau', 'orbel']);
  expect(getModels(tabs, devices).map(({ model, variants }) => [model, variants.length])).toEqual([
    ['Max', 2],
    ['One', 1],
    ['X', 1],
  ]);
});

test('colour, capacity and contract narrow each other down to one variant, with its price, stock and details', async () => {
  await openCatalogue();
  const card = chooseOn(X2);
  const option = (name: string) => card.getByRole('radio', { name });
  expect(option('128GB')).toBeDisabled();

  chooseOn(X2, 'Midnight', '256GB');
  expect(option('36 months')).toBeDisabled();
  chooseOn(X2, '128GB', '36 months');
  for (const text of ['In Stock', 'RM 699', 'RRP: RM 2499']) expect(card.getByText(text)).toBeTruthy();

  chooseOn(X2, 'Glacier');
  expect(card.getAllByText('Please choose one')).toHaveLength(2);
  expect(option('256GB')).toBeDisabled();
  chooseOn(X2, '128GB', '24 months');
  expect(card.getByText('No Stock')).toBeTruthy();
  expect(card.getByRole('button', { name: 'ADD DEVICE' })).toBeDisabled();

  fireEvent.press(chooseOn(X2, 'Midnight', '256GB').getByText('View Device Details'));
  expect(await screen.findByText('12GB RAM, 256GB storage')).toBeTruthy();
  fireEvent.press(screen.getByText('Back to Device Plans'));
  expect([route(), store.getState().accounts.deviceAddOn.detail_of_addOnDevices]).toEqual(['DeviceTab', null]);
});

test('the pop-up shows no waived upfront payment, and always opens unticked', async () => {
  await openCatalogue(WAIVED);
  const add = chooseOn(X2, 'Midnight', '128GB', '24 months').getByText('ADD DEVICE');
  fireEvent.press(add);
  expect(screen.getByText('Device RM 899')).toBeTruthy();
  expect(screen.queryByText(/Upfront/)).toBeNull();
  fireEvent.press(screen.getByRole('checkbox'));
  fireEvent.press(screen.getAllByLabelText('Close').at(-1) as never);
  fireEvent.press(add);
  expect(screen.getByRole('button', { name: 'YES, PROCEED' })).toBeDisabled();
});

test.each([
  ['getDeviceStockAmount', 0],
  ['lockDeviceSoftBundle', 0],
  ['updateQuasorTransactionRecordV2', 1],
] as const)('when %s fails, no checkout opens and no device stays locked', async (key, saves) => {
  const gateway = await openCatalogue();
  fireEvent.press(chooseOn(X2, 'Midnight', '256GB', '24 months').getByText('ADD DEVICE'));
  gateway.plan(endpoints[key], { status: 500 });
  confirmDevice();
  await hasFailed();
  await isDone();
  expect(gateway.requestsTo(endpoints.updateQuasorTransactionRecordV2)).toHaveLength(saves);
  expect([route(), gateway.operator.mobile.stock.amountOf('SKU-DV2003')]).toEqual(['DeviceTab', 3]);
});

test('a change of plan gets a device only when it is in stock, locked and saved', async () => {
  const { gateway } = await openAccount('AccountSummary', '4000400001');
  await screen.findAllByText('Buy Device');
  fireEvent.press(screen.getAllByText('Change Plan')[0] as never);
  await waitFor(() => expect(route()).toBe('PostpaidChangePlan'));
  const [plan] = store.getState().accounts.postpaidCOP.selectPlanCOPPlans;
  await act(async () => {
    store.dispatch(setSelectedCopPlan(plan));
    store.dispatch(setCartCOP());
    await store.dispatch(retrieveDeviceSpecification({ ServiceOfferingId: plan.OfferingId }));
    navigate('DeviceTab');
  });
  await screen.findByText(X2);
  const held = () => [
    planChangeLine(store.getState())?.deviceAddOn?.skucode,
    gateway.operator.mobile.stock.amountOf('SKU-DV2001'),
  ];
  async function addInVain(color: string) {
    fireEvent.press(chooseOn(X2, color, '128GB', '24 months').getByText('ADD DEVICE'));
    await hasFailed();
    await isDone();
    fireEvent.press(screen.getByText('Okay'));
    expect([route(), held()]).toEqual(['DeviceTab', [undefined, 6]]);
  }

  await addInVain('Glacier');
  gateway.plan(endpoints.updateTransactionRecordCOP, { status: 500 });
  await addInVain('Midnight');
  expect(screen.getByText('Device stock is\nsubject to availability')).toBeTruthy();
  fireEvent.press(chooseOn(X2).getByText('ADD DEVICE'));
  await waitFor(() => expect([route(), held()]).toEqual(['PostpaidChangePlan', ['SKU-DV2001', 5]]));
});

test.each(['DeviceTab', 'DeviceDetails', 'DeviceAddOnRegistration'] as const)(
  '%s without an order leads Home',
  async (name) => {
    const { gateway } = await openScreen(name, { signedInAs: 'aina' });
    await waitFor(() => expect(openRoutes()).toEqual(['Tab']));
    expect(gateway.requestsTo(endpoints.retrieveQuasorPersonalDetails)).toEqual([]);
  },
);
