import type { ReactElement } from 'react';

import type { Position } from '@/utils/positions';

/** The middle of what a map shows, and how close it is: see `zooms`. */
export interface MapRegion extends Position {
  zoom: number;
}

export interface MarkShape {
  size: [width: number, height: number];
  /** The point of the picture that stands on the position. */
  anchor: [fromLeft: number, fromTop: number];
}

export interface Mark extends MarkShape {
  id: string;
  position: Position;
  label: string;
  /** Android drags a copy of the picture: one that changes by itself has to say so. */
  draw: (onChange: () => void) => ReactElement;
  isOnTop?: boolean;
  onPress?: () => void;
  /** With it the mark can be dragged. */
  onDrop?: (position: Position) => void;
}

/** What the map of a phone and that of a browser both do. */
export interface MapViewProps {
  /** The map begins there, and glides to each new record. */
  target: MapRegion;
  marks: Mark[];
  /** A pan, a zoom or a glide has ended. */
  onMove: (region: MapRegion) => void;
}

export const GLIDE_MS = 500;
