import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { navigate, openRoutes, resetStack } from '@/routes/navigate';
import { resetSignUp } from '@/store/broadbandSignUp/beginSignUp';
import { loadExtras, switchDevice } from '@/store/broadbandSignUp/extras';
import { ostraHomeCreateOrder } from '@/store/broadbandSignUp/order.requests';
import { homeSignUpOf } from '@/store/broadbandSignUp/ostraHome';
import { setSelectedSmartMapAddress } from '@/store/broadbandSignUp/places/smartMap';
import { store } from '@/store/store';
import { consentToAll, press, pressLabel } from '@/testing/controls';
import { listenToEvents } from '@/testing/events';
import { chooseHomePlan, fillInApplicant, homePlans } from '@/testing/homeSignUp';
import { comeToRest, openScreen } from '@/testing/openScreen';
import { reach } from '@/testing/shown';

async function openExtras(plan: string, signedInAs = 'aina') {
  const { gateway } = await openScreen('About', { signedInAs });
  await chooseHomePlan(plan);
  fillInApplicant();
  for (const step of ['J1', 'J3'] as const) await store.dispatch(ostraHomeCreateOrder(step));
  await act(async () => navigate('zelvoHomeAddOn'));
  return gateway;
}

test('what is ticked and picked goes into the total and the order', async () => {
  const gateway = await openExtras(homePlans.withOptions);
  await waitFor(() => expect(homeSignUpOf(store.getState()).smartDeviceProducts?.[0]?.stockAvailable).toBeDefined());
  await pressLabel('Smart Device');
  await screen.findByText('RM 178');

  await pressLabel('Change, Smart Device');
  await press('LOW STOCK');
  await press('OUT OF STOCK');
  await screen.findByText('B-11-02, LEVEL 11, Residensi Sastria');
  fireEvent.changeText(screen.getByLabelText('Alternate Contact Number'), '60198887766');
  const events = listenToEvents();
  await press('CONFIRM');
  expect(events()).toEqual(['User tap Confirm on smart device list  [Orbel Tab 11]']);
  await pressLabel('International Call Plan');
  await screen.findByText('RM 191');
  await pressLabel('International Call Plan');
  await screen.findByText('RM 171');

  await press('NEXT');
  await waitFor(() => expect(openRoutes().at(-1)).toBe('zelvoHomeReviewOrder'));
  expect(gateway.requestsTo(endpoints.ostraHomeCreateOrder).at(-1)?.body.Data.Addons).toEqual({
    VoicePlan: { NationalPlan: {}, InternationalPlan: {} },
    Devices: {
      SmartDevices: [expect.objectContaining({ DeviceId: 'HOME-TAB-11', MonthlyRc: 42 })],
      DeliveryDetails: { IsSameAsInstallationAddress: true, AlternateContactNumber: '60198887766' },
    },
    EntertainmentPlan: null,
  });
});

test('a TV pack is chosen by a tap alone, and stands with its price wherever the order does', async () => {
  const gateway = await openExtras(homePlans.withOptions);
  const box = () => screen.findByRole('checkbox', { name: 'zelvo TV Pack' });
  await pressLabel('Choose Plan, zelvo TV Pack');
  await screen.findByText('RM 46/mth');
  await press('CONFIRM');
  expect(await box()).not.toBeChecked();

  await pressLabel('Choose Plan, zelvo TV Pack');
  await press('Olzen Plus Pack');
  await press('CONFIRM');
  await screen.findByText('RM 175');
  fireEvent.press(await box());
  await waitFor(() => expect(screen.getAllByText('RM 129')).toHaveLength(2));
  fireEvent.press(await box());
  await screen.findByText('RM 45/mth');

  await press('NEXT');
  await reach('zelvoHomeReviewOrder');
  for (const text of ['Kalumo Plus Pack', 'RM 45', 'RM 174']) expect(screen.getByText(text)).toBeTruthy();
  await consentToAll();
  await press('Submit');
  await reach('zelvoHomeOrderSubmitted');
  for (const text of ['Kalumo Plus Pack', 'RM 45', 'RM 174']) expect(screen.getByText(text)).toBeTruthy();
  expect(gateway.requestsTo(endpoints.ostraHomeCreateOrder).at(-1)?.body.Data).toMatchObject({
    Addons: { EntertainmentPlan: { ProductID: 'PACK-KALUMO', ProductName: 'Kalumo Plus Pack', Price: 45 } },
    MonthlyTotal: 129,
  });
});

test('the TV pack of a plan stays free, also when the draft is taken up again', async () => {
  const gateway = await openExtras(homePlans.withTvPacks, 'ravi');
  // A draft without a place on the map is not offered again.
  store.dispatch(setSelectedSmartMapAddress({ FormattedAddress: 'Jalan Kenanga', Street: 'Jalan Kenanga' }));
  const showsFreePack = async () => {
    await screen.findByText('Kalumo Plus Pack');
    expect(screen.queryByRole('checkbox', { name: 'zelvo TV Pack' })).toBeNull();
    expect(screen.getAllByText('RM 159')).toHaveLength(2);
  };
  await showsFreePack();
  await pressLabel('Change, zelvo TV Pack');
  await screen.findByText('Olzen Plus Pack');
  expect(screen.queryByText(/mth/)).toBeNull();
  await press('CONFIRM');
  await press('NEXT');
  await reach('zelvoHomeReviewOrder');

  store.dispatch(resetSignUp());
  await act(async () => resetStack('zelvoHomeCustomerProfile'));
  await comeToRest(gateway);
  for (const text of ['NEXT', 'Continue', 'NEXT']) await press(text);
  await reach('zelvoHomeAddOn');
  await showsFreePack();
  await press('NEXT');
  await reach('zelvoHomeReviewOrder');
  expect(gateway.requestsTo(endpoints.ostraHomeCreateOrder).at(-1)?.body.Data.Addons.EntertainmentPlan).toMatchObject({
    ProductID: 'PACK-KALUMO',
    Price: '0',
  });
});

test('a device that was ticked before its stock was known leaves the order when it is sold out', async () => {
  const gateway = await openExtras(homePlans.withOptions);
  await screen.findByText('Smart Device');
  const release = gateway.hold(endpoints.checkSmartDeviceStock);
  await act(async () => {
    await store.dispatch(loadExtras());
    store.dispatch(switchDevice(true));
    expect(homeSignUpOf(store.getState()).draftInfo?.planMonthlyTotalPrice).toBe(129 + 119);
  });
  release();
  await screen.findByText('Choose Device');
  expect(homeSignUpOf(store.getState()).draftInfo?.planMonthlyTotalPrice).toBe(129);
});

test.each([
  [homePlans.plain, 'marco', 'zelvo TV Pack'],
  ['30Mbps-CONS-HSBB-89', 'aina', 'zelvo TV Pack'],
  ['1Gbps-CONS-HSBB', 'aina', 'zelvo TV Pack'],
  ['2Gbps-CONS-HSBB', 'aina', 'Thank you for your interest'],
])('%s offers %s no device', async (plan, person, shown) => {
  await openExtras(plan, person);
  await screen.findByText(shown);
  expect(screen.queryByText('Smart Device')).toBeNull();
  expect(store.getState().app.dialog.isVisible).toBe(false);
});
