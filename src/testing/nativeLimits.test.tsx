import { render } from '@testing-library/react-native';
import { Text, TextInput, View } from 'react-native';

import { ScreenBoundary } from '@/navigation/ScreenBoundary';
import { takeRefusals } from '@/testing/nativeLimits';

test.each([
  ['a text of size 0', <Text key="" style={[{ fontSize: 12 }, { fontSize: 0 }]} />],
  ['a style whose width is not finite', <View key="" style={{ width: Number.NaN }} />],
  ['a style whose height is not finite', <View key="" style={{ height: `${Number.NaN}%` }} />],
  ['a style whose transform is not finite', <View key="" style={{ transform: [{ scale: 1 / 0 }] }} />],
  ['the text "12345" in a field for 4 letters', <TextInput key="" value="12345" maxLength={4} />],
])('a phone refuses %s, also when only a later drawing has it', (refusal, view) => {
  const { rerender } = render(<ScreenBoundary>{view}</ScreenBoundary>);
  expect(takeRefusals()).toEqual([expect.stringContaining(refusal)]);
  rerender(<ScreenBoundary>{<Text style={{ fontSize: 1 }}>Fine</Text>}</ScreenBoundary>);
  expect(takeRefusals()).toEqual([]);
  rerender(<ScreenBoundary>{view}</ScreenBoundary>);
  expect(takeRefusals()).toHaveLength(1);
});

test('a control that no longer says whether it is disabled stays so', () => {
  const { rerender } = render(<View accessibilityState={{ disabled: true }} />);
  rerender(<View accessibilityState={{ disabled: false }} />);
  expect(takeRefusals()).toEqual([]);
  rerender(<View accessibilityState={{ disabled: true }} />);
  rerender(<View accessibilityState={{}} />);
  expect(takeRefusals()).toEqual([expect.stringContaining('stays disabled')]);
});
