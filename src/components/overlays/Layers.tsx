import { type ReactNode, useId, useLayoutEffect, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

// Overlays on iOS. They can't be modals: it presents one at a time, and never shows one that is asked for meanwhile.
// Nor can they lie on the window: there they cover the system's own sheets (sign-in, browser, share, viewer) and take
// their touches. So they are ordinary views, drawn last in the app, or in the modal of ours that was open before them.

interface Layer {
  id: string;
  /** A modal has none: the system draws it. */
  content?: ReactNode;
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
export function useLayer(content?: ReactNode): string {
  const id = useId();
  useLayoutEffect(() => {
    change([...layers, { id }]);
    return () => change(layers.filter((layer) => layer.id !== id));
  }, [id]);
  useLayoutEffect(() => change(layers.map((layer) => (layer.id === id ? { id, content } : layer))), [id, content]);
  return id;
}

/** Draws the overlays from a modal up to the next one; at the root of the app, those under all modals. */
export function Layers({ over }: { over?: string }) {
  const all = useSyncExternalStore(subscribe, () => layers);
  const start = all.findIndex(({ id }) => id === over) + 1;
  if (over && start === 0) return null;
  const end = all.findIndex(({ content }, place) => place >= start && !content);
  return all.slice(start, end < 0 ? undefined : end).map(({ id, content }, place, own) => (
    <View
      key={id}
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
