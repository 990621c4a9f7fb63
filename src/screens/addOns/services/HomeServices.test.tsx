import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { goBack, navigate, navigationRef } from '@/routes/navigate';
import type { RouteParams } from '@/routes/params';
import { getAccountMainV3v3 } from '@/store/accounts/details.requests';
import { getAddonSubscribed } from '@/store/addOns/getAddon.requests';
import { button, pressButton } from '@/testing/controls';
import { chooseAccount, openAccount } from '@/testing/openAccount';
import { openScreen } from '@/testing/openScreen';
import { reach } from '@/testing/shown';

const [HOUSE, SUSPENDED] = ['1000100001', '1000100002'];

async function open(route: 'HomeServices' | 'HomeServicesAccountSummary', params?: RouteParams['HomeServices']) {
  const opened = await openScreen('Home', { signedInAs: 'aina' });
  await opened.store.dispatch(getAccountMainV3v3());
  await waitFor(() => expect(opened.store.getState().tvApps.pendingActivateAccountList).not.toEqual([]));
  await act(async () => navigate(route, params));
  return opened;
}

const home = (name: string) => screen.queryByRole('radio', { name });

test('a suspended home stays picked over a reload of the list and leads nowhere; another leads to its summary', async () => {
  const { store } = await open('HomeServicesAccountSummary');
  fireEvent.press(await screen.findByRole('radio', { name: SUSPENDED }));
  await store.dispatch(getAccountMainV3v3());
  expect(home(SUSPENDED)).toBeChecked();
  expect(button('NEXT')).toBeDisabled();

  fireEvent.press(screen.getByRole('radio', { name: HOUSE }));
  await pressButton('NEXT');
  await reach('AccountSummary');
  expect(store.getState().accounts.accountDetails.currentService).toMatchObject({
    acctObj: { billingAccountNumber: HOUSE },
    serviceObj: { ServiceID: 'aina.rahman@zelvo' },
  });
});

test('for an activation only the waiting homes are listed, also after a failure, and NEXT leads to their apps', async () => {
  const { gateway } = await open('HomeServices', { isTvAppsActivation: true });
  gateway.plan(endpoints.getServices, { status: 500 });
  await pressButton('NEXT');
  await pressButton('Okay');
  expect(home(SUSPENDED)).toBeNull();
  expect(home(HOUSE)).toBeChecked();

  await pressButton('NEXT');
  await reach('MainEntertainment');
});

test('who picks a home for its apps goes on to them, also where the page of that home is open', async () => {
  await openAccount('AccountDetails', HOUSE);
  await screen.findByText('MY ENTERTAINMENT');
  await act(async () => navigate('HomeServices'));
  await pressButton('NEXT');
  await reach('MainEntertainment');
});

test('a move goes on with the press that finds the services loaded', async () => {
  const { gateway } = await open('HomeServices', { isMovingHome: true });
  await pressButton('NEXT');
  await waitFor(() => expect(button('NEXT')).toBeEnabled());
  expect(screen.getByText('Book Your Move')).toBeTruthy();
  const asked = gateway.requestsTo(endpoints.getServices).length;
  await pressButton('NEXT');
  await reach('RelocationForm');
  expect(gateway.requestsTo(endpoints.getServices)).toHaveLength(asked);
});

test('the home that moves is not taken to have the television of another one', async () => {
  const { gateway, store } = await open('HomeServices', { isMovingHome: true });
  for (const { services } of gateway.operator.accounts) for (const service of services) service.Status = 'Active';
  await chooseAccount(HOUSE);
  await store.dispatch(getAddonSubscribed(store.getState().accounts.details.current_account));
  const pack = () => store.getState().tvPacks.tvPackDetails;
  expect(pack()).not.toEqual({});
  fireEvent.press(screen.getByRole('radio', { name: SUSPENDED }));
  await pressButton('NEXT');
  await waitFor(() => expect(button('NEXT')).toBeEnabled());
  expect(pack()).toEqual({});
});

test('who leaves while the services load is not taken on', async () => {
  const { gateway, store } = await open('HomeServices');
  const answer = gateway.hold(endpoints.getServices);
  await pressButton('NEXT');
  await act(async () => goBack());
  answer();
  await waitFor(() => expect(store.getState().accounts.accountDetails.list_of_services).not.toEqual([]));
  expect(navigationRef.getCurrentRoute()?.name).toBe('Home');
});
