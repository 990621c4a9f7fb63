/*
 * Holds the catalogue of phones and gives it the shapes that the rest of the mobile system uses.
 * The models are flattened into one list of variants, and both the stock at the start and the
 * device records are made from that list, so their codes agree. From a record, offerOf makes what
 * a line is offered and contractFor what it has after buying, with a contract that runs from today
 * for the device's number of months.
 */
import dayjs from 'dayjs';

import type { SubscribedDevice } from '@/services/types/accounts';
import type { DeviceAddOnOffer, DeviceInfo, DeviceSpecification } from '@/services/types/mobileLines';
import { formatDate } from '@/utils/dates';
import { pictureOf } from '../core/pictures/pictures';
import type { AtSite } from '../core/sitePages';

/**
 * A variant's colour is typed by these keys, so a new colour has to be added here before a variant
 * can use it.
 */
const colours = {
  Midnight: { colorCode: '#1b2a4e', picture: 'device-phone-night' },
  Glacier: { colorCode: '#b3d0fb', picture: 'device-phone' },
  Sand: { colorCode: '#eab040', picture: 'device-phone-gold' },
} as const;

/** Prices are in ringgit. */
type Variant = [color: keyof typeof colours, gb: number, months: number, price: number, upfront: number, units: number];

/**
 * The order of models and variants counts, because the ids are given by position. A variant with 0
 * units, like the Glacier Phone X2, stays in the catalogue but has none in stock.
 */
const models: { brand: string; model: string; inches: number; rrp: number; variants: Variant[] }[] = [
  {
    brand: 'Orbel',
    model: 'Phone X2',
    inches: 6.1,
    rrp: 2499,
    variants: [
      ['Midnight', 128, 24, 899, 200, 6],
      ['Midnight', 128, 36, 699, 300, 5],
      ['Midnight', 256, 24, 1099, 250, 3],
      ['Glacier', 128, 24, 899, 200, 0],
    ],
  },
  {
    brand: 'Orbel',
    model: 'Phone X3 Pro',
    inches: 6.7,
    rrp: 4299,
    variants: [
      ['Sand', 256, 24, 1999, 400, 4],
      ['Midnight', 512, 36, 2299.5, 450, 1],
    ],
  },
  {
    brand: 'Kilau',
    model: 'One',
    inches: 6.4,
    rrp: 1299,
    // It costs nothing where the upfront payment is waived.
    variants: [['Glacier', 128, 24, 0, 150, 9]],
  },
  {
    brand: 'Kilau',
    model: 'Max',
    inches: 6.8,
    rrp: 3199,
    variants: [
      ['Glacier', 256, 24, 1399, 350, 7],
      ['Sand', 256, 24, 1399, 350, 2],
    ],
  },
];

/**
 * Ids run on across the models: the four variants of the Phone X2 are DV2001 to DV2004, so the
 * first Phone X3 Pro is DV2005. A variant put in the middle moves all ids after it, and with them
 * the codes that the tests use. Each entry carries its model's fields and one variant.
 */
const variants = models
  .flatMap(({ variants, ...model }) => variants.map((variant) => ({ ...model, variant })))
  .map((device, index) => ({ ...device, id: `DV${2001 + index}`, skucode: `SKU-DV${2001 + index}` }));

/** How many units there are of each at the start. */
export const deviceUnits = Object.fromEntries(variants.map(({ skucode, variant }) => [skucode, variant[5]]));

/** The phones that mobile lines may have on contract, a record for each variant. */
export const makeDevices = (atSite: AtSite): DeviceSpecification[] =>
  variants.map(({ id, skucode, brand, model, inches, rrp, variant: [color, gb, months, price, upfront] }) => {
    // Used for the record and as the first of its images. Prices become text with two decimals, so
    // 2299.5 is '2299.50'. Size and battery are worked out from the inches: 6.1 gives 146 x 70 mm,
    // and 45.75 rounded to 46 gives 4600 mAh. Memory is 12GB above 128GB of storage, otherwise
    // 8GB.
    const picture = atSite(pictureOf(colours[color].picture));
    return {
      DeviceInfo: {
        id,
        skucode,
        name: `${brand} ${model}`,
        brand,
        model,
        storageSize: `${gb}GB`,
        color,
        colorCode: colours[color].colorCode,
        contractDuration: months,
        upfront: upfront.toFixed(2),
        price: price.toFixed(2),
        rrpPrice: rrp.toFixed(2),
        taxAmount: '0.00',
        taxCode: 'OS',
        imageUrl_1: picture,
        display: `${inches}" OLED, 120 Hz`,
        dimension: `${Math.round(inches * 24)} x ${Math.round(inches * 11.5)} x 7.8 mm`,
        processor: 'Eight cores, 3.2 GHz',
        memory: `${gb > 128 ? 12 : 8}GB RAM, ${gb}GB storage`,
        rearCamera: '50 MP wide, 12 MP ultra wide',
        frontCamera: '16 MP',
        battery: `${Math.round(inches * 7.5) * 100} mAh`,
        operatingSystem: `${brand} OS 15`,
        desc: `The ${brand} ${model} is made for 5G, with a bright screen and a battery that lasts the day.`,
      },
      ImageList: [{ url: picture }, { url: atSite(pictureOf('device-phones')) }],
    };
  });

/** The offer by which a line buys a device. */
export const offerOf = ({ id, name, contractDuration }: DeviceInfo): DeviceAddOnOffer => ({
  AcctResCode: `AR${id}`,
  PlanName: name,
  PlanDescription: `${name} with a contract of ${contractDuration} months`,
  PlanPrice: '0',
  PlanCategory: 'Device',
  OfferingId: id,
});

/** The device as a line has it from today on. */
export const contractFor = (device: DeviceInfo, reference: string): SubscribedDevice => ({
  DeviceName: device.name,
  DefaultImageURL: device.imageUrl_1 ?? '',
  OfferingId: device.id,
  OfferingInstId: `${device.id}-${reference}`,
  ContractEffDate: formatDate(dayjs()),
  ContractExpDate: formatDate(dayjs().add(Number(device.contractDuration), 'month')),
});
