import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { endpoints } from '@/config/backEnd/endpoints';
import { navigationRef } from '@/routes/navigate';
import { openNamedRoute } from '@/store/messages/openFromOutside';
import { openScreen } from '@/testing/openScreen';
import { pressBackKey } from '@/testing/payment';
import { reach } from '@/testing/shown';
import { drag } from '@/testing/sortables';

jest.mock('react-native-sortables', () => require('@/testing/sortables'));

async function pinThird() {
  const opened = await openScreen('SetFavouriteAccount', { signedInAs: 'aina' });
  await screen.findByText('Parents');
  await act(async () => drag(2, 0));
  return opened;
}

async function leave() {
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Home'));
}

test.each([
  ['arrow', leave, 'Home'],
  ['back key', pressBackKey, 'Home'],
  ['link', () => act(async () => openNamedRoute('AccountAdd')), 'AccountAdd'],
])('the account on top is the one on Home, by the %s', async (_, leaveByIt, next) => {
  const { gateway, store } = await pinThird();
  await leaveByIt();
  await reach(next);
  expect(gateway.operator.personOf('aina')?.favourite).toBe('2000200001');
  expect(store.getState().persist.cacheState.favourite.accountNumber).toBe('2000200001');
});

test('whoever can not drag pins an account by an action of its card', async () => {
  const { gateway } = await openScreen('SetFavouriteAccount', { signedInAs: 'aina' });
  fireEvent(await screen.findByText('Parents'), 'accessibilityAction');
  await leave();
  expect(gateway.operator.personOf('aina')?.favourite).toBe('2000200001');
});

test.each([
  ['without a connection', { isCut: true }],
  ['when the back end says no', { body: { status: { code: 400, type: 'NOK' } } }],
])('%s the old one stays', async (_, plan) => {
  const { gateway, store } = await pinThird();
  gateway.plan(endpoints.setFavouriteAccount, plan);
  await leave();
  const { accountNumber, hasError, isLoading } = store.getState().accounts.favourite;
  expect({ accountNumber, isLoading }).toEqual({ accountNumber: '1000100001', isLoading: false });
  expect(hasError).toBeTruthy();
});

test('shows the pinned account first and leaves out what can not be pinned', async () => {
  const entry = (accountLabel: string, active?: boolean) => ({ accountLabel, billingAccountNo: accountLabel, active });
  const response = [entry('One', false), entry('Two', true), entry('Closed')];
  await openScreen('SetFavouriteAccount', {
    signedInAs: 'aina',
    prepare: ({ plan }) =>
      plan(endpoints.getFavouriteAccount, { body: { status: { code: 200, type: 'OK' }, response } }),
  });
  await screen.findByText('One');
  // Without a name of their own they say their number once.
  expect(screen.getAllByText(/^(One|Two|Closed)$/).map(({ children }) => children[0])).toEqual(['Two', 'One']);
});

test('a list that can not be had is no lack of accounts, and can be asked for again', async () => {
  const { gateway } = await openScreen('SetFavouriteAccount', {
    signedInAs: 'aina',
    prepare: ({ plan }) => plan(endpoints.getFavouriteAccount, { status: 500 }),
  });
  const retry = await screen.findByText('TRY AGAIN');
  expect(screen.queryByText(/^No available account/)).toBeNull();
  gateway.plan(endpoints.getFavouriteAccount, { status: 204 });
  fireEvent.press(retry);
  expect(await screen.findByText(/^No available account/)).toBeTruthy();
});
