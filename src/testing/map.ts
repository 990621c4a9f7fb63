import { act, fireEvent, screen } from '@testing-library/react-native';

import * as fixes from '@/platform/maps/fixes';
import type { MapRegion } from '@/platform/maps/mapViewTypes';
import type { Position } from '@/utils/positions';

/**
 * Waits for the map of the screen in front, and plays the phone's map for it. Markers are found like any button:
 *
 *   const map = await findMap();
 *   fireEvent.press(screen.getByRole('button', { name: 'Central Market' }));
 *   expect(map.ledTo()).toEqual({ latitude: 3.1457, longitude: 101.6953, zoom: 17 });
 */
export async function findMap() {
  const map = await screen.findByTestId('map');
  return {
    /** Where the app has last sent the map. */
    ledTo(): MapRegion {
      const { center, zoom } = screen.getByTestId('camera').props.stop;
      return { latitude: center[1], longitude: center[0], zoom: zoom + 1 };
    },
    /** The map comes to rest there, after a pan, a zoom or a glide. */
    moveTo: ({ latitude, longitude, zoom }: MapRegion) =>
      fireEvent(map, 'regionDidChange', { nativeEvent: { center: [longitude, latitude], zoom: zoom - 1 } }),
    dropPin: (label: string, { latitude, longitude }: Position) =>
      fireEvent(screen.getByLabelText(label), 'dragEnd', { nativeEvent: { lngLat: [longitude, latitude] } }),
  };
}

/** Settles what `getPosition` finds, before the screen opens. `walkTo` tells those who watch. */
export function placePhone(at?: Position) {
  const watchers = new Set<(position: Position) => void>();
  const nextFix = jest.spyOn(fixes, 'nextFix').mockResolvedValue(at);
  jest.spyOn(fixes, 'watchFixes').mockImplementation(async (onFix) => {
    watchers.add(onFix);
    return { remove: () => void watchers.delete(onFix) };
  });
  return {
    isWatched: () => watchers.size > 0,
    walkTo: (position: Position) =>
      act(async () => {
        nextFix.mockResolvedValue(position);
        for (const tell of watchers) tell(position);
      }),
  };
}
