import { environment } from '@/config/backEnd/api';
import { appMetrics } from '@/platform/appMetrics';
import { Geocode } from '@/platform/maps/geocode';
import { isLocationAllowed } from '@/platform/maps/location';
import { openWebPage } from '@/platform/openAddress';
import { engagement } from '@/platform/vendors/engagement';
import type { CampaignData, InAppAction } from '@/platform/vendors/messageTypes';
import { navigate } from '@/routes/navigate';
import { getStore, stateNow } from '@/store/getStore';
import { getAllNotificationFromMoengage } from '@/store/messages/notificationMoe.requests';
import { openFromOutside, openNamedRoute } from '@/store/messages/openFromOutside';
import { openPlans } from '@/store/mobileSignUp/openPlans';
import { offerOfPlan, setSelectedPlan } from '@/store/mobileSignUp/ostra';
import { offerOf, showAddonOffer } from '@/store/offers/openOffer';
import { openVoucher } from '@/store/rewards/openReward';
import { asText } from '@/utils/text';

/** Opens the plan that a code names, if the catalogue that is loaded has it. */
function openLoadedPlan(code?: string): void {
  const { dispatch, getState } = getStore();
  if (code && offerOfPlan(getState(), code)) {
    dispatch(setSelectedPlan(code));
    navigate('PlanDetails');
  } else navigate('Home');
}

/** Opens the voucher that a code names, if it is among those that the member has loaded. */
function openHeldVoucher(code: unknown, otherwise: 'RewardsScreen' | 'Home'): void {
  const { myRewardsItems = [] } = stateNow().rewards.rewards.myRewards;
  const voucher = asText(code) && myRewardsItems.find(({ vouchers_ID }) => asText(vouchers_ID) === asText(code));
  if (voucher) openVoucher(voucher);
  else navigate(otherwise);
}

/** Opens the offer of a category, if the customer has one. */
function openOffer(category?: string): void {
  const { dispatch, getState } = getStore();
  const offer = offerOf(getState(), category);
  if (offer) dispatch(showAddonOffer(offer));
  else navigate('Home');
}

type Wish = InAppAction['customAction']['keyValuePair'];

/** Where a tap on a message inside the app leads, by its category. */
const wishes: Record<string, (wish: Wish) => unknown> = {
  zelvomobile: ({ code = '' }) => openFromOutside(() => getStore().dispatch(openPlans({ productCode: code }))),
  reward: ({ code }) => openFromOutside(() => openHeldVoucher(code, 'RewardsScreen')),
  MESH: ({ category }) => openFromOutside(() => openOffer(category)),
  ZPB: ({ category }) => openFromOutside(() => openOffer(category)),
  url: ({ value = '' }) => openWebPage(value),
  navigation: ({ screen = '' }) => openNamedRoute(screen),
};

/** Where a message of the inbox leads, by the category of what it promotes. */
const campaigns: Record<string, (campaign: CampaignData) => void> = {
  MESH: ({ code }) => openOffer(code),
  ZPB: ({ code }) => openOffer(code),
  ZELVO: ({ code }) => openLoadedPlan(code),
  REWARD: ({ code }) => openHeldVoucher(code, 'Home'),
};

export function openCampaign(campaign: CampaignData): void {
  const { category = '' } = campaign;
  const open = Object.hasOwn(campaigns, category) ? campaigns[category] : undefined;
  openFromOutside(() => (open ? open(campaign) : navigate('Home')));
}

function openInbox(): void {
  void getStore().dispatch(getAllNotificationFromMoengage());
  setTimeout(() => navigate('Inbox'), 45);
}

export const inAppCampaignService = {
  /** Lets campaigns reach the customer: inside the app, by messages, and where the customer is. */
  async initialize(): Promise<void> {
    engagement.start(environment.moengageAppId, openInbox);
    if (appMetrics.isIos || !stateNow().persist.deviceInfo.isHMS) {
      engagement.showInApp(({ customAction: { keyValuePair: wish } }) => {
        if (Object.hasOwn(wishes, wish.category)) wishes[wish.category]?.(wish);
      });
    }
    const isAllowed = await isLocationAllowed().catch(() => false);
    // Geofences begin with the phone's last position, which this brings up to date.
    if (isAllowed) void Geocode.getCurrentLocation();
    engagement.monitorGeofences(isAllowed);
  },
};
