/*
 * Shows one plan in full, with a bar beneath it that carries the monthly price and the button to
 * choose it. PlanPage supplies the plan; the service selection that comes with it is not used
 * here. Choosing goes through the connection check before choosePlan is dispatched.
 */
import { StyleSheet, View } from 'react-native';

import { ButtonGradient } from '@/components/ButtonGradient';
import { Text } from '@/components/Text';
import { useTheme } from '@/components/useTheme';
import { PlanDetail } from '@/screens/account/plan/PlanDetail';
import { PlanPage } from '@/screens/account/plan/PlanPage';
import type { ChangePlanProduct } from '@/services/changePlanTypes';
import { choosePlan } from '@/store/accounts/changePlan.requests';
import { monthlyPrice } from '@/store/accounts/changePlanUtils';
import { internetConnectionCheck } from '@/store/dialogBoxList';
import { useAppDispatch } from '@/store/store';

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

/**
 * Takes the plan as a prop, so the price shown and the plan dispatched come from the same object.
 * The promises are dropped with void: the bar neither waits for the result nor shows progress.
 */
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
