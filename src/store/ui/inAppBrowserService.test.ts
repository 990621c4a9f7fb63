import { openAuthSessionAsync, openBrowserAsync } from 'expo-web-browser';

import { settings } from '@/config/settings';
import { openAddress } from '@/platform/openAddress';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';
import { showAlert } from '@/store/ui/showAlert';
import { freshStore } from '@/testing/openScreen';

jest.mock('expo-web-browser');
jest.mock('@/platform/openAddress');
jest.mock('@/store/ui/showAlert');

const open = jest.mocked(openBrowserAsync);
const openSession = jest.mocked(openAuthSessionAsync);
const page = `https://${settings.websiteDomain}/page`;
beforeEach(() => jest.clearAllMocks());

test('a page that does not open says why; a visit to the own site counts all the same', async () => {
  const { store } = freshStore();
  const events: unknown[] = [];
  store.subscribe(() => events.push(store.getState().analytics.firebase.event_label));
  open.mockRejectedValueOnce(new Error('No browser'));
  await inAppBrowserService.open(page);
  expect(showAlert).toHaveBeenCalledWith('No browser');
  expect(events).toEqual(['LOAD_WEBPAGE_ZELVO', 'LOAD_CONTENT_WEBPAGE']);
});

test('an address that is not safe stays closed', async () => {
  await inAppBrowserService.open('javascript:alert(1)');
  await inAppBrowserService.openWithAuth('http://stranger.example');
  expect(open).not.toHaveBeenCalled();
  expect(openSession).not.toHaveBeenCalled();
});

test.each([
  [
    'goes on to the address that it ends with',
    async () => ({ type: 'success', url: 'dodirad://home' }),
    'dodirad://home',
  ],
  ['opens nothing when the customer closes it', async () => ({ type: 'cancel' }), undefined],
  ['goes to the phone’s browser where there is none in the app', () => Promise.reject(new Error('None')), page],
])('a session %s', async (_name, result, opened) => {
  openSession.mockImplementationOnce(result as typeof openAuthSessionAsync);
  await inAppBrowserService.openWithAuth(page);
  expect(jest.mocked(openAddress).mock.calls).toEqual(opened ? [[opened]] : []);
});
