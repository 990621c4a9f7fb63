import { useState } from 'react';
import { PlanRequestForm } from '@/components/accounts/PlanRequestForm';
import { Header } from '@/components/page/Header';
import { CommonPage } from '@/components/page/states/CommonPage';
import { upgradeConsents } from '@/screens/addOns/requests/consents';
import { FibreServicePage } from '@/screens/addOns/requests/FibreServicePage';
import type { ServiceSelection } from '@/store/accounts/accountInfoUtils';
import { toLead, type Wishes } from '@/store/accounts/plan/changePlanUtils';
import { requestSubmitFrelOrder } from '@/store/addOns/frel.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Where a customer says how the staff can reach them, agrees, and sends the request for the campaign's upgrade. */
export function FrelConsent() {
  const dispatch = useAppDispatch();
  const profile = useAppSelector((state) => state.persist.profile);
  // Whoever looks at other plans meanwhile empties the state.
  const [upgrade] = useState(useAppSelector((state) => state.accounts.changePlan.selectedChangePlan));

  const submit = (selection: ServiceSelection, wishes: Wishes) =>
    dispatch(
      requestSubmitFrelOrder({
        ...toLead(selection, { id: upgrade }, profile, wishes),
        code: 'VUX',
        frolCategory: 'VUX Campaign',
        email: profile.email ?? '',
      }),
    );
  return (
    <FibreServicePage header={<Header isSolid caption="Change Plan" />}>
      {(selection) =>
        upgrade ? (
          <PlanRequestForm
            account={selection.acctObj}
            consents={upgradeConsents}
            onSubmit={(wishes) => void submit(selection, wishes)}
          />
        ) : (
          <CommonPage pageType="isEmptyPage" type="Layout" />
        )
      }
    </FibreServicePage>
  );
}
