import { StyleSheet, View } from 'react-native';
import { HorizontalLine } from '@/components/base/HorizontalLine';
import { IllustrationBand } from '@/components/base/Illustration';
import { LabelValue } from '@/components/base/LabelValue';
import { Text } from '@/components/base/Text';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { TextLink } from '@/components/buttons/TextLink';
import { CardView } from '@/components/lists/CardView';
import { StatusHeader } from '@/components/page/Header';
import { ScrollView } from '@/components/page/ScrollView';
import { navigate } from '@/routes/navigate';
import { PlanPage } from '@/screens/accounts/plan/PlanPage';
import type { PlanFeature } from '@/services/types/changePlan';
import { type ChosenPlan, resetSelectedChangePlanObject } from '@/store/accounts/plan/changePlan';
import { moeAnalyticsLog } from '@/store/analytics/engagement';
import { openChatbot } from '@/store/identity/profile.links';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { formatInstallationAddress } from '@/utils/addresses';

/** Tells by which number the order for another plan is known. */
export function OrderableChangePlanStatus() {
  const dispatch = useAppDispatch();
  const { activeScreen } = useAppSelector((state) => state.nav);

  const goHome = () => {
    dispatch(moeAnalyticsLog({ id: 'SA15', screenName: activeScreen }));
    dispatch(resetSelectedChangePlanObject());
    navigate('Home');
  };
  return (
    <PlanPage header={<StatusHeader caption="Order Completed" />}>
      {({ serviceObj }, plan) => (
        <>
          <ScrollView contentContainerStyle={{ paddingBottom: 24 }}>
            <IllustrationBand name="ionic:checkmark-done" />
            <View style={styles.page}>
              <Text role="heading" isBold type={{ textSize: 'Headline' }} style={styles.centred}>
                We have received your order
              </Text>
              <Text type={{ textSize: 'Description' }} style={styles.centred}>
                Thank you for choosing Zelvo! Your order will be processed accordingly. We look forward to get you
                connected to Zelvo.
              </Text>
              <ChangePlanItem plan={plan} serviceAddress={formatInstallationAddress(serviceObj)} />
              <TextLink onPress={() => void openChatbot()}>Chat with us</TextLink>
            </View>
          </ScrollView>
          <BottomActionButton content="BACK TO HOME" onPress={goHome} />
        </>
      )}
    </PlanPage>
  );
}

/** An order in short. Its number can be copied. */
const ChangePlanItem = ({ plan, serviceAddress }: { plan: ChosenPlan; serviceAddress: string }) => (
  <CardView style={styles.order}>
    <LabelValue label="REFERENCE NUMBER">
      <Text selectable isBold type={{ textSize: 'Headline' }}>
        {plan.orderStatus?.orderId}
      </Text>
    </LabelValue>
    <HorizontalLine style={{ padding: 0, marginBottom: 0 }} />
    <LabelValue label="NEW PLAN">{plan.name}</LabelValue>
    <LabelValue label="INSTALLATION ADDRESS">{serviceAddress}</LabelValue>
    <LabelValue label="WHAT'S INCLUDED">
      {plan.planBundles?.map((item) => (
        <COPPlanDescription key={item.title} item={item} />
      ))}
    </LabelValue>
  </CardView>
);

const COPPlanDescription = ({ item: { title, desc = [], contents = [] } }: { item: PlanFeature }) => (
  <View style={{ gap: 2, marginTop: 6 }}>
    <Text isBold type={{ textSize: 'Description' }}>
      {title}
    </Text>
    {[...desc, ...contents.map((line) => `● ${line}`)].map((line) => (
      <Text key={line} type={{ textSize: 'SmallDescription', textColor: 'grey' }}>
        {line}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  page: { gap: 14, padding: 15 },
  centred: { textAlign: 'center', lineHeight: 21 },
  order: { gap: 14, padding: 16 },
});
