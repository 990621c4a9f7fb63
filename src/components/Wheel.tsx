/*
 * Draws a scrolling column of five visible rows, over a band that marks the middle one. Scrolling
 * is the one source of change: a press on a row only scrolls there, and onScroll then works out
 * the index and reports it. The parent holds that index and passes it back as at, which colours
 * the row.
 */
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';

import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { useTheme } from '@/components/useTheme';
import { snapItem, snapList } from '@/platform/snap';

/**
 * Row height, snap distance and index arithmetic all rest on it. Two rows of padding above and
 * below let the first and last items reach the middle, so item 3 is centred at offset 120.
 */
const ROW = 40;

interface Props {
  items: readonly string[];
  /** The position in the middle. */
  at: number;
  onChange: (index: number) => void;
}

/** A wheel of texts: the one in its middle is chosen. */
export function Wheel({ items, at, onChange }: Props) {
  const { colors } = useTheme();
  const list = useRef<ScrollView>(null);

  return (
    <View style={{ height: 5 * ROW }}>
      <View
        style={{
          position: 'absolute',
          top: 2 * ROW,
          left: 20,
          right: 20,
          height: ROW,
          borderRadius: 8,
          backgroundColor: colors.color8,
        }}
      />
      <ScrollView
        ref={list}
        role="radiogroup"
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        snapToInterval={ROW}
        decelerationRate="fast"
        scrollEventThrottle={16}
        onContentSizeChange={() => list.current?.scrollTo({ y: at * ROW, animated: false })}
        onScroll={({ nativeEvent: { contentOffset } }) => {
          // Rounds to the nearest row: offset 95 gives 2.375, so 2. The limits hold the index
          // within the list when the scroll runs past an end.
          const index = Math.min(items.length - 1, Math.max(0, Math.round(contentOffset.y / ROW)));
          // Many scroll events fall on the same row; only a change of row is reported.
          if (index !== at) onChange(index);
        }}
        style={snapList('y')}
        contentContainerStyle={{ paddingVertical: 2 * ROW }}
      >
        {items.map((item, index) => (
          <Touchable
            key={item}
            role="radio"
            aria-checked={index === at}
            onPress={() => list.current?.scrollTo({ y: index * ROW })}
            style={[{ height: ROW, alignItems: 'center', justifyContent: 'center' }, snapItem]}
          >
            <Text
              numberOfLines={1}
              style={{ fontFamily: 'Lato-Regular', fontSize: 18, color: index === at ? colors.color5 : colors.color2 }}
            >
              {item}
            </Text>
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}
