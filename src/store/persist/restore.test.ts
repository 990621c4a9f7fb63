import * as storage from '@/platform/secureStorage';
import { loggedOut, loginSucceeded, setHeaderImage, signedOut, tokenUpdated } from '@/store/identity/profile';
import { rehydrated } from '@/store/persist/actions';
import { restored, startPersisting } from '@/store/persist/restore';
import { makeStore } from '@/store/store';
import { appThemeSet } from '@/store/ui/theme';

const initial = makeStore().getState().persist;
const { profile, theme, cacheState } = initial;

test.each([
  ['nothing', undefined, {}],
  ['a slice from another version', { profile: 'aina', inbox: { messages: [] } }, {}],
  ['fields of another type', { profile: { isPushNotification: 'yes' }, cacheState: { accounts: null } }, {}],
  ['a scheme and a user type that have no colours', { theme: { scheme: 'blue' }, profile: { userType: 'guest' } }, {}],
  [
    'some of the fields',
    { profile: { id: 'aina', uniqueId: 'phone' }, cacheState: { accounts: { cacheTime: 7 } } },
    {
      profile: { ...profile, id: 'aina', uniqueId: 'phone' },
      cacheState: { ...cacheState, accounts: { ...cacheState.accounts, cacheTime: 7 } },
    },
  ],
  [
    'claims that nobody checked',
    { profile: { email: 7, nickname: { en: 'Al' }, name: 'Aina', idaasData: { passport_number: 12, phone: null } } },
    { profile: { ...profile, email: '7', name: 'Aina', idaasData: { passport_number: '12', phone: null } } },
  ],
  [
    'a sign-in that was cut short',
    { profile: { token: 'token', isLoginSB: true, isLoading: true } },
    { profile: { ...profile, token: 'token' } },
  ],
  [
    'a finished sign-in',
    { profile: { token: 'token', isLoginSB: true } },
    { profile: { ...profile, token: 'token', isLoginSB: true } },
  ],
])('the app starts with %s', (_, saved, changed) => {
  expect(restored(initial, saved)).toEqual({ ...initial, ...changed });
});

/** A store that has read what is on the disk, as the app does when it starts. */
async function start() {
  const store = makeStore();
  await startPersisting(store);
  return store;
}

const isWritten = () => new Promise(setImmediate);

test('what is saved comes back at the next start, and nothing else does', async () => {
  const { dispatch } = await start();
  dispatch(appThemeSet('dark'));
  dispatch(setHeaderImage('me.jpg'));
  dispatch({ type: 'nav/SET_ACTIVE_SCREEN', payload: 'About' });
  await isWritten();

  const { persist, nav } = (await start()).getState();
  expect(persist).toEqual({
    ...initial,
    theme: { ...theme, scheme: 'dark' },
    profile: { ...profile, headerImg: 'me.jpg' },
  });
  expect(nav.activeScreen).toBe('');
});

test.each([
  ['can not be read', () => Promise.reject(new Error('wrong key'))],
  ['is no record', async () => '[1, 2'],
])('a copy that %s is replaced by the next change', async (_, read) => {
  jest.spyOn(storage, 'getItem').mockImplementationOnce(read);
  const store = await start();
  expect(store.getState()).toMatchObject({ persist: initial, app: { isRehydrated: true } });
  store.dispatch(appThemeSet('dark'));
  await isWritten();
  expect((await start()).getState().persist.theme.scheme).toBe('dark');
});

test('a saved list has no gaps', async () => {
  const saved = { notification: { messages: [null, { notificationId: '1' }] } };
  jest.spyOn(storage, 'getItem').mockResolvedValueOnce(JSON.stringify(saved));
  expect((await start()).getState().persist.notification.messages).toEqual([{ notificationId: '1' }]);
});

test('nothing is written over a copy that has not been read yet', async () => {
  const written = jest.spyOn(storage, 'setItem');
  const store = makeStore();
  const started = startPersisting(store);
  store.dispatch(appThemeSet('dark'));
  expect(written).not.toHaveBeenCalled();
  await started;
  written.mockRestore();
});

test('a state that can not be saved does not keep later ones from being saved', async () => {
  const store = await start();
  jest.spyOn(storage, 'setItem').mockRejectedValueOnce(new Error('disk full'));
  store.dispatch(appThemeSet('light'));
  await isWritten();
  store.dispatch(rehydrated({ theme: { scheme: 'dark' } }));
  await isWritten();
  expect((await start()).getState().persist.theme.scheme).toBe('dark');
});

describe('on a full disk', () => {
  const signIn = (id: string) => loginSucceeded({ id, token: `token of ${id}` });
  const nextStart = async () => (await start()).getState().persist.profile;

  /** A store with Aina's saved session, on a phone that has no room any more. */
  async function startFull() {
    const store = await start();
    store.dispatch(signIn('aina'));
    await isWritten();
    jest.spyOn(storage, 'setItem').mockRejectedValue(new Error('disk full'));
    return { store, signOut: () => store.dispatch(loggedOut(signedOut(store.getState().persist.profile))) };
  }

  afterEach(() => jest.restoreAllMocks());

  test.each([
    ['signs out', []],
    ['makes room for the next customer', [signIn('nora')]],
  ])('whoever %s is not back at the next start', async (_, next) => {
    const { store, signOut } = await startFull();
    signOut();
    next.forEach(store.dispatch);
    await isWritten();
    expect(await nextStart()).toMatchObject({ id: null, token: null });
  });

  test('what could not be removed at first goes with whatever happens next', async () => {
    const { store, signOut } = await startFull();
    jest.spyOn(storage, 'removeItem').mockRejectedValueOnce(new Error('disk full'));
    signOut();
    await isWritten();
    expect(await nextStart()).toMatchObject({ id: 'aina' });
    store.dispatch({ type: 'ui/SET_APP_STATE', payload: 'background' });
    await isWritten();
    expect(await nextStart()).toMatchObject({ id: null });
  });

  test('a session that goes on stays as it was last saved, and so does a copy that could not be read', async () => {
    const { store } = await startFull();
    store.dispatch(tokenUpdated({ accessToken: 'newer', refreshToken: 'newer', accessTokenExpirationDate: null }));
    await isWritten();
    jest.spyOn(storage, 'getItem').mockRejectedValueOnce(new Error('locked phone'));
    (await start()).dispatch(appThemeSet('light'));
    await isWritten();
    expect(await nextStart()).toMatchObject({ id: 'aina', token: 'token of aina' });
  });
});
