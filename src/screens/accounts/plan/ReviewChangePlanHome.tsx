import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Rule, RuledSection } from '@/components/base/Section';
import { ContentTitle, SubTitleSeparator } from '@/components/base/separators';
import { BottomGradientButton } from '@/components/buttons/BottomGradientButton';
import { Consents } from '@/components/forms/Consents';
import { Facts } from '@/components/lists/Facts';
import { PageBody } from '@/components/page/PageBody';
import { ChangePlanCard } from '@/screens/accounts/plan/ChangePlanCard';
import { orderConsents } from '@/screens/accounts/plan/consents';
import { PlanPage } from '@/screens/accounts/plan/PlanPage';
import type { CustomerInfoEntry } from '@/services/api/campaignApi';
import type { ChangePlanProduct } from '@/services/types/changePlan';
import type { ServiceSelection } from '@/store/accounts/accountInfoUtils';
import { getCustomer, submitOrderable } from '@/store/accounts/plan/changePlan.requests';
import { serviceIdOf } from '@/store/accounts/plan/changePlanUtils';
import { logEvent } from '@/store/analytics/firebase.requests';
import { useAppDispatch } from '@/store/store';
import { internetConnectionCheck } from '@/store/ui/dialogBoxList';
import { formatInstallationAddress } from '@/utils/addresses';

/** All that an order for another plan says, to be checked before it goes out. */
export const ReviewChangePlanHome = () => (
  <PlanPage>{(selection, plan) => <Review selection={selection} plan={plan} />}</PlanPage>
);

function Review({ selection, plan }: { selection: ServiceSelection; plan: ChangePlanProduct }) {
  const dispatch = useAppDispatch();
  const { serviceObj: service, acctObj: account } = selection;
  const [customer, setCustomer] = useState<CustomerInfoEntry>();
  const [given, setGiven] = useState<number[]>([]);
  const isAgreed = given.length === orderConsents.length;

  useEffect(() => {
    void dispatch(getCustomer(selection)).then(setCustomer);
  }, [dispatch, selection]);

  const submit = () => {
    logEvent('A79');
    if (!isAgreed) return;
    void internetConnectionCheck(() => void dispatch(submitOrderable(selection, plan, customer)));
  };
  return (
    <>
      <PageBody>
        <ContentTitle
          text="Review Order"
          description="Please review your details and selection before proceed. An email from zelvo will be sent to you once request is submitted"
        />
        <Rule />
        <View style={{ gap: 12 }}>
          <SubTitleSeparator isFlush header="New Plan" />
          <ChangePlanCard data={plan} />
        </View>
        <Facts
          title="Current Plan"
          facts={{ 'Current Plan': service.ProdPromName, 'Service ID': serviceIdOf(selection) }}
        />
        <Facts
          title="Personal Details"
          facts={{
            'Full Name': account.billingName,
            'ID Information': `${account.idType}: ${account.idValue}`,
            'Installation Address': formatInstallationAddress(service),
            'Email Address': account.email,
            'Mobile Number': account.phone,
          }}
        />
        <RuledSection title="Terms's & Condition" style={{ gap: 4 }}>
          <View>
            <Consents consents={orderConsents} given={given} onChange={setGiven} />
          </View>
        </RuledSection>
      </PageBody>
      <BottomGradientButton title="Submit" type={isAgreed ? 'Solid' : 'Disabled'} onPress={submit} />
    </>
  );
}
