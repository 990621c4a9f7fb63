import { act, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Geocode } from '@/platform/maps/geocode';
import * as location from '@/platform/maps/location';
import { deliver } from '@/platform/vendors/deliveries';
import { told } from '@/platform/vendors/outsideServices';
import { navigate } from '@/routes/navigate';
import type { RouteName } from '@/routes/params';
import { inAppCampaignService, openCampaign } from '@/store/messages/inAppCampaigns';
import { getProductList } from '@/store/mobileSignUp/ostra.requests';
import { getOfferDataSuccess } from '@/store/offers/offer';
import { getMyRewardsSuccess } from '@/store/rewards/vouchers';
import { openScreen } from '@/testing/openScreen';
import { here } from '@/testing/shown';
import { signUpPlans } from '@/testing/signUp';

const wish = (keyValuePair: Record<string, string>) =>
  deliver({ id: 1, kind: 'inApp', payload: { customAction: { keyValuePair: keyValuePair as never } } });

async function start() {
  const { store } = await openScreen('About', { signedInAs: 'aina' });
  store.dispatch(getOfferDataSuccess([{ campaignCategory: 'MESH' } as never]));
  store.dispatch(getMyRewardsSuccess({ myRewardsItems: [{ id: 43 }, { id: 1, vouchers_ID: 42 }] }));
  await store.dispatch(getProductList());
  await inAppCampaignService.initialize();
  return store;
}

/** Where a customer who reads about the app ends up, for each of these. */
async function follow<Way>(ways: [Way, RouteName][], go: (way: Way) => void): Promise<void> {
  await start();
  for (const [way, route] of ways) {
    await act(async () => navigate('About'));
    go(way);
    await waitFor(() => expect([way, here()]).toEqual([way, route]));
  }
}

test('a tap inside the app leads where it promises, and to no screen that only the app opens', () =>
  follow(
    [
      [{ category: 'zelvomobile', code: 'PLAN' }, 'PlanDetails'],
      [{ category: 'reward', code: '42' }, 'RewardsDetailsScreen'],
      [{ category: 'reward', code: '43' }, 'RewardsScreen'],
      [{ category: 'reward' }, 'RewardsScreen'],
      [{ category: 'MESH' }, 'SpecialOffer'],
      [{ category: 'ZPB' }, 'Home'],
      [{ category: 'navigation', screen: 'Inbox' }, 'Inbox'],
      [{ category: 'navigation', screen: 'Account' }, 'Account'],
      [{ category: 'navigation', screen: 'Secret' }, 'About'],
      [{ category: 'navigation', screen: 'PdfView' }, 'About'],
      [{ category: 'navigation', screen: 'Nowhere' }, 'About'],
      [{ category: 'mesh' }, 'About'],
      [{ category: 'constructor' }, 'About'],
    ],
    wish,
  ));

test('a campaign opens web pages, and nothing else outside the app', async () => {
  await start();
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  for (const value of ['javascript:alert(1)', 'tel:100', 'dodirad://secret', 'https://www.example.com/']) {
    wish({ category: 'url', value });
  }
  expect(open.mock.calls).toEqual([['https://www.example.com/']]);
});

test('a message leads to what it is about, and otherwise to Home', () =>
  follow(
    [
      [{ category: 'MESH', code: 'MESH' }, 'SpecialOffer'],
      [{ category: 'ZPB', code: 'ZPB' }, 'Home'],
      [{ category: 'ZELVO', code: signUpPlans.value }, 'PlanDetails'],
      [{ category: 'ZELVO', code: 'PLAN' }, 'Home'],
      [{ category: 'REWARD', code: '42' }, 'RewardsDetailsScreen'],
      [{ category: 'REWARD', code: '43' }, 'Home'],
      [{ category: 'toString' }, 'Home'],
    ],
    openCampaign,
  ));

test.each([false, true])('places are watched only where the phone may be found: %s', async (isAllowed) => {
  jest.spyOn(location, 'isLocationAllowed').mockResolvedValue(isAllowed);
  const locate = jest.spyOn(Geocode, 'getCurrentLocation').mockResolvedValue(undefined);
  await start();
  expect(told.findLast(({ call }) => call === 'monitorGeofences')?.values).toEqual([isAllowed]);
  expect(locate.mock.calls.length > 0).toBe(isAllowed);
});
