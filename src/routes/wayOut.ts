import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import type { DialogKey } from '@/config/dialogs';
import { navigationRef } from '@/routes/navigate';

/** How an order, a payment or a form is given up for something else. */
export interface WayOut {
  /** The dialog that asks first. Without one there is nothing to lose. */
  question?: DialogKey<never>;
  /** Releases and empties what its screens hold. */
  leave?: () => unknown;
}

// Both by the keys of routes.
const waysOut = new Map<string, () => WayOut | undefined>();
const filled = new Set<string>();

const screensOverTabs = () =>
  navigationRef.isReady() ? (navigationRef.getRootState()?.routes.slice(1) ?? []).map(({ key }) => key) : [];

/**
 * The way out of what is open. Of several, that of the uppermost screen counts for those beneath it too. What was typed
 * or chosen over that one is asked about all the same. Nothing where whatever is open may just close.
 */
export function openWayOut(): WayOut | undefined {
  const screens = screensOverTabs();
  const place = screens.findLastIndex((key) => waysOut.has(key));
  const wayOut = waysOut.get(screens[place] ?? '')?.();
  const hasInput = screens.slice(place + 1).some((key) => filled.has(key));
  return hasInput ? { ...wayOut, question: wayOut?.question ?? 'LEAVE_PAGE' } : wayOut;
}

/**
 * Tells how this screen is left by a link or a message. Screens with neither this nor any input just close, and so do
 * those that say `undefined`, whatever was touched on them. With `{}` nothing is asked either, but a back end that is
 * asked too much does not close the screen.
 */
export function useWayOut(wayOut: WayOut | undefined, isOn = true): void {
  const { key } = useRoute();
  const latest = useEffectEvent(() => wayOut);
  useEffect(() => {
    if (!isOn) return;
    waysOut.set(key, () => latest());
    return () => void waysOut.delete(key);
  }, [key, isOn]);
}

/** The customer has typed or chosen something on the screen in front. */
export function noteInput(): void {
  const front = screensOverTabs().at(-1);
  if (front) filled.add(front);
}

/** The back end has taken what was typed. */
export const forgetInput = (): void => filled.clear();
