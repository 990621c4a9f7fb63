/*
 * Answers whether a customer may place a mobile order, and opens the transaction that the order
 * then runs under. A shared wrapper gathers the caller's lines and lays what the judge returns
 * over a common OK answer, so a judge states only what differs. A judge that says no returns
 * before it opens a transaction, and its answer has no TransactionID.
 */
import type { ValidityCheck } from '@/services/types/mobileLines';
import { capitalOk, refuse } from '../core/answers';
import type { Route, RouteContext, Routes } from '../types';
import { MAX_DEVICES, MAX_MEMBERS, type OwnLine } from './mobile';

/** A check of the caller, about the lines of the identity that it names. */
const check =
  (judge: (lines: OwnLine[], context: RouteContext) => ValidityCheck): Route =>
  (context) => {
    const { person, operator, body } = context;
    // Only lines whose account is under the ID in the request count, so a caller with lines under
    // another ID can still get the 403.
    const lines = operator.mobile.linesOf(person).filter(({ account }) => account.customer.idValue === body.IdValue);
    if (lines.length === 0) return refuse(403, 'You have no mobile line under this ID', 'NOT_YOURS');
    const held = operator.mobile.devicesHeldBy(person).length;
    return capitalOk({
      Status: 'OK',
      AccountInfo: { AcctStatus: 'Active' },
      bypassUpfrontPayment: false,
      TotalAvailableDeviceBundleLines: MAX_DEVICES,
      TotalSubscribedDeviceAddOn: held,
      TotalDeviceBundle: held,
      ...judge(lines, context),
    } satisfies ValidityCheck);
  };

const notEligible = (errorMsg: string, PaymentRequired = false) => ({ EligibleCOP: false, PaymentRequired, errorMsg });

/** Whether a customer may order for their mobile lines. A yes opens the order's transaction. */
export const validityRoutes: Routes = {
  checkDeviceAddOnValidity: check((_, { person, operator }) => ({
    TransactionID: operator.mobile.transactions.open(person, { kind: 'device' }).id,
  })),

  checkCopValidity: check((lines, { person, operator }) => {
    const groups = lines.filter(({ service }) => service.GroupId);
    // The group with the most room decides: with groups of 1 and 3 members, MAX_MEMBERS - 1 lines
    // are allowed. The leading 0 covers a caller without groups, for whom the maximum of nothing
    // would be -Infinity.
    const linesAllowed = Math.max(0, ...groups.map(({ service }) => MAX_MEMBERS - (service.GroupMembers?.length ?? 0)));
    if (linesAllowed === 0) return { Status: 'MAXLIMIT', TotalLines: MAX_MEMBERS };
    const { id } = operator.mobile.transactions.open(person, { kind: 'supplementaryLines', linesAllowed });
    return { TransactionID: id, TotalLines: MAX_MEMBERS, TotalAvailableLines: String(linesAllowed) };
  }),

  checkRodiCopValidity: check((lines, { person, operator, body }) => {
    // The search is among the lines under the given ID, and the empty object lets a miss come out
    // as an undefined service.
    const { service } = lines.find((line) => line.service.ServiceID === body.ServiceId) ?? {};
    if (!service) return notEligible('This line is not registered under your ID.');
    if (service.Status !== 'Active') {
      return notEligible('Your line is barred. Please pay your bill before you change your plan.', true);
    }
    const { id } = operator.mobile.transactions.open(person, { kind: 'planChange', line: service.ServiceID });
    return { EligibleCOP: true, TransactionID: id };
  }),
};
