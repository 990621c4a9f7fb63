import { useEffect, useRef, useState } from 'react';
import { Vibration, View } from 'react-native';
import type Animated from 'react-native-reanimated';
import type { AnimatedRef } from 'react-native-reanimated';
import Sortable from 'react-native-sortables';

import { Glyph } from '@/components/Glyph';
import { Text } from '@/components/Text';
import { useTheme } from '@/components/useTheme';
import { quickLinkPicture } from '@/config/quickLinks';
import type { QuickLink } from '@/services/api/profileApi';

export const SHOWN_ON_HOME = 4;
const LAST_SHOWN = SHOWN_ON_HOME - 1;

interface Props {
  links: QuickLink[];
  onReorder: (links: QuickLink[]) => void;
  /** Moves along when a card is dragged to its edge. */
  scroll: AnimatedRef<Animated.ScrollView>;
}

/** The links as cards that can be dragged to another place. */
export function QuickLinkList({ links, onReorder, scroll }: Props) {
  const [isBorderCrossed, setBorderCrossed] = useState(false);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(settling.current), []);

  return (
    <Sortable.Grid
      data={links}
      keyExtractor={({ title }) => title}
      rowGap={10}
      scrollableRef={scroll}
      overDrag="vertical"
      enableActiveItemSnap={false}
      onOrderChange={({ fromIndex, toIndex }) => {
        Vibration.vibrate(100);
        if (fromIndex === LAST_SHOWN || toIndex === LAST_SHOWN) setBorderCrossed(true);
      }}
      onDragEnd={({ fromIndex, toIndex, data }) => {
        if (fromIndex !== toIndex) onReorder(data);
        // The cards still glide to their places.
        settling.current = setTimeout(() => setBorderCrossed(false), 500);
      }}
      renderItem={({ item, index }) => (
        <QuickLinkCard title={item.title} isLastShown={index === LAST_SHOWN} hasCaption={!isBorderCrossed} />
      )}
    />
  );
}

function QuickLinkCard({
  title,
  isLastShown,
  hasCaption,
}: {
  title: string;
  isLastShown: boolean;
  hasCaption: boolean;
}) {
  const { accent, colors } = useTheme();
  const picture = quickLinkPicture(title);
  return (
    <View style={{ height: isLastShown ? 88 : 55 }}>
      <View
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
          {picture && <Glyph name={picture} size={26} color={accent} />}
        </View>
        <Text isBold type={{ textSize: 'Description' }} numberOfLines={1} style={{ flex: 1 }}>
          {title}
        </Text>
        <Glyph name="octicons:three-bars" size={25} color={accent} />
      </View>
      {isLastShown && hasCaption && (
        <Text role="heading" isBold type={{ textSize: 'SubHeadline' }} style={{ marginTop: 14 }}>
          Available Quick Links
        </Text>
      )}
    </View>
  );
}
