import { endpoints } from '@/config/backEnd/endpoints';
import type { FavouriteAccountEntry } from '@/services/types/accounts';
import { getFavouriteAccountV2, setFavouriteAccountV2 } from '@/store/accounts/favourite.requests';
import { getInternetUsage } from '@/store/accounts/internetUsage.requests';
import { getQuickLinks, setQuickLinks } from '@/store/home/quickLinks.requests';
import { loadServerMessages } from '@/store/messages/notificationOneSignal.requests';
import { getFunZelvoContent } from '@/store/offers/campaign.requests';
import type { Outcome } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { tnpsEligibility } from '@/store/support/ticket.requests';
import { freshStore } from '@/testing/openScreen';

// The back end for development always sends a whole envelope; the real one does not.
test.each<[keyof typeof endpoints, AppThunk<Promise<Outcome<unknown>>>, unknown]>([
  ['getFavouriteAccount', getFavouriteAccountV2(), []],
  ['getFavouriteAccount', setFavouriteAccountV2({} as FavouriteAccountEntry), undefined],
  ['getBroadbandUsage', getInternetUsage({ serviceId: 'aina' }), { timelineUsage: [] }],
  ['quickLinksSettings', getQuickLinks(), []],
  ['quickLinksSettings', setQuickLinks([]), undefined],
  ['getAllNotificationFromOneSignal', loadServerMessages(), []],
  ['checkEligibility', tnpsEligibility(), { Eligibility: 'N' }],
  ['getFunZelvoContent', getFunZelvoContent(), {}],
])('an answer of %s counts unless its envelope says no (%#)', async (endpoint, ask, response) => {
  const { store, gateway } = freshStore({ signedInAs: 'aina' });
  const outcomes = [];
  for (const status of [undefined, { code: '201' }, { type: 'NOK' }, { code: '500' }]) {
    gateway.plan(endpoints[endpoint], { body: { status, response } });
    outcomes.push((await store.dispatch(ask)).ok);
  }
  expect(outcomes).toEqual([true, true, false, false]);
});
