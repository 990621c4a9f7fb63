import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Supercluster from 'supercluster';

import type { GlyphName } from '@/components/base/pictures/Glyph';
import { Text } from '@/components/base/Text';
import { useBottomInset } from '@/components/page/Container';
import { Dot, Drop, dotShape, dropShape, PinPicture } from '@/components/page/map/mapPictures';
import { regionAt, zooms } from '@/config/map';
import { settings } from '@/config/settings';
import { MapView } from '@/platform/maps/MapView';
import type { MapRegion, Mark, MarkShape } from '@/platform/maps/mapViewTypes';
import { isPosition, isSamePosition, type Position } from '@/utils/positions';

interface Site extends Position {
  siteName: string;
}

interface Sites<Row> {
  rows: readonly Row[];
  glyph: GlyphName;
  /** What stands exactly there is marked. */
  selected?: Position | null;
  onPress: (row: Row) => void;
}

interface Pin extends MarkShape {
  position: Position;
  label: string;
  /** The address of its picture. */
  picture: string;
  /** With it the pin can be dragged; on iOS after a long press. */
  onDrop?: (position: Position) => void;
}

interface Props<Row> {
  /** The map glides there whenever these numbers change. In between the customer pans and zooms freely. */
  region: MapRegion;
  /** A screen that hands this back as `region` can lead to the same place twice. */
  onRegionChange?: (region: MapRegion) => void;
  /** Places that share one marker while they are close together. A press on that zooms in. */
  sites?: Sites<Row>;
  pin?: Pin;
  customerAt?: Position | null;
}

const WORLD: [number, number, number, number] = [-180, -90, 180, 90];

/** A map comes to rest on whole pixels, not on the very numbers that it was given. */
function isNear(one: MapRegion, other: MapRegion): boolean {
  const pixel = 360 / 256 / 2 ** one.zoom;
  const distance = Math.max(Math.abs(one.latitude - other.latitude), Math.abs(one.longitude - other.longitude));
  return distance <= pixel && Math.abs(one.zoom - other.zoom) < 0.01;
}

const clustersOf = (rows: readonly Site[]) =>
  new Supercluster<{ index: number }>({ radius: 60, extent: 256, maxZoom: zooms.sites - 1 }).load(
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

function useSiteMarks<Row extends Site>(
  sites: Sites<Row> | undefined,
  zoom: number,
  zoomTo: (place: Position) => void,
) {
  const rows = sites?.rows;
  const clusters = useMemo(() => clustersOf(rows ?? []), [rows]);
  if (!sites) return [];
  const { glyph, selected } = sites;

  function markAt(position: Position, id: string, label: string, onPress: () => void): Mark {
    const isSelected = !!selected && isSamePosition(selected, position);
    const draw = () => <Drop glyph={glyph} isSelected={isSelected} />;
    return { ...dropShape, id, position, label, onPress, draw, isOnTop: isSelected };
  }

  // A phone's map may end its glide a hair before the zoom that was asked for.
  return clusters.getClusters(WORLD, Math.floor(zoom + 0.01)).map(({ properties, geometry }) => {
    if ('cluster' in properties) {
      const [longitude, latitude] = geometry.coordinates;
      const middle = { latitude, longitude };
      return markAt(middle, `cluster ${properties.cluster_id}`, `${properties.point_count} places`, () =>
        zoomTo(middle),
      );
    }
    const row = sites.rows[properties.index];
    return markAt(row, `site ${properties.index}`, row.siteName, () => sites.onPress(row));
  });
}

function ShownMap<Row extends Site>({ region, onRegionChange, sites, pin, customerAt }: Props<Row>) {
  const { latitude, longitude, zoom } = region;
  const bottom = useBottomInset();
  const [target, setTarget] = useState(region);
  const [shown, setShown] = useState(region);
  const marks = useSiteMarks(sites, shown.zoom, (place) => setTarget(regionAt(place)));

  const leadTo = useEffectEvent((wanted: MapRegion) => isNear(wanted, shown) || setTarget(wanted));
  useEffect(() => void leadTo({ latitude, longitude, zoom }), [latitude, longitude, zoom]);

  function onMove(next: MapRegion) {
    if (isNear(next, shown)) return;
    setShown(next);
    onRegionChange?.(next);
  }

  if (customerAt && isPosition(customerAt)) {
    marks.push({ ...dotShape, id: 'customer', position: customerAt, label: 'Your location', draw: () => <Dot /> });
  }
  if (pin && isPosition(pin.position)) {
    marks.push({
      ...pin,
      id: 'pin',
      draw: (onChange) => <PinPicture {...pin} address={pin.picture} onChange={onChange} />,
    });
  }

  return (
    <>
      <MapView target={target} marks={marks} onMove={onMove} />
      <Text style={[styles.credit, { bottom }]}>{settings.mapCredit}</Text>
    </>
  );
}

/** The operator's street map, filling its place. That place stays empty for a region that is nowhere. */
export function SiteMap<Row extends Site>(props: Props<Row>) {
  return <View style={styles.place}>{isPosition(props.region) && <ShownMap {...props} />}</View>;
}

// The tiles are light in the dark scheme too.
const styles = StyleSheet.create({
  place: { flex: 1, overflow: 'hidden', backgroundColor: '#eeece7' },
  credit: {
    position: 'absolute',
    right: 0,
    paddingHorizontal: 5,
    fontSize: 10,
    lineHeight: 15,
    color: '#4a4a4a',
    backgroundColor: '#ffffffbf',
  },
});
