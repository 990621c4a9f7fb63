// A browser's back button does what a phone's does: every open screen has an entry in the page's history, numbered by
// its state. After a reload the app begins anew, on top of the entries that are there.

const numberOf = (state: unknown) => (typeof state === 'number' ? state : 0);

let first = numberOf(history.state);
let current = first;
let isOwnStep = false;

function go(steps: number): void {
  isOwnStep = true;
  history.go(steps);
}

/** Follows the app, which has opened or closed screens: `depth` of them lie on the first. */
export function recordDepth(depth: number): void {
  const target = first + depth;
  if (target < current) go(target - current);
  while (current < target) {
    current += 1;
    history.pushState(current, '');
  }
  current = target;
}

/** Calls back for each screen that the customer leaves by the browser's button. */
export function onBrowserBack(goBack: () => void) {
  function follow({ state }: PopStateEvent): void {
    const number = numberOf(state);
    if (isOwnStep) {
      isOwnStep = false;
    } else if (number > current) {
      // A screen that was closed does not come back.
      go(current - number);
    } else {
      const steps = current - Math.max(number, first);
      first = Math.min(first, number);
      current = number;
      for (let step = 0; step < steps; step += 1) goBack();
    }
  }
  addEventListener('popstate', follow);
  return { remove: () => removeEventListener('popstate', follow) };
}
