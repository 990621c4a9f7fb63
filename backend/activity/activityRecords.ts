/*
 * Turns orders, reports and service requests into the plain objects that the activity routes send.
 * Some functions make a short record for a list, and take its reference and dates from `listed`;
 * others make the ticket or the details of a single item, where home orders and reports share
 * `progressOf`. The status of a home, mobile or device order is not stored but worked out at each
 * call from its steps, lines or tracking. Nothing here checks whose an item is: the routes do that
 * before they call.
 */
import type { Dayjs } from 'dayjs';

import type {
  ActivityRecord,
  CaseDetails,
  DeviceOrderStatus,
  HomeOrderDetail,
  MobileOrderStatus,
  TicketDetails,
} from '@/services/types/activity';
import { slotPatterns } from '@/store/activity/appointmentSlotUtils';
import type { AtSite } from '../core/sitePages';
import {
  type DeviceOrder,
  type HomeOrder,
  type MobileOrder,
  type Report,
  type ServiceRequest,
  type Step,
  statusOf,
} from './activities';

// How the model's activities travel.

export const DAY = 'DD MMM YYYY';
export const TIME = 'hh:mm A';
/**
 * With the twelve-hour clock a moment reads like 05 Mar 2025 04:00 PM.
 */
const MOMENT = `${DAY} ${TIME}`;

/**
 * An activity that is still open has no `dateClosed`: it stays undefined.
 */
const listed = ({ reference, created, closed }: { reference: string; created: Dayjs; closed?: Dayjs }) => ({
  referenceNumber: reference,
  dateCreated: created.format(MOMENT),
  dateClosed: closed?.format(MOMENT),
});

/**
 * Only these two statuses end a home order. Any other, such as Postponed, is listed as In
 * Progress.
 */
const endings: Record<string, string> = { Activated: 'Completed', Cancelled: 'Cancelled' };

/**
 * `status` follows the newest step, while `siebelOrderStatus` follows `closed`, so whoever ends an
 * order has to set both. Only a change of plan goes without a truck roll.
 */
export const homeRecord = (order: HomeOrder): ActivityRecord => ({
  ...listed(order),
  category: 'HOME',
  subCategory: 'Home Order',
  title: order.plan,
  status: endings[statusOf(order)] ?? 'In Progress',
  orderId: order.orderId,
  orderNumber: order.orderNumber,
  orderType: order.type,
  systemName: 'KELVA',
  siebelOrderStatus: order.closed ? 'Closed' : 'Processing',
  truckRoll: order.type !== 'Change Plan',
});

/**
 * The lines have to agree for an order to leave In Progress: one completed and one cancelled line
 * still give In Progress, and so does a line without a stage. An order without lines counts as
 * Completed, since `every` is true of an empty list.
 */
function mobileStatus({ lines }: MobileOrder): string {
  const areAll = (...stages: string[]) => lines.every(({ lineStage = '' }) => stages.includes(lineStage));
  if (areAll('COMPLETED')) return 'Completed';
  if (areAll('USER CANCELLED', 'CANCELLED')) return 'Cancelled';
  return areAll('DRAFT', 'PENDING PAYMENT') ? 'Pending Processing' : 'In Progress';
}

export const mobileRecord = (order: MobileOrder): ActivityRecord => ({
  ...listed(order),
  category: 'MOBILE',
  subCategory: 'Mobile Order',
  title: order.title,
  status: mobileStatus(order),
});

/**
 * Tracking runs the other way from steps: its last entry decides. Without any entry the order is
 * In Progress.
 */
export const deviceRecord = (order: DeviceOrder): ActivityRecord => ({
  ...listed(order),
  category: 'ORDER',
  subCategory: 'Smart Device',
  title: order.device.deviceName,
  status: order.tracking.at(-1)?.trackingStatus === 'Delivered' ? 'Completed' : 'In Progress',
  gavoOrderNumber: order.orderNumber,
  gavoRefNum: order.crmOrderId,
  refNum: order.crmOrderId,
});

export const requestRecord = (request: ServiceRequest): ActivityRecord => ({
  ...listed(request),
  category: 'MOBILESR',
  subCategory: 'Service Request',
  title: request.title,
  status: request.status,
  serviceId: request.line,
});

/** The list does not know how far a report is: its details tell. */
export const reportRecord = ({ account, ...report }: Report): ActivityRecord => ({
  ...listed(report),
  category: 'ORBELFORCE',
  subCategory: 'Technical Report',
  title: report.title,
  caseTitle: report.title,
  status: 'Open',
  accountNo: account.customer.number,
  billingAccountNo: account.number,
  serviceId: account.services[0]?.ServiceID ?? '',
  systemName: account.customer.system,
  siebelOrderStatus: 'Open',
  truckRoll: Boolean(report.appointment),
});

/**
 * `at` is taken out, so that the date object itself does not travel, and goes in as text. The
 * steps keep their order, the newest first.
 */
const toReportStatus = (steps: Step[]) => steps.map(({ at, ...step }) => ({ ...step, timestamp: at.format(MOMENT) }));

/**
 * A withdrawn appointment moves to `deferred`, so a home order shows one or the other. A report
 * has no `deferred`, and those fields stay undefined.
 */
const toCaseDetails = ({ appointment, deferred }: Pick<HomeOrder, 'appointment' | 'deferred'>): CaseDetails => ({
  appointmentDate: appointment?.start.format(slotPatterns.appointmentDate),
  appointmentTime: appointment?.start.format(TIME),
  appointmentEndTime: appointment?.end.format(TIME),
  deferredAppointmentDate: deferred?.start.format(slotPatterns.appointmentDate),
  deferredAppointmentTime: deferred?.start.format(TIME),
});

/**
 * The flags start as false, which holds for every home order; `reportTicket` sets two of them
 * anew.
 */
const progressOf = (item: HomeOrder | Report): TicketDetails => ({
  ticketNumber: item.reference,
  status: statusOf(item),
  reportStatus: toReportStatus(item.steps),
  caseDetails: toCaseDetails(item),
  technicianDetails: item.technician,
  orbelforceTicketNotFoundFlag: false,
  progressUpdateErrorFlag: false,
  technicianDetailsErrorFlag: false,
});

const homeDescriptions: Record<string, string> = {
  Activated: 'Your order has been completed',
  Cancelled: 'Your order has been cancelled',
};

export const homeTicket = (order: HomeOrder): TicketDetails => ({
  ...progressOf(order),
  ticketStatusDescription: homeDescriptions[statusOf(order)] ?? 'We are processing your order',
});

/**
 * The flags have to come after the spread, or the false ones of `progressOf` would win.
 */
export const reportTicket = (report: Report): TicketDetails => ({
  ...progressOf(report),
  ticketCategory: 'Technical Report',
  ticketStatusDescription: report.closed ? 'Your report is closed' : 'We are working on your report',
  orbelforceTicketNotFoundFlag: report.trouble === 'notFound',
  progressUpdateErrorFlag: report.trouble === 'noProgress',
});

/**
 * The start of the plan is not on file: it is counted back from the request, so one of 15 Aug 2025
 * gives 15 Jan 2025. `dateTimeCompleted` is N/A while the request is open.
 */
export const requestTicket = (request: ServiceRequest): TicketDetails => ({
  ticketNumber: request.reference,
  ticketStatusDescription: request.closed ? 'Your enquiry has been answered' : 'We are looking into your enquiry',
  ticketCategory: request.topic,
  serviceId: request.line,
  status: request.status,
  enquiryDetails: {
    title: request.title,
    description: request.description,
    dateTimeCreated: request.created.format(MOMENT),
    dateTimeCompleted: request.closed?.format(MOMENT) ?? 'N/A',
  },
  serviceInformation: { planName: request.plan, startDate: request.created.subtract(7, 'month').format(DAY) },
});

/**
 * Leaves out parts that are missing or empty, so that an address without a building or section has
 * no stray comma.
 */
const joined = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(', ');

/**
 * What was chosen with the order goes before the defaults. Without a chosen pack, a plan with TV
 * in its name, in capitals, gets Family Pack and any other None.
 */
export const toHomeOrderDetail = ({ address, ...order }: HomeOrder, atSite: AtSite): HomeOrderDetail => ({
  serviceInformation: {
    planName: order.plan,
    serviceId: order.serviceId,
    serviceAddress: [
      joined(address.unit, address.building),
      joined(`${address.streetType} ${address.street}`, address.section),
      `${address.postcode} ${address.city}`,
      address.state,
    ],
    termAndCondition: atSite('/sites/default/files/plans/terms-and-conditions.pdf'),
    rnoRegion: address.state === 'SELANGOR' ? 'CENTRAL' : '',
  },
  orderInformation: { date: order.created.format(DAY), time: order.created.format(TIME) },
  productDetails: {
    planName: order.plan,
    contractPeriod: '24 months',
    entertainment: order.entertainment ?? (order.plan.includes('TV') ? 'Family Pack' : 'None'),
    voice: order.voice ?? 'Pay as you use',
    addonList: order.addOns,
  },
});

/**
 * `details` is typed without the lines, which are kept apart on the order and join it only here.
 */
export const toMobileOrderStatus = ({ details, lines }: MobileOrder): MobileOrderStatus => ({
  ...details,
  ServiceLineStatus: lines,
});

/**
 * The partner's number and date are derived from the order: GV5001 created on 03 Mar becomes
 * DPGV5001 of 04 Mar.
 */
export const toDeviceOrderStatus = (order: DeviceOrder): DeviceOrderStatus => ({
  deviceDetail: order.device,
  orderDeliveryDetail: {
    rowNo: 1,
    crmOrderId: order.crmOrderId,
    frontendOrderId: order.orderNumber,
    orderDate: order.created.format(DAY),
    deliveryPartnerOrderNo: `DP${order.orderNumber}`,
    deliveryPartnerOrderDate: order.created.add(1, 'day').format(DAY),
    courierId: '1',
    courierName: order.courier.name,
    courierURL: order.courier.page,
    code: '200',
    tracking: order.tracking,
  },
});
