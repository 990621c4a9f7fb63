import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { navigate } from '@/routes/navigate';
import { appAuth } from '@/services/appAuth';
import { openAccountNumber } from '@/store/accounts/accountDetails';
import type { AccountListEntry } from '@/store/accounts/accountUtils';
import { requestRemoveNonOwnerAccount } from '@/store/accounts/edit/nonOwnerAccount.requests';
import { setAppState } from '@/store/ui/app.dispatchers';
import { press, pressButton } from '@/testing/controls';
import type { Network } from '@/testing/network';
import { openAccount } from '@/testing/openAccount';
import { openScreen } from '@/testing/openScreen';
import { reach } from '@/testing/shown';
import { settle } from '@/testing/time';
import { findWebPage } from '@/testing/webPage';
import { NO_AMOUNT_YET } from '@/utils/price';
import type { Person } from '../../../backend/identity/people';

/** An account that its owner shares with Aina. */
const MUM = '1000100011';

/** Lets all arrive that has been asked for. */

const pull = () => act(async () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());

/** What the app knows after Aina has used it. */
async function usedByAina() {
  const { store } = await openScreen('Home', { signedInAs: 'aina' });
  await pull();
  await screen.findByText('1,234.50');
  await settle();
  screen.unmount();
  const { profile, ...saved } = store.getState().persist;
  return { signedInAs: 'aina', saved };
}

test('a guest is made welcome, and asks for nothing that is not public', async () => {
  const { gateway } = await openScreen('Home');
  expect(screen.getByText(/^Welcome to DoDirad!/)).toBeTruthy();
  for (const text of ['My Favourite Account', 'Edit']) expect(screen.queryByText(text)).toBeNull();
  await settle();
  const paths = [endpoints.getHomeInfo, endpoints.getAccountMainV3, endpoints.checkEligibility];
  expect(paths.flatMap(gateway.requestsTo)).toEqual([]);

  fireEvent.press(screen.getByRole('button', { name: /Link Account/ }));
  expect(await screen.findByText('Tell us your account type')).toBeTruthy();
});

test('a customer finds everything at once, and the back end is asked only for what the app does not keep', async () => {
  const { gateway } = await openScreen('Home', await usedByAina());
  for (const text of ['Aina', 'My House', '1,234.50', /^Please pay before/, 'Pay Bills']) {
    expect(screen.getByText(text)).toBeTruthy();
  }
  await settle();
  expect([...new Set(gateway.requests.map(({ path }) => path))].sort()).toEqual([
    'campaign/v2/tallix/get-membership',
    'dodirad/news/campaign',
    'global/Season/fun-zelvo/retrieveContent',
    'global/app/deeplink',
    'global/forceupdate',
    'global/v1/maintenance-configs/app',
    'notification/push-notification/retrieve',
    'profiling/profile/tvapps/get-pending-activation',
    // For the engagement service, which hears of the accounts at every start.
    'profiling/services/retrieve/customer/kelva/subscribed-addons',
    'ticket/v1/tnps/checkEligibility',
  ]);
});

test('an amount that has not come yet is asked for again, however fresh the list is', async () => {
  const used = await usedByAina();
  const { cacheState } = used.saved;
  const [house, ...others] = cacheState.accounts.list_of_accounts;
  const unbilled = { ...house, latestDueUnbilledUsage: { OutstandingAmount: NO_AMOUNT_YET } } as AccountListEntry;
  const accounts = { ...cacheState.accounts, list_of_accounts: [unbilled, ...others] };
  await openScreen('Home', { ...used, saved: { ...used.saved, cacheState: { ...cacheState, accounts } } });
  expect(await screen.findByText('1,234.50')).toBeTruthy();
});

test('the card of the pinned account opens it; when it is no longer shared, Home shows another one', async () => {
  const pinMumsHouse = ({ operator }: Network) =>
    Object.assign(operator.personOf('aina') as Person, { favourite: MUM });
  const { store } = await openScreen('Home', { signedInAs: 'aina', prepare: pinMumsHouse });
  expect(await screen.findByText("Mum's house")).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'View account' }));
  await reach('AccountSummary');
  expect(openAccountNumber(store.getState())).toBe(MUM);
  await act(async () => store.dispatch(requestRemoveNonOwnerAccount(MUM, 'L3')));
  act(() => navigate('Home'));
  expect(await screen.findByText('My House')).toBeTruthy();
});

test('whoever still has to validate their services is led there', async () => {
  await openScreen('Home', { signedInAs: 'hafiz' });
  await pressButton('Validate My Service Now');
  await reach('ProfileValidation');
});

test('a favourite that the back end no longer names is forgotten', async () => {
  const favourite = { accountNumber: MUM, fetchTime: '07 Mar 2024, 3:05 pm' };
  const { store } = await openScreen('Home', { signedInAs: 'nora', saved: { cacheState: { favourite } } });
  await waitFor(() => expect(store.getState().persist.cacheState.favourite.accountNumber).toBeNull());
});

/** The app goes to the background, or under something of the phone's system, and is back in front after some hours. */
async function comeBack(hours: number, from: 'background' | 'inactive' = 'background') {
  act(() => setAppState(from));
  const now = Date.now() + hours * 3_600_000;
  jest.spyOn(Date, 'now').mockReturnValue(now);
  await act(async () => setAppState('active'));
  await settle();
}

afterEach(() => jest.restoreAllMocks());

test('back in front after hours, what was paid elsewhere is no longer asked for', async () => {
  const { gateway } = await openScreen('Home', await usedByAina());
  await settle();
  const [house] = gateway.operator.accounts;
  house?.payments.unshift({ receipt: 'R1', date: house.bills[0]?.date as never, cents: 1_234_50, mode: 'Card' });
  await comeBack(0.5);
  await comeBack(3, 'inactive');
  expect(gateway.requestsTo(endpoints.getAccountMainV3)).toEqual([]);
  await comeBack(3);
  expect(await screen.findByText('All Clear')).toBeTruthy();
  // The tier came with the start already.
  expect(gateway.requestsTo(endpoints.getMembershipReward)).toHaveLength(2);
});

test('an old list that fails to come anew by itself is still shown, but nothing is paid by it', async () => {
  const aina = await usedByAina();
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3 * 3_600_000);
  const prepare = ({ plan }: Network) => plan(endpoints.getAccountMainV3, { isCut: true, times: 2 });
  const { gateway } = await openScreen('Account', { ...aina, prepare });
  await settle();
  for (const asked of [1, 2]) {
    expect(gateway.requestsTo(endpoints.getAccountMainV3)).toHaveLength(asked);
    expect(screen.getByRole('button', { name: /My House/ })).toBeTruthy();
    expect(screen.queryByText('TRY AGAIN')).toBeNull();
    if (asked === 1) await comeBack(3);
  }
  const fail = gateway.hold(endpoints.getAccountMainV3, { isCut: true });
  await comeBack(3);
  await act(async () => navigate('PayScreen'));
  await screen.findByText(/^Pay RM/);
  fail();
  await waitFor(() => expect(screen.queryByText(/^Pay RM/)).toBeNull());
});

test('what an account’s page learns of its bill, Home and Pay Bills know too', async () => {
  const { gateway } = await openScreen('Home', await usedByAina());
  const [house] = gateway.operator.accounts;
  house?.payments.unshift({ receipt: 'R1', date: house.bills[0]?.date as never, cents: 1_000_00, mode: 'Card' });
  await act(async () => navigate('Account'));
  await pressButton(/My House/);
  await screen.findAllByText('RM 234.50');
  await press('Pay Bill');
  expect(await screen.findByDisplayValue('234.50')).toBeTruthy();
  await act(async () => navigate('Home'));
  expect(screen.getByText('234.50')).toBeTruthy();
});

test.each(['hafiz', 'ravi'])(
  'back in front, nothing is asked for %s, who has no accounts to load',
  async (signedInAs) => {
    const { gateway } = await openScreen('Home', { signedInAs });
    await settle();
    const asked = gateway.requests.length;
    await comeBack(3);
    expect(gateway.requests).toHaveLength(asked);
  },
);

test('an account that is shared with somebody else asks again after hours, and not each time', async () => {
  const { gateway } = await openAccount('AccountSummary', '1000100001', { signedInAs: 'marco' });
  await settle();
  const asked = gateway.requests.length;
  await comeBack(3);
  const renewed = gateway.requests.length;
  expect(renewed).toBeGreaterThan(asked);
  await comeBack(0.5);
  expect(gateway.requests).toHaveLength(renewed);
});

test('an account that was left open asks again what is due; whoever is paying is left alone', async () => {
  const { gateway } = await openAccount('AccountSummary', '1000100001');
  await screen.findByText('Transaction History');
  const [house] = gateway.operator.accounts;
  house?.payments.unshift({ receipt: 'R1', date: house.bills[0]?.date as never, cents: 1_000_00, mode: 'Card' });
  await comeBack(3);
  expect(await screen.findAllByText('RM 234.50')).toBeTruthy();

  await press('Pay Bill');
  await press('Pay');
  await findWebPage();
  await settle();
  const asked = gateway.requests.length;
  await comeBack(3);
  expect(gateway.requests).toHaveLength(asked);
});

test('without a connection Home stays as it was', async () => {
  await openScreen('Home', { ...(await usedByAina()), prepare: ({ disconnect }) => disconnect() });
  await pull();
  await settle();
  for (const text of ['My House', '1,234.50', 'Pay Bills']) expect(screen.getByText(text)).toBeTruthy();
});

test('a refresh ends the session when the identity provider refuses the token, not when it is out of order', async () => {
  const { store } = await openScreen('Home', { signedInAs: 'aina' });
  const userInfo = jest.spyOn(appAuth, 'getUserInfoWithToken').mockResolvedValue({ error: 'server_error' });
  await pull();
  await settle();
  expect(userInfo).toHaveBeenCalled();
  expect(store.getState().persist.profile.token).not.toBeNull();

  userInfo.mockResolvedValue({ error: 'invalid_token' });
  await pull();
  expect(await screen.findByText('We noticed your ID has been Removed')).toBeTruthy();
});

test('a refresh brings a new amount, and ends the session of an identity that has changed', async () => {
  const { gateway } = await openScreen('Home', await usedByAina());
  const [house] = gateway.operator.accounts;
  house?.payments.unshift({ receipt: 'R1', date: house.bills[0]?.date as never, cents: 1_234_50, mode: 'Card' });
  await pull();
  expect(await screen.findByText('All Clear')).toBeTruthy();

  const aina = gateway.operator.personOf('aina') as Person;
  aina.claims = { ...aina.claims, national_id_number: '800101145678' };
  await pull();
  expect(await screen.findByText('We noticed your ID has been Removed')).toBeTruthy();
});

test('the greeting in front is a picture only when it says so, and has its tag as it was sent', async () => {
  const news = {
    category: 'News',
    type: 'VIDEO',
    personalizedMessage: 'Look',
    imageUrl: 'https://www.example.com/a.png',
  };
  const body = { response: { personalizedMessage: [news] } };
  await openScreen('Home', {
    signedInAs: 'aina',
    prepare: ({ plan }) => plan(endpoints.getHomeGreetings, { body, times: 9 }),
  });
  expect(await screen.findByText('News')).toBeTruthy();
  expect(screen.getByText('Look')).toBeTruthy();
});

test.each([[{}], [[null, { category: 7, personalizedMessage: {} }]]])(
  'greetings that come as %j break nothing',
  async (personalizedMessage) => {
    const body = { response: { personalizedMessage, imageLinksLst: personalizedMessage } };
    const { store } = await openScreen('Home', {
      signedInAs: 'aina',
      prepare: ({ plan }) => plan(endpoints.getHomeGreetings, { body, times: 9 }),
    });
    await waitFor(() => expect(store.getState().persist.greetings.requestDone).toBe(true));
    await settle();
    expect(screen.getByText(/^Welcome to DoDirad!/)).toBeTruthy();
  },
);
