import type { QuickLinkTitle } from '@/config/quickLinks';
import { settings } from '@/config/settings';
import { openAddress } from '@/platform/openAddress';
import { navigate } from '@/routes/navigate';
import { openTelevision, openWifiMap } from '@/screens/home/openService';
import { logEvent } from '@/store/analytics/firebase.requests';
import { openChatbot } from '@/store/identity/profile.links';
import type { AppThunk, RootState } from '@/store/store';
import { openFixora } from '@/store/support/openFixora';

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
  Fixora: openFixora,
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
