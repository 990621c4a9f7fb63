/*
 * Offers technician visits for an add-on and books one of them. Both routes share
 * operator.addOns.installations, with one entry for an account: listing the slots creates it with
 * an order number, and booking writes the appointment into it. So the slots must be asked for
 * first, or booking finds no order. The slots themselves are not stored; both routes work them out
 * anew from the account and the present day.
 */
import dayjs from 'dayjs';

import type { AppointmentSlot } from '@/services/types/activity';
import type { OrderReviewResponse } from '@/services/types/addOns';
import { slotPatterns } from '@/store/activity/appointmentSlotUtils';
import type { Account } from '../accounts/accounts';
import { onOwnAccount } from '../accounts/onAccount';
import type { Visit } from '../activity/activities';
import { visitOn } from '../activity/slots';
import { capitalOk, capitalRefuse, refuse } from '../core/answers';
import type { Routes } from '../types';

const REGION = 'CENTRAL';
const inDays = (days: number) => dayjs().add(days, 'day');

export const servicePointOf = (number: string) => `SP${number}`;
const accountAt = (servicePoint: unknown) => String(servicePoint).replace(/^SP/, '');

/** Among them a night shift, which is no slot of either day, and one that can't be booked. */
function visitsTo(account: Account): (Visit & { id: string | null })[] {
  // Lasts from 22:00 to 01:00 of the next day. startOf clears the minutes and seconds that inDays
  // carries over from the present time.
  const nightShift = inDays(3).startOf('day').hour(22);
  const visits = [2, 3, 5, 8, 13, 21, 28].flatMap((days) => [
    visitOn(inDays(days), 'morning'),
    visitOn(inDays(days), 'noon'),
  ]);
  return [
    ...[...visits, { start: nightShift, end: nightShift.add(3, 'hour') }].map((visit) => ({
      ...visit,
      id: `${servicePointOf(account.number)}-${visit.start.format('YYYYMMDDHH')}`,
    })),
    { ...visitOn(inDays(5), 'afternoon'), id: null },
  ];
}

const toSlot = ({ start, end, id }: ReturnType<typeof visitsTo>[number]): AppointmentSlot => ({
  SlotStart: start.format(slotPatterns.moment),
  SlotEnd: end.format(slotPatterns.moment),
  AppointmentId: id,
});

/** When a technician comes to set up an add-on. */
export const installationRoutes: Routes = {
  retrieveAddonAppointmentSlots: onOwnAccount(
    ({ body }) => accountAt(body.servicePointId),
    ({ account }, { operator }) => {
      const { installations } = operator.addOns;
      // Asking again keeps the order number and a visit that is already booked.
      const installation = installations.get(account) ?? { orderNumber: operator.newReference('1-8') };
      installations.set(account, installation);
      const review: OrderReviewResponse = {
        OrderId: installation.orderNumber,
        GetAppointmentSlots: { AppointmentSlot: visitsTo(account).map(toSlot), RNORegion: REGION },
      };
      return capitalOk({ Response: { OrderReviewResponse: review } });
    },
  ),

  createAddonAppointment: onOwnAccount(
    ({ body }) => accountAt(body.assetId),
    ({ account }, { operator, body }) => {
      if (operator.addOns.hasOpenOrder(account)) return refuse(409, 'Account Has Pending Order');
      const installation = operator.addOns.installations.get(account);
      if (!installation || installation.orderNumber !== body.orderNumber || body.serviceRegion !== REGION) {
        return capitalRefuse(404, 'No such order');
      }
      // The test of the id itself keeps a null appointmentId from matching the visit whose id is
      // null.
      const visit = visitsTo(account).find(({ id }) => id && id === body.appointmentId);
      if (!visit || toSlot(visit).SlotStart !== body.slotStart) return capitalRefuse(409, 'This slot is not on offer');
      const activityId = operator.newReference('AC');
      // Changes the entry in the map itself, so a second booking replaces the first. The order for
      // a mesh device must later name this activityId.
      installation.appointment = { start: visit.start, end: visit.end, activityId };
      return capitalOk({ ReplyHeader: { activityId } });
    },
  ),
};
