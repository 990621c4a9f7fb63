import type { BillingRecord } from '@/services/types/accounts';
import { onAccount, onOwnAccount } from '../accounts/onAccount';
import { capitalOk, ok, refuse } from '../core/answers';
import type { GatewayAnswer, Routes } from '../types';
import { toBillingRecord, toStatement } from './billRecords';

/** Bills come from slower systems than the list of accounts. */
const answerBills = (envelope: (record: BillingRecord) => GatewayAnswer) =>
  onAccount(
    ({ body }) => body.BillingAccountNo,
    async (held, { operator: { settings } }) => {
      if (settings.billingLagMs) await new Promise((resolve) => setTimeout(resolve, settings.billingLagMs));
      return envelope(toBillingRecord(held, (bill) => `${settings.origin}/sites/default/files/bills/${bill}.pdf`));
    },
  );

export const billingRoutes: Routes = {
  getBillings: answerBills(capitalOk),
  getBillingsV5: answerBills(ok),
  getTabroAccountDetailV3: onOwnAccount(
    ({ body }) => body.billAccountNo,
    ({ account }, { body }) => {
      const bill = account.bills.find(({ date }) => date.format('YYYY-MM-DD') === body.billDate);
      return bill ? ok(toStatement(bill)) : refuse(404, 'No bill of this day');
    },
  ),
};
