/*
 * Shows the outlets from the app's own list on a map, with a search by name lying over it. Typing
 * filters the list, and a pick moves the map and brings up the outlet's card. The pick is held in
 * this screen, while a press on a marker goes to the store and leaves the card alone. The
 * customer's position moves the map as well.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { View } from '@/components/base/View';
import { TextInput } from '@/components/forms/TextInput';
import { TouchableListItem } from '@/components/lists/TouchableListItem';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { SiteMap } from '@/components/page/map/SiteMap';
import { ScrollView } from '@/components/page/ScrollView';
import { overMap } from '@/components/support/MapSearchComponent';
import { defaultRegion, regionAt } from '@/config/map';
import { type OutletRecord, outletList } from '@/config/support/outlets';
import type { MapRegion } from '@/platform/maps/mapViewTypes';
import { MapCardComponent } from '@/screens/support/maps/MapCardComponent';
import { OfflineBanner } from '@/screens/support/maps/OfflineBanner';
import { useCustomerPosition } from '@/screens/support/maps/useCustomerPosition';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { type SelectedSite, setSelectedWifiAP, toSelectedSite } from '@/store/support/wifi';

/**
 * Compares plain text without regard to case. Emptiness is judged before trimming: an empty field
 * finds nothing, whereas two spaces trim to an empty string, which each name contains, and so
 * bring up the whole list.
 */
function outletsNamed(text: string): OutletRecord[] {
  const wanted = text.trim().toLowerCase();
  return text ? outletList.filter(({ siteName }) => siteName.toLowerCase().includes(wanted)) : [];
}

function OutletSearch({ onPick }: { onPick: (outlet: OutletRecord) => void }) {
  const { colors } = useTheme();
  const [text, setText] = useState('');
  // Needed because a pick writes the full name into the field. That name matches itself, and
  // without this flag the list would stay open under the chosen outlet.
  const [isListHidden, setListHidden] = useState(false);
  const suggestions = isListHidden ? [] : outletsNamed(text);

  // Dismissing the keyboard also takes the focus from the field. Touching it again fires onFocus,
  // which brings the suggestions back.
  function pick(outlet: OutletRecord) {
    onPick(outlet);
    setListHidden(true);
    setText(outlet.siteName);
    Keyboard.dismiss();
  }

  // The name serves as the key of a suggestion, so the names in the outlet list have to be unique.
  return (
    <View type="Layout" style={[overMap, styles.search]}>
      <TextInput
        aria-label="Enter DevovAdere Name"
        placeholder="Enter DevovAdere Name"
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="search"
        value={text}
        onChangeText={setText}
        onFocus={() => setListHidden(false)}
        style={[styles.input, { color: colors.color1 }]}
      />
      <ScrollView style={styles.list}>
        {suggestions.map((outlet) => (
          <TouchableListItem
            key={outlet.siteName}
            onPress={() => pick(outlet)}
            style={[styles.suggestion, { borderTopColor: colors.horizontalLineColor }]}
          >
            <Text type={{ textSize: 'Description' }}>{outlet.siteName}</Text>
          </TouchableListItem>
        ))}
      </ScrollView>
    </View>
  );
}

/** The operator's outlets on a map. It asks the back end for nothing. */
export function WifiMapScreen() {
  const dispatch = useAppDispatch();
  // The picked point is passed to the map as its selection only where this flag is set. The card
  // receives it either way.
  const isHMS = useAppSelector((state) => state.persist.deviceInfo.isHMS);
  // While undefined, the map shows the default region and gets no outlets to mark.
  const [region, setRegion] = useState<MapRegion>();
  // Kept here and not in the store, so a hotspot selected on the Wi-Fi map cannot bring up a card
  // on this one.
  const [picked, setPicked] = useState<SelectedSite>();
  const customerAt = useCustomerPosition((place) => setRegion(regionAt(place)), true);

  // The card needs the selected form of the outlet, whereas regionAt takes the outlet itself,
  // which carries its own latitude and longitude.
  function pick(outlet: OutletRecord) {
    setPicked(toSelectedSite(outlet));
    setRegion(regionAt(outlet));
  }

  return (
    <Container>
      <Header isSolid caption="DevovAdere" />
      <View style={{ flex: 1 }}>
        <SiteMap<OutletRecord>
          region={region ?? defaultRegion}
          onRegionChange={setRegion}
          customerAt={customerAt}
          sites={
            region && {
              rows: outletList,
              glyph: 'ionic:storefront',
              selected: isHMS ? picked?.coordinate : undefined,
              // The card follows only a pick from the suggestions.
              onPress: (outlet) => dispatch(setSelectedWifiAP(toSelectedSite(outlet))),
            }
          }
        />
        <MapCardComponent type="devovadere" selected={picked} data={outletList} />
        <View style={styles.head}>
          <OutletSearch onPick={pick} />
          <OfflineBanner />
        </View>
      </View>
    </Container>
  );
}

/**
 * The head covers the whole map with a margin of 15. With box-none it takes no touches itself, so
 * the map can still be dragged between the search and the banner. The search may shrink and stops
 * at 320, beyond which its suggestions scroll.
 */
const styles = StyleSheet.create({
  head: { position: 'absolute', inset: 15, gap: 10, pointerEvents: 'box-none' },
  search: { flexShrink: 1, maxHeight: 320, opacity: 0.95 },
  input: { minHeight: 46, paddingHorizontal: 14, borderRadius: 10, fontSize: 16 },
  list: { flexGrow: 0 },
  suggestion: { padding: 14, borderTopWidth: 0.5 },
});
