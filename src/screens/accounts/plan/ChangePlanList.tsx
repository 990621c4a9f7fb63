import { navigate } from '@/routes/navigate';
import { PlanList } from '@/screens/accounts/plan/PlanList';
import { setSelectedChangePlanObject } from '@/store/accounts/plan/changePlan';
import { choosePlan, getChangePlanProducts } from '@/store/accounts/plan/changePlan.requests';
import { logEvent } from '@/store/analytics/firebase.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { internetConnectionCheck } from '@/store/ui/dialogBoxList';

/** Where a customer finds another plan for their home broadband. */
export function ChangePlanList() {
  const dispatch = useAppDispatch();
  const { products } = useAppSelector((state) => state.accounts.changePlan);
  return (
    <PlanList
      plans={products}
      load={getChangePlanProducts}
      actions={{
        onDetails(plan) {
          dispatch(setSelectedChangePlanObject(plan));
          logEvent('A78');
          navigate('ChangePlanDetail');
        },
        onChoose: (plan) => void internetConnectionCheck(() => void dispatch(choosePlan(plan))),
      }}
    />
  );
}
