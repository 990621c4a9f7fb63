import type { CoverageAddress, Geocode } from '@/services/types/premises';
import deployment from '../../settings/local.json';
import type { Address } from '../accounts/accounts';
import { condominium, terrace } from '../accounts/newAccount';

type Town = Pick<Address, 'section' | 'postcode' | 'city' | 'state'>;

/** What the map knows by name. */
export interface Spot extends Town {
  streetType: string;
  streetName: string;
  building?: string;
  location: Geocode;
}

export const streetOf = ({ streetType, streetName }: Spot) =>
  `${streetType[0]}${streetType.slice(1).toLowerCase()} ${streetName}`;

export const lineOf = (spot: Spot) =>
  [spot.building, streetOf(spot), spot.section, `${spot.postcode} ${spot.city}`, spot.state].filter(Boolean).join(', ');

/** The spots of a neighbourhood, the first in its middle and the others a short drag of the pin away. */
const spotsOf = (
  { section, postcode, city, state }: Town,
  [lat, lon]: [number, number],
  names: [streetType: string, streetName: string, building?: string][],
): Spot[] =>
  names.map(([streetType, streetName, building], index) => {
    const away = index === 0 ? 0 : 0.0006;
    const location = { lat: lat + away * Math.sin(index * 2), lon: lon + away * Math.cos(index * 2) };
    return { section, postcode, city, state, streetType, streetName, building, location };
  });

const { latitude, longitude } = deployment.defaultMapPlace;

const town = spotsOf(
  condominium,
  [latitude, longitude],
  [
    [condominium.streetType, condominium.street, condominium.building],
    ['JALAN', 'Kenanga', 'Menara Seroja'],
    ['PERSIARAN', 'Dahlia', 'Pangsapuri Dahlia'],
    ['LORONG', 'Cempaka 2'],
  ],
);
const suburb = spotsOf(
  terrace,
  [5.2945, 100.2593],
  [
    [terrace.streetType, terrace.street],
    ['LORONG', 'Melur 5'],
  ],
);
const village = spotsOf(
  { postcode: '27200', city: 'Kuala Lipis', state: 'PAHANG' },
  [4.1842, 102.0468],
  [['JALAN', 'Ulu Jelai']],
);
const island = spotsOf(
  { postcode: '32300', city: 'Pulau Pangkor', state: 'PERAK' },
  [4.2275, 100.5577],
  [['JALAN', 'Teluk Nipah']],
);

/** So many premises at a spot, with ids that count up from the first. Four share a floor of a building. */
const premisesAt = (spot: Spot, count: number, firstId: number, block?: string): CoverageAddress[] =>
  Array.from({ length: count }, (_, index) => {
    const floor = String(9 + Math.floor(index / 4));
    const door = block
      ? { unit: `${block}-${floor}-0${(index % 4) + 1}`, floor, block, building: spot.building, premise_type: 'HR' }
      : { unit: String(2 * index + 1), premise_type: 'LD' };
    const { section, postcode, city, state } = spot;
    const where = { street: streetOf(spot), street_type: spot.streetType, section, postcode, city, state };
    return { address_id: String(firstId + index), ...door, ...where, area: lineOf(spot), source: 'NIS', score: 1 };
  });

/** Records as the operator's oldest registers hold them. */
const oddOnes: CoverageAddress[] = [
  { unit: 'A-1', floor: '-' },
  { unit: '-', floor: '3' },
  { unit: 'NULL', source: undefined, street_type: undefined },
  { unit: '40', address_id: undefined },
  { unit: '42', address_id: undefined },
];

interface Place {
  spots: Spot[];
  /** Nothing where the register does not answer. */
  premises?: CoverageAddress[];
}

const places: Place[] = [
  {
    spots: town,
    premises: [
      ...premisesAt(town[0], 24, 7100, 'B'),
      ...premisesAt(town[1], 12, 7200, 'S'),
      ...premisesAt(town[2], 12, 7300, 'D'),
      ...premisesAt(town[3], 12, 7400).map((premise, index) => ({ ...premise, ...oddOnes[index - 7] })),
    ],
  },
  { spots: suburb, premises: [...premisesAt(suburb[0], 14, 8100), ...premisesAt(suburb[1], 12, 8200)] },
  { spots: village, premises: [] },
  { spots: island },
];

export const spots = places.flatMap((place) => place.spots);

const NEAR_DEGREES = 0.05;

/** What lies at a position. All that is near nothing else belongs to the town, so that a developer is always covered. */
export function placeAt({ lat, lon }: Geocode): Place & { spot: Spot } {
  const distance = ({ location }: Spot) => Math.hypot(location.lat - lat, location.lon - lon);
  const place = places.find(({ spots }) => distance(spots[0]) < NEAR_DEGREES) ?? places[0];
  const [spot] = [...place.spots].sort((one, other) => distance(one) - distance(other));
  return { ...place, spot };
}
