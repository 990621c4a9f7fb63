import { useDeferredValue, useLayoutEffect, useMemo, useRef } from 'react';
import { type ScaledSize, useWindowDimensions } from 'react-native';
import Supercluster from 'supercluster';

import type { GlyphName } from '@/components/base/pictures/Glyph';
import { Drop, dropShape } from '@/components/page/map/mapPictures';
import { degreesPerPoint, zooms } from '@/config/map';
import type { MapRegion, Mark } from '@/platform/maps/mapViewTypes';
import { isPosition, isSamePosition, type Position } from '@/utils/positions';

export interface Site extends Position {
  siteName: string;
}

export interface Sites<Row> {
  rows: readonly Row[];
  glyph: GlyphName;
  /** What stands exactly there is marked. */
  selected?: Position | null;
  onPress: (row: Row) => void;
}

/** How far from the middle markers are drawn, in screens: a short pan finds them there already. */
const REACH = 0.75;

function boxAround({ latitude, longitude, zoom }: MapRegion, screen: ScaledSize): [number, number, number, number] {
  const [across, up] = [screen.width, screen.height].map((points) => points * REACH * degreesPerPoint(zoom));
  return [longitude - across, latitude - up, longitude + across, latitude + up];
}

const clustersOf = (rows: readonly Site[]) =>
  new Supercluster<{ index: number }>({
    radius: 60,
    extent: 256,
    minZoom: zooms.widest,
    maxZoom: zooms.sites - 1,
  }).load(
    rows.flatMap((row, index) =>
      isPosition(row)
        ? {
            type: 'Feature',
            properties: { index },
            geometry: { type: 'Point', coordinates: [row.longitude, row.latitude] },
          }
        : [],
    ),
  );

/** The markers in and around a region. One that has not changed stays the same record, and is not drawn again. */
export function useSiteMarks<Row extends Site>(
  sites: Sites<Row> | undefined,
  region: MapRegion,
  zoomTo: (place: Position) => void,
): Mark[] {
  const screen = useWindowDimensions();
  // Many new markers are drawn between the frames of the next pan, not before them.
  const rows = useDeferredValue(sites?.rows);
  const around = useDeferredValue(region);
  const { clusters, made } = useMemo(
    () => ({ clusters: clustersOf(rows ?? []), made: new Map<string, Mark>() }),
    [rows],
  );
  const latest = useRef({ sites, zoomTo });
  useLayoutEffect(() => {
    latest.current = { sites, zoomTo };
  });
  if (!sites || !rows) return [];
  const { glyph, selected } = sites;

  function markAt(position: Position, id: string, label: string, onPress: () => void): Mark {
    const isSelected = !!selected && isSamePosition(selected, position);
    const look = `${id} ${glyph} ${isSelected}`;
    const draw = () => <Drop glyph={glyph} isSelected={isSelected} />;
    const mark = made.get(look) ?? { ...dropShape, id, position, label, onPress, draw, isOnTop: isSelected };
    made.set(look, mark);
    return mark;
  }

  // A phone's map may end its glide a hair before the zoom that was asked for.
  const found = clusters.getClusters(boxAround(around, screen), Math.floor(around.zoom + 0.01));
  return found.map(({ properties, geometry }) => {
    if ('cluster' in properties) {
      const [longitude, latitude] = geometry.coordinates;
      const middle = { latitude, longitude };
      return markAt(middle, `cluster ${properties.cluster_id}`, `${properties.point_count} places`, () =>
        latest.current.zoomTo(middle),
      );
    }
    const row = rows[properties.index];
    return markAt(row, `site ${properties.index}`, row.siteName, () => latest.current.sites?.onPress(row));
  });
}
