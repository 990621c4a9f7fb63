import { View } from 'react-native';
import { SubTitleSeparator } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { CommonPage } from '@/components/page/states/CommonPage';
import { navigate, useParams } from '@/routes/navigate';
import { PlanDetail } from '@/screens/accounts/plan/PlanDetail';
import { PlanList } from '@/screens/accounts/plan/PlanList';
import type { ChangePlanProduct } from '@/services/types/changePlan';
import { getChangePlanProductsAssessment } from '@/store/accounts/plan/changePlan.requests';
import { monthlyPrice } from '@/store/accounts/plan/changePlanUtils';
import { useAppSelector } from '@/store/store';

// The catalogue to look at: nothing is chosen, and nothing can be ordered.

const show = ({ id }: ChangePlanProduct) => navigate('ChangePlanDetailAssessment', { id });
const actions = { onDetails: show, onChoose: show };

export function ChangePlanListAssessment() {
  const { productsAssessment } = useAppSelector((state) => state.accounts.changePlan);
  return <PlanList plans={productsAssessment} load={getChangePlanProductsAssessment} actions={actions} />;
}

export function ChangePlanDetailAssessment() {
  const { id } = useParams('ChangePlanDetailAssessment');
  const plan = useAppSelector(({ accounts }) => accounts.changePlan.productsAssessment.find((one) => one.id === id));
  return (
    <Container>
      <Header />
      {plan ? (
        <PlanDetail plan={plan}>
          <SubTitleSeparator header="Monthly Price" />
          <View style={{ paddingHorizontal: 20, paddingVertical: 10 }}>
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
