import dayjs from 'dayjs';

import type { IdentityUserInfo } from '@/services/identityClaims';

/** Somebody to sign in as. */
export interface Person {
  id: string;
  /** What makes this person worth signing in as; shown on the sign-in page. */
  about: string;
  /** What the identity provider says of them. */
  claims: IdentityUserInfo & { name: string; nickname: string } & {
    [Claim in 'email' | 'phone' | 'phone_number']?: string;
  };
  /** What the back end knows of their identity. */
  serviceStatus: 'SA_NEED_INPUT' | 'VERIFIED' | 'NO';
  /** Details of their services, any of which proves that these are theirs. */
  serviceDetails: string[];
  quickLinks: { title: string }[];
  /** The number of the account that they pinned on Home. */
  favourite?: string;
}

const quickLinks = () =>
  [
    ...['Pay Bills', 'Notifications', 'Fixora', 'Pay For Anyone', 'Link Account'],
    ...['Internet Usage', 'Wi-Fi Locator', 'Zelvo TV', 'Chat With Us', 'Submit Feedback'],
  ].map((title) => ({ title }));

const person = (
  id: string,
  about: string,
  serviceStatus: Person['serviceStatus'],
  claims: Person['claims'],
  serviceDetails: string[] = [],
): Person => ({
  id,
  about,
  serviceStatus,
  serviceDetails,
  quickLinks: quickLinks(),
  claims: {
    sub: id,
    email: `${id}@example.com`,
    email_verified: true,
    phone: '0123456789',
    phone_number: '0123456789',
    ...claims,
  },
});

/** The demo customers, the same at each start. */
export const makePeople = (): Person[] => [
  person(
    'aina',
    'a personal customer with everything: ten accounts, bills, services and messages (link 1000100012)',
    'VERIFIED',
    {
      name: 'Aina binti Rahman',
      nickname: 'Aina',
      national_id_number: '900101145678',
      national_id_type: 'MY_KAD',
    },
  ),
  person('maju', 'a business with two accounts', 'VERIFIED', {
    name: 'Farid Osman',
    nickname: 'Kedai Maju',
    national_id_number: '780512085431',
    national_id_type: 'MY_KAD',
    organisation_reg_number: '1234567-A',
    organisation_type: 'BUSINESS',
  }),
  person('marco', 'a visitor with a passport, no services of his own and one linked account', 'NO', {
    name: 'Marco Keller',
    nickname: 'Marco',
    passport_number: 'C01X00T47',
  }),
  person(
    'hafiz',
    'a police officer who still has to validate his services (try 1234567890)',
    'SA_NEED_INPUT',
    { name: 'Hafiz Tan', nickname: 'Hafiz', national_id_number: 'T1234567', national_id_type: 'MY_POLIS' },
    ['1234567890', 'hafiz@zelvo', '01110000000'],
  ),
  person('nora', 'no identity number yet', 'NO', { name: 'Nora Lim', nickname: 'Nora' }),
  person('ravi', 'a validated customer whose last account was closed, with an old phone number', 'VERIFIED', {
    name: 'Ravi Kumar',
    nickname: 'Ravi',
    phone_number_timestamp: dayjs().subtract(7, 'month').toISOString(),
    national_id_number: '850630105577',
    national_id_type: 'MY_KAD',
  }),
];
