import {
  type BottomTabBarButtonProps,
  type BottomTabNavigationOptions,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import { Platform, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { enableScreens } from 'react-native-screens';

import { Glyph } from '@/components/base/pictures/Glyph';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { InTabs } from '@/components/page/Container';
import { ASSETS } from '@/config/look/assets';
import { inks } from '@/config/look/colors';
import { screenLayout } from '@/navigation/screenLayout';
import { tabs } from '@/navigation/screens';
import { appMetrics, dense } from '@/platform/appMetrics';
import type { TabParams } from '@/routes/params';
import { logEvent } from '@/store/analytics/firebase.requests';
import { unreadMessages } from '@/store/messages/inbox';
import { useAppSelector } from '@/store/store';

// Phones draw only the tab in front anyway.
if (Platform.OS === 'web') enableScreens();

const { Navigator, Screen } = createBottomTabNavigator<Pick<TabParams, keyof TabParams>>();

const icons = {
  Home: [ASSETS.home, ASSETS.homeInactive],
  Account: [ASSETS.myTabAccount, ASSETS.myTabAccountInactive],
  Support: [ASSETS.support, ASSETS.supportInactive],
  Profile: [ASSETS.profile, ASSETS.profileInactive],
} as const;

const iconSize = dense(30, 28);

const BADGE = 15;

/** The number of unread messages, over the top right of the icon. */
const badge = (count: number, size: number): BottomTabNavigationOptions =>
  count > 0
    ? {
        tabBarBadge: count,
        // In the order in which it is drawn: whoever steers by voice says what they see.
        tabBarAccessibilityLabel: `Unread: ${count}, Profile`,
        tabBarBadgeStyle: {
          top: -3,
          minWidth: size,
          height: size,
          borderRadius: size / 2,
          // The system makes this one larger by itself.
          lineHeight: BADGE,
          fontFamily: 'Roboto-Bold',
          fontSize: dense(8, 9),
          color: 'white',
          backgroundColor: inks.light.red,
        },
      }
    : {};

/** The library's own button would take the second tap of a double tap on one that has closed the screens above it. */
const tabBarButton = ({ href: _href, ref: _ref, android_ripple: _ripple, ...button }: BottomTabBarButtonProps) => (
  <Touchable {...button} />
);

/** The four bottom tabs, with which the app opens. */
export function Tab() {
  const { ink, iconColor, colors } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const unread = useAppSelector(unreadMessages);
  const { fontScale } = useWindowDimensions();
  // The bar's texts keep their size on an iPhone.
  const scale = appMetrics.isIos ? 1 : Math.max(1, fontScale);
  const badgeSize = BADGE * scale;
  return (
    <InTabs value>
      <Navigator
        screenLayout={screenLayout}
        screenOptions={({ route: { name } }) => ({
          headerShown: false,
          tabBarStyle: {
            height: 46 + 12 * scale + bottom,
            backgroundColor: colors.backgroundColor2,
            borderTopColor: colors.horizontalLineColor,
          },
          tabBarButton,
          tabBarActiveTintColor: ink,
          tabBarInactiveTintColor: colors.tabBarInactiveTextColor,
          tabBarLabelStyle: { fontFamily: 'DMSans-Regular' },
          tabBarIconSize: iconSize,
          tabBarIcon: ({ focused, color }) => (
            <Glyph name={icons[name][focused ? 0 : 1]} size={iconSize} color={focused ? iconColor : color} />
          ),
          ...(name === 'Profile' && badge(unread, badgeSize)),
        })}
        screenListeners={({ route: { name } }) => ({ tabPress: () => logEvent('H28', { info: name }) })}
      >
        {Object.entries(tabs).map(([name, getComponent]) => (
          <Screen key={name} name={name as keyof TabParams} getComponent={getComponent} />
        ))}
      </Navigator>
    </InTabs>
  );
}
