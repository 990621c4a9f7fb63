import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Glyph } from '@/components/base/pictures/Glyph';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';

const monthTitles = ['Jan,', 'Feb,', 'Mar,', 'Apr,', 'May,', 'June,', 'July,', 'Aug,', 'Sept,', 'Oct', 'Nov,', 'Dec'];
const weekdays = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'];

/** One day, or with `until` all days up to that one. */
export interface ChosenDays {
  chosen?: Dayjs;
  until?: Dayjs;
}

/** A range after a tap: one that has only begun ends there, unless that is earlier; otherwise a new one begins. */
export const rangeWith = ({ chosen, until }: ChosenDays, day: Dayjs): ChosenDays =>
  chosen && !until && !day.isBefore(chosen, 'day') ? { chosen, until: day } : { chosen: day };

/** The weeks that a month touches, each from its Monday. */
function weeksOf(month: Dayjs): Dayjs[][] {
  const lead = (month.day() + 6) % 7;
  return Array.from({ length: Math.ceil((lead + month.daysInMonth()) / 7) }, (_, week) =>
    weekdays.map((_, weekday) => month.add(week * 7 + weekday - lead, 'day')),
  );
}

interface Props extends ChosenDays {
  /** How far before today the days that can be picked begin. */
  daysBack?: number;
  daysAhead?: number;
  /** Days within that span that can't be picked. */
  isClosed?: (day: Dayjs) => boolean;
  onPick: (day: Dayjs) => void;
}

/** A month at a time, to pick a day or a range of days around today. */
export function MonthCalendar({ daysBack = 0, daysAhead = 0, isClosed, chosen, until, onPick }: Props) {
  const today = dayjs().startOf('day');
  const first = today.subtract(daysBack, 'day');
  const last = today.add(daysAhead, 'day');
  const isInSpan = (day: Dayjs) => !day.isBefore(first, 'day') && !day.isAfter(last, 'day');
  const [month, setMonth] = useState((chosen && isInSpan(chosen) ? chosen : today).startOf('month'));
  const turn = (months: number) => () => setMonth(month.add(months, 'month'));

  return (
    <View>
      <View style={styles.head}>
        <Arrow side="left" label="Previous month" disabled={!month.isAfter(first, 'month')} onPress={turn(-1)} />
        <Text role="heading" aria-live="polite" type={{ textSize: 'SubHeadline' }} style={styles.face}>
          {monthTitles[month.month()]} {month.year()}
        </Text>
        <Arrow side="right" label="Next month" disabled={!month.isBefore(last, 'month')} onPress={turn(1)} />
      </View>
      <View aria-hidden style={styles.week}>
        {weekdays.map((name) => (
          <Text key={name} numberOfLines={1} type={{ textColor: 'grey' }} style={[styles.face, styles.weekday]}>
            {name}
          </Text>
        ))}
      </View>
      {weeksOf(month).map((week) => (
        <View key={String(week[0])} style={styles.week}>
          {week.map((day) =>
            day.isSame(month, 'month') ? (
              <Day
                key={day.day()}
                day={day}
                chosen={chosen}
                until={until}
                disabled={!isInSpan(day) || Boolean(isClosed?.(day))}
                onPress={() => onPick(day)}
              />
            ) : (
              <View key={day.day()} style={styles.day} />
            ),
          )}
        </View>
      ))}
    </View>
  );
}

interface Control {
  disabled: boolean;
  onPress: () => void;
}

function Arrow({ side, label, ...control }: Control & { side: 'left' | 'right'; label: string }) {
  const { iconColor } = useTheme();
  return (
    <Touchable {...control} aria-label={label} style={[styles.arrow, control.disabled && styles.disabled]}>
      <Glyph name={`feather:chevron-${side}`} size={20} color={iconColor} />
    </Touchable>
  );
}

function Day({ day, chosen, until, ...control }: Control & ChosenDays & { day: Dayjs }) {
  const { accent, ink } = useTheme();
  const isStart = chosen?.isSame(day, 'day') ?? false;
  const isEnd = until?.isSame(day, 'day') ?? false;
  const isMarked = isStart || isEnd;
  const isInRange = Boolean(chosen && until && !day.isBefore(chosen, 'day') && !day.isAfter(until, 'day'));
  const isGrey = control.disabled || day.isSame(dayjs(), 'day');
  return (
    <Touchable
      {...control}
      aria-label={day.format('dddd, D MMMM YYYY')}
      aria-pressed={isMarked || isInRange}
      style={[styles.day, control.disabled && styles.disabled]}
    >
      {isInRange && (
        <View
          style={[styles.band, { left: isStart ? '50%' : 0, right: isEnd ? '50%' : 0, backgroundColor: `${ink}29` }]}
        />
      )}
      <View style={[styles.mark, isMarked && { backgroundColor: accent }]}>
        <Text
          maxFontSizeMultiplier={1.5}
          type={{ textSize: 'Description', textColor: isMarked ? 'white' : isGrey ? 'grey' : 'userTypeColor' }}
          style={styles.face}
        >
          {day.date()}
        </Text>
      </View>
    </Touchable>
  );
}

const MARK = 36;

const styles = StyleSheet.create({
  face: { fontFamily: 'Lato-Bold' },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  week: { flexDirection: 'row' },
  weekday: { flex: 1, paddingVertical: 8, fontSize: 13, textAlign: 'center' },
  day: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
  band: { position: 'absolute', height: MARK },
  mark: { width: MARK, height: MARK, borderRadius: MARK / 2, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.35 },
});
