import { useState } from 'react';

import { AppointmentSlots } from '@/components/activity/AppointmentSlots';
import { Text } from '@/components/base/Text';
import { View } from '@/components/base/View';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { MonthCalendar } from '@/components/forms/MonthCalendar';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { ScrollView } from '@/components/page/ScrollView';
import { setSelectedAppointmentDateSlotTemp } from '@/store/activity/appointment';
import { setDateFromCalender, submitChangeAppointmentDate } from '@/store/activity/appointment.requests';
import { type SlotChoice, slotPatterns } from '@/store/activity/appointmentSlotUtils';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { readDate } from '@/utils/dates';

/** Sets the installation of the open home order on another day and time. */
export function ChangeAppointmentSelectDate() {
  const dispatch = useAppDispatch();
  const day = useAppSelector((state) => state.activities.dateSelectedFromCalender);
  const slots = useAppSelector((state) => state.activities.slotListByDate);
  const [tapped, setTapped] = useState<SlotChoice>();
  // The state goes on holding a slot of another day, or of an earlier visit: that one must not go out with this day.
  const marked = slots?.find((slot) => slot === tapped);

  const choose = (slot: SlotChoice) => {
    setTapped(slot);
    dispatch(setSelectedAppointmentDateSlotTemp(slot));
  };

  return (
    <Container>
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
            onPick={(picked) => dispatch(setDateFromCalender(picked.format(slotPatterns.day)))}
          />
          <AppointmentSlots slots={slots ?? []} marked={marked} onChoose={choose} />
        </View>
      </ScrollView>
      {marked && <BottomActionButton content="SUBMIT" onPress={() => void dispatch(submitChangeAppointmentDate())} />}
    </Container>
  );
}
