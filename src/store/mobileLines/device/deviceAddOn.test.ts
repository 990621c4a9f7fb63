import { waitFor } from '@testing-library/react-native';
import type { DeviceSpecification, OfferedPlan } from '@/services/types/mobileLines';
import { setCurrentService } from '@/store/accounts/accountDetails.requests';
import { planChangeLine } from '@/store/mobileLines/cart/managePlan';
import { setCartCOP, updateCartWithDevice, updateCartWithoutDevice } from '@/store/mobileLines/cart/planChangeLine';
import { setCurrentDevice } from '@/store/mobileLines/device/deviceAddOn';
import {
  checkDeviceUpfrontWaiver,
  getPenaltyFee,
  getPopUpParam,
  queryDeviceStockAmount,
  removeDeviceSoftBundle,
  setCart,
} from '@/store/mobileLines/device/deviceAddOn.requests';
import { setCurrentPlanAndServiceID, setSelectedCopPlan } from '@/store/mobileLines/plan/postpaidCOP';
import { store } from '@/store/store';
import { chooseAccount } from '@/testing/openAccount';
import { freshStore } from '@/testing/openScreen';
import { dialog, shownDialog } from '@/testing/shown';

const { dispatch } = store;

async function chooseLine(account: string, line: string) {
  await chooseAccount(account);
  const acctObj = store.getState().accounts.details.current_account;
  const serviceObj = acctObj.ListOfServices?.find(({ ServiceID }) => ServiceID === line);
  if (serviceObj) setCurrentService({ serviceObj, acctObj });
  dispatch(setCurrentPlanAndServiceID(undefined, undefined, line));
}

test.each([
  ['0123456789', 200],
  ['0126655447', undefined],
])('the line %s pays %s upfront, in either cart', async (line, upfront) => {
  const { mobile } = freshStore({ signedInAs: 'aina' }).gateway.operator;
  const device = mobile.devices[0] as DeviceSpecification;
  await chooseLine('4000400001', line);
  dispatch(setCurrentDevice(device));
  dispatch(checkDeviceUpfrontWaiver());
  dispatch(setCart());
  dispatch(setCart());
  expect(dispatch(getPopUpParam())?.upfront).toBe(upfront);
  expect(store.getState().accounts.deviceAddOn.cart).toMatchObject([
    { serviceID: line, planDevicePrice: 899, planUpfrontPayment: upfront ?? 0 },
  ]);

  dispatch(setSelectedCopPlan(mobile.plans[1] as OfferedPlan));
  dispatch(setCartCOP());
  dispatch(updateCartWithDevice(device.DeviceInfo));
  expect(Number(planChangeLine(store.getState())?.deviceAddOn?.deviceUpfrontPayment)).toBe(upfront ?? 0);
  dispatch(updateCartWithoutDevice());
  expect(planChangeLine(store.getState())).not.toHaveProperty('deviceAddOn');
});

test('a device without stock is a no', async () => {
  freshStore({ signedInAs: 'aina' });
  expect(await dispatch(queryDeviceStockAmount({ skuCode: 'SKU-DV2003' }))).toMatchObject({
    response: { amount: '3' },
  });
  expect(await dispatch(queryDeviceStockAmount({ skuCode: 'SKU-DV2004' }))).toBe(false);
});

test("a device's penalty is charged to its own line's change of plan alone, and the device can be given up", async () => {
  const { mobile } = freshStore({ signedInAs: 'aina' }).gateway.operator;
  const penaltyInCart = () => {
    dispatch(setSelectedCopPlan(mobile.plans[1] as OfferedPlan));
    dispatch(setCartCOP());
    return planChangeLine(store.getState())?.penaltyCharges;
  };
  await chooseLine('4000400002', '0198877665');
  const delOfferings = { offeringId: 'DV2001', offeringInstId: 'DV2001-1', expireDate: '' };
  expect(await dispatch(getPenaltyFee({ subscriberId: 'SUB0198877665', delOfferings }))).toBe(25_000);
  expect(penaltyInCart()).toBe(250);
  await chooseLine('4000400001', '0123456789');
  expect(penaltyInCart()).toBe(0);

  await chooseLine('4000400002', '0198877665');
  const line = { SubscriberId: 'SUB0198877665', MSISDN: '0198877665' };
  await dispatch(removeDeviceSoftBundle({ ...line, OfferingId: 'DV2001', OfferingInstId: 'DV2001-1' }));
  expect(shownDialog()).toBe('VERDO_DEVICE_REMOVE_SUCCESS');
  const details = () => store.getState().accounts.accountDetails;
  expect(details().currentService.serviceObj.SubscribedDeviceAddOn).toEqual([]);
  dialog().onButtonPress?.();
  await waitFor(() => expect(details().list_of_services).not.toEqual([]));
  expect(details().currentService.serviceObj.SubscribedDeviceAddOn ?? []).toEqual([]);
});
