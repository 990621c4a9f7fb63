import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
// biome-ignore lint/style/noRestrictedImports: the tests count what the system is asked to present
import { AccessibilityInfo, Keyboard, Modal, Platform } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

import { Spinkit } from '@/components/base/Spinkit';
import { appAuth } from '@/services/appAuth';
import { closeDialogDispatch, showActivityModalDispatch, showDialogDispatch } from '@/store/ui/app.dispatchers';
import { openScreen } from '@/testing/openScreen';
import { holdTheClock } from '@/testing/time';

const isIos = Platform.OS === 'ios';
const modals = () => screen.UNSAFE_queryAllByType(Modal);
/** What VoiceOver keeps to: it goes around everything beside such a view. */
const inFront = () => screen.UNSAFE_queryAllByProps({ accessibilityViewIsModal: true }).slice(0, 1);

test('a dialog opens over the busy overlay, which is still there afterwards', async () => {
  await openScreen('About');
  const onButtonPress = jest.fn();
  await act(async () => showActivityModalDispatch());
  await act(async () => showDialogDispatch({ title: 'Update now', onButtonPress }));
  // Android stacks its modals as they come. iOS would never show the second.
  expect(modals()).toHaveLength(isIos ? 0 : 2);
  expect(inFront().map((layer) => within(layer).getByText('Update now'))).toHaveLength(isIos ? 1 : 0);
  fireEvent.press(screen.getByRole('button', { name: 'OKAY' }));
  expect(onButtonPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Update now')).toBeNull();
  expect(screen.UNSAFE_getByType(Spinkit)).toBeTruthy();
  expect(inFront().map((layer) => within(layer).UNSAFE_getByType(Spinkit))).toHaveLength(isIos ? 1 : 0);
});

test('while the customer signs in, nothing of ours lies on the window, where iOS shows its sheet', async () => {
  await openScreen('Profile');
  const authorize = jest.spyOn(appAuth, 'authorize').mockReturnValue(new Promise(() => undefined));
  fireEvent.press(await screen.findByRole('button', { name: 'Login Now' }));
  await waitFor(() => screen.UNSAFE_getByType(Spinkit));
  expect(authorize).toHaveBeenCalled();
  expect(screen.UNSAFE_queryByType(FullWindowOverlay)).toBeNull();
  expect(modals()).toHaveLength(isIos ? 0 : 1);
});

test('a dialog shows over an open sheet, and stays when that closes', async () => {
  await openScreen('ProfileValidation');
  fireEvent.press(await screen.findByLabelText('SELECTION'));
  const [sheet] = modals();
  await act(async () => showDialogDispatch({ title: 'Saved' }));
  const highest = isIos ? sheet : modals()[1];
  expect(highest && within(highest).getByText('Saved')).toBeTruthy();
  await act(async () => sheet?.props.onRequestClose());
  expect(modals()).toHaveLength(isIos ? 0 : 1);
  expect(screen.getByText('Saved')).toBeTruthy();
});

test('the keyboard of a field beneath goes when a dialog opens, and that of a field in the dialog stays', async () => {
  await openScreen('ProfileValidation');
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  await act(async () => showDialogDispatch({ title: 'Enter the code' }));
  await act(async () => showDialogDispatch({ title: 'Enter the code again' }));
  // A modal of Android takes the focus by itself.
  expect(dismiss).toHaveBeenCalledTimes(isIos ? 1 : 0);
});

test('VoiceOver is led to a dialog, which iOS takes for a view like any other, and never to the busy overlay', async () => {
  await openScreen('About');
  holdTheClock();
  const lead = jest.mocked(AccessibilityInfo.sendAccessibilityEvent).mockClear();
  const after = async (change: () => void) => {
    await act(async () => change());
    act(() => jest.advanceTimersByTime(1000));
    return lead.mock.calls.map(([view]) => {
      const [target] = screen.UNSAFE_root.findAll(({ instance }) => instance === view);
      return target && within(target).getByRole('heading').props.children;
    });
  };
  expect(await after(showActivityModalDispatch)).toEqual([]);
  expect(await after(() => showDialogDispatch({ title: 'Saved' }))).toEqual(isIos ? ['Saved'] : []);
  expect(await after(closeDialogDispatch)).toHaveLength(isIos ? 1 : 0);
});
