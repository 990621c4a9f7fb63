/*
 * Checks the share page and the referral form on opened screens. For sharing, both ways out of the
 * app are replaced by recorders, so a case can tell which one was used and with what address.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking, Platform } from 'react-native';

import { settings } from '@/config/settings';
import { isAppInstalled } from '@/platform/installedApps';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';
import { openScreen } from '@/testing/openScreen';

// Replaces the module with automatic mocks, so each case can decide whether the network's app is
// installed.
jest.mock('@/platform/installedApps');
// Also gives Platform.OS its own value back, which the cases replace.
afterEach(() => jest.restoreAllMocks());

const { page, appLink } = settings.shareTargets.facebook;

test.each([
  ['android', true, { system: appLink }],
  ['android', false, { browser: page }],
  ['ios', true, { system: page }],
] as const)('on %s, with the network’s app: %s, its tile opens %o', async (system, isInstalled, expected) => {
  // Both recorders write to this one list, and the key, system or browser, tells the way taken.
  const opened: object[] = [];
  jest.spyOn(Linking, 'openURL').mockImplementation(async (address) => opened.push({ system: address }));
  jest.spyOn(inAppBrowserService, 'open').mockImplementation(async (browser) => void opened.push({ browser }));
  jest.mocked(isAppInstalled).mockResolvedValue(isInstalled);
  await openScreen('ShareMoment', { signedInAs: 'aina' });
  // Replaced only once the screen is open; share reads the platform at the press, so this is early
  // enough.
  jest.replaceProperty(Platform, 'OS', system);
  fireEvent.press(screen.getByText('FACEBOOK'));
  await waitFor(() => expect(opened).toEqual([expected]));
});

// The space in 'Friend 10' shows that the code is not altered on its way to the store.
test('a referral code is kept for the sign-up as it was typed', async () => {
  const { store } = await openScreen('ReferralForm');
  expect(screen.getByRole('button', { name: 'APPLY' })).toBeDisabled();
  fireEvent.changeText(screen.getByLabelText('REFERRAL/PROMO CODE'), 'Friend 10');
  fireEvent.press(screen.getByText('APPLY'));
  expect(store.getState().ostra.registerProfile).toMatchObject({
    referralCode: 'Friend 10',
    fromDynamicLinkFlag: false,
  });
});
