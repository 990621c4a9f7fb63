/*
 * Holds the campaigns that customers see and decides who may take part in them. The two are joined
 * by the category: a flag from eligibility names the campaign whose campaignCategory is the same
 * text. Eligibility narrows the accounts to the customer's own open ones, then lets each word
 * asked produce its entries. Contract renewal and the list of add-ons are separate views, on the
 * accounts and on the campaigns. Nothing here changes an account.
 */
import dayjs from 'dayjs';

import type { AddonCampaignEntry, CampaignOffer, CustomerContracts, EligibilityEntry } from '@/services/types/offers';
import { type Account, heldBy } from '../accounts/accounts';
import { mayHaveMesh6 } from '../addOns/addOns';
import { type PictureName, pictureOf } from '../core/pictures/pictures';
import type { AtSite } from '../core/sitePages';
import type { Person } from '../identity/people';

/**
 * For example, mesh and faq give /sites/default/files/campaigns/mesh-faq.pdf. The path has no
 * origin yet.
 */
const document = (picture: PictureName, kind: string) => `/sites/default/files/campaigns/${picture}-${kind}.pdf`;

/**
 * Derives the id, banner and document links from the picture name, so two campaigns with one
 * picture would share an id. The expiry date is worked out when the list is built as the module
 * loads, not at each request. Fields in the last argument win over the derived ones.
 */
const offer = (
  campaignCategory: string,
  picture: PictureName,
  [campaignDetailTitle, campaignDescription, campaignDetailDescription]: [string, string, string],
  more: Partial<CampaignOffer> = {},
): CampaignOffer => ({
  campaignId: `C-${picture}`,
  campaignCategory,
  campaignName: campaignDetailTitle,
  campaignBannerurl: pictureOf(picture),
  campaignFaqLink: document(picture, 'faq'),
  campaignTncLink: document(picture, 'terms'),
  campaignDetailTitle,
  campaignDescription,
  campaignDetailDescription,
  campaignExpiryDate: dayjs().add(2, 'month').format('D MMMM YYYY'),
  merchantName: 'Zelvo',
  ...more,
});

/**
 * Kept apart from the builder because only some campaigns have a warranty document.
 */
const withWarranty = (picture: PictureName) => ({ campaignWarrantyPolicy: document(picture, 'warranty') });

/** The campaigns for customers, the most wanted first. Who may take part in which is a matter of `eligibility`. */
export const offers: CampaignOffer[] = [
  offer(
    'MESH',
    'mesh',
    [
      'Mesh Wi-Fi',
      'Wi-Fi in every room, paid with your bill',
      'Two access points make one network for the whole home. Walk from room to room without losing a word.',
    ],
    withWarranty('mesh'),
  ),
  offer(
    'ZPB',
    'plus-box',
    [
      'Plus Box',
      'Television and streaming in one box',
      'All channels and apps with one remote control, in 4K and with voice search. RM 10 a month.',
    ],
    withWarranty('plus-box'),
  ),
  offer(
    'SMARTDEVICE',
    'smart-device',
    [
      'Smart Devices',
      'Tablets and televisions on your monthly bill',
      'Choose a device and pay for it in 24 parts, together with your fibre.',
    ],
    { campaignName: 'SMARTDEVICE' },
  ),
  offer('SMARTHOME', 'smart-home', [
    'Smart Home',
    'Lights, locks and cameras that know you',
    'See who is at the door and switch off the lights from wherever you are. The starter set has all you need.',
  ]),
  offer('TV PACKS', 'packs', [
    'Ultimate Packs',
    'Ten streaming apps, one price',
    'More than 70 channels and up to ten streaming apps. Change your pack whenever your taste does.',
  ]),
  offer('CROSSCAMPAIGN', 'bundle', [
    'Home and Mobile',
    'RM 30 off every month for fibre customers',
    'Add a mobile plan to your fibre and save on both, for as long as you keep them.',
  ]),
  offer('5G', 'five-g', [
    'Your line is ready for 5G',
    'Switch it on at no extra cost',
    'Your SIM card and your plan can do more than they do. Switch 5G on in your account.',
  ]),
  offer(
    'ZPBRM0',
    'free-box',
    [
      'Free Plus Box',
      'Yours at RM 0 for 24 months',
      'A thank-you to loyal customers: the Plus Box without the monthly fee. Redeem it before the boxes are gone.',
    ],
    withWarranty('free-box'),
  ),
  offer('OSTRADEVICEBUNDLE', 'phone', [
    'A phone with your plan',
    'Orbel phones from RM 29 a month',
    'Pick a phone, pick a plan, pay for both together.',
  ]),
];

/**
 * Without an account the answer is ELIGIBLE and carries no number. With one, the status of its
 * first service decides, and the number follows as the third flag. An account without services is
 * therefore NOT ELIGIBLE.
 */
const entry = (category: string, account?: Account, Priority?: string): EligibilityEntry => {
  const isActive = !account || account.services[0]?.Status === 'Active';
  const flags = [category, isActive ? 'ELIGIBLE' : 'NOT ELIGIBLE'];
  return { EligibilityFlags: account ? [...flags, account.number] : flags, Priority };
};

/** The fibre accounts of a customer and, where they have one, their first mobile account. */
interface Owned {
  /**
   * Typed as never empty, so each campaign can take the first home without a check. Eligibility
   * keeps this promise by returning early when there is none.
   */
  homes: [Account, ...Account[]];
  /**
   * The 5G campaign gives no entry when this is missing.
   */
  mobile?: Account;
  isBusiness: boolean;
}

/** What each word that the app asks with is answered by. */
const campaigns: Record<string, (owned: Owned) => EligibilityEntry[]> = {
  // One word, up to three categories: a private customer gets all three, a business only REWARD.
  CROSSCAMPAIGN: ({ homes: [home], isBusiness }) => [
    // The app sells no mobile plans to businesses.
    ...(isBusiness ? [] : [entry('CROSSCAMPAIGN'), entry('OSTRADEVICEBUNDLE')]),
    entry('REWARD', home),
  ],
  // The one word answered for every fibre account: two homes give two entries, each with its own
  // verdict and number. The others look at the first home or at no home.
  MESH: ({ homes }) => homes.map((home) => entry('MESH', home, '1')),
  ZPB: ({ homes: [home] }) => [entry('ZPB', home, '2')],
  ZPBRM0: ({ homes: [home] }) => [entry('ZPBRM0', home, '3')],
  '5G': ({ mobile }) => (mobile ? [entry('5G', mobile)] : []),
  // The word and the category differ here. The flag has to read TV PACKS, as that is the category
  // of the campaign in the list above.
  TVPACK: ({ homes: [home] }) => [entry('TV PACKS', home)],
  SMARTDEVICE: ({ homes: [home] }) => [entry('SMARTDEVICE', home)],
  'MESH WIFI 6': ({ homes: [home] }) => (mayHaveMesh6(home) ? [entry('MESH WIFI 6', home)] : []),
  SMARTHOME: ({ homes: [home] }) => [entry('SMARTHOME', home)],
};

/** In which campaigns a customer may take part, of those that were asked about. They are all made for fibre customers. */
export function eligibility(
  person: Person,
  accounts: Account[],
  asked: string[],
  isBusiness: boolean,
): EligibilityEntry[] {
  // Drops accounts that are held through a link and those that are closed. What is left keeps the
  // order of heldBy, which settles which home counts as the first.
  const own = heldBy(person, accounts).flatMap(({ account, link }) => (link || account.isClosed ? [] : [account]));
  // Taking the first home apart from the rest lets the compiler see a list that is not empty, once
  // the check below has passed.
  const [home, ...others] = own.filter(({ customer }) => customer.system === 'KELVA');
  // Without a fibre account of their own, customers get an empty list, even for campaigns that
  // name no account and for 5G.
  if (!home) return [];
  // Only the first mobile account counts, so 5G gives one entry at most.
  const mobile = own.find(({ customer }) => customer.system === 'QUASOR');
  // Answers follow the order of the words asked, and a word asked twice is answered twice. Unknown
  // words are dropped without an error. The hasOwn check matters for words such as "constructor",
  // which a plain lookup would find on the object's prototype and then call.
  return asked
    .filter((word) => Object.hasOwn(campaigns, word))
    .flatMap((word) => campaigns[word]?.({ homes: [home, ...others], mobile, isBusiness }) ?? []);
}

/** The customer's own fibre services: those that are active may renew their contract. */
export const contractsOf = (person: Person, accounts: Account[]): CustomerContracts => ({
  ServiceInfoList: heldBy(person, accounts)
    .flatMap(({ account, link }) => (!link && account.customer.system === 'KELVA' ? account.services : []))
    .map(({ ServiceID, Status }) => ({ ServiceID, ServiceLabel: Status === 'Active' ? 'ELIGIBLE' : 'NOTELIGIBLE' })),
});

/**
 * One shared list for all customers. The answers start empty.
 */
export const renewalQuestions = [
  { questionType: 'NUMBER', question: 'How many people live in your home?', answer: '' },
  { questionType: 'TEXT', question: 'What would make you stay for two more years?', answer: '' },
];

/**
 * Only a filter: the result keeps the order of the campaigns above, so ZPBRM0 comes last because
 * it stands last there. Each word must equal a campaignCategory exactly, or its campaign drops out
 * without an error.
 */
const addons = ['MESH', 'ZPB', 'SMARTDEVICE', 'SMARTHOME', 'ZPBRM0'];

/** What can be added to a fibre service now. */
export const addonCampaigns = (atSite: AtSite): AddonCampaignEntry[] =>
  offers
    .filter(({ campaignCategory }) => addons.includes(campaignCategory))
    .map(({ campaignCategory, campaignBannerurl = '', campaignDetailDescription = '', ...campaign }) => ({
      campaignCategory,
      campaignBannerurl: atSite(campaignBannerurl),
      campaignDetailTitle: campaign.campaignDetailTitle,
      campaignDetailTitleDescription: campaign.campaignDescription,
      campaignDetailDescription,
    }));
