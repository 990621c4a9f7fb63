/*
 * Two screens for browsing plans without ordering. The list loads its plans into the store through
 * PlanList, and the detail screen finds its plan in that same array by the id from the route.
 */
import { View } from 'react-native';

import { CommonPage } from '@/components/CommonPage';
import { Container } from '@/components/Container';
import { Header } from '@/components/Header';
import { SubTitleSeparator } from '@/components/separators';
import { Text } from '@/components/Text';
import { navigate, useParams } from '@/navigation/routes';
import { PlanDetail } from '@/screens/account/plan/PlanDetail';
import { PlanList } from '@/screens/account/plan/PlanList';
import type { ChangePlanProduct } from '@/services/changePlanTypes';
import { getChangePlanProductsAssessment } from '@/store/accounts/changePlan.requests';
import { monthlyPrice } from '@/store/accounts/changePlanUtils';
import { useAppSelector } from '@/store/store';

// The catalogue to look at: nothing is chosen, and nothing can be ordered.

const show = ({ id }: ChangePlanProduct) => navigate('ChangePlanDetailAssessment', { id });
/**
 * Both actions lead to the detail screen, so choosing a plan in this list only opens it. They need
 * neither state nor dispatch, which lets one object outside the component serve all renders.
 */
const actions = { onDetails: show, onChoose: show };

export function ChangePlanListAssessment() {
  const { productsAssessment } = useAppSelector((state) => state.accounts.changePlan);
  return <PlanList plans={productsAssessment} load={getChangePlanProductsAssessment} actions={actions} />;
}

export function ChangePlanDetailAssessment() {
  const { id } = useParams('ChangePlanDetailAssessment');
  // This only searches what the list has already loaded and starts no request. An id that is not
  // there gives undefined, and the empty page appears instead.
  const plan = useAppSelector(({ accounts }) => accounts.changePlan.productsAssessment.find((one) => one.id === id));
  return (
    <Container>
      <Header />
      {plan ? (
        <PlanDetail plan={plan}>
          <SubTitleSeparator header="Monthly Price" />
          <View style={{ padding: 15 }}>
            <Text isBold type={{ textSize: 'Headline' }}>
              {monthlyPrice(plan)}
            </Text>
          </View>
        </PlanDetail>
      ) : (
        <CommonPage pageType="isEmptyPage" type="Layout" />
      )}
    </Container>
  );
}
