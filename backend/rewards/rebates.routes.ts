/*
 * Lists the rebates that a customer can claim for late repairs, and takes the claims. Both routes
 * work on `operator.lateRepairs`: a claim marks the repair there, and the list then leaves it out.
 */
import type { Rebate } from '@/services/types/rebates';
import { patterns } from '@/utils/dates';
import { heldBy } from '../accounts/accounts';
import { onOwnAccount } from '../accounts/onAccount';
import { ok, refuse } from '../core/answers';
import type { Routes } from '../types';
import type { LateRepair } from './rebates';

/**
 * A repair without a last day to claim is sent with null as its date.
 */
const toRebate = ({ ticket, account, service, description, claimUntil }: LateRepair): Rebate => ({
  referenceNumber: ticket,
  accountNo: account,
  ServiceId: service,
  description,
  expiredDate: claimUntil?.format(patterns.date) ?? null,
});

export const rebateRoutes: Routes = {
  checkEligibilityRebate24Hour({ person, operator }) {
    // An account that the person merely has a link to gives an empty list here, so its rebates are
    // not offered.
    const own = heldBy(person, operator.accounts).flatMap(({ account, link }) => (link ? [] : [account.number]));
    return ok(
      operator.lateRepairs.filter(({ account, isClaimed }) => own.includes(account) && !isClaimed).map(toRebate),
    );
  },

  claimRebate24HourV3: onOwnAccount(
    ({ body }) => body.billAcctNo,
    (held, { body, operator }) => {
      // A ticket may be a number or a text, hence the comparison as text. Account and service have
      // to match as well, so a ticket can't be claimed through another account.
      const repair = operator.lateRepairs.find(
        ({ ticket, account, service }) =>
          String(ticket) === String(body.ttNumber) && account === held.account.number && service === body.serviceId,
      );
      if (!repair) return refuse(404, 'This service has no such rebate');
      if (repair.isClaimed) return refuse(409, 'This rebate has been claimed already');
      // Set only after both refusals, so a second claim for the same repair gets 409.
      repair.isClaimed = true;
      return ok('Ticket successfully Submitted');
    },
  ),
};
