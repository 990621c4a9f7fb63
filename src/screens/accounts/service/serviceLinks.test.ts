import { type Facts, serviceLinks } from '@/screens/accounts/service/serviceLinks';

const noPack = { tvPackDetails: {}, tvPackSubscribe: false, tvPackUpgrade: false, tvPackSwap: false };
const canSubscribe = { ...noPack, tvPackSubscribe: true };
const hasPack = { ...noPack, tvPackDetails: { ProductName: 'Family Pack' }, tvPackSwap: true };
const nothing: Facts = { tvPacks: noPack, subscribedAddon: [], addonOpenOrder: false, isNetflixAvailable: false };

test.each<[string, Partial<Facts>, string[]]>([
  ['nothing is known yet', { addonOpenOrder: true }, []],
  ['a pack can be had', { tvPacks: canSubscribe }, ['SUBSCRIBE TV PACK with FREE ZPB']],
  [
    'the free box is there already',
    { tvPacks: canSubscribe, subscribedAddon: [{ category: 'ZPBRM0' }] },
    ['SUBSCRIBE TV PACK'],
  ],
  ['an order is under way', { tvPacks: canSubscribe, planSubscribed: [], addonOpenOrder: true }, []],
  ['no streaming plan', { planSubscribed: [] }, ['STREAMING APP ALA-CARTE']],
  [
    'a pack, but no streaming plan yet',
    { tvPacks: hasPack, planSubscribed: [] },
    ['STREAMING APP ALA-CARTE', 'UPGRADE TV PACK', 'ACTIVATE MY STREAMING APPS'],
  ],
  ['streaming plans', { planSubscribed: [{}], addonOpenOrder: true }, ['MY ENTERTAINMENT']],
  ['Netflix waits', { planSubscribed: [], addonOpenOrder: true, isNetflixAvailable: true }, ['ACTIVATE NETFLIX']],
  ['Netflix before the plans are known', { isNetflixAvailable: true }, []],
])('ways on when %s', (_, facts, captions) =>
  expect(serviceLinks({ ...nothing, ...facts }).map(({ caption }) => caption)).toEqual(captions),
);
