import * as storage from '@/platform/secureStorage';
import { closeGaps } from '@/services/answers';
import { readClaims } from '@/services/identityClaims';
import { persistStarted, rehydrated } from '@/store/persist/actions';
import type { AppStore, RootState } from '@/store/store';
import { asText } from '@/utils/text';

const KEY = 'root';

type Saved = Record<string, unknown>;

const kindOf = (value: unknown) => (value === null ? 'nothing' : Array.isArray(value) ? 'list' : typeof value);
const isRecord = (value: unknown): value is Saved => kindOf(value) === 'object';

/** Texts by which the first screen looks up its colours: with any other one it could not be drawn. */
const choices: Record<string, unknown[]> = { scheme: ['light', 'dark'], userType: ['personal', 'business'] };

/** Whether a saved value can stand where the app starts with `initial`. */
function fits(key: string, initial: unknown, saved: unknown): boolean {
  if (Object.hasOwn(choices, key)) return choices[key]?.includes(saved) ?? false;
  return initial == null || kindOf(initial) === kindOf(saved);
}

/** What the provider says of a customer, and the first screens draw. It was not always checked before it was saved. */
const texts = ['name', 'nickname', 'email', 'phone', 'idType', 'idValue', 'pictureUri'];

function healed(key: string, saved: unknown): unknown {
  if (key === 'idaasData') return isRecord(saved) ? readClaims(saved) : null;
  return texts.includes(key) && typeof saved !== 'string' ? asText(saved) || null : saved;
}

/** Lays a saved copy over the state field by field, so that an old, partial or broken one still starts. */
function merge(initial: Saved, saved: Saved): Saved {
  const kept = Object.entries(saved).filter(([key, value]) => fits(key, initial[key], value));
  const merged = kept.map(([key, value]) => {
    const before = initial[key];
    return [key, isRecord(before) && isRecord(value) ? merge(before, value) : healed(key, value)];
  });
  return { ...initial, ...Object.fromEntries(merged) };
}

/** What was under way when the app was closed does not go on by itself: nothing may wait for its end. */
function endUnfinished(slice: Saved): Saved {
  if (slice.isLoading !== true) return slice;
  return { ...slice, isLoading: false, ...('isLoginSB' in slice && { isLoginSB: false }) };
}

/** The state with a saved copy in it. Slices that this version does not have are left out. */
export function restored(initial: RootState['persist'], saved: Saved = {}): RootState['persist'] {
  const slices = Object.entries(initial).map(([key, slice]) => {
    const copy = saved[key];
    return [key, isRecord(copy) ? endUnfinished(merge(slice as Saved, copy)) : slice];
  });
  return Object.fromEntries(slices);
}

async function read(): Promise<Saved | undefined> {
  const saved: unknown = JSON.parse((await storage.getItem(KEY)) ?? 'null');
  closeGaps(saved);
  return isRecord(saved) ? saved : undefined;
}

const save = async (persist: RootState['persist']) => storage.setItem(KEY, JSON.stringify(persist));

/** Reads the saved copy, then keeps it in step with the state. Nothing is written before it has been read. */
export async function startPersisting(store: AppStore): Promise<void> {
  store.dispatch(persistStarted());
  store.dispatch(rehydrated(await read().catch(() => undefined)));

  let written: RootState['persist'] | undefined = store.getState().persist;
  /** Whose copy is on the disk. One that could not be read may be anybody's, and stays until somebody signs in. */
  let owner = written.profile.id;
  let isWriting = false;
  const write = async () => {
    if (isWriting) return;
    isWriting = true;
    let isSettled = true;
    while (written !== store.getState().persist) {
      written = store.getState().persist;
      const { id } = written.profile;
      // A copy that can't be kept is no reason to stop: the next change tries again. But where it can't replace that of
      // somebody who has left, they must not be back at the next start.
      isSettled = await save(written)
        .catch(() => (id === owner ? undefined : storage.removeItem(KEY)))
        .then(
          () => true,
          () => false,
        );
      if (isSettled) owner = id;
    }
    // It is still there: this can't wait for a change.
    if (!isSettled) written = undefined;
    isWriting = false;
  };
  store.subscribe(write);
}
