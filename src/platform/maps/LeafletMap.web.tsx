/*
 * Shows a tile map with Leaflet, while React draws the content of the markers. An effect makes the
 * map once its element exists and puts it into state, and the markers join in the render after
 * that. From then on a new target moves the view, and the end of each move reports centre and zoom
 * to the parent. A marker's Leaflet object lives as long as its component: effects carry position,
 * order and label over to it, and a portal fills its element.
 */
import { divIcon, type LatLng, type Map as Leaflet, map as makeMap, marker, tileLayer } from 'leaflet';
import { memo, useEffect, useEffectEvent, useRef, useState } from 'react';
import { createPortal } from 'react-dom';

import { tileAddress, zooms } from '@/config/map';
import { GLIDE_MS, type MapViewProps, type Mark } from '@/platform/maps/mapViewTypes';
import type { Position } from '@/utils/positions';

// What tiles and markers need of the library's style sheet. Imported, all of it would hold up the start of the app.
const sheet = `
  .leaflet-container { overflow: hidden; touch-action: none; outline: none; user-select: none; -webkit-tap-highlight-color: transparent }
  .leaflet-pane, .leaflet-layer, .leaflet-tile-container, .leaflet-tile, .leaflet-marker-icon { position: absolute; left: 0; top: 0 }
  .leaflet-tile-pane { z-index: 200; pointer-events: none }
  .leaflet-marker-pane { z-index: 600 }
  .leaflet-tile:not(.leaflet-tile-loaded) { visibility: hidden }
  .leaflet-tile-container { transform-origin: 0 0 }
  .leaflet-marker-icon { display: flex; pointer-events: none }
  .leaflet-marker-icon > div { display: contents }
  .leaflet-interactive { cursor: pointer; pointer-events: auto }
  .leaflet-interactive:active { opacity: .7 }
  .leaflet-grab, .leaflet-marker-draggable { cursor: grab }`;

const fromLatLng = ({ lat, lng }: LatLng): Position => ({ latitude: lat, longitude: lng });

function MarkView({ map, position, label, size, anchor, draw, isOnTop, onPress, onDrop }: Mark & { map: Leaflet }) {
  const { latitude, longitude } = position;
  // Leaflet places this element inside the icon and the portal renders into it, so both must hold
  // the same one throughout.
  const [picture] = useState(() => document.createElement('div'));
  // Size, anchor and whether the marker can be pressed or dragged are read only here. A mark that
  // changes in these needs a new id to be made anew.
  const [shown] = useState(() =>
    marker([latitude, longitude], {
      icon: divIcon({ className: '', html: picture, iconSize: size, iconAnchor: anchor }),
      interactive: !!(onPress || onDrop),
      keyboard: !!onPress,
      autoPanOnFocus: false,
      draggable: !!onDrop,
      autoPan: true,
    }),
  );
  const press = useEffectEvent(() => onPress?.());
  // A map dragged past the date line counts on: wrapping turns a longitude of 190 into -170.
  const drop = useEffectEvent(() => onDrop?.(fromLatLng(shown.getLatLng().wrap())));

  useEffect(() => {
    shown.on('click keypress', press).on('dragend', drop).addTo(map);
    return () => void shown.remove().off();
  }, [shown, map]);
  // Compares the numbers, not the object, so an equal position in a new object doesn't disturb a
  // marker being dragged.
  useEffect(() => void shown.setLatLng([latitude, longitude]), [shown, latitude, longitude]);
  // Leaflet stacks markers by their height on the screen. The offset lifts this one above its
  // neighbours.
  useEffect(() => void shown.setZIndexOffset(isOnTop ? 1000 : 0), [shown, isOnTop]);
  // Must come after the effect that adds the marker, which has no element before. Leaflet gives
  // markers with keyboard access the role of a button, which stays; others become images.
  useEffect(() => {
    const place = shown.getElement();
    if (place) Object.assign(place, { ariaLabel: label, role: place.role ?? 'img' });
  }, [shown, label]);

  return createPortal(
    draw(() => undefined),
    picture,
  );
}

// Not around the function itself: there React would keep the first of each effect event.
const KeptMarkView = memo((props: Parameters<typeof MarkView>[0]) => <MarkView {...props} />);

export default function LeafletMap({ target, marks, onMove }: MapViewProps) {
  const host = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<Leaflet>();

  // Reads the target of the moment without making it a dependency, so a new target moves the map
  // instead of building another.
  const begin = useEffectEvent((element: HTMLElement) =>
    makeMap(element, {
      center: [target.latitude, target.longitude],
      zoom: target.zoom,
      minZoom: zooms.widest,
      layers: [tileLayer(tileAddress, { maxZoom: zooms.closest })],
      // While that runs the map overhears a new target, and fails if its screen closes.
      zoomAnimation: false,
      zoomControl: false,
      attributionControl: false,
      trackResize: false,
    }),
  );
  const moved = useEffectEvent((made: Leaflet) =>
    onMove({ ...fromLatLng(made.getCenter().wrap()), zoom: made.getZoom() }),
  );

  useEffect(() => {
    if (!host.current) return;
    const made = begin(host.current);
    made.on('moveend', () => moved(made));
    // Under another screen the map has no size, and keeps the one that it had.
    const sizes = new ResizeObserver(([entry]) => entry?.contentRect.width && made.invalidateSize());
    sizes.observe(host.current);
    setMap(made);
    return () => {
      sizes.disconnect();
      made.remove();
    };
  }, []);

  // Runs again once the map is there, then for each new target object. Equal coordinates in a new
  // object also bring back a map that the customer has moved away.
  useEffect(() => {
    map?.setView([target.latitude, target.longitude], target.zoom, { duration: GLIDE_MS / 1000 });
  }, [map, target]);

  return (
    <>
      <style>{sheet}</style>
      <div ref={host} role="application" aria-label="Map" style={{ position: 'absolute', inset: 0, zIndex: 0 }} />
      {map && marks.map((mark) => <KeptMarkView key={mark.id} map={map} {...mark} />)}
    </>
  );
}
