import { PlanRequestForm } from '@/components/accounts/PlanRequestForm';
import { Header } from '@/components/page/Header';
import { requestConsents } from '@/screens/accounts/plan/consents';
import { PlanPage } from '@/screens/accounts/plan/PlanPage';
import { requestChangePlan } from '@/store/accounts/plan/changePlan.requests';
import { toLead } from '@/store/accounts/plan/changePlanUtils';
import { logEvent } from '@/store/analytics/firebase.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { internetConnectionCheck } from '@/store/ui/dialogBoxList';

/** Where a customer says how the staff can reach them, agrees, and sends the request for another plan. */
export function AccountChangePlanContract() {
  const dispatch = useAppDispatch();
  const profile = useAppSelector((state) => state.persist.profile);
  return (
    <PlanPage header={<Header isSolid caption="Change Plan" />}>
      {(selection, plan) => (
        <PlanRequestForm
          account={selection.acctObj}
          consents={requestConsents(plan)}
          onSubmit={(wishes) => {
            logEvent('A76', { info: plan.id });
            const lead = toLead(selection, plan, profile, wishes);
            void internetConnectionCheck(() => void dispatch(requestChangePlan(lead)));
          }}
        />
      )}
    </PlanPage>
  );
}
