import { SiteMap } from '@/components/page/map/SiteMap';
import { URL } from '@/config/backEnd/url';
import { zooms } from '@/config/map';
import type { Position } from '@/utils/positions';

interface Props {
  Latitude: number | string;
  Longitude: number | string;
  onDrop: (position: Position) => void;
}

/** The houses around a pin that the customer drags onto their own. */
export function OstraSmartMap({ Latitude, Longitude, onDrop }: Props) {
  const position = { latitude: Number(Latitude), longitude: Number(Longitude) };
  return (
    <SiteMap
      region={{ ...position, zoom: zooms.house }}
      pin={{
        position,
        onDrop,
        label: 'Installation address',
        picture: URL.drupal.smartMapMarker,
        size: [110, 140],
        anchor: [50, 110],
      }}
    />
  );
}
