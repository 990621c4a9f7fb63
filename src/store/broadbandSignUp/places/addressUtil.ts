import Fuse from 'fuse.js';

import type { CoverageAddress, InstallationAddress } from '@/services/types/premises';
import { HIGH_RISE, LANDED } from '@/utils/addresses';

/** Indexes that forgive a slip of the finger. They give the best match first. */
export const Search = {
  unit: (list: CoverageAddress[]) => new Fuse(list, { keys: ['unit'], includeScore: true }),
  addresses: (list: CoverageAddress[]) => new Fuse(list, { keys: ['unit', 'building', 'street'] }),
};

export const toInstallationAddress = (premise: CoverageAddress, streetType?: string): InstallationAddress => ({
  addressId: premise.address_id ? `G${premise.address_id}` : '',
  area: premise.area || '',
  block: premise.block || '',
  building: premise.building || '',
  floor: premise.floor || '',
  section: premise.section || '',
  houseNo: premise.unit && premise.unit !== 'NULL' ? premise.unit : '',
  street: premise.street,
  streetType: streetType || 'JALAN',
  city: premise.city,
  state: premise.state,
  postcode: premise.postcode,
  propertyTypeVal: premise.premise_type === 'HR' ? HIGH_RISE : LANDED,
  addressSource: premise.source || 'GRN',
});

/** The last premise of each id, where the first stood. Those without an id are not the same one. */
const removeDuplicate = (list: CoverageAddress[]): CoverageAddress[] => [
  ...new Map(list.map((premise, index) => [premise.address_id || index, premise])).values(),
];

const given = (part?: string) => (part && part !== '-' ? part : '');

/** An address in three pieces of a few lines each. */
function formatted(address: CoverageAddress) {
  const [unit, floor, building] = [address.unit, address.floor, address.building].map(given);
  const [street, section, postcode, city, state] = (['street', 'section', 'postcode', 'city', 'state'] as const).map(
    (name) => address[name] ?? '',
  );
  const door = [unit && `UNIT ${unit}`, floor && 'LEVEL'].filter(Boolean).join(', ');
  const town = postcode + (given(postcode) && given(city) && ' ') + city;
  return {
    houseDetails: `${door} ${floor}${building && `\n${building}`}`,
    sectionDetails: `${street}\n${section}\n${postcode} ${city}\n${state}`,
    summaryDetails: `${given(section) && `${section}\n`}${town}\n${state}`,
  };
}

type TextField = Exclude<keyof CoverageAddress, 'score'>;

const distinct = (list: CoverageAddress[], field: TextField) => [...new Set(list.map((premise) => premise[field]))];

/** The values that a field has, in the order of their first appearance. */
const categories = (list: CoverageAddress[], field: TextField) =>
  distinct(list, field).filter((value) => typeof value === 'string');

const groupBy = (list: CoverageAddress[], field: TextField) =>
  distinct(list, field)
    .map((value) => value ?? 'Not Available')
    .map((value, key) => ({ label: value, value, key }));

const withoutSigns = (part?: string) => (!part || /[!@#$%^&*()_+\-=[\]{};':"\\|,.<>/?]/.test(part) ? '' : part);

const clean = (list: CoverageAddress[]): CoverageAddress[] =>
  list.map((premise) => ({
    ...premise,
    unit: given(premise.unit),
    floor: withoutSigns(premise.floor),
    street: withoutSigns(premise.street),
    building: withoutSigns(premise.building),
    section: premise.section ?? '',
    score: premise.score ?? 0,
  }));

type Wanted = Pick<CoverageAddress, 'unit' | 'street' | 'building'> & { addresses: CoverageAddress[] };

/** The premises that match unit and street; all of them when none does, and nothing when nothing is asked. */
function handleDataSOLR({ addresses, unit, street, building }: Wanted): CoverageAddress[] | undefined {
  if (unit === '-999' || building) return addresses;
  const $and = Object.entries({ unit, street })
    .filter(([, text]) => text)
    .map(([key, text = '']) => ({ [key]: text }));
  if ($and.length === 0) return undefined;
  const found = Search.addresses(addresses).search({ $and });
  return found.length > 0 ? found.map(({ item }) => item) : addresses;
}

export const addressUtil = { removeDuplicate, formatted, categories, groupBy, clean, handleDataSOLR };
