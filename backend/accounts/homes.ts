/*
 * Makes what an account has besides its plan: add-ons, a TV pack with what may be done about it,
 * and broadband usage. The builders for a whole home start from `nothingSubscribed` or
 * `television` and override or add to it by spreading. Dates are counted back from the moment of
 * the call, so the data looks recent whenever it is made. `homeOf` is the way in for code that
 * adds to a home later.
 */
import dayjs from 'dayjs';

import type { BroadbandUsage } from '@/services/api/internetUsageApi';
import { formatDate, patterns } from '@/utils/dates';
import type { SubscribedAddon } from '@/utils/products/addOns';
import { pictureOf } from '../core/pictures/pictures';
import type { AtSite } from '../core/sitePages';
import type { Account, Home } from './accounts';

/** What the household downloaded and uploaded in the last months, in gigabytes, the oldest month first. */
const volumes = [
  [412, 38],
  [388, 41],
  [455, 47],
  [430, 36],
  [506, 52],
  [478, 49],
] as const;

/**
 * Rows are dated by their position: with six rows, index 0 is six months ago and index 5 is last
 * month, so in July they run from January to June and the current month is left out. The breakdown
 * is fixed text, so its 478 GB and 49 GB have to be edited along with the last row of `volumes`.
 */
const usage = (): BroadbandUsage => ({
  title: `Highlights of ${dayjs().subtract(1, 'month').format('MMMM')}`,
  timelineUsage: volumes.map(([download, upload], index) => ({
    monthYear: dayjs()
      .subtract(volumes.length - index, 'month')
      .format("MMM 'YY"),
    download,
    upload,
  })),
  latestUsageBreakdown: [
    ['duration', 'Time online', '21 hours a day', 'An hour more than in the month before'],
    ['usage', 'Busiest day', 'Saturday', '24 GB on average'],
    ['downloads', 'Downloads', '478 GB', 'Mostly films and series'],
    ['uploads', 'Uploads', '49 GB', 'Mostly photos and video calls'],
  ].map(([category = '', title = '', mainDescription = '', subDescription = '']) => ({
    category,
    title,
    description: { mainDescription, subDescription },
  })),
});

/**
 * Counts whole calendar months. Where the target month is shorter, dayjs takes its last day: five
 * months before 31 July is 28 or 29 February.
 */
const months = (count: number) => dayjs().subtract(count, 'month');

/**
 * Devices share their contract, start date and documents; `more` holds the four fields that
 * differ. None of those four is set above the spread, so it adds to the shared values and
 * overrides none.
 */
const device = (
  atSite: AtSite,
  category: string,
  name: string,
  image: string,
  more: Pick<SubscribedAddon, 'quantity' | 'monthlyCharge' | 'deviceSummary' | 'productDetails'>,
): SubscribedAddon => ({
  category,
  name,
  addonDate: months(5).format(patterns.date),
  contractTerm: '24 months',
  deviceImage: atSite(image),
  deviceSpec: atSite('/sites/default/files/devices/specification.pdf'),
  faqLink: atSite('/sites/default/files/devices/frequently-asked-questions.pdf'),
  tncLink: atSite('/sites/default/files/devices/terms-and-conditions.pdf'),
  warrantyPolicy: atSite('/sites/default/files/devices/warranty.pdf'),
  ...more,
});

/**
 * Has to be a function: an account keeps the object, and orders may add to its array. One shared
 * constant would show the add-ons of one account on the others.
 */
export const nothingSubscribed = (): Home['subscribed'] => ({
  subscribeAddon: [],
  tvPackSubscribeEligibility: false,
  tvPackUpgradeEligibility: false,
  tvPackSwapEligibility: false,
  tvSkinnyPackEligibility: false,
  tvSkinnyPackPromoEligibility: false,
});

/** Where an order adds to what an account has besides its plan. */
export function homeOf(account: Account): Home {
  // Stores the new home on the account before returning it, so what a caller adds is kept. A
  // second call gives the same object, and a home that is there already is never replaced.
  account.home ??= { subscribed: nothingSubscribed() };
  return account.home;
}

/** A TV pack that may be upgraded. */
export const television = (ProductName: string, ProductPartNumber: string) => ({
  tvPackDetails: {
    ProductName,
    ProductPartNumber,
    ProductType: 'Pack',
    Status: 'Active',
    Type: 'TV',
    InstallDate: formatDate(months(14)),
    StartDate: formatDate(months(14)),
  },
  tvPackSubscribeEligibility: false,
  tvPackUpgradeEligibility: true,
  tvPackSwapEligibility: false,
  tvSkinnyPackEligibility: false,
  tvSkinnyPackPromoEligibility: false,
});

/** A household that may take its first TV pack. */
export const homeWithoutPack = (): Home => ({
  subscribed: { ...nothingSubscribed(), tvPackSubscribeEligibility: true },
});

/** A shop with a large TV pack, and no devices. */
export const shopWithPack = (): Home => ({
  subscribed: { subscribeAddon: [], ...television('Ultimate Plus Pack', 'TV-ULTIMATE-PLUS') },
  usage: usage(),
});

/** A household that has taken everything that there is for a fibre account. */
export const fullHome = (atSite: AtSite): Home => ({
  subscribed: {
    subscribeAddon: [
      device(atSite, 'MESH', 'Mesh Wi-Fi', pictureOf('device-mesh'), {
        quantity: 2,
        monthlyCharge: 'RM 20.00',
        deviceSummary: 'Wi-Fi in every room',
        productDetails: ['Two access points', 'One network for the whole home'],
      }),
      device(atSite, 'ZPB', 'Plus Box', pictureOf('device-box'), {
        quantity: 1,
        monthlyCharge: 'RM 10.00',
        deviceSummary: 'Television and streaming in one box',
        productDetails: ['4K picture', 'Remote control with voice search'],
      }),
    ],
    ...television('Family Pack', 'TV-FAMILY'),
  },
  usage: usage(),
});
