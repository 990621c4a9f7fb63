import { useEffect } from 'react';
import { View } from 'react-native';
import { Picture } from '@/components/base/pictures/Picture';
import { Text } from '@/components/base/Text';
import { CardView } from '@/components/lists/CardView';
import { addonCategoryOf, FREE_BOX } from '@/config/addOns/addonCategories';
import { navigate } from '@/routes/navigate';
import type { AddonCampaignEntry } from '@/services/types/offers';
import { findEntry, type ServiceSelection } from '@/store/accounts/accountInfoUtils';
import { getAddonCampaign } from '@/store/accounts/addon.requests';
import { internetLogin } from '@/store/accounts/lines';
import { getAddonServices } from '@/store/addOns/getAddon.requests';
import { type SelectedService, setSelectedAddon } from '@/store/addOns/setAddon';
import { setSelectedAddonService } from '@/store/addOns/setAddon.requests';
import { moeAnalyticsLog } from '@/store/analytics/engagement';
import { logEvent } from '@/store/analytics/firebase.requests';
import { single } from '@/store/guards';
import { isStillFor } from '@/store/request';
import { type AppThunk, type RootState, useAppDispatch, useAppSelector } from '@/store/store';
import { withBusy } from '@/store/ui/withBusy';

/** What the page knows of its service. The list of products adds the rest. */
const serviceOf = ({ serviceObj: service, acctObj: account }: ServiceSelection, state: RootState): SelectedService => ({
  customerAccountNo: findEntry(state.persist.cacheState.accounts.list_of_accounts, account)?.CustomerAccount.caId,
  billingAccountNo: account.id,
  name: account.billingName,
  contactNo: account.phone,
  email: account.email,
  addressId: service.addressId,
  addressType: service.Type,
  unitNo: service.UnitLot,
  floorNo: service.FloorNo,
  buildingName: service.BuildingName,
  streetType: service.StreetType,
  streetName: service.StreetName,
  section: service.Section,
  postcode: service.Postcode,
  city: service.City,
  state: service.State,
  country: service.Country,
  serviceName: internetLogin(service),
});

const openCampaign = single(
  (campaign: AddonCampaignEntry, selection: ServiceSelection): AppThunk<Promise<void>> =>
    async (dispatch, getState) => {
      const { campaignCategory, campaignDetailTitle: api1 } = campaign;
      const before = getState();
      dispatch(setSelectedAddon({ ...campaign, userBillingAccountNo: selection.acctObj.id }));
      const kind = addonCategoryOf(campaignCategory).spelling.services;
      await withBusy(() => dispatch(getAddonServices(kind)));
      const now = getState();
      if (!isStillFor(before, now) || now.nav.screenState !== before.nav.screenState) return;
      dispatch(setSelectedAddonService(serviceOf(selection, now)));
      dispatch(moeAnalyticsLog({ id: 'SA16', screenName: now.nav.activeScreen, api1 }));
      logEvent('SA16', { api1 });
      navigate(campaignCategory === FREE_BOX ? 'SpecialOffer' : 'AddOnProduct2');
    },
);

/** What can be added to a fibre service at the moment. */
export function AddonCampaignCards(selection: ServiceSelection) {
  const dispatch = useAppDispatch();
  const campaigns = useAppSelector((state) => state.accounts.addon.addonCampaign);

  // biome-ignore lint/correctness/useExhaustiveDependencies: an empty answer is an answer.
  useEffect(() => {
    if (campaigns.length === 0) void dispatch(getAddonCampaign());
  }, [dispatch]);

  return campaigns.map((campaign) => (
    <CardView
      key={campaign.campaignDetailTitle}
      aria-label={campaign.campaignDetailTitleDescription}
      onPress={() => void dispatch(openCampaign(campaign, selection))}
      style={{ overflow: 'hidden' }}
    >
      <Picture address={campaign.campaignBannerurl} style={{ aspectRatio: 20 / 13 }} />
      <View style={{ gap: 8, padding: 16 }}>
        <Text isBold type={{ textSize: 'Header' }}>
          {campaign.campaignDetailTitleDescription}
        </Text>
        <Text type={{ textSize: 'Description2' }}>{campaign.campaignDetailDescription}</Text>
        <Text isBold type={{ textSize: 'Description', textColor: 'userTypeColor' }} style={{ textAlign: 'center' }}>
          FIND OUT MORE
        </Text>
      </View>
    </CardView>
  ));
}
