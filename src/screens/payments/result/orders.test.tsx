import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { VerdoQuasorPaymentGateway } from '@/components/payments/VerdoQuasorPaymentGateway';
import { endpoints } from '@/config/backEnd/endpoints';
import { returnAddress, returnAddress5g } from '@/config/payments/payments';
import { goBack, navigate, navigationRef } from '@/routes/navigate';
import { PaymentStatusBody } from '@/screens/payments/result/PaymentStatusBody';
import { VerdoPaymentStatus } from '@/screens/payments/result/VerdoPaymentStatus';
import { resetPaymentStatus, type Submission } from '@/store/payments/global';
import { paymentSettled } from '@/store/payments/opened';
import { handInOrders } from '@/store/payments/orders';
import {
  requestOwnerCreatedetailsOstra,
  requestOwnerCreatedetailsVerdo,
  requestOwnerCreatedetailsVerdoAddSupp,
  requestOwnerCreatedetailsVerdoCop,
} from '@/store/payments/paymentOwner.requests';
import { type AppThunk, store } from '@/store/store';
import { press } from '@/testing/controls';
import { freshStore } from '@/testing/openScreen';
import { endPayment, payAtGateway, pressBackKey } from '@/testing/payment';
import { here } from '@/testing/shown';
import { findWebPage } from '@/testing/webPage';

const { Navigator, Screen } = createNativeStackNavigator();

const order = {
  ...{ billingAccountNo: '4000400001', amount: '88.80', payerEmail: 'aina@example.com' },
  ...{ systemName: 'QUASOR', source: 'VIREVOR-ODA', mobileNo: '0123456789', orderTrxRefId: 'ORD1', revenueCode: '753' },
};

const run = (thunk: AppThunk<unknown>) => act(async () => void (await store.dispatch(thunk)));

/** Stands for the features that take orders: their records, and the routes that hold the pages of a payment. */
function open({ submission = 'TAKEN' as Submission, result = (<VerdoPaymentStatus />) as ReactNode } = {}) {
  const { gateway } = freshStore({ signedInAs: 'aina' });
  const account = gateway.operator.accounts.find(({ number }) => number === order.billingAccountNo);
  gateway.operator.payments.orders.set('ORD1', { person: 'aina', cents: 88_80, account });

  const steps: string[] = [];
  const step =
    <Result,>(name: string, then?: () => Result) =>
    () =>
    () => {
      steps.push(name);
      return then?.() as Result;
    };
  const common = {
    orderNumber: () => 'ORD1',
    beforePayment: step('beforePayment'),
    submit: step('submit', async () => submission),
  };
  const wizard = {
    showGateway: step('showGateway', () => navigate('VerdoPaymentContainer')),
    showResult: step('showResult', () => navigate('VerdoReceiptContainer')),
  };
  const tryAgain = step('tryAgain', () => {
    store.dispatch(resetPaymentStatus());
    return store.dispatch(requestOwnerCreatedetailsVerdoCop(order));
  });
  const verdo = { ...common, tryAgain, abandon: step('abandon') };
  const follow = (ended: Submission) => () => ended === 'TAKEN' && navigate('ConfirmationChangePlan');
  const submitted = { ...verdo, follow, release: step('release'), reset: step('reset') };
  handInOrders({
    signUp: { ...common, ...wizard, accountCode: () => 'AC9', foreignerCharge: () => 300 },
    deviceAddOn: { ...verdo, ...wizard, showConfirmation: step('showConfirmation') },
    changeOfPlan: submitted,
    supplementaryLines: submitted,
  });

  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Navigator>
          {['Tab', 'ConfirmationChangePlan', 'AccountDetails'].map((name) => (
            <Screen key={name} name={name}>
              {() => null}
            </Screen>
          ))}
          <Screen name="VerdoPaymentContainer" component={VerdoQuasorPaymentGateway} />
          <Screen name="VerdoReceiptContainer">{() => result}</Screen>
        </Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return { gateway, steps };
}

test.each([
  ['a change of plan', requestOwnerCreatedetailsVerdoCop],
  ['added lines', requestOwnerCreatedetailsVerdoAddSupp],
])('%s, paid behind a broken page, is submitted once however often its result opens', async (_, start) => {
  const { gateway, steps } = open();
  await run(start(order));
  const page = await findWebPage();
  expect(endPayment(gateway, 'SUCCESSFUL').returnUrl).toBe(returnAddress5g);
  await page.open('https://gateway.example', 'Proxy Error');
  await waitFor(() => expect(here()).toBe('ConfirmationChangePlan'));

  await act(async () => navigate('VerdoPaymentContainer'));
  await act(async () => navigate('VerdoReceiptContainer'));
  expect(await screen.findByText('We have received your RM 88.80.')).toBeTruthy();
  expect(steps).toEqual(['beforePayment', 'submit']);
});

test.each([
  ['SUCCESSFUL', /RM 88\.80 but we encountered a problem/, ['submit', 'reset']],
  ['UNSUCCESSFUL', 'Yikes,', ['release', 'reset']],
] as const)('a change of plan that is %s, and would be refused, says %s', async (status, text, after) => {
  const { gateway, steps } = open({ submission: 'REFUSED' });
  await run(requestOwnerCreatedetailsVerdoCop(order));
  await payAtGateway(gateway, status);
  expect(await screen.findByText(text)).toBeTruthy();
  await pressBackKey();
  expect(here()).toBe('Tab');
  expect(steps.slice(1)).toEqual(after);
});

test.each([{ status: 500 }, { body: {} }])(
  'an order behind a broken page whose status can not be had is not called unpaid, and is asked for again: %j',
  async (answer) => {
    const { gateway, steps } = open();
    await run(requestOwnerCreatedetailsVerdoCop(order));
    const page = await findWebPage();
    endPayment(gateway, 'SUCCESSFUL');
    gateway.plan(endpoints.getPaymentStatusOstra, answer);
    await page.open('https://gateway.example', '502 Bad Gateway');
    expect(await screen.findByText('Hold on!')).toBeTruthy();
    await press('Check Again');
    await waitFor(() => expect(here()).toBe('ConfirmationChangePlan'));
    expect(steps).toEqual(['beforePayment', 'submit']);
  },
);

test('a declined order keeps its result through a retry that fails, and is paid by the next', async () => {
  const { gateway, steps } = open();
  await run(requestOwnerCreatedetailsVerdoCop(order));
  await payAtGateway(gateway, 'UNSUCCESSFUL');
  gateway.plan(endpoints.request5gOwnerCreatedetailsVemu, { status: 500 });
  await press('Try Again');
  await waitFor(() => expect(store.getState().payment.paymentOwner.error).toBeTruthy());
  expect(screen.getByText('BACK TO HOME')).toBeTruthy();

  await press('Try Again');
  await waitFor(() => expect(here()).toBe('VerdoPaymentContainer'));
  await payAtGateway(gateway);
  await waitFor(() => expect(here()).toBe('ConfirmationChangePlan'));
  expect(steps.filter((name) => name === 'submit')).toHaveLength(1);
});

test('the wizard of a device goes on to its confirmation, and to the result only after a broken page', async () => {
  const { gateway, steps } = open();
  await run(requestOwnerCreatedetailsVerdo(order));
  expect(gateway.requestsTo(endpoints.request5gOwnerCreatedetailsVemu)[0]?.body.billings).toEqual([
    { billingAccountNo: '4000400001', amount: '88.80', priceBeforeTax: '', taxAmount: '' },
  ]);
  expect((await payAtGateway(gateway, 'UNSUCCESSFUL')).returnUrl).toBe(returnAddress);
  expect(steps).toEqual(['beforePayment', 'showGateway', 'showConfirmation']);

  await act(async () => goBack());
  store.dispatch(paymentSettled(store.getState().payment.global.transId));
  await run(requestOwnerCreatedetailsVerdo(order));
  endPayment(gateway, 'UNSUCCESSFUL');
  await (await findWebPage()).open('https://gateway.example', '404 Not Found');
  expect(await screen.findByText('Yikes,')).toBeTruthy();
  expect(gateway.requestsTo(endpoints.getDeviceAddOnPaymentStatus)).toHaveLength(1);
  expect(screen.queryByText(/Try Again|BACK TO HOME/)).toBeNull();
});

test.each([
  ['Locked device is expired', 'Order has reached timeout.', 'AccountDetails'],
  ['locked device is expired', 'Unable to proceed', 'Tab'],
])('a start that is refused with "%s" says "%s"', async (message, title, exit) => {
  const { gateway, steps } = open();
  gateway.operator.payments.orders.set('ORD1', { person: 'aina', cents: 88_80, refusal: () => message });
  const { global: before } = store.getState().payment;
  await run(requestOwnerCreatedetailsVerdoAddSupp(order));
  expect(store.getState().payment.global).toBe(before);
  const { dialog } = store.getState().app;
  expect(dialog.title).toBe(title);
  await act(async () => dialog.onButtonPress?.());
  expect([here(), steps.includes('abandon')]).toEqual([exit, exit !== 'Tab']);
});

test.each([
  ['PENDING', 'Hold on!', 1],
  ['UNSUCCESSFUL', 'Yikes,', 0],
] as const)('a sign-up that is %s says "%s", and leaves the way on to its wizard', async (status, title, numbers) => {
  const { gateway } = open({ result: <PaymentStatusBody footerButtonHide /> });
  await run(requestOwnerCreatedetailsOstra());
  expect(gateway.requestsTo(endpoints.requestQuasorCreatedetailsOstra)[0]?.body).toEqual({
    ...{ URL: returnAddress, orderTrxRefId: 'ORD1', AccountCode: 'AC9', RevenueCode: 752 },
    IdValue: store.getState().persist.profile.idValue,
  });
  await payAtGateway(gateway, status, 'wallet');
  expect(await screen.findByText(title)).toBeTruthy();
  expect(screen.getByText('18')).toBeTruthy();
  expect(screen.queryAllByText('ORD1')).toHaveLength(numbers);
  expect(screen.queryByText(/Reference Number|Would you like to|CONTINUE/)).toBeNull();
});
