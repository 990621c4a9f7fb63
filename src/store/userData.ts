import { createAction } from '@reduxjs/toolkit';

/**
 * When something is emptied. Beside the three that befall a customer: the saved copies of answers go when nobody is
 * signed in at the start, and when a screen could not be drawn.
 */
export type Occasion = 'signOut' | 'signIn' | 'identityChange' | 'savedCopies';

/** The root reducer puts the initial state back wherever `userDataResets` says so. No slice has to listen. */
export const userDataEmptied = createAction<Occasion>('userData/EMPTY');

/** The whole slice, or some of its fields. */
type Share<State> = true | readonly (keyof State)[];

/** How a slice departs from being emptied whole, at sign-out and again before a sign-in. */
interface Exceptions<State> {
  /** A guest's choice: it passes the sign-in gate, and goes only at sign-out. */
  passesSignIn?: Share<State>;
  /** Goes also when the back end takes the customer for somebody else, as after a change to their business. */
  goesWithIdentity?: Share<State>;
  /** Fields that are not the customer's: they never go. */
  keeps?: readonly (keyof State)[];
  /** Saved, but no copy of an answer: nothing could bring it back. */
  isOriginal?: true;
}

/** What becomes of a slice when its customer leaves. One that is kept says why nothing in it is theirs. */
export type Fate<State> = 'emptied' | Exceptions<State> | { kept: string };

type Fields = Record<string, unknown>;

const pick = (fields: Fields, names: readonly string[] = []) =>
  Object.fromEntries(Object.entries(fields).filter(([name]) => names.includes(name)));

function emptiedSlice(slice: Fields, initial: Fields, occasion: Occasion, exceptions: Exceptions<Fields>): Fields {
  const { passesSignIn = [], goesWithIdentity = [], keeps = [], isOriginal } = exceptions;
  const allBut = (names: readonly string[]) => ({ ...initial, ...pick(slice, names) });
  if (occasion === 'signIn') return passesSignIn === true ? slice : allBut([...keeps, ...passesSignIn]);
  if (occasion === 'savedCopies' && isOriginal) return slice;
  if (occasion !== 'identityChange' || goesWithIdentity === true) return allBut(keeps);
  if (goesWithIdentity.length === 0) return slice;
  return allBut(Object.keys(slice).filter((name) => !goesWithIdentity.includes(name)));
}

/** The state after an occasion, by a table of fates under the paths of their slices. */
export function emptied<State extends Fields>(state: State, initial: State, occasion: Occasion, table: object): State {
  const fates = table as Record<string, Fate<Fields> | undefined>;
  const walk = (node: Fields, start: Fields, path: string[]): Fields => {
    const fate = fates[path.join('.')];
    if (!fate) {
      const members = Object.keys(node).map((key) => [
        key,
        walk(node[key] as Fields, start[key] as Fields, [...path, key]),
      ]);
      return Object.fromEntries(members);
    }
    if (occasion === 'savedCopies' && path[0] !== 'persist') return node;
    if (fate === 'emptied') return emptiedSlice(node, start, occasion, {});
    return 'kept' in fate ? node : emptiedSlice(node, start, occasion, fate);
  };
  return walk(state, initial, []) as State;
}
