import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Platform } from 'react-native';
import { ScreenStackItem } from 'react-native-screens';

import { useBackKey } from '@/routes/backKey';
import { goBack, navigate, navigationRef, resetStack } from '@/routes/navigate';

const { Navigator, Screen } = createNativeStackNavigator();
const Blank = () => null;

function Asking({ asks }: { asks: Parameters<typeof useBackKey> }) {
  useBackKey(...asks);
  return null;
}

const app = (...parts: Parameters<typeof useBackKey>[]) => (
  <NavigationContainer ref={navigationRef}>
    <Navigator screenOptions={{ headerShown: false }}>
      <Screen name="Tab" component={Blank} />
      <Screen name="About" component={Blank} />
      {/* biome-ignore lint/suspicious/noArrayIndexKey: they keep their places */}
      <Screen name="PayScreen">{() => parts.map((asks, place) => <Asking key={place} asks={asks} />)}</Screen>
    </Navigator>
  </NavigationContainer>
);

function open(...parts: Parameters<typeof useBackKey>[]) {
  render(app(...parts));
  act(() => navigate('PayScreen'));
}

const routes = () => navigationRef.getRootState()?.routes ?? [];
const names = () => routes().map(({ name }) => name);

/** Android's key, or the swipe as iOS reports it: undone on a screen that is marked, else as a fact. */
function leave(): void {
  const top = screen.UNSAFE_getAllByType(ScreenStackItem).at(-1)?.props;
  const swipe = top?.preventNativeDismiss ? top.onNativeDismissCancelled : top?.onDismissed;
  act(() => {
    if (Platform.OS === 'android') DeviceEventEmitter.emit('hardwareBackPress');
    else swipe({ nativeEvent: { dismissCount: 1 } });
  });
}

test('a screen holds back only while it asks for that', () => {
  open([undefined, true]);
  leave();
  expect(names()).toEqual(['Tab', 'PayScreen']);
  if (Platform.OS === 'ios')
    expect(screen.UNSAFE_getAllByType(ScreenStackItem)[1]?.props.preventNativeDismiss).toBe(true);
  screen.rerender(app([undefined, false]));
  leave();
  expect(names()).toEqual(['Tab']);
});

test('the newest action of the last part that asked runs, once, and only while its screen is in front', () => {
  const [wizard, old, step] = [jest.fn(), jest.fn(), jest.fn()];
  open([wizard], [old]);
  screen.rerender(app([wizard], [step]));
  act(() => navigate('About'));
  leave();
  expect(step).not.toHaveBeenCalled();
  leave();
  expect([wizard, old, step].map(({ mock }) => mock.calls.length)).toEqual([0, 0, 1]);
  expect(names()).toEqual(['Tab', 'PayScreen']);
});

test.each([
  ['goBack', goBack],
  ['navigate', () => navigate('Account')],
  ['resetStack', () => resetStack()],
])('the screen can still leave by %s', (_, action) => {
  open([action]);
  leave();
  expect(names()).toEqual(['Tab']);
});

test('a reset opens its screen anew over the tabs, or a tab by its name', () => {
  open();
  const before = routes()[1]?.key;
  act(() => navigate('About'));
  act(() => resetStack('PayScreen', { fromHome: true }));
  expect(routes()).toMatchObject([{ name: 'Tab' }, { name: 'PayScreen', params: { fromHome: true } }]);
  expect(routes()[1]?.key).not.toBe(before);
  act(() => resetStack('Account'));
  expect(routes()).toMatchObject([{ name: 'Tab', params: { screen: 'Account' } }]);
});
