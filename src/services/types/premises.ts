import type { Answer } from '@/services/answers';

type Part = string | null;

export interface Geocode {
  lat: number;
  lon: number;
}

/** An address of the map service. One that was found by its coordinates has no postcode, section, unit or street type. */
export interface SmartMapAddress {
  formatted_address?: string;
  apt?: string;
  building?: string;
  street?: string;
  street_name?: string;
  street_type?: string;
  section?: string;
  postcode?: string;
  city?: string;
  state?: string;
  latitude?: number;
  longitude?: number;
}

/** The same as the map service gives it. */
export type MapPlace = Omit<SmartMapAddress, 'latitude' | 'longitude'> & { location: Geocode };

/** The same as an order holds it. */
export interface SavedMapAddress {
  FormattedAddress?: string;
  Apt?: Part;
  City?: string;
  PostCode?: string;
  Section?: Part;
  Building?: Part;
  Street?: string;
  StreetName?: string;
  StreetType?: Part;
  State?: string;
  Location?: { Lat?: number; Lon?: number };
}

/** A premise that fibre reaches. */
export interface CoverageAddress {
  address_id?: string;
  /** "-" and "NULL" stand for none. */
  unit?: string;
  /** "-" stands for none. */
  floor?: string;
  block?: string;
  building?: string;
  street?: string;
  street_type?: string;
  section?: string;
  /** What follows the unit in a list of premises. */
  area?: string;
  postcode?: string;
  city?: string;
  state?: string;
  /** "HR" for a high-rise. */
  premise_type?: string;
  source?: string;
  score?: number;
}

/** A premise may be in both lists. */
export type PremisesAnswer = Answer<Record<'AddressByKeywords' | 'AddressByCoordinates', CoverageAddress[]>>;

/** Where the line is to be installed: a premise, or what the customer typed. */
export interface InstallationAddress {
  addressId?: string;
  area?: string;
  block?: string;
  building?: string;
  floor?: string;
  section?: string;
  houseNo?: string;
  street?: string;
  streetName?: string;
  streetType?: string;
  city?: string;
  state?: string;
  postcode?: string;
  propertyTypeVal?: string;
  /** "UserInput" when it was typed. */
  addressSource?: string;
}

export type PremisesQuery = Pick<SmartMapAddress, 'street' | 'city' | 'state' | 'latitude' | 'longitude'>;
