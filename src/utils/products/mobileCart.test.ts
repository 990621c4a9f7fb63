import { type CartLine, emptySlot, searchNumbers, withoutLastPurchase, withoutLine } from '@/utils/products/mobileCart';

const types = { N: 'New Number', P: 'Principal', S: 'Supplementary' } as const;

/** A letter for each line and "_" for the slot. A line's id is its place. */
const cartOf = (letters: string) =>
  [...letters].map((letter, id) =>
    letter === '_' ? emptySlot : ({ id, type: types[letter as 'N'], status: 'In-Progress' } as CartLine),
  );

const idsOf = (cart: { id: number }[]) => cart.map((entry) => (entry === emptySlot ? '_' : entry.id)).join('');

test.each([
  ['a full cart shows the freed place', 'NNN', 1, '02_'],
  ['a shorter one gets no slot', 'NN', 1, '0'],
  ['the slot stays, once', 'NN_', 0, '1_'],
  ['a principal line takes its group along', 'PSS', 0, '_'],
  ['a supplementary line goes alone', 'PS', 1, '0'],
  ['an unknown id changes nothing', 'NNN', 7, '012'],
])('when a line is deleted, %s', (_, letters, id, left) => {
  expect(idsOf(withoutLine(cartOf(letters), id, '3'))).toBe(left);
});

test.each([
  ['NN_', '0'],
  ['PSS_', ''],
  ['_', ''],
])('the way back takes the last purchase out of %s', (letters, left) => {
  expect(idsOf(withoutLastPurchase(cartOf(letters)))).toBe(left);
});

test.each([
  ['a page with numbers is taken', { 3: { total: 5000, numbers: ['a'] } }, [3], ['a']],
  ['past the end it begins again', { 3: { total: 5000 }, 0: { total: 2, numbers: ['b'] } }, [3, 0], ['b']],
  ['a first page without a list gets a blank', { 3: { total: 5000 }, 0: { total: 5000 } }, [3, 0], [null]],
  ['no match is no reason to ask again', { 3: { total: 0 } }, [3], undefined],
])('in the search for numbers, %s', async (_, pages: Record<number, object>, starts, numbers) => {
  const asked: number[] = [];
  const page = await searchNumbers<{ total?: number; numbers?: unknown[] }>(3, {
    async ask(start) {
      asked.push(start);
      return { ...pages[start] };
    },
    read: (answer) => answer,
    withBlank: (answer) => ({ ...answer, numbers: [null] }),
  });
  expect([asked, page.numbers]).toEqual([starts, numbers]);
});
