import { LinearGradient } from 'expo-linear-gradient';

import { NormalSeparator } from '@/components/base/separators';
import { useTheme } from '@/components/base/useTheme';
import { Banners } from '@/components/lists/CardSlider';
import { TileGrid } from '@/components/lists/TileGrid';
import { homeOfferTaps } from '@/config/offers/offers';
import { navigate } from '@/routes/navigate';
import { OfferTile } from '@/screens/home/offers/OfferTile';
import { ownsKelva } from '@/store/accounts/accountInfoUtils';
import { moeAnalyticsLog } from '@/store/analytics/engagement';
import { useIsSignedIn } from '@/store/identity/useIsSignedIn';
import type { EligibleOffer } from '@/store/offers/offer';
import { openOffer } from '@/store/offers/openOffer';
import { type AppThunk, type RootState, useAppDispatch, useAppSelector } from '@/store/store';

/** Television needs a fibre account of one's own. */
const mayHaveTelevision = ({ persist: { profile, cacheState } }: RootState) =>
  profile.isCustomer && ownsKelva(cacheState.accounts.list_of_accounts);

const openTile =
  (offer: EligibleOffer): AppThunk =>
  (dispatch, getState) => {
    dispatch(moeAnalyticsLog({ id: 'SA12', screenName: getState().nav.activeScreen, api1: offer.merchantName }));
    dispatch(openOffer(offer, homeOfferTaps));
  };

/** The campaigns that this customer may take part in. */
export function SpecialOffer() {
  const dispatch = useAppDispatch();
  const { accent } = useTheme();
  const isSignedIn = useIsSignedIn();
  const hasTelevision = useAppSelector(mayHaveTelevision);
  const offers = useAppSelector((state) => state.persist.greetings.offer.offerData);
  const fun = useAppSelector((state) => state.campaign.campaign.funZelvoContent);

  const shown = hasTelevision ? offers : offers.filter(({ campaignCategory }) => campaignCategory !== 'TV PACKS');
  if (!isSignedIn || shown.length === 0) return null;
  return (
    <LinearGradient colors={[`${accent}1f`, `${accent}00`]} style={{ marginTop: 20 }}>
      <NormalSeparator header="Special Offer For You" subHeader="Get more value with your Zelvo subscription" />
      {fun && (
        <Banners label={fun.title} list={[{ image: fun.tileBanner, onPress: () => navigate('CampaignWebView') }]} />
      )}
      <TileGrid>
        {shown.map((offer) => (
          <OfferTile
            key={`${offer.campaignCategory} ${offer.campaignName} ${offer.userBillingAccountNo}`}
            picture={offer.campaignBannerurl ?? ''}
            title={offer.campaignDetailTitle}
            text={offer.campaignDescription}
            onPress={() => dispatch(openTile(offer))}
          />
        ))}
      </TileGrid>
    </LinearGradient>
  );
}
