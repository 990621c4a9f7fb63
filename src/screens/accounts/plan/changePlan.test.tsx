import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { goBack, navigate } from '@/routes/navigate';
import { setFilterProductList } from '@/store/accounts/plan/changePlan';
import { setInternetStatus } from '@/store/core/network';
import { consentToAll } from '@/testing/controls';
import { openAccount } from '@/testing/openAccount';
import { reach } from '@/testing/shown';

const HOUSE = '1000100001';
const ORDERED = 'zelvo Home 500Mbps';
const WITH_VISIT = 'zelvo Home 1Gbps';
const NOT_ORDERABLE = 'zelvo Home 800Mbps';
const NOT_RECOMMENDED = 'zelvo Home 100Mbps';
const HAD_ALREADY = 'zelvo Home 300Mbps';

const button = (name: string) => screen.findByRole('button', { name });
const press = async (name: string) => fireEvent.press(await button(name));

const categories: Record<string, string> = {
  [WITH_VISIT]: 'Gigabit',
  [NOT_RECOMMENDED]: 'Internet',
  [HAD_ALREADY]: 'Internet',
};

/** Opens the plans for a service and chooses one. */
async function choose(plan: string, account = HOUSE) {
  const opened = await openAccount('ChangePlanList', account);
  await press(categories[plan] ?? 'Internet and TV');
  await press(`Choose Plan ${plan}`);
  return opened;
}

/** Goes to the end of an order, but for its last press. */
async function review() {
  const opened = await choose(ORDERED);
  await reach('ReviewChangePlanHome');
  await waitFor(() => expect(opened.gateway.requestsTo(endpoints.getAddonServices)).toHaveLength(1));
  await waitFor(() => expect(opened.store.getState().app.activityModal.isVisible).toBe(false));
  await consentToAll();
  return opened;
}

/** Goes to the end of a request, but for its last press. */
async function request() {
  const opened = await choose(WITH_VISIT);
  await press('CONFIRM');
  await consentToAll();
  expect(await button('SUBMIT')).toBeDisabled();
  fireEvent.press(screen.getByRole('radio', { name: 'Morning' }));
  fireEvent.press(screen.getByRole('radio', { name: 'Afternoon' }));
  return opened;
}

test.each([
  [WITH_VISIT, 'AccountChangePlan'],
  [NOT_ORDERABLE, 'AccountChangePlan'],
  [NOT_RECOMMENDED, 'AccountChangePlan'],
  [ORDERED, 'ReviewChangePlanHome'],
])('%s goes on to %s', async (plan, route) => {
  const { gateway } = await choose(plan);
  await reach(route);
  expect(gateway.requestsTo(endpoints.checkEligibleChangePlan)).toHaveLength(plan === ORDERED ? 1 : 0);
});

test('whoever chooses the plan that they have is asked to select another one', async () => {
  await choose(HAD_ALREADY);
  expect(await screen.findByText('Please select another Plan')).toBeTruthy();
});

const refusal = (error: object) => ({ status: 400, body: { status: { errors: [error] } } });

test.each([
  ['WITHIN_WAIVER_PERIOD', refusal({ code: 'WITHIN_WAIVER_PERIOD' }), /1 month waiver period/],
  ['OPEN_CTT', refusal({ code: 'OPEN_CTT' }), /open ticket/],
  ['OPEN_ORDER', refusal({ code: 'OPEN_ORDER' }), /an existing order/],
  ['ADVANCE_PAYMENT', refusal({ code: 'ADVANCE_PAYMENT' }), /outstanding advanced payment/],
  ['another code', refusal({ code: 'NEW' }), /another shot/],
  ['a body without a reason', { status: 500, body: {} }, /another shot/],
  ['no answer', { isCut: true }, /another shot/],
])('%s keeps the plan, and the customer learns why', async (_, answer, words) => {
  const { gateway } = await openAccount('ChangePlanList', HOUSE);
  gateway.plan(endpoints.checkEligibleChangePlan, answer);
  await press('Internet and TV');
  await press(`Choose Plan ${ORDERED}`);
  expect(await screen.findByText(words)).toBeTruthy();
  await reach('ChangePlanList');
});

test('a plan is ordered once, however often the customer presses', async () => {
  const { gateway, store } = await review();
  const submit = screen.getByRole('button', { name: 'Submit' });
  fireEvent.press(submit);
  fireEvent.press(submit);
  expect(await screen.findByText('CP1001')).toBeTruthy();

  goBack();
  await reach('ReviewChangePlanHome');
  await press('Submit');
  await reach('OrderableChangePlanStatus');
  expect(gateway.requestsTo(endpoints.submitOrderableChangePlan)).toHaveLength(1);

  await press('BACK TO HOME');
  await reach('Home');
  expect(store.getState().accounts.changePlan).toMatchObject({ products: [], selectedChangePlanObject: null });
});

test.each([
  ['does not load', { status: 500 }],
  ['has no address', { body: { response: [{ billingAccountNumber: HOUSE, contactId: 'C1' }] } }],
])('nothing is ordered while the record of the customer %s', async (_, answer) => {
  const { gateway } = await openAccount('ChangePlanList', HOUSE);
  gateway.plan(endpoints.getAddonServices, { ...answer, times: 2 });
  await press('Internet and TV');
  await press(`Choose Plan ${ORDERED}`);
  await press('Okay');
  await consentToAll();
  await press('Submit');
  await press('Okay');
  expect(gateway.requestsTo(endpoints.submitOrderableChangePlan)).toHaveLength(0);

  await press('Submit');
  expect(await screen.findByText('CP1001')).toBeTruthy();
  expect(gateway.requestsTo(endpoints.submitOrderableChangePlan)[0]?.body).toMatchObject({
    accountId: expect.any(String),
    addressId: expect.any(String),
  });
});

test('nothing is ordered without both consents, or without a connection', async () => {
  const { gateway, store } = await review();
  const [first] = screen.getAllByRole('checkbox');
  fireEvent.press(first as never);
  await press('Submit');
  fireEvent.press(first as never);
  store.dispatch(setInternetStatus(false));
  await press('Submit');
  expect(await screen.findByText('No internet Connection')).toBeTruthy();
  expect(gateway.requestsTo(endpoints.submitOrderableChangePlan)).toHaveLength(0);
});

test.each([
  ['an order that exists', refusal({ message: 'The Existing Order CP1 is open' }), /existing order still in progress/],
  ['another refusal', refusal({ message: 'No' }), /another shot/],
  ['an answer without a reference', { status: 200, body: {} }, /another shot/],
])('%s ends on the review, which can be sent again', async (_, answer, words) => {
  const { gateway } = await review();
  gateway.plan(endpoints.submitOrderableChangePlan, answer);
  await press('Submit');
  expect(await screen.findByText(words)).toBeTruthy();
  await press('Okay');
  await press('Submit');
  expect(await screen.findByText('CP1001')).toBeTruthy();
});

test('a request for a plan is sent once, and its reference leads home', async () => {
  const { gateway } = await request();
  const submit = await button('SUBMIT');
  fireEvent.press(submit);
  fireEvent.press(submit);
  expect(await screen.findByText(/FR1001/)).toBeTruthy();
  expect(gateway.requestsTo(endpoints.requestChangePlanCreateOder)).toMatchObject([
    { body: { preferredContactTime: 'PM', salutation: 'Mr.', productTo: 'PLAN-1000' } },
  ]);
  await press('Okay');
  await reach('Home');
});

test.each([
  [
    'too many requests',
    { status: 200, body: { Message: 'Limit' } },
    /exceeded the number of change plan request/,
    'Home',
  ],
  ['a failure', { status: 500, body: {} }, /another shot/, 'AccountSummary'],
  ['a refusal', { body: { Status: { Type: 'NOK' }, FrelId: 'FR1' } }, /another shot/, 'AccountSummary'],
  ['an answer without a reference', { body: {} }, /another shot/, 'AccountSummary'],
])('after %s the customer is told, and goes on from there', async (_, answer, words, route) => {
  const { gateway } = await request();
  gateway.plan(endpoints.requestChangePlanCreateOder, answer);
  await press('SUBMIT');
  expect(await screen.findByText(words)).toBeTruthy();
  await press('Okay');
  await reach(route);
});

test('without plans the customer goes back to where they came from', async () => {
  await openAccount('ChangePlanList', HOUSE, {
    signedInAs: 'aina',
    prepare: (gateway) => gateway.plan(endpoints.getChangePlanProductList, { status: 500 }),
  });
  expect(await screen.findByText('Something went wrong. Kindly try again later')).toBeTruthy();
  await press('Okay');
  await reach('Home');
});

test('a short list begins at the chosen plan, and gives another one', async () => {
  const { store } = await choose(WITH_VISIT);
  await reach('AccountChangePlan');
  store.dispatch(setFilterProductList(store.getState().accounts.changePlan.products));
  navigate('changeSubscribePlan');
  expect(await screen.findByRole('radio', { name: `${WITH_VISIT} RM289` })).toBeChecked();
  fireEvent.press(screen.getByRole('radio', { name: `${NOT_ORDERABLE} RM229` }));
  await press('Confirm');
  await reach('AccountChangePlan');
  expect(store.getState().accounts.changePlan.selectedChangePlanObject?.name).toBe(NOT_ORDERABLE);
});

test('the catalogue can be looked at for a home that is not suspended', async () => {
  const { gateway } = await openAccount('SelectService', HOUSE);
  fireEvent.press(await screen.findByRole('radio', { name: '1000100002' }));
  expect(await button('NEXT')).toBeDisabled();
  fireEvent.press(screen.getByRole('radio', { name: HOUSE }));
  await press('NEXT');
  await waitFor(async () => expect(await button('NEXT')).toBeEnabled());
  await reach('SelectService');
  await press('NEXT');
  await press(`Choose Plan ${WITH_VISIT}`);
  expect(await screen.findByText('Monthly Price')).toBeTruthy();
  expect(gateway.requestsTo(endpoints.getTruckRollStatus)).toHaveLength(0);
  expect(gateway.requestsTo(endpoints.getChangePlanProductList)[0]?.headers['x-client-journey']).toBe('ASSESSMENT');
});
