import type { QuickLinkTitle } from '@/config/quickLinks';
import { settings } from '@/config/settings';
import { navigate } from '@/navigation/routes';
import { openAddress } from '@/platform/openAddress';
import { openTelevision, openWifiMap } from '@/screens/home/openService';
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
  'Wi-Fi Locator': openWifiMap,
  'Zelvo TV': (persist) => openTelevision(persist),
};

export const openQuickLink =
  (title: QuickLinkTitle): AppThunk =>
  (_, getState) => {
    logEvent('H26', { info: title });
    actions[title](getState().persist);
  };
