import * as storage from '@/platform/secureStorage';
import { persistStarted, rehydrated } from '@/store/persist/actions';
import type { AppStore, RootState } from '@/store/store';

const KEY = 'root';

type Saved = Record<string, unknown>;

const isRecord = (value: unknown): value is Saved =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Whether a saved value can stand where the app starts with `initial`. */
const fits = (initial: unknown, saved: unknown) =>
  initial === null ||
  initial === undefined ||
  (typeof initial === typeof saved && Array.isArray(initial) === Array.isArray(saved));

/** Lays a saved copy over the state field by field, so that an old, partial or broken one still starts. */
function merge(initial: Saved, saved: Saved): Saved {
  const kept = Object.entries(saved).filter(([key, value]) => fits(initial[key], value));
  return {
    ...initial,
    ...Object.fromEntries(
      kept.map(([key, value]) => [key, isRecord(initial[key]) && isRecord(value) ? merge(initial[key], value) : value]),
    ),
  };
}

/** What was under way when the app was closed does not go on by itself: nothing may wait for its end. */
function endUnfinished(slice: Saved): Saved {
  if (slice.isLoading !== true) return slice;
  return { ...slice, isLoading: false, ...('isLoginSB' in slice && { isLoginSB: false }) };
}

export function restored(initial: RootState['persist'], saved: Saved | undefined): RootState['persist'] {
  const known = Object.keys(initial).filter((key) => isRecord(saved?.[key]));
  const slices = known.map((key) => [
    key,
    endUnfinished(merge((initial as unknown as Saved)[key] as Saved, saved?.[key] as Saved)),
  ]);
  return { ...initial, ...Object.fromEntries(slices) };
}

/** Reads the saved copy, then keeps it in step with the state. Nothing is written before it has been read. */
export async function startPersisting(store: AppStore): Promise<void> {
  store.dispatch(persistStarted());
  const saved = await storage
    .getItem(KEY)
    .then((text) => (text ? JSON.parse(text) : undefined))
    .catch(() => undefined);
  store.dispatch(rehydrated(isRecord(saved) ? saved : undefined));

  let written = store.getState().persist;
  let isWriting = false;
  const write = async () => {
    if (isWriting) return;
    isWriting = true;
    while (written !== store.getState().persist) {
      written = store.getState().persist;
      await storage.setItem(KEY, JSON.stringify(written)).catch(() => undefined);
    }
    isWriting = false;
  };
  store.subscribe(write);
}
