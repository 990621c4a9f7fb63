import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { ButtonGradient } from '@/components/buttons/ButtonGradient';
import { PlanDetail } from '@/screens/accounts/plan/PlanDetail';
import { PlanPage } from '@/screens/accounts/plan/PlanPage';
import type { ChangePlanProduct } from '@/services/types/changePlan';
import { choosePlan } from '@/store/accounts/plan/changePlan.requests';
import { monthlyPrice } from '@/store/accounts/plan/changePlanUtils';
import { useAppDispatch } from '@/store/store';
import { internetConnectionCheck } from '@/store/ui/dialogBoxList';

/** A plan that the customer looks at more closely, and may choose. */
export const ChangePlanDetail = () => (
  <PlanPage>
    {(_, plan) => (
      <>
        <PlanDetail plan={plan} />
        <RowButton plan={plan} />
      </>
    )}
  </PlanPage>
);

function RowButton({ plan }: { plan: ChangePlanProduct }) {
  const dispatch = useAppDispatch();
  const { colors } = useTheme();
  return (
    <View style={[styles.bar, { backgroundColor: colors.cardColor, borderTopColor: colors.horizontalLineColor }]}>
      <Text isBold type={{ textSize: 'Headline' }}>
        {monthlyPrice(plan)}
      </Text>
      <ButtonGradient onPress={() => void internetConnectionCheck(() => void dispatch(choosePlan(plan)))}>
        Choose Plan
      </ButtonGradient>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 8,
    paddingHorizontal: 15,
    borderTopWidth: 1,
  },
});
