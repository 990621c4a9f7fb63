import { useWindowDimensions } from 'react-native';

import { Picture, usePictureSize } from '@/components/base/pictures/Picture';
import { Touchable } from '@/components/buttons/Touchable';
import { CardView } from '@/components/lists/CardView';
import { URL } from '@/config/backEnd/url';
import type { TallixMembership } from '@/services/types/rewards';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';
import { platformImage } from '@/utils/products/rewards';
import { asText } from '@/utils/text';

interface Props {
  details: TallixMembership;
}

/** Leads to the running game, or else to the member's page. */
export function RewardsCollectStamp({ details: { game_url, redirect_url, banner_url } }: Props) {
  // Lower on the narrowest phones, which would cut its words off.
  const height = Math.min(100, (useWindowDimensions().width - 30) / 3.3);
  const target = asText(game_url || redirect_url);
  if (!target) return null;
  return (
    <CardView
      aria-label="Rewards campaign"
      onPress={() => void inAppBrowserService.open(target)}
      style={{ overflow: 'hidden' }}
    >
      <Picture address={platformImage(banner_url) ?? URL.drupal.bannerSpin} style={{ height }} />
    </CardView>
  );
}

/** The first promotion of the platform, as wide as the page and never cut. */
export function PromotionBanner({ details }: Props) {
  const promotion = details.promo_info?.[0];
  const address = platformImage(promotion?.banner_url);
  const size = usePictureSize(address);
  if (!address) return null;

  const target = asText(promotion?.redirect_url);
  const picture = <Picture address={address} style={{ width: '100%', aspectRatio: size?.aspectRatio ?? 3.5 }} />;
  return target ? (
    <Touchable role="link" aria-label="Rewards promotion" onPress={() => void inAppBrowserService.open(target)}>
      {picture}
    </Touchable>
  ) : (
    picture
  );
}
