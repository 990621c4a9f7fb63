/*
 * Holds the add-on devices for sale and turns them into the form the services answer with. A
 * category in any of its spellings is mapped to a kind, the kind selects a list in the catalogue,
 * and each device there is converted on request. Prices are stored as one payment or as a monthly
 * amount, and totals are worked out only in the conversion. The builders keep the entries short by
 * fixing what similar devices share.
 */
import type { AddonDevice } from '@/services/types/addOns';
import { type PictureName, pictureOf } from '../core/pictures/pictures';
import { type AtSite, type SitePage, sitePages } from '../core/sitePages';

/** What is sold, by the category of its campaign. The newest mesh devices count apart. */
export type Kind = 'MESH6' | 'MESH' | 'ZPB' | 'ZPBRM0' | 'SMARTDEVICE' | 'SMARTHOME';

/** Every service is asked in a spelling of its own. */
const kinds: Record<string, Kind> = {
  meshwifi6: 'MESH6',
  mesh: 'MESH',
  zpb: 'ZPB',
  zpbrm0: 'ZPBRM0',
  freezpb: 'ZPBRM0',
  smartdevice: 'SMARTDEVICE',
  smarthome: 'SMARTHOME',
};

export function kindOf(word: unknown): Kind | undefined {
  // Case and spaces are dropped, so 'Mesh WiFi 6' and 'MESH WIFI 6' both become 'meshwifi6'. A
  // missing category turns into the word 'undefined', which is no key.
  const key = String(word).toLowerCase().replaceAll(' ', '');
  // Looks only at the table's own keys: a plain look-up of 'constructor' would find an inherited
  // function and return it as a kind.
  return Object.hasOwn(kinds, key) ? kinds[key] : undefined;
}

export const isSmart = (kind: Kind) => kind === 'SMARTDEVICE' || kind === 'SMARTHOME';

export interface Device {
  /**
   * Sent out as the partner id, which an order then names, and used in lower case in the names of
   * the documents. Each way to pay needs its own, as with TAB-11-12 and TAB-11-24.
   */
  sku: string;
  /** The rewards platform knows some of these names: points can pay for those. */
  deviceName: string;
  displayName: string;
  picture: PictureName;
  summary: string;
  features: string[];
  /** Months; 0 and 2 stand for one payment. */
  term: 0 | 2 | 12 | 24;
  /** Of that payment, or of every month. */
  ringgit: number;
  /**
   * Takes the place of a specification document. Without it, only the boxes have a specification
   * to link to.
   */
  page?: SitePage;
}

/**
 * The tuples keep values together that are read together: the two names, the price with its term,
 * and the summary with its features. The display name falls back to the device name.
 */
const device = (
  sku: string,
  [deviceName, displayName = deviceName]: [string, string?],
  picture: PictureName,
  [ringgit, term]: [number, Device['term']],
  [summary, ...features]: [string, ...string[]],
  page?: SitePage,
): Device => ({ sku, deviceName, displayName, picture, ringgit, term, summary, features, page });

/**
 * The price is given twice, as a number for the sums and as words for the summary, so the two must
 * be changed together.
 */
const plusBox = (sku: string, deviceName: string, ringgit: number, price: string) =>
  device(
    sku,
    [deviceName, 'zelvo Plus Box'],
    'device-box',
    [ringgit, 24],
    [
      `4K, voice search and all your apps. ${price}`,
      '4K picture',
      'Remote control with voice search',
      'Wi-Fi or cable',
    ],
  );

/**
 * The summary is written from the same price and term that are stored, and it speaks of months, so
 * it suits only terms paid monthly.
 */
const tablet = (sku: string, ringgit: number, term: Device['term']) =>
  device(
    sku,
    ['ORBEL TAB 11', 'Orbel Tab 11'],
    'device-tablet',
    [ringgit, term],
    [
      `Eleven inches for work and films. RM ${ringgit} a month for ${term} months.`,
      '128 GB of storage',
      'Twelve hours on one charge',
      'Pen included',
    ],
  );

/** A device is listed once for every way to pay for it. */
export const catalogue: Record<Kind, Device[]> = {
  MESH6: [
    device(
      'MESH-X60',
      ['Mesh Wi-Fi Deco X60', 'Deco X60 Wi-Fi 6'],
      'device-mesh',
      [20, 24],
      ['Two units for 500 m².', 'Wi-Fi 6 for 150 devices', 'Set up by our technician'],
      sitePages.wifi,
    ),
    device(
      'MESH-X60P',
      ['DECO X60 PLUS', 'Deco X60 Plus'],
      'device-router',
      [288, 2],
      ['One more access point for the attic or garden.', 'Weatherproof', 'Set up by our technician'],
      sitePages.wifi,
    ),
  ],
  MESH: [
    device(
      'MESH-M4',
      ['Mesh WiFi Deco M4', 'Deco M4'],
      'device-mesh',
      [10, 24],
      ['Two units for a flat or a terrace.', 'Covers 260 m²', 'One network for the whole home'],
      sitePages.wifi,
    ),
    device(
      'MESH-M9',
      ['Mesh WiFi Deco M9 Plus', 'Deco M9 Plus'],
      'device-router',
      [15, 24],
      ['Three bands for a busy household.', 'Covers 400 m²', 'A hub for smart lights'],
      sitePages.wifi,
    ),
  ],
  ZPB: [plusBox('BOX', 'zelvo Plus Box', 10, 'RM 10 a month.')],
  ZPBRM0: [plusBox('BOX-RM0', 'PLUS BOX RM0', 0, 'Free for 24 months.')],
  SMARTDEVICE: [
    tablet('TAB-11-12', 79, 12),
    device(
      'TV-60',
      ['Sharp TV 60inch (RM119)', 'Smart TV 60"'],
      'device-television',
      [119, 24],
      ['4K with all apps. RM 119 a month.', '60 inches', 'Four HDMI ports', 'Wall mount included'],
      sitePages.sports,
    ),
    tablet('TAB-11-24', 42, 24),
    device(
      'TV-43',
      ['ORBEL TV 43', 'Orbel TV 43"'],
      'device-television',
      [1299, 0],
      ['The right size for a bedroom.', '43 inches', 'Full HD'],
    ),
    device(
      'PHONE-S',
      ['ORBEL PHONE S', 'Orbel Phone S'],
      'device-phone',
      [55, 24],
      ['Small, light and quick.', '5G', '256 GB of storage'],
    ),
  ],
  SMARTHOME: [
    device(
      'HOME-START',
      ['STARTER SET', 'Smart Home Starter Set'],
      'device-home',
      [299, 2],
      ['Hub, two bulbs and a door sensor.', 'Set up in ten minutes', 'Works with your voice assistant'],
    ),
    device(
      'HOME-SECURE',
      ['SECURITY SET', 'Smart Home Security Set'],
      'device-house',
      [35, 24],
      ['Camera, bell and lock.', 'Night vision', 'Thirty days of recordings'],
    ),
  ],
};

/**
 * The two kinds of box share one type here, although they are separate in the catalogue and in the
 * allowances.
 */
const deviceTypes: Record<Kind, AddonDevice['deviceType']> = {
  MESH6: 'Mesh WiFi 6',
  MESH: 'Mesh WiFi',
  ZPB: 'ZPB',
  ZPBRM0: 'ZPB',
  SMARTDEVICE: 'Smart Devices',
  SMARTHOME: 'SMARTHOME',
};

/**
 * Relies on 12 being the shortest term that is paid by the month.
 */
export const isPaidOnce = ({ term }: Device) => term <= 2;

export function toAddonDevice(kind: Kind, sold: Device, atSite: AtSite): AddonDevice {
  const { sku, term, ringgit, page } = sold;
  // For TV-43 and 'faq' the path ends in tv-43-faq.pdf.
  const document = (name: string) => atSite(`/sites/default/files/devices/${sku.toLowerCase()}-${name}.pdf`);
  // A single payment is not multiplied by its term: MESH-X60P with 288 and term 2 costs 288.
  // MESH-M9 at 15 for 24 months comes to 360, with a purchase price of 324 after the factor of
  // 0.9. TV-43 has a total of 1299, a purchase price rounded from 1169.1 to 1169, and no monthly
  // commitment. The free box totals 0 but still counts as an instalment, because the term decides
  // and not the price.
  const total = isPaidOnce(sold) ? ringgit : ringgit * term;
  return {
    partnerId: sku,
    partNumber: `PN-${sku}`,
    deviceName: sold.deviceName,
    displayName: sold.displayName,
    deviceType: deviceTypes[kind],
    deviceImage: atSite(pictureOf(sold.picture)),
    deviceSummary: sold.summary,
    deviceDescription: sold.features,
    contractTerm: String(term),
    devicePrice: total,
    monthlyCommitment: isPaidOnce(sold) ? 0 : ringgit,
    purchasePrice: Math.round(total * 0.9),
    leasingType: isPaidOnce(sold) ? 'Outright' : 'Instalment',
    deviceSpec: page ? atSite(page.path) : deviceTypes[kind] === 'ZPB' ? document('specification') : undefined,
    warrantyPolicy: document('warranty'),
    campaignFaqLink: document('faq'),
    campaignTncLink: document('terms'),
    campaignWarrantyPolicy: document('campaign-warranty'),
  };
}
