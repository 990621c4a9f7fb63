import { isSameIdentity, readClaims, refreshedIdentity, signInIdentity } from '@/services/identityClaims';

const card = { national_id_number: '900101145678' };
const soldier = { national_id_number: 'T1234567', national_id_type: 'MY_TENTERA' };
const passport = { passport_number: 'C01X00T47' };
const company = { organisation_reg_number: '1234567-A', organisation_type: 'BUSINESS' };

test.each([
  ['nothing', {}, ['', null, '']],
  ['a passport', passport, ['Passport', 'C01X00T47', '']],
  ['a passport without a number', { passport_number: null }, ['Passport', null, '']],
  ['the old claim of a card', { national_id: '900101145678', ...passport }, ['New NRIC', '900101-14-5678', '']],
  ['a card, which comes before a passport', { ...card, ...passport }, ['New NRIC', '900101-14-5678', 'New NRIC']],
  ['a card of another kind', { ...card, national_id_type: 'MY_PR' }, ['New NRIC', '900101-14-5678', 'MyPr']],
  ['the army', soldier, ['Military', 'T1234567', 'New NRIC']],
  [
    'an empty card and a passport',
    { national_id: '', national_id_number: null, ...passport },
    ['Passport', 'C01X00T47', ''],
  ],
  ['a registered company', company, ['', null, '']],
])('a personal customer with %s', (_, claims, [idType, idValue, nricType]) => {
  expect(signInIdentity(claims, 'personal')).toEqual({ idType, idValue, nricType });
});

test.each([
  ['nothing but a card', card, '', null],
  ['a registration', company, 'Business Registration Number', '1234567-A'],
  ['a kind but no number', { organisation_type: 'SOCIETY' }, 'Company without BRN', undefined],
])('a business customer with %s', (_, claims, idType, idValue) => {
  expect(signInIdentity(claims, 'business')).toEqual({ idType, idValue, nricType: '' });
});

test.each([
  ['nothing', {}, 'personal', null, null],
  ['a card without its type', card, 'personal', null, null],
  ['a card', { ...card, national_id_type: 'MY_KAD' }, 'personal', 'New NRIC', '900101-14-5678'],
  ['the army', soldier, 'personal', 'Military', 'T1234567'],
  ['a passport, which comes before a card', { ...soldier, ...passport }, 'personal', 'Passport', 'C01X00T47'],
  ['a registration', company, 'business', 'Business Registration Number', '1234567-A'],
])('after a visit to the dashboard: %s', (_, claims, userType, idType, idValue) => {
  expect(refreshedIdentity(claims, userType)).toEqual({ idType, idValue });
});

test('claims are texts or nothing, whatever the provider makes of them', () => {
  const claims = { email: ['aina@example.com'], nickname: {}, picture: null, national_id_number: 900101145678 };
  const read = readClaims({ ...claims, email_verified: true, code: 40009 });
  expect(read).toEqual({
    email: null,
    nickname: null,
    picture: null,
    national_id_number: '900101145678',
    email_verified: true,
    code: 40009,
  });
  expect(signInIdentity(read, 'personal').idValue).toBe('900101-14-5678');
});

test.each([
  ['the same card', 'personal', card, card, true],
  ['a new nickname', 'personal', card, { ...card, nickname: 'Al' }, true],
  ['a passport that outlives the card', 'personal', { ...card, ...passport }, passport, true],
  ['another card', 'personal', card, soldier, false],
  ['a card that is gone', 'personal', card, {}, false],
  ['an error answer', 'personal', card, { code: 401 }, false],
  ['a first card', 'personal', {}, card, false],
  ['never a number', 'personal', null, { nickname: 'Al' }, true],
  ['another card of the owner', 'business', { ...card, ...company }, { ...soldier, ...company }, true],
  ['another registration', 'business', company, { organisation_reg_number: '7654321-B' }, false],
] as const)('%s of a %s customer', (_, userType, stored, fresh, isSame) => {
  expect(isSameIdentity(userType, stored, fresh)).toBe(isSame);
});
