import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { TabView } from 'react-native-tab-view';

import { ContentTitle } from '@/components/base/separators';
import { FilterChips } from '@/components/buttons/FilterChips';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { ScrollView } from '@/components/page/ScrollView';
import { CommonPage } from '@/components/page/states/CommonPage';
import { Loaded, useLoaded } from '@/components/page/states/useLoaded';
import { unscrolled } from '@/platform/views/browserStyles';
import { type ListedPlan, MicrositePlanCard } from '@/screens/addOns/requests/MicrositePlanCard';
import { isRecord, recordsOf } from '@/services/answers';
import type { MicrositeDocument } from '@/services/types/offers';
import { getMicrositeContent } from '@/store/offers/microsite.requests';
import type { Load } from '@/store/request';

const entriesOf = <Value,>(record: Record<string, Value> | undefined) =>
  isRecord(record) ? Object.entries(record) : [];

/** The plans of all bundles by their speeds, both in the order of the document. */
function plansBySpeed([bundles]: MicrositeDocument) {
  const speeds = new Map<string, ListedPlan[]>();
  for (const [planBundle, bundle] of entriesOf(bundles)) {
    for (const [planSpeedCategory, plans] of entriesOf(bundle)) {
      const listed = recordsOf(plans).map((plan) => ({ ...plan, planBundle, planSpeedCategory }));
      speeds.set(planSpeedCategory, [...(speeds.get(planSpeedCategory) ?? []), ...listed]);
    }
  }
  return speeds;
}

/** The document is fetched once in a run of the app. */
const loadPlans = (): Load<Map<string, ListedPlan[]>> => async (dispatch, getState) => {
  const held = getState().campaign.microsite.micrositeContent;
  if (held.length > 0) return plansBySpeed(held);
  const outcome = await dispatch(getMicrositeContent());
  return outcome.ok ? plansBySpeed(outcome.answer) : undefined;
};

/** The broadband plans of a campaign, as the content site advertises them. */
export const ZRVUX = () => (
  <Container>
    <Header isSolid caption="zelvo Plan" />
    <View style={{ paddingTop: 20, paddingHorizontal: 20 }}>
      <ContentTitle text="Choose plan" description="Please select your preference plan based on internet speed." />
    </View>
    <Loaded {...useLoaded('microsite', loadPlans)}>
      {(plans) => (plans.size > 0 ? <SpeedTabs plans={plans} /> : <CommonPage pageType="isEmptyPage" type="Layout" />)}
    </Loaded>
  </Container>
);

function SpeedTabs({ plans }: { plans: Map<string, ListedPlan[]> }) {
  const { width } = useWindowDimensions();
  const [index, setIndex] = useState(0);
  const speeds = [...plans.keys()];
  return (
    <TabView
      style={unscrolled}
      lazy
      initialLayout={{ width }}
      navigationState={{ index, routes: speeds.map((key) => ({ key })) }}
      onIndexChange={setIndex}
      renderTabBar={() => (
        <View style={{ paddingLeft: 5 }}>
          <FilterChips choices={speeds} chosen={speeds[index]} onChoose={(speed) => setIndex(speeds.indexOf(speed))} />
        </View>
      )}
      renderScene={({ route }) => (
        <ScrollView contentContainerStyle={{ gap: 15, padding: 15, paddingTop: 5, paddingBottom: 40 }}>
          {plans.get(route.key)?.map((plan) => (
            <MicrositePlanCard key={`${plan.planBundle} ${plan.planName} ${plan.planPrice}`} plan={plan} />
          ))}
        </ScrollView>
      )}
    />
  );
}
