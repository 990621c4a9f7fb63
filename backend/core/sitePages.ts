/*
 * Holds the selling pages of the public site as plain data, one entry for each page under a short
 * key. Each entry is built by `page` and names its picture instead of holding it, so the drawing
 * stays with the pictures module. The import is of a type alone and vanishes when compiled: using
 * this table doesn't load the renderer, yet a picture name that no longer exists there fails the
 * type check here. Paths carry no host; a function of the type `AtSite` makes the full address.
 */
import type { PictureName } from './pictures/pictures';

/** Makes an address of a path of the public site. */
export type AtSite = (path: string) => string;

/** A page of the public site that sells something. Texts are HTML. */
export interface SitePage {
  /**
   * Starts with a slash and is different for every entry. Some paths are the beginning of others,
   * as `/mobile` is of `/mobile/postpaid` and that of `/mobile/postpaid/tnc`, so a page has to be
   * looked up by its whole path, not by how it starts.
   */
  path: string;
  /**
   * Need not equal the key of the page: `tv`, `packs` and `businessTv` all show `packs`. Some
   * pictures have an offer drawn into them, such as 'From RM 29' in `phone` or 'RM 50 each' in
   * `refer`. When such an offer changes, the words in the table of pictures have to change along
   * with the texts here.
   */
  picture: PictureName;
  /**
   * May hold tags too, as the `<i>` in the title of `phone` shows. Where only plain text can be
   * shown, they have to be taken out first, and escaping the title for a page would make its tags
   * visible.
   */
  title: string;
  /**
   * One line below the title, in which `<b>` marks the price or name that matters. Being HTML, an
   * ampersand or a less-than sign in it must be written as an entity.
   */
  text: string;
  /**
   * Short selling points in the order in which they are listed. Every page here has three, but the
   * type doesn't demand it, so code that shows them should go by the length of the list.
   */
  points: string[];
}

/**
 * Keeps the table below short by taking the fields by position. Path, title and text are all
 * strings, so the compiler doesn't notice when two of them are swapped; only the picture is
 * checked against a fixed set of names. The `satisfies` at the end of the table checks its entries
 * while keeping the exact keys, so that `sitePages.wifi` is known to exist and a misspelt key is
 * an error.
 */
const page = (path: string, picture: PictureName, title: string, text: string, points: string[]): SitePage => ({
  path,
  picture,
  title,
  text,
  points,
});

/** Everything that feeds, messages and the app itself link to. */
export const sitePages = {
  wifi: page(
    '/personal/zelvo-experience',
    'wifi',
    'Wi-Fi in every corner',
    'Mesh Wi-Fi and Plus Box together from <b>RM 20</b> a month',
    ['Two access points, set up for you', 'Television and streaming in one box', 'One bill with your zelvo Home plan'],
  ),
  phone: page(
    '/personal/smartdevice/mobile',
    'phone',
    'A new phone, <i>a little at a time</i>',
    'Orbel phones from <b>RM 29</b> a month',
    ['24 months, no interest', 'Delivered to your door in three days', 'Trade in your old phone'],
  ),
  postpaid: page('/mobile/postpaid', 'postpaid', 'ZEL5G Postpaid', '100 GB and unlimited calls for <b>RM 69</b>', [
    'Keep your number',
    'Share your data with three more lines',
    'Roaming in twelve countries included',
  ]),
  coffee: page(
    '/personal/rewards/coffee',
    'coffee',
    'Coffee is on us',
    'A free cup every Friday for <b>Zelvo Rewards</b> members',
    ['Collect your voucher in the app', 'More than 300 cafés', 'One cup a week until the end of the campaign'],
  ),
  sports: page('/tv/sports', 'sports', 'The finals, live', 'Every smash of the badminton season on <b>zelvo TV</b>', [
    'All courts in 4K',
    'Watch again for seven days',
    'Included in every Ultimate Pack',
  ]),
  fibre: page('/personal/home/fibre-broadband', 'fibre', 'Go up to 1 Gbps', 'Twice the speed for <b>RM 20</b> more', [
    'No new installation in most homes',
    'Free router',
    'Back to your old plan within 30 days',
  ]),
  refer: page('/personal/refer-a-friend', 'refer', 'Bring a friend', 'RM 50 for you, RM 50 for them', [
    'Send your friend a link',
    'They choose any zelvo Home plan',
    'Both get RM 50 off the next bill',
  ]),
  business: page(
    '/business/cloud',
    'business',
    'Your shop, online',
    'Website, payments and fibre from RM 159 a month',
    ['Ready in a day', 'Card and wallet payments', 'Help by people who know shops'],
  ),
  draw: page('/personal/lucky-draw', 'draw', 'Spin, scratch, win', 'A prize every day this month', [
    'One ticket for every bill paid in time',
    'Phones, vouchers and a trip for four',
    'The winners are called every Monday',
  ]),
  tv: page('/tv', 'packs', 'zelvo TV', 'Watch at home and on the go', [
    'More than 70 channels',
    'Up to ten streaming apps in one pack',
    'Plus Box included',
  ]),
  packs: page('/tv/offerings/tv-packs', 'packs', 'Ultimate Packs', 'More than 70 channels and ten streaming apps', [
    'Change your pack once a month',
    'Watch on three screens at a time',
    'From RM 30 a month',
  ]),
  cloudGaming: page('/cloud-gaming', 'gaming', 'Cloud gaming', 'More than 500 games for RM 35 a month', [
    'On your television, phone and computer',
    'Five profiles for the family',
    'The first month is free',
  ]),
  businessTv: page('/business/tv', 'packs', 'zelvo TV for business', 'The right programme for your guests', [
    'Licensed for public places',
    'News, sports and music',
    'One bill with your fibre',
  ]),
  home: page('/anytimeanywhere', 'home', 'zelvo Home', 'Fibre from RM 89 a month', [
    '100 Mbps to 2 Gbps',
    'Free installation within a week',
    'Router with Wi-Fi 6',
  ]),
  register: page('/new-register', 'home', 'zelvo Home 100Mbps', 'Our best seller for RM 129 a month', [
    'Unlimited data',
    'Free installation within a week',
    'Router with Wi-Fi 6',
  ]),
  homeTerms: page('/personal/home/fibre-broadband/tnc', 'terms', 'Terms of zelvo Home', 'Repaired within 24 hours', [
    'RM 50 off your bill when a repair takes longer',
    'Once for every report',
    'Claimed by the owner of the account',
  ]),
  relocation: page('/zelvo-home-relocation', 'moving', 'Moving house?', 'Take your zelvo Home with you', [
    'Tell us your new address and two dates',
    'We call you within three working days',
    'Bring your modem and router along',
  ]),
  devices: page('/zelvo-experience', 'smart-device', 'Smart devices', 'Add one to your zelvo Home plan', [
    'Televisions, tablets and laptops',
    'Paid with your monthly bill',
    'Delivered to your door',
  ]),
  mobile: page('/mobile', 'postpaid', 'zelvo Mobile', 'Twelve months from RM 39 a month', [
    '5G in every plan',
    'Keep your number',
    'Unlimited calls',
  ]),
  postpaidTerms: page('/mobile/postpaid/tnc', 'terms', 'Terms of ZEL5G Postpaid', 'What you agree to with a plan', [
    'Up to five lines for each customer',
    'A new plan begins with the next bill',
    'A device is yours after its contract',
  ]),
  roaming: page('/personal/mobile/roaming', 'abroad', 'Roaming', 'Stay connected abroad for RM 38 a day', [
    'More than 60 countries',
    'Only on the days that you use it',
    'Switched on in the app',
  ]),
  directDial: page(
    '/personal/mobile/international-direct-dial',
    'abroad',
    'International Direct Dial',
    'From 12 sen a minute',
    ['More than 200 countries', 'No code to dial first', 'Charged by the second'],
  ),
  businessPortal: page(
    '/zelvo-en/business/mobile/postpaid.page',
    'business',
    'Zelvo Mobile Biz',
    'Plans for your team',
    ['From RM 89 a month', 'One bill for all lines', 'A contact of your own'],
  ),
  air: page('/wireless-broadband', 'air', 'zelvo Air', 'Broadband without a cable for RM 79 a month', [
    'Plug in and surf',
    'Take it with you when you move',
    'Unlimited data',
  ]),
  businessAir: page('/business/biz/air', 'air', 'zelvo Air for business', 'Online on the day you open', [
    'No installation',
    'A second line when fibre fails',
    'Unlimited data',
  ]),
  businessFibre: page(
    '/business/biz/fibre-broadband',
    'business',
    'zelvo Biz',
    'Fibre for business from RM 129 a month',
    ['Fixed address on request', 'Repaired within four hours', 'Free website for a year'],
  ),
  businessPostpaid: page(
    '/business/mobile/postpaid',
    'postpaid',
    'ZEL5G for business',
    'One pool of data for the team',
    ['Add and remove lines yourself', 'One bill for all', 'Roaming included'],
  ),
} satisfies Record<string, SitePage>;
