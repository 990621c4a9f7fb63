import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { type EndpointKey, endpoints } from '@/config/backEnd/endpoints';
import { navigate, openRoutes } from '@/routes/navigate';
import type { PlainRoute } from '@/routes/params';
import { paymentSettled } from '@/store/payments/opened';
import { store } from '@/store/store';
import {
  closeActivityModalDispatch,
  closeDialogDispatch,
  setAppState,
  showActivityModalDispatch,
} from '@/store/ui/app.dispatchers';
import { press, type } from '@/testing/cartScreens';
import { chooseOn, confirmDevice } from '@/testing/devices';
import type { Network } from '@/testing/network';
import { chooseAccount } from '@/testing/openAccount';
import { comeToRest, openScreen } from '@/testing/openScreen';
import { endPayment, payAtGateway, pressBackKey } from '@/testing/payment';
import { shownDialog } from '@/testing/shown';
import { addNewNumber, agree, choosePlan, freeNumbers, signUpPlans } from '@/testing/signUp';
import { findWebPage } from '@/testing/webPage';
import { totalCents } from '../../../backend/payments/payments';

// All that can be paid goes through one gateway and one state. None may end in the flow of another.

let gateway: Network;
let numbers: string[];

const open = (name: PlainRoute) => act(async () => navigate(name));

async function openOf(accountNumber: string, name: PlainRoute) {
  await chooseAccount(accountNumber);
  await open(name);
}

async function pressAll(...names: string[]) {
  for (const name of names) await press(name);
}

interface Flow {
  /** Leads up to the gateway's page. */
  begin: () => Promise<void>;
  cents: number;
  /** The route that tells of a declined payment, and the way out of it. */
  declined: [route: string, leave: () => Promise<void>];
  /** The buttons that follow a payment, and what the customer reads then. */
  paid: [buttons: string[], text: string | RegExp];
  /** What the money sets off. */
  order?: EndpointKey;
}

const flows = {
  bill: {
    async begin() {
      await openOf('1000100001', 'AccountSummary');
      await press('Pay Bill');
      await screen.findByDisplayValue(/^1\d{3}\.\d\d$/);
      await type('Amount', '12.30');
      await press('Pay');
    },
    cents: 12_30,
    declined: ['PaymentStatusScreen', () => press('BACK TO HOME')],
    paid: [[], 'We have received your RM 12.30.'],
  },
  deposit: {
    async begin() {
      await openOf('4000400001', 'AccountDetails');
      await press(/International Roaming.*0123456702/, 'checkbox');
      await pressAll('Yes, Confirm', 'Make Payment');
    },
    cents: 300_00,
    declined: ['PaymentStatusScreen', () => press('BACK TO APP')],
    paid: [[], /subscribe to International Roaming for \+60123456702/],
    order: 'requestActivateQuasorAddOn',
  },
  device: {
    async begin() {
      await openOf('4000400001', 'AccountSummary');
      fireEvent.press((await screen.findAllByText('Buy Device'))[0] as never);
      await screen.findByText('Orbel Phone X2');
      fireEvent.press(chooseOn('Orbel Phone X3 Pro', 'Sand', '256GB', '24 months').getByText('ADD DEVICE'));
      confirmDevice();
      await pressAll('CONTINUE', 'PROCEED TO FINALIZE ORDER', 'PAY');
    },
    cents: 2399_00,
    declined: ['DeviceAddOnRegistration', () => press('BACK TO HOME')],
    paid: [[], 'Order Confirmed'],
    order: 'addDeviceSoftBundle',
  },
  lines: {
    async begin() {
      await openOf('4000400001', 'AccountDetails');
      await press('+ Add Supplementary Line', 'link');
      await press('Next');
      await press('Select Number', 'link');
      await press(/^011/, 'radio');
      await pressAll('CONFIRM', 'AGREE & SUBMIT');
      await press(/./, 'checkbox');
      await press('AGREE & SUBMIT');
    },
    cents: 39_00,
    declined: ['VerdoReceiptContainer', () => press('BACK TO HOME')],
    paid: [[], 'Order Submitted'],
    order: 'addMemberSupplementary',
  },
  signUp: {
    async begin() {
      await choosePlan(signUpPlans.value);
      await addNewNumber(numbers.shift());
      await agree();
      await open('Registeration');
      await screen.findByText('Personal Details');
      await pressAll('CONTINUE', 'PROCEED TO FINALIZE ORDER', 'SUBMIT');
    },
    cents: 50_00,
    declined: ['Registeration', () => pressAll('Home', 'Back To Home')],
    paid: [['CONTINUE'], 'Order Confirmed'],
    order: 'createQuasorMobileOrder',
  },
} satisfies Record<string, Flow>;

type Name = keyof typeof flows;

const ordersSent = () =>
  Object.entries<Flow>(flows).flatMap(([name, { order }]) =>
    order ? gateway.requestsTo(endpoints[order]).map(() => name) : [],
  );

async function startRun() {
  ({ gateway } = await openScreen('Home', { signedInAs: 'aina' }));
  numbers = [...freeNumbers];
}

async function begin(name: Name, isPaidAgain = false) {
  await flows[name].begin();
  if (isPaidAgain) await press('Pay Again');
  const { source } = await findWebPage();
  expect(source).toEqual({ address: expect.stringContaining(`?AMOUNT=${(flows[name].cents / 100).toFixed(2)}&`) });
}

async function seePaid(name: Name) {
  const [buttons, text] = flows[name].paid;
  if (buttons.length > 0) await screen.findByText('Thank you!');
  await pressAll(...buttons);
  await screen.findByText(text);
}

const endings = {
  async paid(name: Name) {
    await payAtGateway(gateway);
    await seePaid(name);
    if (name === 'deposit') await press('Okay');
  },
  async declined(name: Name) {
    const [route, leave] = flows[name].declined;
    await payAtGateway(gateway, 'UNSUCCESSFUL');
    await screen.findByText('Yikes,');
    expect(openRoutes().at(-1)).toBe(route);
    await leave();
  },
  /** A link leads away from the gateway's page. */
  abandoned: async () => undefined,
};

test('each payment of one run ends in its own flow, with its own amount, whatever came before it', async () => {
  const run: [Name, keyof typeof endings, isPaidAgain?: boolean][] = [
    ['deposit', 'abandoned'],
    ['bill', 'paid'],
    ['signUp', 'declined'],
    ['device', 'abandoned'],
    ['lines', 'declined'],
    ['deposit', 'paid', true],
    ['signUp', 'paid'],
    ['lines', 'abandoned'],
    ['device', 'paid', true],
    ['bill', 'declined', true],
    ['lines', 'paid', true],
  ];
  await startRun();
  for (const [name, ending, isPaidAgain] of run) {
    await begin(name, isPaidAgain);
    await endings[ending](name);
    await open('Home');
  }
  const taken = gateway.operator.payments.all.filter(({ status }) => status === 'SUCCESSFUL');
  expect(taken.map(totalCents)).toEqual(run.flatMap(([name, ending]) => (ending === 'paid' ? flows[name].cents : [])));
  expect(ordersSent()).toEqual(['deposit', 'device', 'lines', 'signUp']);
}, 180_000);

const nextOrders = {
  async device() {
    await open('AccountDetails');
    await press('+ Add Supplementary Line', 'link');
  },
  async signUp() {
    await act(async () => navigate('PlanDetails', { originalProductCode: signUpPlans.device }));
    await press('BUY NOW');
  },
};

test.each(['device', 'signUp'] as const)(
  'no other order begins over one that is being paid, and would take its money along: %s',
  async (name) => {
    await startRun();
    await begin(name);
    await nextOrders[name]();
    await screen.findByText(/in-progress purchase order/);
    await press('Close');
    await pressBackKey();
    await payAtGateway(gateway);
    await seePaid(name);
    expect(ordersSent()).toEqual([name]);
  },
);

const buttons = {
  device: { send: 'Send Order', ask: 'Check Again', home: 'BACK TO HOME' },
  lines: { send: 'Send Order', ask: 'Check Again', home: 'BACK TO HOME' },
  signUp: { send: 'SEND ORDER', ask: 'CHECK AGAIN', home: 'Home' },
};

const orderNames = Object.keys(buttons) as (keyof typeof buttons)[];
const bodiesOf = (name: keyof typeof buttons) =>
  gateway.requestsTo(endpoints[flows[name].order]).map(({ body }) => body);

test.each([
  { name: 'device', answer: { isAnswerLost: true } },
  { name: 'lines', answer: { status: 503 } },
  { name: 'signUp', answer: { isCut: true } },
  { name: 'signUp', answer: { status: 429 } },
] as const)(
  'a paid order goes out again, as it was, only by a press: $name after $answer',
  async ({ name, answer }) => {
    await startRun();
    await begin(name);
    for (const _try of [1, 2]) gateway.plan(endpoints[flows[name].order], answer);
    await payAtGateway(gateway);
    await press('TRY AGAIN');
    await press('Close');
    expect(await screen.findByText(/but your order may not have been sent/)).toBeTruthy();
    expect(screen.queryByText(/Thank you/)).toBeNull();
    await press(buttons[name].home);
    await screen.findByText(/the app can't place it once you have left/);
    await press('Close');
    expect(bodiesOf(name)).toHaveLength(2);

    // What is opened over the order changes neither its line nor its account.
    await chooseAccount('1000100001');
    await press(buttons[name].send);
    await seePaid(name);
    const [first, ...others] = bodiesOf(name);
    expect(others).toEqual([first, first]);
    expect(gateway.operator.payments.all).toHaveLength(1);
  },
);

test.each([
  { name: 'device', answer: { status: 409 } },
  { name: 'lines', answer: { body: { Status: { Code: 200, Type: 'NOK' } } } },
  { name: 'signUp', answer: { body: { Status: { Code: 400, Type: 'NOK' } } } },
] as const)('a paid order that is refused is not repeated: $name after $answer', async ({ name, answer }) => {
  await startRun();
  await begin(name);
  gateway.plan(endpoints[flows[name].order], answer);
  await payAtGateway(gateway);
  if (name === 'signUp') await press('CONTINUE');
  await screen.findByText(
    name === 'lines' ? /we encountered a problem with your order/ : 'We are validating your order',
  );
  expect(store.getState().app.dialog.isVisible).toBe(false);
  expect(screen.queryByRole('button', { name: buttons[name].send })).toBeNull();
  expect(bodiesOf(name)).toHaveLength(1);
});

test.each([
  { name: 'lines', refused: 'addMemberSupplementary' },
  { name: 'device', refused: 'getDeviceAddOnPaymentStatus' },
] as const)('a session that ends over a paid order names it: $name after $refused', async ({ name, refused }) => {
  await startRun();
  await begin(name);
  const { orderReference = '' } = gateway.operator.payments.all.at(-1) ?? {};
  for (const _try of [1, 2]) gateway.plan(endpoints[refused], { status: 401 });
  await payAtGateway(gateway);
  expect(await screen.findByText(/the app can't place it once you have left/)).toHaveTextContent(
    new RegExp(`order number ${orderReference}\\b`),
  );
  expect(openRoutes()).toEqual(['Tab', 'Relogin']);
  await press('Back To Home');
  expect(openRoutes()).toEqual(['Tab']);
});

test.each([
  { name: 'device', path: endpoints.getDeviceAddOnPaymentStatus, isPaid: true },
  { name: 'lines', path: endpoints.getPaymentStatusOstra, isPaid: true },
  { name: 'signUp', path: endpoints.getPaymentStatusOstra, isPaid: true },
  { name: 'signUp', path: endpoints.getPaymentStatusOstra, isPaid: false },
] as const)('an order that the phone ended at the bank is named once, if it was paid: $name, $isPaid', async (one) => {
  await startRun();
  await begin(one.name);
  const { orderReference = '' } = gateway.operator.payments.all.at(-1) ?? {};
  const status = one.isPaid ? 'SUCCESSFUL' : 'UNSUCCESSFUL';
  const startAgain = async () => {
    const { openedPayments } = store.getState().persist;
    const prepare = (next: Network) => next.plan(one.path, { body: { status, payment_method: 'Credit Card' } });
    ({ gateway } = await openScreen('Home', { signedInAs: 'aina', saved: { openedPayments }, prepare }));
    await comeToRest(gateway);
    return gateway.requestsTo(one.path).length;
  };
  expect(await startAgain()).toBe(1);
  expect(shownDialog()).toBe(one.isPaid ? 'UNPLACED_ORDER' : undefined);
  if (one.isPaid) screen.getByText(new RegExp(`order number ${orderReference}\\b`));
  expect([await startAgain(), shownDialog(), ordersSent()]).toEqual([0, undefined, []]);
});

test('an order of which the bank knows no end is not paid again unasked, and is named as soon as it is paid', async () => {
  await startRun();
  await begin('device');
  const { orderReference = '' } = gateway.operator.payments.all.at(-1) ?? {};
  const yesterday = Date.now() - 24 * 3_600_000;
  const list = store.getState().persist.openedPayments.list.map((one) => ({ ...one, openedAt: yesterday }));
  const path = endpoints.getDeviceAddOnPaymentStatus;
  const answer = (status: string) => ({ body: { status, payment_method: 'Credit Card' } });
  const prepare = (next: Network) => next.plan(path, answer('PENDING'));
  ({ gateway } = await openScreen('Home', { signedInAs: 'aina', saved: { openedPayments: { list } }, prepare }));
  await comeToRest(gateway);
  expect(shownDialog()).toBeUndefined();

  await flows.device.begin();
  await waitFor(() => expect(shownDialog()).toBe('PAY_AGAIN'));
  await press('Close');
  // Nothing has begun that could be lost by leaving.
  expect(store.getState().payment.global.transId).toBeNull();

  gateway.plan(path, answer('SUCCESSFUL'));
  for (const state of ['background', 'active'] as const) await act(async () => setAppState(state));
  await screen.findByText(new RegExp(`order number ${orderReference}\\b`));
  await press('Okay');
  expect(openRoutes().at(-1)).toBe('DeviceAddOnRegistration');
});

/** Starts with two orders that the phone has ended at the bank. Gives what lets the answer about the first arrive. */
async function startWithLost(status: string, customer = 'aina', prepareMore?: (next: Network) => void) {
  const path = endpoints.getDeviceAddOnPaymentStatus;
  const order = { kind: 'deviceAddOn' as const, systemName: 'QUASOR', accountNumbers: [], customer };
  const list = ['A', 'B'].map((transId) => ({ ...order, transId, orderNumber: transId, openedAt: Date.now() }));
  let release = (): void => undefined;
  const prepare = (next: Network) => {
    release = next.hold(path, { body: { status, payment_method: 'Credit Card' } });
    next.plan(path, { body: { status: 'UNSUCCESSFUL', payment_method: 'Credit Card' } });
    prepareMore?.(next);
  };
  ({ gateway } = await openScreen('Home', { signedInAs: customer, saved: { openedPayments: { list } }, prepare }));
  await comeToRest(gateway);
  return release;
}

test('what is asked about lost orders is neither told twice nor taken for the payment in progress', async () => {
  const answerFirst = await startWithLost('SUCCESSFUL');
  // Another tab has named it.
  store.dispatch(paymentSettled('A'));
  answerFirst();
  await comeToRest(gateway);
  expect(shownDialog()).toBeUndefined();

  const answerSecond = await startWithLost('PENDING');
  await begin('bill');
  answerSecond();
  await comeToRest(gateway);
  expect(store.getState().payment.global.paymentStatus).toEqual({});
});

test('a lost order is named once nothing else is under way or asked, as some customers are at every start', async () => {
  const answerBusy = await startWithLost('SUCCESSFUL');
  showActivityModalDispatch();
  answerBusy();
  await comeToRest(gateway);
  expect(shownDialog()).toBeUndefined();
  closeActivityModalDispatch();
  await waitFor(() => expect(shownDialog()).toBe('UNPLACED_ORDER'));

  const answer = await startWithLost('SUCCESSFUL', 'hafiz');
  answer();
  await comeToRest(gateway);
  expect(shownDialog()).toBe('CONT_PROFILE_VALIDATE');
  closeDialogDispatch();
  await waitFor(() => expect(shownDialog()).toBe('UNPLACED_ORDER'));
});

test('a lost order that is named before the question of the start keeps its dialog', async () => {
  let answerCheck = (): void => undefined;
  const answer = await startWithLost('SUCCESSFUL', 'hafiz', (next) => {
    answerCheck = next.hold(endpoints.requestVersionUpdate);
  });
  for (const state of ['background', 'active'] as const) await act(async () => setAppState(state));
  answer();
  await waitFor(() => expect(shownDialog()).toBe('UNPLACED_ORDER'));
  answerCheck();
  await comeToRest(gateway);
  expect(shownDialog()).toBe('UNPLACED_ORDER');
});

test.each(orderNames)('a payment that is pending orders nothing until it is good, and then once: %s', async (name) => {
  await startRun();
  await begin(name);
  const payment = await payAtGateway(gateway, 'PENDING');
  expect(await screen.findByText(/^Nothing is ordered yet/)).toBeTruthy();
  expect(screen.queryByText(/Thank you|\bPaid\b|Try Again/i)).toBeNull();
  await press(buttons[name].ask);
  expect(ordersSent()).toEqual([]);

  gateway.operator.payments.settle(payment, 'SUCCESSFUL');
  await press(buttons[name].ask);
  await seePaid(name);
  expect(ordersSent()).toEqual([name]);
});

test.each([
  ...orderNames.map((name) => ({ name, isPaid: true })),
  ...orderNames.map((name) => ({ name, isPaid: false })),
])('a gateway that never ends can be left, and what was paid is ordered: $name, $isPaid', async ({ name, isPaid }) => {
  await startRun();
  await begin(name);
  if (isPaid) endPayment(gateway, 'SUCCESSFUL');
  await pressBackKey();
  await press('Close');
  await press('Back');
  await press('LEAVE');
  if (isPaid) return seePaid(name);

  await screen.findByText(/^Nothing is ordered yet/);
  await pressAll(buttons[name].home, 'Back To Home');
  await waitFor(() => expect(openRoutes()).toEqual(['Tab']));
  expect(store.getState().payment.global.sendOrder).toBeNull();
  await begin(name);
  await payAtGateway(gateway);
  await seePaid(name);
});
