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
const waysOut = new Map<string, () => WayOut>();
const filled = new Set<string>();

const screensOverTabs = () =>
  navigationRef.isReady() ? (navigationRef.getRootState()?.routes.slice(1) ?? []).map(({ key }) => key) : [];

/** The way out of what is open. Of several, that of the uppermost screen counts for those beneath it too. */
export function openWayOut(): WayOut | undefined {
  const key = screensOverTabs().findLast((screen) => waysOut.has(screen));
  return key === undefined ? undefined : waysOut.get(key)?.();
}

/** Tells how this screen is left by a link or a message. Screens with neither this nor any input just close. */
export function useWayOut(wayOut: WayOut, isOn = true): void {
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

/** Whether they have typed or chosen something on any screen that is open. */
export const hasInput = () => screensOverTabs().some((key) => filled.has(key));
