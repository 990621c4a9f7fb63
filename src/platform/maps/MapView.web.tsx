import { lazy, Suspense } from 'react';

import type { MapViewProps } from '@/platform/maps/mapViewTypes';

const LeafletMap = lazy(() => import('@/platform/maps/LeafletMap.web'));

/** A browser fetches the map library when the first map opens. */
export function MapView(props: MapViewProps) {
  return (
    <Suspense>
      <LeafletMap {...props} />
    </Suspense>
  );
}
