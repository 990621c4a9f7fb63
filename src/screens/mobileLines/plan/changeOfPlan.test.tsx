import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { navigate, openRoutes } from '@/routes/navigate';
import { planChangeLine } from '@/store/mobileLines/cart/managePlan';
import { updateCartWithPenaltyCharges } from '@/store/mobileLines/cart/planChangeLine';
import { addDeviceToPlanChange } from '@/store/mobileLines/device/addDevice.requests';
import { startChangeOfPlan } from '@/store/mobileLines/starts';
import { setValidityCheck } from '@/store/mobileLines/verdo';
import { store } from '@/store/store';
import { press } from '@/testing/controls';
import type { Network } from '@/testing/network';
import { openLine } from '@/testing/openLine';
import { openScreen } from '@/testing/openScreen';
import { pressBackKey } from '@/testing/payment';
import { reach, shownDialog } from '@/testing/shown';

const BANNER = '+ Buy device with this plan';

async function openPlans(prepare?: (gateway: Network) => void) {
  const { gateway } = await openLine('About', '0123456789', prepare);
  const { serviceObj, acctObj } = store.getState().accounts.accountDetails.currentService;
  if (serviceObj) await store.dispatch(startChangeOfPlan({ serviceObj, acctObj }));
  return gateway;
}

async function openReview(prepare?: (gateway: Network) => void) {
  const gateway = await openPlans(prepare);
  await press('zelvo Mobile 159');
  await press('CHANGE PLAN');
  await screen.findByText(BANNER);
  return gateway;
}

/** "Orbel Phone X2": RM 200 upfront and RM 899. */
async function addDevice() {
  await press(BANNER);
  const [device] = store.getState().accounts.deviceAddOn.list_of_device_spec;
  if (device) await store.dispatch(addDeviceToPlanChange(device));
  await screen.findByText('Remove');
}

async function submit() {
  fireEvent.press(screen.getByRole('checkbox'));
  await press('AGREE & SUBMIT');
}

test('the plans show three at a time, and the one chosen outlasts a cart that was not saved', async () => {
  const gateway = await openPlans();
  await press('RM129/mth');
  expect(screen.getAllByRole('radio')).toHaveLength(3);
  await press('Show More Plans');
  await press('Show More Plans');
  expect([screen.getAllByRole('radio').length, screen.queryByText('Show More Plans')]).toEqual([7, null]);

  gateway.plan(endpoints.updateTransactionRecordCOP, { status: 500 });
  await press('CHANGE PLAN');
  await press('Okay');
  expect(openRoutes().at(-1)).toBe('PostpaidChangePlan');
  await press('CHANGE PLAN');
  expect(await screen.findByText('RM 129.00')).toBeTruthy();
  const steps = gateway.requestsTo(endpoints.updateTransactionRecordCOP).map(({ body }) => body.LastStep);
  expect(steps).toEqual(['RP', 'CS', 'CS']);
});

test.each(['retrieveQuasorPersonalDetails', 'updateTransactionRecordCOP'] as const)(
  'no plan shows after a failed %s, and the dialog leads back',
  async (endpoint) => {
    await openPlans(({ plan }) => plan(endpoints[endpoint], { status: 500 }));
    await screen.findByText('TRY AGAIN', { hidden: true });
    expect(screen.queryByText('CHANGE PLAN', { hidden: true })).toBeNull();
    await press('Okay');
    await reach('About');
  },
);

test('an update that is forced while the list opens is not covered by its error', async () => {
  await openPlans(({ plan }) => plan(endpoints.updateTransactionRecordCOP, { status: 412 }));
  await screen.findByText('TRY AGAIN', { hidden: true });
  expect(shownDialog()).toBe('NEW_APP_VERSION_AVAILABLE');
});

test("a plan's details order that plan, and its request names the line and no device", async () => {
  const gateway = await openPlans();
  await press('zelvo Mobile 199');
  fireEvent.press(screen.getByLabelText('View Plan Details of zelvo Mobile 129'));
  expect(await screen.findAllByText('RM 149 (saving RM 240 yearly)')).toHaveLength(2);
  await press('CHANGE PLAN');
  await screen.findByText(BANNER);
  expect(screen.getByText('RM 0')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'AGREE & SUBMIT' })).toBeDisabled();
  await submit();

  expect(await screen.findByText('Order Submitted')).toBeTruthy();
  expect(screen.queryByText('Delivery Address')).toBeNull();
  expect(gateway.operator.webForms.filed).toMatchObject([
    { fields: { BillingAccountNumber: '4000400001', MSISDN: '0123456789', RodIMobilePostPlan: 'zelvo Mobile 129' } },
  ]);
  expect(gateway.requestsTo(endpoints.requestRelocation)[0]?.body.data).toContainEqual({ key: 'AddonDevice' });
  await press('BACK TO HOME');
  await reach('Home');
  expect(planChangeLine(store.getState())).toBeUndefined();
});

test('a device counts in whole ringgit, and stays until the operator has let it go', async () => {
  const gateway = await openReview();
  await addDevice();
  await act(async () => store.dispatch(updateCartWithPenaltyCharges(50.75)));
  expect(screen.getByText('RM 1149')).toBeTruthy();
  expect(store.getState().accounts.registerProfile.paymentDetails.grandTotal).toBe(1149);

  gateway.plan(endpoints.unlockDevice, { status: 500 });
  await press('Remove');
  // It is still to be paid for.
  await screen.findByText('Unable to proceed');
  await press('Okay');
  await press('Remove');
  expect(await screen.findByText('RM 50')).toBeTruthy();
  expect(screen.getByText(BANNER)).toBeTruthy();
  await act(async () => store.dispatch(setValidityCheck({ TotalDeviceBundle: 2 })));
  expect(screen.queryByText(BANNER)).toBeNull();
});

test.each([
  ['Back', 'PostpaidChangePlan'],
  ['back key', 'PostpaidChangePlan'],
  ['Home', 'Home'],
])('"%s" gives the device back', async (way, route) => {
  const { operator } = await openReview();
  const inStock = () => operator.mobile.stock.amountOf('SKU-DV2001');
  const before = inStock();
  await addDevice();
  expect(inStock()).toBe(before - 1);
  if (way === 'back key') await pressBackKey();
  else fireEvent.press(screen.getByLabelText(way));
  if (way === 'Home') await press('Back To Home');
  await reach(route);
  await waitFor(() => expect(inStock()).toBe(before));
});

test('the way back from the reference leads Home, past the review that would send the request again', async () => {
  await openReview();
  await submit();
  await screen.findByText('Order Submitted');
  await pressBackKey();
  expect([openRoutes(), planChangeLine(store.getState())]).toEqual([['Tab'], undefined]);
});

test('the fourth request of a day is not confirmed', async () => {
  await openReview(({ operator }) => {
    for (const _ of [1, 2, 3]) operator.webForms.file('aina', 'FREL - Change Plan to RodI Zelvo Mobile Plan', {});
  });
  await submit();
  await screen.findByText(/exceeded the number of change plan request/);
  expect(openRoutes().at(-1)).toBe('ReviewChangePlan');
  await press('Okay');
  await reach('Home');
});

test('without an order its pages send nothing and lead Home', async () => {
  const { gateway } = await openScreen('About', { signedInAs: 'aina' });
  const routes = [
    'PostpaidChangePlan',
    'ReviewChangePlan',
    'UpdateDeliveryAddress',
    'ConfirmationChangePlan',
    'VerdoReceiptContainer',
  ] as const;
  for (const route of routes) {
    await act(async () => navigate(route));
    await waitFor(() => expect(openRoutes()).toEqual(['Tab']));
  }
  expect(gateway.requestsTo(endpoints.retrieveQuasorPersonalDetails)).toEqual([]);
});
