/*
 * Builds the rewards on offer and pairs each item with what stays on this side: its stock, its
 * limit and the list it shows up in. One builder is specialised for each way of redeeming, and the
 * specialised builders then write the entries of the catalogue. The entries are live state: a
 * redemption lowers `stock` in place, and vouchers and transactions point at the same `item`
 * objects. Dates count from the moment `makeCatalogue` runs. What the app gets is a copy made by
 * `itemRecord`.
 */
import dayjs, { type Dayjs } from 'dayjs';
import type { CatalogueCategory } from '@/services/types/rewards';
import type { RewardsItem } from '@/utils/products/rewards';
import deployment from '../../settings/local.json';
import type { Look } from '../core/pictures/pictures';
import type { AtSite } from '../core/sitePages';
import { atPlatform, platformPicture } from './platformPages';

/** A moment as the platform writes it. */
export const stamp = (time: Dayjs) => time.format('YYYY-MM-DD HH:mm:ss');

/**
 * These numbers travel to the app as category ids and come back as the filter of the item list.
 * `voucherRecord` in rewards.routes.ts writes the number 2 out, so it has to change along with
 * VOUCHERS.
 */
const [PRIVILEGES, VOUCHERS, REBATES, DONATIONS] = [1, 2, 3, 4];

/**
 * The order here is the order in which the app receives the categories, and it is independent of
 * the ids: Privileges has id 1 but comes last.
 */
export const categories: CatalogueCategory[] = [
  { id: VOUCHERS, name: 'Vouchers' },
  { id: REBATES, name: 'Bill Rebates' },
  { id: DONATIONS, name: 'Donations' },
  { id: PRIVILEGES, name: 'Privileges' },
];

/** An item with what only the platform knows of it. */
export interface Offered {
  /**
   * Name and price are made mandatory here, because redemptions calculate with `point_value` and
   * credit a bill under `name`.
   */
  item: RewardsItem & { name: string; point_value: number };
  /** Promotions have a list of their own; the rebates of add-on orders are in none. */
  listed: 'catalogue' | 'highlighted' | 'promotions' | 'nowhere';
  /**
   * Units that are left. `redeem` lowers it, by the quantity for the 'default' flow and by one for
   * the others, and never below 0.
   */
  stock: number;
  /** How often one member may redeem it. */
  limit?: number;
}

/**
 * Fields of the item and fields of the offer in one flat object, which `kind` takes apart again.
 * The catalogue can so write `stock` next to `qrcode`.
 */
type More = Partial<Offered['item'] & Omit<Offered, 'item'>>;

/** What the platform offers, the oldest first. */
export function makeCatalogue(atSite: AtSite): Offered[] {
  const terms = `<p><b>Terms &amp; Conditions</b></p><ul><li>Points that were redeemed are not given back.</li>
    <li>A reward can't be exchanged for cash or combined with another offer.</li></ul>
    <p>Read more at <a href="${atPlatform(atSite, '/member')}">Zelvo Rewards</a>.</p>`;

  // Works in two steps: the first call fixes the category, the flow and the usual extras, and
  // returns a function that makes one entry from its id, name, price, look and description.
  const kind =
    (category: number, redemption_flow: string, usual: More = {}) =>
    (id: number, name: string, point_value: number, look: Look, description: string, more: More = {}): Offered => {
      // Extras of the entry win over the usual ones of its kind. The defaults step in only for
      // undefined, so an explicit `stock: 0` stays 0 and means sold out. Whatever is not listed,
      // stock or limit belongs to the item and ends up in `fields`.
      const { listed = 'catalogue', stock = 50, limit, ...fields } = { ...usual, ...more };
      // `fields` is spread last so that it can replace any default: the Bill Rebate has id 11 and
      // would get itemId 1011, but its extras make it 1805. The end date spreads the items over
      // different days: id 42 ends after 60 + 42 = 102 days, id 101 after 61.
      const item = {
        ...{ id, itemId: 1000 + id, name, point_value, category, redemption_flow },
        description: `<p>${description}</p>`,
        image: platformPicture('reward', look),
        tnc: terms,
        barcode: 'No barcode',
        qrcode: 'No QR code',
        deleted_at: null,
        expiry_date: null,
        end_date: stamp(
          dayjs()
            .add(60 + (id % 100), 'day')
            .endOf('day'),
        ),
        ...fields,
      };
      return { item, listed, stock, limit };
    };

  const download_url = atPlatform(atSite, '/shop?from=Zelvo%20Rewards');
  // The flow decides how `redeem` counts: 'default' sells whole pieces at `point_value`, while the
  // other flows charge 100 points for each unit of the quantity, whatever the price says.
  const voucher = kind(VOUCHERS, 'default');
  const download = kind(VOUCHERS, 'download', { download_url });
  // `stock` is 9999 because a rebate is a sum of money and not a piece; each redemption still
  // takes one unit. The scope 'all' is replaced by 'home' where only some accounts may get the
  // rebate.
  const rebate = kind(REBATES, 'account', { redemption_scope: 'all', stock: 9999 });
  const donation = kind(DONATIONS, 'multiple', { stock: 9999 });
  const promotion = kind(PRIVILEGES, 'download', { listed: 'promotions', download_url });
  // Without `as const` the value would widen to string and no longer fit the type of `listed`.
  const top = { listed: 'highlighted' } as const;
  // Any value in `deleted_at` makes `redeem` refuse the item; the date itself is not compared. It
  // doesn't affect the lists, so the item can still be seen.
  const withdrawn = { deleted_at: stamp(dayjs().subtract(1, 'day')) };
  // Several add-on orders may share one item id. The set keeps one of each, so that an id stands
  // for a single entry with a single stock.
  const addOnItems = new Set(Object.values(deployment.billRebateItems).map(({ SIT }) => SIT));

  return [
    voucher(42, 'Friday Coffee', 300, 'peach-cup', 'A cup of <b>any size</b> in more than 300 cafés', {
      ...top,
      barcode: 'Code 128',
      qrcode: 'QR code',
    }),
    rebate(11, 'Bill Rebate', 100, 'blue-bill', 'RM 1 off your next bill for every 100 points', {
      ...top,
      itemId: 1805,
    }),
    donation(12, 'Meals for Schools', 500, 'ice-heart', 'RM 5 buys a warm lunch for a pupil', top),
    voucher(13, 'Cinema for Two', 2400, 'night-popcorn', 'Two tickets and a large popcorn', {
      ...top,
      qrcode: 'QR code',
    }),
    voucher(14, 'Finals Ticket', 4800, 'blue-shuttle', 'A seat at the badminton finals', { ...top, stock: 0 }),
    download(15, 'Online Shop RM 8', 800, 'orange-bag', 'For an order of RM 40 or more', top),
    voucher(16, 'Welcome Gift', 150, 'blue-gift', 'A surprise, once for every member', { ...top, limit: 1 }),
    voucher(17, 'Groceries RM 10', 1000, 'ice-shop', 'In every branch of Pasar Segar', { ...top, barcode: 'EAN' }),
    donation(18, 'Plant a Tree', 1200, 'night-trees', 'A mangrove for the coast of Selangor', top),
    voucher(19, 'Film on Demand', 650, 'orange-television', 'One new film on zelvo TV', top),
    voucher(20, 'Extra 10 GB', 900, 'ice-phone', 'Valid for 30 days on one mobile line', top),
    rebate(21, 'Fibre Bill Rebate', 100, 'peach-bill', 'For the bill of your zelvo Home', {
      ...top,
      redemption_scope: 'home',
    }),
    voucher(22, 'Speed Boost Weekend', 1500, 'orange-gauge', '1 Gbps from Friday to Monday', top),
    voucher(23, 'Bakery RM 5', 450, 'peach-shop', 'Bread and cakes at Roti Kita', { barcode: 'Code 39' }),
    voucher(24, 'Fashion RM 20', 2000, 'night-bag', 'On everything that is not reduced', { barcode: 'UPC' }),
    voucher(25, 'Mesh Access Point', 18000, 'blue-accessPoint', 'Wi-Fi for one more room'),
    voucher(26, 'Plus Box', 15000, 'ice-setTopBox', 'Television and streaming in one box', { stock: 0 }),
    voucher(27, 'Sports Pass', 1800, 'ice-shuttle', 'All sports channels for a month'),
    voucher(28, 'Breakfast Set', 550, 'orange-cup', 'Toast, eggs and a coffee', withdrawn),
    download(29, 'Phone Accessories RM 15', 1400, 'peach-phones', 'Cases, cables and chargers'),
    download(30, 'Smart Home RM 30', 3000, 'night-smartHouse', 'Lamps, plugs and sensors'),
    donation(31, 'Flood Relief', 2500, 'blue-house', 'Helps a family to rebuild their home'),
    donation(32, 'Tablets for Pupils', 5000, 'peach-tablet', 'So that every child can learn at home'),
    voucher(33, 'Dinner with a Friend', 3500, 'ice-friends', 'The second main course is on us'),
    voucher(34, 'Popcorn Refill', 250, 'peach-popcorn', 'As often as you like during one film', {
      barcode: 'Code 128',
    }),

    promotion(101, '15% off Hotel Stays', 100, 'ice-home', 'At 40 resorts, on any day of the week', {
      code_value: 'STAY15',
    }),
    promotion(102, 'Free Delivery', 100, 'blue-bag', 'On your next three orders', { code_value: 'SHIPFREE' }),
    promotion(103, 'Members’ Film Night', 100, 'orange-popcorn', 'See the premiere a day early', {
      code_value: 'PREMIERE',
      stock: 0,
    }),

    ...[...addOnItems].map((id) =>
      rebate(id, 'Add-on Rebate', 100, 'ice-bill', 'Points towards a new device', {
        listed: 'nowhere',
        redemption_scope: 'home',
      }),
    ),
  ];
}

/**
 * Turns the stock of this moment into the quantity that the app reads. `limit` and `listed` are
 * left out, so the app learns of a limit only when a redemption is declined.
 */
export const itemRecord = ({ item, stock }: Offered): RewardsItem => ({
  ...item,
  redemption_limit: { quantity_available: stock },
});
