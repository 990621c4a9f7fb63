import type { Dayjs } from 'dayjs';
import type { SubscribedAddonsResponse } from '@/services/api/campaignApi';
import type { BroadbandUsage } from '@/services/api/internetUsageApi';
import type { ServiceAccount, SystemName } from '@/services/types/accounts';
import type { AutopayFormRequest } from '@/services/types/autopay';
import type { Person } from '../identity/people';

/** Somebody as one billing system knows them. */
export interface Customer {
  system: SystemName;
  number: string;
  name: string;
  idType: string;
  idValue: string;
  /** The id of the demo person; customers who don't use the app have none. */
  person?: string;
}

export interface Address {
  unit: string;
  /** Only of a high-rise building. */
  floor?: string;
  building?: string;
  streetType: string;
  street: string;
  section?: string;
  postcode: string;
  city: string;
  state: string;
}

/** The charges of one month. */
export interface Bill {
  number: string;
  date: Dayjs;
  dueDate: Dayjs;
  cents: number;
  /** What of it was bought, not subscribed. */
  oneOff?: { title: string; cents: number };
  /** The package that began in the middle of its month, and the one before it with its monthly fee. */
  newPackage?: { name: string; previous?: { name: string; cents: number } };
  hasDocument: boolean;
}

export interface Payment {
  receipt: string;
  date: Dayjs;
  cents: number;
  mode: string;
}

/** Something bought between two bills and paid at once. */
export interface Purchase {
  date: Dayjs;
  cents: number;
  discountCents: number;
  product: string;
  line: string;
  lacksReceipt?: boolean;
}

/** The access that an owner gives somebody else. */
export interface Link {
  id: string;
  /** The id of the demo person. */
  person: string;
  personName: string;
  relationship: string;
  /** What that person calls the account. */
  label: string;
}

/** What a fibre account has besides its services. */
export interface Home {
  subscribed: SubscribedAddonsResponse;
  usage?: BroadbandUsage;
}

export interface Autopay {
  /** Through what the card was registered; empty without one. */
  token: string;
  lastRequest?: { type: AutopayFormRequest['requestType']; date: Dayjs };
}

/** A billing account: everything that the operator knows of it. Lists of bills and payments begin with the newest. */
export interface Account {
  customer: Customer;
  number: string;
  /** By which the mobile system knows the account. */
  id: string;
  nickname?: { id: string; text: string };
  isClosed: boolean;
  isWireless: boolean;
  email: string;
  phone: string;
  address: Address;
  paymentMethod: 'Cash' | 'Credit Card';
  autopay: Autopay;
  creditLimitCents: number;
  bills: Bill[];
  payments: Payment[];
  purchases: Purchase[];
  /** A year for which no annual statement was made. */
  yearWithoutStatement?: number;
  unbilledCents: number;
  /** What will be taken off the next bill. */
  rebates: { title: string; cents: number }[];
  services: ServiceAccount[];
  links: Link[];
  home?: Home;
  /** Nobody roams with this account's lines before a deposit is paid. */
  needsRoamingDeposit: boolean;
  /** The reference of a change of plan that is under way. */
  openOrder?: string;
  /** What becomes of the wish to link this account, when that is not a yes. */
  refusesLinks?: 'REJECTED' | 'LIMIT';
}

/** An account as somebody has it: as their own, or through a link. */
export interface Held {
  account: Account;
  link?: Link;
}

export const sumCents = (entries: { cents: number }[]) => entries.reduce((sum, { cents }) => sum + cents, 0);

/** What is still to pay; below zero when too much was paid. */
export const balanceCents = ({ bills, payments }: Pick<Account, 'bills' | 'payments'>) =>
  sumCents(bills) - sumCents(payments);

/** The accounts that somebody may see: their own once they have proved who they are, then those of other owners. */
export function heldBy(person: Person, accounts: Account[]): Held[] {
  const isProved = person.serviceStatus === 'VERIFIED';
  const own = accounts.filter(({ customer }) => isProved && customer.person === person.id);
  const linked = accounts.flatMap((account) =>
    account.links.filter((link) => link.person === person.id).map((link) => ({ account, link })),
  );
  return [...own.map((account) => ({ account })), ...linked];
}

/** The account on somebody's Home: the one they pinned, or their first. */
export function favouriteOf(person: Person, accounts: Account[]): Held | undefined {
  const held = heldBy(person, accounts);
  return held.find(({ account }) => account.number === person.favourite) ?? held[0];
}

// Makes "+", "/" and "=" appear in every number: who puts one into an address without care finds out at once.
const MARK = Buffer.from([0xfb, 0xff, 0xfe]);

/** A number in the form in which it travels. */
export function encryptNumber(number: string): string {
  const bytes = Buffer.concat([MARK, Buffer.from(number)]);
  return (bytes.length % 3 ? bytes : Buffer.concat([bytes, Buffer.from(' ')])).toString('base64');
}

function readNumber(text: string): string {
  const bytes = Buffer.from(text, 'base64');
  return bytes.subarray(0, MARK.length).equals(MARK) ? bytes.subarray(MARK.length).toString().trim() : text;
}

const namesOf = ({ number, id, services }: Account) => [
  number,
  id,
  ...services.flatMap(({ ServiceID, ICCID }) => [ServiceID, ICCID]),
];

/**
 * The account that a request is about. Requests name it by its number, plain or encrypted, its id, a service or a SIM
 * card of it, or only by its customer.
 */
export function findAccount(held: Held[], name: unknown): Held | undefined {
  if (!name) return undefined;
  const text = readNumber(String(name));
  return (
    held.find(({ account }) => namesOf(account).includes(text)) ??
    held.find(({ account }) => account.customer.number === text)
  );
}
