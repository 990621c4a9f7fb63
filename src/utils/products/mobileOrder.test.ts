import {
  birthDateOf,
  profileOnFile,
  toDeliveryAddress,
  toPersonalDetails,
  unknownProfile,
  withFormIdType,
} from '@/utils/products/mobileOrder';

beforeAll(() => void jest.useFakeTimers({ now: new Date(2026, 5, 1) }));
afterAll(() => void jest.useRealTimers());

test.each([
  ['260105145678', '2026-01-05'],
  ['270105145678', '1927-01-05'],
  ['350105145678', '1935-01-05'],
  ['900230145678', undefined],
  ['A1234567', undefined],
  [null, undefined],
])('the holder of the ID %s was born on %s', (id, day) => {
  expect(birthDateOf(id)?.format('YYYY-MM-DD')).toBe(day);
});

test.each([
  ['New NRIC', '900105145678', { idType: 'NRIC', gender: 'Female', dob: '05 January 1990', country: 'Malaysia' }],
  ['New NRIC', '051231145671', { idType: 'NRIC', gender: 'Male', dob: '31 December 2005' }],
  ['Passport', 'YA1234568', { idType: 'Passport', gender: '', dob: '02 Mar 1980', country: 'Italy' }],
  ['BRN', '1234-X', { idType: 'Company BRN', country: 'Malaysia' }],
  ['Police', '1234', { idType: 'Other', country: 'Malaysia' }],
])('an ID of the type %s (%s) fills the form', (idType, idValue, filled) => {
  const profile = { ...unknownProfile, idType, idValue, country: 'Italy', dob: '02 Mar 1980' };
  expect(withFormIdType(profile)).toMatchObject(filled);
});

test.each([
  ['1990-01-05', 'en-my', '05 Jan 1990', 'English'],
  ['1990-1-5', '', '', ''],
  [undefined, undefined, '', 'Bahasa Melayu'],
])('on file are the day %s and the language %s', (OrbelDateOfBirth, OrbelPreferredLanguage, dob, language) => {
  expect(profileOnFile({ OrbelDateOfBirth, OrbelPreferredLanguage })).toEqual({ country: '', dob, language });
});

test.each([
  ['05 Jan 1990', '1990-01-05'],
  ['05 January 1990', '1990-01-05'],
  ['', ''],
])('the birthday "%s" is sent as "%s"', (dob, sent) => {
  expect(toPersonalDetails({ ...unknownProfile, dob }).DateOfBirth).toBe(sent);
});

test.each([
  ['WILAYAH PERSEKUTUAN', 'KUALA LUMPUR'],
  ['WILAYAH PERSEKUTUAN LABUAN', 'LABUAN'],
  ['SELANGOR', 'SELANGOR'],
])('a parcel for %s goes to %s', (billState, sent) => {
  expect(toDeliveryAddress({ billState }, '0123456789').DeliveryState).toBe(sent);
});
