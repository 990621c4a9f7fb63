import type { AppThunk } from '@/store/store';

/** Makes several requests or flows count as one: `const payment = guard()`, then `isSingle: payment` in each. */
export const guard = () => Symbol('guard');

export type Guard = ReturnType<typeof guard>;

const latest = new Map<Guard, object>();
const running = new Map<Guard, object>();

/**
 * Puts all earlier runs under a guard out of date, and gives the question whether this one still is the latest.
 * `isLatestOnly` does this for a request; a flow asks after each of its steps, and an emptied search field only calls it.
 */
export function beginLatest(shared: Guard): () => boolean {
  const run = {};
  latest.set(shared, run);
  return () => latest.get(shared) === run;
}

/**
 * A flow that ignores a start while it runs, or while anything else under the same guard does: such a start resolves
 * to nothing. So the steps of a flow must not stand under its own guard.
 */
export const single =
  <Args extends unknown[], Result>(flow: (...args: Args) => AppThunk<Promise<Result>>, shared = guard()) =>
  (...args: Args): AppThunk<Promise<Result | undefined>> =>
  async (dispatch) => {
    if (running.has(shared)) return undefined;
    const run = {};
    running.set(shared, run);
    try {
      return await dispatch(flow(...args));
    } finally {
      if (running.get(shared) === run) running.delete(shared);
    }
  };

/** What the last customer left running keeps the next one from nothing. */
export const releaseGuards = (): void => running.clear();
