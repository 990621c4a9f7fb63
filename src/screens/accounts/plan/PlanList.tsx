import { type ComponentProps, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ServicePage } from '@/components/accounts/ServicePage';
import { LabelValue } from '@/components/base/LabelValue';
import { StatusTag } from '@/components/base/StatusTag';
import { ContentTitle, Intro, SubTitleSeparator } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { FilterChips } from '@/components/buttons/FilterChips';
import { MoreInfo } from '@/components/offers/MoreInfo';
import { ScrollView } from '@/components/page/ScrollView';
import { contentAddress } from '@/config/backEnd/url';
import { ChangePlanCard } from '@/screens/accounts/plan/ChangePlanCard';
import type { ServiceAccount } from '@/services/types/accounts';
import type { ChangePlanProduct, PlanListQuery } from '@/services/types/changePlan';
import { getInternetServiceId, isBarred, type ServiceSelection } from '@/store/accounts/accountInfoUtils';
import { billingsRequest } from '@/store/accounts/accountRequest';
import { plansIn } from '@/store/accounts/plan/changePlanUtils';
import { type AppThunk, useAppDispatch, useAppSelector } from '@/store/store';

interface Props {
  plans: ChangePlanProduct[];
  load: (query: PlanListQuery) => AppThunk<unknown>;
  actions: NonNullable<ComponentProps<typeof ChangePlanCard>['actions']>;
}

/** The plans that a service can have, by category, above the one that it has. */
export const PlanList = (props: Props) => (
  <ServicePage>{(selection) => <Plans {...props} selection={selection} />}</ServicePage>
);

function Plans({ plans, load, actions, selection }: Props & { selection: ServiceSelection }) {
  const dispatch = useAppDispatch();
  const { productGroup, isLoading } = useAppSelector((state) => state.accounts.changePlan);
  const [picked, setPicked] = useState<string>();
  const category = picked ?? productGroup[0];
  const shown = plansIn(category, plans);
  const [first] = plans;

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each time that the customer comes here.
  useEffect(() => {
    const { BillingAccountNo: encryptedBillingAccountNo } = billingsRequest(selection.acctObj);
    const loginId = getInternetServiceId(selection.serviceObj).SerialNumber;
    void dispatch(load({ encryptedBillingAccountNo, loginId }));
  }, []);

  return (
    <ScrollView contentContainerStyle={{ paddingBottom: 40 }}>
      <View style={styles.intro}>
        <ContentTitle text="Change Plan" description="Explore recommended plan available. Choose one to proceed." />
      </View>
      <FilterChips choices={productGroup} chosen={category} onChoose={setPicked} />
      <View style={styles.plans}>
        {shown.map((plan) => (
          <ChangePlanCard key={plan.id} data={plan} actions={actions} />
        ))}
        {shown.length === 0 && !isLoading && <Intro isCentred>No available plan for selected category</Intro>}
      </View>
      <SubTitleSeparator header="Your Current Plan" />
      <CurrentPlan {...selection.serviceObj} />
      {first && shown.length > 0 ? (
        <MoreInfo faqLink={contentAddress(first.faq)} tncLink={contentAddress(first.tnc)} />
      ) : (
        <SubTitleSeparator header="More Info" />
      )}
    </ScrollView>
  );
}

const CurrentPlan = (service: ServiceAccount) => (
  <View style={styles.current}>
    <StatusTag status={isBarred(service) ? 'Suspended' : service.Status} />
    <Text isBold type={{ textSize: 'SubHeadline' }}>
      {service.ProdPromName}
    </Text>
    {service.Products?.map(({ ProductName, SerialNumber }) => (
      <LabelValue key={ProductName} label={ProductName.toUpperCase()}>
        {SerialNumber || 'NA'}
      </LabelValue>
    ))}
  </View>
);

const styles = StyleSheet.create({
  intro: { paddingHorizontal: 20, paddingTop: 20 },
  plans: { gap: 15, paddingHorizontal: 15, paddingTop: 5 },
  current: { gap: 12, paddingHorizontal: 20, paddingVertical: 12 },
});
