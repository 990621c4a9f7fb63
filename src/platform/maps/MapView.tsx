/*
 * Shows a raster tile map with MapLibre and places React Native views on it as markers. The target
 * sets the camera's first view and then moves it, while finished movements of the map go back to
 * the parent through onMove. On the way in and out, coordinates change their order and zooms shift
 * by one, so callers never meet MapLibre's own conventions.
 */
import {
  Camera,
  type CameraRef,
  type LngLat,
  Map as MapLibreMap,
  type MapProps,
  Marker,
  ViewAnnotation,
  type ViewAnnotationRef,
} from '@maplibre/maplibre-react-native';
import { memo, useEffect, useRef } from 'react';
import { View } from 'react-native';

import { tileAddress, zooms } from '@/config/map';
import { GLIDE_MS, type MapRegion, type MapViewProps, type Mark } from '@/platform/maps/mapViewTypes';
import type { Position } from '@/utils/positions';

const mapStyle: MapProps['mapStyle'] = {
  version: 8,
  sources: { tiles: { type: 'raster', tiles: [tileAddress], tileSize: 256, maxzoom: zooms.closest } },
  layers: [{ id: 'tiles', type: 'raster', source: 'tiles' }],
};

/** MapLibre counts zooms by tiles of 512 points. */
const ZOOM_LAG = 1;

const toLngLat = ({ longitude, latitude }: Position): LngLat => [longitude, latitude];
const fromLngLat = ([longitude, latitude]: LngLat): Position => ({ latitude, longitude });
/**
 * The app's zoom 15 is 14 for the camera. The report of a movement adds the one back, so both
 * directions must change together.
 */
const cameraAt = (region: MapRegion) => ({ center: toLngLat(region), zoom: region.zoom - ZOOM_LAG });

/**
 * Without a camera nothing happens, and a move that fails is ignored. The call after the style has
 * loaded makes up for an early one.
 */
function glide(camera: CameraRef | null, target: MapRegion): void {
  camera?.setStop({ ...cameraAt(target), duration: GLIDE_MS, easing: 'ease' }).catch(() => undefined);
}

const MarkView = memo(function MarkView({
  position,
  label,
  size: [width, height],
  anchor: [x, y],
  draw,
  isOnTop,
  onPress,
  onDrop,
}: Mark) {
  const annotation = useRef<ViewAnnotationRef>(null);
  // The offset counts from the centre of the view. A picture of 40 by 50 with its anchor at [20,
  // 50] gets [0, -25]: it moves up by half its height, and its tip meets the position.
  const place = {
    lngLat: toLngLat(position),
    offset: [width / 2 - x, height / 2 - y] as [number, number],
    style: isOnTop && { zIndex: 100 },
  };
  // An annotation may show a still picture of its view, so content that changes later has to call
  // the function passed to draw. For a marker the ref stays empty and the call does nothing.
  const picture = (
    <View collapsable={false} accessible role={onPress ? 'button' : 'img'} aria-label={label} style={{ width, height }}>
      {draw(() => annotation.current?.refresh())}
    </View>
  );
  // On Android only an annotation can be dragged, and only a marker is a live view.
  return onDrop ? (
    <ViewAnnotation
      {...place}
      ref={annotation}
      draggable
      onDragEnd={({ nativeEvent }) => onDrop(fromLngLat(nativeEvent.lngLat))}
    >
      {picture}
    </ViewAnnotation>
  ) : (
    <Marker {...place} onPress={onPress}>
      {picture}
    </Marker>
  );
});

export function MapView({ target, marks, onMove }: MapViewProps) {
  const camera = useRef<CameraRef>(null);

  // Depends on the target object itself: a new one with equal coordinates glides back to the same
  // place.
  useEffect(() => glide(camera.current, target), [target]);

  return (
    <MapLibreMap
      mapStyle={mapStyle}
      // A surface of Android neither fades nor slides with its screen.
      androidView="texture"
      logo={false}
      attribution={false}
      compass={false}
      touchRotate={false}
      touchPitch={false}
      // A map that is not ready yet overhears a new target.
      onDidFinishLoadingStyle={() => glide(camera.current, target)}
      onRegionDidChange={({ nativeEvent: { center, zoom } }) =>
        onMove({ ...fromLngLat(center), zoom: zoom + ZOOM_LAG })
      }
    >
      <Camera
        ref={camera}
        initialViewState={cameraAt(target)}
        minZoom={zooms.widest - ZOOM_LAG}
        maxZoom={zooms.closest - ZOOM_LAG}
      />
      {marks.map((mark) => (
        <MarkView key={mark.id} {...mark} />
      ))}
    </MapLibreMap>
  );
}
