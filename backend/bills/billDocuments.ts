import { Router } from 'express';

import { type Account, type Bill, sumCents } from '../accounts/accounts';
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

function ofYear({ number, bills, payments }: Account, year: number): PdfDocument {
  const total = (entries: Pick<Bill, 'date' | 'cents'>[]) =>
    `RM ${groupedAmount(sumCents(entries.filter(({ date }) => date.year() === year)))}`;
  return {
    title: `Annual Statement ${year}`,
    sections: { 'Account No.': number, Billed: total(bills), Paid: total(payments) },
  };
}

/** Bills and statements to read. Nobody is asked who they are, and so the documents name no person and no address. */
export const makeBillDocuments = ({ accounts }: Operator) =>
  Router().get('/bills/:name.pdf', ({ params: { name } }, response) => {
    const [number, year] = name.split('-');
    const [found] = accounts.flatMap((account) => {
      if (year) return account.number === number ? ofYear(account, Number(year)) : [];
      return account.bills.filter((bill) => bill.number === number).map((bill) => ofBill(account, bill));
    });
    if (found) response.type('pdf').send(makePdf(found));
    else response.status(404).send('No such document.');
  });
