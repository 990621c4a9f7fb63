/*
 * Builds the catalogue of home plans. `plan` works out a full record from a speed, a group and a
 * price: the group gives the banner and the bundled features, and an `Offer` states what is out of
 * the ordinary. Each call of `makePlans` makes new records, but the features in `groups` are
 * shared by the plans of a group, so they must not be edited through one plan.
 */
import type { PlanFeature, PlanRecord } from '@/services/types/changePlan';
import { type PictureName, pictureOf } from '../core/pictures/pictures';

/** A plan with what only the operator knows of it. */
interface Plan {
  /**
   * The part that is sent to the app. `needsVisit` is kept beside it, so that listing the records
   * doesn't reveal it.
   */
  record: PlanRecord;
  /** Somebody has to come to make the change. */
  needsVisit: boolean;
}

const MEGABIT = 1_000_000;

const feature = (picture: PictureName, title: string, desc: string[], contents: string[] = []): PlanFeature => ({
  icon: pictureOf(picture),
  title,
  desc,
  contents,
});

const router = feature('device-router', 'Wi-Fi 6 router', ['Installed for you']);

/**
 * `satisfies` checks the shape but keeps the exact keys, so `plan` accepts only these three group
 * names.
 */
const groups = {
  Internet: { banner: 'fibre', features: [router] },
  'Internet and TV': {
    banner: 'packs',
    features: [router, feature('device-box', 'zelvo TV', ['Watch at home and on the go'], ['60 channels', 'Plus Box'])],
  },
  Gigabit: {
    banner: 'wifi',
    features: [
      feature('device-mesh', 'Mesh Wi-Fi', ['For large homes'], ['Two access points']),
      feature('device-phone', 'Voice', ['Free calls in the country']),
    ],
  },
} satisfies Record<string, { banner: PictureName; features: PlanFeature[] }>;

/**
 * What is left out means a plan that is recommended, can be ordered and needs no visit.
 */
interface Offer {
  isRecommended?: boolean;
  isOrderable?: boolean;
  needsVisit?: boolean;
  /**
   * Spread last over the record, so it beats the derived values, and an explicit undefined blanks
   * one out. A second plan of the same speed needs its own id here: ids come from the speed alone,
   * and a search by id stops at the first match.
   */
  more?: Partial<PlanRecord>;
}

/** A plan of the catalogue. Speeds of 1 and 2 are gigabits. */
function plan(speed: number, group: keyof typeof groups, price: number, offer: Offer = {}): Plan {
  const { isRecommended = true, isOrderable = true, needsVisit = false, more } = offer;
  // A speed of 2 becomes 2000 megabits, with the id PLAN-2000, the name "zelvo Home 2Gbps" and a
  // bandwidth of 2,000,000,000, while 300 stays PLAN-300. Plans slower than 10 Mbps can't be
  // expressed this way.
  const isGigabit = speed < 10;
  const megabits = isGigabit ? speed * 1000 : speed;
  const name = `zelvo Home ${speed}${isGigabit ? 'Gbps' : 'Mbps'}`;
  const { banner, features } = groups[group];
  return {
    needsVisit,
    record: {
      id: `PLAN-${megabits}`,
      name,
      speed,
      bandWidthInBps: megabits * MEGABIT,
      group,
      price,
      isRecommendedBySorvane: isRecommended,
      planDetailsApp: [{ displayName: name, banner: pictureOf(banner), orderableMivra: isOrderable ? 'Y' : 'N' }],
      planBundles: [
        feature('device-home', 'Unlimited internet', [`Downloads at up to ${speed} ${isGigabit ? 'Gbps' : 'Mbps'}`]),
        ...features,
      ],
      faq: '/plans/frequently-asked-questions.pdf',
      tnc: '/plans/terms-and-conditions.pdf',
      productNameDisplay: `${name} RM${price}`,
      backendValue: name,
      ...more,
    },
  };
}

/** The catalogue of home plans. It is as untidy as the real one: two records are not for sale. */
export const makePlans = (): Plan[] => [
  plan(500, 'Internet and TV', 159),
  plan(1, 'Gigabit', 289, { needsVisit: true }),
  plan(800, 'Internet and TV', 229, { isOrderable: false }),
  plan(100, 'Internet', 99, { isRecommended: false }),
  plan(300, 'Internet', 129),
  plan(2, 'Gigabit', 349, { needsVisit: true }),
  plan(30, 'Internet', 79, { isRecommended: false, isOrderable: false }),
  plan(100, 'Internet', 89, { more: { id: 'n/a' } }),
  plan(300, 'Internet', 119, { more: { id: 'PLAN-300-OLD', planDetailsApp: undefined } }),
];
