// A browser's back button does what a phone's does: every open screen has an entry in the page's history, numbered by
// its state. After a reload the app begins anew, on top of the entries that are there.

const numberOf = (state: unknown) => (typeof state === 'number' ? state : 0);

let first = numberOf(history.state);
let current = first;
/** What follows the step that the app itself is taking. */
let afterOwnStep: (() => unknown) | undefined;

function go(steps: number, then: () => unknown = () => undefined): void {
  afterOwnStep = then;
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

/** Calls `goBack` for each screen that the customer leaves by the browser's button, or what `taker` names instead. */
export function onBrowserBack(goBack: () => void, taker: () => (() => unknown) | undefined) {
  function follow({ state }: PopStateEvent): void {
    const number = numberOf(state);
    if (afterOwnStep) {
      const then = afterOwnStep;
      afterOwnStep = undefined;
      then();
    } else if (number > current) {
      // A screen that was closed does not come back.
      go(current - number);
    } else if (number < current && taker()) {
      // The step can't be refused, only taken back. That comes first: the taker may open and close screens.
      go(current - number, () => taker()?.());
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
