import type { ComponentProps } from 'react';

import { AppointmentSlots } from '@/components/activity/AppointmentSlots';
import { Text } from '@/components/base/Text';
import { View } from '@/components/base/View';
import { MonthCalendar } from '@/components/forms/pickers/MonthCalendar';
import { Header } from '@/components/page/Header';
import { ScrollView } from '@/components/page/ScrollView';
import { slotPatterns } from '@/store/activity/appointmentSlotUtils';
import { readDate } from '@/utils/dates';

interface Props extends ComponentProps<typeof AppointmentSlots> {
  /** Both as "MM/DD/YYYY". */
  day?: string | null;
  onPickDay: (day: string) => void;
}

/** The page on which a day and a time for a technician are picked, without its button. */
export const NewAppointment = ({ day, onPickDay, ...slots }: Props) => (
  <>
    <Header isSolid isBorderless />
    <ScrollView>
      <View type="type1" style={{ padding: 20 }}>
        <Text role="heading" isBold type={{ textSize: 'BigTitle' }}>
          Set New Appointment
        </Text>
      </View>
      <View style={{ gap: 16, paddingHorizontal: 20, paddingVertical: 8 }}>
        <MonthCalendar
          daysAhead={30}
          chosen={readDate(day, slotPatterns.day)}
          onPick={(picked) => onPickDay(picked.format(slotPatterns.day))}
        />
        <AppointmentSlots {...slots} />
      </View>
    </ScrollView>
  </>
);
