/*
 * Answers the address searches of the sign-up from a fixed set of places: `mapSearches` finds
 * spots by text or position, and `premiseRoutes` lists the homes around a point. Geocoding expects
 * the exact line of text that autocomplete gave. The street in its result is spelt as the premises
 * spell theirs, which lets the premise search match it.
 */
import type { Geocode, MapPlace, PremisesAnswer } from '@/services/types/premises';
import { isPosition } from '@/utils/positions';
import deployment from '../../settings/local.json';
import { ok, refuse } from '../core/answers';
import type { Feeds, Routes } from '../types';
import { lineOf, placeAt, type Spot, spots, streetOf } from './places';

function pointOf(lat: string, lon: string): Geocode | undefined {
  const [latitude, longitude] = [lat, lon].map(Number.parseFloat);
  return isPosition({ latitude, longitude }) ? { lat: latitude, lon: longitude } : undefined;
}

const toMapPlace = (spot: Spot): MapPlace => ({
  formatted_address: lineOf(spot),
  apt: '',
  building: spot.building ?? '',
  street: streetOf(spot),
  street_name: spot.streetName,
  street_type: spot.streetType,
  section: spot.section ?? '',
  postcode: spot.postcode,
  city: spot.city,
  state: spot.state,
  location: spot.location,
});

const search = `${deployment.environments.SIT.smartMapUrl}/search`;

/** The searches of the map service. */
export const mapSearches: Feeds = {
  [`${search}/autocomplete`]: (_operator, { q = '', limit }) => {
    const words = String(q).toLowerCase().match(/\w+/g);
    // Words may come in any order and be parts of words: 'ken jal' finds 'Jalan Kenanga'. A search
    // without words finds nothing.
    const fitting = spots.map(lineOf).filter((line) => words?.every((word) => line.toLowerCase().includes(word)));
    return fitting.slice(0, Number(limit)).map((text) => ({ text }));
  },
  [`${search}/geocode`]: (_operator, { address }) => {
    const spot = spots.find((known) => lineOf(known) === address);
    return { output: spot && toMapPlace(spot) };
  },
  [`${search}/reversegeocode`]: (_operator, { lat, lon }) => {
    const point = pointOf(lat, lon);
    return point ? [toMapPlace(placeAt(point).spot)] : [];
  },
};

export const premiseRoutes: Routes = {
  getAddressFromSolr({ query }) {
    const point = pointOf(query.latitude, query.longitude);
    const premises = point ? placeAt(point).premises : [];
    // No list at all means that the register is silent. An empty list, as for an unreadable point,
    // is a proper answer.
    if (!premises) return refuse(503, 'The register of premises does not answer');
    // With 12 of 60 premises in the street, the first list has those 12 and the second has 50: two
    // of the street and the 48 others.
    const inStreet = premises.filter(({ street }) => street === query.street);
    // The two searches know nothing of each other: what is nearest is in both lists.
    const AddressByCoordinates = premises.filter((premise) => !inStreet.slice(2).includes(premise));
    return ok({ AddressByKeywords: inStreet, AddressByCoordinates } satisfies PremisesAnswer['response']);
  },
};
