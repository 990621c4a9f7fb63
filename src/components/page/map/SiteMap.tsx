import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/base/Text';
import { useBottomInset } from '@/components/page/Container';
import { Dot, dotShape, PinPicture } from '@/components/page/map/mapPictures';
import { type Site, type Sites, useSiteMarks } from '@/components/page/map/useSiteMarks';
import { degreesPerPoint, regionAt } from '@/config/map';
import { settings } from '@/config/settings';
import { MapView } from '@/platform/maps/MapView';
import type { MapRegion, MarkShape } from '@/platform/maps/mapViewTypes';
import { isPosition, type Position } from '@/utils/positions';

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

/** A map comes to rest on whole pixels, not on the very numbers that it was given. */
function isNear(one: MapRegion, other: MapRegion): boolean {
  const distance = Math.max(Math.abs(one.latitude - other.latitude), Math.abs(one.longitude - other.longitude));
  return distance <= degreesPerPoint(one.zoom) && Math.abs(one.zoom - other.zoom) < 0.01;
}

function ShownMap<Row extends Site>({ region, onRegionChange, sites, pin, customerAt }: Props<Row>) {
  const { latitude, longitude, zoom } = region;
  const bottom = useBottomInset();
  const [target, setTarget] = useState(region);
  const [shown, setShown] = useState(region);
  // Where the map rests, or is about to: its markers await it there.
  const [ahead, setAhead] = useState(region);
  const marks = useSiteMarks(sites, ahead, (place) => glideTo(regionAt(place)));

  function glideTo(wanted: MapRegion) {
    setTarget(wanted);
    setAhead(wanted);
  }

  const leadTo = useEffectEvent((wanted: MapRegion) => isNear(wanted, shown) || glideTo(wanted));
  useEffect(() => void leadTo({ latitude, longitude, zoom }), [latitude, longitude, zoom]);

  function onMove(next: MapRegion) {
    if (!isNear(next, ahead)) setAhead(next);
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
