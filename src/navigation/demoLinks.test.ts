import { act } from '@testing-library/react-native';
import { openBrowserAsync } from 'expo-web-browser';
import { Linking } from 'react-native';

import { homeOfferTaps } from '@/config/offers/offers';
import { isQuickLink } from '@/config/quickLinks';
import { openLink } from '@/navigation/openLink';
import { deliver } from '@/platform/vendors/deliveries';
import { isRoute, navigationRef } from '@/routes/navigate';
import { openBanner, openPromotion, openPromotionPage } from '@/screens/home/offers/openPromotion';
import { getDeepLink } from '@/store/core/deeplink.requests';
import { getHomeGreetings } from '@/store/home/greetings.requests';
import { isForTelevision } from '@/store/home/promotions';
import { getPromoV2 } from '@/store/home/promotions.requests';
import { openCampaign } from '@/store/messages/inAppCampaigns';
import { offerOfPlan } from '@/store/mobileSignUp/ostra';
import { getOfferv3 } from '@/store/offers/offer.requests';
import { openOffer } from '@/store/offers/openOffer';
import { type RootState, store } from '@/store/store';
import { comeToRest, openScreen } from '@/testing/openScreen';
import { demoDeliveries } from '../../backend/core/pages/controlPage';
import { type AtSite, sitePages } from '../../backend/core/sitePages';

jest.mock('expo-web-browser', () => ({ ...jest.requireActual('expo-web-browser'), openBrowserAsync: jest.fn() }));

type Way = [name: string, follow: () => unknown];

/** All that the demo operator has told the app to lead somewhere. */
function waysOf({ deeplink, happenings, persist }: RootState, atSite: AtSite): Way[][] {
  const table = deeplink.deepLinkConfig;
  if (!table) throw new Error('The demo has no table of links');
  const paths = Object.values(table.config.screens).flatMap((target) =>
    typeof target === 'string' ? target : Object.values(target.screens),
  );
  const { moreForYouItems = [], offer } = persist.greetings;
  return [
    paths.map((path) => [`dodirad://${path}`, () => openLink(`dodirad://${path}`, table)]),
    offer.offerData.map((one) => [one.campaignName, () => store.dispatch(openOffer(one, homeOfferTaps))]),
    happenings.promotions.list_of_promo.map((one) => [
      one.header,
      () => (isForTelevision(one) ? openPromotionPage : openPromotion)(one),
    ]),
    moreForYouItems.map((banner) => [banner.image, () => openBanner(banner)]),
    Object.entries(demoDeliveries(atSite)).flatMap(([label, { kind, category, ...rest }]): Way[] => {
      if (!category) return [];
      const keyValuePair = { category, ...rest };
      if (kind !== 'inApp') return [[label, () => openCampaign(keyValuePair)]];
      return [[label, () => deliver({ id: 1, kind, payload: { customAction: { keyValuePair } } })]];
    }),
  ];
}

// The screens are only named here, not drawn: `routes.test.tsx` draws each.
test('every link, offer, promotion, banner and campaign of the demo leads to a screen or to a page of its site', async () => {
  const { gateway } = await openScreen('Home', { signedInAs: 'aina' });
  const { atSite, personOf } = gateway.operator;
  for (const load of [getDeepLink, getOfferv3, getPromoV2, getHomeGreetings]) {
    await act(async () => void (await store.dispatch(load())));
  }
  await comeToRest(gateway);
  const kinds = waysOf(store.getState(), atSite);
  expect(kinds.map((ways) => ways.length)).not.toContain(0);

  const reached: string[] = [];
  const reach = async (place: string) => void reached.push(place);
  jest.spyOn(Linking, 'openURL').mockImplementation(reach);
  jest.mocked(openBrowserAsync).mockImplementation(reach as never);
  jest.spyOn(navigationRef, 'dispatch').mockImplementation((action) => {
    const { name, params } = (action as { payload: { name: string; params?: { screen: string } } }).payload;
    void reach(name === 'Tab' && params ? params.screen : name);
  });

  const pages = Object.values(sitePages).map(({ path }) => atSite(path));
  const astray: Record<string, string> = {};
  for (const [name, follow] of kinds.flat()) {
    await act(async () => void (await follow()));
    await comeToRest(gateway);
    const [place = 'nowhere'] = reached.splice(0);
    const isKnown = isRoute(place) || pages.includes(place);
    // Whatever finds no target falls back on one of these two.
    if (!isKnown || place === 'Home' || place === 'DeepLinkPark') astray[name] = place;
    const plan = store.getState().ostra.ostra.selectedPlanName;
    if (place === 'PlanDetails' && plan && !offerOfPlan(store.getState(), plan)) astray[name] = `no plan ${plan}`;
  }
  expect(astray).toEqual({ 'dodirad://home': 'Home', 'dodirad://old-campaign': 'DeepLinkPark' });
  expect(personOf('aina')?.quickLinks.filter(({ title }) => !isQuickLink(title))).toEqual([]);
});
