/*
 * Shows signed-in customers a map of Wi-Fi hotspots, and guests a page that asks them to sign in.
 * The visible region is local state, led by the customer's position, by the hotspot selected in
 * the store and by the map itself. A new position also requests the hotspots around it, which
 * return through the store as markers and cards. The search screen writes to the same store, and
 * that is how a pick made there moves this map.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Container, useTopInset } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { SiteMap } from '@/components/page/map/SiteMap';
import { StatusbarOverLight } from '@/components/page/Statusbar';
import { CommonPage } from '@/components/page/states/CommonPage';
import { MapButton, MapSearchComponent } from '@/components/support/MapSearchComponent';
import { defaultRegion, regionAt } from '@/config/map';
import type { MapRegion } from '@/platform/maps/mapViewTypes';
import { goBack, navigate } from '@/routes/navigate';
import { MapCardComponent } from '@/screens/support/maps/MapCardComponent';
import { OfflineBanner } from '@/screens/support/maps/OfflineBanner';
import { useCustomerPosition } from '@/screens/support/maps/useCustomerPosition';
import type { HotspotRow } from '@/services/types/hotspots';
import { useIsSignedIn } from '@/store/identity/useIsSignedIn';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { setSelectedWifiAP, toSelectedSite } from '@/store/support/wifi';
import { getNearByWifiAP } from '@/store/support/wifi.requests';
import { isPosition } from '@/utils/positions';

/** The public Wi-Fi around the customer, or around the hotspot that they picked. */
function HotspotMap({ isFollowing }: { isFollowing: boolean }) {
  const dispatch = useAppDispatch();
  const top = useTopInset();
  const isGuest = !useIsSignedIn();
  const selectedWifiAP = useAppSelector((state) => state.maps.wifi.selectedWifiAP);
  const nearByWifiAp = useAppSelector((state) => state.maps.wifi.nearByWifiAp);
  // Stays undefined until a position, a selection or the map itself sets it. Meanwhile the default
  // region is shown, and no sites are handed to the map.
  const [region, setRegion] = useState<MapRegion>();

  // Moves the map and asks for hotspots with the same coordinate, so that the markers belong to
  // the place in view. The request is not awaited; its rows arrive through nearByWifiAp.
  const customerAt = useCustomerPosition((coordinate) => {
    setRegion(regionAt(coordinate));
    void dispatch(getNearByWifiAP({ coordinate }));
  }, isFollowing);

  // Runs when the selection changes, not when the region does, so a customer can drag the map away
  // from a selected hotspot without being pulled back. A selection without a usable position
  // leaves the map where it is.
  useEffect(() => {
    if (selectedWifiAP && isPosition(selectedWifiAP.coordinate)) setRegion(regionAt(selectedWifiAP.coordinate));
  }, [selectedWifiAP]);

  // Stands below the hooks, since signing in while this is mounted must not change how many of
  // them run.
  if (isGuest) {
    return (
      <Container>
        <Header />
        <CommonPage pageType="freeWifiNeedLogin" type="Layout" />
      </Container>
    );
  }
  return (
    <View style={{ flex: 1 }}>
      <StatusbarOverLight />
      <SiteMap<HotspotRow>
        region={region ?? defaultRegion}
        onRegionChange={setRegion}
        customerAt={customerAt}
        sites={
          region && {
            rows: nearByWifiAp,
            glyph: 'ionic:wifi',
            selected: selectedWifiAP?.coordinate,
            // Storing the selection does two things at once: the effect above centres the map on
            // the hotspot, and the card at the foot appears.
            onPress: (row) => dispatch(setSelectedWifiAP(toSelectedSite(row))),
          }
        }
      />
      <View style={[styles.head, { top }]}>
        <View style={styles.bar}>
          <MapButton label="Back" glyph="feather:chevron-left" onPress={goBack} />
          <View style={{ flex: 1 }}>
            <MapSearchComponent placeholder="Find me wifi at ..." onPress={() => navigate('MapSearchWifi')} />
          </View>
        </View>
        <OfflineBanner />
      </View>
      <MapCardComponent type="wifi" selected={selectedWifiAP} data={nearByWifiAp} />
    </View>
  );
}

export const MapWifi = () => <HotspotMap isFollowing />;

/** For phones with Huawei's services, which are located once. */
export const HmsMapWifi = () => <HotspotMap isFollowing={false} />;

/**
 * The top comes from the inset at render, and marginTop adds to it: an inset of 44 puts the bar 56
 * below the edge.
 */
const styles = StyleSheet.create({
  head: { position: 'absolute', left: 15, right: 15, gap: 10, marginTop: 12 },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
