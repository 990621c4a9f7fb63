import { shortPackName } from '@/utils/products/tvPackNames';

const uses = ['bundle', 'softBundle', 'alaCarte', 'myEntertainment', 'netflix'] as const;

test.each([
  [undefined, ['', '', '', '', '']],
  ['Sports Pack', ['Sports', 'Sports', 'Sports', 'Sports', '']],
  ['Sports Pack (Promo)', ['Sports', 'Sports', 'Sports', 'Sports', 'Sports']],
  ['Sports Packs', ['Sportss', 'Sportss', 'Sports', 'Sports', '']],
  ['Kalumo Plus Pack (Promo)', ['Kalumo', 'Kalumo', 'Kalumo', 'Kalumo', 'Kalumo']],
  ['Olzen Plus Pack', ['Olzen', 'Olzen', 'Olzen', 'Olzen', 'Olzen']],
  ['Vuv Ezureduz Edav', ['New Ultimate', 'Ultimate', 'Ultimate', 'Ultimate', '']],
  ['Vuzeduva Vazu Razo', ['Ultimate Plus', 'Ultimate Plus', 'Ultimate Plus', 'Ultimate Plus', '']],
])('the short names of %s', (name, short) => {
  expect(uses.map((use) => shortPackName(name, use))).toEqual(short);
});
