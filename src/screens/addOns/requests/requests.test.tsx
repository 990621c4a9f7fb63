import { act, fireEvent, screen } from '@testing-library/react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { goBack } from '@/routes/navigate';
import { currentServiceSet } from '@/store/accounts/accountDetails';
import { profilingData } from '@/store/accounts/accountUtils';
import { setCurrentAccount } from '@/store/accounts/details.requests';
import { openNamedRoute } from '@/store/messages/openFromOutside';
import { button, consentToAll, pressButton } from '@/testing/controls';
import type { Network } from '@/testing/network';
import { openAccount } from '@/testing/openAccount';
import { openScreen } from '@/testing/openScreen';
import { here, reach } from '@/testing/shown';
import { pickFibre } from '@/testing/streaming';

const { requestChangePlanCreateOder: leads, requestCloudGaming: forms } = endpoints;

const pick = async (name: string) => fireEvent.press(await screen.findByRole('radio', { name }));

async function sendLead() {
  await consentToAll();
  expect(button('SUBMIT')).toBeDisabled();
  await pick('Morning');
  await pressButton('SUBMIT');
}

test('the upgrade goes out with the chosen text and the address of whoever is signed in; the fourth of a day is refused', async () => {
  const { gateway, open } = await pickFibre('aina', ({ operator }) => {
    for (const account of operator.accounts) account.email = 'bills@example.com';
    for (const _ of [1, 2]) operator.webForms.file('aina', 'Change of plan', {});
  });
  await open('FrelVuxForm');
  expect(await screen.findByRole('radio', { name: /new speed/ })).toBeChecked();
  await pick('Add Ultimate pack RM49.90');
  await pressButton('NEXT');
  await sendLead();
  expect(await screen.findByText(/Reference Number\s+FR\d+/)).toBeTruthy();
  expect(gateway.requestsTo(leads)[0]?.body).toMatchObject({
    code: 'VUX',
    email: 'aina@example.com',
    preferredContactTime: 'AM',
    productFrom: 'zelvo Home 300Mbps',
    productTo: 'Add Ultimate pack RM49.90',
    serviceIdentifier: 'aina.rahman@zelvo',
  });
  await pressButton('Okay');
  await reach('Account');

  await open('FrelConsent');
  await sendLead();
  expect(await screen.findByText(/exceeded the number of change plan request/)).toBeTruthy();
  await pressButton('Okay');
  await reach('Account');
});

test('the microsite lists the bundles of a speed together, and a button hands its plan to the change of plan', async () => {
  const { gateway, open } = await pickFibre('aina');
  await open('ZRVUX');
  expect(await screen.findAllByRole('button', { name: /UPGRADE NOW zelvo Home 300Mbps/ })).toHaveLength(2);
  await pressButton('500 Mbps');
  await pressButton('UPGRADE NOW zelvo Home 500Mbps');
  await screen.findByText('New Plan');
  await pressButton('CONFIRM');
  await sendLead();
  await screen.findByText('Hooray!!');
  expect(gateway.requestsTo(leads)[0]?.body.productTo).toBe('PLAN-500');
});

test.each([
  { open: 'nothing' },
  { open: 'a mobile line', account: '4000400001' },
  { open: "somebody else's home", account: '1000100011' },
  { open: 'another account than that of the last service', account: '1000100002', later: '4000400001' },
])('with $open open, a button of the microsite asks for the home that it is for', async ({ account, later }) => {
  const { gateway, store } = account
    ? await openAccount('ZRVUX', account)
    : await openScreen('ZRVUX', { signedInAs: 'aina' });
  const cards = profilingData(store.getState().persist.cacheState.accounts.list_of_accounts);
  for (const card of cards) if (card.billingAccountNumber === later) setCurrentAccount(card);
  await pressButton('500 Mbps');
  await pressButton('UPGRADE NOW zelvo Home 500Mbps');
  await pick('1000100001');
  await pressButton('NEXT');
  await pressButton('CONFIRM');
  await sendLead();
  await screen.findByText('Hooray!!');
  expect(gateway.requestsTo(leads)[0]?.body).toMatchObject({
    productFrom: 'zelvo Home 300Mbps',
    productTo: 'PLAN-500',
    serviceIdentifier: 'aina.rahman@zelvo',
  });
});

test.each([undefined, 'marco'])('who has no home (%s) finds none to upgrade', async (signedInAs) => {
  await openScreen('ZRVUX', { signedInAs });
  await pressButton('UPGRADE NOW zelvo Home 300Mbps with TV');
  await screen.findByText('Select your account');
  expect(button('NEXT')).toBeDisabled();
});

test('a button whose plan is not in the catalogue leads to the list of plans, with none chosen', async () => {
  const { store, open } = await pickFibre('aina', ({ operator }) => {
    for (const { record } of operator.plans) record.productNameDisplay += '0';
  });
  await open('ZRVUX');
  await pressButton('UPGRADE NOW zelvo Home 300Mbps');
  await reach('ChangePlanList');
  expect(store.getState().accounts.changePlan.selectedChangePlanObject).toBeNull();
  await act(async () => goBack());
  expect(here()).toBe('ZRVUX');
});

const sentFields = ({ requestsTo }: Network) =>
  Object.fromEntries(requestsTo(forms).at(-1)?.body.data.map(Object.values));

test.each([{}, { Status: { Type: 'NOK' }, FrelId: 'FR1' }])(
  'an upgrade that is answered with %j is not taken',
  async (body) => {
    const { gateway, open } = await pickFibre('aina');
    await open('FrelVuxForm');
    await pressButton('NEXT');
    gateway.plan(leads, { body });
    await sendLead();
    expect(await screen.findByText(/another shot/)).toBeTruthy();
    await pressButton('Okay');
    await reach('Account');
  },
);

test('a press on the chosen answer adds no gamepad; without a reference nothing is thanked for, nor at the limit', async () => {
  const { gateway, open } = await pickFibre('aina');
  await open('FrelCloudGaming');
  await pick("No, I'm not interested");
  expect(button('Submit')).toBeDisabled();
  await consentToAll();
  gateway.plan(forms, { body: {} });
  await pressButton('Submit');
  await screen.findByText(/another shot/);
  await pressButton('Okay');
  gateway.plan(forms, { status: 202 });
  await pressButton('Submit');
  expect(await screen.findByText(/exceeded the number of request/)).toBeTruthy();
  expect(sentFields(gateway)).toMatchObject({ AddonGamepadController: 'N', DeliveryAddress: '' });
  await pressButton('Okay');
  await reach('Account');
});

test('an account without a number has to give one, and the gamepad goes to the address of the service', async () => {
  const { gateway, store, open } = await pickFibre('aina');
  const { serviceObj, acctObj } = store.getState().accounts.accountDetails.currentService;
  store.dispatch(currentServiceSet({ serviceObj, acctObj: { ...acctObj, phone: '' } }));
  await open('FrelCloudGaming');
  await pick('Yes, please add.');
  await consentToAll();
  await pressButton('Submit');
  expect(await screen.findByText('Please fill in this field')).toBeTruthy();
  expect(gateway.requestsTo(forms)).toHaveLength(0);

  fireEvent.changeText(screen.getByLabelText('MOBILE NUMBER'), '0171112222');
  await pressButton('Submit');
  expect(await screen.findByText(/^CGNUT\d+$/)).toBeTruthy();
  expect(sentFields(gateway)).toMatchObject({
    ServiceLoginID: 'aina.rahman@zelvo',
    AddonGamepadController: 'Y',
    DeliveryAddress: expect.stringContaining(String(serviceObj.Postcode)),
    MobileNumber: '0171112222',
  });
});

test.each(['FrelVuxForm', 'FrelCloudGaming'] as const)('%s has nothing for a line without fibre', async (route) => {
  await openAccount(route, '2000200021', { signedInAs: 'maju', userType: 'business' });
  expect(await screen.findByText("It's quiet here...")).toBeTruthy();
});

test('there is nothing to consent to before an upgrade is chosen, and no message leads there', async () => {
  await openAccount('FrelConsent', '1000100001');
  expect(await screen.findByText("It's quiet here...")).toBeTruthy();
  await act(async () => goBack());
  openNamedRoute('FrelConsent');
  expect(here()).toBe('Home');
});
