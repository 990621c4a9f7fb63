import dayjs from 'dayjs';

import { favouriteTexts } from '@/screens/home/favouriteTexts';
import { quickLinkTiles } from '@/screens/home/quickLinkTiles';

const day = (offset: number) => dayjs().add(offset, 'day');

test.each`
  case                                 | due            | billed | dueIn        | amount         | status
  ${'a bill to pay'}                   | ${'1,234.50'}  | ${-10} | ${8}         | ${'1,234.50'}  | ${'pay'}
  ${'overdue'}                         | ${'58.30'}     | ${-25} | ${-4}        | ${'58.30'}     | ${'pay'}
  ${'overdue while the next is made'}  | ${'58.30'}     | ${-32} | ${-11}       | ${'58.30'}     | ${undefined}
  ${'a bill without a date'}           | ${'58.30'}     | ${-10} | ${undefined} | ${'58.30'}     | ${undefined}
  ${'paid'}                            | ${'0.00'}      | ${-10} | ${8}         | ${'0.00'}      | ${'All Clear'}
  ${'paid too much'}                   | ${'-1,012.50'} | ${-10} | ${8}         | ${'-1,012.50'} | ${'Paid Extra'}
  ${'the bill has not come yet'}       | ${'RM -.--'}   | ${-10} | ${8}         | ${'-.--'}      | ${undefined}
  ${'the back end knows of no amount'} | ${undefined}   | ${-10} | ${8}         | ${'-.--'}      | ${undefined}
`('favourite account: $case', ({ due, billed, dueIn, amount, status }) => {
  const dueDate = dueIn === undefined ? undefined : day(dueIn);
  const texts = favouriteTexts({
    latestBilling: { BillDate: day(billed).format('YYYY-MM-DD'), BillDueDate: dueDate?.format('YYYY-MM-DD') },
    latestDueUnbilledUsage: { OutstandingAmount: due },
  });
  expect(texts.amount).toBe(amount);
  expect(texts.status).toBe(status === 'pay' ? `Please pay before ${dueDate?.format('DD MMM YYYY')}` : status);
});

test.each([
  ['a guest', [], ['Link Account', 'Notifications', 'Pay Bills', 'Pay For Anyone']],
  ['two chosen links', ['Zelvo TV', 'Fixora'], ['Zelvo TV', 'Fixora', 'Pay Bills', 'Pay For Anyone']],
  [
    'more than there is room for',
    ['Fixora', 'Pay Bills', 'Zelvo TV', 'Notifications', 'Link Account'],
    ['Fixora', 'Pay Bills', 'Zelvo TV', 'Notifications'],
  ],
])('quick links of %s', (_, saved, names) => {
  expect(quickLinkTiles(saved.map((title) => ({ title }))).map(({ name }) => name)).toEqual(names);
});

test('a quick link that the app does not know looks like the one it replaces, and leads nowhere', () => {
  const [tile] = quickLinkTiles([{ title: 'toString' }]);
  expect(tile).toMatchObject({ name: 'toString', link: undefined, desc: 'Manage other accounts' });
});
