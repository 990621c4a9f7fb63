import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Animated, PixelRatio, StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { Close } from '@/components/base/pictures/icons';
import { StatusTag } from '@/components/base/StatusTag';
import { Text } from '@/components/base/Text';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { Button } from '@/components/buttons/Button';
import { ButtonGradient, LoadingButtonGradient } from '@/components/buttons/ButtonGradient';
import { FilterButton } from '@/components/buttons/FilterButton';
import { PillButton } from '@/components/buttons/PillButton';
import { CheckBox } from '@/components/forms/CheckBox';
import { RadioButton } from '@/components/forms/RadioButton';
import { CardView } from '@/components/lists/CardView';
import { AnimatedHeader } from '@/components/page/AnimatedHeader';
import { colors } from '@/config/look/colors';
import { dense } from '@/platform/appMetrics';
import { switchUserType } from '@/store/identity/profile';
import { appThemeSet } from '@/store/ui/theme';
import { freshStore } from '@/testing/openScreen';

const show = (children: ReactNode) => {
  const { store } = freshStore();
  render(<Provider store={store}>{children}</Provider>);
  return store;
};

const press = jest.fn();
beforeEach(() => press.mockClear());

test.each([
  [
    'Button',
    (off: boolean) => (
      <Button disabled={off} onPress={press}>
        Go
      </Button>
    ),
  ],
  [
    'ButtonGradient',
    (off: boolean) => (
      <ButtonGradient disabled={off} onPress={press}>
        Go
      </ButtonGradient>
    ),
  ],
  ['LoadingButtonGradient', (off: boolean) => <LoadingButtonGradient disabled={off} onPress={press} label="Go" />],
  [
    'FilterButton',
    (off: boolean) => (
      <FilterButton type="Open" disabled={off} onPress={press}>
        Go
      </FilterButton>
    ),
  ],
  ['PillButton', (off: boolean) => <PillButton disabled={off} onPress={press} buttonText="Go" />],
  ['a loading PillButton', (off: boolean) => <PillButton isLoading={off} onPress={press} buttonText="Go" />],
  ['BottomActionButton', (off: boolean) => <BottomActionButton isInactive={off} onPress={press} content="Go" />],
  [
    'a loading BottomActionButton',
    (off: boolean) => <BottomActionButton isLoading={off} onPress={press} content="Go" />,
  ],
  ['RadioButton', (off: boolean) => <RadioButton shouldDisable={off} onPress={press} label="Go" />],
  ['CheckBox', (off: boolean) => <CheckBox shouldDisable={off} onPress={press} label="Go" />],
  ['Close', (off: boolean) => <Close disabled={off} onPress={press} />],
])('%s runs its action only while it is enabled', (_name, draw) => {
  const target = () => screen.queryByText('Go') ?? screen.getByLabelText(/Go|Close/);
  const store = show(draw(false));
  fireEvent.press(target());
  expect(press).toHaveBeenCalledTimes(1);

  screen.rerender(<Provider store={store}>{draw(true)}</Provider>);
  fireEvent.press(target());
  expect(press).toHaveBeenCalledTimes(1);
});

test('a card without an action is no button', () => {
  show(
    <CardView>
      <Text>Bill</Text>
    </CardView>,
  );
  expect(screen.queryByRole('button')).toBeNull();
});

test('open screens follow the type of the customer and the scheme at once', () => {
  const store = show(
    <>
      <Button>Pay</Button>
      <Text>Amount</Text>
    </>,
  );
  const colorsNow = () => [
    StyleSheet.flatten(screen.getByRole('button').props.style).backgroundColor,
    StyleSheet.flatten(screen.getByText('Amount').props.style).color,
  ];
  expect(colorsNow()).toEqual(['#fb5205', '#000000']);
  act(() => void store.dispatch(switchUserType('business')));
  expect(colorsNow()).toEqual(['#1567FF', '#000000']);
  act(() => void store.dispatch(appThemeSet('dark')));
  expect(colorsNow()).toEqual(['#1567FF', '#F9F9F9']);
});

test('a tag names the state by the words of the back end', () => {
  show(['Live', 'Final', 'active', '', 'Verified'].map((status) => <StatusTag key={status} status={status} />));
  const tags = screen.getAllByText(/./).map(({ props }) => [props.children, StyleSheet.flatten(props.style).color]);
  expect(tags).toEqual([
    ['ACTIVE', colors.light.activeStatusText],
    ['TERMINATED', colors.light.orangeColor],
    ['ACTIVE', colors.light.alertStatusText],
    ['VERIFIED', colors.light.activeStatusText],
  ]);
});

test('a header over a banner closes when the banner has passed under it', () => {
  const scroll = new Animated.Value(0);
  show(
    <SafeAreaInsetsContext value={{ top: 44, right: 0, bottom: 34, left: 0 }}>
      <NavigationContainer>
        <AnimatedHeader caption="Fun" scrollA={scroll} />
      </NavigationContainer>
    </SafeAreaInsetsContext>,
  );
  const isOpaque = (offset: number) => {
    act(() => scroll.setValue(offset));
    return StyleSheet.flatten(screen.getByText('Fun').props.style).color !== 'white';
  };
  expect([0, 250, 251, 100].map(isOpaque)).toEqual([false, false, true, false]);
});

test.each([
  [2, 14, 13],
  [3, 16, 13],
  [3.5, 16, 16],
])('at a pixel ratio of %p sizes are of the right tier', (ratio, usual, ofHomeLinks) => {
  jest.spyOn(PixelRatio, 'get').mockReturnValue(ratio);
  expect([dense(14, 16), dense(13, 16, 3)]).toEqual([usual, ofHomeLinks]);
});
