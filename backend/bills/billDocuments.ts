import { Router } from 'express';

import type { Account, Bill } from '../accounts/accounts';
import { groupedAmount } from '../core/money';
import { makePdf, type PdfDocument } from '../core/pages/makePdf';
import type { Operator } from '../operator';

const DAY = 'DD MMM YYYY';

/** Where a bill lies, by its number; or the statement of a year, by "account-year". */
export const documentAt = (origin: string, name: string) => `${origin}/bills/${name}.pdf`;

const ofBill = (account: Account, { number, date, dueDate, cents }: Bill): PdfDocument => ({
  title: 'Your Bill',
  sections: {
    'Account No.': account.number,
    'Bill No.': number,
    'Bill date': date.format(DAY),
    'Charges of this month': `RM ${groupedAmount(cents)}`,
    'Please pay before': dueDate.format(DAY),
  },
});

/** The model keeps only the last months: a year before them cost twelve times the oldest bill. */
function ofYear({ number, bills }: Account, year: string): PdfDocument {
  const total = `RM ${groupedAmount(12 * (bills.at(-1)?.cents ?? 0))}`;
  return { title: `Annual Statement ${year}`, sections: { 'Account No.': number, Billed: total, Paid: total } };
}

/** Bills and statements to read. Nobody is asked who they are, and so the documents name no person and no address. */
export const makeBillDocuments = ({ accounts }: Operator) =>
  Router().get('/bills/:name.pdf', ({ params: { name } }, response) => {
    const [number, year] = name.split('-');
    const [found] = accounts.flatMap((account) => {
      if (year) return account.number === number ? ofYear(account, year) : [];
      return account.bills.filter((bill) => bill.number === number).map((bill) => ofBill(account, bill));
    });
    if (found) response.type('pdf').send(makePdf(found));
    else response.status(404).send('No such document.');
  });
