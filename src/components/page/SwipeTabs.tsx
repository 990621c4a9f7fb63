import { useEffect, useRef } from 'react';
import { Animated, useWindowDimensions } from 'react-native';
import { type Route, TabBar, TabView, type TabViewProps } from 'react-native-tab-view';

import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { unscrolled } from '@/platform/views/browserStyles';
import { hasNativeDriver } from '@/platform/views/nativeDriver';

type Props<Tab extends Route> = Pick<
  TabViewProps<Tab>,
  'navigationState' | 'onIndexChange' | 'renderScene' | 'swipeEnabled'
> & {
  /** For any number of tabs: each is as wide as its title, and the bar scrolls. */
  isScrolling?: boolean;
};

/** Sections to swipe between, under a bar of their titles. */
export function SwipeTabs<Tab extends Route>({ isScrolling, ...props }: Props<Tab>) {
  const { ink, iconColor, colors } = useTheme();
  const { width } = useWindowDimensions();

  // A bar that scrolls hands the place of its mark over to the phone, and the pager could no longer move its own.
  const { index } = props.navigationState;
  const mark = useRef(new Animated.Value(index)).current;
  useEffect(
    () => Animated.timing(mark, { toValue: index, duration: 200, useNativeDriver: hasNativeDriver }).start(),
    [mark, index],
  );

  return (
    <TabView
      style={unscrolled}
      {...props}
      lazy
      initialLayout={{ width }}
      commonOptions={{
        label: ({ route, color }) => (
          <Text isBold type={{ textSize: 'SubHeadline2' }} style={{ color, textAlign: 'center' }}>
            {route.title}
          </Text>
        ),
      }}
      renderTabBar={(bar) => (
        <TabBar
          {...bar}
          position={isScrolling ? mark : bar.position}
          activeColor={ink}
          inactiveColor={colors.tabBarInactiveTextColor}
          style={{ backgroundColor: colors.backgroundColor2 }}
          scrollEnabled={isScrolling}
          tabStyle={isScrolling ? { width: 'auto', paddingHorizontal: 20 } : { paddingHorizontal: 4 }}
          indicatorStyle={{ backgroundColor: iconColor, height: 4 }}
        />
      )}
    />
  );
}
