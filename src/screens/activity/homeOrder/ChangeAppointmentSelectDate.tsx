import { useState } from 'react';

import { NewAppointment } from '@/components/activity/NewAppointment';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { Container } from '@/components/page/Container';
import { setSelectedAppointmentDateSlotTemp } from '@/store/activity/appointment';
import { setDateFromCalender, submitChangeAppointmentDate } from '@/store/activity/appointment.requests';
import type { SlotChoice } from '@/store/activity/appointmentSlotUtils';
import { useAppDispatch, useAppSelector } from '@/store/store';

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
      <NewAppointment
        day={day}
        onPickDay={(picked) => dispatch(setDateFromCalender(picked))}
        slots={slots ?? []}
        marked={marked}
        onChoose={choose}
      />
      {marked && <BottomActionButton content="SUBMIT" onPress={() => void dispatch(submitChangeAppointmentDate())} />}
    </Container>
  );
}
