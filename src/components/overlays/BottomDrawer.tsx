import { type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import { Animated, PanResponder, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { ScrollView } from '@/components/page/ScrollView';
import { appMetrics, dense } from '@/platform/appMetrics';
import { dragged } from '@/platform/views/browserStyles';

const OPEN_TOP = 45;

/** How much of the window a shut drawer covers: what scrolls under it leaves as much free at its end. */
export function useDrawerHeight(): number {
  const share = appMetrics.isIos && appMetrics.screenHeight > 600 ? 0.23 : dense(0.28, 0.23);
  return useWindowDimensions().height * share;
}

interface Props {
  /** What it holds, for screen readers. */
  label: string;
  /** Always in sight. The drawer is dragged by it. */
  head: ReactNode;
  /** The heights over the system's bar at which it rests before it is wholly open. It is shut at the first. */
  stops: readonly [number, ...number[]];
  markColor?: string;
  children: ReactNode;
}

/** The last child of a `Container`: lies over its foot and can be pulled up. The keyboard covers it. */
export function BottomDrawer({ label, head, stops, markColor, children }: Props) {
  const look = useDrawerLook();
  const insets = useSafeAreaInsets();
  const openTop = Math.max(OPEN_TOP, insets.top);
  const height = useWindowDimensions().height - insets.bottom;
  const shutTop = height - stops[0];
  const tops = [...stops.map((stop) => Math.max(openTop, height - stop)), openTop];
  // A new record after each drag, so that one that changes nothing springs back too.
  const [wish, setWish] = useState({ stop: 0 });
  const isOpen = wish.stop > 0;
  const top = useRef(new Animated.Value(shutTop)).current;
  const wasDragged = useRef(false);

  const latestTops = useRef(tops);
  latestTops.current = tops;

  useEffect(() => {
    const toValue = wish.stop === 0 ? shutTop : (latestTops.current[wish.stop] ?? openTop);
    const moving = Animated.timing(top, { toValue, duration: 250, useNativeDriver: false });
    moving.start();
    return () => moving.stop();
  }, [wish, top, openTop, shutTop]);

  const drag = useMemo(() => {
    let start = shutTop;
    // It goes on to the next stop in the direction of the finger.
    const release = (_: unknown, { vy, dy }: { vy: number; dy: number }) => {
      const passed = latestTops.current.filter((stopTop) => stopTop > start + dy).length;
      setWish({ stop: Math.max(0, (vy || dy) < 0 ? passed : passed - 1) });
    };
    return PanResponder.create({
      onStartShouldSetPanResponderCapture() {
        wasDragged.current = false;
        return false;
      },
      onMoveShouldSetPanResponder: (_, { dy }) => Math.abs(dy) > 5,
      onPanResponderGrant() {
        wasDragged.current = true;
        top.stopAnimation((value) => {
          start = value;
        });
      },
      onPanResponderMove: (_, { dy }) => top.setValue(Math.min(shutTop, Math.max(openTop, start + dy))),
      onPanResponderRelease: release,
      onPanResponderTerminate: release,
    });
  }, [top, openTop, shutTop]);

  // A drag with a mouse ends in a click.
  const toggle = () => {
    if (!wasDragged.current) setWish({ stop: isOpen ? 0 : stops.length });
    wasDragged.current = false;
  };

  return (
    <Animated.View style={[styles.drawer, look, { top }]}>
      <View {...drag.panHandlers} style={dragged}>
        <Touchable aria-label={label} aria-expanded={isOpen} onPress={toggle} style={styles.handle}>
          <DrawerMark color={markColor} />
        </Touchable>
        {head}
      </View>
      <ScrollView contentContainerStyle={{ paddingBottom: insets.bottom + 20 }}>{children}</ScrollView>
    </Animated.View>
  );
}

/** Also for a foot that bears the mark of a drawer, but does not open. */
export function useDrawerLook() {
  const { colors } = useTheme();
  return [styles.shape, { backgroundColor: colors.cardColor, borderColor: colors.horizontalLineColor }];
}

export function DrawerMark({ color }: { color?: string }) {
  const { colors } = useTheme();
  return <View style={[styles.mark, { backgroundColor: color ?? colors.drawerBorderBottomColor }]} />;
}

const styles = StyleSheet.create({
  drawer: { position: 'absolute', left: 0, right: 0, bottom: 0, zIndex: 2, overflow: 'hidden' },
  shape: {
    borderWidth: 0.5,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.18)',
  },
  handle: { paddingVertical: 10 },
  mark: { alignSelf: 'center', width: 44, height: 4, borderRadius: 2 },
});
