import dayjs from 'dayjs';

import type { AppointmentUpdateRequest } from '@/services/types/activity';
import { slotPatterns } from '@/store/activity/appointmentSlotUtils';
import { capitalDecline, capitalOk, plain, refuse } from '../core/answers';
import type { GatewayAnswer, RouteContext, Routes } from '../types';
import { type HomeOrder, homeStep, statusOf, type Visit } from './activities';
import { onHomeOrder } from './activity.routes';
import { toSlot, visitsFor } from './slots';

const MOST_CHANGES = 3;

/** A no of the system of appointments: it comes with the status of a yes, and its errors are bare texts. */
const decline = (error: string): GatewayAnswer => capitalDecline(500, error);

/** The statuses that offer each action. */
const offeredIn: Record<AppointmentUpdateRequest['Action'], string[]> = {
  Change: ['To Confirm Appointment', 'Installation Scheduled', 'To Set Appointment', 'Postponed'],
  Ack: ['To Confirm Appointment'],
  Cancel: ['To Confirm Appointment', 'Installation Scheduled'],
};

/** A booked visit that ends by 04:00 PM of tomorrow stands. */
const isTooNear = (order: HomeOrder) =>
  statusOf(order) === 'Installation Scheduled' &&
  !order.appointment?.end.isAfter(dayjs().add(1, 'day').hour(16).startOf('hour'));

/** The visit that an update names. Its times come with the month as a number or as a word. */
function namedVisit(order: HomeOrder, { UpdateAppointmentInfo: info }: AppointmentUpdateRequest): Visit | undefined {
  const forms = [slotPatterns.moment, `${slotPatterns.appointmentDate} ${slotPatterns.time}`];
  return visitsFor(order).find(
    (visit) =>
      toSlot(order, visit).AppointmentId === info?.NewAppointmentId &&
      forms.some(
        (form) => visit.start.format(form) === info.NewSlotStart && visit.end.format(form) === info.NewSlotEnd,
      ),
  );
}

function withdraw(order: HomeOrder, status: 'To Set Appointment' | 'Postponed'): void {
  order.deferred = order.appointment;
  order.appointment = undefined;
  order.steps.unshift(homeStep(status));
}

function update(order: HomeOrder, { body }: RouteContext): GatewayAnswer {
  const request: AppointmentUpdateRequest = body;
  const { Action } = request;
  if (!Object.hasOwn(offeredIn, Action) || request.OrderId !== order.orderId) return refuse(400, 'No such update');
  if (!offeredIn[Action].includes(statusOf(order)) || isTooNear(order))
    return decline('The order does not allow this.');
  // The answer to a change may have been lost: its repeat gets the same yes, and counts for nothing.
  const isStanding = order.appointment && namedVisit(order, request)?.start.isSame(order.appointment.start);
  if (Action === 'Change' && statusOf(order) === 'Installation Scheduled' && isStanding) return capitalOk({});
  if (Action !== 'Ack' && order.changes >= MOST_CHANGES) return decline('Change appointment limit reached.');

  if (Action === 'Cancel') withdraw(order, 'To Set Appointment');
  else {
    const visit = namedVisit(order, request);
    const isProposed = visit?.start.isSame(order.appointment?.start);
    if (!visit || (Action === 'Ack' && !isProposed)) return decline('This slot is not available.');
    order.appointment = visit;
    order.deferred = undefined;
    order.steps.unshift(homeStep('Installation Scheduled'));
  }
  if (Action !== 'Ack') order.changes += 1;
  return capitalOk({});
}

const byOrderNumber = ({ body }: RouteContext) => body.OrderNumber;

/** The day on which a home order is installed. */
export const appointmentRoutes: Routes = {
  retrieveAppointmentSlots: onHomeOrder(
    (order) =>
      offeredIn.Change.includes(statusOf(order))
        ? capitalOk({ AppointmentSlot: visitsFor(order).map((visit) => toSlot(order, visit)) })
        : decline('The order needs no appointment.'),
    byOrderNumber,
  ),

  // Cancellations come on the same path.
  submitAppointmentDate: onHomeOrder(update, byOrderNumber),

  orderPostponeAppointment: onHomeOrder((order) => {
    if (statusOf(order) !== 'To Confirm Postpone') return plain(false);
    withdraw(order, 'Postponed');
    return plain(true);
  }),
};
