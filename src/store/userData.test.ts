import { emptied, type Fate, type Occasion } from '@/store/userData';

const initial = { plan: 0, cart: 0, catalogue: 0 };
const filled = { plan: 1, cart: 1, catalogue: 1 };
const occasions: Occasion[] = ['signOut', 'signIn', 'identityChange', 'savedCopies'];
const all = 'plan cart catalogue';

test.each<[Fate<typeof initial>, ...string[]]>([
  ['emptied', '', '', all, ''],
  [{ kept: 'Public.' }, all, all, all, all],
  [{ passesSignIn: true, goesWithIdentity: true }, '', all, '', ''],
  [{ passesSignIn: ['plan'], keeps: ['catalogue'] }, 'catalogue', 'plan catalogue', all, 'catalogue'],
  [{ goesWithIdentity: ['plan'], isOriginal: true }, '', '', 'cart catalogue', all],
])('%j leaves %p at sign-out, %p at sign-in, %p at a change of identity, %p of saved copies', (fate, ...left) => {
  const after = (occasion: Occasion) =>
    emptied({ persist: { order: filled } }, { persist: { order: initial } }, occasion, { 'persist.order': fate });
  const fieldsOf = (order: object) => Object.entries(order).flatMap(([name, value]) => (value ? [name] : []));
  expect(occasions.map((occasion) => fieldsOf(after(occasion).persist.order).join(' '))).toEqual(left);
});
