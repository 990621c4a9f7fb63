import { useEffect } from 'react';
import { Linking, Platform, StyleSheet, View } from 'react-native';
import { Glyph } from '@/components/base/pictures/Glyph';
import { ContentTitle } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { ButtonGradient } from '@/components/buttons/ButtonGradient';
import { Touchable } from '@/components/buttons/Touchable';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { CommonPage } from '@/components/page/states/CommonPage';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { navigate } from '@/routes/navigate';
import { ErrorPage } from '@/screens/broadbandSignUp/places/ErrorPage';
import { AddressSignage } from '@/screens/broadbandSignUp/places/signs';
import { useLocating } from '@/screens/broadbandSignUp/places/useLocating';
import { resetSignUp } from '@/store/broadbandSignUp/beginSignUp';
import { resetCheckCoverage } from '@/store/broadbandSignUp/places/address';
import { openAddressForm } from '@/store/broadbandSignUp/places/address.requests';
import { addressUtil } from '@/store/broadbandSignUp/places/addressUtil';
import { useAppDispatch, useAppSelector } from '@/store/store';

function Confirmation({ isLocated }: { isLocated: boolean }) {
  const dispatch = useAppDispatch();
  const { iconColor, colors } = useTheme();
  const nickname = useAppSelector((state) => state.persist.profile.nickname);
  const { selectedAddress, isLoading } = useAppSelector((state) => state.ostra.smartMap);
  const underLine = [styles.row, { borderTopColor: colors.horizontalLineColor }];

  function startWithPlan() {
    dispatch(resetSignUp());
    navigate('zelvoHomeMain');
  }

  return (
    <PageBody>
      <ContentTitle
        text={`Hi ${nickname || 'there'}${isLocated ? '!' : ','}`}
        description={
          isLocated
            ? 'Can you confirm on this location?'
            : 'We are unable to locate you. This could be an error or your device location is disabled.'
        }
      />
      <View style={underLine}>
        <Glyph name="ionic:navigate" size={22} color={iconColor} />
        <Text isBold type={{ textSize: 'Title' }}>
          Use my current location
        </Text>
      </View>
      <AddressSignage
        loading={isLoading}
        caption={selectedAddress ? addressUtil.formatted(selectedAddress).summaryDetails : ''}
        description="Click button below to proceed"
      />
      {isLocated ? (
        <ButtonGradient style={styles.button} onPress={() => navigate('CheckCoverage')}>
          Confirm Location
        </ButtonGradient>
      ) : (
        <ButtonGradient style={styles.button} onPress={openAddressForm}>
          Enter Address Manually
        </ButtonGradient>
      )}
      <Touchable onPress={startWithPlan} style={[underLine, { paddingBottom: 16 }]}>
        <Glyph name="ionic:location" size={22} color={iconColor} />
        <Text isBold type={{ textSize: 'Title' }}>
          Search for a different location
        </Text>
      </Touchable>
    </PageBody>
  );
}

const openSettings = () => void Linking.openSettings().catch(() => undefined);

/** The coverage check begins where the customer is, and ends when this screen closes: all that it leads to lies on it. */
export function GeoLocation() {
  const dispatch = useAppDispatch();
  const { stage, locate } = useLocating();
  useEffect(() => () => void dispatch(resetCheckCoverage()), [dispatch]);

  const pages = {
    offline: <CommonPage pageType="isNoInternetConnection" type="Layout" onPressCallApiAgain={locate} />,
    checking: <LoadingActivityIndicator bottomText="Checking Permission" />,
    retrieving: <LoadingActivityIndicator bottomText="Retrieving Coordinates..." />,
    // A page can't open the browser's settings, only ask again.
    refused: <ErrorPage message="permission" method={Platform.OS === 'web' ? locate : openSettings} />,
    checkFailed: <ErrorPage message="permission" method={locate} />,
    located: <Confirmation isLocated />,
    notLocated: <Confirmation isLocated={false} />,
  };
  return (
    <Container>
      <Header isSolid caption="Check Coverage" />
      {pages[stage]}
    </Container>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingTop: 16, borderTopWidth: 0.5 },
  button: { margin: 0 },
});
