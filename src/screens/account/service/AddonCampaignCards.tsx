/*
 * Draws a card for each add-on campaign in the store, and asks for the campaigns when there are
 * none yet. Pressing a card dispatches a thunk that reports the title to both analytics services
 * and then opens the screen for the category.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { CardView } from '@/components/CardView';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { navigate } from '@/navigation/routes';
import type { AddonCampaignEntry } from '@/services/homeTypes';
import { getAddonCampaign } from '@/store/accounts/addon.requests';
import { logEvent } from '@/store/analytics/firebase.requests';
import { moeAnalyticsLog } from '@/store/engagement';
import { type AppThunk, useAppDispatch, useAppSelector } from '@/store/store';

const openCampaign =
  ({ campaignCategory, campaignDetailTitle: api1 }: AddonCampaignEntry): AppThunk =>
  (dispatch, getState) => {
    // Read and reported before navigating, while the active screen is still the one with the card.
    dispatch(moeAnalyticsLog({ id: 'SA16', screenName: getState().nav.activeScreen, api1 }));
    logEvent('SA16', { api1 });
    // Only this one category opens SpecialOffer; other values go to AddOnProduct2.
    navigate(campaignCategory === 'ZPBRM0' ? 'SpecialOffer' : 'AddOnProduct2');
  };

/** What can be added to a fibre service at the moment. */
export function AddonCampaignCards() {
  const dispatch = useAppDispatch();
  const campaigns = useAppSelector((state) => state.accounts.addon.addonCampaign);

  // biome-ignore lint/correctness/useExhaustiveDependencies: an empty answer is an answer.
  useEffect(() => {
    // Campaigns already in the store are not fetched again on mounting. If the array were a
    // dependency, an empty answer stored as a new array would run the effect again, and so on
    // without end.
    if (campaigns.length === 0) void dispatch(getAddonCampaign());
  }, [dispatch]);

  // An empty list draws nothing at all. The titles serve as keys, so they have to differ between
  // campaigns.
  return campaigns.map((campaign) => (
    <CardView
      key={campaign.campaignDetailTitle}
      aria-label={campaign.campaignDetailTitleDescription}
      onPress={() => dispatch(openCampaign(campaign))}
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
