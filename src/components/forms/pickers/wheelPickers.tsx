import dayjs, { type Dayjs } from 'dayjs';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { CancelOrDone, type DrawField, Select } from '@/components/forms/pickers/PickerComponent';
import { Wheel } from '@/components/forms/pickers/Wheel';
import { readDate } from '@/utils/dates';
import { twoDigits } from '@/utils/formatters';

interface Props {
  /** What is chosen here, for the head of the sheet and for screen readers. */
  name: string;
  placeholder: string;
  /** Written in `pattern`; the empty text while nothing is chosen. */
  value: string;
  pattern: string;
  onChange: (value: string) => void;
  /** `inFrame`, or `onRule(label)`. */
  field: DrawField;
  disabled?: boolean;
}

interface WheelsProps {
  /** Where the wheels stand at first. */
  initial: Dayjs;
  onCancel: () => void;
  onDone: (chosen: Dayjs) => void;
}

function WheelField({ children, ...props }: Props & { children: (wheels: WheelsProps) => ReactNode }) {
  const { name, placeholder, value, pattern, onChange, field, disabled } = props;
  return (
    <Select name={name} text={value || placeholder} isChosen={value !== ''} field={field} disabled={disabled}>
      {(close) =>
        children({
          initial: readDate(value, pattern) ?? dayjs(),
          onCancel: close,
          onDone(chosen) {
            close();
            onChange(chosen.format(pattern));
          },
        })
      }
    </Select>
  );
}

/** The first and the last day that can be chosen. */
interface Span {
  earliest: Dayjs;
  latest: Dayjs;
}

/** A day on three wheels, which counts only with "Done". */
export const DatePicker = ({ earliest, latest, ...props }: Props & Span) => (
  <WheelField {...props}>{(wheels) => <DateWheels {...wheels} earliest={earliest} latest={latest} />}</WheelField>
);

/** The same for a time of day. */
export const TimePicker = (props: Props) => (
  <WheelField {...props}>{(wheels) => <TimeWheels {...wheels} />}</WheelField>
);

const wheelRow = { flexDirection: 'row', gap: 8, paddingHorizontal: 20 } as const;

const within = (from: number, to: number, wish: number) => ({ from, to, value: Math.min(to, Math.max(from, wish)) });

const monthName = (month: number) => dayjs(new Date(2000, month)).format('MMMM');

function DateWheels({ initial, earliest, latest, onCancel, onDone }: WheelsProps & Span) {
  // The wish outlives a month or a year that lacks it: the 31st is still there after a turn past February.
  const [wish, setWish] = useState({ year: initial.year(), month: initial.month(), day: initial.date() });
  const turn = (part: keyof typeof wish) => (value: number) => setWish((before) => ({ ...before, [part]: value }));

  const year = within(earliest.year(), latest.year(), wish.year);
  const month = within(
    year.value === earliest.year() ? earliest.month() : 0,
    year.value === latest.year() ? latest.month() : 11,
    wish.month,
  );
  const first = dayjs(new Date(year.value, month.value));
  const day = within(
    first.isSame(earliest, 'month') ? earliest.date() : 1,
    first.isSame(latest, 'month') ? latest.date() : first.daysInMonth(),
    wish.day,
  );

  return (
    <>
      <View style={wheelRow}>
        <Wheel name="Day" {...day} onChange={turn('day')} />
        <Wheel name="Month" {...month} show={monthName} onChange={turn('month')} />
        <Wheel name="Year" {...year} onChange={turn('year')} />
      </View>
      <CancelOrDone onCancel={onCancel} onDone={() => onDone(first.date(day.value))} />
    </>
  );
}

function TimeWheels({ initial, onCancel, onDone }: WheelsProps) {
  const [hour, setHour] = useState(initial.hour() % 12 || 12);
  const [minute, setMinute] = useState(initial.minute());
  const [half, setHalf] = useState(Math.floor(initial.hour() / 12));
  const chosen = initial.hour((hour % 12) + half * 12).minute(minute);
  return (
    <>
      <View style={wheelRow}>
        <Wheel name="Hour" from={1} to={12} value={hour} onChange={setHour} />
        <Wheel name="Minute" from={0} to={59} value={minute} onChange={setMinute} show={twoDigits} />
        <Wheel name="AM or PM" from={0} to={1} value={half} onChange={setHalf} show={(row) => (row ? 'PM' : 'AM')} />
      </View>
      <CancelOrDone onCancel={onCancel} onDone={() => onDone(chosen)} />
    </>
  );
}
