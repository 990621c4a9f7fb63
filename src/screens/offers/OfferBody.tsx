/*
 * Lays out an offer's page and carries out its two buttons. On focus it loads the devices of the
 * offer's category into the store, from which the list is drawn. A press is logged first; then a
 * free box has its services fetched before the next page opens, while other categories go straight
 * to their services page. The focus effect and the retry share loadDevices, and both buttons share
 * take and the isRedeeming flag.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { TitleSection } from '@/components/base/separators';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { Line } from '@/components/lists/Line';
import { SupportWrapper } from '@/components/offers/SupportWrapper';
import { YoutubeSpecialContent } from '@/components/offers/YoutubeSpecialContent';
import { ScrollView } from '@/components/page/ScrollView';
import { addonCategoryOf, FREE_BOX } from '@/config/addOns/addonCategories';
import type { AddonOffer, OfferPress } from '@/config/offers/addonOffers';
import { TealiumService } from '@/platform/vendors/tealiumService';
import { navigate } from '@/routes/navigate';
import { MainDescription } from '@/screens/offers/MainDescription';
import { OfferProductList } from '@/screens/offers/OfferProductList';
import type { AddonDevice } from '@/services/types/addOns';
import { mayHaveMesh6 } from '@/store/addOns/checkAddon';
import { devicesOf } from '@/store/addOns/getAddon';
import { getAddonDevices, getAddonServices } from '@/store/addOns/getAddon.requests';
import { type SelectedAddon, setSelectedDeviceAddon } from '@/store/addOns/setAddon';
import { moeAnalyticsLog } from '@/store/analytics/engagement';
import { logEvent } from '@/store/analytics/firebase.requests';
import { stateNow } from '@/store/getStore';
import { type AppThunk, useAppDispatch, useAppSelector } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

/**
 * Fetches the devices of one category, then acts on the first of them. After a failure or an empty
 * answer it stops, so nothing is selected and no view is tracked.
 */
const loadDevices =
  (category: string, deviceCategory: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const outcome = await dispatch(getAddonDevices(deviceCategory));
    const first = outcome.ok && devicesOf(getState(), deviceCategory)?.[0];
    if (!first) return;
    // Only a free box is selected without the customer choosing.
    if (category === FREE_BOX) dispatch(setSelectedDeviceAddon(first));
    if (category === 'MESH') TealiumService.trackEvent('mesh_view', { screen_name: 'Mesh Wi-Fi' });
  };

/**
 * Both the press and its fields are optional: without them nothing is logged, and the screen name
 * falls back to 'SpecialOffer'.
 */
const logPress =
  ({ event, engagement = [], screenName = 'SpecialOffer' }: OfferPress = {}): AppThunk =>
  (dispatch) => {
    if (event) logEvent(event);
    for (const id of engagement) dispatch(moeAnalyticsLog({ id, screenName }));
  };

const redeem =
  (box: AddonDevice): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Remembered so that a customer who has moved elsewhere while the services load is not pulled
    // to the product page.
    const before = getState().nav.screenState;
    // A screen above this one may have selected another device since the list came.
    dispatch(setSelectedDeviceAddon(box));
    // Awaited, so the request has ended before the product page opens.
    await dispatch(getAddonServices(FREE_BOX));
    if (getState().nav.screenState === before) navigate('AddonProductDetails2');
  };

/** One device of each name: the last, in the place of the first. */
const withoutVariants = (devices: AddonDevice[]) => [
  ...new Map(devices.map((device) => [device.deviceName, device])).values(),
];

/** What there is to know of an offer, between the two buttons that take it. */
export function OfferBody({ offer, kind }: { offer: SelectedAddon; kind: AddonOffer }) {
  const { campaignCategory: category, campaignDetailTitle: title } = offer;
  const dispatch = useAppDispatch();
  // The category is spelled differently for the product request. A customer who may have Mesh 6
  // gets 'Mesh Wifi 6' for a MESH offer; otherwise the table of categories supplies the name.
  const deviceCategory =
    useAppSelector(mayHaveMesh6) && category === 'MESH' ? 'Mesh Wifi 6' : addonCategoryOf(category).spelling.products;
  const devices = useAppSelector((state) => devicesOf(state, deviceCategory));
  // An error counts only when devicesOf gives a list for this category, even an empty one. While
  // it gives none, the page is still loading and offers no retry.
  const hasFailed = useAppSelector((state) => devices && state.addon.getAddon.devicesError !== null);
  const [isRedeeming, setIsRedeeming] = useState(false);
  // A ref and not a state, since changing it need not draw the page again.
  const hasAsked = useRef(false);

  // The store has one list: a screen above this one may have asked for another.
  useFocusEffect(
    useCallback(() => {
      // The first focus always loads, even if the store already holds this category. Later ones
      // load only if the list has been replaced by another category's, so coming back from a page
      // that left it alone costs no request.
      if (!hasAsked.current || !devicesOf(stateNow(), deviceCategory)) {
        void dispatch(loadDevices(category, deviceCategory));
      }
      hasAsked.current = true;
    }, [dispatch, category, deviceCategory]),
  );

  const label = category === FREE_BOX ? 'REDEEM NOW' : 'GET IT NOW';
  // Runs for both buttons, which differ only in what they log. For a free box, an empty list
  // brings up a dialog; while the list is still undefined a press is logged and does nothing more.
  function take(press?: OfferPress) {
    dispatch(logPress(press));
    if (category !== FREE_BOX) navigate('AddOnServices2');
    else if (devices?.length === 0) dialogBoxList('REWARDS_DEALS_NOT_AVAILABLE');
    else if (devices?.[0]) {
      // Turns on the waiting state of both buttons, since they share this flag, until redeem has
      // finished.
      setIsRedeeming(true);
      void dispatch(redeem(devices[0])).then(() => setIsRedeeming(false));
    }
  }

  // For devices named A, B, A the list shows two rows: the second A in first place, then B.
  // Redeeming still uses the full list, so it takes the first A.
  const models = devices && kind.hasVariants ? withoutVariants(devices) : devices;
  // Keeps the documents for which this offer has an address. The link field names the property of
  // the offer to read, and its value becomes the path of the row; a missing or empty one drops the
  // row, and with no rows left the Support title goes too.
  const documents = kind.documents.flatMap(({ link, ...row }) => (offer[link] ? [{ ...row, path: offer[link] }] : []));
  return (
    <>
      <ScrollView>
        <MainDescription offer={offer} label={label} isRedeeming={isRedeeming} onPress={() => take(kind.topButton)} />
        <OfferProductList
          title={title}
          models={models}
          category={category}
          onRetry={hasFailed ? () => void dispatch(loadDevices(category, deviceCategory)) : undefined}
        />
        {kind.guides.length > 0 && <TitleSection name={`${title} Video Guide`} />}
        {kind.guides.map((guide) => (
          <YoutubeSpecialContent
            key={guide.VideoDescription}
            data={{ ...guide, campaignCategory: category }}
            customHorizontalMargin={15}
          />
        ))}
        {documents.length > 0 && <TitleSection name="Support" />}
        <SupportWrapper>
          {documents.map((row) => (
            <Line key={row.title} {...row} category={category} />
          ))}
        </SupportWrapper>
      </ScrollView>
      <BottomActionButton content={label} isLoading={isRedeeming} onPress={() => take(kind.bottomButton)} />
    </>
  );
}
