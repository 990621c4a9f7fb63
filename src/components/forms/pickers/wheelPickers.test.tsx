import { fireEvent, render, screen, within } from '@testing-library/react-native';
import dayjs from 'dayjs';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';

import { inFrame } from '@/components/forms/pickers/PickerComponent';
import { DatePicker, TimePicker } from '@/components/forms/pickers/wheelPickers';
import { makeStore } from '@/store/store';

const onChange = jest.fn();
const field = { name: 'When', placeholder: 'Select', field: inFrame, onChange };

/** Turns the wheels, as in "Month=March", and leaves by one of the two buttons. */
function turn(picker: ReactElement, turns: string, button = 'Done') {
  onChange.mockClear();
  render(<Provider store={makeStore()}>{picker}</Provider>);
  fireEvent.press(screen.getByRole('combobox'));
  for (const [wheel = '', row = ''] of turns.split(', ').map((step) => step.split('='))) {
    fireEvent.press(within(screen.getByLabelText(wheel)).getByText(row));
  }
  fireEvent.press(screen.getByText(button));
  return onChange.mock.calls.flat();
}

test.each([
  ['31-01-2024', 'Month=February', '29-02-2024'],
  ['31-01-2024', 'Month=February, Month=March', '31-03-2024'],
  ['29-02-2024', 'Year=2023', '28-02-2023'],
  ['31-12-2024', 'Year=2025', '10-06-2025'],
  ['02-01-2024', 'Year=2000', '15-03-2000'],
  ['', 'Month=June, Day=3', '03-06-2025'],
])('the day %s, turned to %s, exists and lies between the ends: %s', (value, turns, chosen) => {
  const span = { earliest: dayjs('2000-03-15'), latest: dayjs('2025-06-10') };
  expect(turn(<DatePicker {...field} {...span} pattern="DD-MM-YYYY" value={value} />, turns)).toEqual([chosen]);
});

test.each([
  ['3:45 PM', 'Minute=05', 'Done', ['3:05 PM']],
  ['3:45 PM', 'Hour=12', 'Done', ['12:45 PM']],
  ['12:30 PM', 'AM or PM=AM', 'Done', ['12:30 AM']],
  ['3:45 PM', 'Hour=4', 'Cancel', []],
])('the time %s, turned to %s and left by %s', (value, turns, button, chosen) => {
  expect(turn(<TimePicker {...field} pattern="h:mm A" value={value} />, turns, button)).toEqual(chosen);
});
