import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { TabBar, TabView } from 'react-native-tab-view';

import { CommonPage } from '@/components/CommonPage';
import { Container } from '@/components/Container';
import { Text } from '@/components/Text';
import { useTheme } from '@/components/useTheme';
import type { EventId } from '@/config/events';
import { Overview } from '@/screens/account/Overview';
import { Maintenance } from '@/screens/core/Maintenance';
import { logEvent } from '@/store/analytics/firebase.requests';
import { maintenanceFor } from '@/store/screenMaintenance';
import { checkMaintenanceScreen } from '@/store/screenMaintenance.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

const sections = {
  account: { events: ['A70', 'A00'], Content: Overview },
  activity: { events: ['A71', 'AT00'], Content: () => <CommonPage pageType="isComingSoonPage" hasTab /> },
} as const satisfies Record<string, { events: EventId[]; Content: () => React.ReactNode }>;

type SectionKey = keyof typeof sections;

const routes: { key: SectionKey; title: string }[] = [
  { key: 'account', title: 'My Account' },
  { key: 'activity', title: 'My Activity' },
];

function Section({ name }: { name: SectionKey }) {
  const maintenance = useAppSelector((state) => maintenanceFor(state, `Account/${name}`));
  const { Content } = sections[name];
  return maintenance ? <Maintenance data={maintenance} /> : <Content />;
}

/** The Account tab: two sections to swipe between. */
export function SwipeableTab() {
  const dispatch = useAppDispatch();
  const { accent, colors } = useTheme();
  const { width } = useWindowDimensions();
  const [index, setIndex] = useState(0);
  const opened = useRef(index);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each section is checked when it is opened.
  useFocusEffect(useCallback(() => void dispatch(checkMaintenanceScreen()), [dispatch, index]));

  const open = (next: number) => {
    // The pager tells of one change several times.
    if (next === opened.current) return;
    opened.current = next;
    const { key } = routes[next] as (typeof routes)[number];
    for (const id of sections[key].events) logEvent(id);
    setIndex(next);
  };

  return (
    <Container>
      <TabView
        lazy
        navigationState={{ index, routes }}
        onIndexChange={open}
        renderScene={({ route }) => <Section name={route.key} />}
        commonOptions={{
          label: ({ route, focused }) => (
            <Text numberOfLines={1} isBold={focused} style={{ width: 120, textAlign: 'center', fontSize: 15 }}>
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
    </Container>
  );
}
