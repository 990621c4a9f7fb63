/*
 * Builds the catalogue of home plans in the shape that the app's change-plan API expects. Each row
 * of the catalogue gives speed, group, price and exceptions, and one builder derives the id,
 * names, bandwidth and bundles from them. Every call of the catalogue function makes new plan
 * records, though plans of one group share the same bundle objects.
 */
import type { ChangePlanProduct } from '@/services/api/changePlanApi';

/** A plan with what only the operator knows of it. */
export interface Plan {
  record: ChangePlanProduct;
  /** Somebody has to come to make the change. */
  needsVisit: boolean;
}

const MEGABIT = 1_000_000;

/**
 * What departs from an ordinary plan. Left out, a plan is recommended, orderable and needs no
 * visit.
 */
interface Offer {
  isRecommended?: boolean;
  isOrderable?: boolean;
  needsVisit?: boolean;
  /**
   * Spread last into the record, so it replaces derived fields. A second plan of 100 or 300 needs
   * its own id here, as both would otherwise derive the same one.
   */
  more?: Partial<ChangePlanProduct>;
}

/**
 * Bundles that follow the plan's own unlimited bundle. The keys are also the only group names that
 * the builder accepts.
 */
const groups = {
  Internet: [{ icon: '/plans/router.png', title: 'Wi-Fi router', desc: ['Installed for you'], contents: [] }],
  'Internet and TV': [
    {
      icon: '/plans/television.png',
      title: 'zelvo TV',
      desc: ['Watch at home and on the go'],
      contents: ['60 channels', 'Plus Box'],
    },
  ],
  Gigabit: [
    { icon: '/plans/mesh.png', title: 'Mesh Wi-Fi', desc: ['For large homes'], contents: ['Two access points'] },
    { icon: '/plans/call.png', title: 'Voice', desc: ['Free calls in the country'], contents: [] },
  ],
};

/** A plan of the catalogue. Speeds of 1 and 2 are gigabits. */
function plan(speed: number, group: keyof typeof groups, price: number, offer: Offer = {}): Plan {
  const { isRecommended = true, isOrderable = true, needsVisit = false, more } = offer;
  // A speed of 2 gives 2000 megabits, so the id is PLAN-2000, the bandwidth 2,000,000,000 and the
  // name "zelvo Home 2Gbps". A speed of 500 stays 500 and gives PLAN-500. The record's own speed
  // keeps the number as given.
  const megabits = speed < 10 ? speed * 1000 : speed;
  const name = `zelvo Home ${speed < 10 ? `${speed}Gbps` : `${speed}Mbps`}`;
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
      planDetailsApp: [{ displayName: name, banner: '/plans/home.png', orderableMivra: isOrderable ? 'Y' : 'N' }],
      planBundles: [
        {
          icon: '/plans/router.png',
          title: `${name} unlimited`,
          desc: ['No limit on what you download'],
          contents: [],
        },
        ...groups[group],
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
