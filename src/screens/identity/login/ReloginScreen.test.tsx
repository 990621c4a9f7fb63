import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { endpoints } from '@/config/backEnd/endpoints';
import { askToSignInAgain } from '@/routes/navigate';
import { profileApi } from '@/services/api/profileApi';
import { openScreen } from '@/testing/openScreen';

test('reports the expiry that the sign-in clears', async () => {
  const { gateway, store } = await openScreen('Relogin', { params: 'TOKEN_INVALID', signedInAs: 'aina' });
  const { accessTokenExpirationDate } = store.getState().persist.profile;
  fireEvent.press(await screen.findByText('RE-LOGIN'));
  await waitFor(() => {
    const [report] = gateway.requestsTo(endpoints.sendErrorMessage);
    expect(report?.body.error_details.token_expiry_details).toBe(accessTokenExpirationDate);
  });
});

test.each(['TOKEN_INVALID', 'ID_REMOVED'] as const)('a business comes back as one after %s', async (reason) => {
  const { gateway, store } = await openScreen('About', { signedInAs: 'maju', userType: 'business' });
  gateway.endSessions();
  if (reason === 'TOKEN_INVALID') await profileApi.getQuickLinks().catch(() => undefined);
  else act(() => askToSignInAgain(reason));
  await waitFor(() => expect(store.getState().persist.profile.token).toBeNull());
  gateway.whoSignsIn = 'maju';
  fireEvent.press(await screen.findByText('RE-LOGIN'));
  await waitFor(() => expect(store.getState().persist.profile.isValidated).toBe(true));
  expect(store.getState().persist.profile).toMatchObject({ userType: 'business', idValue: '1234567-A' });
  expect(gateway.requestsTo(endpoints.requestLoginSB)).toMatchObject([{ body: { scope: 'SME' } }]);
});

test('signs out whose ID was removed', async () => {
  const { store } = await openScreen('Relogin', { params: 'ID_REMOVED', signedInAs: 'aina' });
  expect(await screen.findByText('We noticed your ID has been Removed')).toBeTruthy();
  expect(store.getState().persist.profile.token).toBeNull();
  expect(store.getState().persist.tutorial.isTutorialShow).toBe(false);
});
