import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigationRef } from '@/routes/navigate';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';
import { press } from '@/testing/controls';
import { openScreen } from '@/testing/openScreen';
import { dialog } from '@/testing/shown';

test.each([
  [undefined, 'Login Now'],
  ['nora', 'Update My ID'],
  ['hafiz', 'Validate My Service'],
  ['aina', 'VERIFIED'],
])('shows %s the next step towards a confirmed identity: %s', async (signedInAs, step) => {
  await openScreen('Profile', { signedInAs });
  expect(await screen.findByText(step)).toBeTruthy();
  expect(screen.queryAllByText('Logout')).toHaveLength(signedInAs ? 1 : 0);
});

const PERSONAL = 'Personal';
const BUSINESS = 'Business or Organisation Account';

test.each([
  ['a guest', undefined, BUSINESS, 'switch to BUSINESS account'],
  ['a business', 'maju', BUSINESS, 'switch to BUSINESS account'],
  ['a person without a business', 'aina', BUSINESS, '(Business Registration Number)'],
  ['a person with a passport only', 'marco', PERSONAL, 'switch to PERSONAL account'],
  ['a person without an ID', 'nora', PERSONAL, '(NRIC,Passport,etc)'],
])('asks %s before the account type changes, or for the missing number', async (_who, signedInAs, type, question) => {
  const { gateway, store } = await openScreen('Profile', { signedInAs });
  const register = async () => {
    Object.assign(gateway.operator.personOf(signedInAs)?.claims ?? {}, { organisation_reg_number: '777-B' });
  };
  const browse = jest.spyOn(inAppBrowserService, 'openWithAuth').mockClear().mockImplementation(register);
  fireEvent.press(await screen.findByRole('radio', { name: type }));
  expect(await screen.findByText(question, { exact: false })).toBeTruthy();
  await press(dialog().buttonTitle);
  // Whoever is sent to register a business, and doesn't, stays a person.
  const chosen = type === BUSINESS && question.startsWith('switch') ? 'business' : 'personal';
  await waitFor(() => expect(store.getState().persist.profile.userType).toBe(chosen));
  expect(browse).toHaveBeenCalledTimes(question.startsWith('switch') ? 0 : 1);
});

test('opens the diagnostics at the eleventh press on a heading', async () => {
  await openScreen('Profile', { signedInAs: 'aina' });
  const heading = await screen.findByText('Account Type');
  for (let count = 1; count <= 10; count += 1) fireEvent.press(heading);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Profile');
  fireEvent.press(heading);
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Secret'));
});
