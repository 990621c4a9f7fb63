import { Text } from '@/components/base/Text';
import { OrderPage } from '@/components/mobileLines/OrderPage';
import { PlanDetail } from '@/components/mobileLines/PlanDetail';
import { PlanFeatureLine } from '@/components/mobileLines/PlanFeatureLine';
import { PlanDocuments, Pricing } from '@/components/mobileLines/Pricing';
import { Header } from '@/components/page/Header';
import { CommonPage } from '@/components/page/states/CommonPage';
import { navigate } from '@/routes/navigate';
import type { OfferedPlan } from '@/services/types/mobileLines';
import { handleChangePlan } from '@/store/mobileLines/plan/handleChangePlan';
import { isChangingPlan } from '@/store/mobileLines/plan/postpaidCOP';
import { type RootState, useAppDispatch, useAppSelector } from '@/store/store';
import { internetConnectionCheck } from '@/store/ui/dialogBoxList';

const shownPlan = ({ accounts: { postpaidCOP } }: RootState) =>
  postpaidCOP.selectPlanCOPPlans.find(({ OfferingId }) => OfferingId === postpaidCOP.selectedPlanDetails);

/** One of the plans that a line may change to. */
export function ChangePlanDetails() {
  const dispatch = useAppDispatch();
  const plan = useAppSelector(shownPlan);
  const { token } = useAppSelector(({ persist }) => persist.profile);
  const take = (taken: OfferedPlan) => (token ? void dispatch(handleChangePlan(taken)) : navigate('GetStarted'));

  return (
    <OrderPage isRunning={isChangingPlan}>
      <Header />
      {plan ? (
        <PlanDetail
          plan={plan}
          Feature={PlanFeatureLine}
          price={
            <Pricing plan={plan}>
              <Text type={{ textSize: 'Description' }}>{plan.DisplayName}</Text>
              <PlanDocuments plan={plan} />
            </Pricing>
          }
          button="CHANGE PLAN"
          onPress={() => void internetConnectionCheck(() => take(plan))}
        />
      ) : (
        <CommonPage pageType="isEmptyPage" type="Layout" />
      )}
    </OrderPage>
  );
}
