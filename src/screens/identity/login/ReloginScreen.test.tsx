import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { endpoints } from '@/config/backEnd/endpoints';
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

test('signs out whose ID was removed', async () => {
  const { store } = await openScreen('Relogin', { params: 'ID_REMOVED', signedInAs: 'aina' });
  expect(await screen.findByText('We noticed your ID has been Removed')).toBeTruthy();
  expect(store.getState().persist.profile.token).toBeNull();
  expect(store.getState().persist.tutorial.isTutorialShow).toBe(false);
});
