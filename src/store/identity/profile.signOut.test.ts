import { act, waitFor } from '@testing-library/react-native';
import { told } from '@/platform/outsideServices';
import { goBack, navigationRef } from '@/routes/navigate';
import { profileApi } from '@/services/api/profileApi';
import { setQuickLinksSuccess } from '@/store/home/quickLinks';
import { setHeaderImage } from '@/store/identity/profile';
import { loginAction } from '@/store/identity/profile.signIn';
import { logoutDispatch } from '@/store/identity/profile.signOut';
import { forgetters } from '@/store/signInSteps';
import { store } from '@/store/store';
import { appThemeSet } from '@/store/ui/theme';
import { freshStore, openScreen } from '@/testing/openScreen';

const { dispatch, getState } = store;
const profile = () => getState().persist.profile;
const routeNames = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

/** Signs in as the customer of the test's choice, with all that is loaded then. */
async function signIn() {
  dispatch(loginAction('', 'personal'));
  await waitFor(() => expect(profile()).toMatchObject({ isLoading: false, isLoginSB: true }));
  await waitFor(() => expect(getState().accounts.details.isLoading).toBe(false));
}

test('nothing of the customer is left in the app after a sign-out, and the phone keeps its ways', async () => {
  const { gateway } = freshStore();
  gateway.whoSignsIn = 'aina';
  await signIn();
  dispatch(appThemeSet('dark'));
  dispatch(setHeaderImage('me.jpg'));
  dispatch(setQuickLinksSuccess([{ title: 'My link' }]));
  const accounts = getState().persist.cacheState.accounts.list_of_accounts.map(({ AccountNumber }) => AccountNumber);
  expect(accounts.length).toBeGreaterThan(0);

  dispatch(logoutDispatch());
  // The log of requests exists only where the app is developed.
  const left = JSON.stringify({ ...getState(), apilog: undefined });
  for (const trace of ['aina', 'Aina', '900101', 'My link', ...accounts]) expect(left).not.toContain(trace);
  // A message that the phone still shows would come back with a tap.
  expect(told).toContainEqual({ service: 'phone', call: 'clearNotifications', values: [] });
  expect(getState().persist).toMatchObject({
    profile: { userType: 'personal', accountMode: 'CONSUMER', headerImg: 'me.jpg', businessHeaderImg: 'me.jpg' },
    theme: { scheme: 'dark' },
    tutorial: { isTutorialShow: false },
  });
  dispatch(logoutDispatch(true));
  expect(getState().persist.tutorial.isTutorialShow).toBe(true);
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

test.each([
  ['the same customer goes on where they were', 'aina', ['Tab', 'About']],
  ['somebody else sees none of the open screens', 'marco', ['Tab']],
])('after a session that ended by itself %s', async (_, id, routes) => {
  const { gateway } = await openScreen('About', { signedInAs: 'aina' });
  gateway.endSessions();
  await profileApi.getQuickLinks().catch(() => undefined);
  await waitFor(() => expect(routeNames()).toEqual(['Tab', 'About', 'Relogin']));
  expect(profile().token).toBeNull();

  gateway.whoSignsIn = id;
  await act(async () => goBack());
  await signIn();
  expect(profile().id).toBe(id);
  expect(routeNames()).toEqual(routes);
});
