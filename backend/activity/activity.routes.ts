/*
 * Answers what a customer asks about their own orders, reports and service requests: the list of a
 * category, the ticket of one item, and the details, progress and acceptance form of an order.
 * Each lookup starts from `ownedBy`, so an item of somebody else ends in the same refusal as one
 * that does not exist. Routes about a home order go through `onHomeOrder`, which finds the order
 * first; the found items are then shaped by the functions of activityRecords.
 */
import type { ActivityRecord, ProgressUpdate } from '@/services/types/activity';
import { findAccount, heldBy } from '../accounts/accounts';
import { ok, plain, refuse } from '../core/answers';
import { makePdf } from '../core/pages/makePdf';
import type { GatewayAnswer, Route, RouteContext, Routes } from '../types';
import { type HomeOrder, ownedBy, statusOf } from './activities';
import {
  DAY,
  deviceRecord,
  homeRecord,
  homeTicket,
  mobileRecord,
  reportRecord,
  reportTicket,
  requestRecord,
  requestTicket,
  TIME,
  toDeviceOrderStatus,
  toHomeOrderDetail,
  toMobileOrderStatus,
} from './activityRecords';

/** The same for what is somebody else's and for what is nobody's. */
const notYours = () => refuse(403, 'This is not an activity of yours', 'NOT_YOURS');

/**
 * An order may still lack its `orderId`. The test of `known` keeps such an order from matching a
 * request that names nothing, where undefined would equal undefined.
 */
const homeOrderOf = ({ person, operator }: RouteContext, name: unknown) =>
  ownedBy(person, operator.activities.homeOrders).find(({ reference, orderId, orderNumber }) =>
    [reference, orderId, orderNumber].some((known) => known && known === name),
  );

/** A route about a home order of the customer's own, which is named by its reference, its id or its number. */
export const onHomeOrder =
  (
    answer: (order: HomeOrder, context: RouteContext) => GatewayAnswer,
    nameOf = ({ query }: RouteContext): unknown => query.referenceNumber,
  ): Route =>
  (context) => {
    // By default the name comes from the query. The appointment routes pass their own `nameOf`,
    // which reads `OrderNumber` from the body.
    const order = homeOrderOf(context, nameOf(context));
    return order ? answer(order, context) : notYours();
  };

const list = (records: ActivityRecord[]) => ok({ records });

/** Who has an account through a link is told of no reports. */
function listReports({ person, operator, query }: RouteContext): GatewayAnswer {
  const held = findAccount(heldBy(person, operator.accounts), query.billingAccountNo);
  // The empty object lets the destructuring pass when no account is held; the next line then
  // refuses.
  const { system, number } = held?.account.customer ?? {};
  if (!held || system !== query.systemName || number !== query.accountNumber) return notYours();
  // A holder through a link passes the check above, but reports belong to the person who made
  // them, so the list is empty and not refused.
  const reports = ownedBy(person, operator.activities.reports);
  // Accounts are compared as objects, so a report has to point to the very account that was found,
  // not to a copy with the same number.
  return list(reports.filter(({ account }) => account === held.account).map(reportRecord));
}

/** What a customer has ordered, reported and asked, and how far it is. */
const acceptanceForm = (orderNumber: string) =>
  makePdf({
    title: 'Acceptance Form',
    sections: {
      Order: orderNumber,
      Installation: 'The service was installed, tested and handed over in working order.',
    },
  });

export const activityRoutes: Routes = {
  getQuasorActivityTracking(context) {
    const { person, operator, query } = context;
    // This comes before any list is read, so that the answer shows the activities as they are
    // after it.
    operator.addOns.settle();
    const { homeOrders, mobileOrders, serviceRequests, deviceOrders } = operator.activities;
    if (query.category === 'ORBELFORCE') return listReports(context);
    if (query.category === 'SMARTDEVICE') return list(ownedBy(person, deviceOrders).map(deviceRecord));
    if (query.category !== 'HOME') return refuse(400, 'No such category');
    // What the mobile system has comes along with the home orders.
    return list([
      ...ownedBy(person, homeOrders).map(homeRecord),
      ...ownedBy(person, mobileOrders).map(mobileRecord),
      ...ownedBy(person, serviceRequests).map(requestRecord),
    ]);
  },

  getActivityRequestDetail(context) {
    const { person, operator, query } = context;
    const isAsked = ({ reference }: { reference: string }) => reference === query.referenceNumber;
    // The category is one text, so at most one of these three searches runs and the others stay
    // false. An unknown category therefore ends in `notYours`, unlike in the list, which answers
    // it with 400.
    const order = query.category === 'HOME' && homeOrderOf(context, query.referenceNumber);
    const report = query.category === 'ORBELFORCE' && ownedBy(person, operator.activities.reports).find(isAsked);
    const request = query.category === 'MOBILESR' && ownedBy(person, operator.activities.serviceRequests).find(isAsked);
    if (order) return ok(homeTicket(order));
    if (report) return ok(reportTicket(report));
    return request ? ok(requestTicket(request)) : notYours();
  },

  getHomeOrderDetail: onHomeOrder((order, { operator }) => ok(toHomeOrderDetail(order, operator.atSite))),

  getHomeOrderProgress: onHomeOrder(({ steps }) =>
    ok({
      progressUpdateList: steps.map(
        ({ title, description, at }): ProgressUpdate => ({
          status: title,
          statusDescription: description,
          date: at.format(DAY),
          time: at.format(TIME),
        }),
      ),
    }),
  ),

  getOrbelForceAcceptanceForm: onHomeOrder((order) =>
    statusOf(order) === 'Activated'
      ? plain(acceptanceForm(order.orderNumber).toString('base64'))
      : refuse(404, 'This order has not been installed yet'),
  ),

  getQuasorMobileTransStatus({ person, operator, body }) {
    const order = ownedBy(person, operator.activities.mobileOrders).find(({ reference }) => reference === body.trxId);
    // A request without `idNo` gets 400 whether or not its order was found, because this comes
    // before the answer about the order.
    if (!body.idNo) return refuse(400, 'The request lacks idNo');
    return order ? ok({ PortalMessage: toMobileOrderStatus(order) }) : notYours();
  },

  getDeviceAddonOrderStatus({ person, operator, query }) {
    // Both names have to fit the same order. The reference is compared without its first hyphen:
    // 1-SD5001 is asked for as 1SD5001.
    const order = ownedBy(person, operator.activities.deviceOrders).find(
      ({ orderNumber, reference }) =>
        orderNumber === query.orderId && reference.replace('-', '') === query.siebelOrderId,
    );
    return order ? ok(toDeviceOrderStatus(order)) : notYours();
  },
};
