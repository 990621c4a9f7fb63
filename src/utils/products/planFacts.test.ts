import { addOnsOf, featuresOf, hasOthersFee, isDiscounted, picturesOf, yearlySaving } from '@/utils/products/planFacts';

test.each([
  ['an inch mark', JSON.stringify([{ type: 'Data', desc: '6.5" screen' }]), [{ type: 'Data', desc: '6.5" screen' }]],
  ['quotes escaped once more', '[{\\"type\\":\\"SIM\\"},null]', [{ type: 'SIM' }]],
  ['a broken text', '[{"type"', []],
  ['no list', '{"type":"SIM"}', []],
  ['no text', null, []],
])('features with %s', (_, text, features) => expect(featuresOf(text)).toEqual(features));

const line = { desc: '5GB', Amount: 'RM 8' };
const titled = (HeaderTitle: string) => [{ HeaderTitle }, line];

test.each([
  ['flat', titled('Data'), ['Data']],
  ['grouped', [{ Hotspot: titled('Share') }, { Data: titled('More') }], ['Share', 'More']],
  ['grouped, with a group that is no list', [{ Hotspot: titled('Share') }, { Data: 'none' }], ['Share']],
  ['empty', [], []],
])('add-ons that are %s', (_, table, titles) =>
  expect(addOnsOf(JSON.stringify(table))).toEqual(titles.map((title) => ({ title, lines: [line] }))),
);

test.each([
  [150, 99, 612],
  ['99.90', '79.80', 241.2],
  ['99', 99, false],
  [null, 99, false],
])('a fee of %j lowered to %j saves %j', (OriginalFee, MonthlyFee, saving) => {
  const fees = { OriginalFee, MonthlyFee };
  expect(isDiscounted(fees) && yearlySaving(fees)).toBe(saving);
});

test.each([
  ['LBSSCUQ00003', '99', true],
  ['LBSSCUQ00003', null, false],
  ['LBSSCUQ00001', '99', false],
])('whether others pay more for the plan %s with the original fee %j: %j', (ProductCode, OriginalFee, isMore) =>
  expect(hasOthersFee({ ProductCode, OriginalFee })).toBe(isMore),
);

test('the pictures of a plan lose their white space', () =>
  expect(picturesOf({ PlanBanner: 'https://a/1.png ;\n https://a/2.png;' })).toEqual([
    'https://a/1.png',
    'https://a/2.png',
  ]));
