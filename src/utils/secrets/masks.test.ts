import { customMask, sensitiveData, toMask } from '@/utils/secrets/masks';

test.each([
  ['0123456789', 'phoneNumber', '01234••••9'],
  ['012345', 'phoneNumber', '012345'],
  ['60123456789', 'phoneNumber', '60123456789'],
  ['abcdef@example.com', 'email', 'ab**ef@example.com'],
  ['abcd@example.com', 'email', 'abcd@example.com'],
  ['a@b@example.com', 'email', 'a@b@example.com'],
  ['12A', 'unit', '•••'],
  ['900101-14-5678', 'nric', '90•••••••-5678'],
  ['C01X00T47', 'not_nric', 'C01X0••••'],
  ['C01X0', 'not_nric', 'C01X0'],
  [null, 'nric', ''],
] as const)('shows %p as %s: %s', (value, kind, shown) => expect(sensitiveData(value, kind)).toBe(shown));

const city = { Section: 'Taman Melati', Postcode: '53100', City: 'Kuala Lumpur', State: 'WILAYAH PERSEKUTUAN' };
const rest = 'Taman Melati\n53100 Kuala Lumpur\nWILAYAH PERSEKUTUAN';

test.each([
  [
    { UnitLot: '12', FloorNo: '3', BuildingName: 'Vista', StreetType: 'JALAN', StreetName: 'Ampang' },
    `•• • •••••\nJALAN Ampang \n${rest}`,
  ],
  [{ UnitLot: '12', StreetType: 'NIL', StreetName: 'NIL' }, `•• \n${rest}`],
  [{ UnitLot: '12', StreetType: null, StreetName: null }, `•• \n${rest}`],
  [{ StreetType: 'JALAN', StreetName: 'Pasar', Section: '', City: '' }, 'JALAN Pasar \n53100 \nWILAYAH PERSEKUTUAN'],
])('hides the door of an address and shows its street: %j', (door, shown) =>
  expect(sensitiveData({ ...city, ...door }, 'address')).toBe(shown),
);

test('keeps the ends of a text around a mask', () => {
  expect(customMask('end', 'a-b-c', '-')).toBe('****** c');
  expect(customMask('start', 'a-b-c', '-')).toBe('a ******');
  expect(customMask('start_end', 'abc', '-')).toBe('abc ****** abc');
  expect(toMask(null, '900101-14-5678')).toBe('****** ** 5678');
});
