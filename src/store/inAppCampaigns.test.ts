import { waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { navigationRef } from '@/navigation/routes';
import { deliver } from '@/platform/deliveries';
import { told } from '@/platform/outsideServices';
import { inAppCampaignService, openCampaign } from '@/store/inAppCampaigns';
import { getOfferDataSuccess } from '@/store/offer';
import { openScreen } from '@/testing/openScreen';

const here = () => navigationRef.getCurrentRoute()?.name;
const wish = (keyValuePair: Record<string, string>) =>
  deliver({ id: 1, kind: 'inApp', payload: { customAction: { keyValuePair: keyValuePair as never } } });

async function start() {
  const { store } = await openScreen('About', { signedInAs: 'aina' });
  store.dispatch(getOfferDataSuccess([{ campaignCategory: 'MESH' } as never]));
  await inAppCampaignService.initialize();
  return store;
}

test.each([
  [{ category: 'zelvomobile', code: 'PLAN' }, 'PlanDetails'],
  [{ category: 'reward', code: '42' }, 'RewardsScreen'],
  [{ category: 'MESH' }, 'SpecialOffer'],
  [{ category: 'ZPB' }, 'Home'],
  [{ category: 'navigation', screen: 'Inbox' }, 'Inbox'],
  [{ category: 'navigation', screen: 'Account' }, 'Account'],
  [{ category: 'navigation', screen: 'Secret' }, 'About'],
  [{ category: 'navigation', screen: 'PdfView' }, 'About'],
  [{ category: 'navigation', screen: 'Nowhere' }, 'About'],
  [{ category: 'mesh' }, 'About'],
  [{ category: 'constructor' }, 'About'],
])('a tap inside the app on %j leads to %s', async (keyValuePair, route) => {
  await start();
  wish(keyValuePair);
  await waitFor(() => expect(here()).toBe(route));
});

test('a campaign opens web pages, and nothing else outside the app', async () => {
  await start();
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  for (const value of ['javascript:alert(1)', 'tel:100', 'dodirad://secret', 'https://www.example.com/']) {
    wish({ category: 'url', value });
  }
  expect(open.mock.calls).toEqual([['https://www.example.com/']]);
});

test.each([
  [{ category: 'MESH', code: 'MESH' }, 'SpecialOffer'],
  [{ category: 'ZPB', code: 'ZPB' }, 'Home'],
  [{ category: 'ZELVO', code: 'PLAN' }, 'PlanDetails'],
  [{ category: 'toString' }, 'Home'],
])('a message about %j leads to %s', async (campaign, route) => {
  await start();
  openCampaign(campaign);
  await waitFor(() => expect(here()).toBe(route));
});

test('places are watched only where the phone may be found', async () => {
  await start();
  expect(told.findLast(({ call }) => call === 'monitorGeofences')?.values).toEqual([false]);
});
