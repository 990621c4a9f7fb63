import { PlanPrice } from '@/components/lists/planParts';
import { PriceBar } from '@/components/mobileLines/PriceBar';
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

  return (
    <PriceBar button="Choose Plan" onPress={() => void internetConnectionCheck(() => void dispatch(choosePlan(plan)))}>
      <PlanPrice>{monthlyPrice(plan)}</PlanPrice>
    </PriceBar>
  );
}
