import { useFocusEffect, useRoute } from '@react-navigation/native';
import { type ComponentType, useCallback, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { TabBar, TabView } from 'react-native-tab-view';
import { Text, useTextScale } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { ContainerWithTabView } from '@/components/page/ContainerWithTabView';
import { Header } from '@/components/page/Header';
import type { EventId } from '@/config/analytics/events';
import { unscrolled } from '@/platform/views/browserStyles';
import { Overview } from '@/screens/accounts/Overview';
import { Activity } from '@/screens/activity/Activity';
import { Maintenance } from '@/screens/core/Maintenance';
import { logEvent } from '@/store/analytics/firebase.requests';
import { maintenanceFor } from '@/store/core/screenMaintenance';
import { checkMaintenanceScreen } from '@/store/core/screenMaintenance.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

interface Section {
  key: 'account' | 'activity';
  title: string;
  events: EventId<never>[];
  Content: ComponentType;
}

const routes: Section[] = [
  { key: 'account', title: 'My Account', events: ['A70', 'A00'], Content: Overview },
  { key: 'activity', title: 'My Activity', events: ['A71', 'AT00'], Content: Activity },
];

function Scene({ route: { key, Content } }: { route: Section }) {
  const maintenance = useAppSelector((state) => maintenanceFor(state, `Account/${key}`));
  return maintenance ? <Maintenance data={maintenance} /> : <Content />;
}

/** The Account tab, and the same as a screen of its own: two sections to swipe between. */
export function SwipeableTab() {
  const dispatch = useAppDispatch();
  const { accent, colors, scheme } = useTheme();
  const { width } = useWindowDimensions();
  const labelWidth = Math.min(120 * useTextScale(), width / 2 - 16);
  const [index, setIndex] = useState(0);
  const opened = useRef(index);
  const isTab = useRoute().name === 'Account';

  // biome-ignore lint/correctness/useExhaustiveDependencies: each section is checked when it is opened.
  useFocusEffect(useCallback(() => void dispatch(checkMaintenanceScreen()), [dispatch, index]));

  const open = (next: number) => {
    // The pager tells of one change several times.
    if (next === opened.current) return;
    opened.current = next;
    for (const id of routes[next]?.events ?? []) logEvent(id);
    setIndex(next);
  };

  return (
    <ContainerWithTabView theme={scheme}>
      {!isTab && <Header />}
      <TabView
        style={unscrolled}
        lazy
        navigationState={{ index, routes }}
        onIndexChange={open}
        renderScene={({ route }) => <Scene route={route} />}
        commonOptions={{
          label: ({ route, focused }) => (
            <Text numberOfLines={1} isBold={focused} style={{ width: labelWidth, textAlign: 'center', fontSize: 15 }}>
              {route.title}
            </Text>
          ),
        }}
        renderTabBar={(props) => (
          <TabBar
            {...props}
            style={{ backgroundColor: colors.backgroundColor2 }}
            indicatorStyle={{ backgroundColor: accent, width: width / 6, marginHorizontal: 'auto' }}
          />
        )}
      />
    </ContainerWithTabView>
  );
}
