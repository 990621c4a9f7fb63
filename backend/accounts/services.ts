import { sha256 } from '@noble/hashes/sha2.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';
import dayjs from 'dayjs';

import type { SimDetails } from '@/services/types/accountChanges';
import type { Balance, GroupMember, ServiceAccount, SubscribedAddOn } from '@/services/types/accounts';
import { formatDate, patterns } from '@/utils/dates';
import type { Address } from './accounts';

/** After this, a contract has no end. */
const NO_END = '2099-12-31T16:00:00Z';

const monthsFromNow = (months: number) => `${formatDate(dayjs().add(months, 'month'))}T00:00:00Z`;

const installedAt = (address: Address) => ({
  UnitLot: address.unit,
  FloorNo: address.floor,
  BuildingName: address.building,
  StreetType: address.streetType,
  StreetName: address.street,
  Section: address.section,
  Postcode: address.postcode,
  City: address.city,
  State: address.state,
  Country: 'MALAYSIA',
  addressId: `AD${address.postcode}${address.unit.replace(/\W/g, '')}`,
});

/** A fixed-line service. `products` are its parts with the name or number of each, the Internet first. */
export const fixedLine = (
  plan: string,
  address: Address,
  products: Record<string, string>,
  more: Partial<ServiceAccount> = {},
): ServiceAccount => ({
  ServiceID: Object.values(products)[0] ?? '',
  Status: 'Active',
  ProdPromName: plan,
  ProductName: plan,
  ProductType: 'Residential',
  StartDate: monthsFromNow(-14),
  ContractStartDate: monthsFromNow(-13),
  ContractEndDate: monthsFromNow(10),
  Products: Object.entries(products).map(([ProductName, SerialNumber]) => ({ ProductName, SerialNumber })),
  ...installedAt(address),
  ...more,
});

/** What makes a line of the mobile system a broadband service, which has no SIM card. */
export const broadband: Partial<ServiceAccount> = {
  ProdPromName: 'wirelessBBbasic\nUnlimited',
  Type: 'Broadband',
  NetworkType: 'Broadband',
  ICCID: undefined,
  IMSI: undefined,
  SubscribedAddOns: [],
};

/** The mobile plans are numbered by their fees. */
export const offeringIdOf = (plan: string) => `PO6${plan.replace(/.* /, '').padStart(3, '0')}`;

const subscriberOf = (line: string) => `SUB${line}`;

/** A line of the mobile system. `quotas` are the parts of its plan with what each includes. */
export const mobileLine = (
  line: string,
  plan: string,
  quotas: Record<string, string>,
  more: Partial<ServiceAccount> = {},
): ServiceAccount => ({
  ServiceID: line,
  Status: 'Active',
  Type: 'GSM',
  NetworkType: 'GSM',
  ProductName: plan,
  PrimaryOfferingName: plan,
  ProdPromName: `${plan}\n${Object.values(quotas)[0]}`,
  ProdCode: offeringIdOf(plan),
  IsDeviceWaived: false,
  SubscriberId: subscriberOf(line),
  ICCID: `89600${line}`,
  IMSI: `50200${line}`,
  StartDate: monthsFromNow(-8),
  ContractEndDate: NO_END,
  Products: Object.entries(quotas).map(([ProductName, SerialNumber]) => ({ ProductName, SerialNumber })),
  SubscribedAddOns: valueAdded(),
  SubscribedDeviceAddOn: [],
  AddOnBalanceList: [],
  GroupAddOnBalanceList: [],
  ...more,
});

export const ROAMING = '30000784';

const roaming = (): SubscribedAddOn => ({
  Name: 'International Roaming',
  Code: ROAMING,
  IsActivated: 'disabled',
  Description: 'Use your line abroad',
  Price: 'Charged by use',
});

/** What a line may switch on and off, and one thing that it can't. */
const valueAdded = (): SubscribedAddOn[] => [
  {
    Name: 'Call Waiting',
    Code: '30000802',
    IsActivated: 'enabled',
    Description: 'Hear of a second call',
    Price: 'Free',
  },
  {
    Name: 'International Direct Dial',
    Code: '30000804',
    IsActivated: 'disabled',
    Description: 'Call abroad',
    Price: 'Charged by use',
  },
  roaming(),
  { Name: 'Caller Identification', Code: '30000801', IsActivated: null, Description: 'See who calls', Price: 'Free' },
];

export const member = (line: string, ProductName = 'zelvo Mobile 39'): GroupMember => ({
  MemberServiceID: line,
  ProductName,
  MemberSubscriberId: subscriberOf(line),
  SubscribedAddOns: [roaming()],
});

/** What is left of an allowance. */
export const balance = (
  Type: string,
  Name: string,
  UsedPercent: number,
  LeftBal: string,
  AcctResCode = '',
): Balance => ({
  Type,
  Value: [{ Name, UsedPercent, LeftBal, AcctResCode, ExpDate: dayjs().endOf('month').format(patterns.date) }],
});

/** An add-on of a line, or of another line of its group, by the subscriber that the line belongs to. */
export const findAddOn = (services: ServiceAccount[], subscriber: unknown, code: unknown) =>
  services
    .flatMap(({ SubscriberId, SubscribedAddOns, GroupMembers = [] }) => [
      { id: SubscriberId, addOns: SubscribedAddOns ?? [] },
      ...GroupMembers.map((line) => ({ id: line.MemberSubscriberId, addOns: line.SubscribedAddOns })),
    ])
    .find(({ id }) => id && id === subscriber)
    ?.addOns.find(({ Code }) => Code === code);

/** The secrets of a SIM card: the same at every start, and nothing that its number shows. */
export function simOf(card: string): SimDetails {
  const digits = Array.from(sha256(utf8ToBytes(card)), (byte) => byte % 10).join('');
  return { pin1: digits.slice(0, 4), puk1: digits.slice(4, 12) };
}
