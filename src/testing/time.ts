import { setImmediate as nextTurn, setTimeout as sleep } from 'node:timers/promises';

/** More than the longest chain of drawing, effect, request and drawing again. */
const TURNS = 30;

/**
 * Ends when the app has done all that waits neither for a clock nor for a held answer. It counts turns of the event
 * loop, so a slow machine gets as far as a fast one. For showing that something has not happened:
 *
 *   release();
 *   await settle();
 *   expect(here()).toBe('Home');
 */
export async function settle(): Promise<void> {
  for (let turn = 1; turn <= TURNS; turn++) await (turn % 10 === 5 ? sleep(0) : nextTurn());
}

let isHeld = false;

/** From here to the end of the test, time passes only by `jest.advanceTimersByTime` and in a `findBy` or `waitFor`. */
export function holdTheClock(): void {
  isHeld = true;
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });
}

export function releaseTheClock(): void {
  if (isHeld) jest.useRealTimers();
  isHeld = false;
}
