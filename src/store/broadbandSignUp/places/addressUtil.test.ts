import { addressUtil, toInstallationAddress } from '@/store/broadbandSignUp/places/addressUtil';

test('a premise stands once, where it stood first and as it came last; those without an id stay apart', () => {
  const list = [{ address_id: '1', unit: 'a' }, { unit: 'b' }, { unit: 'c' }, { address_id: '1', unit: 'd' }];
  expect(addressUtil.removeDuplicate(list).map(({ unit }) => unit)).toEqual(['d', 'b', 'c']);
});

test.each([
  [{ unit: '12', floor: '3', building: 'B' }, 'houseDetails', 'UNIT 12, LEVEL 3\nB'],
  [{ unit: '12' }, 'houseDetails', 'UNIT 12 '],
  [{ floor: '3' }, 'houseDetails', 'LEVEL 3'],
  [{ unit: '-', floor: '-' }, 'houseDetails', ' '],
  [{ street: 'S', postcode: '1', city: 'C', state: 'T' }, 'sectionDetails', 'S\n\n1 C\nT'],
  [{ section: 'S', postcode: '1', city: 'C', state: 'T' }, 'summaryDetails', 'S\n1 C\nT'],
  [{ section: '-', city: 'C', state: 'T' }, 'summaryDetails', 'C\nT'],
] as const)('%j as %s', (address, piece, text) => expect(addressUtil.formatted(address)[piece]).toBe(text));

test.each([
  [{ unit: 'NULL' }, { addressId: '', houseNo: '', propertyTypeVal: 'Landed', addressSource: 'GRN' }],
  [
    { address_id: '7', unit: '5', premise_type: 'HR', source: 'NIS' },
    { addressId: 'G7', houseNo: '5', propertyTypeVal: 'High-Rise', addressSource: 'NIS' },
  ],
])('the premise %j as an installation address', (premise, address) =>
  expect(toInstallationAddress(premise)).toMatchObject(address),
);

test('a search by unit and street gives what matches both, else everything', () => {
  const addresses = [
    { unit: '12', street: 'Kenanga' },
    { unit: '12', street: 'Ros' },
    { unit: '7', street: 'Ros' },
  ];
  expect(addressUtil.handleDataSOLR({ addresses, unit: '12', street: 'Ros' })).toEqual([addresses[1]]);
  expect(addressUtil.handleDataSOLR({ addresses, unit: '88' })).toBe(addresses);
  expect(addressUtil.handleDataSOLR({ addresses })).toBeUndefined();
});
