import { useState } from 'react';

import { NewAppointment } from '@/components/activity/NewAppointment';
import { BottomGradientButton } from '@/components/buttons/BottomGradientButton';
import { Container } from '@/components/page/Container';
import { goBack } from '@/routes/navigate';
import {
  setSelectedAppointmentDateSlot,
  setSelectedAppointmentDateSlotTemp,
  slotsOfDay,
  tappedSlot,
} from '@/store/addOns/setAddon';
import { setDateFromCalender } from '@/store/addOns/setAddon.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Picks when an add-on is installed. The appointment is booked only with the order. */
export function ChangeAppointmentSelectDateAddon() {
  const dispatch = useAppDispatch();
  const date = useAppSelector((state) => state.addon.setAddon.dateSelectedFromCalender);
  const slots = useAppSelector(slotsOfDay);
  const slot = useAppSelector(tappedSlot);
  // What an earlier visit has left can still be confirmed, but only the taps of this one are marked.
  const [hasTappedDay, setHasTappedDay] = useState(false);
  const [hasTappedSlot, setHasTappedSlot] = useState(false);

  function confirm() {
    if (date && slot?.appointmentId != null) {
      dispatch(setSelectedAppointmentDateSlot({ ...slot, appointmentId: slot.appointmentId, date }));
    }
    goBack();
  }

  return (
    <Container>
      <NewAppointment
        day={hasTappedDay ? date : null}
        onPickDay={(day) => {
          setHasTappedDay(true);
          dispatch(setDateFromCalender(day));
        }}
        slots={slots ?? []}
        marked={(hasTappedSlot && slot) || undefined}
        onChoose={(chosen) => {
          setHasTappedSlot(true);
          dispatch(setSelectedAppointmentDateSlotTemp(chosen));
        }}
      />
      {slot && <BottomGradientButton title="CONFIRM" onPress={confirm} />}
    </Container>
  );
}
