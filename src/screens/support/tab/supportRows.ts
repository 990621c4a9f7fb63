import type { GlyphName } from '@/components/base/pictures/Glyph';
import { environment } from '@/config/backEnd/api';
import { ASSETS } from '@/config/look/assets';
import { settings } from '@/config/settings';
import { navigate } from '@/routes/navigate';
import { logEvent } from '@/store/analytics/firebase.requests';
import { beginSignUp } from '@/store/broadbandSignUp/beginSignUp';
import { openChatbot } from '@/store/identity/profile.links';
import { openFixora } from '@/store/support/openFixora';
import { dialogBoxList, internetConnectionCheck } from '@/store/ui/dialogBoxList';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';

/** Who looks for help, and on which phone. */
export interface Visitor {
  isSignedIn: boolean;
  isPersonal: boolean;
  isHMS: boolean;
}

export interface SupportRow {
  caption: string;
  icon: GlyphName;
  /** The first words of the description. */
  highlight?: string;
  description: string;
  action: (visitor: Visitor) => unknown;
  /** Without it the row is there for everybody. */
  visible?: (visitor: Visitor) => boolean;
}

export const tools: readonly SupportRow[] = [
  {
    caption: 'Fibre Coverage Checker',
    icon: ASSETS.coverageChecker,
    description: 'Find out fibre access availability in your area',
    visible: ({ isHMS }) => !isHMS,
    action() {
      beginSignUp('coverage');
      navigate('GeoLocation');
    },
  },
  {
    caption: 'Fixora',
    icon: ASSETS.fixora,
    description: 'Access our free tool to guide you to improve your internet experience.',
    action: openFixora,
  },
  {
    caption: 'Internet Usage',
    icon: ASSETS.internetUsage,
    description: 'View, monitor your Internet usage and consumption',
    action: () => navigate('InternetUsage'),
  },
  {
    caption: 'Bill Insights',
    icon: 'ionic:receipt-outline',
    description: "Get monthly insights for your Zelvo account's bill and payment",
    visible: ({ isSignedIn }) => isSignedIn,
    action: () => navigate('BillSummary'),
  },
  {
    caption: 'Relocate Zelvo',
    icon: 'ionic:home-outline',
    description: 'Relocate to your new home',
    visible: ({ isSignedIn, isPersonal }) => isSignedIn && isPersonal,
    action() {
      logEvent('A81');
      navigate('HomeServices', { isMovingHome: true });
    },
  },
];

const askToSignIn = () => dialogBoxList('LIVECHAT_LOGIN', () => void internetConnectionCheck(() => navigate('Login')));

export const furtherAssistance: readonly SupportRow[] = [
  {
    caption: 'Chat with Tavra',
    icon: ASSETS.chatWithUs,
    description: "I'm just a tap away. Chat with me for further assistance on your account",
    action: ({ isSignedIn }) => (isSignedIn ? openChatbot() : askToSignIn()),
  },
  {
    caption: 'X',
    icon: 'ionic:logo-x',
    highlight: 'TWEET US',
    description: ' for help in under 280 characters!',
    action: () => inAppBrowserService.open(settings.socialPages.x),
  },
  {
    caption: 'Facebook',
    icon: 'ionic:logo-facebook',
    highlight: 'PRIVATE MESSAGE US',
    description: ' and we will find your solution.',
    action: () => inAppBrowserService.open(settings.socialPages.facebook),
  },
  {
    caption: 'Submit Feedback',
    icon: ASSETS.submitFeedback,
    description: 'Drop us an email if you would like to give us feedbacks about our service.',
    action() {
      logEvent('S18');
      navigate('FeedbackForm');
    },
  },
  {
    caption: 'DevovAdere',
    icon: 'ionic:storefront-outline',
    description: 'If you need to speak with us face to face, meet us at the nearest outlet to you',
    action: () => inAppBrowserService.open(`${environment.basePortalURL}/support/find-orbel-point`),
  },
];
