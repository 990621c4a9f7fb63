/*
 * Holds a table of partners and a table of offers, and answers which offers a plan, a type or a TV
 * pack contains. The queries filter one array and hand out its own objects, so other code can
 * compare offers by identity. `toEntry` joins an offer with its partner in the shape that
 * catalogues and entitlements share, while `takesLoginId` judges a login id by merchant number.
 */
import { NETFLIX } from '@/config/streaming';
import type { StreamingAppOffer } from '@/utils/products/streamingApps';
import { shortPackName } from '@/utils/products/tvPackNames';
import type { Account } from '../accounts/accounts';
import type { AtSite } from '../core/sitePages';

interface Partner {
  merchant: number;
  name: string;
  loginType: 'mobile' | 'email' | 'zelvo';
  colour: string;
  instruction?: string;
}

/** The makers of streaming apps, by the names of their logos. */
export const partners = {
  netflix: { merchant: NETFLIX, name: 'Netflix', loginType: 'email', colour: '#b3121b' },
  disney: { merchant: 21, name: 'Disney+ Hotstar', loginType: 'mobile', colour: '#12307a' },
  viewlo: { merchant: 31, name: 'Viewlo', loginType: 'zelvo', colour: '#e8590c' },
  dramora: { merchant: 32, name: 'Dramora', loginType: 'mobile', colour: '#c2255c' },
  cinevo: { merchant: 33, name: 'Cinevo', loginType: 'email', colour: '#5f3dc4' },
  kidolo: { merchant: 34, name: 'Kidolo', loginType: 'email', colour: '#e09b00' },
  arenix: { merchant: 35, name: 'Arenix', loginType: 'email', colour: '#2b8a3e' },
  dokuvi: { merchant: 36, name: 'Dokuvi', loginType: 'email', colour: '#0b7285' },
  layaro: { merchant: 37, name: 'Layaro', loginType: 'zelvo', colour: '#495057' },
  animvo: { merchant: 38, name: 'Animvo', loginType: 'email', colour: '#9c36b5' },
  melodo: { merchant: 39, name: 'Melodo', loginType: 'mobile', colour: '#1971c2' },
  komedo: {
    merchant: 40,
    name: 'Komedo',
    loginType: 'email',
    colour: '#d9480f',
    instruction: 'Komedo will send you a code to sign in with.',
  },
  golvio: { merchant: 41, name: 'Golvio', loginType: 'zelvo', colour: '#087f5b' },
} satisfies Record<string, Partner>;

/**
 * `satisfies` on the table keeps its literal keys, so a partner added there becomes a valid id
 * here.
 */
export type PartnerId = keyof typeof partners;

type PlanType = 'Bundle' | 'Soft Bundle' | 'Ala Carte';

/** An app as a plan sells it. */
export interface Offer {
  partner: PartnerId;
  plan: string;
  type: PlanType;
  /**
   * Whole cents: `9_90` is 990, which `toEntry` lists as 9.9. Apps that are included in a plan
   * have 0.
   */
  cents: number;
  omgId?: string;
}

const included = (type: PlanType, plan: string, ...apps: PartnerId[]): Offer[] =>
  apps.map((partner) => ({ partner, plan, type, cents: 0 }));

/**
 * The plan whose apps can replace a switchable one.
 */
export const SWAP_PLAN = 'P11';
/** Netflix alone, as it comes with some internet plans. */
export const NETFLIX_PLAN = 'P9';

/**
 * The order matters: without an `omgId`, `toEntry` derives one from the position, so the first
 * offer gets 100 and viewlo in P2, at index 6, gets 106. An offer inserted in between shifts the
 * ids after it, and a copied offer is not found by `indexOf`.
 */
const offers: Offer[] = [
  ...included('Bundle', 'P1', 'netflix', 'disney', 'cinevo', 'arenix', 'dokuvi', 'layaro'),
  ...included('Bundle', 'P2', 'viewlo', 'dramora', 'disney'),
  ...included('Bundle', 'P4', 'netflix', 'viewlo', 'dramora', 'cinevo'),
  ...included('Bundle', SWAP_PLAN, 'arenix', 'melodo', 'disney', 'layaro'),
  ...included('Soft Bundle', 'P20', 'kidolo'),
  ...included('Soft Bundle', 'P23', 'dokuvi', 'golvio'),
  { partner: 'melodo', plan: 'P7', type: 'Ala Carte', cents: 12_00 },
  { partner: 'komedo', plan: 'P7', type: 'Ala Carte', cents: 9_90 },
  { partner: 'animvo', plan: 'P7', type: 'Ala Carte', cents: 15_50 },
  { partner: 'golvio', plan: 'P8', type: 'Ala Carte', cents: 18_30, omgId: '70' },
  ...included('Bundle', NETFLIX_PLAN, 'netflix'),
];

export const offersOf = (plan: string | undefined) => offers.filter((offer) => offer.plan === plan);
export const offersOfType = (type: PlanType) => offers.filter((offer) => offer.type === type);

/**
 * Throws on a pair that no plan sells, so a mistyped row of demo data fails at once instead of
 * giving an app without an offer.
 */
export function offerOf(plan: string, partner: PartnerId): Offer {
  const offer = offersOf(plan).find((other) => other.partner === partner);
  if (!offer) throw new Error(`${plan} does not hold ${partner}`);
  return offer;
}

/** The bundle of a TV pack, by the pack's short name. */
export const bundleOf = (shortName = '') => offersOf(shortName && (shortName.includes('Ultimate') ? 'P4' : 'P2'));

export const bundleOfAccount = ({ home }: Account) =>
  bundleOf(shortPackName(home?.subscribed.tvPackDetails?.ProductName, 'bundle'));

/**
 * The plan is part of the id because a partner can be in several: melodo is `P11-MELODO` in one
 * and `P7-MELODO` in another. Orders are matched against this text.
 */
export const productIdOf = ({ plan, partner }: Offer) => `${plan}-${partner.toUpperCase()}`;

/** An offer as a catalogue lists it. */
export function toEntry(offer: Offer, atSite: AtSite): StreamingAppOffer {
  // The annotation widens the literal type, in which most partners have no `instruction`, so that
  // the default can apply.
  const { merchant, name, loginType, instruction = '' }: Partner = partners[offer.partner];
  return {
    ottMerchantId: merchant,
    ottName: name,
    ottIconPath: atSite(`/ott/lib/logo/${offer.partner}.png`),
    ottPlanId: offer.plan,
    ottProductId: productIdOf(offer),
    ottOmgId: offer.omgId ?? String(100 + offers.indexOf(offer)),
    ottLoginType: loginType,
    ottPrice: offer.cents / 100,
    ottSequence: merchant,
    ottVerificationInstruction: instruction,
  };
}

/** Whether a partner takes a login id. Somebody else has the account's own number at one of them. */
export function takesLoginId(merchant: unknown, loginId: unknown, { phone }: Account): boolean {
  // Compared strictly, so the text '31' matches no merchant, though the number 31 does.
  const partner = Object.values(partners).find((known) => known.merchant === merchant);
  if (!partner || typeof loginId !== 'string' || !loginId.trim() || loginId.includes('taken')) return false;
  return partner !== partners.dramora || loginId !== phone;
}
