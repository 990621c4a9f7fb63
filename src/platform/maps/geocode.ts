import { getPosition, watchPosition } from '@/platform/maps/position';
import type { Position } from '@/utils/positions';

const wishes = { enableHighAccuracy: true, timeout: 30_000, maximumAge: 1000 };

const watches = new Set<() => void>();

/** The exact position, for which the customer may have to wait. */
export const Geocode = {
  /** A watch keeps the receiver awake until the answer is there. */
  async getCurrentLocation(): Promise<Position | undefined> {
    const stop = watchPosition(() => undefined);
    watches.add(stop);
    const position = await getPosition(wishes);
    if (watches.delete(stop)) stop();
    return position;
  },

  /** For whoever no longer waits. */
  stopObserving(): void {
    for (const stop of watches) stop();
    watches.clear();
  },
};
