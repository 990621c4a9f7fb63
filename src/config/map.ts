import { environment } from '@/config/backEnd/api';
import { settings } from '@/config/settings';
import { type Position, positionOf } from '@/utils/positions';

/** Zooms count as the map service does: at 0 the world is one tile of 256 points. */
export const zooms = { widest: 5, sites: 17, house: 18, closest: 19 } as const;

export const degreesPerPoint = (zoom: number) => 360 / 256 / 2 ** zoom;

/** The streets around a place, close enough for every site to stand alone. */
export const regionAt = (place: Position) => ({ ...positionOf(place), zoom: zooms.sites });

/** What a map shows while it does not know where the customer is. */
export const defaultRegion = regionAt(settings.defaultMapPlace);

/** The tiles of the operator's map service. The map fills in zoom, row and column. */
export const tileAddress = `${environment.smartMapUrl}/map4app/wmts?${[
  'request=GetTile',
  'layer=Malaysia:OrbelOneSmartMap',
  'format=image/png',
  'TILEMATRIXSET=EPSG:3857',
  'TILEMATRIX=EPSG:3857:{z}',
  'TILEROW={y}',
  'TILECOL={x}',
].join('&')}`;
