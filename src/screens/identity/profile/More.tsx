import { Share } from 'react-native';

import type { GlyphName } from '@/components/base/pictures/Glyph';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Button } from '@/components/buttons/Button';
import type { EventId } from '@/config/analytics/events';
import { URL } from '@/config/backEnd/url';
import { settings } from '@/config/settings';
import { appMetrics } from '@/platform/appMetrics';
import { navigate } from '@/routes/navigate';
import { ProfileLine } from '@/screens/identity/profile/ProfileLine';
import { Section } from '@/screens/identity/profile/Section';
import { logEvent } from '@/store/analytics/firebase.requests';
import { openOwnStorePage } from '@/store/core/deviceInfo.requests';
import { logoutDispatch } from '@/store/identity/profile.signOut';
import { useIsSignedIn } from '@/store/identity/useIsSignedIn';
import { useAppDispatch } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

const openDocument = (caption: string, uri: string) => navigate('PdfView', { uri, cache: false, caption });

const share = () =>
  Share.share(
    { message: settings.downloadLink },
    {
      dialogTitle: 'Manage your zelvo account on the go with myzelvo App',
      excludedActivityTypes: ['com.apple.UIKit.activity.PostToTwitter'],
    },
  ).catch(() => undefined);

const rows: { caption: string; icon: GlyphName; open: () => unknown; event?: EventId<never> }[] = [
  {
    caption: 'Terms of Use',
    icon: 'feather:file-text',
    open: () => openDocument('Terms of Use', URL.drupal.vevedoRedezTnC),
    event: 'MP04',
  },
  {
    caption: 'Privacy Notice',
    icon: 'feather:eye',
    open: () => openDocument('Privacy Notice', URL.drupal.privacyNotice),
    event: 'MP07',
  },
  { caption: 'Rate this app', icon: 'feather:star', open: openOwnStorePage },
  { caption: 'Share this app', icon: 'feather:share-2', open: share, event: 'MP10' },
  { caption: 'About', icon: 'feather:info', open: () => navigate('About'), event: 'MP11' },
];

export function More() {
  const dispatch = useAppDispatch();
  const { colors } = useTheme();
  const isSignedIn = useIsSignedIn();

  const confirmLogout = () => {
    dialogBoxList('CONFIRMATION_LOG_OUT', () => dispatch(logoutDispatch(true)));
    logEvent('MP14');
  };

  return (
    <Section title="More">
      {rows.map(({ caption, icon, open, event }) => (
        <ProfileLine
          key={caption}
          caption={caption}
          icon={icon}
          hasRule
          onPress={() => {
            void open();
            if (event) logEvent(event);
          }}
        />
      ))}
      <ProfileLine caption="Version" icon="fa:clone" disabled>
        <Text isBold type={{ textSize: 'Description' }} style={{ color: colors.imageIconColor }}>
          v{appMetrics.appVersionForDisplay()}
        </Text>
      </ProfileLine>
      {isSignedIn && (
        <Button type="Logout" onPress={confirmLogout} style={{ height: 35, marginTop: 20 }}>
          Logout
        </Button>
      )}
    </Section>
  );
}
