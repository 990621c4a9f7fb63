import { lazy, Suspense } from 'react';

import type { MapViewProps } from '@/platform/mapViewTypes';

const LeafletMap = lazy(() => import('@/platform/LeafletMap.web'));

/** A browser fetches the map library when the first map opens. */
export function MapView(props: MapViewProps) {
  return (
    <Suspense>
      <LeafletMap {...props} />
    </Suspense>
  );
}
