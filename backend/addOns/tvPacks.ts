/*
 * Sells TV packs from a fixed list: shows them, takes an order for one, and changes the home's
 * subscription. The order route runs its checks first and then hands install to addOns.place, so
 * the change hangs on that callback and not on the answer. install swaps the pack and may add a
 * free device through subscribe, the same function that finishes device orders. Packs are known by
 * partNumber throughout, and an order must name the matching deviceName too.
 */
import type { TvPackItem, TvPackOrder, TvPackReceipt } from '@/services/types/addOns';
import { isSkinnyPack } from '@/utils/products/tvPackNames';
import type { Account } from '../accounts/accounts';
import { homeOf, television } from '../accounts/homes';
import { onOwnAccount } from '../accounts/onAccount';
import { ok, refuse } from '../core/answers';
import { isPicture, type PictureName, pictureOf } from '../core/pictures/pictures';
import type { AtSite } from '../core/sitePages';
import type { Operator } from '../operator';
import type { Routes } from '../types';
import { catalogue } from './devices';
import { subscribe } from './orders.routes';

/**
 * Also the factor for devicePrice, which is the price of the whole term: 59.9 a month gives
 * 1437.60.
 */
const MONTHS = 24;

/** Somebody else's television has the login that this account would get. */
const TV_LOGIN_TAKEN = '1000100021';

/**
 * Texts come in pairs whose second part may be left out: displayName then repeats name, and
 * summary is empty.
 */
const pack = (
  code: string,
  [name, displayName = name]: [string, string?],
  ringgit: number,
  picture: PictureName,
  [description, summary = '']: [string, string?],
) => ({ partNumber: `TV-${code}`, name, displayName, ringgit, picture, description, summary });

/**
 * For the last three packs name and displayName differ. Orders are matched by name, while the home
 * is given displayName, so the two can't be exchanged.
 */
const packs = [
  pack('KIDS', ['Kids Pack'], 25, 'pack-kids', ['Cartoons and learning on 12 channels', 'With parental control']),
  pack('FAMILY', ['Family Pack'], 30, 'pack-family', ['Something for everybody on 20 channels', 'On two screens']),
  pack('MOVIES', ['Movies Pack'], 30, 'pack-movies', ['Films around the clock on 9 channels']),
  pack('SPORTS', ['Sports Pack'], 35, 'pack-sports', ['Live sport on 11 channels', 'Watch again for seven days']),
  pack('KALUMO', ['Kalumo Plus Pack'], 45, 'pack-plus', ['Drama and news on 45 channels', 'Mostly in Malay']),
  pack('TESMIR', ['Tesmir Plus Pack'], 45, 'pack-plus', ['Series and shows on 42 channels', 'Mostly in Chinese']),
  pack('OLZEN', ['Olzen Plus Pack'], 48, 'pack-plus', ['Films and music on 44 channels', 'Mostly in Tamil']),
  pack('ULTIMATE', ['Vuv Ezureduz Edav', 'New Ultimate Pack'], 59.9, 'pack-ultimate', [
    'All 70 channels',
    'On three screens',
  ]),
  pack('ULTIMATE-PLUS', ['Vuzeduva Vazu Razo', 'Ultimate Plus Pack'], 90, 'pack-ultimate-plus', [
    'All 70 channels',
    'With four streaming apps',
  ]),
  pack('ULTIMATE-MAX', ['Divuvove Duv Eder', 'Ultimate Max Pack'], 110, 'pack-ultimate-max', [
    'All 70 channels',
    'With every streaming app',
  ]),
];

type Pack = (typeof packs)[number];

const toItem = (sold: Pack, atSite: AtSite): TvPackItem => ({
  deviceName: sold.name,
  displayName: sold.displayName,
  monthlyCommitment: sold.ringgit,
  devicePrice: (sold.ringgit * MONTHS).toFixed(2),
  partnerId: sold.partNumber,
  contractTerm: String(MONTHS),
  deviceImage: atSite(pictureOf(sold.picture)),
  deviceDescription: sold.description,
  deviceSummary: sold.summary,
});

/** The pack takes the place of the old one. The free box comes with it, but only ever once. */
function install(account: Account, sold: Pack, operator: Operator): void {
  // Object.assign overwrites the fields of the old pack in place and leaves the other add-ons of
  // the home alone. An upgrade is possible while a dearer pack exists: true at 90, false at 110.
  Object.assign(homeOf(account).subscribed, television(sold.displayName, sold.partNumber), {
    tvPackUpgradeEligibility: packs.some(({ ringgit }) => ringgit > sold.ringgit),
  });
  // The pack is already in place here, so an account that may not have the box still keeps its new
  // pack.
  const [device] = catalogue.ZPBRM0;
  if (!device || !operator.addOns.eligibility(account, 'ZPBRM0').eligibility) return;
  // Counted here because subscribe itself counts nothing; device orders do the same in their
  // route.
  operator.addOns.countUnits(account, 'ZPBRM0', 1);
  subscribe({ account, kind: 'ZPBRM0', device, quantity: 1 }, operator);
}

/** The TV packs on offer, their orders, and the pictures of the large ones by their ids. */
export const tvPackRoutes: Routes = {
  getTvPackList({ query, operator }) {
    // Query values are texts, so only the exact 'true' lets the skinny packs in. The others are
    // listed either way.
    const offered = packs.filter(({ name }) => !isSkinnyPack(name) || query.tvSkinnyPackEligibility === 'true');
    return ok(offered.map((offer) => toItem(offer, operator.atSite)));
  },
  getCurrentTvPack({ rest, operator }) {
    const own = packs.find(({ partNumber }) => partNumber === rest);
    return own ? ok(toItem(own, operator.atSite)) : refuse(404, 'No such pack');
  },
  // Price and term are those of the catalogue, whatever the app names.
  requestCreateOrderTvPack: onOwnAccount(
    ({ body }) => body.billingAccountNo,
    ({ account }, { body, operator }) => {
      const order: TvPackOrder = body;
      // The first service stands for the account: its address must be the one ordered for, and
      // without a service the order is refused.
      const [service] = account.services;
      const sold = packs.find(({ partNumber, name }) => partNumber === order.partnerId && name === order.deviceName);
      if (!sold) return refuse(404, 'No such pack');
      if (order.accountNo !== account.customer.number || !service || order.addressId !== service.addressId) {
        return refuse(400, 'The bill, the customer account and the address do not belong together');
      }
      if (account.openOrder || operator.addOns.hasOpenOrder(account)) return refuse(400, 'Account Has Pending Order');
      // Compares with the pack in the home now; an order still under way is caught by the line
      // above.
      if (account.home?.subscribed.tvPackDetails?.ProductPartNumber === sold.partNumber) {
        return refuse(400, 'Already subscribed');
      }
      if (account.number === TV_LOGIN_TAKEN) return refuse(409, 'The IPTV login exists already');

      // install reads the home when the callback runs, not now, so eligibility for the box is
      // judged at that time.
      operator.addOns.place(account, () => install(account, sold, operator));
      // An existing TV product keeps its login. Otherwise the part of the ServiceID from the @ on
      // is replaced: abc@home becomes abc@iptv, and an ID without @ stays as it is.
      const login = service.Products?.find(({ ProductName }) => /TV/.test(ProductName))?.SerialNumber;
      const IptvId = login ?? service.ServiceID.replace(/@.*/, '@iptv');
      return ok({ OrderNo: operator.newReference('TV'), IptvId } satisfies TvPackReceipt);
    },
  ),
  getGlobalImage({ rest, operator }) {
    // The id 'ultimate' becomes 'pack-ultimate'. isPicture has to pass before pictureOf is asked,
    // as the id comes from the request.
    const picture = `pack-${rest}`;
    return isPicture(picture) ? ok({ imageUrl: operator.atSite(pictureOf(picture)) }) : refuse(404, 'No such image');
  },
};
