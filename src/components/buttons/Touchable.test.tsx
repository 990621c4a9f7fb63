import { fireEvent, render, screen } from '@testing-library/react-native';

import { Touchable } from '@/components/buttons/Touchable';

test.each([
  ['another control under the finger', 'PAY', { timestamp: 200 }, false],
  ['the same control', 'NEXT', { timestamp: 200 }, true],
  ['another control after a look at it', 'PAY', { timestamp: 600 }, true],
  ['a control elsewhere', 'PAY', { timestamp: 200, pageX: 160 }, true],
  ['another control, which a browser counts as a double tap', 'PAY', { detail: 2 }, false],
  ['another control, which a browser counts as a new tap', 'PAY', { detail: 1 }, true],
])('a second tap on %s', (_case, second, tap, counts) => {
  const pressed: string[] = [];
  render(
    <>
      <Touchable aria-label="NEXT" onPress={() => pressed.push('NEXT')} />
      <Touchable aria-label="PAY" onPress={() => pressed.push('PAY')} />
    </>,
  );
  const first = { pageX: 100, pageY: 800, timestamp: 0 };
  fireEvent.press(screen.getByLabelText('NEXT'), { nativeEvent: { ...first, detail: 1 } });
  fireEvent.press(screen.getByLabelText(second), { nativeEvent: { ...first, ...tap } });
  expect(pressed).toEqual(counts ? ['NEXT', second] : ['NEXT']);
});
