import { openWebPage } from '@/platform/openAddress';
import { TealiumService } from '@/platform/vendors/tealiumService';
import { navigate } from '@/routes/navigate';
import type { MoreForYouItem } from '@/services/types/home';
import { logEvent } from '@/store/analytics/firebase.requests';
import { getStore } from '@/store/getStore';
import type { PromotionItem } from '@/store/home/promotions';
import { openNamedRoute } from '@/store/messages/openFromOutside';
import { openPlans } from '@/store/mobileSignUp/openPlans';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';
import { fileNameOf } from '@/utils/text';

/** Pages whose visitors are counted, by a part of their addresses. */
const counted = { '/smartdevice/mobile': 'click_device_bundle', '/zelvo-experience': 'click_combo_mesh_zpb' };

function openPage({ link }: PromotionItem): void {
  for (const [part, event] of Object.entries(counted)) {
    if (link.includes(part)) TealiumService.trackEvent(event, { screen_name: 'home', tealium_event: event });
  }
  void openWebPage(link);
}

/** Categories that lead to a screen of the app. */
const screens = new Map<string, (promotion: PromotionItem) => void>([
  ['REWARD', (rewardsItem) => navigate('RewardsScreen', { rewardsItem })],
  ['OSTRAMOBILE', ({ code }) => void getStore().dispatch(openPlans({ planType: 'Ultimate Plan', productCode: code }))],
]);

const logAndOpen = (open: (promotion: PromotionItem) => void) => (promotion: PromotionItem) => {
  if (promotion.image.uri) {
    logEvent('H32', { info: promotion.header });
    logEvent('H15', { campaignName: fileNameOf(promotion.image.uri) });
  }
  open(promotion);
};

export const openPromotionPage = logAndOpen(openPage);

/** Opens what is promoted: a screen of the app for some categories, its page when it has no category. */
export const openPromotion = logAndOpen((promotion) =>
  (promotion.category ? screens.get(promotion.category) : openPage)?.(promotion),
);

/** A banner names a page, or a screen of the app. */
export function openBanner({ image, link }: MoreForYouItem): void {
  if (image) {
    logEvent('H33', { info: link });
    logEvent('H14', { campaignName: fileNameOf(image) });
  }
  if (/^https?:/i.test(link)) void inAppBrowserService.open(link);
  else openNamedRoute(link);
}
