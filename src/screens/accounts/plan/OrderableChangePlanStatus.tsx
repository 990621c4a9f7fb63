import { View } from 'react-native';
import { Text } from '@/components/base/Text';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { TextLink } from '@/components/buttons/TextLink';
import { StatusHeader } from '@/components/page/Header';
import { OrderItem, RequestSubmitted } from '@/components/page/RequestSubmitted';
import { FeedbackForm } from '@/components/support/FeedbackForm';
import { useBackKey } from '@/routes/backKey';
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
  // The review behind this page could send the order again.
  useBackKey(goHome);
  return (
    <PlanPage header={<StatusHeader caption="Order Completed" />}>
      {({ serviceObj }, plan) => (
        <>
          <RequestSubmitted
            picture="ionic:checkmark-done"
            heading="We have received your order"
            texts={[
              'Thank you for choosing Zelvo! Your order will be processed accordingly. We look forward to get you connected to Zelvo.',
            ]}
          >
            <ChangePlanItem plan={plan} serviceAddress={formatInstallationAddress(serviceObj)} />
            <TextLink onPress={() => void openChatbot()}>Chat with us</TextLink>
          </RequestSubmitted>
          <FeedbackForm />
          <BottomActionButton content="BACK TO HOME" onPress={goHome} />
        </>
      )}
    </PlanPage>
  );
}

const ChangePlanItem = ({ plan, serviceAddress }: { plan: ChosenPlan; serviceAddress: string }) => (
  <OrderItem
    refId={plan.orderStatus?.orderId}
    items={[
      { label: 'NEW PLAN', value: plan.name },
      { label: 'INSTALLATION ADDRESS', value: serviceAddress },
      {
        label: "WHAT'S INCLUDED",
        value: plan.planBundles?.map((item) => <COPPlanDescription key={item.title} item={item} />),
      },
    ]}
  />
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
