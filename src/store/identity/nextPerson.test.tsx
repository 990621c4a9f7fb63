import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { endpoints } from '@/config/backEnd/endpoints';
import * as storage from '@/platform/secureStorage';
import { engagement } from '@/platform/vendors/engagement';
import { told } from '@/platform/vendors/outsideServices';
import { goBack, navigationRef, openRoutes } from '@/routes/navigate';
import { profileApi } from '@/services/api/profileApi';
import { getAccountMainV3v3 } from '@/store/accounts/details.requests';
import { modifyInstallationAddress } from '@/store/broadbandSignUp/places/address';
import { setDeepLinkData } from '@/store/core/deeplink';
import { switchProfileDispatch } from '@/store/identity/profile.identity';
import { loginAction } from '@/store/identity/profile.signIn';
import { logoutDispatch } from '@/store/identity/profile.signOut';
import { getCOPReturnPlans } from '@/store/mobileSignUp/changeOfPlan.requests';
import { store } from '@/store/store';
import { showDialogDispatch } from '@/store/ui/app.dispatchers';
import { everyRoute, visit } from '@/testing/everyRoute';
import type { Network } from '@/testing/network';
import { chooseAccount } from '@/testing/openAccount';
import { comeToRest, openScreen } from '@/testing/openScreen';
import { addNewNumber, agree, choosePlan, freeNumbers, signUpPlans } from '@/testing/signUp';

jest.mock('react-native-sortables', () => require('@/testing/sortables'));
jest.mock('react-native-pdf', () => () => null);

const { dispatch, getState } = store;
const [HOME, MOBILE] = ['1000100001', '4000400001'];
const STREET = 'Jalan Rahsia';

async function signIn(gateway: Network, id: string) {
  gateway.whoSignsIn = id;
  await act(async () => dispatch(loginAction('', 'personal')));
  await waitFor(() => expect(getState().persist.profile).toMatchObject({ id, isLoading: false, isLoginSB: true }));
  await comeToRest(gateway);
}

/** The numbers of the accounts and services that are listed now. */
const listedNumbers = () =>
  [...JSON.stringify(getState().persist.cacheState.accounts).matchAll(/"(?:AccountNumber|ServiceID)":"([^"]+)"/g)].map(
    ([, number]) => number as string,
  );

/** Each of the values that is to be had, with its place. */
async function find(values: string[]): Promise<string[]> {
  const found = new Set<string>();
  function search(node: unknown, path: string): void {
    if (node && typeof node === 'object') {
      for (const [key, member] of Object.entries(node))
        for (const part of [key, member]) search(part, `${path}.${key}`);
    } else {
      for (const value of values) if (String(node).includes(value)) found.add(`${value} in ${path}`);
    }
  }
  const shown = screen.UNSAFE_root.findAll(({ type }) => typeof type === 'string').map(({ children, props }) => [
    children.filter((child) => typeof child === 'string'),
    props.value,
  ]);
  const saved = { root: await storage.getItem('root'), engagement: await storage.getItem('engagement') };
  search({ state: getState(), saved, told, routes: navigationRef.getRootState(), shown }, '');
  return [...found];
}

/** Leaves a sign-up half done, a receipt under a form that is typed into, a dialog open and two answers outstanding. */
async function leaveInTheMiddle(gateway: Network) {
  await chooseAccount(MOBILE);
  await visit('AccountDetails');
  await choosePlan(signUpPlans.value);
  await addNewNumber();
  await agree();
  dispatch(modifyInstallationAddress({ Street: STREET, City: 'Ipoh', State: 'Perak', PostCode: '30000' }));
  dispatch(setDeepLinkData(`dodirad://pay?account=${HOME}`));
  await engagement.inbox.delete({ campaignId: 'E-1', text: { title: '', message: '' }, receivedTime: '' });
  await visit('Receipt');
  await visit('PayNonOwnerVerificationScreen');
  await comeToRest(gateway);
  fireEvent.changeText(screen.getByLabelText('ACCOUNT NUMBER'), MOBILE);
  const releases = [endpoints.getAccountMainV3, endpoints.requestCOPReturnPlans].map((path) => gateway.hold(path));
  void dispatch(getAccountMainV3v3());
  void dispatch(getCOPReturnPlans(freeNumbers[0], 'NO'));
  await comeToRest(gateway);
  showDialogDispatch({ body: `Remove ${HOME}?` });
  return () => {
    for (const release of releases) release();
  };
}

const logOut = async () => {
  await visit('Profile');
  await act(async () => dispatch(logoutDispatch(true)));
  fireEvent.press(await screen.findByText('START HERE'));
};

async function refuseToken(gateway: Network) {
  gateway.endSessions();
  await profileApi.getQuickLinks().catch(() => undefined);
  await screen.findByText('Your session has expired');
  await act(async () => goBack());
}

// Both ways to leave empty alike: one walk through all routes is enough.
test.each([
  ['has signed out', logOut, everyRoute],
  ['was refused her token', refuseToken, []],
])(
  'neither a guest nor the next customer finds anything of one who %s',
  async (_, leave, routes) => {
    const { gateway } = await openScreen('Home');
    await signIn(gateway, 'aina');
    const hers = [...listedNumbers(), 'aina', 'Aina', '900101', STREET, freeNumbers[0]];
    await chooseAccount(HOME);
    for (const route of routes) {
      await visit(route);
      await comeToRest(gateway);
      await visit('Home');
    }
    const answerLate = await leaveInTheMiddle(gateway);
    const { token, quasorJwtToken } = getState().persist.profile;
    hers.push(String(token), String(quasorJwtToken), String(getState().ostra.ostra.ostraCustomerInfo?.TransactionID));
    const before = (await find(hers)).join();
    expect(hers.filter((value) => !before.includes(`${value} in`))).toEqual([]);

    await leave(gateway);
    answerLate();
    await comeToRest(gateway);
    expect(await find(hers)).toEqual([]);
    expect(openRoutes()).toEqual(['Tab']);

    await signIn(gateway, 'ravi');
    for (const tab of ['Account', 'Support', 'Profile'] as const) await visit(tab);
    await comeToRest(gateway);
    // All demo customers have the same phone number.
    expect(await find(hers.filter((value) => value !== getState().persist.profile.phone))).toEqual([]);
  },
  300_000,
);

test('the account that was open as a business is not open as a person', async () => {
  const { gateway } = await openScreen('Home', { signedInAs: 'maju', userType: 'business' });
  await chooseAccount('1000100021');
  for (const route of ['AccountDetails', 'InternetUsage', 'Profile'] as const) {
    await visit(route);
    await comeToRest(gateway);
  }
  await dispatch(switchProfileDispatch('CONSUMER'));
  const { accounts, internetUsage, tvApps } = getState();
  expect(JSON.stringify([accounts.details, accounts.accountDetails, internetUsage, tvApps])).not.toContain(
    '1000100021',
  );
  await comeToRest(gateway);
});
