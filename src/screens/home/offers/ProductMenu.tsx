import { StyleSheet, View } from 'react-native';
import { Glyph, type GlyphName } from '@/components/base/pictures/Glyph';
import { NormalSeparator } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { TileGrid } from '@/components/lists/TileGrid';
import { environment } from '@/config/backEnd/api';
import { endpoints } from '@/config/backEnd/endpoints';
import { URL } from '@/config/backEnd/url';
import { ASSETS } from '@/config/look/assets';
import { openAddress } from '@/platform/openAddress';
import { navigate } from '@/routes/navigate';
import { logEvent } from '@/store/analytics/firebase.requests';
import { beginSignUp } from '@/store/broadbandSignUp/beginSignUp';
import { useAppSelector } from '@/store/store';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';

interface Product {
  /** Two words, one a line. */
  name: string;
  picture: GlyphName;
  /** Comes before the tap is logged. */
  prepare?: () => void;
  open: (isBusiness: boolean) => unknown;
}

const products: Product[] = [
  {
    name: 'Zelvo Home',
    picture: ASSETS.fibreBroadband,
    prepare: () => beginSignUp('plan'),
    open: () => openAddress(`${URL.drupalHostname}/anytimeanywhere`),
  },
  {
    name: 'ZEL5G Postpaid',
    picture: ASSETS.mobilePostpaid,
    open: (isBusiness) =>
      isBusiness
        ? inAppBrowserService.open(environment.basePortalURL + endpoints.getBusinessMobilePostpaidURL)
        : openAddress(`${URL.drupalHostname}/mobile/postpaid`),
  },
  {
    name: 'Fibre Coverage',
    picture: ASSETS.coverageChecker,
    prepare: () => beginSignUp('coverage'),
    open: () => navigate('GeoLocation'),
  },
  {
    name: 'Zelvo Air',
    picture: ASSETS.wirelessBroadband,
    open: (isBusiness) =>
      inAppBrowserService.open(URL.drupal[isBusiness ? 'bizZelvoAirPage' : 'homeWirelessBroadbandPage']),
  },
  {
    name: 'Zelvo TV',
    picture: ASSETS.tv,
    open: (isBusiness) => inAppBrowserService.open(URL.drupal[isBusiness ? 'bizTvPage' : 'homeTvPage']),
  },
];

/** The way to the operator's shop. */
export function ProductMenu() {
  const { accent, userType, iconColor } = useTheme();
  // The coverage is looked up on a map that these phones lack.
  const isHMS = useAppSelector((state) => state.persist.deviceInfo.isHMS);
  const shown = products.filter(({ name }) => !(isHMS && name === 'Fibre Coverage'));
  return (
    <View>
      <NormalSeparator header="Zelvo Official Store" subHeader="Discover our broadband plans and more" />
      <TileGrid columns={4}>
        {shown.map(({ name, picture, prepare, open }) => (
          <Touchable
            key={name}
            aria-label={name}
            onPress={() => {
              prepare?.();
              logEvent('H27', { info: name });
              void open(userType === 'business');
            }}
            style={styles.product}
          >
            <View style={[styles.picture, { backgroundColor: `${accent}1f` }]}>
              <Glyph name={picture} size={26} color={iconColor} />
            </View>
            <Text type={{ textSize: 'Description2' }} style={{ textAlign: 'center' }}>
              {name.replace(' ', '\n')}
            </Text>
          </Touchable>
        ))}
      </TileGrid>
    </View>
  );
}

const styles = StyleSheet.create({
  product: { alignItems: 'center', gap: 6, paddingVertical: 6 },
  picture: { width: 50, height: 50, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
});
