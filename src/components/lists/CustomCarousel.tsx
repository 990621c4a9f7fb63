import { type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import { Animated, PanResponder, StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/base/pictures/icons';
import { useTheme } from '@/components/base/useTheme';
import { appMetrics } from '@/platform/appMetrics';
import { swipedAside } from '@/platform/views/browserStyles';

const SNAP_MS = 300;
/** So many cards are drawn on either side of the middle: more than any swipe brings into view. */
const REACH = 6;

const { arrows } = StyleSheet.create({
  arrows: {
    position: 'absolute',
    top: 0,
    right: 6,
    bottom: 0,
    left: 6,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
});

interface Props<Item> {
  payload: readonly Item[];
  renderCard: (item: Item) => ReactNode;
  /** The position of the card that is in the middle at first. */
  initialView: number;
  /** How wide a card is. */
  widthSize: number;
  isPaginationDot?: boolean;
  /** Buttons at both sides turn it too. */
  hasArrows?: boolean;
  autoplay?: boolean;
  /** How long a card rests. */
  autoplayMs?: number;
  /** After the last card comes the first. */
  isEndless?: boolean;
  /** Called with the position of each card that comes to rest in the middle. */
  doOnSwipeIndex?: (index: number) => void;
  /** Called each time that the customer begins to swipe. */
  onSwipe?: () => void;
}

/** Cards side by side, to be swiped. */
export function CustomCarousel<Item>({
  payload,
  renderCard,
  initialView,
  widthSize,
  isPaginationDot = true,
  hasArrows,
  autoplay = true,
  autoplayMs = 4000,
  isEndless = true,
  doOnSwipeIndex,
  onSwipe,
}: Props<Item>) {
  const { accent } = useTheme();
  const [width, setWidth] = useState(appMetrics.screenWidth);
  const count = payload.length;
  const card = Math.min(widthSize, width);

  // Both are counted in cards and go on without end: "at" is where the carousel rests, "place" where it is right now.
  const [at, setAt] = useState(initialView);
  const place = useRef(new Animated.Value(initialView)).current;
  // Held cards take no pointer: in a browser, the end of a swipe with the mouse would be a click on one.
  const [isHeld, setIsHeld] = useState(false);
  const shown = ((at % count) + count) % count;
  const within = (wanted: number) => (isEndless ? wanted : Math.min(count - 1, Math.max(0, wanted)));

  const snapTo = (wanted: number) => {
    const next = within(wanted);
    Animated.timing(place, { toValue: next, duration: SNAP_MS, useNativeDriver: false }).start(({ finished }) => {
      if (!finished || next === at) return;
      doOnSwipeIndex?.(((next % count) + count) % count);
      setAt(next);
    });
  };
  // The timer and the gestures last longer than one drawing: here they find what belongs to the newest.
  const newest = useRef({ within, snapTo, onSwipe });
  newest.current = { within, snapTo, onSwipe };

  useEffect(() => {
    if (!autoplay || count < 2 || isHeld) return;
    const timer = setInterval(() => newest.current.snapTo(at + 1), autoplayMs);
    return () => clearInterval(timer);
  }, [autoplay, autoplayMs, count, at, isHeld]);

  const swipe = useMemo(() => {
    let start = 0;
    const release = (distance: number, speed: number) => {
      setIsHeld(false);
      const flick = Math.abs(speed) > 0.3 ? Math.sign(speed) * 0.4 : 0;
      newest.current.snapTo(Math.round(start - distance / card - flick));
    };
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => count > 1 && Math.abs(dx) > 8 && Math.abs(dx) > Math.abs(dy),
      onPanResponderGrant: () => {
        setIsHeld(true);
        newest.current.onSwipe?.();
        place.stopAnimation((value) => {
          start = value;
        });
      },
      onPanResponderMove: (_, { dx }) => place.setValue(newest.current.within(start - dx / card)),
      onPanResponderRelease: (_, { dx, vx }) => release(dx, vx),
      onPanResponderTerminate: (_, { dx }) => release(dx, 0),
    });
  }, [place, card, count]);

  return (
    <View onLayout={({ nativeEvent }) => setWidth(Math.round(nativeEvent.layout.width))}>
      <View
        {...swipe.panHandlers}
        style={[{ flexDirection: 'row', overflow: 'hidden', paddingLeft: (width - card) / 2 }, swipedAside]}
      >
        {payload.map((item, index) => {
          const apart = Math.abs(index - shown);
          if ((isEndless ? Math.min(apart, count - apart) : apart) > REACH) {
            // biome-ignore lint/suspicious/noArrayIndexKey: it only keeps the place of a card
            return <View key={index} style={{ width: card }} />;
          }
          // How far the card is from the middle: on the shorter way round, where there is one.
          const half = count / 2;
          const away = isEndless
            ? Animated.subtract(Animated.modulo(Animated.subtract(index + half, place), count), half)
            : Animated.subtract(index, place);
          const translateX = Animated.multiply(Animated.subtract(away, index), card);
          return (
            <Animated.View
              // biome-ignore lint/suspicious/noArrayIndexKey: the place in the list is all that tells cards apart
              key={index}
              style={{ width: card, pointerEvents: isHeld ? 'none' : undefined, transform: [{ translateX }] }}
            >
              {renderCard(item)}
            </Animated.View>
          );
        })}
        {hasArrows && count > 1 && (
          <View style={arrows}>
            <IconButton label="Previous" glyph="fa:angle-left" glyphSize={50} onPress={() => snapTo(at - 1)} />
            <IconButton label="Next" glyph="fa:angle-right" glyphSize={50} onPress={() => snapTo(at + 1)} />
          </View>
        )}
      </View>
      {isPaginationDot && count > 1 && (
        <View aria-hidden style={{ flexDirection: 'row', justifyContent: 'center', gap: 6, paddingTop: 16 }}>
          {payload.map((_, index) => (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
              key={index}
              style={[
                { width: 10, height: 10, borderRadius: 5, backgroundColor: accent },
                index !== shown && { opacity: 0.4, transform: [{ scale: 0.6 }] },
              ]}
            />
          ))}
        </View>
      )}
    </View>
  );
}
