import { StyleSheet, type TextInputProps, type TextStyle } from 'react-native';

// A browser and the test renderer take values that a phone's native views refuse: Android stops the app at a text of size
// 0, and cuts off what a field can't hold. Every commit of every test is looked through here, the one before any layout
// included. The test fails when it ends, so no error boundary can hide it.

interface Fiber {
  /** The name of a native view, or our component. */
  type: unknown;
  memoizedProps: Pick<TextInputProps, 'style' | 'value' | 'defaultValue' | 'maxLength' | 'accessibilityState'>;
  alternate: Fiber | null;
  child: Fiber | null;
  sibling: Fiber | null;
  return: Fiber | null;
}

const refusals = new Set<string>();

/** What native views have refused since the last call. */
export function takeRefusals(): string[] {
  const taken = [...refusals];
  refusals.clear();
  return taken;
}

/** Whether all numbers are finite: also inside a transform or a shadow, and as in "NaN%". */
function holds(value: unknown): boolean {
  if (typeof value === 'number') return value - value === 0;
  if (typeof value === 'string') return !/^-?(NaN|Infinity)/.test(value);
  return !value || typeof value !== 'object' || Object.values(value).every(holds);
}

function refusalOf({ style, value, defaultValue, maxLength = Infinity }: Fiber['memoizedProps']): string | undefined {
  const look: TextStyle = StyleSheet.flatten(style) ?? {};
  if (look.fontSize !== undefined && look.fontSize <= 0) return `a text of size ${look.fontSize}`;
  for (const name in look) {
    if (!holds(look[name as keyof TextStyle])) return `a style whose ${name} is not finite`;
  }
  const text = value ?? defaultValue ?? '';
  if (text.length > maxLength) return `the text "${text}" in a field for ${maxLength} letters`;
}

/** A state that is no longer named stays on Android as it was. */
function staleStateOf({ accessibilityState: now }: Fiber['memoizedProps'], before?: Fiber['memoizedProps']) {
  for (const name of ['disabled', 'expanded'] as const) {
    if (before?.accessibilityState?.[name] && now?.[name] === undefined) return `a control that stays ${name}`;
  }
}

/** The components around a view, from the nearest on. */
function placeOf(fiber: Fiber): string {
  const names: string[] = [];
  for (let one = fiber.return; one && names.length < 6; one = one.return) {
    const name = typeof one.type === 'function' && one.type.name;
    if (name && name !== 'View') names.push(name);
  }
  return names.join(' in ');
}

/** Looks at the views that a commit has changed: where nothing was drawn anew, the children are the same object. */
function check(fiber: Fiber, before: Fiber | null): void {
  const { memoizedProps: props, type } = fiber;
  if (typeof type === 'string' && props !== before?.memoizedProps) {
    const refusal = refusalOf(props) ?? staleStateOf(props, before?.memoizedProps);
    if (refusal) refusals.add(`${refusal}: ${placeOf(fiber)}`);
  }
  if (fiber.child === before?.child) return;
  for (let child = fiber.child; child; child = child.sibling) check(child, child.alternate);
}

// React tells its developer tools of each commit; the preset has already put a place for them there.
Object.assign(Reflect.get(globalThis, '__REACT_DEVTOOLS_GLOBAL_HOOK__'), {
  isDisabled: false,
  supportsFiber: true,
  inject: () => 1,
  onCommitFiberRoot: (_renderer: number, { current }: { current: Fiber }) => check(current, current.alternate),
});

afterEach(() => {
  const refused = takeRefusals();
  if (refused.length > 0) throw new Error(`Native views refuse\n${refused.join('\n')}`);
});
