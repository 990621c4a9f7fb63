import {
  countryCodeToName,
  formatAddressData,
  formatAddressData2,
  formatInstallationAddress,
  getStateCode,
  stateCaseSensitive,
} from '@/utils/addresses';

const city = { Section: 'Taman Melati', Postcode: '53100', City: 'Kuala Lumpur', State: 'SELANGOR' };
const shown = 'Taman Melati, 53100, Kuala Lumpur, SELANGOR';

test.each([
  [
    { UnitLot: '12', FloorNo: '-', BuildingName: 'Vista', StreetType: 'JALAN', StreetName: 'Ampang' },
    `12, Vista, JALAN Ampang, ${shown}`,
    `12, -, Vista, JALAN Ampang, ${shown}`,
  ],
  [{ UnitLot: '12', StreetType: 'NIL', StreetName: 'Ampang' }, `12, Ampang, ${shown}`, `12, Ampang, ${shown}`],
  [{ UnitLot: null, StreetType: 'NIL', StreetName: 'NIL' }, shown, `${shown}, `],
  [{}, shown, `${shown}, `],
])('writes the address %j on one line', (street, toRead, toChange) => {
  expect(formatAddressData({ ...street, ...city })).toBe(toRead);
  expect(formatAddressData2({ ...street, ...city })).toBe(toChange);
});

test.each([
  [
    { UnitLot: 'B-1', FloorNo: '11', BuildingName: 'Vista', StreetType: 'JALAN', StreetName: 'Ampang' },
    'B-1 11 Vista, ',
  ],
  [{ UnitLot: '12', FloorNo: '', StreetType: 'JALAN', StreetName: 'Ampang' }, '12, '],
])('names the place of %j', (street, door) => {
  const place = `${door}JALAN Ampang, Taman Melati, 53100 Kuala Lumpur, SELANGOR`;
  expect(formatInstallationAddress({ ...street, ...city })).toBe(place);
});

test('knows states and countries by the names and codes of other systems, and no others', () => {
  expect([getStateCode('NEGERI SEMBILAN'), getStateCode('N.SEMBILAN'), getStateCode('constructor')]).toEqual([
    1005,
    null,
    null,
  ]);
  expect(['N.SEMBILAN', 'PULAU PINANG', 'Johor'].map(stateCaseSensitive)).toEqual([
    'Negeri Sembilan',
    'Pulau Pinang',
    undefined,
  ]);
  expect(['MY', 'AN', 'HK', 'constructor'].map(countryCodeToName)).toEqual([
    'Malaysia',
    'Netherlands Antilles',
    'HK',
    'constructor',
  ]);
});
