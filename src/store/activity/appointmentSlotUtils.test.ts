import type { TicketDetails } from '@/services/types/activity';
import {
  getSlotListByApptDatev2,
  getSlotListByDate,
  getSlotListByDateForAddon,
  isAppointLessThenNextDate,
} from '@/store/activity/appointmentSlotUtils';
import { appointmentUpdate } from '@/store/activity/appointmentUpdate';
import { homeOrderToolTipInfo } from '@/store/activity/homeOrderToolTipInfo';

const slot = (AppointmentId: string, SlotStart: string, SlotEnd: string) => ({ AppointmentId, SlotStart, SlotEnd });

const slots = [
  slot('afternoon', '03/12/2024 14:30:00', '03/12/2024 17:00:00'),
  slot('morning', '03/12/2024 09:30:00', '03/12/2024 12:00:00'),
  slot('overnight', '03/12/2024 22:00:00', '03/13/2024 01:00:00'),
  slot('again', '03/12/2024 09:30:00', '03/12/2024 11:00:00'),
  slot('unreadable', 'soon', ''),
];

const afternoon = {
  appointmentId: 'afternoon',
  startTime: '02:30 pm',
  endTime: '05:00 pm',
  slotStartDate: '03-12-2024 02:30:00',
  slotEndDate: '03-12-2024 05:00:00',
};

afterEach(() => jest.useRealTimers());

test('a day has the slots that begin and end on it, in the order of the back end', () => {
  expect(getSlotListByDate('03/12/2024', slots)).toMatchObject([
    afternoon,
    { appointmentId: 'morning', endTime: '12:00 pm' },
    { appointmentId: 'again' },
  ]);
  expect(getSlotListByDateForAddon('03/12/2024', slots)[0]).toEqual({
    ...afternoon,
    slotStartDate: '03/12/2024 14:30:00',
    slotEndDate: '03/12/2024 17:00:00',
  });
  expect(['03/13/2024', '3/12/2024'].flatMap((day) => getSlotListByDate(day, slots))).toEqual([]);
  expect(getSlotListByDate('03/12/2024', null)).toEqual([]);
});

test.each([
  ['02:30 PM', 'afternoon'],
  ['09:30 AM', 'again'],
  ['09:31 AM', undefined],
  ['02:30 AM', undefined],
  [undefined, undefined],
])('an appointment at %s has the slot %s', (time, id) => {
  expect(getSlotListByApptDatev2('12 March 2024', time, slots)?.appointmentId).toBe(id);
});

test.each([
  ['11 March 2024', '10:00 AM', 1],
  ['11 March 2024', '04:00 PM', 0],
  ['11 March 2024', '05:00 PM', -1],
  ['02 April 2024', '09:00 AM', -1],
  ['09 March 2024', '09:00 PM', 1],
  ['11 March 2024', undefined, 1],
  ['12 March 2024', undefined, -1],
  [undefined, '05:00 PM', 0],
])('on 10 March, the cut-off test of %s, %s gives %d', (date, time, answer) => {
  jest.useFakeTimers({ now: new Date(2024, 2, 10, 18, 12, 34) });
  expect(isAppointLessThenNextDate(date, time)).toBe(answer);
});

describe('the body of an update', () => {
  const caseDetails = {
    appointmentDate: '05 March 2024',
    appointmentTime: '09:30 AM',
    deferredAppointmentDate: '07 March 2024',
    deferredAppointmentTime: '02:30 PM',
  };
  const opened = (activityRequestDetails: TicketDetails) => ({
    activityRequestDetails,
    selectedActivityRequest: { referenceNumber: 'R', category: 'HOME', orderId: 'I', orderNumber: 'N' } as const,
  });

  test.each([
    ['Change', 'Installation Scheduled', caseDetails, '03/05/2024 09:30:00'],
    ['Cancel', 'To Set Appointment', caseDetails, '03/07/2024 14:30:00'],
    ['Ack', 'To Set Appointment', caseDetails, '03/05/2024 09:30:00'],
    ['Change', 'To Set Appointment', { ...caseDetails, deferredAppointmentTime: undefined }, ''],
    ['Change', 'Postponed', null, ''],
  ] as const)('%s in "%s" names the current appointment', (action, status, details, current) => {
    expect(appointmentUpdate(action, opened({ status, caseDetails: details }))).toMatchObject({
      OrderId: 'I',
      OrderNumber: 'N',
      CurrentAppointmentDate: current,
    });
  });

  test.each([
    ['Change', '03/12/2024', '03/12/2024'],
    ['Ack', '05 March 2024', '03/05/2024 09:30:00'],
  ] as const)('%s writes the slot on its day', (action, day, remark) => {
    expect(appointmentUpdate(action, opened({ caseDetails }), { day, slot: afternoon })).toMatchObject({
      UpdateAppointmentInfo: {
        ChangeRemark: `VIREVOR-ODA operation: Change Appointment to ${remark}`,
        NewAppointmentId: 'afternoon',
        NewSlotStart: `${day} 14:30:00`,
        NewSlotEnd: `${day} 17:00:00`,
      },
    });
  });
});

test('the last day to change an appointment is the one before it', () => {
  expect(homeOrderToolTipInfo('appointmentDate', '01 January 2025').description).toMatch('by 31 Dec 2024 before');
});
