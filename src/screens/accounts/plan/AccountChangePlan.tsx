import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ServicePage } from '@/components/accounts/ServicePage';
import { LabelValue } from '@/components/base/LabelValue';
import { ContentTitle } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { PickerComponent } from '@/components/forms/PickerComponent';
import { Header } from '@/components/page/Header';
import { ScrollView } from '@/components/page/ScrollView';
import { toOptions } from '@/config/options';
import { navigate, useParams } from '@/routes/navigate';
import { ChangePlanCard } from '@/screens/accounts/plan/ChangePlanCard';
import type { ServiceSelection } from '@/store/accounts/accountInfoUtils';
import { chosenPlan, setSelectedSalutation } from '@/store/accounts/plan/changePlan';
import { getChangePlanProducts } from '@/store/accounts/plan/changePlan.requests';
import { preselectedPlan } from '@/store/accounts/plan/changePlanUtils';
import { logEvent } from '@/store/analytics/firebase.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { sensitiveData } from '@/utils/masks';

const salutations = toOptions(['Mr.', 'Mrs.', 'Ms.']);

/** Where a customer asks for a plan that the app can't order by itself: what changes, and for whom. */
export const AccountChangePlan = () => (
  <ServicePage header={<Header isSolid caption="Change Plan" />}>
    {(selection) => <Request {...selection} />}
  </ServicePage>
);

function Request({ serviceObj: service, acctObj: account }: ServiceSelection) {
  const dispatch = useAppDispatch();
  const params = useParams('AccountChangePlan');
  const { idType, idValue, accountTypeMode } = useAppSelector((state) => state.persist.profile);
  const { products } = useAppSelector((state) => state.accounts.changePlan);
  const [plan] = useState(useAppSelector(chosenPlan));
  const [salutation, setSalutation] = useState('Mr.');
  const meant = plan ?? preselectedPlan(products, params);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a list that is emptied later is not missed here.
  useEffect(() => {
    const productType = service.ProductType ?? '';
    if (products.length === 0) void dispatch(getChangePlanProducts({ idType: accountTypeMode, productType }));
  }, [accountTypeMode, service]);

  const confirm = () => {
    dispatch(setSelectedSalutation(salutation));
    logEvent('A75');
    navigate('AccountChangePlanContract');
    logEvent('A17');
  };
  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        <ContentTitle text="Change Plan Details" />
        <LabelValue label="Current Plan">{service.ProdPromName}</LabelValue>
        {plan && (
          <LabelValue label="New Plan">
            <View style={{ marginTop: 6 }}>
              <ChangePlanCard data={plan} />
            </View>
          </LabelValue>
        )}
        {meant?.backendValue !== undefined && meant.backendValue === service.ProdPromName && (
          <Text type={{ textColor: 'red' }}>Please select another Plan</Text>
        )}
        <View style={styles.row}>
          <View style={{ flex: 1 }}>
            <LabelValue label="Salutation">
              <PickerComponent
                aria-label="Salutation"
                data={salutations}
                selectedValue={salutation}
                onValueChange={setSalutation}
              />
            </LabelValue>
          </View>
          <View style={{ flex: 2 }}>
            <LabelValue label="Name">{account.billingName}</LabelValue>
          </View>
        </View>
        <LabelValue label="ID Type">
          {idType === 'Company without BRN' ? 'Business Registration Number' : idType}
        </LabelValue>
        <LabelValue label="ID Number">{sensitiveData(idValue, idType === 'New NRIC' ? 'nric' : 'not_nric')}</LabelValue>
        <LabelValue label="Service Address">{sensitiveData(service, 'address').trim()}</LabelValue>
      </ScrollView>
      <BottomActionButton content="CONFIRM" onPress={confirm} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: 18, padding: 15, paddingBottom: 32 },
  row: { flexDirection: 'row', gap: 16 },
});
