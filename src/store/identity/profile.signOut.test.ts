import { isDeepStrictEqual } from 'node:util';
import { act, waitFor } from '@testing-library/react-native';
import { File, Paths } from 'expo-file-system';
import { NativeModules } from 'react-native';
import { customerFolders } from '@/platform/files/customerFolders';
import { clearNotifications } from '@/platform/showNotification';
import { told } from '@/platform/vendors/outsideServices';
import { goBack, navigate, navigationRef, openRoutes } from '@/routes/navigate';
import { profileApi } from '@/services/api/profileApi';
import type { ServiceAccount } from '@/services/types/accounts';
import {
  getAccountSummary,
  setCurrentPhoneSettings,
  setCurrentService,
} from '@/store/accounts/accountDetails.requests';
import { type AccountCard, profilingData } from '@/store/accounts/accountUtils';
import { setCurrentAccount } from '@/store/accounts/details.requests';
import { initDataFetch } from '@/store/accounts/internetUsage.requests';
import { setQuickLinksSuccess } from '@/store/home/quickLinks';
import { setHeaderImage } from '@/store/identity/profile';
import { setDateTimeUpdatedMobileNumber } from '@/store/identity/profile.requests';
import { loginAction } from '@/store/identity/profile.signIn';
import { clearCacheBeforeLogin, endSession, logoutDispatch } from '@/store/identity/profile.signOut';
import { addNotification } from '@/store/messages/notification.requests';
import { openOrderCheck } from '@/store/mobileLines/verdo.requests';
import { getOfferv3 } from '@/store/offers/offer.requests';
import { forgetters } from '@/store/signInSteps';
import { type AppThunk, rootReducer, store } from '@/store/store';
import { appThemeSet } from '@/store/ui/theme';
import { userDataResets } from '@/store/userDataResets';
import { freshStore, openScreen } from '@/testing/openScreen';

const { dispatch, getState } = store;
const profile = () => getState().persist.profile;

/** Signs in as the customer of the test's choice, with all that is loaded then. */
async function signIn() {
  dispatch(loginAction('', 'personal'));
  await waitFor(() => expect(profile()).toMatchObject({ isLoading: false, isLoginSB: true }));
  await waitFor(() => expect(getState().accounts.details.isLoading).toBe(false));
}

/** Signs in, opens an account with one of its lines, and leaves traces wherever a customer does. */
async function leaveTraces() {
  const { gateway } = freshStore();
  gateway.whoSignsIn = 'aina';
  await signIn();
  const cards = profilingData(getState().persist.cacheState.accounts.list_of_accounts);
  const card = cards.find(({ SystemName }) => SystemName === 'QUASOR') as AccountCard;
  setCurrentAccount(card);
  await dispatch(getAccountSummary(card));
  const [serviceObj] = getState().accounts.accountDetails.list_of_services;
  setCurrentService({ serviceObj: serviceObj as ServiceAccount, acctObj: card });
  setCurrentPhoneSettings({ pin1: '4711' });
  await Promise.all(
    [initDataFetch(), openOrderCheck(), getOfferv3()].map((load) => dispatch(load as AppThunk<unknown>)),
  );
  dispatch(setDateTimeUpdatedMobileNumber());
  dispatch(addNotification({ notificationId: 'n-1', title: 'Dear Aina' }));
  dispatch(setQuickLinksSuccess([{ title: 'My link' }]));
  dispatch(appThemeSet('dark'));
  dispatch(setHeaderImage('me.jpg'));
}

/** The paths of the slices that are not as they were at the first start. */
function filledSlices() {
  const at = (state: object, path: string) => path.split('.').reduce((node, key) => Reflect.get(node, key), state);
  const initial = rootReducer(undefined, { type: 'start' });
  return Object.keys(userDataResets).filter((path) => !isDeepStrictEqual(at(getState(), path), at(initial, path)));
}

test.each([
  ['a sign-out', logoutDispatch],
  ['the end of a session', endSession],
  ['the start of the next sign-in', clearCacheBeforeLogin],
])('nothing of the customer is left after %s, and the phone keeps its ways', async (_, leave) => {
  await leaveTraces();
  const accounts = getState().persist.cacheState.accounts.list_of_accounts.map(({ AccountNumber }) => AccountNumber);
  expect(filledSlices()).toEqual(
    expect.arrayContaining(['accounts.accountDetails', 'internetUsage', 'verdo.verdo', 'offer']),
  );

  dispatch(leave());
  // Whoever comes next would be counted as this customer.
  expect(told.findLast(({ call }) => call === 'setUserId')?.values).toEqual([null]);
  expect(getState().analytics.firebase.user_id).toBeNull();
  // The sign-out itself is an event; campaigns for everybody may have come meanwhile.
  const notTheirs = /^(app|appV2|analytics\.firebase|campaign\.campaign|persist\.(tutorial|theme|profile))$/;
  expect(filledSlices().filter((path) => !notTheirs.test(path))).toEqual([]);
  const left = JSON.stringify(getState());
  for (const trace of ['aina', 'Aina', '900101', ...accounts]) expect(left).not.toContain(trace);
  expect(getState().persist).toMatchObject({
    profile: {
      userType: 'personal',
      headerImg: 'me.jpg',
      businessHeaderImg: 'me.jpg',
      updatedDateTimeMobileNumber: null,
    },
    theme: { scheme: 'dark' },
    tutorial: { isTutorialShow: false },
  });
});

test.each([
  ['a sign-out, which may bring the tutorial back,', () => logoutDispatch(true), true],
  ['the end of a session', endSession, false],
])('%s takes the messages that the phone shows, the customer’s files and the cookies', (_, leave, isTutorialShow) => {
  freshStore({ signedInAs: 'aina' });
  const files = [...Object.values(customerFolders).map((folder) => folder()), new File(Paths.cache, '3f9a.pdf')];
  for (const file of files) file.create();
  const clearCookies = jest.spyOn(NativeModules.Networking, 'clearCookies').mockClear();
  jest.mocked(clearNotifications).mockClear();
  dispatch(leave());
  // A message that the phone still shows would come back with a tap.
  expect(clearNotifications).toHaveBeenCalled();
  expect(files.filter(({ exists }) => exists)).toEqual([]);
  expect(clearCookies).toHaveBeenCalled();
  expect(getState().persist.tutorial.isTutorialShow).toBe(isTutorialShow);
});

test('a start without a token restores no answers, but the messages of a guest', async () => {
  await leaveTraces();
  const { cacheState, greetings, quickLinks, notification } = getState().persist;
  freshStore({ saved: { cacheState, greetings, quickLinks, notification } });
  expect(filledSlices()).toEqual(['app', 'appV2', 'persist.tutorial', 'persist.notification']);
});

test('an outside service that fails keeps nobody signed in', () => {
  freshStore({ signedInAs: 'aina' });
  forgetters.unshift(() => () => {
    throw new Error('push service');
  });
  dispatch(logoutDispatch());
  forgetters.shift();
  expect(profile().token).toBeNull();
});

test('a session that ends by itself closes its screens, and keeps the tab', async () => {
  const { gateway } = await openScreen('Support', { signedInAs: 'aina' });
  await act(async () => navigate('About'));
  gateway.endSessions();
  await profileApi.getQuickLinks().catch(() => undefined);
  await waitFor(() => expect(openRoutes()).toEqual(['Tab', 'Relogin']));
  await act(async () => goBack());
  expect(navigationRef.getCurrentRoute()?.name).toBe('Support');
});
