import { countryNames } from '@/config/countries';
import { stateCodes, states } from '@/config/states';
import { transformString } from '@/utils/formatters';

type Part = string | null | undefined;

/** The address of a service. Some of its parts read "NIL" or "-" where it has none. */
export interface ServiceAddress {
  UnitLot?: Part;
  FloorNo?: Part;
  BuildingName?: Part;
  StreetType?: Part;
  StreetName?: Part;
  Section?: Part;
  Postcode?: Part;
  City?: Part;
  State?: Part;
}

/** Where a new line is to be installed, as an order holds it. */
export interface SavedInstallationAddress {
  AddressId?: Part;
  Unit?: Part;
  Floor?: Part;
  Building?: Part;
  StreetType?: Part;
  StreetName?: Part;
  Street?: Part;
  Section?: Part;
  PostCode?: string;
  City?: string;
  State?: string;
  Country?: string;
  Area?: Part;
  AddressSource?: string;
  Platform?: Part;
  PremiseType?: Part;
}

/** An address as a customer types it. */
export type Address = Record<
  | 'buildingName'
  | 'propertyType'
  | 'houseNo'
  | 'floor'
  | 'section'
  | 'street'
  | 'streetType'
  | 'postcode'
  | 'city'
  | 'state',
  string
>;

/** The kind of building that has floors and sections. */
export const HIGH_RISE = 'High-Rise';
export const LANDED = 'Landed';

/** A part of an address with what follows it, or nothing when the address has no such part. */
export const followed = (part: Part, end: string, none?: 'NIL' | '-') => (part && part !== none ? part + end : '');

/** An address on one line, to be read. */
export const formatAddressData = (address: ServiceAddress): string =>
  followed(address.UnitLot, ', ') +
  followed(address.FloorNo, ', ', '-') +
  followed(address.BuildingName, ', ', '-') +
  followed(address.StreetType, ' ', 'NIL') +
  followed(address.StreetName, ', ', 'NIL') +
  [address.Section, address.Postcode, address.City, address.State].join(', ');

/** An address on one line, to be changed in a text field. */
export function formatAddressData2(address: ServiceAddress): string {
  const { UnitLot, FloorNo, BuildingName, StreetType, StreetName, Section, Postcode, City, State } = address;
  const street = followed(StreetName, '', 'NIL') && followed(StreetType, ' ', 'NIL') + StreetName;
  const parts = [UnitLot, FloorNo, BuildingName, street, Section, Postcode, City, State].filter(Boolean);
  // The fourth part has its comma even when it is the last.
  return parts.map((part, index) => (index < parts.length - 1 || index === 3 ? `${part}, ` : part)).join('');
}

const codes = new Map<string, number>(Object.entries(stateCodes));

/** Where a service is installed, on one line. */
export const formatInstallationAddress = (address: ServiceAddress): string =>
  [
    [address.UnitLot, address.FloorNo, address.BuildingName],
    [address.StreetType, address.StreetName],
    [address.Section],
    [address.Postcode, address.City],
    [address.State],
  ]
    .map((parts) => parts.filter(Boolean).join(' '))
    .filter(Boolean)
    .join(', ');

/** The number by which billing knows a state in capitals, or null. */
export const getStateCode = (state: string): number | null => codes.get(state) ?? null;

const inFull = (state: string) => (state === 'N.SEMBILAN' ? 'NEGERI SEMBILAN' : state);

const writtenStates = new Map(states.map(inFull).map((state) => [state, transformString(state)]));

/** A state in capitals as it is written in a sentence. Nothing for any other text. */
export const stateCaseSensitive = (state: string): string | undefined => writtenStates.get(inFull(state));

const countries = new Map(Object.entries(countryNames));

/** The name of a country by its two letters, or the letters when they name none. */
export const countryCodeToName = (code: Part): Part => countries.get(code ?? '') ?? code;
