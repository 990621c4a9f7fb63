/*
 * Shows what stands at the selected point of a map, as a card laid over its foot. MapCardComponent
 * compares the coordinates of its data with the selection and hands the matches to the hotspot
 * cards or to the outlet card. Both of these keep a small state that mounts NavigationAppChooser
 * once the customer asks for the way and removes it on close. The selection itself is the
 * caller's; nothing here changes it or loads data.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';

import { Glyph, type GlyphName } from '@/components/base/pictures/Glyph';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { View } from '@/components/base/View';
import { Button } from '@/components/buttons/Button';
import { Touchable } from '@/components/buttons/Touchable';
import { CustomCarousel } from '@/components/lists/CustomCarousel';
import { useBottomInset } from '@/components/page/Container';
import { overMap } from '@/components/support/MapSearchComponent';
import type { OutletRecord } from '@/config/support/outlets';
import { NavigationAppChooser } from '@/screens/support/maps/NavigationAppChooser';
import type { HotspotRow } from '@/services/types/hotspots';
import type { Point } from '@/store/support/wifi';
import { isSamePosition } from '@/utils/positions';
import { asText } from '@/utils/text';

/**
 * The glyph and the text are white whatever the fill, so color has to be dark enough for them to
 * be read.
 */
const Badge = ({ glyph, color, children }: { glyph: GlyphName; color: string; children: string }) => (
  <View style={[styles.badge, { backgroundColor: color }]}>
    <Glyph name={glyph} size={12} color="white" />
    <Text isBold type={{ textSize: 'SmallDescription', textColor: 'white' }}>
      {children}
    </Text>
  </View>
);

/**
 * Keeps no state: a press on Directions goes up to HotspotCards, where one chooser serves the
 * whole carousel.
 */
function HotspotCard({ row, onDirections }: { row: HotspotRow; onDirections: () => void }) {
  const { iconColor } = useTheme();
  return (
    <View type="Layout" style={[overMap, styles.hotspot]}>
      <View style={{ flex: 1, gap: 4 }}>
        <Text role="heading" isBold type={{ textSize: 'Title' }}>
          {asText(row.siteName)}
        </Text>
        <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }}>{asText(row.fullSiteAddress)}</Text>
        {/* Both read the same for every hotspot. */}
        <View style={styles.badges}>
          <Badge glyph="feather:wifi" color="#1E7B1E">
            ACTIVE
          </Badge>
          <Badge glyph="feather:map-pin" color="#C93C00">
            500m
          </Badge>
        </View>
      </View>
      <Touchable aria-label="Directions" onPress={onDirections} style={styles.directions}>
        <Glyph name="materialicons:directions" size={40} color={iconColor} />
        <Text isBold type={{ textSize: 'SmallDescription', textColor: 'userTypeColor' }}>
          Directions
        </Text>
      </Touchable>
    </View>
  );
}

/**
 * Several hotspots can stand at one position. A lone one gets a plain card, and more than one go
 * into a carousel. An empty list would end up in the carousel too, but MapCardComponent returns
 * before that can happen.
 */
function HotspotCards({ rows }: { rows: HotspotRow[] }) {
  const { width } = useWindowDimensions();
  // Doubles as the open flag: the chooser is mounted while a row is held here, and closing it sets
  // this back to undefined.
  const [destination, setDestination] = useState<HotspotRow>();
  const card = (row: HotspotRow) => <HotspotCard row={row} onDirections={() => setDestination(row)} />;
  // The carousel's cards are 40 narrower than the window, up to 350. A window of 320 gives 280,
  // while one of 414 would give 374 and is held to 350.
  return (
    <>
      {rows.length === 1 ? (
        <View style={{ paddingHorizontal: 10 }}>{card(rows[0])}</View>
      ) : (
        <CustomCarousel
          payload={rows}
          renderCard={card}
          initialView={1}
          // On a narrow screen too its neighbours peep in.
          widthSize={Math.min(350, width - 40)}
          autoplay={false}
          isPaginationDot={false}
        />
      )}
      {destination && (
        <NavigationAppChooser
          destination={destination}
          title="Directions"
          message="Which app do you want use"
          onClose={() => setDestination(undefined)}
        />
      )}
    </>
  );
}

/**
 * The chooser lives inside the card, so it goes when the card goes, for example when the selection
 * is cleared.
 */
function OutletCard({ outlet }: { outlet: OutletRecord }) {
  const [isChoosing, setChoosing] = useState(false);
  // Taken apart because the chooser is given the outlet's name under title, next to the
  // coordinates.
  const { siteName, operation, fullSiteAddress, latitude, longitude } = outlet;
  // The keys are both the printed labels and the React keys, and their order here is the order on
  // the card.
  const facts = { 'Operation Hour': operation, Address: fullSiteAddress };
  return (
    <View type="Layout" style={[overMap, styles.outlet]}>
      <Text role="heading" isBold type={{ textSize: 'SubHeadline', textColor: 'orange' }} style={styles.centred}>
        {siteName}
      </Text>
      {Object.entries(facts).map(([label, text]) => (
        <View key={label} style={{ gap: 2 }}>
          <Text isBold type={{ textSize: 'Description' }} style={styles.centred}>
            {label}
          </Text>
          <Text type={{ textSize: 'Description2' }} style={styles.centred}>
            {text}
          </Text>
        </View>
      ))}
      <Button onPress={() => setChoosing(true)}>SHOW ME THE WAY</Button>
      {isChoosing && (
        <NavigationAppChooser
          destination={{ latitude, longitude, title: siteName }}
          onClose={() => setChoosing(false)}
        />
      )}
    </View>
  );
}

/** The map's credit stays in sight. */
const CREDIT_LINE = 16;

/**
 * The union ties type to the kind of data, so that checking type is enough for the compiler to
 * know which rows it has.
 */
type Props = { selected?: Point | null } & (
  | { type: 'wifi'; data: readonly HotspotRow[] }
  | { type: 'devovadere'; data: readonly OutletRecord[] }
);

/** Across the foot of a map: what of its sites stands exactly at the selected place. */
export function MapCardComponent({ type, data, selected }: Props) {
  // Read before the early returns below, because React needs the same hooks in the same order at
  // each render. An inset of 34 puts the card 50 above the lower edge.
  const bottom = useBottomInset() + CREDIT_LINE;
  if (!selected) return null;
  const isThere = (site: HotspotRow | OutletRecord) => isSamePosition(site, selected.coordinate);
  // Selection and data arrive separately, so a point may be selected at which no row stands.
  // Leaving here also guarantees at least one match below, which the index 0 and HotspotCards
  // depend on.
  if (!data.some(isThere)) return null;
  // For Wi-Fi every match is passed on. For outlets the first one is taken, which suffices as long
  // as no two share a position.
  return (
    <View style={[styles.foot, { bottom }]}>
      {type === 'wifi' ? <HotspotCards rows={data.filter(isThere)} /> : <OutletCard outlet={data.filter(isThere)[0]} />}
    </View>
  );
}

/**
 * The foot spans the map from side to side, and its bottom is added at render because it depends
 * on the inset. The slight transparency of the outlet card lets the map show through.
 */
const styles = StyleSheet.create({
  foot: { position: 'absolute', left: 0, right: 0 },
  hotspot: { flexGrow: 1, flexDirection: 'row', gap: 10, marginHorizontal: 5, marginVertical: 8, padding: 14 },
  badges: { flexDirection: 'row', gap: 6, marginTop: 4 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 4,
  },
  directions: { minWidth: '20%', alignItems: 'center', justifyContent: 'center' },
  outlet: { alignItems: 'center', gap: 10, marginHorizontal: 15, marginVertical: 8, padding: 14, opacity: 0.9 },
  centred: { textAlign: 'center' },
});
