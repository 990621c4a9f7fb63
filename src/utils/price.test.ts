import { amountOf, showRinggit, sumOf, toPriceFormat, wholeRinggit } from '@/utils/price';

test.each([
  [1234567.891, '1,234,567.89'],
  [1000, '1,000.00'],
  [999.999, '1,000.00'],
  [-1234.5, '-1,234.50'],
  [-123, '-123.00'],
  [1.005, '1.00'],
  [' 12.5 ', '12.50'],
  [0.3 - 0.1 - 0.2, '0.00'],
  ['1,234', '0.00'],
  ['RM 5', '0.00'],
  ['', '0.00'],
  [null, '0.00'],
  [undefined, '0.00'],
  [Number.POSITIVE_INFINITY, '0.00'],
])('shows the price %p as %s', (value, shown) => expect(toPriceFormat(value)).toBe(shown));

test.each([
  ['1,234,567.50', 1234567.5],
  ['-12.00', -12],
  [0, 0],
  ['RM -.--', undefined],
  [' ', undefined],
  [null, undefined],
])('reads the amount %p as %p', (text, amount) => expect(amountOf(text)).toBe(amount));

test.each([
  ['49.90', 49],
  [99.99, 99],
  ['1,299.00', 1299],
  ['89/mth', 89],
  ['RM 89', Number.NaN],
  [undefined, Number.NaN],
])('counts %p as %p whole ringgit', (amount, whole) => expect(wholeRinggit(amount)).toBe(whole));

test('an amount that is not known does not show as none, nor does a sum with one', () =>
  expect([0, '1,234.5', null, sumOf([10, undefined])].map(showRinggit)).toEqual([
    ...['RM 0.00', 'RM 1,234.50'],
    ...['RM -.--', 'RM -.--'],
  ]));
