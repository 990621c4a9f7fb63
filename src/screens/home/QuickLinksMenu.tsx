import { StyleSheet, View } from 'react-native';

import { Glyph } from '@/components/base/pictures/Glyph';
import { NormalSeparator } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { TileGrid } from '@/components/lists/TileGrid';
import { UnreadBadge } from '@/components/messages/UnreadBadge';
import { navigate } from '@/routes/navigate';
import { openQuickLink } from '@/screens/home/openQuickLink';
import { quickLinkTiles } from '@/screens/home/quickLinkTiles';
import { logEvent } from '@/store/analytics/firebase.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

function edit() {
  logEvent('H25');
  navigate('SetQuickLinks');
}

/** Four shortcuts. Customers who have proved who they are choose them. */
export function QuickLinksMenu() {
  const { token, idValue } = useAppSelector((state) => state.persist.profile);
  const saved = useAppSelector((state) => state.persist.quickLinks.list_of_link);
  const tiles = quickLinkTiles(token ? saved : []);
  return (
    <View>
      <NormalSeparator
        header="Quick Links"
        subHeader="Shortcuts to frequently used functions"
        onEdit={token && idValue ? edit : undefined}
      />
      <TileGrid>
        {tiles.map((tile, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a link may stand at two places
          <QuickLinkTile key={place} {...tile} />
        ))}
      </TileGrid>
    </View>
  );
}

function QuickLinkTile({ name, link, picture, desc }: ReturnType<typeof quickLinkTiles>[number]) {
  const dispatch = useAppDispatch();
  const { colors, iconBackground, iconColor } = useTheme();
  return (
    <Touchable
      disabled={!link}
      onPress={() => link && dispatch(openQuickLink(link))}
      style={[styles.tile, { backgroundColor: colors.homeCardColor, borderColor: colors.cardBorderColor }]}
    >
      <View style={[styles.picture, { backgroundColor: iconBackground }]}>
        <Glyph name={picture} size={24} color={iconColor} />
      </View>
      <View style={styles.name}>
        <Text isBold type={{ textSize: 'SubHeadline2' }} numberOfLines={2} style={{ flexShrink: 1 }}>
          {name}
        </Text>
        {link === 'Notifications' && <UnreadBadge />}
      </View>
      <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }} numberOfLines={2}>
        {desc}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: { flexGrow: 1, gap: 4, padding: 12, borderRadius: 12, borderWidth: 0.5 },
  picture: { width: 40, height: 40, marginBottom: 6, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  name: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6, minHeight: 20 },
});
