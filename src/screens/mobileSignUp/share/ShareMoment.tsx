/*
 * Shows a thank-you page with one tile for each network, and opens the operator's page there when
 * a tile is pressed. The tiles are drawn from the targets table, and share picks the address and
 * the way to open it by platform and by whether the network's app is there. Both ways off the
 * page, the button and the back key, run the same leave function.
 */
import { Platform, StyleSheet } from 'react-native';

import { Glyph, type GlyphName } from '@/components/base/pictures/Glyph';
import { Illustration } from '@/components/base/pictures/Illustration';
import { Row } from '@/components/base/Row';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { Touchable } from '@/components/buttons/Touchable';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { isSecure } from '@/config/backEnd/origins';
import { settings } from '@/config/settings';
import { isAppInstalled } from '@/platform/installedApps';
import { openAddress } from '@/platform/openAddress';
import { useBackKey } from '@/routes/backKey';
import { navigate } from '@/routes/navigate';
import { logEvent } from '@/store/analytics/firebase.requests';
import { setCartEmptyDeviceAddOn } from '@/store/mobileLines/device/deviceAddOn';
import { useAppDispatch } from '@/store/store';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';

/**
 * What share and the tiles need to know of one network.
 */
interface Target {
  /**
   * Shown under the logo, and also the tile's key, its label for screen readers and the app name
   * in the log, so it has to be unique among the targets.
   */
  caption: string;
  logo: GlyphName;
  /**
   * Read on Android alone, to find out whether the network's app is installed.
   */
  packageId: string;
  /** The operator's page on the network, and the link by which the network's own app shows it. */
  page: string;
  appLink: string;
}

const { twitter, facebook } = settings.shareTargets;

/**
 * For Twitter the link equals the page, so the same address opens with or without its app.
 * Facebook brings a separate link from the settings.
 */
const targets: Target[] = [
  { caption: 'TWITTER', logo: 'fa:twitter', packageId: 'com.twitter.android', ...twitter, appLink: twitter.page },
  { caption: 'FACEBOOK', logo: 'fa:facebook-square', packageId: 'com.facebook.katana', ...facebook },
];

async function share({ caption, packageId, page, appLink }: Target) {
  const log = () => logEvent('QO30', { appName: caption });
  log();
  if (Platform.OS === 'android') {
    // With the Facebook app installed this is its appLink, which goes to openAddress unless
    // isSecure accepts it; without the app it is the page, which opens in the browser above this
    // app.
    const address = (await isAppInstalled(packageId)) ? appLink : page;
    // The browser above the app takes only web pages.
    await (isSecure(address) ? inAppBrowserService.open(address) : openAddress(address));
    return;
  }
  // Elsewhere the web page is tried first, and the app's link only if openAddress reports that the
  // page did not open. No check for an installed app is made here.
  if (!(await openAddress(page))) await openAddress(appLink);
  log();
}

/** Thanks for the rating of an order, and invites the customer to tell others. */
export function ShareMoment() {
  const dispatch = useAppDispatch();
  const { colors, iconColor } = useTheme();
  // Empties the device cart before going home, so the items of the finished order do not stay in
  // it.
  const leave = () => {
    dispatch(setCartEmptyDeviceAddOn());
    navigate('Home');
  };
  // Behind this page lies an order that has ended.
  useBackKey(leave);

  return (
    <Container>
      <Header isSolid hideIcon caption="Share" />
      <PageBody isCentred>
        <Illustration name="ionic:share-social" size={150} />
        <Text role="heading" isBold type={{ textSize: 'Headline' }} style={styles.centred}>
          Thank you for your feedback
        </Text>
        <Text type={{ textSize: 'SubHeadline', textColor: 'grey' }} style={styles.centred}>
          Share your moment with zelvo via
        </Text>
        <Row style={styles.tiles}>
          {targets.map((target) => (
            <Touchable
              key={target.caption}
              aria-label={target.caption}
              onPress={() => void share(target)}
              style={[styles.tile, { borderColor: colors.horizontalLineColor }]}
            >
              <Glyph name={target.logo} size={44} color={iconColor} />
              <Text isBold type={{ textSize: 'Description', textColor: 'userTypeColor' }}>
                {target.caption}
              </Text>
            </Touchable>
          ))}
        </Row>
      </PageBody>
      <BottomActionButton content="BACK TO HOME" onPress={leave} />
    </Container>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  tiles: { gap: 16, marginTop: 12 },
  tile: { width: 125, alignItems: 'center', gap: 12, paddingVertical: 20, borderWidth: 1, borderRadius: 10 },
});
