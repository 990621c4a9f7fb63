import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Glyph } from '@/components/base/pictures/Glyph';
import { ContentTitle } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { BottomGradientButton } from '@/components/buttons/BottomGradientButton';
import { Touchable } from '@/components/buttons/Touchable';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { navigate } from '@/routes/navigate';
import { stillOffered } from '@/screens/support/relocation/installationDays';
import { useAppDispatch, useAppSelector } from '@/store/store';
import {
  setAlternativeDateFromCalendar,
  setAlternativeTimeSlot,
  setPreferredDateFromCalendar,
  setPreferredTimeSlot,
  type TimeSlot,
} from '@/store/support/movingHome';

const slots: { name: TimeSlot; hours: string }[] = [
  { name: 'Morning', hours: 'Between 9.00 AM to 12.00 PM' },
  { name: 'Afternoon', hours: 'Between 2.00 PM to 5.00 PM' },
];

interface AppointmentProps {
  label: string;
  date: string | null;
  onPressDate: () => void;
  slot: TimeSlot;
  onSlot: (slot: TimeSlot) => void;
}

function Appointment({ label, date, onPressDate, slot, onSlot }: AppointmentProps) {
  const { colors, iconColor } = useTheme();
  return (
    <View style={{ gap: 10 }}>
      <Text aria-hidden isBold type={{ textSize: 'SmallDescription', textColor: 'grey' }}>
        {label}
      </Text>
      <Touchable
        aria-label={date ? `${label}: ${date}` : label}
        onPress={onPressDate}
        style={[styles.date, { borderColor: colors.color7 }]}
      >
        <Text isBold={date !== null} type={{ textSize: 'Description', textColor: date ? undefined : 'grey' }}>
          {date ?? 'eg: 08/08/23'}
        </Text>
        <Glyph name="feather:calendar" size={18} color={iconColor} />
      </Touchable>
      <View role="radiogroup" aria-label={label} style={{ flexDirection: 'row', gap: 10 }}>
        {slots.map(({ name, hours }) => (
          <Touchable
            key={name}
            role="radio"
            aria-checked={name === slot}
            onPress={() => onSlot(name)}
            style={[
              styles.slot,
              name === slot ? [styles.chosen, { borderColor: colors.color3 }] : { borderColor: colors.color7 },
            ]}
          >
            <Text isBold type={{ textSize: 'SubHeadline' }}>
              {name}
            </Text>
            <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }} style={{ textAlign: 'center' }}>
              {hours}
            </Text>
          </Touchable>
        ))}
      </View>
    </View>
  );
}

/** The second step of a relocation: when the technician should come, and when else. */
export function RelocationDate() {
  const dispatch = useAppDispatch();
  const preferredDate = useAppSelector(({ accounts }) => stillOffered(accounts.movingHome.preferredDate));
  const alternativeDate = useAppSelector(({ accounts }) => stillOffered(accounts.movingHome.alternativeDate));
  const [preferredTime, setPreferredTime] = useState<TimeSlot>('Morning');
  const [alternativeTime, setAlternativeTime] = useState<TimeSlot>('Morning');
  const hasDates = preferredDate !== null && alternativeDate !== null;

  function next() {
    if (!hasDates) return;
    dispatch(setPreferredDateFromCalendar(preferredDate));
    dispatch(setPreferredTimeSlot(preferredTime));
    dispatch(setAlternativeDateFromCalendar(alternativeDate));
    dispatch(setAlternativeTimeSlot(alternativeTime));
    navigate('ReviewRelocationRequest');
  }

  return (
    <Container>
      <Header />
      <PageBody gap={28}>
        <ContentTitle text="Select Preferred Date" description="Choose preferred installation date and time" />
        <Appointment
          label="PREFERRED DATE AND TIME"
          date={preferredDate}
          onPressDate={() => navigate('RelocationSelectDate', { preferred: true })}
          slot={preferredTime}
          onSlot={setPreferredTime}
        />
        <Appointment
          label="ALTERNATE DATE AND TIME"
          date={alternativeDate}
          onPressDate={() => navigate('RelocationSelectDate', { alternative: true })}
          slot={alternativeTime}
          onSlot={setAlternativeTime}
        />
      </PageBody>
      <BottomGradientButton title="Next" type={hasDates ? 'Solid' : 'Disabled'} onPress={next} />
    </Container>
  );
}

const styles = StyleSheet.create({
  date: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 5,
  },
  slot: {
    flex: 1,
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 5,
    paddingVertical: 14,
    borderWidth: 1,
    borderRadius: 8,
  },
  // Told apart by more than its colour.
  chosen: { paddingHorizontal: 4, paddingVertical: 13, borderWidth: 2 },
});
