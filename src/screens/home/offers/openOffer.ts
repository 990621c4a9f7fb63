import { offerKinds } from '@/config/offers';
import { navigate } from '@/routes/navigate';
import { moeAnalyticsLog, moeLogEvents } from '@/store/analytics/engagement';
import { logEvent } from '@/store/analytics/firebase.requests';
import type { EligibleOffer } from '@/store/offers/offer';
import type { AppThunk } from '@/store/store';
import { fileNameOf } from '@/utils/text';

/** What a tap on a special offer does, by the category of its campaign. */
export const openOffer =
  ({ campaignCategory, campaignName, campaignBannerurl, merchantName }: EligibleOffer): AppThunk =>
  (dispatch, getState) => {
    const screenName = getState().nav.activeScreen;
    dispatch(moeAnalyticsLog({ id: 'SA12', screenName, api1: merchantName }));
    const kind = Object.hasOwn(offerKinds, campaignCategory) && offerKinds[campaignCategory];
    if (!kind) return;
    const { route, event, engagement } = kind;
    if (route === 'HomeServices') navigate(route, { title: 'Accounts' });
    else navigate(route);
    if (event) logEvent(event, { campaignName });
    if (engagement) dispatch(moeLogEvents({ id: engagement, screenName, api1: fileNameOf(campaignBannerurl) }));
  };
