import { waitFor } from '@testing-library/react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { getAccountDetails } from '@/store/accounts/accountDetails.requests';
import { type AccountCard, profilingData } from '@/store/accounts/accountUtils';
import { currentAccountSet } from '@/store/accounts/details';
import { getAccountMainV3, getAccountMainV3v3, getAccountMainV6v2 } from '@/store/accounts/details.requests';
import { logoutDispatch } from '@/store/identity/profile.signOut';
import { store } from '@/store/store';
import { freshStore } from '@/testing/openScreen';
import { NO_AMOUNT_YET } from '@/utils/price';

const cards = () => profilingData(store.getState().persist.cacheState.accounts.list_of_accounts);
const amounts = () => cards().map(({ amount }) => amount);
const details = () => store.getState().accounts.details;

test('the accounts show at once and get their amounts and services afterwards', async () => {
  const { gateway } = freshStore({ signedInAs: 'aina' });
  const release = gateway.hold(endpoints.getBillings);
  const load = store.dispatch(getAccountMainV3v3());
  await waitFor(() => expect(details().state).toBe('PARTIAL'));
  expect(amounts()).toEqual(Array(10).fill(NO_AMOUNT_YET));
  expect(details().isLoading).toBe(true);

  release();
  expect(await load).toBe(true);
  expect(details()).toMatchObject({ state: 'COMPLETE', isLoading: false, hasError: false });
  expect(amounts()).toContain('-12.50');
  const mobile = cards().find(({ SystemName }) => SystemName === 'QUASOR');
  expect(mobile?.ListOfServices?.[0]?.ca).toMatchObject({ customerAccountNo: mobile?.id, idType: 'IdCard' });
  expect(gateway.requestsTo(endpoints.getServicesV6)).toHaveLength(0);

  await getAccountMainV3();
  expect(gateway.requestsTo(endpoints.getServicesV6).length).toBeGreaterThan(0);
});

test('one bill that can not be had hides nothing else', async () => {
  const { gateway } = freshStore({ signedInAs: 'aina' });
  gateway.plan(endpoints.getBillings, { isCut: true });
  await store.dispatch(getAccountMainV3v3());
  expect(amounts().filter((amount) => amount === NO_AMOUNT_YET)).toHaveLength(1);
  expect(details()).toMatchObject({ hasListError: false, isLoading: false });
});

test('a reload without some of the bills keeps what was known of them', async () => {
  const { gateway } = freshStore({ signedInAs: 'aina' });
  await store.dispatch(getAccountMainV3v3());
  const known = amounts();
  for (const _bill of [1, 2, 3]) gateway.plan(endpoints.getBillings, { status: 500 });
  expect(await store.dispatch(getAccountMainV3v3())).toBe(false);
  expect(amounts()).toEqual(known);
});

test.each([
  ['nobody answers', { isCut: true }, { hasListError: true }],
  ['the back end refuses', { status: 200, body: { Status: { Type: 'NOK' } } }, { errorMessage: 'Tibco failed' }],
  ['there are no accounts', { status: 204 }, { hasListError: false, isLoading: false }],
])('when %s, the list that the customer had stays', async (_, answer, expected) => {
  const { gateway } = freshStore({ signedInAs: 'aina' });
  await store.dispatch(getAccountMainV3v3());
  gateway.plan(endpoints.getAccountMainV3, answer);
  expect(await store.dispatch(getAccountMainV3v3())).toBe(false);
  expect(details()).toMatchObject(expected);
  expect(cards()).toHaveLength(10);
});

test('a failed list of the mobile journey leaves the accounts alone', async () => {
  const { gateway } = freshStore({ signedInAs: 'aina' });
  gateway.plan(endpoints.getAccountMainV6, { isCut: true });
  expect(await getAccountMainV6v2()).toBe(false);
  expect(details()).toMatchObject({ hasError: true, hasListError: false });
});

test('what arrives after a sign-out is dropped', async () => {
  const { gateway } = freshStore({ signedInAs: 'aina' });
  const release = gateway.hold(endpoints.getBillings);
  const load = store.dispatch(getAccountMainV3v3());
  await waitFor(() => expect(cards()).toHaveLength(10));
  store.dispatch(logoutDispatch());
  release();
  expect(await load).toBe(false);
  expect(cards()).toEqual([]);
});

test.each([
  ['refused, which leaves them as they are', { body: { Status: { Code: 400, Type: 'NOK' } } }, true],
  ['answered with none, which empties the list', { status: 204 }, false],
])('a reload of services may be %s', async (_, answer, hasError) => {
  const { gateway } = freshStore({ signedInAs: 'aina' });
  await store.dispatch(getAccountMainV3v3());
  store.dispatch(currentAccountSet(cards()[0] as AccountCard));
  await store.dispatch(getAccountDetails());
  gateway.plan(endpoints.getServices, answer);
  await store.dispatch(getAccountDetails());
  const { list_of_services: services, ...state } = store.getState().accounts.accountDetails;
  expect(state).toMatchObject({ hasError, isLoading: false });
  expect(services).toHaveLength(hasError ? 1 : 0);
});

test('the bills of one account never show under another', async () => {
  const { gateway } = freshStore({ signedInAs: 'aina' });
  await store.dispatch(getAccountMainV3v3());
  const [first, second] = cards();
  if (!first || !second) throw new Error('Aina has ten accounts');
  store.dispatch(currentAccountSet(first));
  const release = gateway.hold(endpoints.getBillings);
  const late = store.dispatch(getAccountDetails());
  await waitFor(() => expect(store.getState().accounts.accountDetails.list_of_services).not.toEqual([]));
  store.dispatch(currentAccountSet(second));
  expect(store.getState().accounts.accountDetails).toMatchObject({ list_of_services: [], isLoading: false });
  release();
  await late;
  expect(store.getState().accounts.accountDetails.list_of_billings).toEqual({});

  await store.dispatch(getAccountDetails());
  expect(store.getState().accounts.accountDetails.list_of_services.length).toBeGreaterThan(0);
});
