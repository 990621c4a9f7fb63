/*
 * Builders for customers, links, nicknames and billing accounts. A customer from `customer` or
 * `outsider` goes into `account`, where the caller's values replace the defaults; the services
 * come last, so that each line with a `SubscriberId` gets the account's own id, such as
 * B4000400011 for 4000400011. The addresses are constants shared between accounts, so an account's
 * address has to be replaced as a whole and never edited in place.
 */
import dayjs from 'dayjs';

import { AUTOPAY } from '@/config/payments/autopay';
import { signInIdentity } from '@/services/identityClaims';
import type { SystemName } from '@/services/types/accounts';
import type { Person } from '../identity/people';
import type { Account, Address, Customer, Link } from './accounts';

/**
 * Also the address of an account that is given no other.
 */
export const condominium: Address = {
  unit: 'B-11-02',
  floor: '11',
  building: 'Residensi Sastria',
  streetType: 'JALAN',
  street: 'Kenanga',
  section: 'Seksyen 13',
  postcode: '46200',
  city: 'Petaling Jaya',
  state: 'SELANGOR',
};

export const terrace: Address = {
  unit: '27',
  streetType: 'LORONG',
  street: 'Melur 4',
  postcode: '11900',
  city: 'Bayan Lepas',
  state: 'PULAU PINANG',
};

export const shop: Address = {
  unit: 'G-08',
  floor: 'G',
  building: 'Wisma Cempaka',
  streetType: 'JALAN',
  street: 'Pasar',
  postcode: '50100',
  city: 'Kuala Lumpur',
  state: 'WILAYAH PERSEKUTUAN',
};

/**
 * `userType` decides twice: which identity is read from the claims, and whether the name is the
 * nickname (business) or the personal name. `person` ties the customer to whoever signs in, which
 * `outsider` leaves out.
 */
export const customer = (person: Person, system: SystemName, number: string, userType = 'personal'): Customer => {
  const { idType, idValue } = signInIdentity(person.claims, userType);
  const name = userType === 'business' ? person.claims.nickname : person.claims.name;
  return { system, number, name, idType, idValue: idValue ?? '', person: person.id };
};

/** Somebody who has no app of their own, but accounts that others may link. */
export const outsider = (name: string, system: SystemName, number: string): Customer => ({
  system,
  number,
  name,
  idType: 'New NRIC',
  idValue: '580314-07-5522',
});

/**
 * The person is the one who gets access, not the owner: a link made for Aina is stored on Rosnah's
 * account. The name is copied in, so it doesn't follow later changes of the claims.
 */
export const link = (id: string, { id: person, claims }: Person, relationship: string, label: string): Link => ({
  id,
  person,
  personName: claims.name,
  relationship,
  label,
});

/**
 * The id is what a rename request has to send back as `v_id`.
 */
export const nickname = (id: string, text: string) => ({ id, text });

/** An account on autopay, and the last request about that. */
export const paidByCard = ({ type, daysAgo }: { type: 'Registration' | 'Modification'; daysAgo: number }) =>
  ({
    paymentMethod: 'Credit Card',
    autopay: { token: AUTOPAY.VEMU, lastRequest: { type, date: dayjs().subtract(daysAgo, 'day') } },
  }) as const;

/** A billing account: what is not said of it is as usual. */
export const account = (
  owner: Customer,
  number: string,
  more: Pick<Account, 'bills' | 'payments' | 'services'> & Partial<Account>,
): Account => ({
  customer: owner,
  number,
  id: `B${number}`,
  isClosed: false,
  isWireless: false,
  email: `${owner.person ?? 'owner'}@example.com`,
  phone: '0123456789',
  address: condominium,
  paymentMethod: 'Cash',
  autopay: { token: '' },
  creditLimitCents: 1500_00,
  purchases: [],
  rebates: [],
  unbilledCents: 24_90,
  links: [],
  needsRoamingDeposit: false,
  ...more,
  services: more.services.map((line) => (line.SubscriberId ? { ...line, BillingAccountId: `B${number}` } : line)),
});
