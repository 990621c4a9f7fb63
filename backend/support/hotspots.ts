import type { HotspotRow } from '@/services/types/hotspots';
import deployment from '../../settings/local.json';

const { defaultMapPlace } = deployment;

const streets = [
  'Melati',
  'Cempaka',
  'Kenanga',
  'Meranti',
  'Delima',
  'Merpati',
  'Pelangi',
  'Mentari',
  'Sentosa',
  'Bayu',
];

const premises = [
  ['Kopitiam', 'Restaurant'],
  ['Library', 'Public Service'],
  ['Food Court', 'Restaurant'],
  ['Clinic', 'Health'],
  ['Bus Hub', 'Transport'],
  ['Hotel', 'Lodging'],
];

/** Each place lies further out than the last, and turned by the golden angle: so they spread evenly. */
function placeOf(step: number) {
  const distance = 0.0011 * Math.sqrt(step + 0.5);
  const degrees = (middle: number, share: number) => Number((middle + distance * share).toFixed(6));
  return {
    latitude: degrees(defaultMapPlace.latitude, Math.sin(step * 2.4)),
    longitude: degrees(defaultMapPlace.longitude, Math.cos(step * 2.4)),
  };
}

const single = Array.from({ length: 57 }, (_, index) => {
  const street = streets[index % streets.length];
  const [kind, premiseType] = premises[Math.floor(index / streets.length)];
  return {
    siteName: `${street} ${kind}`,
    fullSiteAddress: `${index + 3}, Jalan ${street}, 50050 Kuala Lumpur`,
    premiseType,
    ...placeOf(index + 1),
  };
});

const mall = ['Ground Floor', 'Level 2', 'Roof Garden'].map((floor) => ({
  siteName: `Harmoni Mall ${floor}`,
  fullSiteAddress: `${floor}, Harmoni Mall, 1, Jalan Harmoni, 50050 Kuala Lumpur`,
  premiseType: 'Shopping',
  ...placeOf(0),
}));

/** The public Wi-Fi around the default place. The three access points of the mall stand at one point. */
export const hotspots: HotspotRow[] = [...mall, ...single].map((site, index) => ({
  ...site,
  id: String(7001 + index),
  apName: `AP-KUL-${101 + index}`,
  apStatus: index % 9 === 8 ? 'INACTIVE' : 'ACTIVE',
  region: 'CENTRAL',
}));
