/*
 * Answers the two billing endpoints with the record of one account. Both take the account number
 * from the body and run the same code; they differ only in the envelope put around the record.
 */
import type { BillingRecord } from '@/services/accountTypes';
import type { GatewayAnswer } from '../types';
import { toBillingRecord } from './accountRecords';
import { capitalOk, ok } from './answers';
import { onAccount } from './onAccount';
import type { Routes } from './routes';

/** Bills come from slower systems than the list of accounts. */
const answerBills = (envelope: (record: BillingRecord) => GatewayAnswer) =>
  onAccount(
    ({ body }) => body.BillingAccountNo,
    async (held, { operator: { settings } }) => {
      // A lag of 0 skips the timer altogether.
      if (settings.billingLagMs) await new Promise((resolve) => setTimeout(resolve, settings.billingLagMs));
      // The callback turns a bill into the address of its PDF: bill 17 becomes bills/17.pdf under
      // the operator's origin.
      return envelope(toBillingRecord(held, (bill) => `${settings.origin}/sites/default/files/bills/${bill}.pdf`));
    },
  );

export const billingRoutes: Routes = {
  getBillings: answerBills(capitalOk),
  getBillingsV5: answerBills(ok),
};
