import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, type RefreshControlProps, View } from 'react-native';

/** How far the list has to be pulled, and how far it gives way. */
const TRIGGER = 64;
const MAX_PULL = 96;

interface Props extends RefreshControlProps {
  /** The list itself: in a browser it lies inside of its refresh control. */
  children?: ReactNode;
}

/** The browser's version of the platform's control, which does nothing there. */
export function RefreshControl({ refreshing, onRefresh, enabled = true, tintColor, style, children }: Props) {
  const host = useRef<View>(null);
  const refresh = useRef(onRefresh);
  refresh.current = onRefresh;
  const [pull, setPull] = useState(0);

  useEffect(() => {
    // In a browser every view is an element of the page.
    const element = host.current as unknown as HTMLElement;
    if (!enabled) return;
    let start: number | undefined;
    let distance = 0;
    const listeners = new AbortController();
    const listen = (type: string, handle: (event: TouchEvent) => void) =>
      element.addEventListener(type, handle as EventListener, { signal: listeners.signal, passive: false });

    listen('touchstart', ({ touches }) => {
      const isAtTop = (element.lastElementChild?.scrollTop ?? 0) <= 0;
      start = isAtTop ? touches[0]?.clientY : undefined;
      distance = 0;
    });
    listen('touchmove', (event) => {
      if (start === undefined) return;
      distance = Math.min(MAX_PULL, Math.max(0, ((event.touches[0]?.clientY ?? start) - start) / 2));
      if (distance > 0 && event.cancelable) event.preventDefault();
      setPull(distance);
    });
    const end = () => {
      if (start !== undefined && distance >= TRIGGER) refresh.current?.();
      start = undefined;
      setPull(0);
    };
    listen('touchend', end);
    listen('touchcancel', end);
    return () => listeners.abort();
  }, [enabled]);

  const height = refreshing ? 48 : pull;
  return (
    <View ref={host} style={[style, { overflow: 'hidden' }]}>
      <View style={{ height, justifyContent: 'center' }}>
        {height > 8 && <ActivityIndicator aria-label="Refreshing" color={tintColor} />}
      </View>
      {children}
    </View>
  );
}
