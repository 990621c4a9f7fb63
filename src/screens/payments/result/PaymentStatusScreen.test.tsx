import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert, Linking } from 'react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { returnAddress } from '@/config/payments/payments';
import { told } from '@/platform/vendors/outsideServices';
import { navigate, navigationRef, openRoutes } from '@/routes/navigate';
import { getAccountSummary } from '@/store/accounts/accountDetails.requests';
import { getAccountMainSuccess } from '@/store/accounts/details';
import { getAccountMainV3v3 } from '@/store/accounts/details.requests';
import { loginAction } from '@/store/identity/profile.signIn';
import { openNamedRoute } from '@/store/messages/openFromOutside';
import { getOfferv3 } from '@/store/offers/offer.requests';
import { paymentCreated } from '@/store/payments/global';
import { requestGuestCreatedetailsIpay88 } from '@/store/payments/paymentGuest.requests';
import { getNonOwnerAccountVarification } from '@/store/payments/paymentNonOwner.requests';
import { bulkRequestOwnerCreatedetailsVemu } from '@/store/payments/paymentOwner.requests';
import { type AppThunk, store } from '@/store/store';
import { setAppState } from '@/store/ui/app.dispatchers';
import { press, pressLabel } from '@/testing/controls';
import { openAccount } from '@/testing/openAccount';
import { comeToRest, openScreen } from '@/testing/openScreen';
import { endPayment, payAtGateway, pressBackKey } from '@/testing/payment';
import { shownDialog } from '@/testing/shown';
import { findWebPage } from '@/testing/webPage';
import type { GatewayPayment } from '../../../../backend/payments/payments';

const house = { billNo: '', billingAccountNo: '1000100001', amount: '1200.25' };
const linked = { billNo: '', billingAccountNo: '1000100011', amount: '59.00' };

const run = (thunk: AppThunk<unknown>) => act(async () => void (await store.dispatch(thunk)));
const logged = (label: string) =>
  told.map(({ values }) => values[1] as { event_label?: string }).filter((event) => event?.event_label === label);

async function pay(bills = [house], options: Parameters<typeof openScreen<'About'>>[1] = {}) {
  const { gateway } = await openScreen('About', { signedInAs: 'aina', ...options });
  await run(bulkRequestOwnerCreatedetailsVemu(bills));
  return gateway;
}

beforeEach(() => told.splice(0));

describe('a bill', () => {
  test.each([
    ['SUCCESSFUL', true],
    ['PENDING', true],
    ['whose status can not be had', true],
    ['UNSUCCESSFUL', false],
  ] as const)('with a payment %s is paid again only after a question: %s', async (status, isAsked) => {
    const gateway = await pay();
    const isKnown = status !== 'whose status can not be had';
    if (!isKnown) gateway.plan(endpoints.getPaymentStatusVemu, { status: 500 });
    await payAtGateway(gateway, isKnown ? status : 'UNSUCCESSFUL');
    await press('BACK TO HOME');
    await comeToRest(gateway);
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 24 * 3_600_000);
    // However old what is due may be: the list has come anew since, but not its bills.
    const accounts = new Set(gateway.requestsTo(endpoints.getBillings).map(({ body }) => JSON.stringify(body)));
    gateway.plan(endpoints.getBillings, { status: 500, times: accounts.size });
    await run(getAccountMainV3v3());
    await run(bulkRequestOwnerCreatedetailsVemu([linked, house]));
    expect(shownDialog()).toBe(isAsked ? 'PAY_AGAIN' : undefined);
    if (isAsked) {
      expect(openRoutes()).toEqual(['Tab']);
      // Then they do, and nobody is asked any more.
      await run(getAccountMainV3v3());
      await run(bulkRequestOwnerCreatedetailsVemu([linked, house]));
    }
    expect(openRoutes()).toEqual(['Tab', 'PaymentGatewayVemuScreen']);
    clock.mockRestore();
  });

  test('that a guest has paid is not paid again unasked after they have signed in; another one is', async () => {
    const { gateway } = await openScreen('Home');
    await run(requestGuestCreatedetailsIpay88({ billingAccountNo: '1000100001', amount: '7', email: 'a@example.com' }));
    await payAtGateway(gateway);
    await press('BACK TO HOME');
    gateway.whoSignsIn = 'aina';
    await run(loginAction('', 'personal'));
    await comeToRest(gateway);
    await run(bulkRequestOwnerCreatedetailsVemu([linked]));
    expect([shownDialog(), openRoutes()]).toEqual([undefined, ['Tab', 'PaymentGatewayVemuScreen']]);
    await run(bulkRequestOwnerCreatedetailsVemu([house]));
    expect(shownDialog()).toBe('PAY_AGAIN');

    // Some accounts have another number than their bills.
    await pressLabel('Close');
    const accounts = store.getState().persist.cacheState.accounts.list_of_accounts.slice(0, 1);
    const renamed = accounts.map((entry) => ({ ...entry, AccountNumber: '1000100002' }));
    store.dispatch(getAccountMainSuccess({ accounts: renamed, state: 'COMPLETE', isLoading: false }));
    await run(bulkRequestOwnerCreatedetailsVemu([{ ...house, billingAccountNo: '1000100002' }]));
    expect(shownDialog()).toBe('PAY_AGAIN');
  });
});

describe('the page of a gateway', () => {
  test.each([
    ['aina@example.com', /&PYMT_IND=tokenization&PYMT_CRITERIA=registration$/],
    ['', /&PYMT_IND=&PYMT_CRITERIA=$/],
  ])('of a customer with the e-mail "%s" is left only after a question', async (email, ending) => {
    await pay([house], { saved: { profile: { email } } });
    const page = await findWebPage();
    expect(page.system.source.uri).toMatch(/\?AMOUNT=1200\.25&/);
    expect(page.system.source.uri).toMatch(ending);
    fireEvent.press(screen.getByLabelText('Back'));
    fireEvent.press(await screen.findByLabelText('Close'));
    expect(openRoutes()).toEqual(['Tab', 'About', 'PaymentGatewayVemuScreen']);
    await pressBackKey();
    await press('LEAVE');
    await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Account'));
    expect(openRoutes()).toEqual(['Tab']);
  });

  test('leads into a wallet, and waits for whoever comes back; a missing one is told', async () => {
    const gateway = await pay();
    const page = await findWebPage();
    const openURL = jest.spyOn(Linking, 'openURL').mockRejectedValueOnce(new Error('No Activity found'));
    const alert = jest.spyOn(Alert, 'alert');
    await page.open('wallet://pay?id=1');
    await waitFor(() => expect(alert).toHaveBeenCalledTimes(1));

    openURL.mockResolvedValueOnce(true);
    await page.open('wallet://pay?id=1');
    act(() => setAppState('background'));
    act(() => setAppState('active'));
    await payAtGateway(gateway);
    await screen.findByText('Thank you!');
    expect(openURL.mock.calls).toEqual([['wallet://pay?id=1'], ['wallet://pay?id=1']]);
    expect(alert).toHaveBeenCalledTimes(1);
  });

  test('that ends under that question takes it away', async () => {
    const gateway = await pay();
    await findWebPage();
    await pressBackKey();
    await screen.findByText('LEAVE');
    await payAtGateway(gateway);
    await screen.findByText('Thank you!');
    expect(store.getState().app.dialog.isVisible).toBe(false);
  });

  test('that is cancelled after the bank has taken the money leaves the bill paid', async () => {
    const { gateway } = await openAccount('About', '1000100001');
    await run(bulkRequestOwnerCreatedetailsVemu([house]));
    await findWebPage();
    endPayment(gateway, 'SUCCESSFUL');
    await pressBackKey();
    await press('LEAVE');
    expect(await screen.findByText('RM 34.25')).toBeTruthy();
  });

  test('gives way to the notice of maintenance', async () => {
    await pay([house], { prepare: ({ operator }) => void operator.underMaintenance.add('Pay') });
    expect(await screen.findByText(/undergoing\smaintenance/)).toBeTruthy();
    expect(screen.queryByTestId('web view')).toBeNull();
  });

  test('lies under the check of a listed account, and waits for the confirmation of any other', async () => {
    await openAccount('About', '1000100001');
    const check = (BillingAccountNo: string) =>
      run(getNonOwnerAccountVarification({ BillingAccountNo, AmountToBePaid: '5', Email: 'a@example.com' }));
    await check('1000100012');
    expect(openRoutes()).toEqual(['Tab', 'About', 'PayNonOwnerVerificationScreen']);
    await act(async () => navigate('About'));
    await check('1000100011');
    expect(openRoutes()).toEqual(['Tab', 'About', 'PaymentGatewayVemuScreen', 'PayNonOwnerVerificationScreen']);
  });

  test('that stays on the response page of iPay88 ends after 25 seconds', async () => {
    const { gateway } = await openScreen('Home');
    await run(requestGuestCreatedetailsIpay88({ billingAccountNo: '1000100012', amount: '7', email: 'a@example.com' }));
    const page = await findWebPage();
    await pressBackKey();
    endPayment(gateway, 'SUCCESSFUL');
    jest.useFakeTimers();
    await page.open(gateway.operator.atSite('/ePayment/response?Status=1'));
    await act(() => jest.advanceTimersByTimeAsync(24_000));
    expect(openRoutes()).toEqual(['Tab', 'PaymentGatewayIpay88Screen']);
    await act(() => jest.advanceTimersByTimeAsync(1_000));
    jest.useRealTimers();
    expect(await screen.findByText('We have received your RM 7.00.')).toBeTruthy();
  });

  test('and the receipt ask nothing without a payment, and hold nobody', async () => {
    const { gateway } = await openScreen('PaymentGatewayVemuScreen', { signedInAs: 'aina' });
    expect(screen.queryByTestId('web view')).toBeNull();
    await pressBackKey();
    expect(openRoutes()).toEqual(['Tab']);
    await act(async () => navigate('PaymentStatusScreen'));
    await waitFor(() => expect(openRoutes()).toEqual(['Tab', 'PayScreen']));
    expect(gateway.requestsTo(endpoints.getPaymentStatusVemu)).toEqual([]);
  });
});

describe('the receipt', () => {
  test('thanks for what was paid, lowers what is owed, and leads to a fresh Pay screen', async () => {
    const { gateway } = await openAccount('About', '1000100001');
    await run(getAccountSummary(store.getState().accounts.details.current_account));
    await run(bulkRequestOwnerCreatedetailsVemu([house, linked]));
    const { receipt, reference } = await payAtGateway(gateway, 'SUCCESSFUL', 'wallet');

    expect(await screen.findByText('We have received your RM 1,259.25.')).toBeTruthy();
    for (const text of [
      receipt,
      reference,
      'TNG eWallet',
      '1000100011',
      'RM 59.00',
      'RM 1200.25',
      'Enjoying the app?',
    ]) {
      expect(screen.getByText(text)).toBeTruthy();
    }
    expect(screen.queryByText('Account No.')).toBeNull();
    const [first] = store.getState().persist.cacheState.accounts.list_of_accounts;
    expect(first?.latestDueUnbilledUsage?.OutstandingAmount).toBe('34.25');
    expect(logged('PAY_SUCCESS')).toMatchObject([{ planName: 'zelvo Home 300Mbps', SerialNumber_1: '0377280014' }]);
    const reminder = () => store.getState().persist.greetings.greetingList?.find((one) => one.category === 'BILLING');
    await waitFor(() => expect(reminder()?.personalizedMessage).toMatch(/^RM 34\.25 for My House/));

    await press('Make another payment');
    await waitFor(() => expect(openRoutes()).toEqual(['Tab', 'PayScreen']));
  });

  test.each([
    ['UNSUCCESSFUL', 'Yikes,', 'Try Again'],
    ['PENDING', 'Hold on!', 'Make another payment'],
  ] as const)('of a payment that is %s says "%s"', async (status, title, link) => {
    await payAtGateway(await pay(), status);
    expect(await screen.findByText(title)).toBeTruthy();
    expect(screen.getByText(link)).toBeTruthy();
    expect(screen.queryByText('Enjoying the app?')).toBeNull();
    expect(logged('PAY_UNSUCCESS')).toHaveLength(1);
    await pressBackKey();
    expect(openRoutes()).toEqual(['Tab']);
  });

  test.each(['a broken page', 'a page that does not load'])('after %s says what the back end says', async (how) => {
    const gateway = await pay();
    const page = await findWebPage();
    endPayment(gateway, 'SUCCESSFUL');
    if (how === 'a broken page') await page.open('https://gateway.example', '502 Bad Gateway');
    else await page.fail('gateway.example/start?CUSTEMAIL=aina@example.com');
    await page.open(returnAddress);
    expect(await screen.findByText('Thank you!')).toBeTruthy();
    expect(gateway.requestsTo(endpoints.getPaymentStatusVemu)).toHaveLength(1);
    expect(JSON.stringify(logged('LOAD_CONTENT_WEBPAGE'))).toMatch(/\[(502 Bad Gateway|gateway\.example\/start)\]/);
  });

  test('does not thank for the last payment when the status of this one can not be had', async () => {
    const gateway = await pay();
    await payAtGateway(gateway);
    await press('BACK TO HOME');
    await run(bulkRequestOwnerCreatedetailsVemu([linked]));
    gateway.plan(endpoints.getPaymentStatusVemu, { status: 500 });
    await payAtGateway(gateway, 'UNSUCCESSFUL');
    expect(await screen.findByText('Hold on!')).toBeTruthy();
    expect(screen.queryByText(/1,200\.25/)).toBeNull();
    expect(logged('PAY_UNSUCCESS')).toEqual([]);
  });

  test.each([500, 429])(
    'of a payment whose status gets a %i names no amount, and "Check Again" asks instead of paying',
    async (status) => {
      const gateway = await pay();
      gateway.plan(endpoints.getPaymentStatusVemu, { status });
      await payAtGateway(gateway);
      expect(await screen.findByText('RM -.--')).toBeTruthy();
      const due = () => store.getState().persist.cacheState.accounts.list_of_accounts[0]?.latestDueUnbilledUsage;
      await waitFor(() => expect(due()?.OutstandingAmount).toBe('34.25'));

      await press('Check Again');
      expect(await screen.findByText('We have received your RM 1,200.25.')).toBeTruthy();
      expect(logged('PAY_SUCCESS')).toHaveLength(1);
    },
  );

  test('stays when the requests that follow the payment are too many', async () => {
    const gateway = await pay();
    await comeToRest(gateway);
    for (const path of [endpoints.getAccountMainV3, endpoints.getHomeGreetings]) gateway.plan(path, { status: 429 });
    await payAtGateway(gateway);
    expect(await screen.findByText('Thank you!')).toBeTruthy();
    await comeToRest(gateway);
    expect(openRoutes().at(-1)).toBe('PaymentStatusScreen');
  });

  test('offers the smart devices, and takes no part in a payment that is made on top of it', async () => {
    const gateway = await pay();
    await run(getOfferv3());
    await payAtGateway(gateway);
    await press('Buy Now');
    await waitFor(() => expect(openRoutes()?.at(-1)).toBe('SpecialOffer'));
    expect(store.getState().addon.setAddon.selectedAddon?.campaignCategory).toBe('SMARTDEVICE');

    await run(getNonOwnerAccountVarification({ BillingAccountNo: '1000100012', AmountToBePaid: '5', Email: 'a@b.my' }));
    expect(gateway.requestsTo(endpoints.getPaymentStatusVemu)).toHaveLength(1);
  });
});

describe('the roaming deposit', () => {
  async function startDeposit() {
    const { gateway } = await openAccount('AccountDetails', '4000400001');
    fireEvent.press(await screen.findByRole('checkbox', { name: /International Roaming.*0123456702/ }));
    await press('Yes, Confirm');
    await press('Make Payment');
    return { gateway };
  }

  async function payDeposit(status: GatewayPayment['status']) {
    const { gateway } = await startDeposit();
    const payment = await payAtGateway(gateway, status);
    await screen.findByText('BACK TO APP');
    return {
      payment,
      gateway,
      switches: () => gateway.requestsTo(endpoints.requestActivateQuasorAddOn).map(({ body }) => body),
    };
  }

  test.each([
    ['its button', () => press('BACK TO APP')],
    ['the back key', pressBackKey],
    ['an offer', () => press('Buy Now')],
  ])('switches roaming on for its line at once, and once: the receipt is left by %s', async (how, leave) => {
    const { gateway, switches } = await payDeposit('SUCCESSFUL');
    expect(gateway.requestsTo(endpoints.requestQuasorOwnerCreatedetailsInternationalRoaming)[0]?.body).toMatchObject({
      mobileNo: '0123456702',
      revenueCode: 755,
      billings: [{ billingAccountNo: '4000400001', amount: '300' }],
    });
    expect(await screen.findByText(/subscribe to International Roaming for \+60123456702/)).toBeTruthy();
    await press('Okay');
    await leave();
    if (how !== 'an offer') expect(openRoutes()).toEqual(['Tab', 'AccountDetails']);
    expect(switches()).toMatchObject([{ SubscriberId: 'SUB0123456702', OfferingPrice: '300' }]);
  });

  test.each([{ status: 500 }, { status: 429 }])(
    'that was paid says when roaming could not be switched on, and does so by a press: %j',
    async (answer) => {
      const { gateway } = await startDeposit();
      gateway.plan(endpoints.requestActivateQuasorAddOn, answer);
      await payAtGateway(gateway);
      await press('Okay');
      expect(screen.getByText(/received your RM 300.00, but your order may not have been sent/)).toBeTruthy();
      // No link closes it unasked.
      await act(async () => openNamedRoute('ExistingPlans'));
      expect(shownDialog()).toBe('LEAVE_PAGE');
      await pressLabel('Close');
      await press('Send Order');
      expect(await screen.findByText(/subscribe to International Roaming/)).toBeTruthy();
      expect(screen.queryByText(/may not have been sent/)).toBeNull();
      expect(gateway.operator.payments.all).toHaveLength(1);
    },
  );

  test('of an older system, which switches roaming on by itself, is followed by no order', async () => {
    const { gateway } = await startDeposit();
    await findWebPage();
    store.dispatch(paymentCreated({ ...store.getState().payment.global, systemName: 'KELVA' }));
    await payAtGateway(gateway);
    expect(screen.getByText(/subscribe to International Roaming/)).toBeTruthy();
    expect(gateway.requestsTo(endpoints.requestActivateQuasorAddOn)).toEqual([]);
  });

  test('that was paid at a gateway which is left switches roaming on all the same', async () => {
    const { gateway } = await startDeposit();
    await findWebPage();
    endPayment(gateway, 'SUCCESSFUL');
    await pressBackKey();
    await press('LEAVE');
    expect(await screen.findByText(/subscribe to International Roaming/)).toBeTruthy();
    expect(openRoutes()).toEqual(['Tab']);
  });

  test('holds the back key until its result is known', async () => {
    const { gateway } = await startDeposit();
    const answer = gateway.hold(endpoints.getPaymentStatusVemu);
    await payAtGateway(gateway);
    await pressBackKey();
    answer();
    expect(await screen.findByText('Thank you!')).toBeTruthy();
  });

  test.each([
    ['UNSUCCESSFUL', ['Tab', 'AccountDetails']],
    ['PENDING', ['Tab']],
  ] as const)('that is %s switches nothing on', async (status, routes) => {
    const { switches } = await payDeposit(status);
    await press('BACK TO APP');
    await waitFor(() => expect(openRoutes()).toEqual(routes));
    expect(switches()).toEqual([]);
  });

  test('that was pending is asked about again, and switches roaming on once it is good', async () => {
    const { gateway, payment, switches } = await payDeposit('PENDING');
    gateway.plan(endpoints.getPaymentStatusVemu, { status: 500 });
    await press('Check Again');
    await screen.findByText('RM -.--');
    expect(switches()).toEqual([]);
    gateway.operator.payments.settle(payment, 'SUCCESSFUL');
    await press('Check Again');
    await screen.findByText('Thank you!');
    expect(switches()).toHaveLength(1);
  });
});
