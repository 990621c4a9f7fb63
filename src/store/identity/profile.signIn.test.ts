import { waitFor } from '@testing-library/react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { navigationRef, resetStack } from '@/routes/navigate';
import { appAuth } from '@/services/appAuth';
import { getVersionCheck } from '@/store/core/version.requests';
import { loginAction, resumeSignIn } from '@/store/identity/profile.signIn';
import { logoutDispatch } from '@/store/identity/profile.signOut';
import { store } from '@/store/store';
import { freshStore, openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/time';

const profile = () => store.getState().persist.profile;
const app = () => store.getState().app;
const signIn = (...[route, userType]: Parameters<typeof loginAction>) => store.dispatch(loginAction(route, userType));

/** The back end's half is over, one way or the other. */
const isThrough = () =>
  waitFor(() => {
    expect(profile()).toMatchObject({ isLoading: false });
    expect(profile().isLoginSB || profile().hasValidationError).toBe(true);
  });

test.each([
  ['aina', { idType: 'New NRIC', idValue: '900101-14-5678', isValidated: true, isCustomer: true }, 'Profile'],
  ['hafiz', { idType: 'Police', idValue: 'T1234567', isValidated: false, isCustomer: true }, 'ProfileValidation'],
  ['marco', { idType: 'Passport', idValue: 'C01X00T47', isValidated: false, isCustomer: false }, 'Profile'],
])('%s signs in, and the back end says what it knows', async (id, known, route) => {
  const { gateway } = await openScreen('Profile');
  gateway.whoSignsIn = id;
  signIn('', 'personal');
  await isThrough();

  expect(profile()).toMatchObject({ id, userType: 'personal', hasValidationError: false, ...known });
  expect(app().activityModal.isVisible).toBe(false);
  expect(navigationRef.getCurrentRoute()?.name).toBe(route);
  const { token } = profile();
  expect(gateway.requestsTo(endpoints.requestLoginSB)).toMatchObject([
    {
      headers: { authorization: `Bearer ${token}`, scope: 'CONSUMER' },
      body: { access_token: token, expires_in: 3600, refresh_token: null, scope: 'CONSUMER', source: 'VIREVOR-ODA' },
    },
  ]);
});

test('a sign-in goes on to the screen that asked for it, a cancelled one stays', async () => {
  const { gateway } = await openScreen('Profile');
  signIn('About', 'personal');
  await waitFor(() => expect(app().login.isLoading).toBe(false));
  expect(profile()).toMatchObject({ id: null, token: null, isLoading: false });
  expect(app().dialog.isVisible).toBe(false);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Profile');
  expect(gateway.requestsTo(endpoints.requestLoginSB)).toEqual([]);

  gateway.whoSignsIn = 'aina';
  signIn('About', 'personal');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('About'));
});

test('an answer that finds nobody waiting goes on with its sign-in, and signs nobody out', async () => {
  const { gateway } = await openScreen('PlanDetails', { params: { originalProductCode: 'PLAN' } });
  const opened = jest.spyOn(appAuth, 'authorize');
  signIn('PlanDetails', 'personal');
  await waitFor(() => expect(app().login.isLoading).toBe(false));
  resetStack();

  // The next run of the app knows no more of the screen than this.
  const goal = JSON.parse(JSON.stringify(opened.mock.lastCall?.[0]));
  const resume = jest.spyOn(appAuth, 'resume');
  for (const id of ['aina', 'marco']) {
    resume.mockResolvedValueOnce({ goal, authorize: async () => gateway.tokensFor(id) });
    await store.dispatch(resumeSignIn('zo.ravivez:/oauth2redirect?code=one'));
    await isThrough();
    expect(profile().id).toBe('aina');
  }
  await waitFor(() =>
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: 'PlanDetails',
      params: { originalProductCode: 'PLAN' },
    }),
  );
  await store.dispatch(resumeSignIn('zo.ravivez:/oauth2redirect?code=unknown'));
  expect(profile().id).toBe('aina');
});

test('two quick taps open one page', async () => {
  const { gateway } = freshStore();
  gateway.whoSignsIn = 'aina';
  const opened = jest.spyOn(appAuth, 'authorize');
  signIn('', 'personal');
  signIn('', 'personal');
  await isThrough();
  expect(opened).toHaveBeenCalledTimes(1);
});

test.each([
  ['the provider can not be reached', () => jest.spyOn(appAuth, 'authorize').mockRejectedValue(new Error())],
  ['it does not say who signed in', () => jest.spyOn(appAuth, 'getUserInfoWithToken').mockResolvedValue({ code: 500 })],
])('the customer is told when %s', async (_, breakProvider) => {
  const { gateway } = freshStore();
  gateway.whoSignsIn = 'aina';
  breakProvider();
  signIn('', 'personal');
  await waitFor(() => expect(app().dialog).toMatchObject({ isVisible: true, title: 'Unable to proceed' }));
  expect(app()).toMatchObject({ login: { isLoading: false }, activityModal: { isVisible: false } });
  expect(profile().token).toBeNull();
});

test('a back end that refuses is asked again by the next version check', async () => {
  const { gateway } = freshStore({ prepare: ({ plan }) => plan(endpoints.requestLoginSB, { status: 500 }) });
  gateway.whoSignsIn = 'aina';
  signIn('', 'personal');
  await isThrough();
  expect(profile()).toMatchObject({ id: 'aina', isLoginSB: false, hasValidationError: true });

  await store.dispatch(getVersionCheck());
  await waitFor(() => expect(profile()).toMatchObject({ isValidated: true, hasValidationError: false }));
});

test('a business without a registration number is asked for it', async () => {
  const { gateway } = freshStore();
  gateway.whoSignsIn = 'nora';
  signIn('', 'business');
  await waitFor(() => expect(app().dialog.isVisible).toBe(true));
  await waitFor(() => expect(profile().isLoading).toBe(false));
  expect(app().dialog.body).toMatchObject({ type: 'UPDATE_IC' });
  expect(profile()).toMatchObject({
    id: 'nora',
    userType: 'business',
    idType: 'Company without BRN',
    isLoginSB: false,
  });
  expect(gateway.requestsTo(endpoints.requestLoginSB)).toEqual([]);
});

test('what is under way for one customer never reaches the next', async () => {
  const { gateway } = freshStore();
  const release = gateway.hold(endpoints.requestLoginSB);
  gateway.whoSignsIn = 'aina';
  signIn('About', 'personal');
  await waitFor(() => expect(gateway.requestsTo(endpoints.requestLoginSB)).toHaveLength(1));
  store.dispatch(logoutDispatch());

  gateway.whoSignsIn = 'marco';
  signIn('', 'personal');
  await isThrough();
  release();
  await settle();
  expect(profile()).toMatchObject({ id: 'marco', isValidated: false, isCustomer: false, isLoginSB: true });
});
