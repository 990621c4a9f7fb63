/*
 * Connects the shared plan list to the store: the products and their loader go in, and the two
 * actions on a plan come back. Details only remember the plan and open a screen, while choosing
 * goes through the connection check first.
 */
import { navigate } from '@/navigation/routes';
import { PlanList } from '@/screens/account/plan/PlanList';
import { setSelectedChangePlanObject } from '@/store/accounts/changePlan';
import { choosePlan, getChangePlanProducts } from '@/store/accounts/changePlan.requests';
import { logEvent } from '@/store/analytics/firebase.requests';
import { internetConnectionCheck } from '@/store/dialogBoxList';
import { useAppDispatch, useAppSelector } from '@/store/store';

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
          // No plan is passed to navigate, so it is stored before the next screen opens.
          dispatch(setSelectedChangePlanObject(plan));
          logEvent('A78');
          navigate('ChangePlanDetail');
        },
        onChoose: (plan) => void internetConnectionCheck(() => void dispatch(choosePlan(plan))),
      }}
    />
  );
}
