import { type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import { Animated, PanResponder, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { ScrollView } from '@/components/page/ScrollView';
import { appMetrics, dense } from '@/platform/appMetrics';
import { dragged } from '@/platform/snap';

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
  children: ReactNode;
}

/** The last child of a `Container`: lies over its foot and can be pulled up. The keyboard covers it. */
export function BottomDrawer({ label, head, children }: Props) {
  const { colors } = useTheme();
  const insets = useSafeAreaInsets();
  const openTop = Math.max(OPEN_TOP, insets.top);
  const shutTop = useWindowDimensions().height - useDrawerHeight();
  // A new record after each drag, so that one that changes nothing springs back too.
  const [wish, setWish] = useState({ isOpen: false });
  const top = useRef(new Animated.Value(shutTop)).current;
  const wasDragged = useRef(false);

  useEffect(() => {
    const toValue = wish.isOpen ? openTop : shutTop;
    const moving = Animated.timing(top, { toValue, duration: 250, useNativeDriver: false });
    moving.start();
    return () => moving.stop();
  }, [wish, top, openTop, shutTop]);

  const drag = useMemo(() => {
    let start = shutTop;
    const release = (_: unknown, { vy, dy }: { vy: number; dy: number }) => setWish({ isOpen: (vy || dy) < 0 });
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
    if (!wasDragged.current) setWish({ isOpen: !wish.isOpen });
    wasDragged.current = false;
  };

  return (
    <Animated.View
      style={[styles.drawer, { top, backgroundColor: colors.cardColor, borderColor: colors.horizontalLineColor }]}
    >
      <View {...drag.panHandlers} style={dragged}>
        <Touchable aria-label={label} aria-expanded={wish.isOpen} onPress={toggle} style={styles.handle}>
          <DrawerMark />
        </Touchable>
        {head}
      </View>
      <ScrollView contentContainerStyle={{ paddingBottom: insets.bottom + 20 }}>{children}</ScrollView>
    </Animated.View>
  );
}

export const DrawerMark = () => (
  <View style={[styles.mark, { backgroundColor: useTheme().colors.drawerBorderBottomColor }]} />
);

const styles = StyleSheet.create({
  drawer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    zIndex: 2,
    overflow: 'hidden',
    borderWidth: 0.5,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.18)',
  },
  handle: { paddingVertical: 10 },
  mark: { alignSelf: 'center', width: 44, height: 4, borderRadius: 2 },
});
