import { type ByStatus, rowOf } from '@/config/activity';
import { colors, type Scheme } from '@/config/look/colors';

/** The colours in which a status shows. An empty colour and "none" are no colour. */
interface StatusStyle {
  titleProgress: string;
  titleProgressBackgroundColor: string;
  dotColor: string;
  textColor: string;
  trackStatusColor: string;
  arrowColor: string;
  /** The hint under a status that could not be read. */
  pullRefresh: string;
  /** There is nothing to track. */
  disabled: boolean;
  currentStatusBg: string;
}

interface HomeOrderStyle extends StatusStyle {
  textLabel: string;
  mainStatusColor: string | null;
}

const usual: StatusStyle = {
  titleProgress: '',
  titleProgressBackgroundColor: '',
  dotColor: '',
  textColor: '#000000',
  trackStatusColor: '#FF6600',
  arrowColor: '#FF6600',
  pullRefresh: '',
  disabled: false,
  currentStatusBg: '#FFFFFF',
};

const YELLOW = '#FED550';
export const GREEN = '#6BB832';
export const RED = '#FC4759';
const WHITE = '#ffffff';

const band = (color: string, dotColor: string, textColor: string) => ({
  titleProgressBackgroundColor: color,
  dotColor,
  textColor,
});

const unreadable = {
  trackStatusColor: 'grey',
  arrowColor: 'grey',
  pullRefresh: 'Pull to refresh to try again.',
  disabled: true,
};

const ticketStyles: ByStatus<Partial<StatusStyle>> = [
  [['In Progress', 'On the way', 'Case Assigned', 'On Site'], band(YELLOW, YELLOW, '#000000')],
  [['Open'], band(YELLOW, '', WHITE)],
  [['Completed', 'Resolved', 'Approved', 'Ticket closed'], band(GREEN, GREEN, WHITE)],
  [['Cancelled', 'Cancel', 'Order Cancelled'], { ...band(RED, RED, WHITE), currentStatusBg: '#FCDACE' }],
  [['Rejected'], band(RED, RED, WHITE)],
  [['Application Received', 'Order Submitted'], { ...band(YELLOW, RED, '#000000'), currentStatusBg: '#FCFBCE' }],
  [['Not Available'], { ...band('#BBBBBB', 'grey', WHITE), ...unreadable }],
];

/** The style of a technical report or a service request. */
export const getDetailsColorLabel = (status: string | undefined): StatusStyle => ({
  ...usual,
  ...rowOf(ticketStyles, status),
});

const inProgress = [
  'To Confirm Appointment',
  'On-Hold',
  'Pending Approval',
  'Application Received',
  'Infra Build',
  'Appointment Waiting List Update',
  'To Set Appointment',
  'Installation Scheduled',
  'Orbel Tuvara Assigned',
  'Orbel Tuvara Re-assigned',
  'On The Way',
  'On the way',
  'Arrival Time Update',
  'On Site',
  'To Confirm Postpone',
  'Postponed',
  'Postpone',
  'Installation Update',
  'Zelvo Tuvara Re-assigned',
  'Zelvo Tuvara Assigned',
  'Order Processing',
];

export function getHomeOrderStyle(status: string, scheme: Scheme): HomeOrderStyle {
  const { color1, color6 } = colors[scheme];
  const styles: ByStatus<Partial<HomeOrderStyle>> = [
    [['Activated', 'Completed'], { ...band(GREEN, GREEN, color6), textLabel: 'Activated', currentStatusBg: 'none' }],
    [inProgress, { ...band(YELLOW, YELLOW, color1), currentStatusBg: 'none' }],
    [['Order Submitted'], { ...band(YELLOW, YELLOW, color1), currentStatusBg: '#FCFBCE' }],
    [['Order Cancelled', 'Cancelled'], { ...band(RED, RED, color6), currentStatusBg: '#FCDACE' }],
    [['Not Available'], { ...band('#BBBBBB', 'none', color6), mainStatusColor: color6, ...unreadable }],
  ];
  const style = rowOf(styles, status);
  return { ...usual, textLabel: status, mainStatusColor: style ? color1 : null, ...style };
}

const mainStatuses: ByStatus<string> = [
  [['Ticket closed', 'Completed'], 'Completed'],
  [['Cancelled', 'Cancel'], 'Cancelled'],
];

/** What the list says of a technical report whose newest step has this title. */
export const getMainStatus = (title: string | undefined) => rowOf(mainStatuses, title) ?? 'In Progress';
