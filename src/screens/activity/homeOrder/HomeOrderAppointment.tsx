/*
 * Shows the installation date and time of the opened home order and the links its status allows.
 * Date and times are worked out from the store at each render and handed to the pop-ups. The
 * cancel and postpone links just set the local `popUp`; agreeing there dispatches the request, and
 * a result in the store then makes `Outcome` show a pop-up of its own. A change leaves for the
 * calendar screen instead.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/base/pictures/icons';
import { Text, type TextColor } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { navigate } from '@/routes/navigate';
import { type Appointment, ToolTip } from '@/screens/activity/homeOrder/ToolTip';
import { ActivityBlockSubtitle, FieldValue } from '@/screens/activity/parts/fields';
import type { ActivitiesState } from '@/store/activity/activities';
import {
  resetAppointmentDate,
  resetCancellAppointmentDate,
  resetSelectedSlot,
  resetSelectedSlotTemp,
} from '@/store/activity/appointment';
import { orderCancellAppointment, orderPostponeAppointment } from '@/store/activity/appointment.requests';
import { isAppointLessThenNextDate, slotPatterns } from '@/store/activity/appointmentSlotUtils';
import { currentStatus } from '@/store/activity/opened';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { readDate } from '@/utils/dates';
import { asText } from '@/utils/text';

/** Once the slot of the appointment is known, day and start are the slot's, which writes its times in small letters. */
function appointmentOf({ activityRequestDetails, selectedAppointmentDateSlot: slot }: ActivitiesState): Appointment {
  // Without case details all three are undefined, and with no date the whole date field is left
  // out.
  const { appointmentDate, appointmentTime, appointmentEndTime: to } = activityRequestDetails.caseDetails ?? {};
  if (!slot) return { date: appointmentDate, from: appointmentTime, to };
  // A start date that cannot be read leaves `date` undefined, which hides the field although a
  // slot is known.
  const date = readDate(slot.slotStartDate, slotPatterns.choiceDate)?.format(slotPatterns.appointmentDate);
  // A start of "09:30 am" becomes "09:30 AM". The end is still that of the case details, since
  // just day and start are taken from the slot.
  return { date, from: slot.startTime.toUpperCase(), to };
}

const Link = ({ color, onPress, children }: { color: TextColor; onPress: () => void; children: string }) => (
  <Touchable role="link" onPress={onPress} style={styles.link}>
    <Text isBold type={{ textSize: 'Description', textColor: color }}>
      {children}
    </Text>
  </Touchable>
);

/** What has just become of the appointment. It stays until the customer has closed it. */
function Outcome({ appointment }: { appointment: Appointment }) {
  const dispatch = useAppDispatch();
  const { cancellAppointmentDateResult, newAppointmentDate } = useAppSelector((state) => state.activities);
  // Cancellation is looked at first, so two results never give two pop-ups. Closing resets this
  // result alone; a successful change still in the store would show next.
  if (cancellAppointmentDateResult === 'OK') {
    return (
      <ToolTip kind="cancelled" appointment={appointment} onClose={() => dispatch(resetCancellAppointmentDate())} />
    );
  }
  if (newAppointmentDate !== 'success') return null;
  return <ToolTip kind="success" appointment={appointment} onClose={() => dispatch(resetAppointmentDate())} />;
}

/** When a home order is installed, and what its status lets the customer do about that. */
export function HomeOrderAppointment() {
  const dispatch = useAppDispatch();
  const { inks } = useTheme();
  const activities = useAppSelector((state) => state.activities);
  // One value for three pop-ups, so no two of them can be open together. The pop-ups of `Outcome`
  // are not kept here, as they follow the store.
  const [popUp, setPopUp] = useState<'appointmentDate' | 'cancell' | 'postpone'>();
  const appointment = appointmentOf(activities);
  const { date, from, to } = appointment;
  const status = currentStatus(activities.activityRequestDetails);
  // An appointment still to be confirmed may be changed whatever its date. A scheduled one also
  // needs the comparison of its day and end to give exactly -1; with another value both links go.
  const mayChange =
    status === 'To Confirm Appointment' ||
    (status === 'Installation Scheduled' && isAppointLessThenNextDate(date, to) === -1);

  const change = () => {
    // Both are cleared before the calendar opens, so that a slot picked on an earlier visit, or
    // for another order, is not still marked there.
    dispatch(resetSelectedSlot());
    dispatch(resetSelectedSlotTemp());
    navigate('ChangeAppointmentSelectDate');
  };
  const close = () => setPopUp(undefined);
  const agree = () => {
    // Closing first does no harm to the tests below: `popUp` in this closure keeps the value of
    // the render it belongs to. For 'appointmentDate' neither test holds, so the main button just
    // closes.
    close();
    if (popUp === 'cancell') void dispatch(orderCancellAppointment());
    if (popUp === 'postpone') void dispatch(orderPostponeAppointment());
  };

  return (
    <>
      {!!date && (
        <View style={styles.field}>
          <View style={styles.label}>
            <ActivityBlockSubtitle title="APPOINTMENT DATE" />
            <IconButton
              label="About the appointment date"
              glyph="fa:info-circle"
              glyphSize={16}
              color={inks.personal}
              onPress={() => setPopUp('appointmentDate')}
            />
          </View>
          <FieldValue value={[date, to ? `${asText(from)} - ${to}` : from]} />
        </View>
      )}
      {mayChange && (
        <View style={styles.links}>
          <Link color="orange" onPress={change}>
            Change Appointment
          </Link>
          <Link color="red" onPress={() => setPopUp('cancell')}>
            Cancel Appointment
          </Link>
        </View>
      )}
      {status === 'To Confirm Postpone' && (
        <View style={styles.links}>
          <Link color="red" onPress={() => setPopUp('postpone')}>
            To Confirm Postpone
          </Link>
        </View>
      )}
      {popUp && <ToolTip kind={popUp} appointment={appointment} pressOk={agree} onClose={close} />}
      <Outcome appointment={appointment} />
    </>
  );
}

const styles = StyleSheet.create({
  field: { gap: 4 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // Their touch zones take the place of the gaps.
  links: { alignItems: 'flex-start', marginVertical: -12 },
  link: { minHeight: 44, justifyContent: 'center' },
});
