import { type ReactNode, useState } from 'react';

import { ServicePage } from '@/components/accounts/ServicePage';
import { CommonPage } from '@/components/page/states/CommonPage';
import type { ServiceSelection } from '@/store/accounts/accountInfoUtils';
import { type ChosenPlan, chosenPlan } from '@/store/accounts/plan/changePlan';
import { useAppSelector } from '@/store/store';

interface PlanPageProps {
  header?: ReactNode;
  children: (selection: ServiceSelection, plan: ChosenPlan) => ReactNode;
}

/**
 * A page about the plan that the customer chose for a service. It keeps what it was opened with: a failed request and
 * the way home empty the state while it still shows.
 */
export function PlanPage({ header, children }: PlanPageProps) {
  const [plan] = useState(useAppSelector(chosenPlan));
  return (
    <ServicePage header={header}>
      {(selection) => (plan ? children(selection, plan) : <CommonPage pageType="isEmptyPage" type="Layout" />)}
    </ServicePage>
  );
}
