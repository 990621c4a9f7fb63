import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Row } from '@/components/base/Row';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { ArrowButton } from '@/components/buttons/ArrowButton';
import { useBottomInset, useTopInset } from '@/components/page/Container';
import { StatusbarOverLight } from '@/components/page/Statusbar';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { MapButton, MapSearchComponent, overMap } from '@/components/support/MapSearchComponent';
import { settings } from '@/config/settings';
import { goHome, navigate, useParams } from '@/routes/navigate';
import { OstraSmartMap } from '@/screens/broadbandSignUp/places/OstraSmartMap';
import { ensureDraftInfo } from '@/store/broadbandSignUp/choices';
import { getAddressListFromSolr, openAddressForm } from '@/store/broadbandSignUp/places/address.requests';
import { getAddressByCoordinates, selectAddressHere } from '@/store/broadbandSignUp/places/smartMap.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import type { Position } from '@/utils/positions';
import { asText } from '@/utils/text';

const { defaultMapPlace } = settings;
const defaultAddress = { street: defaultMapPlace.street, formatted_address: defaultMapPlace.address };

/** The customer places the installation address on the map. */
export function SearchAddress() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { colors } = useTheme();
  const [top, bottom] = [useTopInset(), useBottomInset()];
  const searchText = useParams('SearchAddress')?.searchText;
  const { geocode, selectedAddress } = useAppSelector((state) => state.ostra.smartMap);
  const [isBusy, setBusy] = useState(false);
  // Where the pin waits for its address. It goes back to the last one if there is none.
  const [dropped, setDropped] = useState<Position>();

  useEffect(() => {
    if (!geocode) void dispatch(selectAddressHere());
  }, [dispatch, geocode]);

  async function drop(position: Position) {
    setDropped(position);
    await dispatch(getAddressByCoordinates(position));
    setDropped((last) => (last === position ? undefined : last));
  }

  async function proceed() {
    if (!selectedAddress?.formatted_address) return openAddressForm();
    dispatch(ensureDraftInfo());
    setBusy(true);
    await dispatch(getAddressListFromSolr(selectedAddress));
    if (navigation.isFocused()) navigate('SelectHouse');
    setBusy(false);
  }

  const pin = dropped ?? (geocode ? { latitude: geocode.lat, longitude: geocode.lon } : defaultMapPlace);
  const { street, formatted_address } = selectedAddress ?? defaultAddress;
  return (
    <View style={{ flex: 1 }}>
      <StatusbarOverLight />
      <OstraSmartMap Latitude={pin.latitude} Longitude={pin.longitude} onDrop={drop} />
      <View style={[styles.head, { top }]}>
        <Row style={styles.seeThrough}>
          <MapButton label="Back" glyph="feather:chevron-left" onPress={() => navigate('zelvoHomeMain')} />
          <MapButton label="Home" glyph="fa:home" onPress={goHome} />
        </Row>
        <MapSearchComponent
          placeholder={searchText || 'Search your location ...'}
          onPress={() => navigate('SearchLocation')}
        />
      </View>
      <View style={[overMap, styles.card, { bottom, backgroundColor: colors.backgroundColor2 }]}>
        {isBusy || dropped ? (
          <LoadingActivityIndicator size={30} />
        ) : (
          <>
            <View style={styles.address}>
              {Boolean(street) && (
                <Text isBold type={{ textSize: 'SubHeadline' }}>
                  {asText(street)}
                </Text>
              )}
              <Text type={{ textSize: 'Description', textColor: 'grey' }}>{asText(formatted_address)}</Text>
            </View>
            <ArrowButton label="Use this location" onPress={proceed} />
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { position: 'absolute', left: 15, right: 15, gap: 10, marginTop: 12, pointerEvents: 'box-none' },
  seeThrough: { pointerEvents: 'box-none' },
  card: {
    position: 'absolute',
    left: 15,
    right: 15,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 92,
    marginBottom: 28,
    paddingHorizontal: 16,
  },
  address: { flex: 1, gap: 4, paddingVertical: 14 },
});
