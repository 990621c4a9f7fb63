import { type ReactNode, useState } from 'react';

import { CommonPage } from '@/components/page/CommonPage';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import type { ServiceSelection } from '@/store/accounts/accountInfoUtils';
import { type ChosenPlan, chosenPlan } from '@/store/accounts/plan/changePlan';
import { useAppSelector } from '@/store/store';

// These pages keep what they were opened with: a failed request and the way home empty the state while they still show.

interface ServicePageProps {
  header?: ReactNode;
  children: (selection: ServiceSelection) => ReactNode;
}

/** A page about the service that the customer picked. */
export function ServicePage({ header = <Header />, children }: ServicePageProps) {
  const [selection] = useState(useAppSelector(({ accounts }) => accounts.accountDetails.currentService));
  return (
    <Container>
      {header}
      {selection.serviceObj ? children(selection) : <CommonPage pageType="isEmptyPage" type="Layout" />}
    </Container>
  );
}

interface PlanPageProps {
  header?: ReactNode;
  children: (selection: ServiceSelection, plan: ChosenPlan) => ReactNode;
}

/** A page about the plan that the customer chose for it. */
export function PlanPage({ header, children }: PlanPageProps) {
  const [plan] = useState(useAppSelector(chosenPlan));
  return (
    <ServicePage header={header}>
      {(selection) => (plan ? children(selection, plan) : <CommonPage pageType="isEmptyPage" type="Layout" />)}
    </ServicePage>
  );
}
