/*
 * Builds the demo accounts of one person, relative to today, so that due dates, purchases and
 * contracts keep their distance from the current day. Each call of `account` gets a customer, a
 * number and an object with what is particular to that account; `monthly` and `paidByCard` are
 * spread into that object to supply their share of it. Services come from `fixedLine` and
 * `mobileLine`, and `atSite` makes the picture addresses fit the site that serves them. The second
 * person is needed for just one thing, the link through which he sees the first account.
 */
import dayjs from 'dayjs';

import { formatDate } from '@/utils/dates';
import { monthly } from '../bills/bills';
import { pictureOf } from '../core/pictures/pictures';
import type { AtSite } from '../core/sitePages';
import type { Person } from '../identity/people';
import type { Account } from './accounts';
import { fullHome } from './homes';
import { account, condominium, customer, link, nickname, paidByCard, terrace } from './newAccount';
import { balance, broadband, fixedLine, member, mobileLine } from './services';

/** Ten accounts over all billing systems, two of them linked from another owner, in every state that there is. */
export function accountsOfAina(aina: Person, marco: Person, atSite: AtSite): Account[] {
  // Made once and used for two accounts each, because `toCustomers` groups accounts by the
  // customer object itself. Under this one stand 1000100002, which is open, and 1000100003, which
  // is closed; together they yield one customer with a single visible account and `HasFinal` 'Y'.
  // With a separate object for each account, the same customer number would be listed twice, and
  // the closed account would no longer mark the customer of the open one. The other customers have
  // one account each here and are made in place. An account added later for one of them needs its
  // customer pulled out in the same way.
  const secondHome = customer(aina, 'KELVA', '201000452');
  const mobile = customer(aina, 'ZAZIDU', '204000118');
  // The order counts: `heldBy` keeps it, so the first account is the favourite until another is
  // pinned, and tests expect the two mobile customers last. Amounts are in cents, the underscore
  // marking the decimals, and tests rely on them: for the first account 199_00 and 836_50 make a
  // newest bill of 1,035.50, and with two bills unpaid another 199.00 makes 1,234.50. In each
  // object a later entry replaces an earlier one of the same name, so what is written after a
  // spread wins over what the spread brought, and moving a spread down can undo it.
  return [
    account(customer(aina, 'KELVA', '201000377'), '1000100001', {
      nickname: nickname('N1', 'My House'),
      ...monthly('1000100001', {
        cents: [199_00, 199_00, 199_00, 199_00, 214_00, 199_00, 199_00],
        oneOff: { title: 'Smart TV 43', cents: 836_50 },
        newPackage: { name: 'zelvo Home 300Mbps', previous: { name: 'zelvo Home 100Mbps', cents: 129_00 } },
        dueInDays: 8,
        unpaid: 2,
        isDocumentPending: true,
      }),
      services: [
        fixedLine('zelvo Home 300Mbps', condominium, {
          Internet: 'aina.rahman@zelvo',
          Voice: '0377280014',
          'zelvo TV': 'aina.rahman@iptv',
        }),
      ],
      links: [
        link('L1', marco, 'Tenant', 'Flat in Petaling Jaya'),
        { id: 'L2', person: 'farah', personName: 'Farah binti Rahman', relationship: 'Sibling', label: "Aina's" },
      ],
      home: fullHome(atSite),
    }),
    account(secondHome, '1000100002', {
      ...monthly('1000100002', { cents: [129_00, 129_00, 129_00], dueInDays: 4, unpaid: 0 }),
      address: terrace,
      unbilledCents: 0,
      services: [fixedLine('zelvo Home 100Mbps', terrace, { Internet: 'aina.penang@zelvo' }, { Status: 'Suspended' })],
      openOrder: 'CP000017',
      ...paidByCard({ type: 'Modification', daysAgo: 60 }),
      yearWithoutStatement: dayjs().year() - 2,
    }),
    account(secondHome, '1000100003', {
      nickname: nickname('N2', 'Old flat'),
      ...monthly('1000100003', { cents: [89_00, 89_00], dueInDays: -200, unpaid: 0 }),
      isClosed: true,
      unbilledCents: 0,
      services: [],
    }),
    account(customer(aina, 'DORVAN', '202000091'), '2000200001', {
      nickname: nickname('N3', 'Parents'),
      ...paidByCard({ type: 'Registration', daysAgo: 10 }),
      ...monthly('2000200001', {
        cents: [45_00, 47_20, 45_00],
        newPackage: { name: 'Lumora' },
        dueInDays: 6,
        unpaid: 0,
        extraCents: 12_50,
      }),
      address: terrace,
      services: [fixedLine('Lumora', terrace, { Voice: '046441208' })],
    }),
    account(mobile, '3000300001', {
      nickname: nickname('N4', 'Wireless'),
      ...monthly('3000300001', { cents: [79_00, 79_00, 79_00, 79_00], dueInDays: 12 }),
      isWireless: true,
      services: [fixedLine('zelvo Air 79', condominium, { Internet: '0154600021' })],
    }),
    account(mobile, '3000300002', {
      nickname: nickname('N5', 'Old mobile'),
      // Past due, and the next bill is being made.
      ...monthly('3000300002', { cents: [58_30, 61_10, 58_30], dueInDays: -11 }),
      services: [fixedLine('Postpaid 58', condominium, { Voice: '0134410772' })],
    }),
    account(customer(aina, 'QUASOR', '205000640'), '4000400001', {
      nickname: nickname('N6', 'Aina mobile'),
      ...monthly('4000400001', { cents: [138_00, 138_00, 152_60, 138_00, 138_00, 138_00], dueInDays: 15 }),
      ...paidByCard({ type: 'Registration', daysAgo: 200 }),
      purchases: [
        {
          date: dayjs().subtract(9, 'day'),
          cents: 10_00,
          discountCents: 2_00,
          product: '10GB Add-On',
          line: '0123456789',
        },
        {
          date: dayjs().subtract(50, 'day'),
          cents: 38_00,
          discountCents: 0,
          product: 'Roaming Day Pass',
          line: '0123456701',
          lacksReceipt: true,
        },
      ],
      services: [
        mobileLine(
          '0123456789',
          'zelvo Mobile 99',
          { 'Data Plan': '60GB', Voice: 'Unlimited', SMS: '100 SMS', 'Hotspot Quota': '10GB' },
          {
            GroupId: 'G4000400001',
            GroupOfferingId: 'GO99',
            GroupMembers: [member('0123456701'), member('0123456702')],
            AddOnBalanceList: [
              balance('Data Plan', '60GB Data', 40, '36.0 GB'),
              balance('SMS', '100 SMS', 12, '88 SMS', '30040300'),
            ],
            GroupAddOnBalanceList: [balance('LTE Hotspot', 'Family hotspot', 25, '7.5 GB')],
          },
        ),
        mobileLine(
          '0126655447',
          'zelvo Mobile 39',
          { 'Data Plan': '20GB', Voice: 'Unlimited' },
          { IsDeviceWaived: true, AddOnBalanceList: [balance('Data Plan', '20GB Data', 70, '6.0 GB')] },
        ),
        mobileLine('0127788990', 'zelvo Mobile 69', { 'Data Plan': '40GB', Voice: 'Unlimited' }, { Status: 'Barring' }),
      ],
      needsRoamingDeposit: true,
    }),
    account(customer(aina, 'QUASOR', '205000641'), '4000400002', {
      nickname: nickname('N7', 'Holiday home'),
      ...monthly('4000400002', { cents: [249_00, 249_00, 261_40, 249_00, 249_00, 249_00], dueInDays: 18 }),
      address: terrace,
      services: [
        mobileLine('aina.holiday@zelvo', 'zelvo World 249', { 'Data Plan': 'Unlimited' }, broadband),
        mobileLine(
          '0198877665',
          'zelvo World 249',
          { 'Data Plan': 'Unlimited', Voice: 'Unlimited' },
          {
            AddOnBalanceList: [balance('Data Plan', 'Unlimited data', 0, 'Unlimited')],
            SubscribedDeviceAddOn: [
              {
                DeviceName: 'Orbel Phone X2',
                DefaultImageURL: atSite(pictureOf('device-phone')),
                OfferingId: 'DV2001',
                OfferingInstId: 'DV2001-1',
                ContractEffDate: formatDate(dayjs().subtract(7, 'month')),
                ContractExpDate: formatDate(dayjs().add(17, 'month')),
              },
            ],
          },
        ),
      ],
    }),
  ];
}
