import { useEffect, useRef, useState } from 'react';
import { Vibration, View } from 'react-native';
import type Animated from 'react-native-reanimated';
import type { AnimatedRef } from 'react-native-reanimated';
import Sortable from 'react-native-sortables';
import { Glyph, type GlyphName } from '@/components/base/pictures/Glyph';
import { SectionHeading } from '@/components/base/Section';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';

export interface PinCard {
  /** Tells it from the others. */
  id: string;
  picture?: GlyphName;
  title: string;
  subtitle?: string;
}

interface Props<Item> {
  items: Item[];
  toCard: (item: Item) => PinCard;
  /** How many are pinned: the first ones. */
  pinned: number;
  /** Heads all that follow. */
  othersTitle: string;
  onReorder: (items: Item[]) => void;
  /** Moves along when a card is dragged to its edge. */
  scroll: AnimatedRef<Animated.ScrollView>;
}

/** Cards that can be dragged to another place. */
export function PinList<Item>({ items, toCard, pinned, othersTitle, onReorder, scroll }: Props<Item>) {
  const lastPinned = pinned - 1;
  const [isBorderCrossed, setBorderCrossed] = useState(false);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(settling.current), []);

  return (
    <Sortable.Grid
      data={items}
      keyExtractor={(item) => toCard(item).id}
      rowGap={10}
      scrollableRef={scroll}
      overDrag="vertical"
      enableActiveItemSnap={false}
      onOrderChange={({ fromIndex, toIndex }) => {
        Vibration.vibrate(100);
        if (fromIndex === lastPinned || toIndex === lastPinned) setBorderCrossed(true);
      }}
      onDragEnd={({ fromIndex, toIndex, data }) => {
        if (fromIndex !== toIndex) onReorder(data);
        // The cards still glide to their places.
        settling.current = setTimeout(() => setBorderCrossed(false), 500);
      }}
      renderItem={({ item, index }) => (
        <View style={{ height: index === lastPinned ? 88 : 55 }}>
          <Card {...toCard(item)} onPin={() => onReorder([item, ...items.filter((other) => other !== item)])} />
          {index === lastPinned && !isBorderCrossed && (
            <SectionHeading style={{ marginTop: 14 }}>{othersTitle}</SectionHeading>
          )}
        </View>
      )}
    />
  );
}

/** Screen readers can't drag: they offer its place at the top as an action of the card. */
function Card({ picture, title, subtitle, onPin }: PinCard & { onPin: () => void }) {
  const { iconColor, colors } = useTheme();
  return (
    <View
      accessible
      accessibilityActions={[{ name: 'pin', label: 'Move to the top' }]}
      onAccessibilityAction={onPin}
      style={{
        height: 55,
        flexDirection: 'row',
        alignItems: 'center',
        gap: 8,
        paddingHorizontal: 12,
        borderRadius: 8,
        backgroundColor: colors.backgroundColor2,
      }}
    >
      <View style={{ width: 40, alignItems: 'center' }}>
        {picture && <Glyph name={picture} size={26} color={iconColor} />}
      </View>
      <View style={{ flex: 1 }}>
        <Text isBold type={{ textSize: 'Description' }} numberOfLines={1}>
          {title}
        </Text>
        {subtitle && (
          <Text type={{ textSize: 'Description2', textColor: 'grey' }} numberOfLines={1}>
            {subtitle}
          </Text>
        )}
      </View>
      <Glyph name="octicons:three-bars" size={25} color={iconColor} />
    </View>
  );
}
