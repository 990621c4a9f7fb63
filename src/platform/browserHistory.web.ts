// A browser's back button does what a phone's does: every open screen has an entry in the page's history, numbered by
// its state. After a reload the app begins anew, on top of the entries that are there.

const numberOf = (state: unknown) => (typeof state === 'number' ? state : 0);

let first = numberOf(history.state);
let current = first;
/** The step that the app itself is taking, and what follows it. */
let ownStep: { to: number; after: () => unknown } | undefined;

function goTo(number: number, after: () => unknown = () => undefined): void {
  ownStep = { to: number, after };
  const steps = number - numberOf(history.state);
  // The history also counts the pages that a screen has shown in a frame. A newer browser lists ours alone.
  const here = window.navigation?.currentEntry;
  const entry = here && navigation.entries()[here.index + steps];
  if (entry) navigation.traverseTo(entry.key).committed?.catch(() => undefined);
  else history.go(steps);
}

/** Follows the app, which has opened or closed screens: `depth` of them lie on the first. */
export function recordDepth(depth: number): void {
  const target = first + depth;
  if (target < current) goTo(target);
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
    const own = ownStep;
    ownStep = undefined;
    // A step of ours may go untold while a pop-up opens: one that ends further back is the customer's.
    if (own && number >= own.to) {
      own.after();
    } else if (number > current) {
      // A screen that was closed does not come back.
      goTo(current);
    } else if (number < current && taker()) {
      // The step can't be refused, only taken back. That comes first: the taker may open and close screens.
      goTo(current, () => taker()?.());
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
