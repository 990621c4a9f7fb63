import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { endpoints } from '@/config/backEnd/endpoints';
import { TealiumService } from '@/platform/vendors/tealiumService';
import { navigate, openRoutes } from '@/routes/navigate';
import { BillingAccountChooser } from '@/screens/mobileSignUp/checkout/BillingAccountChooser';
import type { SignupProduct } from '@/services/types/mobileSignUp';
import { profileSet } from '@/store/identity/profile';
import { addSwitchToZelvoLine } from '@/store/mobileSignUp/cart';
import { getCOPReturnPlans, getExistingPlans } from '@/store/mobileSignUp/changeOfPlan.requests';
import { signUpLines } from '@/store/mobileSignUp/managePlan';
import { verifyPlanChange } from '@/store/mobileSignUp/numbers.requests';
import { getPaymentStatusSuccess } from '@/store/payments/global';
import { store } from '@/store/store';
import { button, type } from '@/testing/controls';
import type { Network } from '@/testing/network';
import { freshStore, openScreen } from '@/testing/openScreen';
import { payAtGateway, pressBackKey } from '@/testing/payment';
import { shownDialog } from '@/testing/shown';
import { addNewNumber, agree, choosePlan, freeNumbers, signUpPlans, verifyLine } from '@/testing/signUp';

const { dispatch, getState } = store;
const route = () => openRoutes().at(-1);
const idle = () => waitFor(() => expect(getState().app.activityModal.isVisible).toBe(false));
const sent = (gateway: Network, path: string) => gateway.requestsTo(path).map(({ body }) => body);
const saved = (gateway: Network) => sent(gateway, endpoints.updateQuasorTransactionRecord);
const orders = (gateway: Network) => sent(gateway, endpoints.createQuasorMobileOrder);

/** The text that follows a label. */
function amount(label: string) {
  const texts = screen.getAllByText(/./);
  return texts[texts.indexOf(screen.getByText(label)) + 1];
}

async function press(name: string) {
  await idle();
  const found = await screen.findByRole('button', { name });
  await act(async () => fireEvent.press(found));
  await idle();
}

const dismiss = () => press(getState().app.dialog.buttonTitle ?? '');

/** Of two fields with one name, the lower is meant unless told. */
async function choose(field: string, option: string, place = -1) {
  const picker = screen.getAllByRole('combobox', { name: field }).at(place);
  if (picker) fireEvent.press(picker);
  const found = await screen.findByRole('radio', { name: option });
  await act(async () => fireEvent.press(found));
}

const carts = {
  number: () => addNewNumber(),
  async twoNumbers() {
    await addNewNumber();
    await addNewNumber(freeNumbers[1]);
  },
  async switchIn() {
    dispatch(addSwitchToZelvoLine({ numberOfLineToSwitch: 1 }));
    await verifyLine(0, '0167700231');
  },
  async ownLine() {
    await dispatch(getExistingPlans());
    await dispatch(getCOPReturnPlans('0123456789', 'NO'));
    dispatch(verifyPlanChange({ ItemCartId: signUpLines(getState())[0]?.id ?? 0, MSISDN: '0123456789' }));
  },
};

async function fillCart(person: string, plan: keyof typeof signUpPlans, cart: keyof typeof carts) {
  const { gateway } = await openScreen('Home', { signedInAs: person });
  await choosePlan(signUpPlans[plan]);
  await carts[cart]();
  return gateway;
}

async function openWizard() {
  await agree();
  await act(async () => navigate('Registeration'));
  await screen.findByText('Personal Details');
}

async function toProfile(...order: Parameters<typeof fillCart>) {
  const gateway = await fillCart(...order);
  await openWizard();
  return gateway;
}

async function enterAddress() {
  await type('CONTACT NUMBER', '0191112222');
  await type('ADDRESS LINE 1', '3 Jalan Merdeka');
  await type('ADDRESS LINE 2', 'Taman Mutiara');
  await type('CITY', 'Ipoh');
  await type('POSTCODE', '30000');
  await choose('STATE', 'PERAK');
  await choose('COUNTRY', 'Malaysia');
}

async function toSummary(...order: Parameters<typeof fillCart>) {
  const gateway = await toProfile(...order);
  if (!getState().ostra.registerProfile.registerProfile.existingUser) await enterAddress();
  await press('CONTINUE');
  await press('PROCEED TO FINALIZE ORDER');
  await screen.findByText('Order Summary');
  return gateway;
}

test.each(['OstraUserAgreement', 'Registeration'] as const)('%s without a cart leads Home', async (name) => {
  const { gateway } = await openScreen(name, { signedInAs: 'aina' });
  await waitFor(() => expect(route()).toBe('Tab'));
  expect(sent(gateway, endpoints.retrieveQuasorPersonalDetails)).toEqual([]);
});

test('the agreement opens the wizard only with a saved cart, and its profile can be asked for again', async () => {
  const gateway = await fillCart('aina', 'device', 'number');
  await act(async () => navigate('OstraUserAgreement'));
  expect(screen.getByText('Consumer Terms & Conditions for Device Bundle')).toBeTruthy();
  expect(button('YES, I AGREE')).toBeDisabled();
  fireEvent.press(screen.getByRole('checkbox'));

  gateway.plan(endpoints.updateQuasorTransactionRecord, { status: 500 });
  await press('YES, I AGREE');
  expect([route(), shownDialog()]).toEqual(['OstraUserAgreement', 'GENERIC_ERROR_DIALOG']);
  expect(sent(gateway, endpoints.paymentCalculation)).toEqual([]);

  await dismiss();
  gateway.plan(endpoints.retrieveQuasorPersonalDetails, { status: 500 });
  await press('YES, I AGREE');
  await dismiss();
  await press('TRY AGAIN');
  expect(await screen.findByText('Personal Details')).toBeTruthy();
  await pressBackKey();
  expect(route()).toBe('Registeration');
});

test('an incomplete profile has to be completed, and the delivery changes only a copy of its address', async () => {
  const tag = jest.spyOn(TealiumService, 'trackEvent');
  const gateway = await fillCart('ravi', 'value', 'number');
  dispatch(profileSet({ key: 'email', value: null }));
  await openWizard();
  expect(button('CONTINUE')).toBeDisabled();
  await enterAddress();
  for (const [field, wrong, right] of [
    ['EMAIL ADDRESS', 'ravi@example', 'ravi@example.com'],
    ['FULL NAME AS PER ID', 'Kumar, Ravi', 'Ravi Kumar'],
    ['CONTACT NUMBER', '01911122', '0191112222'],
    ['ADDRESS LINE 2', '', 'Taman Mutiara'],
    ['POSTCODE', '3000', '30000'],
  ] as const) {
    await type(field, wrong);
    expect(button('CONTINUE')).toBeDisabled();
    await type(field, right);
  }
  await press('CONTINUE');
  expect(tag).toHaveBeenLastCalledWith('checkout_view', {
    tealium_event: 'checkout_view',
    screen_name: 'Customer Profile',
    checkout_step: 2,
  });

  await screen.findByText('Doorstep Delivery');
  await type('POSTCODE', '99999');
  await press('PROCEED TO FINALIZE ORDER');
  expect([shownDialog(), saved(gateway).at(-1)?.LastStep]).toEqual(['OSTRA_POSTCODE_INVALID', 'RP']);
  await dismiss();
  await type('POSTCODE', '31400');
  await type('ALTERNATE CONTACT NO.', '0173334444');
  await press('PROCEED TO FINALIZE ORDER');
  expect(saved(gateway).at(-1)?.DeliveryDetails.DoorstepDelivery.DeliveryAddress).toMatchObject({
    DeliveryPostcode: '31400',
    DeliveryMobileNo: '0173334444',
  });
  expect(screen.getByText(/30000, Ipoh/)).toBeTruthy();
  expect(screen.getByText(/Ipoh, 31400/)).toBeTruthy();
});

test('a pick-up needs a branch of the chosen state, and a free order a final record and an answer', async () => {
  const gateway = await toProfile('aina', 'value', 'switchIn');
  await press('CONTINUE');
  fireEvent.press(await screen.findByRole('radio', { name: 'Store Pick-up' }));
  await choose('STATE', 'JOHOR');
  await choose('STORE', 'zelvo Store Batu Pahat');
  const answer = gateway.hold(endpoints.retrieveQuasorBranchList);
  await choose('STATE', 'N.SEMBILAN');
  expect(button('PROCEED TO FINALIZE ORDER')).toBeDisabled();
  answer();
  await waitFor(() => expect(screen.getByRole('combobox', { name: 'STORE' })).toBeEnabled());
  expect(button('PROCEED TO FINALIZE ORDER')).toBeDisabled();
  await choose('STORE', 'zelvo Store Seremban');
  await press('PROCEED TO FINALIZE ORDER');
  expect(saved(gateway).at(-1)?.DeliveryDetails.SelfPickUp.PickupBranchCode).toBe('BR70000');
  expect(screen.queryByText('Subtotal')).toBeNull();

  gateway.plan(endpoints.updateQuasorTransactionRecord, { status: 500 });
  await press('SUBMIT');
  expect(orders(gateway)).toEqual([]);
  await dismiss();

  gateway.plan(endpoints.createQuasorMobileOrder, { isAnswerLost: true });
  await press('SUBMIT');
  await dismiss();
  expect(screen.getByText('Order Summary')).toBeTruthy();
  await press('SUBMIT');
  expect(await screen.findByText('Order Confirmed')).toBeTruthy();
});

test('a device is ordered after its second payment, and the rating empties the cart', async () => {
  const gateway = await toSummary('aina', 'device', 'number');
  expect(amount('TOTAL UPFRONT PAYMENT')).toHaveTextContent('RM 200.00');
  expect(amount('TOTAL DEVICE PRICE')).toHaveTextContent('RM 899.00');
  expect(amount('Grand Total Payable')).toHaveTextContent('RM 1099.00');
  await press('SUBMIT');
  expect(sent(gateway, endpoints.requestQuasorCreatedetailsOstra)).toMatchObject([{ RevenueCode: 753 }]);
  await payAtGateway(gateway, 'UNSUCCESSFUL');
  gateway.plan(endpoints.requestQuasorCreatedetailsOstra, { status: 429 });
  await press('TRY AGAIN');
  expect([route(), orders(gateway)]).toEqual(['Registeration', []]);
  const [, ofDialog] = screen.getAllByRole('button', { name: 'TRY AGAIN' });
  await act(async () => fireEvent.press(ofDialog as never));
  await payAtGateway(gateway);
  await screen.findByText('Thank you!');
  expect(screen.queryByRole('button', { name: 'Home' })).toBeNull();
  await press('CONTINUE');

  await screen.findByText('Order Confirmed');
  expect(amount('Total Amount Paid')).toHaveTextContent('RM 1099.00');
  fireEvent.press(screen.getByRole('radio', { name: '5 of 5' }));
  await type('Feedback', 'Quick');
  await press('SUBMIT RATING');
  expect(saved(gateway).at(-1)?.FinalizeDetails).toMatchObject({ Rating: '5', Feedback: 'Quick' });
  expect([route(), orders(gateway).length, signUpLines(getState())]).toEqual(['ShareMoment', 1, []]);
});

test('a passport holder is told of the deposit, which is paid for each line in place of the upfront payment', async () => {
  const gateway = await toProfile('marco', 'value', 'twoNumbers');
  await enterAddress();
  await choose('GENDER', 'Male');
  fireEvent.press(screen.getByRole('combobox', { name: 'DATE OF BIRTH' }));
  fireEvent.press(await screen.findByText('Done'));
  await choose('COUNTRY', 'Germany', 0);
  await press('CONTINUE');
  expect(screen.getByText(/A deposit of RM300/)).toBeTruthy();
  await press('Yes, Proceed');
  await press('PROCEED TO FINALIZE ORDER');
  expect(amount('TOTAL UPFRONT PAYMENT')).toHaveTextContent('RM 0.00');
  expect(amount('Grand Total Payable')).toHaveTextContent('RM 600.00');
  await press('SUBMIT');
  expect(sent(gateway, endpoints.requestQuasorCreatedetailsOstra)).toMatchObject([{ RevenueCode: 752 }]);
});

test('a fee that the catalogue lacks is paid all the same when the back end asks for it', async () => {
  const { gateway } = await openScreen('Home', { signedInAs: 'aina' });
  const { signUpCatalogue: sold } = gateway.operator;
  const withoutFee = (plans: SignupProduct[]) => plans.map((plan) => ({ ...plan, UpfrontFee: '' }));
  const response = {
    ...sold,
    DisplayProduct: withoutFee(sold.DisplayProduct),
    PromotionalProduct: withoutFee(sold.PromotionalProduct),
  };
  gateway.plan(endpoints.getQuasorProductList, { body: { response } });
  await choosePlan(signUpPlans.value);
  await addNewNumber();
  await openWizard();
  await press('CONTINUE');
  await press('PROCEED TO FINALIZE ORDER');
  expect(amount('Grand Total Payable')).toHaveTextContent('RM 50.00');
  await press('SUBMIT');
  expect(sent(gateway, endpoints.requestQuasorCreatedetailsOstra)).toHaveLength(1);
  expect(orders(gateway)).toEqual([]);
});

test('the status of an earlier payment orders nothing, nor does one that can not be had', async () => {
  const gateway = await toSummary('aina', 'value', 'number');
  act(() => void dispatch(getPaymentStatusSuccess({ status: 'SUCCESSFUL' })));
  await press('SUBMIT');
  gateway.plan(endpoints.getPaymentStatusOstra, { status: 500 });
  await payAtGateway(gateway, 'PENDING');
  await screen.findByText('Hold on!');
  expect(button('Home')).toBeTruthy();
  await press('CHECK AGAIN');
  await screen.findByText('Order Number');
  expect(orders(gateway)).toEqual([]);
});

test('a paid change of plan whose order gets lost is sent again', async () => {
  const gateway = await toSummary('aina', 'device', 'ownLine');
  expect(screen.getByText('CURRENT PLAN')).toBeTruthy();
  await press('SUBMIT');
  gateway.plan(endpoints.createQuasorChangePlanOrder, { status: 500 });
  await payAtGateway(gateway);
  await press('TRY AGAIN');
  await press('CONTINUE');
  expect(screen.getByText('Order Confirmed')).toBeTruthy();
  const order = { MSISDN: '0123456789' };
  expect(sent(gateway, endpoints.createQuasorChangePlanOrder)).toMatchObject([order, order]);
});

test('a link that leads away from the confirmation leaves no ordered line for the next sign-up', async () => {
  await toSummary('aina', 'value', 'switchIn');
  await press('SUBMIT');
  await screen.findByText('Order Confirmed');
  await act(async () => navigate('Home'));
  await waitFor(() => expect(signUpLines(getState())).toEqual([]));
});

test('after a sold-out device another can be ordered, from the first step', async () => {
  const gateway = await toSummary('aina', 'outOfStock', 'number');
  await press('SUBMIT');
  await press('Take Me There');
  expect(openRoutes()).toEqual(['Tab', 'PlanList']);

  await choosePlan(signUpPlans.device);
  await addNewNumber(freeNumbers[1]);
  await openWizard();
  expect(saved(gateway).at(-1)?.CartDetails).toMatchObject([{ MSISDN: freeNumbers[1] }]);
});

test('the chooser of a billing account loads the accounts, and opens only after "Yes"', async () => {
  freshStore({ signedInAs: 'aina' });
  render(
    <Provider store={store}>
      <BillingAccountChooser />
    </Provider>,
  );
  await waitFor(() => expect(screen.getByRole('radio', { name: 'Yes' })).toBeEnabled());
  expect(screen.getByRole('combobox')).toBeDisabled();
  fireEvent.press(screen.getByRole('radio', { name: 'Yes' }));
  expect(screen.getByRole('combobox')).toBeEnabled();
});
