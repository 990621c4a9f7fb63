import { releaseTheClock } from '@/testing/time';

// No test depends on the speed of the machine, or on the day and hour at which it runs.

const realNow = Date.now;
const shift = Date.parse(process.env.TEST_NOW as string) - realNow();
Date.now = () => realNow() + shift;
globalThis.Date = new Proxy(Date, {
  construct: (date, given, kind) => Reflect.construct(date, given.length > 0 ? given : [date.now()], kind),
});

/** Longer timers, such as those of count-downs, carousels and notices, end only under `holdTheClock`. */
const LONGEST_REAL_MS = 999;
const NEVER_MS = 2 ** 31 - 1;
const timers = new Set<ReturnType<typeof setTimeout>>();

for (const name of ['setTimeout', 'setInterval'] as const) {
  const start = globalThis[name] as typeof setTimeout;
  Object.assign(globalThis, {
    [name](act: () => void, ms = 0, ...values: []) {
      const timer = start(act, ms > LONGEST_REAL_MS ? NEVER_MS : ms, ...values);
      timers.add(timer);
      return timer;
    },
  });
}

/** What a test has left running would act in the next one, or keep jest's worker alive. */
const stop = clearTimeout;
function stopTimers() {
  releaseTheClock();
  for (const timer of timers) stop(timer);
  timers.clear();
}
beforeEach(stopTimers);
afterAll(stopTimers);

// The library's `findBy` and `waitFor` look every 50 ms: on a busy machine that is in the middle of the app's work, with a
// button drawn that does nothing yet. These look again as soon as that work is done, and give up by count, not by time.
jest.mock('@testing-library/react-native/build/wait-for', () => {
  const { default: byTheClock } = jest.requireActual('@testing-library/react-native/build/wait-for');
  const { jestFakeTimersAreEnabled } = require('@testing-library/react-native/build/helpers/timers');
  const { copyStackTrace, ErrorWithStack } = require('@testing-library/react-native/build/helpers/errors');
  const { wrapAsync } = require('@testing-library/react-native/build/helpers/wrap-async');
  const { setTimeout: sleep } = require('node:timers/promises');
  const { settle } = require('@/testing/time');
  const LOOKS = 40;

  function waitFor(
    look: () => unknown,
    options: { stackTraceError?: Error; onTimeout?: (error: unknown) => unknown } = {},
  ) {
    if (jestFakeTimersAreEnabled()) return byTheClock(look, options);
    const caller = options.stackTraceError ?? new ErrorWithStack('STACK_TRACE_ERROR', waitFor);
    return wrapAsync(async () => {
      for (let looks = 0; ; looks++) {
        try {
          return await look();
        } catch (error) {
          if (looks === LOOKS) {
            copyStackTrace(error, caller);
            throw options.onTimeout?.(error) ?? error;
          }
        }
        await sleep(looks * 10);
        await settle();
      }
    });
  }
  return { __esModule: true, default: waitFor };
});
