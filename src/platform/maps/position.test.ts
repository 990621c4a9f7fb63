import { LocationManager } from '@maplibre/maplibre-react-native';
import * as location from 'expo-location';
import { Alert, Platform } from 'react-native';

import { askForLocation } from '@/platform/maps/location';
import { getPosition, watchPosition } from '@/platform/maps/position';

jest.mock('expo-location');
const phone = jest.mocked(location);

const here = { latitude: 3.11, longitude: 101.66 };
const fix = { coords: { ...here, speed: 0 } } as never;
const wishes = { enableHighAccuracy: false, timeout: 3000, maximumAge: 10_000 };

function allow(granted: boolean) {
  phone.getForegroundPermissionsAsync.mockResolvedValue({ granted } as never);
  phone.requestForegroundPermissionsAsync.mockResolvedValue({ granted } as never);
}

beforeEach(() => {
  jest.restoreAllMocks();
  jest.resetAllMocks();
  jest.useFakeTimers();
  allow(true);
  phone.getCurrentPositionAsync.mockResolvedValue(fix);
});

test.each([
  ['android', true, here, 0],
  ['android', false, undefined, 0],
  ['ios', true, here, 1],
  ['ios', false, undefined, 1],
] as const)('on %s, allowed: %s; only iOS asks by itself', async (system, isAllowed, found, questions) => {
  jest.replaceProperty(Platform, 'OS', system);
  allow(isAllowed);
  expect(await getPosition(wishes)).toEqual(found);
  expect(phone.requestForegroundPermissionsAsync).toHaveBeenCalledTimes(questions);
});

test('gives up when the time is over', async () => {
  phone.getCurrentPositionAsync.mockReturnValue(new Promise(() => {}));
  const found = jest.fn();
  void getPosition(wishes).then(found);
  await jest.advanceTimersByTimeAsync(2999);
  expect(found).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(found).toHaveBeenCalledWith(undefined);
});

test("a phone without Google's services is found all the same", async () => {
  phone.getCurrentPositionAsync.mockRejectedValue(new Error('API is not available on this device'));
  jest.spyOn(LocationManager, 'getCurrentPosition').mockResolvedValue(fix);
  expect(await getPosition(wishes)).toEqual(here);
});

test("a watch shares its screen's question, and ends also when it is stopped before it has begun", async () => {
  const [remove, onFix] = [jest.fn(), jest.fn()];
  phone.watchPositionAsync.mockImplementation(async (_options, tell) => {
    tell(fix);
    return { remove };
  });
  void askForLocation();
  watchPosition(onFix)();
  await jest.runAllTimersAsync();
  expect(phone.requestForegroundPermissionsAsync).toHaveBeenCalledTimes(1);
  expect(remove).toHaveBeenCalled();
  expect(onFix).not.toHaveBeenCalled();
});

test.each([
  ['undetermined', undefined, 1],
  ['denied', 'OK', 1],
  ['denied', 'Ask Me Later', 0],
])(
  'with the permission %s and the answer %s to the rationale, the system asks %i times',
  async (status, answer, times) => {
    phone.getForegroundPermissionsAsync.mockResolvedValue({ status, canAskAgain: true } as never);
    const alert = jest
      .spyOn(Alert, 'alert')
      .mockImplementation((_title, _message, buttons) => buttons?.find(({ text }) => text === answer)?.onPress?.());
    // The second stands for a watch, which must not ask past the rationale.
    await Promise.all([askForLocation({ title: 'Why', message: 'Because' }), askForLocation()]);
    expect(alert).toHaveBeenCalledTimes(answer ? 1 : 0);
    expect(phone.requestForegroundPermissionsAsync).toHaveBeenCalledTimes(times);
  },
);
