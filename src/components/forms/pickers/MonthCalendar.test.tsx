import { fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { Provider } from 'react-redux';

import { type ChosenDays, MonthCalendar, rangeWith } from '@/components/forms/pickers/MonthCalendar';
import { freshStore } from '@/testing/openScreen';

function Range(span: Omit<ComponentProps<typeof MonthCalendar>, 'onPick'>) {
  const [range, setRange] = useState<ChosenDays>({});
  return <MonthCalendar {...span} {...range} onPick={(day) => setRange(rangeWith(range, day))} />;
}

const show = (span: ComponentProps<typeof Range>) =>
  render(
    <Provider store={freshStore().store}>
      <Range {...span} />
    </Provider>,
  );

const press = (name: RegExp | string) => fireEvent.press(screen.getByRole('button', { name }));

const days = (state: { disabled: boolean } | { selected: boolean }) =>
  screen
    .queryAllByRole('button', { name: /\d{4}$/, ...state })
    .map(({ props }) => Number(/\d+/.exec(props.accessibilityLabel)));

beforeAll(() => jest.useFakeTimers({ now: new Date(2024, 11, 27, 23, 30) }));
afterAll(() => jest.useRealTimers());

test('the open days of the span can be picked, and only its months be reached', () => {
  show({ daysAhead: 10, isClosed: (day) => day.day() === 0 });
  press('Previous month');
  expect(screen.getByText('Dec 2024')).toBeTruthy();
  expect(days({ disabled: false })).toEqual([27, 28, 30, 31]);
  press('Next month');
  press('Next month');
  expect(screen.getByText('Jan, 2025')).toBeTruthy();
  expect(days({ disabled: false })).toEqual([1, 2, 3, 4, 6]);
});

test('a range ends at a later day, and begins anew at an earlier one or once it is whole', () => {
  show({ daysBack: 90 });
  const marked = [20, 10, 12, 15].map((day) => {
    press(new RegExp(`, ${day} December`));
    return days({ selected: true });
  });
  expect(marked).toEqual([[20], [10], [10, 11, 12], [15]]);
});
