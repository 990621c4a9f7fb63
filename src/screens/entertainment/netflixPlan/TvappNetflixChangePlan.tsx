import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/base/Text';
import { BottomLoadingButton } from '@/components/buttons/BottomGradientButton';
import { Touchable } from '@/components/buttons/Touchable';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { Loaded, useLoaded } from '@/components/page/states/useLoaded';
import { navigate } from '@/routes/navigate';
import { columnOf, isKnown, labels } from '@/screens/entertainment/netflixPlan/columns';
import { NetflixInfoBoxComponent } from '@/screens/entertainment/netflixPlan/NetflixInfoBoxComponent';
import { StreamingPage } from '@/screens/entertainment/parts/StreamingPage';
import { getNetflixPlans, type NetflixPlans } from '@/store/entertainment/netflix.requests';
import type { Subscriber } from '@/store/entertainment/subscriber';

function Comparison({ currentPlan, plans }: NetflixPlans) {
  const current = plans.find(({ orbelBundleId }) => orbelBundleId === currentPlan.OrbelbundleId);
  const [selected, setSelected] = useState(current);
  const review = () =>
    selected &&
    navigate('TvappNetflixChangePlanReviewOrder', { selected, currentPlan, currentPlanPrice: current?.price });

  return (
    <>
      <PageBody gap={24}>
        <Text isBold type={{ textSize: 'SubHeadline' }}>
          Choose the Netflix plan that's right for you:
        </Text>
        <View role="radiogroup" style={styles.table}>
          <NetflixInfoBoxComponent type="label" {...labels} />
          {plans.map((plan) =>
            isKnown(plan) ? (
              <Touchable
                key={plan.orbelBundleId}
                role="radio"
                aria-checked={plan === selected}
                onPress={() => setSelected(plan)}
                style={styles.column}
              >
                <NetflixInfoBoxComponent
                  type={plan === selected ? 'selected' : 'default'}
                  current={plan === current}
                  {...columnOf(plan, 'selection')}
                />
              </Touchable>
            ) : (
              <Text key={plan.orbelBundleId} type={{ textSize: 'SmallDescription' }} style={styles.unknown}>
                No data
              </Text>
            ),
          )}
        </View>
      </PageBody>
      <BottomLoadingButton label="NEXT" disabled={selected === current} onPress={review} />
    </>
  );
}

function Plans({ subscriber }: { subscriber: Subscriber }) {
  const plans = useLoaded(subscriber.accountId, () => getNetflixPlans(subscriber));
  return <Loaded {...plans}>{(loaded) => <Comparison {...loaded} />}</Loaded>;
}

/** The plans of Netflix side by side, to choose another one. */
export const TvappNetflixChangePlan = () => (
  <StreamingPage header={<Header caption="Plan Selection" />}>
    {(subscriber) => <Plans subscriber={subscriber} />}
  </StreamingPage>
);

const styles = StyleSheet.create({
  // Four columns need all of a narrow phone.
  table: { flexDirection: 'row', marginHorizontal: -8 },
  column: { flex: 1.1, flexDirection: 'row' },
  unknown: { flex: 1, alignSelf: 'center', textAlign: 'center' },
});
