import { type OfferCategory, type OfferTaps, offeredPlans, offerRoutes } from '@/config/offers/offers';
import { navigate } from '@/routes/navigate';
import { type SelectedAddon, setSelectedAddon } from '@/store/addOns/setAddon';
import { moeLogEvents } from '@/store/analytics/engagement';
import { logEvent } from '@/store/analytics/firebase.requests';
import { openPlans } from '@/store/mobileSignUp/openPlans';
import type { EligibleOffer } from '@/store/offers/offer';
import type { AppThunk, RootState } from '@/store/store';
import { fileNameOf } from '@/utils/text';

/** The customer's first offer of a category. */
export const offerOf = (state: RootState, category?: string) =>
  state.persist.greetings.offer.offerData.find(({ campaignCategory }) => campaignCategory === category);

/** Opens the offer of an add-on, which is from now on the one to be ordered. */
export const showAddonOffer =
  (offer: SelectedAddon): AppThunk =>
  (dispatch) => {
    dispatch(setSelectedAddon(offer));
    navigate('SpecialOffer');
  };

/** What a tap on a special offer does. Nothing, for a category that the taps of its place don't name. */
export const openOffer =
  (offer: EligibleOffer, taps: OfferTaps): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { campaignName, campaignBannerurl } = offer;
    const category = offer.campaignCategory as OfferCategory;
    const tap = Object.hasOwn(taps, category) && taps[category];
    if (!tap) return;
    const screenName = getState().nav.activeScreen;
    const route = offerRoutes[category];
    if (route === 'SpecialOffer') dispatch(showAddonOffer(offer));
    else if (route === 'HomeServices') navigate(route, { title: 'Accounts' });
    else if (route === 'PlanDetails' || route === 'PlanList') await dispatch(openPlans(offeredPlans[route]));
    else navigate(route);
    if (tap.event) logEvent(tap.event, { campaignName });
    if (tap.engagement) dispatch(moeLogEvents({ id: tap.engagement, screenName, api1: fileNameOf(campaignBannerurl) }));
  };
