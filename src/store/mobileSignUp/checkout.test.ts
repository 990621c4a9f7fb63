/*
 * Takes customers through the mobile sign-up's checkout on the app's own store, against a
 * simulated back end whose operator keeps orders, payments and stock. open() signs a person in,
 * chooses a plan, fills a cart and starts the wizard; saveProfile() and fill() carry on to the
 * point where "SUBMIT" is next. The tests then submit, pay, fail or retry, and check the wizard's
 * position, the dialog shown and what has reached the operator. The store is shared, so each test
 * begins with open() or fill(), which call freshStore().
 */
import { waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { endpoints } from '@/config/backEnd/endpoints';
import { signUpAmounts } from '@/store/mobileSignUp/amounts';
import { addSwitchToZelvoLine } from '@/store/mobileSignUp/cart';
import { getCOPReturnPlans, getExistingPlans } from '@/store/mobileSignUp/changeOfPlan.requests';
import { linesAdded, signUpLines } from '@/store/mobileSignUp/managePlan';
import { verifyPlanChange } from '@/store/mobileSignUp/numbers.requests';
import {
  requestProceedToPayment,
  requestTryAgainCreatedetailsOstra,
  reserveNumber,
  submitOrder,
} from '@/store/mobileSignUp/order.requests';
import { validateCustomerSuccess } from '@/store/mobileSignUp/ostra';
import { validateCustomer } from '@/store/mobileSignUp/ostra.requests';
import { retrieveTransactionRecord, updateTransactionRecordOstra } from '@/store/mobileSignUp/record.requests';
import {
  resetRegisterDataOstra,
  setPaymentGrandTotal,
  setTempDeliveryAddress,
  updateDeliveryMethodOstra,
  updateReferral,
  updateRegisterData,
} from '@/store/mobileSignUp/registerProfile';
import {
  getBranchList,
  getQuasorBranchDetails,
  initRegisterData,
  retrieveQuasorDeliveryInfo,
} from '@/store/mobileSignUp/registerProfile.requests';
import { submitSummary } from '@/store/mobileSignUp/wizard.requests';
import { store } from '@/store/store';
import type { Network } from '@/testing/network';
import { freshStore } from '@/testing/openScreen';
import { endPayment } from '@/testing/payment';
import { shownDialog } from '@/testing/shown';
import { addNewNumber, agree, choosePlan, freeNumbers, signUpPlans, verifyLine } from '@/testing/signUp';

const { dispatch } = store;
/**
 * A function, since a dispatch may replace the state: a result kept from an earlier call would
 * still show the old position.
 */
const checkout = () => store.getState().ostra.registerProfile;
const save = (step: 'RP' | 'DEL' | 'FO') => dispatch(updateTransactionRecordOstra({ status: 1, step }));
/**
 * Bodies in the order they were sent, failed attempts included, so a test can take them by
 * position or count them.
 */
const saved = (gateway: Network) => gateway.requestsTo(endpoints.updateQuasorTransactionRecord).map(({ body }) => body);
const tracked = (gateway: Network) => gateway.operator.activities.mobileOrders.at(-1);

const address = {
  ...{ billAddr1: '3 Jalan Merdeka', billAddr2: 'Taman Mutiara', billCity: 'Victoria', billPostcode: '87000' },
  ...{ billState: 'WILAYAH PERSEKUTUAN LABUAN', billCountry: 'Malaysia' },
};

/**
 * Each way runs after the plan is chosen and before agree(). The keys double as the names in the
 * test tables.
 */
const carts = {
  async twoNumbers() {
    await addNewNumber();
    await addNewNumber(freeNumbers[1]);
  },
  oneNumber: () => addNewNumber(),
  async switchIn() {
    dispatch(addSwitchToZelvoLine({ numberOfLineToSwitch: 2 }));
    await verifyLine(0, '0167700231');
    await verifyLine(1, '0167700236');
  },
  // The order matters: the current plan is picked out of the existing lines when the offerings
  // arrive, and only then does the empty cart get its line, whose id verifyPlanChange has to name.
  async ownLine() {
    await dispatch(getExistingPlans());
    await dispatch(getCOPReturnPlans('0123456789', 'NO'));
    dispatch(verifyPlanChange({ ItemCartId: signUpLines(store.getState())[0]?.id ?? 0, MSISDN: '0123456789' }));
  },
};

/** The wizard has opened. `total` is what the back end asks for. */
async function open(person: string, plan: keyof typeof signUpPlans, cart: keyof typeof carts) {
  const { gateway } = freshStore({ signedInAs: person });
  await choosePlan(signUpPlans[plan]);
  await carts[cart]();
  await agree();
  // Read before the reset that follows; fill() hands it back with setPaymentGrandTotal once the
  // delivery step is saved.
  const total = checkout().paymentDetails.grandTotal;
  dispatch(resetRegisterDataOstra());
  await dispatch(initRegisterData());
  return { gateway, total };
}

async function saveProfile() {
  const { registerProfile, registerFormValidated } = checkout();
  // Only registerFormValidated is taken from the state, as initRegisterData left it; the other
  // forms are declared valid by hand.
  const flags = { registerFormValidated, billAddressFormValidated: true, postcodeFormValidated: true };
  const forms = { registerProfile, billingAddress: address, deliveryAddress: address };
  dispatch(updateRegisterData({ ...forms, ...flags, emailFormValidated: true, mobilenumFormValidated: true }));
  await save('RP');
  dispatch(setTempDeliveryAddress(address, { contactNo: '0191112222' }));
}

/** "SUBMIT" is next. */
async function fill(...order: Parameters<typeof open>) {
  const opened = await open(...order);
  await saveProfile();
  await save('DEL');
  dispatch(setPaymentGrandTotal(opened.total));
  // Guards the tests that build on this: had a step been refused, the wizard would not stand at 2
  // and their results would mean little.
  expect(checkout().currentPosition).toBe(2);
  return opened;
}

test.each([
  ['aina', { existingUser: true, idType: 'NRIC', dob: '01 January 1990', language: 'English' }, 'Petaling Jaya'],
  ['ravi', { existingUser: false, existingUserDataNotComplete: true, gender: 'Male' }, ''],
  ['marco', { existingUser: false, idType: 'Passport', idValue: 'C01X00T47', contactNo: '', country: '' }, ''],
])('the forms of %s start as %j', async (person, registerProfile, billCity) => {
  await open(person, 'value', 'oneNumber');
  const isValid = registerProfile.existingUser;
  expect(checkout()).toMatchObject({ registerProfile, billingAddress: { billCity }, registerFormValidated: isValid });
  expect(checkout().deposit.DepositFee).toBe(person === 'marco' ? 300 : undefined);
});

// The amounts add up: 100 is twice 50 for aina's two lines, 600 is twice marco's deposit of 300,
// and his device plan comes to 1099 + 300 = 1399.
test.each([
  ['aina', 'value', 'twoNumbers', 100],
  ['marco', 'value', 'twoNumbers', 600],
  ['marco', 'value', 'switchIn', 600],
  ['marco', 'device', 'oneNumber', 1399],
  ['aina', 'device', 'ownLine', 1099],
] as const)('%s orders a %s plan with %s once RM %i are paid', async (person, plan, cart, amount) => {
  const { gateway, total } = await fill(person, plan, cart);
  const { journeyTokens } = gateway.operator;
  // The journey token lapses before the payment and again before the last submit, so both steps
  // have to cope with one that no longer holds.
  journeyTokens.lapse();
  await dispatch(requestProceedToPayment());
  expect(checkout()).toMatchObject({ currentPosition: 3, paymentDetails: { paymentPosition: 1 } });
  endPayment(gateway, 'UNSUCCESSFUL');
  await dispatch(submitOrder());
  // The operator has the order although the payment failed, and keeps it waiting for one that
  // succeeds.
  expect([checkout().orderConfirmation.error, tracked(gateway)?.lines[0]?.lineStage]).toEqual([
    true,
    'PENDING PAYMENT',
  ]);

  await dispatch(requestTryAgainCreatedetailsOstra());
  // Payments are counted in cents: RM 1099 has to arrive as 109900. endPayment also ends the
  // second payment here, so this must come before the submit below.
  expect([total, endPayment(gateway, 'SUCCESSFUL').lines[0]?.cents]).toEqual([amount, amount * 100]);
  journeyTokens.lapse();
  await dispatch(submitOrder());
  expect(checkout()).toMatchObject({ currentPosition: 4, orderConfirmation: { error: false } });
  expect(tracked(gateway)?.lines.map(({ MSISDN, lineStage }) => [MSISDN, lineStage])).toEqual(
    signUpLines(store.getState()).map(({ number }) => [number, 'IN PROGRESS']),
  );
  // Only a device order takes a phone from the stock of 6.
  expect(gateway.operator.mobile.stock.amountOf('SKU-DV2001')).toBe(plan === 'device' ? 5 : 6);
  // After a device order the same customer no longer passes the validation; after the other orders
  // they still do.
  expect(await dispatch(validateCustomer())).toBe(plan !== 'device');
});

test.each([
  ['aina', 'value', 50],
  ['aina', 'device', 1099],
  ['marco', 'value', 300],
  ['maju', 'value', 0],
  // Spared the fee, but not the deposit, which the record leaves out then.
  ['marco', 'value', Number.NaN, { bypassUpfrontPayment: true }],
] as const)('without a named fee or deposit %s pays for a %s plan what the back end asks: RM %i', async (...order) => {
  // Only the last row has terms. For the others they are undefined, and spreading that into the
  // customer changes nothing.
  const [person, plan, amount, terms] = order;
  const { gateway } = await open(person, plan, 'oneNumber');
  const customer = store.getState().ostra.ostra.ostraCustomerInfo;
  if (customer) dispatch(validateCustomerSuccess({ ...customer, ...terms }));
  await dispatch(retrieveTransactionRecord());
  // linesAdded replaces the whole cart, so every line loses its fee. With the empty personal
  // details planned next, the amount has to come from the record retrieved above.
  const withoutFee = { planUpfrontPayment: 0, isFeeMissing: true };
  dispatch(linesAdded(signUpLines(store.getState()).map((line) => ({ ...line, ...withoutFee }))));
  gateway.plan(endpoints.retrieveQuasorPersonalDetails, { body: { Status: { Code: 200, Type: 'OK' }, Response: {} } });
  await dispatch(initRegisterData());
  // toBe compares with Object.is, so the NaN row passes only when the total is NaN: an amount that
  // is not known must not turn into 0.
  expect(signUpAmounts(store.getState()).grandTotal).toBe(amount);
});

test('an order whose total is not known does not leave without its payment', async () => {
  const { gateway } = await fill('aina', 'value', 'oneNumber');
  // Replaces the total that fill() has set. NaN > 0 is false, so a plain check for a positive
  // total would take this order for a free one.
  dispatch(setPaymentGrandTotal(Number.NaN));
  await dispatch(submitSummary());
  expect(checkout()).toMatchObject({ currentPosition: 3, paymentDetails: { paymentPosition: 1 } });
  await dispatch(requestTryAgainCreatedetailsOstra());
  expect(gateway.requestsTo(endpoints.createQuasorMobileOrder)).toEqual([]);
});

test('a switch-in is picked up at a store, costs nothing, and is rated', async () => {
  const { gateway, total } = await open('aina', 'value', 'switchIn');
  await saveProfile();
  dispatch(updateDeliveryMethodOstra(2));
  await dispatch(getBranchList('N.SEMBILAN'));
  for (const branch of checkout().storeList) dispatch(getQuasorBranchDetails(branch));
  await save('DEL');
  await dispatch(reserveNumber());
  dispatch(updateReferral({ value: 'FRIEND', fromDynamicLinkFlag: true }));
  expect([total, (await save('FO')).ok]).toEqual([0, true]);

  // The saves in the order they were sent: cart, profile, delivery, final step, rating. The
  // profile is skipped, as nothing in it is checked here.
  const [cart, , delivery, final, rating] = saved(gateway);
  expect(cart.CartDetails).toMatchObject([
    { RegistrationType: 2, LineType: 'P', MSISDN: '0167700231', DonrID: 'Selat Telecom', MonthlyFee: 69 },
    { RegistrationType: 2, LineType: 'S', MSISDN: '0167700236', ProductName: 'ZEL5G Postpaid 69' },
  ]);
  const PickupDate = dayjs().add(3, 'day').format('YYYYMMDD');
  expect(delivery.DeliveryDetails.SelfPickUp).toEqual({ PickupBranchCode: 'BR70000', PickupDate, PickupTime: '09:00' });
  expect([final.Status, rating.Status]).toEqual(['1', undefined]);
  expect(rating.FinalizeDetails).toMatchObject({ RefCode: 'FRIEND', Rating: '3' });
  expect(tracked(gateway)?.details.PickupInfoList?.SelfPickBranchName).toBe('zelvo Store Seremban');
});

test('a postcode that is not served, a state without stores and a refused step keep the wizard where it is', async () => {
  await open('aina', 'value', 'oneNumber');
  await saveProfile();
  dispatch(setTempDeliveryAddress({ ...address, billPostcode: '99999' }, { contactNo: '0191112222' }));
  expect([await dispatch(retrieveQuasorDeliveryInfo()), shownDialog()]).toEqual([false, 'OSTRA_POSTCODE_INVALID']);
  await dispatch(getBranchList('PERLIS'));
  expect(shownDialog()).toBe('OSTRA_BRANCH_NOT_AVAILABLE');
  // The postcode 99999 is still in place when this step is saved. The position stays at 1, where
  // fill() would have reached 2.
  await save('DEL');
  expect([shownDialog(), checkout().currentPosition]).toEqual(['GENERIC_ERROR_DIALOG', 1]);
});

// The numbers are the step reached, the payments opened and the final saves sent. maju owes
// nothing, so the retry ends on 4 without a payment. There are 2 final saves when the save itself
// failed and had to be sent again, but 1 when the other request failed.
test.each([
  ['maju', 'updateQuasorTransactionRecord', 4, 0, 2],
  ['aina', 'updateQuasorTransactionRecord', 3, 1, 2],
  ['aina', 'requestQuasorCreatedetailsOstra', 3, 1, 1],
] as const)('"TRY AGAIN" of %s after a failed %s ends on step %i', async (person, key, step, payments, finals) => {
  const { gateway, total } = await fill(person, 'value', 'oneNumber');
  gateway.plan(endpoints[key], { status: 500 });
  const submit = total > 0 ? requestProceedToPayment : reserveNumber;
  // Two submits at once, like a double tap: the counts at the end show that the second adds
  // neither a payment nor a save.
  await Promise.all([dispatch(submit()), dispatch(submit())]);
  expect([shownDialog(), checkout().currentPosition]).toEqual(['ostraReserveFailed', 2]);
  store.getState().app.dialog.onButtonPress?.();
  // The press above is not awaited, so the test polls until the retry has moved the wizard.
  await waitFor(() => expect(checkout().currentPosition).toBe(step));
  expect(gateway.operator.payments.all).toHaveLength(payments);
  expect(saved(gateway).filter(({ LastStep }) => LastStep === 'FO')).toHaveLength(finals);
});

test('a free order that did not get through is confirmed by the next "SUBMIT"', async () => {
  const { gateway } = await fill('maju', 'value', 'oneNumber');
  gateway.plan(endpoints.createQuasorMobileOrder, { isCut: true });
  await dispatch(reserveNumber());
  // The position stays at 2, so the same submit can simply be dispatched again.
  expect([checkout().currentPosition, Boolean(checkout().orderConfirmation.error)]).toEqual([2, true]);
  await dispatch(reserveNumber());
  expect(checkout()).toMatchObject({ currentPosition: 4, orderConfirmation: { error: false } });
});

test('a phone that has run out is not paid for', async () => {
  const { gateway } = await fill('aina', 'outOfStock', 'oneNumber');
  await dispatch(requestProceedToPayment());
  // The refusal comes before a payment is opened: the operator has none, and the wizard has not
  // moved on.
  expect([shownDialog(), checkout().currentPosition, gateway.operator.payments.all]).toEqual([
    'DEVICE_NO_STOCK',
    2,
    [],
  ]);
});
