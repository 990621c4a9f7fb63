/*
 * Answers requests for bills, a single statement and the yearly summary. The two billing routes
 * share answerBills and differ only in the envelope; they also serve linked accounts, whose record
 * is shorter. The other two use onOwnAccount.
 */
import type { BillingRecord } from '@/services/types/accounts';
import type { AnnualStatement } from '@/services/types/bills';
import { formatDate } from '@/utils/dates';
import { onAccount, onOwnAccount } from '../accounts/onAccount';
import { capitalOk, ok, refuse } from '../core/answers';
import type { GatewayAnswer, Routes } from '../types';
import { documentAt } from './billDocuments';
import { toBillingRecord } from './billRecords';
import { toStatement } from './statements';

const YEARS_KEPT = 3;

/** Bills come from slower systems than the list of accounts. */
const answerBills = (envelope: (record: BillingRecord) => GatewayAnswer) =>
  onAccount(
    ({ body }) => body.BillingAccountNo,
    async (held, { operator: { settings } }) => {
      // Read at each request, so a changed lag works at once; zero skips the timer.
      if (settings.billingLagMs) await new Promise((resolve) => setTimeout(resolve, settings.billingLagMs));
      return envelope(toBillingRecord(held, (bill) => documentAt(settings.origin, bill)));
    },
  );

export const billingRoutes: Routes = {
  getBillings: answerBills(capitalOk),
  getBillingsV5: answerBills(ok),
  getTabroAccountDetailV3: onOwnAccount(
    ({ body }) => body.billAccountNo,
    ({ account }, { body }) => {
      // Days are compared as formatted texts, so billDate must have the form that formatDate
      // gives.
      const bill = account.bills.find(({ date }) => formatDate(date) === body.billDate);
      return bill ? ok(toStatement(bill)) : refuse(404, 'No bill of this day');
    },
  ),
  getYearlyBillSummary: onOwnAccount(
    ({ query }) => query.billingAccountNo,
    ({ account }, { query, operator }) => {
      const year = Number(query.billYear);
      // Last year has age 1 and is there, as are the two before it; the current year is refused. A
      // missing year gives NaN, which fails both comparisons.
      const age = new Date().getFullYear() - year;
      const isThere = age >= 1 && age <= YEARS_KEPT && year !== account.yearWithoutStatement;
      if (!isThere) return refuse(404, 'No statement of this year');
      // The hyphen is where makeBillDocuments splits the name into account and year.
      const url = documentAt(operator.settings.origin, `${account.number}-${year}`);
      return ok({ year, url, billDate: `31 Dec ${year}` } satisfies AnnualStatement);
    },
  ),
};
