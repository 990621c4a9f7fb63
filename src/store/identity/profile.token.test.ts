import { waitFor } from '@testing-library/react-native';

import { endpoints } from '@/config/backEnd/endpoints';
import { navigationRef } from '@/routes/navigate';
import { profileApi } from '@/services/api/profileApi';
import { appAuth } from '@/services/appAuth';
import { loginAction } from '@/store/identity/profile.signIn';
import { logoutDispatch } from '@/store/identity/profile.signOut';
import { checkAccessTokenV2 } from '@/store/identity/profile.token';
import { store } from '@/store/store';
import { freshStore, openScreen } from '@/testing/openScreen';
import { toExpiryText } from '@/utils/dates';

const NOW = Date.parse('2024-05-01T02:00:00Z');
const expired = { profile: { accessTokenExpirationDate: toExpiryText(NOW) } };

const profile = () => store.getState().persist.profile;
const ask = () => profileApi.getQuickLinks();

test.each([
  ['one second before its expiry a token is still good', '2024-05-01T10:00:01+08:00', 0],
  ['at its expiry it is refreshed', '2024-05-01T10:00:00+08:00', 1],
  ['an expiry that can not be read counts as reached', 'soon', 1],
  ['a token without an expiry lasts', null, 0],
])('%s', async (_, accessTokenExpirationDate, times) => {
  freshStore({ signedInAs: 'aina', saved: { profile: { accessTokenExpirationDate, tokenSince: undefined } } });
  const refresh = jest.spyOn(appAuth, 'refresh');
  const clock = jest.spyOn(Date, 'now').mockReturnValue(NOW);
  const { token } = profile();
  const given = await store.dispatch(checkAccessTokenV2());
  clock.mockRestore();
  expect(refresh).toHaveBeenCalledTimes(times);
  expect(given).toBe(profile().token);
  expect(given === token).toBe(times === 0);
});

test('a token of a clock that was put back since is refreshed once', async () => {
  freshStore({ signedInAs: 'aina' });
  const clock = jest.spyOn(Date, 'now').mockReturnValue(NOW);
  const { token } = profile();
  const given = await store.dispatch(checkAccessTokenV2());
  expect(given).not.toBe(token);
  expect(await store.dispatch(checkAccessTokenV2())).toBe(given);
  clock.mockRestore();
});

test('five requests that find the token expired share one refresh', async () => {
  const { gateway } = freshStore({ signedInAs: 'aina', saved: expired });
  const refresh = jest.spyOn(appAuth, 'refresh');
  const answers = await Promise.all([ask(), ask(), ask(), ask(), ask()]);
  expect(answers.every((answer) => answer?.code === 200)).toBe(true);
  expect(refresh).toHaveBeenCalledTimes(1);
  const sent = gateway.requestsTo(endpoints.quickLinksSettings).map(({ headers }) => headers.authorization);
  expect(new Set(sent)).toEqual(new Set([`Bearer ${profile().token}`]));
});

test('a provider that gives no new refresh token leaves the old one', async () => {
  const { gateway } = freshStore({ signedInAs: 'aina', saved: expired });
  const { refreshToken } = profile();
  const tokens = { ...gateway.tokensFor('aina'), refreshToken: null, accessTokenExpirationDate: null };
  jest.spyOn(appAuth, 'refresh').mockResolvedValue(tokens);
  await ask();
  expect(profile()).toMatchObject({ token: tokens.accessToken, refreshToken, accessTokenExpirationDate: null });
});

test('a provider out of reach signs nobody out, and the next request tries again', async () => {
  const { gateway } = freshStore({ signedInAs: 'aina', saved: expired, prepare: ({ disconnect }) => disconnect() });
  const before = profile();
  expect(await ask()).toBeUndefined();
  expect(profile()).toEqual(before);
  gateway.connect();
  expect(await ask()).toMatchObject({ code: 200 });
});

test('a refused refresh ends the session, and support hears why without the token', async () => {
  const { gateway } = await openScreen('About', {
    signedInAs: 'aina',
    saved: { profile: { ...expired.profile, refreshToken: 'spent token' } },
  });
  await ask().catch(() => undefined);
  expect(profile()).toMatchObject({ id: null, token: null });
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Relogin'));
  const [report] = gateway.requestsTo(endpoints.sendErrorMessage);
  expect(report?.body.error_details).toMatchObject({
    error_message: { error: { code: 'invalid_grant' } },
    token_expiry_details: expired.profile.accessTokenExpirationDate,
  });
  expect(JSON.stringify(report?.body)).not.toContain('spent token');
});

test.each([
  ['succeeds', (id: string) => freshTokens(id)],
  ['is refused', () => Promise.reject(new Error('invalid_grant'))],
])('a refresh that %s after the customer has left does not touch the next one', async (_, answer) => {
  const { gateway } = freshStore({ signedInAs: 'aina', saved: expired });
  let end = () => {};
  jest
    .spyOn(appAuth, 'refresh')
    .mockImplementation(() => new Promise((resolve) => (end = () => resolve(answer('aina')))));
  const late = ask();
  await waitFor(() => expect(appAuth.refresh).toHaveBeenCalled());

  store.dispatch(logoutDispatch());
  gateway.whoSignsIn = 'marco';
  store.dispatch(loginAction('', 'personal'));
  await waitFor(() => expect(profile()).toMatchObject({ id: 'marco', isLoading: false }));
  const { token } = profile();
  end();
  expect(await late).toBeUndefined();
  expect(profile()).toMatchObject({ id: 'marco', token });
  expect(gateway.requestsTo(endpoints.quickLinksSettings)).toEqual([]);
});

const freshTokens = async (id: string) => ({
  accessToken: `${id} late`,
  refreshToken: `refresh ${id} late`,
  tokenSince: 0,
  accessTokenExpirationDate: null,
});
