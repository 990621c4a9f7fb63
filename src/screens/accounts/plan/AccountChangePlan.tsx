import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Requester } from '@/components/accounts/Requester';
import { ServicePage } from '@/components/accounts/ServicePage';
import { LabelValue } from '@/components/base/LabelValue';
import { ContentTitle } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { navigate, replaceScreen, useParams } from '@/routes/navigate';
import { ChangePlanCard } from '@/screens/accounts/plan/ChangePlanCard';
import type { PlanListQuery } from '@/services/types/changePlan';
import type { ServiceSelection } from '@/store/accounts/accountInfoUtils';
import { chosenPlan, setSelectedChangePlanObject, setSelectedSalutation } from '@/store/accounts/plan/changePlan';
import { getChangePlanProducts } from '@/store/accounts/plan/changePlan.requests';
import { isOffer, offeredPlan, type PlanOffer } from '@/store/accounts/plan/changePlanUtils';
import { logEvent } from '@/store/analytics/firebase.requests';
import { type AppThunk, useAppDispatch, useAppSelector } from '@/store/store';

/** Where a customer asks for a plan that the app can't order by itself: what changes, and for whom. */
export const AccountChangePlan = () => (
  <ServicePage header={<Header isSolid caption="Change Plan" />}>
    {(selection) => <Request {...selection} />}
  </ServicePage>
);

/** Loads the plans for a service. Where none is the one on offer, the whole list takes the place of this screen. */
const loadPlans =
  (query: PlanListQuery, offer: PlanOffer): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!(await dispatch(getChangePlanProducts(query))) || !isOffer(offer)) return;
    const { accounts, nav } = getState();
    if (nav.screenState === 'AccountChangePlan' && !offeredPlan(accounts.changePlan.products, offer)) {
      replaceScreen('ChangePlanList');
    }
  };

function Request(selection: ServiceSelection) {
  const service = selection.serviceObj;
  const dispatch = useAppDispatch();
  const { planPrice, planSpeedCategory } = useParams('AccountChangePlan') ?? {};
  const { accountTypeMode } = useAppSelector((state) => state.persist.profile);
  const { products } = useAppSelector((state) => state.accounts.changePlan);
  const [chosen] = useState(useAppSelector(chosenPlan));
  const [salutation, setSalutation] = useState('Mr.');
  const offer = { planPrice, planSpeedCategory };
  // Who comes from a campaign has chosen there, whatever they looked at before.
  const plan = isOffer(offer) ? offeredPlan(products, offer) : chosen;
  const meant = plan ?? products[0];

  // biome-ignore lint/correctness/useExhaustiveDependencies: a list that is emptied later is not missed here.
  useEffect(() => {
    const query = { idType: accountTypeMode, productType: service.ProductType ?? '' };
    // An offer is not looked for among the plans of another home, which may be there still.
    if (products.length === 0 || isOffer(offer)) void dispatch(loadPlans(query, offer));
  }, [accountTypeMode, service, planPrice, planSpeedCategory]);

  const confirm = () => {
    if (plan) dispatch(setSelectedChangePlanObject(plan));
    dispatch(setSelectedSalutation(salutation));
    logEvent('A75');
    navigate('AccountChangePlanContract');
    logEvent('A17');
  };
  return (
    <>
      <PageBody>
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
          <Text type={{ textSize: 'Description2', textColor: 'red' }}>Please select another Plan</Text>
        )}
        <Requester selection={selection} salutation={salutation} onSalutation={setSalutation} />
      </PageBody>
      <BottomActionButton content="CONFIRM" onPress={confirm} />
    </>
  );
}
