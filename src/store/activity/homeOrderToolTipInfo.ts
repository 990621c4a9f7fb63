import { patterns, readDate } from '@/utils/dates';
import { fill } from '@/utils/text';

const usual = {
  header: '',
  subHeader: '',
  description: '',
  buttonLabel: 'Okay',
  blurType: 'light' as 'light' | 'prominent',
  btnRow1: null as string | null,
  btnRow2: null as string | null,
};

type ToolTipInfo = typeof usual;

const texts = {
  appointmentDate: {
    header: 'Appointment Date',
    subHeader: 'Here is how you can change appointment date',
    description: 'If you wish to reschedule your appointment. Please proceed by {dayBefore} before 04:00 PM',
  },
  cancell: {
    header: 'Oh Wait!',
    subHeader:
      'Cancel appointment doesnt mean cancel your order. If you cannot confirm your appointment or your order information is incorrect you may proceed with cancellation.',
    description: 'Are you sure you want to cancel appointment?',
    buttonLabel: 'YES,PROCEED',
    blurType: 'prominent',
  },
  cancelled: {
    header: 'Done!',
    subHeader: 'You have successfully cancelled the appointment. You can schedule appointment later if you are ready',
    buttonLabel: 'VIEW ORDER DETAIL',
    blurType: 'prominent',
  },
  success: {
    header: 'Appointment Date',
    description: "You've successfully update new appointment date for your installation on {day},{from}-{to}",
  },
  postpone: {
    header: 'Confirm Postpone!',
    subHeader: 'Please reply YES to confirm postpone, or NO to maintain appointment.',
    buttonLabel: '',
    blurType: 'prominent',
    btnRow1: 'YES',
    btnRow2: 'NO',
  },
  confirmAppointment: {
    header: 'Confirmation',
    subHeader: 'Are you sure you want to confirm the appointment to {date}, {from} - {to}',
    buttonLabel: 'CONFIRM',
    blurType: 'prominent',
  },
  confirmAppointmentSuccess: {
    header: 'Done!',
    subHeader: "You've successfully confirm your appointment date for your installation on {date}, {from} - {to}",
    buttonLabel: 'VIEW ORDER DETAILS',
    blurType: 'prominent',
  },
} satisfies Record<string, Partial<ToolTipInfo>>;

export type ToolTipKind = keyof typeof texts;

/** The texts of a pop-up about the appointment of a home order. */
export function homeOrderToolTipInfo(kind: ToolTipKind | '', date?: string, from?: string, to?: string): ToolTipInfo {
  const info = { ...usual, ...(kind && texts[kind]) };
  const day = readDate(date, patterns.date);
  const values = {
    date,
    from,
    to,
    day: day?.format(patterns.date),
    dayBefore: day?.subtract(1, 'day').format(patterns.date),
  };
  return { ...info, subHeader: fill(info.subHeader, values), description: fill(info.description, values) };
}
