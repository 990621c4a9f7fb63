import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { type EndpointKey, endpoints } from '@/config/backEnd/endpoints';
import { navigate, openRoutes } from '@/routes/navigate';
import type { SimAddressInfo } from '@/services/types/lineServices';
import { type AccountCard, profilingData } from '@/store/accounts/accountUtils';
import { getAccountMainV3v3, setCurrentAccount } from '@/store/accounts/details.requests';
import { getAddonSubscribed } from '@/store/addOns/getAddon.requests';
import { startChangeOfPlan } from '@/store/mobileLines/starts';
import { store } from '@/store/store';
import * as cart from '@/testing/cartScreens';
import { button, consentToAll, press, pressButton, type } from '@/testing/controls';
import { chooseOn, confirmDevice, openCatalogue, WAIVED } from '@/testing/devices';
import type { Network } from '@/testing/network';
import { chooseAccount, openAccount } from '@/testing/openAccount';
import { chooseLine, openLine } from '@/testing/openLine';
import { comeToRest, openScreen } from '@/testing/openScreen';
import { pressBackKey } from '@/testing/payment';
import { reach } from '@/testing/shown';
import { freeNumbers } from '@/testing/signUp';
import { pickFibre } from '@/testing/streaming';
import { settle } from '@/testing/time';
import type { StreamingAppEntitlement } from '@/utils/products/streamingApps';

const HOME = '1000100001';
const OTHER_HOME = '1000100002';
const MOBILE = '4000400001';
const LINE = '0123456789';
const FINALIZE = 'PROCEED TO FINALIZE ORDER';

const openNumber = () => store.getState().accounts.details.current_account.billingAccountNumber;

const idle = () => waitFor(() => expect(store.getState().app.activityModal.isVisible).toBe(false));

async function pressWhenIdle(text: string) {
  await screen.findByText(text);
  await idle();
  await press(text);
}

/** What a message leads to: the plans of another home. Then the way back. */
async function lookAtAnotherHome(meanwhile?: () => Promise<unknown>): Promise<void> {
  await idle();
  const routes = openRoutes();
  await act(async () => navigate('ExistingPlans'));
  await pressButton(`Proceed, ${OTHER_HOME}`);
  await reach('ChangePlanList');
  expect(openNumber()).toBe(OTHER_HOME);
  await meanwhile?.();
  while (openRoutes().length > routes.length) await pressBackKey();
  expect(openRoutes()).toEqual(routes);
}

interface Flow {
  /** As far as the last page. */
  begin: () => Promise<Network>;
  submit: () => Promise<void>;
  sends: EndpointKey;
  body: object;
}

async function editAddress() {
  const { gateway } = await openAccount('AccountEditAddress', MOBILE);
  await type('STREET', 'Teratai');
  return gateway;
}

async function editEmail() {
  const { gateway } = await openAccount('AccountEdit', MOBILE);
  await pressButton('EDIT BILLING EMAIL');
  await type('BILLING EMAIL', 'new@example.com');
  return gateway;
}

async function saveEmail() {
  await pressButton('SAVE BILLING EMAIL');
  await press('Yes, Confirm');
}

async function chooseApp() {
  const { gateway, open } = await pickFibre('aina');
  await open('AccountDetails');
  await screen.findByText('Service Details');
  await open('TvappAlacarteList');
  await pressButton('ADD Melodo');
  await pressButton('NEXT');
  await screen.findByText('Verified');
  await consentToAll();
  return gateway;
}

async function chooseNetflixPlan() {
  const { gateway, open } = await pickFibre('aina');
  await open('TvappNetflixChangePlan');
  fireEvent.press(await screen.findByRole('radio', { name: /Premium/ }));
  await pressButton('NEXT');
  await screen.findByText('Ultra HD Enabled');
  await consentToAll();
  return gateway;
}

const arenix = { ottMerchantId: 35, ottName: 'Arenix', ottPlanId: 'P1', ottTxnId: 42 } as StreamingAppEntitlement;

async function switchApp() {
  const { gateway, open } = await pickFibre('aina');
  await open('TvappSwitchList', { ottPlanId: 'P11', selectedAppToSwitch: arenix });
  fireEvent.press((await screen.findAllByRole('radio'))[0] as never);
  await pressButton('NEXT');
  await consentToAll();
  return gateway;
}

async function changeMobilePlan() {
  const { gateway } = await openLine('About', LINE);
  await store.dispatch(startChangeOfPlan(store.getState().accounts.accountDetails.currentService));
  await press('zelvo Mobile 159');
  await press('CHANGE PLAN');
  fireEvent.press(await screen.findByRole('checkbox'));
  return gateway;
}

async function openAddOns() {
  const { gateway } = await openLine('AccountTopup', LINE);
  await screen.findByText('20GB Family Data');
  return gateway;
}

async function buyAddOn() {
  await press('20GB Family Data');
  await press('Yes, Confirm');
}

async function askForSubsidy() {
  const { gateway } = await openLine('AccountDetails', '0126655447');
  await press('CLAIM NOW');
  await press(/I have read the Privacy Notice/);
  return gateway;
}

/** RM 899, and nothing upfront. */
async function chooseDevice() {
  const gateway = await openCatalogue(WAIVED);
  fireEvent.press(chooseOn('Orbel Phone X2', 'Midnight', '128GB', '24 months').getByText('ADD DEVICE'));
  confirmDevice();
  await pressWhenIdle('CONTINUE');
  await screen.findByText(FINALIZE);
  return gateway;
}

async function payDevice() {
  await pressWhenIdle(FINALIZE);
  await pressWhenIdle('PAY');
}

async function addLine() {
  const { gateway } = await openAccount('AccountDetails', MOBILE);
  await cart.press('+ Add Supplementary Line', 'link');
  await cart.press('Next');
  await cart.press('Select Number', 'link');
  await cart.press(freeNumbers[0], 'radio');
  await cart.press('CONFIRM');
  await cart.press('AGREE & SUBMIT');
  await reach('ReviewChangePlan');
  fireEvent.press(await screen.findByRole('checkbox'));
  return gateway;
}

const submit = () => pressButton('SUBMIT');

const mobileProfile = { accountProfileUpdate: { billContactInformation: { contactPersonId: `P${MOBILE}` } } };
const stream = { accountId: 'aina.rahman@zelvo' };
const billed = (amount: number) => ({ billings: [{ billingAccountNo: MOBILE, amount }] });

const flows: Record<string, Flow> = {
  'a billing address': {
    begin: editAddress,
    submit: () => press('Save'),
    sends: 'requestUpdateBillingProfile',
    body: mobileProfile,
  },
  'a billing e-mail': {
    begin: editEmail,
    submit: saveEmail,
    sends: 'requestUpdateBillingProfile',
    body: mobileProfile,
  },
  'an a-la-carte app': {
    begin: chooseApp,
    submit,
    sends: 'requestTvAppsActivation',
    body: { ...stream, tvPackName: 'Family Pack' },
  },
  'a Netflix plan': { begin: chooseNetflixPlan, submit, sends: 'requestNetflixChangePlanOrder', body: stream },
  'a switch of apps': { begin: switchApp, submit, sends: 'requestTvAppsSwap', body: stream },
  'a change of mobile plan': {
    begin: changeMobilePlan,
    submit: () => press('AGREE & SUBMIT'),
    sends: 'requestRelocation',
    body: { data: expect.arrayContaining([{ key: 'BillingAccountNumber', value: MOBILE }]) },
  },
  'a mobile add-on': {
    begin: openAddOns,
    submit: buyAddOn,
    sends: 'requestBuy5gQuasorTopupServices',
    body: { BillingAccountNo: MOBILE, SubscriberId: `SUB${LINE}` },
  },
  'the subsidy': {
    begin: askForSubsidy,
    submit: () => press('CLAIM'),
    sends: 'setQuasorPrihatinRegister',
    body: { SubscriberId: 'SUB0126655447' },
  },
  'the payment of added lines': {
    begin: addLine,
    submit: () => press('AGREE & SUBMIT'),
    sends: 'request5gOwnerCreatedetailsVemu',
    body: billed(39),
  },
  'the payment of a device': {
    begin: chooseDevice,
    submit: payDevice,
    sends: 'request5gOwnerCreatedetailsVemu',
    body: billed(899),
  },
};

test.each(Object.entries(flows))('%s is for what its screen was opened for', async (_, flow) => {
  const gateway = await flow.begin();
  await lookAtAnotherHome();
  await flow.submit();
  await waitFor(() => expect(gateway.requestsTo(endpoints[flow.sends])).toHaveLength(1));
  expect(gateway.requestsTo(endpoints[flow.sends])[0]?.body).toMatchObject(flow.body);
});

/** In the middle of that detour, the first home is chosen again. */
async function lookAtThisHomeToo() {
  await pressBackKey();
  await pressButton('Proceed, My House');
  await reach('ChangePlanList');
}

test.each([
  ['Transactions', /^RM /],
  ['AccountDetails', 'MY ENTERTAINMENT'],
  ['ChangePlanListAssessment', 'zelvo Home 1Gbps'],
] as const)('%s still shows what it was opened with', async (route, text) => {
  const { gateway } = await openAccount('AccountSummary', HOME);
  await comeToRest(gateway);
  await act(async () => navigate(route));
  const shown = (await screen.findAllByText(text)).length;
  for (const detour of [undefined, lookAtThisHomeToo]) {
    await lookAtAnotherHome(detour);
    expect(screen.getAllByText(text)).toHaveLength(shown);
  }
});

/** A link leads elsewhere, and from there to the details of another service. Then the way back. */
async function lookAtDetails(gateway: Network, choose: () => unknown): Promise<void> {
  await comeToRest(gateway);
  await act(async () => navigate('RewardsScreen'));
  await act(async () => choose());
  await act(async () => navigate('AccountDetails'));
  await comeToRest(gateway);
  await pressBackKey();
  await pressBackKey();
}

test('the TV pack of a home does not count for the one that was looked at over its screen', async () => {
  const { gateway } = await openAccount('TvpackList', HOME);
  await store.dispatch(getAddonSubscribed(store.getState().accounts.details.current_account));
  await lookAtDetails(gateway, () => chooseAccount(OTHER_HOME));
  expect(store.getState().tvPacks.tvPackDetails).not.toEqual({});
  await act(() => chooseAccount(OTHER_HOME));
  expect(store.getState().tvPacks.tvPackDetails).toEqual({});
});

test('a SIM card on its way to one line does not hold back that of another', async () => {
  const { gateway } = await openLine('SimCardReplacement', '0126655447', ({ operator }) =>
    operator.mobile.simOrders.set(LINE, { orderId: 'S1', address: {} as SimAddressInfo }),
  );
  await screen.findByText('Select reason');
  await lookAtDetails(gateway, () => chooseLine(LINE));
  expect(screen.getByText('Select reason')).toBeTruthy();
});

test('what has changed about an account shows when another one no longer lies over it', async () => {
  const { gateway } = await openAccount('AccountSummary', HOME);
  await screen.findByText('My House');
  await lookAtAnotherHome(async () => {
    const account = gateway.operator.accounts.find(({ number }) => number === HOME);
    Object.assign(account?.nickname ?? {}, { text: 'Our House' });
    await store.dispatch(getAccountMainV3v3());
  });
  expect(screen.getByText('Our House')).toBeTruthy();
});

test('a message that leads to the service picked last works on its account', async () => {
  const { gateway } = await openLine('AccountSummary', LINE);
  const { list_of_accounts } = store.getState().persist.cacheState.accounts;
  const home = profilingData(list_of_accounts).find(({ billingAccountNumber }) => billingAccountNumber === HOME);
  setCurrentAccount(home as AccountCard);
  await act(async () => navigate('AccountDetails'));
  fireEvent.press(await screen.findByRole('checkbox', { name: /Call Waiting/ }));
  await press('Yes, Confirm');
  await screen.findByText(/Call Waiting.*0123456789/);
  const [sent] = [
    ...gateway.requestsTo(endpoints.requestActivateQuasorAddOn),
    ...gateway.requestsTo(endpoints.requestDeactivateQuasorAddOn),
  ];
  expect(sent?.body).toMatchObject({ BillingAccountNo: MOBILE, SubscriberId: `SUB${LINE}` });
  await press('Okay');
  await pressBackKey();
  expect(openNumber()).toBe(HOME);
});

/** Picks the home that is not suspended, and goes on with it. */
async function pickHome(): Promise<void> {
  fireEvent.press(await screen.findByRole('radio', { name: HOME }));
  await pressButton('NEXT');
}

test('a choice made over a screen counts for the one that it leads to, which begins anew', async () => {
  await openAccount('RelocationForm', OTHER_HOME);
  await type('UNIT NO', '17');
  await act(async () => navigate('HomeServices', { isMovingHome: true }));
  await pickHome();
  await waitFor(() => expect(button('NEXT')).toBeEnabled());
  await pressButton('NEXT');
  await reach('RelocationForm');
  expect(openRoutes()).toEqual(['Tab', 'RelocationForm']);
  expect(screen.getByText(HOME)).toBeTruthy();
  expect(screen.getByLabelText('UNIT NO').props.value).toBe('');
  expect(openNumber()).toBe(HOME);
});

test('a summary whose bills were still on their way asks for them again', async () => {
  const { gateway } = await openScreen('Home', { signedInAs: 'aina' });
  await chooseAccount(HOME);
  const release = gateway.hold(endpoints.getBillings);
  await act(async () => navigate('AccountSummary'));
  await screen.findByText('My Services');
  await lookAtAnotherHome(() => {
    release();
    return settle();
  });
  await screen.findByText('View All Transactions');
  expect(screen.queryByText(/You don't have any transaction history/)).toBeNull();
});

test('a choice that was not carried through is undone whole', async () => {
  const { gateway } = await openAccount('AccountDetails', OTHER_HOME);
  await screen.findByText('Service Details');
  const release = gateway.hold(endpoints.getServices);
  await act(async () => navigate('HomeServicesAccountSummary'));
  await pickHome();
  expect(openNumber()).toBe(HOME);
  await pressBackKey();
  release();
  await settle();
  const { details, accountDetails } = store.getState().accounts;
  for (const card of [details.current_account, accountDetails.currentService.acctObj]) {
    expect(card.billingAccountNumber).toBe(OTHER_HOME);
  }
  expect(accountDetails.isServiceLoading).toBe(false);
});
