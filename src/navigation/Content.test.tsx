import { CommonActions, getPathFromState } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { App } from '@/App';
import { endpoints } from '@/config/backEnd/endpoints';
import { getLaunchLink, onLink } from '@/platform/links';
import { told } from '@/platform/vendors/outsideServices';
import { goBack, navigate, navigationRef } from '@/routes/navigate';
import { appAuth } from '@/services/appAuth';
import { rootReducer, store } from '@/store/store';
import { hideAnimatedSplashScreen } from '@/store/ui/app.dispatchers';
import { freshStore, openScreen } from '@/testing/openScreen';
import { holdTheClock } from '@/testing/time';

jest.mock('@/platform/links', () => ({
  getLaunchLink: jest.fn(async () => null),
  onLink: jest.fn(() => ({ remove: () => undefined })),
}));
jest.mock('@/platform/deviceId', () => ({ getDeviceId: async () => 'this phone' }));

const opened = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined);
const isOpen = (name: string) => waitFor(() => expect(opened()).toBe(name));
const countOf = (text: string) => told.filter((entry) => JSON.stringify(entry).includes(text)).length;

/** The first start of a new installation: nothing saved, splash and tutorial ahead. */
function startNew(link: string | null = null) {
  jest.mocked(getLaunchLink).mockResolvedValueOnce(link);
  const { gateway } = freshStore();
  store.replaceReducer((_state, action) => rootReducer(undefined, action));
  store.replaceReducer(rootReducer);
  // As in `openScreen`: the app redraws by itself.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  render(<App />);
  return gateway;
}

const comeBack = () =>
  act(async () => {
    for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls.slice(-1)) listener('active');
  });

test('a first start shows the splash for four seconds, then the tutorial, then Home', async () => {
  holdTheClock();
  startNew();
  await act(() => jest.advanceTimersByTimeAsync(3900));
  expect(screen.queryByText('START HERE')).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(200));
  fireEvent.press(screen.getByText('START HERE'));
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(opened()).toBe('Home');
});

describe('links', () => {
  const linksRequested = ({ requests }: ReturnType<typeof startNew>) =>
    requests.filter(({ path }) => path === endpoints.getDeepLink).length;

  test('the one that starts the app opens after the tutorial, once', async () => {
    const gateway = startNew('dodirad://about?code=secret');
    gateway.plan(endpoints.getDeepLink, {});
    const release = gateway.hold(endpoints.getDeepLink);
    await waitFor(() => expect(linksRequested(gateway)).toBe(2));
    await act(async () => hideAnimatedSplashScreen());
    // Home does not show for a moment, only to give way to the tutorial.
    expect(screen.queryByText('Quick Links')).toBeNull();
    release();
    fireEvent.press(await screen.findByText('START HERE'));
    await isOpen('About');
    expect(countOf('dodirad://about?code=')).toBe(1);
    expect(countOf('secret')).toBe(0);

    // A container that comes back starts at Home.
    store.dispatch({ type: 'ui/SHOW_MAINTENANCE', payload: null });
    await screen.findByText('Chat with us');
    store.dispatch({ type: 'app/RESET_MAINTENANCE_FLAG' });
    await isOpen('Home');
  });

  test('an answer to a sign-in that started the app leads on to its screen, however long that takes to open', async () => {
    const gateway = startNew('zo.ravivez:/oauth2redirect?code=secret');
    const authorize = async () => gateway.tokensFor('aina');
    jest.spyOn(appAuth, 'resume').mockResolvedValueOnce({ goal: { userType: 'personal', route: 'About' }, authorize });
    await act(async () => hideAnimatedSplashScreen());
    fireEvent.press(await screen.findByText('START HERE'));
    await isOpen('About');
    expect(store.getState().persist.profile.id).toBe('aina');
    expect(countOf('secret')).toBe(0);
  });

  test('the first table still serves when the second one does not arrive', async () => {
    jest.mocked(getLaunchLink).mockResolvedValueOnce('dodirad://about');
    const { gateway } = await openScreen('Home', {
      prepare: (planned) => {
        planned.plan(endpoints.getDeepLink, {});
        planned.plan(endpoints.getDeepLink, { isCut: true });
      },
    });
    await isOpen('About');
    expect(linksRequested(gateway)).toBe(2);
  });

  test('without a table the app opens at Home', async () => {
    jest.mocked(getLaunchLink).mockResolvedValueOnce('dodirad://about');
    await openScreen('Home', {
      prepare: (gateway) => gateway.plan(endpoints.getDeepLink, { isCut: true, times: 2 }),
    });
    await isOpen('Home');
  });

  test('one that arrives later opens its screen; what ends a sign-in is none', async () => {
    await openScreen('Home');
    const arrive = jest.mocked(onLink).mock.lastCall?.[0];
    arrive?.('zo.ravivez:/oauth2redirect?code=secret');
    expect(store.getState().deeplink.deeplinkData).toBe('null');
    arrive?.('dodirad://about');
    await isOpen('About');
    expect(store.getState().deeplink.deeplinkData).toBe('"dodirad://about"');
    expect(countOf('secret')).toBe(0);
  });
});

test('a page for maintenance closes the app, and goes when the app comes back to the front after it', async () => {
  const { gateway } = await openScreen('About');
  const EndDate = '20-11-2026 11:30 PM';
  gateway.plan(endpoints.requestVersionUpdate, { status: 410, body: { Status: { EndDate } }, times: 2 });
  store.dispatch({ type: 'ui/SHOW_MAINTENANCE', payload: null });
  await comeBack();
  expect(await screen.findByText(/20 Nov 2026, 11 PM/)).toBeTruthy();
  await comeBack();
  expect(screen.getByText(/20 Nov 2026, 11 PM/)).toBeTruthy();
  await comeBack();
  await isOpen('Home');
});

test('the list of the back end closes the whole app and opens it again', async () => {
  const { gateway } = await openScreen('Home');
  const all = { navigation: 'All', status: true, maintenanceMode: 'UNPLANNED', estimateTimeToResolve: 'soon' };
  gateway.plan(endpoints.checkScreenMaintenance, { status: 200, body: { response: [all] } });
  await comeBack();
  expect(await screen.findByText(/back online soon\. Please try again later/)).toBeTruthy();
  await comeBack();
  await isOpen('Home');
});

test.each([
  ['another phone', true],
  ['this phone', false],
  [undefined, false],
])('a session saved on %s ends: %s', async (uniqueId, isEnded) => {
  await openScreen('Home', { signedInAs: 'aina', saved: { profile: { uniqueId, newUniqueId: uniqueId } } });
  if (isEnded) expect(await screen.findByText('START HERE')).toBeTruthy();
  else await isOpen('Home');
  expect(store.getState().persist.profile.token === null).toBe(isEnded);
});

test('a screen can be opened over one whose parameter is a text', async () => {
  await openScreen('Relogin', { params: 'ID_REMOVED', signedInAs: 'aina' });
  expect(await screen.findByText('We noticed your ID has been Removed')).toBeTruthy();
  // In a browser the library writes an address for the screen underneath.
  expect(() => getPathFromState(navigationRef.getRootState() ?? { routes: [] })).not.toThrow();
});

test('every change of screen is recorded once, and no return to the same', async () => {
  await openScreen('Home');
  const viewed = () => countOf('Viewed App Screen');
  const before = viewed();
  navigate('About');
  await isOpen('About');
  navigationRef.dispatch(CommonActions.setParams({ isNew: true }));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.params).toEqual({ isNew: true }));
  goBack();
  await isOpen('Home');
  expect(viewed() - before).toBe(2);
  expect(store.getState().nav).toEqual({ activeScreen: 'Home', screenState: 'Home' });
});
