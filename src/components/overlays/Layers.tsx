import { type ReactNode, useEffect, useId, useLayoutEffect, useRef, useSyncExternalStore } from 'react';
import { AccessibilityInfo, StyleSheet, View } from 'react-native';

// Overlays on iOS. They can't be modals: it presents one at a time, and never shows one that is asked for meanwhile.
// Nor can they lie on the window: there they cover the system's own sheets (sign-in, browser, share, viewer) and take
// their touches. So they are ordinary views, drawn last in the app, or in the modal of ours that was open before them.

interface Layer {
  id: string;
  /** A modal has none: the system draws it. */
  content?: ReactNode;
  /** VoiceOver is led to what has one. */
  name?: string;
}

/** From the lowest to the highest. */
let layers: Layer[] = [];
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

function change(next: Layer[]): void {
  layers = next;
  for (const listener of listeners) listener();
}

/** Takes the place over all that is there, for as long as the caller is mounted. */
export function useLayer(content?: ReactNode, name?: string): string {
  const id = useId();
  useLayoutEffect(() => {
    change([...layers, { id }]);
    return () => change(layers.filter((layer) => layer.id !== id));
  }, [id]);
  useLayoutEffect(
    () => change(layers.map((layer) => (layer.id === id ? { id, content, name } : layer))),
    [id, content, name],
  );
  return id;
}

/** Draws the overlays from a modal up to the next one; at the root of the app, those under all modals. */
export function Layers({ over }: { over?: string }) {
  const all = useSyncExternalStore(subscribe, () => layers);
  const start = all.findIndex(({ id }) => id === over) + 1;
  const end = all.findIndex(({ content }, place) => place >= start && !content);
  const own = over && start === 0 ? [] : all.slice(start, end < 0 ? undefined : end);

  // The system tells VoiceOver of a modal, but not of a view: it would stay on the button that is covered now.
  const named = own.findLast(({ name }) => name !== undefined);
  const target = useRef<View>(null);
  const told = named && `${named.id} ${named.name}`;
  useEffect(() => {
    if (!told) return;
    // Not at once: the native view is made after this effect.
    const timer = setTimeout(() => {
      if (target.current) AccessibilityInfo.sendAccessibilityEvent(target.current, 'focus');
    }, 100);
    return () => clearTimeout(timer);
  }, [told]);

  return own.map(({ id, content }, place) => (
    <View
      key={id}
      ref={id === named?.id ? target : undefined}
      // VoiceOver leaves out what lies behind the layer in front.
      accessibilityViewIsModal={place === own.length - 1}
      // Without it the native view would go, and take a field's focus along, as soon as another layer is in front.
      collapsable={false}
      style={StyleSheet.absoluteFill}
    >
      {content}
    </View>
  ));
}
