import dayjs from 'dayjs';
import { environment } from '@/config/backEnd/api';
import { endpoints } from '@/config/backEnd/endpoints';
import { setSelectedPlan } from '@/store/mobileSignUp/ostra';
import { checkStockAvailability, getProductList, validateCustomer } from '@/store/mobileSignUp/ostra.requests';
import { updateReferral } from '@/store/mobileSignUp/registerProfile';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';
import { userDataEmptied } from '@/store/userData';
import { freshStore } from '@/testing/openScreen';
import { dialog, shownDialog } from '@/testing/shown';
import { addNewNumber, choosePlan, signUpPlans } from '@/testing/signUp';

test('a guest gets the catalogue without what the app does not sell, and keeps it through a failed load', async () => {
  const { store, gateway } = freshStore();
  await store.dispatch(getProductList());
  gateway.plan(endpoints.getQuasorProductList, { body: { response: {} } });
  await store.dispatch(getProductList());
  const { listOfProduct, hasError } = store.getState().ostra.ostra;
  expect(listOfProduct?.PlanList.map(({ title }) => title)).toEqual(['Ultimate Plan']);
  expect(JSON.stringify(listOfProduct)).not.toContain('5G_OSTRAMOBILESME');
  expect([listOfProduct?.PromotionalProduct.length, hasError, shownDialog()]).toEqual([
    8,
    true,
    'GENERIC_ERROR_DIALOG',
  ]);
});

test.each([
  [undefined, 'DEVICE_NO_STOCK'],
  [{ body: { response: { amount: '' } } }, undefined],
  [{ body: {} }, 'DEVICE_NO_STOCK'],
  [{ status: 500 }, 'GENERIC_ERROR_DIALOG'],
])('the stock of a phone that has run out, answered with %j, opens %s', async (answer, dialog) => {
  const { store, gateway } = freshStore({ signedInAs: 'aina' });
  await choosePlan(signUpPlans.outOfStock);
  if (answer) gateway.plan(endpoints.checkQuasorStockAvailability, answer);
  const isInStock = await store.dispatch(checkStockAvailability({ isFromPicker: false, planCode: 'SKU-DV2001' }));
  expect([isInStock, store.getState().ostra.ostra.hasStockError, shownDialog()]).toEqual([!dialog, !!dialog, dialog]);
});

test.each([
  [{ Status: 'MAXLIMIT', AccountType: 'STAFF' }, 'OSTRA_ID_LIMIT'],
  [{ Status: 'SUSPENDED' }, 'OSTRA_ID_HAVE_OUTSTANDING'],
  [{ Status: 'BLOCK' }, 'OSTRA_ID_BLOCKED'],
  [{ Status: 'OK', AccountType: 'STAFF' }, 'OSTRA_ORBEL_STAFF_INVALID'],
  [null, 'GENERIC_ERROR_DIALOG'],
])('a customer check that says %j opens %s, and keeps the last good one', async (Response, dialog) => {
  const { store, gateway } = freshStore({ signedInAs: 'aina' });
  expect(await store.dispatch(validateCustomer())).toBe(true);
  gateway.plan(endpoints.validateQuasorOstraCustomer, { body: { Response } });
  expect(await store.dispatch(validateCustomer())).toBe(false);
  const { hasCustomerValidationError, ostraCustomerInfo } = store.getState().ostra.ostra;
  expect([shownDialog(), hasCustomerValidationError, ostraCustomerInfo?.TotalAvailableLines]).toEqual([
    dialog,
    true,
    5,
  ]);
});

const born = (years: number, days = 0) =>
  `${dayjs().subtract(years, 'year').add(days, 'day').format('YYMMDD')}-14-5678`;

test.each([
  ['New NRIC', born(18, 1), 'OSTRA_GUEST_AGE_LIMIT'],
  ['New NRIC', born(18), undefined],
  ['New NRIC', '390101-14-5678', undefined],
  ['Passport', born(5), undefined],
])('the holder of the %s %s is told %s', async (idType, idValue, dialog) => {
  const { store, gateway } = freshStore({ signedInAs: 'aina', saved: { profile: { idType, idValue } } });
  gateway.plan(endpoints.validateQuasorOstraCustomer, { body: { Response: { Status: 'OK' } } });
  await store.dispatch(validateCustomer());
  expect(shownDialog()).toBe(dialog);
});

test('a customer without an ID is asked for one', async () => {
  const { store } = freshStore({ signedInAs: 'nora' });
  await store.dispatch(validateCustomer());
  expect(shownDialog()).toBe('OSTRA_UPDATE_IC');
  const browse = jest.spyOn(inAppBrowserService, 'openWithAuth').mockResolvedValue();
  dialog().onButtonPress?.();
  expect(browse).toHaveBeenCalledWith(expect.stringContaining(environment.dashboardUrl), expect.anything());
});

test('the choice of a plan passes a sign-in, and nothing of the last order does', async () => {
  const { store } = freshStore({ signedInAs: 'aina' });
  await choosePlan(signUpPlans.device);
  await addNewNumber();
  store.dispatch(setSelectedPlan('P1'));
  store.dispatch(updateReferral({ referralNumberCaptured: 'FRIEND', fromDynamicLinkFlag: false }));
  store.dispatch(userDataEmptied('signIn'));
  expect(store.getState().ostra).toMatchObject({
    ostra: { planType: 'Device Plan', selectedPlanName: 'P1', ostraCustomerInfo: null },
    managePlan: { selectedPlantoBuy: signUpPlans.device, selectedDevicePlan: 'SKU-DV2001', cart: [] },
    registerProfile: { referralCode: 'FRIEND' },
  });
  store.dispatch(userDataEmptied('signOut'));
  expect(store.getState().ostra.registerProfile.referralCode).toBe('');
});
