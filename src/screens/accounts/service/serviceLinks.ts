import type { PlainRoute } from '@/routes/params';
import type { RootState } from '@/store/store';
import type { SubscribedAddon } from '@/utils/products/addOns';

/** What decides on the ways from a fibre service to television and streaming. */
export interface Facts {
  tvPacks: Pick<RootState['tvPacks'], 'tvPackDetails' | 'tvPackSubscribe' | 'tvPackUpgrade' | 'tvPackSwap'>;
  subscribedAddon: Pick<SubscribedAddon, 'category'>[];
  /** The streaming plans of the service; nothing while they are not known. */
  planSubscribed?: unknown[];
  addonOpenOrder: boolean;
  isNetflixAvailable: boolean;
}

interface Link {
  caption: string;
  route: PlainRoute;
  isShown: (facts: Facts) => boolean;
}

const holdsFreeBox = ({ subscribedAddon }: Facts) => subscribedAddon.some(({ category }) => category === 'ZPBRM0');
const hasNoPlans = ({ planSubscribed }: Facts) => planSubscribed?.length === 0;
const hasPack = ({ tvPacks }: Facts) => Object.keys(tvPacks.tvPackDetails).length > 0;

const links: Link[] = [
  {
    caption: 'SUBSCRIBE TV PACK with FREE ZPB',
    route: 'TvpackList',
    isShown: (facts) => facts.tvPacks.tvPackSubscribe && !holdsFreeBox(facts) && !facts.addonOpenOrder,
  },
  {
    caption: 'SUBSCRIBE TV PACK',
    route: 'TvpackList',
    isShown: (facts) => facts.tvPacks.tvPackSubscribe && holdsFreeBox(facts) && !facts.addonOpenOrder,
  },
  {
    caption: 'STREAMING APP ALA-CARTE',
    route: 'TvappAlacarteList',
    isShown: (facts) => hasNoPlans(facts) && !facts.addonOpenOrder,
  },
  {
    caption: 'UPGRADE TV PACK',
    route: 'TvpackList',
    isShown: ({ tvPacks, addonOpenOrder }) => (tvPacks.tvPackUpgrade || tvPacks.tvPackSwap) && !addonOpenOrder,
  },
  {
    caption: 'ACTIVATE MY STREAMING APPS',
    route: 'MainEntertainment',
    isShown: (facts) => hasPack(facts) && hasNoPlans(facts) && !facts.addonOpenOrder,
  },
  {
    caption: 'MY ENTERTAINMENT',
    route: 'MainEntertainment',
    isShown: ({ planSubscribed }) => Boolean(planSubscribed?.length),
  },
  {
    caption: 'ACTIVATE NETFLIX',
    route: 'TvappNetflixToken',
    isShown: (facts) => facts.isNetflixAvailable && hasNoPlans(facts),
  },
];

export const serviceLinks = (facts: Facts) => links.filter(({ isShown }) => isShown(facts));
