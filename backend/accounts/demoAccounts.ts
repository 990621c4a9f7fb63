/*
 * Builds the billing accounts that the operator starts with. `makeAccounts` finds the demo
 * customers by id and joins one list for each group of owners. In the lists made here, `account`
 * supplies the usual values and the entries spread into it replace them. An account's number is
 * written twice, once for the account and once for `monthly`, and the two have to be kept the
 * same.
 */
import { monthly } from '../bills/bills';
import type { AtSite } from '../core/sitePages';
import type { Person } from '../identity/people';
import type { Account, Customer } from './accounts';
import { accountsOfAina } from './accountsOfAina';
import { homeWithoutPack, shopWithPack } from './homes';
import { account, condominium, customer, link, nickname, outsider, shop, terrace } from './newAccount';
import { fixedLine, mobileLine } from './services';

/** Accounts of people without the app. Two are linked to Aina; the rest are there to be linked. */
function accountsOfOthers(aina: Person): Account[] {
  // This owner has no `person`, so her accounts belong to nobody who can sign in and are reached
  // through links. Her KELVA accounts share this one customer object; the QUASOR account gets a
  // copy with its own system and number.
  const rosnah = outsider('Rosnah binti Ismail', 'KELVA', '201000808');
  // Amounts are in cents, so 159_00 is 159.00. `more` is spread last and replaces whole entries:
  // 4000400011 brings its own bills and a mobile line in place of the fixed one, and keeps only
  // the terrace address from here.
  const plain = (owner: Customer, number: string, more: Partial<Account> = {}) =>
    account(owner, number, {
      ...monthly(number, { cents: [159_00, 159_00, 159_00], dueInDays: 10 }),
      address: terrace,
      services: [fixedLine('zelvo Home 100Mbps', terrace, { Internet: `${number}@zelvo` })],
      ...more,
    });
  // Between them these cover the outcomes of linking: the first two are linked already, 1000100012
  // is free to be linked, and the last two make `addLink` answer 'REJECTED' and 'LIMIT'.
  return [
    plain(rosnah, '1000100011', { links: [link('L3', aina, 'Child', "Mum's house")] }),
    plain({ ...rosnah, system: 'QUASOR', number: '205000809' }, '4000400011', {
      ...monthly('4000400011', { cents: [45_00, 45_00], dueInDays: 3 }),
      services: [mobileLine('0112233445', 'zelvo Mobile 39', { 'Data Plan': '20GB', Voice: 'Unlimited' })],
      links: [link('L4', aina, 'Child', "Mum's phone")],
    }),
    plain(rosnah, '1000100012'),
    plain(rosnah, '1000100013', { refusesLinks: 'REJECTED' }),
    plain(rosnah, '1000100014', { refusesLinks: 'LIMIT' }),
  ];
}

/**
 * Both are held as 'business', so `customer` takes their name from the nickname claim. The
 * telephone account starts without a home; `homeOf` makes one if it is asked for.
 */
function accountsOfMaju(maju: Person): Account[] {
  return [
    account(customer(maju, 'KELVA', '201000990', 'business'), '1000100021', {
      nickname: nickname('N8', 'Kedai Maju'),
      ...monthly('1000100021', { cents: [299_00, 299_00, 299_00, 299_00], dueInDays: 9 }),
      address: shop,
      services: [
        fixedLine('zelvo Biz 300Mbps', shop, {
          Internet: 'kedaimaju@zelvobiz',
          Voice: '0326910045',
          'zelvo TV': 'kedaimaju@iptv',
        }),
      ],
      home: shopWithPack(),
    }),
    account(customer(maju, 'DORVAN', '202000990', 'business'), '2000200021', {
      nickname: nickname('N9', 'Shop telephone'),
      // Owes less than the smallest amount that can be paid otherwise.
      ...monthly('2000200021', { cents: [85_40, 92_10, 88_70], dueInDays: 9, extraCents: 84_90 }),
      address: shop,
      services: [fixedLine('Lumora Biz', shop, { Voice: '0326910046' })],
    }),
  ];
}

/**
 * No address is given, so both accounts get the default of `account`, the condominium, which is
 * also where the fibre line is.
 */
function accountsOfHafiz(hafiz: Person): Account[] {
  return [
    account(customer(hafiz, 'KELVA', '201001200'), '1234567890', {
      nickname: nickname('N10', 'Quarters'),
      ...monthly('1234567890', { cents: [129_00, 129_00, 129_00], dueInDays: 11 }),
      services: [fixedLine('zelvo Home 100Mbps with Netflix', condominium, { Internet: 'hafiz@zelvo' })],
      home: homeWithoutPack(),
    }),
    account(customer(hafiz, 'QUASOR', '205001200'), '4000400031', {
      nickname: nickname('N11', 'My phone'),
      ...monthly('4000400031', { cents: [69_00, 69_00, 69_00], dueInDays: 14 }),
      services: [mobileLine('01110000000', 'zelvo Mobile 69', { 'Data Plan': '40GB', Voice: 'Unlimited' })],
    }),
  ];
}

/** All billing accounts of the operator. */
export function makeAccounts(people: Person[], atSite: AtSite): Account[] {
  // Looks people up by id, so their order in the list doesn't matter and further people are
  // ignored.
  const { aina, maju, marco, hafiz } = Object.fromEntries(people.map((person) => [person.id, person]));
  // Stops at once when somebody is missing, where otherwise a list would fail later on an
  // undefined person.
  if (!aina || !maju || !marco || !hafiz) throw new Error('Some of the demo customers are missing');
  return [
    ...accountsOfAina(aina, marco, atSite),
    ...accountsOfOthers(aina),
    ...accountsOfMaju(maju),
    ...accountsOfHafiz(hafiz),
  ];
}
