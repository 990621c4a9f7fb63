import { listsFor, offersOf, packOfLink } from '@/screens/addOns/tvPacks/packRules';
import type { TvPackItem } from '@/services/types/addOns';

const [NEW, PLUS, MAX] = ['Vuv Ezureduz Edav', 'Vuzeduva Vazu Razo', 'Divuvove Duv Eder'];

const packs = Object.entries({
  'Kids Pack': 25,
  'Kalumo Plus': '45.00',
  'Tesmir Plus': 45,
  [NEW]: 59.9,
  [PLUS]: 90,
  [MAX]: 110,
  'Olzen without a price': undefined,
}).map(
  ([deviceName, monthlyCommitment]) =>
    ({ deviceName, displayName: `${deviceName} Pack`, monthlyCommitment }) as TvPackItem,
);

test.each([
  [undefined, [['All']]],
  ['Tesmir Plus Pack (Promo)', [['Tesmir Plus Pack']]],
  ['Olzen Sports', [['Olzen Plus Pack'], ['All', 'Skinny Pack']]],
  [PLUS, [[PLUS]]],
  ['Staff Pack', []],
])('the lists asked for with the pack %s', (own, lists) => expect(listsFor(own)).toEqual(lists));

test.each([
  ['Kalumo Plus Pack', 45, [`${NEW} Upgrade`, `${PLUS} Upgrade`, `${MAX} Upgrade`, 'Tesmir Plus Swap']],
  [NEW, '100', [`${MAX} Upgrade`]],
  ['New Ultimate Pack', null, [PLUS, MAX]],
  [PLUS, 20, [`${MAX} Upgrade`]],
  [undefined, null, [NEW, PLUS, MAX, 'Kids Pack', 'Kalumo Plus', 'Tesmir Plus'].map((name) => `${name} Subscribe`)],
])('the offers to somebody with the pack %s at %s', (own, price, offers) =>
  expect(offersOf(packs, own, price).map(({ pack, label = '' }) => `${pack.deviceName} ${label}`.trim())).toEqual(
    offers,
  ),
);

test.each([
  [MAX, MAX],
  ['Ultimate Plus', PLUS],
  ['Some Ultimate', NEW],
  ['Ultimate Kalumo', 'Kalumo Plus'],
  ['Ultimate Olzen', undefined],
  [undefined, undefined],
])('the link to %s orders %s', (name, ordered) => expect(packOfLink(packs, name)?.deviceName).toBe(ordered));
