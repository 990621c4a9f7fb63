import type { AppointmentUpdateRequest, TicketDetails } from '@/services/types/activity';
import type { ActivitiesState } from '@/store/activity/activities';
import { readAppointment, type SlotChoice, slotPatterns, toSlotTime } from '@/store/activity/appointmentSlotUtils';

type Action = AppointmentUpdateRequest['Action'];

const CHANGE = 'VIREVOR-ODA operation: Change Appointment';
const CANCEL = 'VIREVOR-ODA operation: Cancel Appointment';

/** The counters count nothing: it is the back end that keeps the limit. */
const changing = { ChangeCounter: '3', ChangeReason: CHANGE, CancelCounter: '0', CancelReason: '', CancelRemark: '' };
const cancelling = {
  ChangeCounter: '0',
  ChangeReason: '',
  ChangeRemark: '',
  CancelCounter: '1',
  CancelReason: CANCEL,
  CancelRemark: CANCEL,
  NewAppointmentId: '',
  NewSlotStart: '',
  NewSlotEnd: '',
};

/** The appointment that an update is about; empty when there is none. */
function currentAppointment(action: Action, { status, caseDetails }: TicketDetails): string {
  const isDeferred = action !== 'Ack' && status === 'To Set Appointment';
  const date = isDeferred ? caseDetails?.deferredAppointmentDate : caseDetails?.appointmentDate;
  const time = isDeferred ? caseDetails?.deferredAppointmentTime : caseDetails?.appointmentTime;
  return (date && time && readAppointment(date, time)?.format(slotPatterns.moment)) || '';
}

/** A slot on its day. A change writes the day as "03/05/2024", a confirmation as "05 March 2024". */
export interface Booking {
  day: string;
  slot: SlotChoice;
}

/** The body that changes, confirms or cancels the appointment of the open order. A cancellation books nothing. */
export function appointmentUpdate(
  action: Action,
  opened: Pick<ActivitiesState, 'selectedActivityRequest' | 'activityRequestDetails'>,
  booking?: Booking,
): AppointmentUpdateRequest {
  const current = currentAppointment(action, opened.activityRequestDetails);
  return {
    SystemName: 'KELVA',
    OrderId: opened.selectedActivityRequest?.orderId,
    OrderNumber: opened.selectedActivityRequest?.orderNumber,
    Action: action,
    CurrentAppointmentDate: current,
    UpdateAppointmentInfo: booking
      ? {
          ...changing,
          ChangeRemark: `${CHANGE} to ${action === 'Ack' ? current : booking.day}`,
          NewAppointmentId: booking.slot.appointmentId ?? '',
          NewSlotStart: `${booking.day} ${toSlotTime(booking.slot.startTime)}`,
          NewSlotEnd: `${booking.day} ${toSlotTime(booking.slot.endTime)}`,
        }
      : cancelling,
  };
}
