import { useEffect } from 'react';
import { View } from 'react-native';
import { Picture } from '@/components/base/Picture';
import { Text } from '@/components/base/Text';
import { CardView } from '@/components/lists/CardView';
import { navigate } from '@/routes/navigate';
import type { AddonCampaignEntry } from '@/services/types/offers';
import { getAddonCampaign } from '@/store/accounts/addon.requests';
import { setSelectedAddon } from '@/store/addOns/setAddon';
import { moeAnalyticsLog } from '@/store/analytics/engagement';
import { logEvent } from '@/store/analytics/firebase.requests';
import { type AppThunk, useAppDispatch, useAppSelector } from '@/store/store';

const openCampaign =
  (campaign: AddonCampaignEntry, userBillingAccountNo: string): AppThunk =>
  (dispatch, getState) => {
    const { campaignCategory, campaignDetailTitle: api1 } = campaign;
    dispatch(setSelectedAddon({ ...campaign, userBillingAccountNo }));
    dispatch(moeAnalyticsLog({ id: 'SA16', screenName: getState().nav.activeScreen, api1 }));
    logEvent('SA16', { api1 });
    navigate(campaignCategory === 'ZPBRM0' ? 'SpecialOffer' : 'AddOnProduct2');
  };

/** What can be added to a fibre service at the moment. */
export function AddonCampaignCards({ billingAccountNo }: { billingAccountNo: string }) {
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
      onPress={() => dispatch(openCampaign(campaign, billingAccountNo))}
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
