import type { ServiceAccount } from '@/services/types/accounts';
import type { SimAddressInfo } from '@/services/types/lineServices';
import { type Account, heldBy } from '../accounts/accounts';
import type { AtSite } from '../core/sitePages';
import type { Person } from '../identity/people';
import { deviceUnits, makeDevices } from './devices';
import { makeNumbers } from './numbers';
import { makeMobilePlans } from './plans';
import { makeStock } from './stock';
import { makeTransactions } from './transactions';

/** What one customer may have on contract. */
export const MAX_DEVICES = 2;
/** What one principal line may have in its group. */
export const MAX_MEMBERS = 5;

/** What the mobile system grants a line, and holds against it. */
export interface LineTerms {
  /** The offerings that it may change to. */
  planOffers?: string[];
  hasDeviceOffers?: boolean;
  isEligibleForDevicePlan?: boolean;
  hasSubsidy?: boolean;
  /** A privilege that a change of plan ends. */
  isInClosedUserGroup?: boolean;
  /** For ending the contract of its device early. */
  penaltyCents?: number;
}

const demoTerms = (): Record<string, LineTerms> => ({
  '0123456789': {
    // The last is in no catalogue.
    planOffers: ['PO6059', 'PO6129', 'PO6069', 'PO6199', 'PO6079', 'PO6089', 'PO6159', 'PO6000'],
    hasDeviceOffers: true,
    isEligibleForDevicePlan: true,
  },
  '0126655447': { hasDeviceOffers: true, hasSubsidy: true, isInClosedUserGroup: true, isEligibleForDevicePlan: true },
  '0127788990': { planOffers: ['PO6099', 'PO6129'] },
  '0198877665': { penaltyCents: 250_00 },
});

/** A line of the mobile system with its account. */
export interface OwnLine {
  account: Account;
  service: ServiceAccount;
  terms: LineTerms;
}

interface Setup {
  settings: { lockMs: number };
  accounts: Account[];
  atSite: AtSite;
  newReference: (kind: string) => string;
}

/** What the mobile system sells, and the orders that are under way: of its customers and of those who sign up. */
export function makeMobile({ settings, accounts, atSite, newReference }: Setup) {
  const terms = demoTerms();

  /** The lines for which somebody may order: those of a linked account are not among them. */
  const linesOf = (person: Person): OwnLine[] =>
    heldBy(person, accounts)
      .filter(({ account, link }) => !link && account.customer.system === 'QUASOR')
      .flatMap(({ account }) => account.services.map((service) => ({ account, service })))
      .filter(({ service }) => service.Type === 'GSM')
      .map((line) => ({ ...line, terms: terms[line.service.ServiceID] ?? {} }));

  return {
    plans: makeMobilePlans(atSite),
    devices: makeDevices(atSite),
    stock: makeStock(settings, deviceUnits),
    numbers: makeNumbers(settings, accounts),
    transactions: makeTransactions(newReference),
    subsidy: {
      /** The numbers of the lines that get it. */
      claims: new Set<string>(),
      /** On the day on which it is settled with the government, nobody can leave it. */
      isSettlingToday: () => new Date().getDate() === 1,
    },
    /** The SIM cards that are on their way, by the number of their line. */
    simOrders: new Map<string, { orderId: string; address: SimAddressInfo }>(),
    linesOf,
    /** The caller's own line that a request names, by its number or its subscriber. */
    findLine: (person: Person, name: unknown) =>
      linesOf(person).find(({ service }) => name === service.ServiceID || name === service.SubscriberId),
    devicesHeldBy: (person: Person) => linesOf(person).flatMap(({ service }) => service.SubscribedDeviceAddOn ?? []),
  };
}
