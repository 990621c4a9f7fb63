/*
 * Drives the plan screens through the app's real store and routes, with the gateway answering in
 * place of the back end. The cases follow a customer from the list or a linked plan through
 * sign-in to the purchase, and check what turns them aside: a business id, a refused order, a
 * failed or empty catalogue, maintenance. Most cases judge the outcome by the open routes, the
 * requests sent or the texts shown, and they share the helpers reach and listed.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { navigate, openRoutes } from '@/routes/navigate';
import { setSelectedPlanToBuy } from '@/store/mobileSignUp/managePlan';
import { openPlans } from '@/store/mobileSignUp/openPlans';
import { setPlanType } from '@/store/mobileSignUp/ostra';
import { store } from '@/store/store';
import { press, pressLabel } from '@/testing/controls';
import { openScreen } from '@/testing/openScreen';
import { dialog, here, shownDialog } from '@/testing/shown';
import { signUpPlans } from '@/testing/signUp';
import { findWebPage } from '@/testing/webPage';

/**
 * Compares the whole stack and not just its top: reach('PlanDetails') passes only for Tab with
 * PlanDetails directly on it, so a sign-in page left in between fails the test.
 */
const reach = (...routes: string[]) => waitFor(() => expect(openRoutes()).toEqual(['Tab', ...routes]));

/**
 * Gives the plan names in the order shown, cut from the labels of the buy buttons: 'BUY NOW: ZEL5G
 * Ultimate 99' becomes 'ZEL5G Ultimate 99'. With no such button findAllByRole rejects, so this
 * cannot return an empty list.
 */
async function listed() {
  const buttons = await screen.findAllByRole('button', { name: /^BUY NOW: / });
  return buttons.map(({ props }) => props.accessibilityLabel.replace('BUY NOW: ', ''));
}

// Each row holds the route parameter, the plans in their order and one price text. Without a
// parameter the Ultimate plans are expected. Device plans are matched by a part of their name, so
// 99 stands for a name that contains 'zelvo Mobile 99 with'.
test.each([
  [undefined, ['ZEL5G Ultimate 99', 'ZEL5G Ultimate 139'], 'RM 159 (Saving RM 240 yearly)'],
  ['Value', ['ZEL5G Postpaid 69', 'ZEL5G Postpaid 39', 'zelvo Mobile 99 Promotion'], /RM 99 per month for non Zelvo/],
  ['Device', [99, 129, 79].map((fee) => expect.stringContaining(`zelvo Mobile ${fee} with`)), 'with zelvo Mobile 129'],
])('the list of the type %s', async (fromWeb, plans, price) => {
  await openScreen('PlanList', { params: { fromWeb } });
  expect(await listed()).toEqual(plans);
  // getByText throws unless exactly one element matches; a string has to equal the whole text, a
  // pattern may match a part of it.
  expect(screen.getByText(price)).toBeTruthy();
  expect(Boolean(screen.queryByText('Frequently Asked Questions'))).toBe(fromWeb !== 'Device');
});

test('a guest buys an Ultimate plan: sign-in, then the web page with that plan as its form', async () => {
  const { gateway } = await openScreen('zelvoMobileMain', { params: { fromWeb: true } });
  await pressLabel('BUY NOW: ZEL5G Ultimate 139');
  gateway.whoSignsIn = 'aina';
  await press('LOGIN');
  // Once signed in, the guest is back on the landing with no sign-in page left on the stack, and
  // chooses the plan again from there.
  await reach('zelvoMobileMain');
  await pressLabel('Ultimate Plan');
  await pressLabel('BUY NOW: ZEL5G Ultimate 139');

  // The body is compared as one string, so the order of the fields and the plus signs for spaces
  // count too. The codes and the fee of 139 belong to the plan pressed above, and the two fields
  // without a value are still sent.
  expect((await findWebPage()).system.source).toMatchObject({
    method: 'POST',
    body: 'planName=ZEL5G+Ultimate+139&offeringId=PO-LBSSULT00139&planId=LBSSULT00139&planFee=139&variant=Ultimate+Plans&upfront=120&promocode=&outletname=',
  });
  // Swaps the plan to buy for another code while the web page is open. The dialog that follows has
  // to lead back to the list, with the landing beneath it.
  await act(async () => store.dispatch(setSelectedPlanToBuy('WITHDRAWN')));
  await press('Okay');
  await reach('zelvoMobileMain', 'PlanList');
});

test('a business is sent to its portal, for buying and for details', async () => {
  // Replaced so that the press opens no real browser and the address can be read afterwards.
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const saved = { profile: { idType: 'Company without BRN' } };
  const { gateway } = await openScreen('PlanList', { signedInAs: 'aina', saved, params: { fromWeb: 'Value' } });
  // Both buttons can be pressed in turn on one screen because neither way leaves the list.
  for (const way of ['BUY NOW:', 'View Plan Details of']) {
    await pressLabel(`${way} ZEL5G Postpaid 39`);
    await press('Open Browser');
  }
  expect(openURL).toHaveBeenLastCalledWith(expect.stringContaining('/business/mobile/postpaid.page'));
  // The list is still on top and no customer check was requested: the business was turned away
  // before checkBeforeBuy.
  expect([openRoutes().at(-1), gateway.requestsTo(endpoints.validateQuasorOstraCustomer)]).toEqual(['PlanList', []]);
});

// Each row holds the status answered by the customer check, the button to press in the dialog and
// the page that follows. Where the button is undefined, the dialog's own button title is pressed,
// and the customer stays on the list.
test.each([
  ['SUSPENDED', 'Pay Now', 'PayScreen'],
  ['ALREADY SUBSCRIBED', 'Back To Home', 'Home'],
  ['MAXLIMIT', undefined, 'PlanList'],
])('whoever may not order (%s) is led on', async (Status, button, next) => {
  const { gateway } = await openScreen('PlanList', { signedInAs: 'aina', params: { fromWeb: 'Value' } });
  gateway.plan(endpoints.validateQuasorOstraCustomer, { body: { Response: { Status } } });
  await pressLabel('BUY NOW: ZEL5G Postpaid 39');
  await waitFor(() => expect(shownDialog()).toBeTruthy());
  await press(button ?? dialog().buttonTitle);
  await waitFor(() => expect(here()).toBe(next));
});

test('a linked plan outlasts the sign-in, is bought as what it is, and has the list behind it', async () => {
  const params = { originalProductCode: 'LBSSCUQ00003' };
  const { gateway } = await openScreen('PlanDetails', { params });
  // Deliberately at odds with the linked plan, to show that the purchase takes its type from the
  // offer and not from the store.
  store.dispatch(setPlanType('Device Plan'));
  gateway.whoSignsIn = 'aina';
  await press('LOGIN');
  await reach('PlanDetails');

  expect(await screen.findByText('RM 59 / mth')).toBeTruthy();
  expect(screen.getAllByText('RM 99 (saving RM 480 yearly)')).toHaveLength(1);
  expect(screen.queryByText('DEVICE PRICE')).toBeNull();
  await press('BUY NOW');
  await reach('PlanDetails', 'TypeOfPurchase');
  // 'Value Plan' has replaced the type set above, and the code from the link is the one to buy.
  expect(store.getState().ostra).toMatchObject({
    ostra: { planType: 'Value Plan' },
    managePlan: { selectedPlantoBuy: 'LBSSCUQ00003' },
  });

  // Neither the landing nor the list was opened in this test, yet Back from the details has to
  // arrive at the list with the landing below.
  await act(async () => navigate('PlanDetails'));
  await pressLabel('Back');
  await reach('zelvoMobileMain', 'PlanList');
});

test("an offer's plan shows once a catalogue that failed has loaded, and its device is asked for in the stock", async () => {
  const { gateway } = await openScreen('About', { signedInAs: 'aina' });
  // Makes the catalogue fail at first; TRY AGAIN then has to load it and still show the plan that
  // was asked for.
  gateway.plan(endpoints.getQuasorProductList, { status: 500 });
  await store.dispatch(openPlans({ planType: 'Device Plan', productCode: signUpPlans.outOfStock }));
  await press('Okay');
  await press('TRY AGAIN');
  expect(await screen.findByText('Battery Capacity')).toBeTruthy();
  await press('BUY NOW');
  await press('Take Me There');
  // An array in toMatchObject must also agree in length, so exactly one stock request is allowed.
  expect(gateway.requestsTo(endpoints.checkQuasorStockAvailability)).toMatchObject([
    { query: { skuCode: 'SKU-DV2004' } },
  ]);
  // Take Me There leads to the device plans, the same three as in the Device row of the first
  // table.
  expect(await listed()).toHaveLength(3);
});

test('the landing offers no plan under maintenance, or when the catalogue has none', async () => {
  // The maintenance is set in prepare, so that it holds before the screen is first drawn.
  await openScreen('zelvoMobileMain', { prepare: ({ operator }) => operator.underMaintenance.add('zelvoMobileMain') });
  await screen.findByText(/undergoing\smaintenance/);
  expect(screen.queryByLabelText('Ultimate Plan')).toBeNull();
  // Takes the first landing down before the same test opens a second one.
  screen.unmount();

  // An answer that succeeds but lists nothing, unlike the failed request in the test before.
  const body = { response: { DisplayProduct: [], PromotionalProduct: [] } };
  await openScreen('zelvoMobileMain', { prepare: ({ plan }) => plan(endpoints.getQuasorProductList, { body }) });
  expect(await screen.findByText(/temporarily unavailable/)).toBeTruthy();
});
