import type { QuickLinkTitle } from '@/config/quickLinks';
import { settings } from '@/config/settings';
import { URL } from '@/config/url';
import { navigate } from '@/navigation/routes';
import { openAddress } from '@/platform/openAddress';
import { ownsKelva } from '@/store/accounts/accountInfoUtils';
import { logEvent } from '@/store/analytics/firebase.requests';
import { inAppBrowserService } from '@/store/inAppBrowserService';
import { openChatbot } from '@/store/persist/profile.links';
import type { AppThunk, RootState } from '@/store/store';

const actions: Record<QuickLinkTitle, (persist: RootState['persist']) => unknown> = {
  'Link Account': ({ profile }) => {
    logEvent('A46');
    navigate(profile.token ? 'AccountAdd' : 'Login');
  },
  Notifications: () => {
    logEvent('H01');
    navigate('Inbox');
  },
  'Pay Bills': () => {
    logEvent('H05');
    navigate('PayScreen', { fromHome: true });
  },
  'Pay For Anyone': () => {
    logEvent('H05');
    navigate('PayScreen', { deeplinkParam: true });
  },
  Fixora: () => {
    logEvent('S04');
    void inAppBrowserService.open(settings.troubleshootingPage);
  },
  'Chat With Us': openChatbot,
  'Submit Feedback': () => openAddress(`mailto:${settings.supportMailbox}`),
  'Internet Usage': () => navigate('InternetUsage'),
  'Wi-Fi Locator': ({ deviceInfo }) => navigate(deviceInfo.isHMS ? 'HmsMapWifi' : 'MapWifi'),
  'Zelvo TV': ({ cacheState, profile }) => {
    if (ownsKelva(cacheState.accounts.list_of_accounts)) navigate('HomeServices');
    else void inAppBrowserService.open(URL.drupal[profile.userType === 'business' ? 'bizTvPage' : 'homeTvPage']);
  },
};

export const openQuickLink =
  (title: QuickLinkTitle): AppThunk =>
  (_, getState) => {
    logEvent('H26', { info: title });
    actions[title](getState().persist);
  };
