import { nextFix, watchFixes } from '@/platform/maps/fixes';
import { type Position, positionOf } from '@/utils/positions';

interface Wishes {
  enableHighAccuracy: boolean;
  /** In milliseconds from the call, also while the customer is being asked. */
  timeout: number;
  /** A fix that is no older, in milliseconds, will do. */
  maximumAge: number;
}

/**
 * Where the phone is, or nothing: not allowed, no fix, or none in time. iOS and a browser ask the customer if they have
 * not answered yet; on Android that is left to the screen.
 */
export function getPosition({ enableHighAccuracy, timeout, maximumAge }: Wishes): Promise<Position | undefined> {
  return new Promise((resolve) => {
    const timer = setTimeout(() => resolve(undefined), timeout);
    nextFix(enableHighAccuracy, maximumAge)
      .then(
        (fix) => resolve(fix && positionOf(fix)),
        () => resolve(undefined),
      )
      .finally(() => clearTimeout(timer));
  });
}

/** Tells each fix, once the customer has allowed it, until what it returns is called. */
export function watchPosition(onFix: (position: Position) => void): () => void {
  let isWatching = true;
  const watch = watchFixes((fix) => isWatching && onFix(positionOf(fix))).catch(() => undefined);
  return () => {
    isWatching = false;
    void watch.then((begun) => begun?.remove());
  };
}
