import type { Position } from '@/utils/positions';

// Without the package: it mixes up its own numbers of watches with the browser's, and then drops their fixes.

/** While a watch runs, a browser answers nobody else before the phone has moved. */
let watched: Position | undefined;

export const nextFix = (enableHighAccuracy: boolean, maximumAge: number) =>
  new Promise<Position | undefined>((resolve, reject) => {
    if (watched) resolve(watched);
    else
      navigator.geolocation.getCurrentPosition(({ coords }) => resolve(coords), reject, {
        enableHighAccuracy,
        maximumAge,
      });
  });

export async function watchFixes(onFix: (position: Position) => void): Promise<{ remove(): void } | undefined> {
  let isRunning = true;
  const watch = navigator.geolocation.watchPosition(({ coords }) => {
    // A browser still delivers the fix that it was handing round when the watch ended. That one would be kept for ever.
    if (!isRunning) return;
    watched = coords;
    onFix(coords);
  });
  return {
    remove() {
      isRunning = false;
      watched = undefined;
      navigator.geolocation.clearWatch(watch);
    },
  };
}
