import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { endpoints } from '@/config/backEnd/endpoints';
import { openLink } from '@/navigation/openLink';
import { navigate, openRoutes } from '@/routes/navigate';
import { setSelectedAddon, setSelectedDeviceAddon, setSelectedService } from '@/store/addOns/setAddon';
import { linkingTable } from '@/store/core/deeplink.requests';
import { getHomeGreetings } from '@/store/home/greetings.requests';
import { openCampaign } from '@/store/messages/inAppCampaigns';
import { openNamedRoute } from '@/store/messages/openFromOutside';
import { addDeviceToPlanChange } from '@/store/mobileLines/device/addDevice.requests';
import { startChangeOfPlan } from '@/store/mobileLines/starts';
import { signUpLines } from '@/store/mobileSignUp/managePlan';
import { requestOwnerCreatedetailsVemu } from '@/store/payments/paymentOwner.requests';
import { store } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { consentToAll, press, pressButton, pressLabel, type } from '@/testing/controls';
import { chooseOn, confirmDevice, openCatalogue } from '@/testing/devices';
import { chooseHomePlan, fillInApplicant, homePlans } from '@/testing/homeSignUp';
import type { Network } from '@/testing/network';
import { openAccount } from '@/testing/openAccount';
import { openLine } from '@/testing/openLine';
import { comeToRest, openScreen } from '@/testing/openScreen';
import { payAtGateway, pressBackKey } from '@/testing/payment';
import { dialog, here, reach, shownDialog } from '@/testing/shown';
import { addNewNumber, agree, choosePlan, freeNumbers, signUpPlans } from '@/testing/signUp';
import { pickFibre } from '@/testing/streaming';

const { dispatch, getState } = store;

const table = linkingTable([
  { screen: 'zelvoHomeMain', link: 'home-plans', enable: true },
  { screen: 'SpecialOffer', link: 'offer', enable: true },
  { screen: 'FreeZpb', link: 'free-box', enable: true },
]);
const link = (path: string) => () => openLink(`dodirad://${path}`, table);
const message = (screenName: string) => () => openNamedRoute(screenName);

const follow = (way: () => unknown) => act(async () => void way());
const pressDialogsButton = () => press(dialog().buttonTitle);

async function pressWhenIdle(text: string) {
  await screen.findByText(text);
  await waitFor(() => expect(getState().app.activityModal.isVisible).toBe(false));
  await press(text);
}

async function reviewBroadband() {
  const { gateway } = await openScreen('Home', { signedInAs: 'aina' });
  await act(() => chooseHomePlan(homePlans.plain).then(() => fillInApplicant()));
  await act(async () => navigate('zelvoHomeCustomerProfile'));
  for (const _ of ['extras', 'review']) {
    fireEvent.press((await screen.findAllByText('NEXT')).at(-1) as never);
    await comeToRest(gateway);
  }
  await consentToAll();
  return gateway;
}

async function finalizeDevice() {
  const gateway = await openCatalogue();
  fireEvent.press(chooseOn('Orbel Phone X3 Pro', 'Midnight', '512GB', '36 months').getByText('ADD DEVICE'));
  confirmDevice();
  await pressWhenIdle('CONTINUE');
  await pressWhenIdle('PROCEED TO FINALIZE ORDER');
  await screen.findByText('PAY');
  await comeToRest(gateway);
  return gateway;
}

async function payDevice() {
  const gateway = await finalizeDevice();
  await press('PAY');
  await waitFor(() => expect(gateway.operator.payments.all).toHaveLength(1));
  await comeToRest(gateway);
  return gateway;
}

async function reviewPlanWithDevice() {
  const { gateway } = await openLine('About', '0123456789');
  const { serviceObj, acctObj } = getState().accounts.accountDetails.currentService;
  if (serviceObj) await dispatch(startChangeOfPlan({ serviceObj, acctObj }));
  await press('zelvo Mobile 159');
  await press('CHANGE PLAN');
  await press('+ Buy device with this plan');
  const [device] = getState().accounts.deviceAddOn.list_of_device_spec;
  if (device) await dispatch(addDeviceToPlanChange(device));
  await screen.findByText('Remove');
  await comeToRest(gateway);
  return gateway;
}

async function addLine() {
  const { gateway } = await openAccount('AccountDetails', '4000400001');
  await press('+ Add Supplementary Line');
  for (const step of ['Next', 'Select Number', freeNumbers[0], 'CONFIRM']) await pressWhenIdle(step);
  await comeToRest(gateway);
  return gateway;
}

async function fillCart() {
  const { gateway } = await openScreen('Home', { signedInAs: 'aina' });
  await choosePlan(signUpPlans.value);
  await addNewNumber();
  await act(async () => navigate('ManagePlanOstra'));
  return gateway;
}

async function checkOutSignUp() {
  const gateway = await fillCart();
  await act(() => agree());
  await act(async () => navigate('Registeration'));
  await comeToRest(gateway);
  return gateway;
}

async function openOnFibre(route: 'TvpackList' | 'MainEntertainment') {
  const { gateway, open } = await pickFibre('aina');
  await open(route);
  await comeToRest(gateway);
  return gateway;
}

async function reviewPack() {
  const gateway = await openOnFibre('TvpackList');
  await press('New Ultimate Pack');
  await consentToAll();
  return gateway;
}

async function payBill() {
  const { gateway } = await openAccount('AccountSummary', '1000100001');
  await act(() => dispatch(requestOwnerCreatedetailsVemu({ billNo: '1', billingAccountNo: '1000100001', amount: 10 })));
  await comeToRest(gateway);
  return gateway;
}

async function editAddress() {
  const { gateway } = await openAccount('AccountEditAddress', '4000400001');
  await type('STREET', 'Teratai');
  return gateway;
}

async function buyOnWebPage() {
  const { gateway } = await openScreen('Home', { signedInAs: 'aina' });
  await choosePlan(signUpPlans.value);
  await act(async () => navigate('OstraNewStackWeb'));
  return gateway;
}

async function moveHome() {
  const { gateway } = await openScreen('HomeServices', { signedInAs: 'aina', params: { isMovingHome: true } });
  await pressWhenIdle('NEXT');
  await comeToRest(gateway);
  if (here() === 'HomeServices') await press('NEXT');
  await type('STREET', 'Kenari');
  return gateway;
}

const unlocked = (gateway: Network) => gateway.requestsTo(endpoints.unlockDevice).length;
const released = (gateway: Network) =>
  gateway
    .requestsTo(endpoints.reserve5gSuppLinesAvailableNumber)
    .filter((sent) => sent.body.OperationType === 'UNRESERVE').length;
const ordered = () => signUpLines(getState()).length;

interface Order {
  begin: () => Promise<Network>;
  /** What the home icon asks, and what a link does. */
  icon?: string;
  link: string;
  /** What is held for the order, or has been given back: while it is open, and after it was left. */
  held?: (gateway: Network) => number;
  counts?: [number, number];
}

const HOME = 'OSTRA_HOME_CONFIRMATION';
const VERDO = 'VERDO_HOME_CONFIRMATION';

const orders: Record<string, Order> = {
  'a broadband sign-up': { begin: reviewBroadband, link: 'LEAVE_PAGE' },
  'a device': { begin: finalizeDevice, icon: HOME, link: HOME, held: unlocked, counts: [0, 1] },
  'a change of plan with a device': {
    begin: reviewPlanWithDevice,
    icon: VERDO,
    link: VERDO,
    held: unlocked,
    counts: [0, 1],
  },
  'a line that is added': { begin: addLine, icon: VERDO, link: VERDO, held: released, counts: [0, 1] },
  'the cart of a sign-up': { begin: fillCart, icon: HOME, link: HOME, held: ordered, counts: [1, 0] },
  'the checkout of a sign-up': { begin: checkOutSignUp, icon: HOME, link: HOME, held: ordered, counts: [1, 0] },
  'a TV pack': { begin: reviewPack, icon: HOME, link: HOME },
};

test.each(Object.entries(orders))(
  'the home icon of %s leads Home, and gives back what was held',
  async (_, { begin, icon, held, counts }) => {
    const gateway = await begin();
    expect(held?.(gateway)).toBe(counts?.[0]);
    fireEvent.press(screen.getAllByLabelText('Home').at(-1) as never);
    expect(shownDialog()).toBe(icon);
    if (icon) await pressDialogsButton();
    await comeToRest(gateway);
    expect([shownDialog(), openRoutes(), here(), held?.(gateway)]).toEqual([undefined, ['Tab'], 'Home', counts?.[1]]);
  },
);

// No link has asked anything yet.
test('a message waits until the dialog in front was read, then opens its screen without a question', async () => {
  await openScreen('About', { signedInAs: 'aina' });
  await act(async () => dialogBoxList('TOP_UP_SUCCESS_DIALOG', null, { planName: '', phoneNo: '' }));
  await follow(message('ExistingPlans'));
  expect([shownDialog(), here()]).toEqual(['TOP_UP_SUCCESS_DIALOG', 'About']);
  await pressDialogsButton();
  await reach('ExistingPlans');
  expect(shownDialog()).toBeUndefined();
});

test.each(
  Object.entries<Order>({
    ...orders,
    'a payment of an order': { begin: payDevice, link: 'UNPLACED_ORDER', held: unlocked, counts: [0, 0] },
    'a bill at its gateway': { begin: payBill, link: 'CANCEL_PAYMENT' },
    'a form': { begin: editAddress, link: 'LEAVE_PAGE' },
    'the web page of a sign-up': { begin: buyOnWebPage, link: 'LEAVE_PAGE' },
    'a form after a home was picked for it': { begin: moveHome, link: 'LEAVE_PAGE' },
  }),
)('%s is left for a link only when the customer says so', async (_, { begin, link: question, held, counts }) => {
  const gateway = await begin();
  const routes = openRoutes();
  await follow(message('ExistingPlans'));
  expect([shownDialog(), dialog().buttonTitle, openRoutes()]).toEqual([question, 'LEAVE', routes]);
  await pressLabel('Close');
  await comeToRest(gateway);
  expect([shownDialog(), openRoutes(), held?.(gateway)]).toEqual([undefined, routes, counts?.[0]]);

  await follow(link('home-plans'));
  await pressDialogsButton();
  await comeToRest(gateway);
  expect([shownDialog(), openRoutes(), held?.(gateway)]).toEqual([undefined, ['Tab', 'zelvoHomeMain'], counts?.[1]]);
});

async function openDraft() {
  const { gateway } = await openScreen('Account', { signedInAs: 'aina' });
  await comeToRest(gateway);
  fireEvent.press(screen.getAllByText('My Activity')[0] as never);
  fireEvent.press((await screen.findAllByText(/MO4001/)).at(-1) as never);
  await comeToRest(gateway);
  return gateway;
}

async function openCheckout() {
  const { gateway } = await openScreen('About', { signedInAs: 'aina' });
  dispatch(setSelectedAddon({ campaignCategory: 'SMARTDEVICE', campaignDetailTitle: '' }));
  dispatch(setSelectedService({}));
  dispatch(setSelectedDeviceAddon({ deviceType: 'Smart Devices' } as never));
  await act(async () => navigate('AddOnCheckout2'));
  return gateway;
}

async function openPickedHome() {
  const params = { nextScreen: 'MainEntertainment' } as const;
  const { gateway } = await openScreen('HomeServices', { signedInAs: 'aina', params });
  await press(/1000100001/);
  await pressWhenIdle('NEXT');
  await reach('MainEntertainment');
  return gateway;
}

async function searchOutlet() {
  const { gateway } = await openScreen('Map', { signedInAs: 'aina' });
  await type('Enter DevovAdere Name', 'a');
  return gateway;
}

async function chooseAccountType() {
  const { gateway } = await openScreen('Login');
  await press('Business');
  await pressDialogsButton();
  return gateway;
}

test.each([
  ['a checkout', openCheckout, link('offer?type=MESH'), 'SpecialOffer'],
  ['a list of TV packs', () => openOnFibre('TvpackList'), link('free-box?tvpack=Ultimate'), 'TvPackFreeZpbReviewOrder'],
  ['an order of My Activity', openDraft, message('Activity'), 'Activity'],
  ['My Entertainment', () => openOnFibre('MainEntertainment'), message('ExistingPlans'), 'ExistingPlans'],
  ['the television of a home that was picked', openPickedHome, message('ExistingPlans'), 'ExistingPlans'],
  ['the choice of an account type', chooseAccountType, link('home-plans'), 'zelvoHomeMain'],
  ['a search', searchOutlet, link('nowhere'), 'DeepLinkPark'],
] as const)('%s makes way where nothing was typed or chosen', async (_, begin, way, target) => {
  const gateway = await begin();
  await follow(way);
  await comeToRest(gateway);
  expect([shownDialog(), openRoutes()]).toEqual([undefined, ['Tab', target]]);
});

test('a gateway that ends under the question of a link takes it back, and its order is confirmed', async () => {
  const gateway = await payDevice();
  await follow(message('ExistingPlans'));
  expect(shownDialog()).toBe('UNPLACED_ORDER');
  await payAtGateway(gateway);
  expect(await screen.findByText('Order Confirmed')).toBeTruthy();
  expect(shownDialog()).toBeUndefined();
  await follow(message('ExistingPlans'));
  await comeToRest(gateway);
  expect([shownDialog(), here(), unlocked(gateway)]).toEqual([undefined, 'ExistingPlans', 0]);
});

test('a link waits while an order is on its way, and then does not close what became of it unasked', async () => {
  const paying = await finalizeDevice();
  const release = paying.hold(endpoints.request5gOwnerCreatedetailsVemu);
  await press('PAY');
  await follow(message('AccountDetails'));
  expect(shownDialog()).toBeUndefined();
  release();
  await waitFor(() => expect(shownDialog()).toBe('UNPLACED_ORDER'));

  const ordering = await reviewPack();
  const answer = ordering.hold(endpoints.requestCreateOrderTvPack);
  await pressButton('SUBMIT');
  await follow(message('Inbox'));
  await follow(message('ExistingPlans'));
  await follow(message('Activity'));
  expect(shownDialog()).toBeUndefined();
  answer();
  await waitFor(() => expect([shownDialog(), here()]).toEqual(['CANCEL_PAYMENT', 'TvpackStatus']));
  await pressDialogsButton();
  expect(openRoutes()).toEqual(['Tab', 'Activity']);
});

test('the inbox opens over a form, and what is pressed there over the inbox', async () => {
  await editAddress();
  await follow(message('Inbox'));
  await follow(() => openCampaign({ category: 'REWARD' } as never));
  expect(shownDialog()).toBe('LEAVE_PAGE');
  await pressLabel('Close');
  fireEvent.press(screen.getAllByLabelText('Back').at(-1) as never);
  expect(shownDialog()).toBe('LEAVE_PAGE');
  await pressLabel('Close');
  await pressBackKey();
  expect(screen.getByLabelText('STREET').props.value).toBe('Teratai');

  await openScreen('Inbox', { signedInAs: 'aina' });
  await follow(message('ExistingPlans'));
  await pressBackKey();
  expect([shownDialog(), here()]).toEqual([undefined, 'Inbox']);
});

test('a device whose payment was declined is given back when a link leads away', async () => {
  const gateway = await payDevice();
  await payAtGateway(gateway, 'UNSUCCESSFUL');
  await comeToRest(gateway);
  await follow(message('ExistingPlans'));
  await pressDialogsButton();
  await comeToRest(gateway);
  expect([here(), unlocked(gateway)]).toEqual(['ExistingPlans', 1]);
});

const lookAtAccount = async () => (await openAccount('AccountSummary', '1000100001')).gateway;
const lookAround = async () => (await openScreen('About', { signedInAs: 'aina' })).gateway;

test.each([
  ['leads Home from a page', lookAround, true],
  ['leads Home from an account', lookAtAccount, true],
  ['closes no open order', fillCart, false],
  ['closes no form', editAddress, false],
])('one request too many %s', async (_, begin, isLeft) => {
  const gateway = await begin();
  await comeToRest(gateway);
  const routes = openRoutes();
  gateway.plan(endpoints.getHomeGreetings, { status: 429 });
  await act(async () => void (await dispatch(getHomeGreetings())));
  expect([openRoutes(), shownDialog()]).toEqual([isLeft ? ['Tab'] : routes, undefined]);
});
