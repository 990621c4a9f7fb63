/*
 * Holds the plans for home broadband and what can be added to them, and shapes both for the app.
 * The tables are fixed when the module loads; `plansOf` and `extrasOf` turn their rows into new
 * answers for each request. Orders use the same tables through `offerWith`, `nameOf` and
 * `extraNameOf`, so an id or price changed here changes what can be ordered as well. An offer's
 * `lacks` has to be read alike in `extrasOf` and `extraNameOf`, or the list and the orders would
 * disagree about what a plan is sold with.
 */
import type {
  HomeAddonProduct,
  HomePlan,
  HomePlanFeature,
  PlanFeeOption,
  PlanTvPackChoice,
} from '@/services/types/broadbandSignUp';
import { type PictureName, pictureOf } from '../core/pictures/pictures';
import { type AtSite, sitePages } from '../core/sitePages';

/** What can be added to a plan, at its price per month. */
interface Extra {
  id: string;
  name: string;
  about: string;
  picture: PictureName;
  /**
   * Goes out unchanged as the monthly charge, so a number, a text such as 'RM 15' and nothing at
   * all can occur. A price option of a plan needs a plain number, because `toPlan` adds it to the
   * plan's price.
   */
  ringgit?: number | string;
}

const extra = (id: string, name: string, picture: PictureName, ringgit: Extra['ringgit'], about: string): Extra => ({
  id,
  name,
  picture,
  ringgit,
  about,
});

const callPlans = [
  extra('IDD-ASIA', 'Voice IDD Asia', 'device-phone', 20, '500 minutes to eight countries for RM 20 a month'),
  extra('IDD-WORLD', 'Voice IDD World', 'device-phone-gold', 'RM 15', '200 minutes to anywhere for RM 15 a month'),
  extra('IDD-CALL', 'Voice IDD Per Call', 'device-phone-night', undefined, 'No monthly fee, from 14 sen a minute'),
];

/**
 * Each id with 'SKU-' in front is the key by which `scarceHomeDevices` is searched, so the two
 * have to change together.
 */
const devices = [
  extra('HOME-TV-65', 'Orbel TV 65"', 'device-television', 119, '4K with all apps for RM 119 a month'),
  extra('HOME-TV-43', 'Orbel TV 43"', 'device-television', 49, '4K for a small room at RM 49 a month'),
  extra('HOME-TAB-11', 'Orbel Tab 11', 'device-tablet', 42, 'Eleven inches, 128 GB, RM 42 a month'),
  extra('HOME-SET', 'Smart Home Set', 'device-house', 33, 'Hub, camera and lock for RM 33 a month'),
];

/** What is left of the devices that are scarce, by their SKU. */
export const scarceHomeDevices: Record<string, string> = {
  'SKU-HOME-TV-65': 'Out of Stock',
  'SKU-HOME-TAB-11': 'Low Stock',
};

const packs = [
  extra('PACK-KALUMO', 'Kalumo Plus Pack', 'pack-plus', 45, 'Malay drama and news on 45 channels'),
  extra('PACK-OLZEN', 'Olzen Plus Pack', 'pack-movies', 46, 'Chinese series and films on 42 channels'),
];

/** Devices that come as a price option of their plan. */
const options = [
  extra('OPTION-MESH', 'Mesh Wi-Fi', 'device-mesh', 15, 'Two access points for every room'),
  extra('OPTION-TV-55', 'Orbel TV 55"', 'device-television', 70, 'A 4K television, yours after 24 months'),
];

interface Offer {
  id: string;
  megabits: number;
  ringgit: number;
  about: string;
  banner: PictureName;
  usualRinggit?: number;
  suffix?: string;
  options?: Extra[];
  hasTvPacks?: boolean;
  hasNoChannels?: boolean;
  /**
   * Left out for a plan that is for sale, which then goes out as 'Y'. Orders refuse a plan with
   * either letter.
   */
  orderable?: 'N' | 'T';
  /** The service of extras knows nothing of some plans, and has no devices for others. */
  lacks?: 'extras' | 'devices';
}

/**
 * `more` is spread last so that it can replace the derived id. The three offers of 30 Mbps would
 * otherwise share '30Mbps-CONS-HSBB', and `offerWith` would find just the first.
 */
const offer = (
  megabits: number,
  ringgit: number,
  banner: PictureName,
  about: string,
  more?: Partial<Offer>,
): Offer => ({
  id: `${speedOf(megabits)}-CONS-HSBB`,
  megabits,
  ringgit,
  banner,
  about,
  ...more,
});

/**
 * Gives '300Mbps' for 300 and '2Gbps' for 2000. Ids are built from it too, so another wording
 * would cut off drafts from their plans.
 */
function speedOf(megabits: number): string {
  return megabits < 1000 ? `${megabits}Mbps` : `${megabits / 1000}Gbps`;
}

const offers = [
  offer(100, 99, 'air', 'Enough for a small household', { hasNoChannels: true }),
  offer(300, 129, 'wifi', 'Work, learn and stream at the same time', { usualRinggit: 149, options }),
  offer(500, 159, 'packs', 'Fast fibre with the TV pack of your choice', { hasTvPacks: true }),
  offer(800, 229, 'sports', 'For homes with many screens', { orderable: 'N' }),
  offer(1000, 289, 'fibre', 'A film in half a minute', { lacks: 'devices' }),
  offer(2000, 349, 'fibre', 'The fastest line that we have', { lacks: 'extras' }),
  offer(30, 79, 'air', 'For mail, news and calls', { orderable: 'T' }),
  offer(30, 89, 'plus-box', 'The basics, with calls', { id: '30Mbps-CONS-HSBB-89', suffix: ' with Voice' }),
  offer(30, 149, 'packs', 'The basics, with TV', { id: '30Mbps-CONS-HSBB-149', suffix: ' with TV', hasTvPacks: true }),
];

export const offerWith = (id: unknown) => offers.find((known) => known.id === id);

export const nameOf = ({ megabits, suffix = '' }: Offer) => `zelvo Home ${speedOf(megabits)}${suffix}`;

function toPlan(plan: Offer, atSite: AtSite): HomePlan {
  const { id, megabits, ringgit, usualRinggit } = plan;
  const picture = (name: PictureName) => atSite(pictureOf(name));
  // The first choice is the plan alone, and each option adds its own price: the 300 Mbps plan at
  // 129 costs '144' with the mesh at 15 and '199' with the television at 70.
  const planFee: PlanFeeOption[] = [
    {
      name: 'Without Device Add-On',
      description: 'The plan alone',
      price: String(ringgit),
      originalPrice: usualRinggit && String(usualRinggit),
      addonPrice: '0',
    },
    ...(plan.options ?? []).map((option) => ({
      name: `With ${option.name}`,
      description: option.about,
      price: String(ringgit + Number(option.ringgit)),
      addonPrice: String(option.ringgit),
      addonName: option.name,
      addonDescription: option.name,
      deviceId: option.id,
    })),
  ];
  const tvPack = packs.map(
    (pack): PlanTvPackChoice => ({
      name: pack.name,
      description: pack.about,
      price: '0',
      productId: pack.id,
      icon: picture(pack.picture),
    }),
  );
  const features: HomePlanFeature[] = [
    { icon: picture('device-home'), title: 'Internet', desc: [`Downloads at ${speedOf(megabits)}`, 'Unlimited data'] },
    { icon: picture('device-router'), title: 'Equipment', desc: ['Wi-Fi 6 router', 'Free installation'] },
  ];
  // Fee choices, TV packs and features travel as JSON text inside the plan, so a reader has to
  // parse these three fields once more.
  return {
    planId: id,
    planName: nameOf(plan),
    displayName: speedOf(megabits) + (plan.suffix ?? ''),
    displayNameDesc: plan.about,
    promotionIconUrl: picture(plan.hasTvPacks ? 'pack-plus' : 'device-router'),
    banner: picture(plan.banner),
    contract: 24,
    planFee: JSON.stringify(planFee),
    tvPack: plan.hasTvPacks ? JSON.stringify(tvPack) : undefined,
    planFeaturesDesc: JSON.stringify(features),
    channel: plan.hasNoChannels ? undefined : `${plan.hasTvPacks ? 72 : 20} channels on zelvo TV`,
    faq: atSite('/sites/default/files/plans/frequently-asked-questions.pdf'),
    tnc: atSite('/sites/default/files/plans/terms-and-conditions.pdf'),
    orderable: plan.orderable ?? 'Y',
    micrositeUrl: atSite(plan.orderable === 'N' ? `${sitePages.register.path}?planId=` : sitePages.home.path),
    productCategory: 'Fibre Broadband',
    planType: plan.hasTvPacks ? 'Bundle' : 'Broadband',
    planHybrid: 'N',
    hsiOffer: `HSI-${megabits}`,
    brandType: 'zelvo',
    custType: 'Consumer',
  };
}

/** All plans for an empty speed. */
export const plansOf = (speed: string | undefined, atSite: AtSite): HomePlan[] =>
  offers.filter(({ megabits }) => !speed || String(megabits) === speed).map((plan) => toPlan(plan, atSite));

/** The extras of a plan, with devices between the others as in the real catalogue. */
export function extrasOf(plan: Offer, atSite: AtSite): HomeAddonProduct[] {
  // Leaves out the id, since the groups carry it under different keys: `deviceId` for calls and
  // devices, `productId` for packs.
  const entry = (deviceOfferingGrp: string, { name, about, picture, ringgit }: Extra): HomeAddonProduct => ({
    deviceOfferingGrp,
    deviceName: name,
    marketingName: name,
    marketingDesc: about,
    monthlyRc: ringgit,
    icon: atSite(pictureOf(picture)),
  });
  // A plan without devices gets one row that says 'No data' in their place. Plans that lack all
  // extras aren't told apart here; the route turns them away before.
  return [
    ...callPlans.map((calls) => ({ ...entry('IDD', calls), deviceId: calls.id, packageId: `${calls.id}-24` })),
    ...(plan.lacks === 'devices'
      ? [{ deviceOfferingGrp: 'Device', deviceName: 'No data' }]
      : devices.map((device) => ({ ...entry('Device', device), deviceId: device.id, itemSku: `SKU-${device.id}` }))),
    ...packs.map((pack) => ({ ...entry('TVPack', pack), productId: pack.id })),
  ];
}

/** The name of something that is sold with this plan, and is not sold out. */
export function extraNameOf(plan: Offer, id: string): string | undefined {
  // Just 'Out of Stock' blocks a sale: HOME-TV-65 gives undefined, while HOME-TAB-11 with its 'Low
  // Stock' still gives its name.
  if (scarceHomeDevices[`SKU-${id}`] === 'Out of Stock') return undefined;
  // The plan's own options are added after this, so they are found even where `lacks` shuts out
  // the rest, and the mesh is sold just with a plan that lists it.
  const sold = plan.lacks === 'extras' ? [] : [...callPlans, ...packs, ...(plan.lacks ? [] : devices)];
  return [...sold, ...(plan.options ?? [])].find((known) => known.id === id)?.name;
}
