import { SiteMap } from '@/components/page/map/SiteMap';
import { URL } from '@/config/backEnd/url';
import { zooms } from '@/config/map';
import { asText } from '@/utils/text';

/** Coordinates come as numbers or as texts. An empty one is no coordinate, and not the equator. */
const degrees = (value: unknown) => (asText(value).trim() ? Number(value) : Number.NaN);

/** The street map around the technician. Its place stays empty when the position is none. */
export function SmartMap({ Latitude, Longitude }: { Latitude: unknown; Longitude: unknown }) {
  const position = { latitude: degrees(Latitude), longitude: degrees(Longitude) };
  return (
    <SiteMap
      region={{ ...position, zoom: zooms.house }}
      pin={{ position, label: 'Technician', picture: URL.drupal.technicianIcon, size: [150, 150], anchor: [75, 75] }}
    />
  );
}
