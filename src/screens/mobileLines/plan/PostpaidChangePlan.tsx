import { useCallback, useEffect, useState } from 'react';
import { LabelValue } from '@/components/base/LabelValue';
import { Text } from '@/components/base/Text';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { ButtonGradient } from '@/components/buttons/ButtonGradient';
import { chipShape } from '@/components/buttons/FilterChips';
import { TextLink } from '@/components/buttons/TextLink';
import { OrderPage } from '@/components/mobileLines/OrderPage';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { CommonPage } from '@/components/page/states/CommonPage';
import { goBack, navigate } from '@/routes/navigate';
import { ChangePlanCard } from '@/screens/mobileLines/plan/ChangePlanCard';
import { initRegisterData } from '@/store/mobileLines/checkout/profile.requests';
import { updateTransactionRecord } from '@/store/mobileLines/checkout/record.requests';
import { handleChangePlan } from '@/store/mobileLines/plan/handleChangePlan';
import { isChangingPlan, setSelectedPlanDetails } from '@/store/mobileLines/plan/postpaidCOP';
import { type AppThunk, useAppDispatch, useAppSelector } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { withBusy } from '@/store/ui/withBusy';

const PLANS_PER_PAGE = 3;

/** The record of the order begins with who the customer is. */
const saveProfile: AppThunk<Promise<boolean>> = async (dispatch, getState) => {
  const isSaved = await withBusy(
    async () => (await dispatch(initRegisterData())) && dispatch(updateTransactionRecord(1, 'RP')),
  );
  if (getState().accounts.registerProfile.hasError) dialogBoxList('GENERIC_ERROR_DIALOG', goBack);
  return isSaved;
};

function Plans() {
  const dispatch = useAppDispatch();
  const {
    selectPlanCOPPlans: plans,
    currentPlan,
    currentServiceId,
  } = useAppSelector(({ accounts }) => accounts.postpaidCOP);
  const [selectedId, setSelectedId] = useState<string>();
  const [shownCount, setShownCount] = useState(PLANS_PER_PAGE);
  const selected = plans.find(({ OfferingId }) => OfferingId === selectedId);

  function showDetails(offeringId: string) {
    dispatch(setSelectedPlanDetails(offeringId));
    navigate('ChangePlanDetails');
  }

  return (
    <>
      <PageBody>
        <LabelValue label="Select Service ID">
          <ButtonGradient type="Filter" disabled style={{ ...chipShape, alignSelf: 'flex-start', marginLeft: 0 }}>
            {currentServiceId ?? ''}
          </ButtonGradient>
        </LabelValue>
        <LabelValue label="Current Plan">{currentPlan?.PlanName ?? ''}</LabelValue>
        <Text role="heading" type={{ textSize: 'Description2', textColor: 'grey' }} style={{ marginTop: 8 }}>
          EXPLORE RECOMMENDED CHANGE PLAN
        </Text>
        {plans.slice(0, shownCount).map((plan) => (
          <ChangePlanCard
            key={plan.OfferingId}
            plan={plan}
            isSelected={plan === selected}
            onSelect={() => setSelectedId(plan.OfferingId)}
            onDetails={() => showDetails(plan.OfferingId)}
          />
        ))}
        {shownCount < plans.length && (
          <TextLink onPress={() => setShownCount(shownCount + PLANS_PER_PAGE)}>Show More Plans</TextLink>
        )}
      </PageBody>
      <BottomActionButton
        content="CHANGE PLAN"
        isInactive={!selected}
        onPress={() => selected && void dispatch(handleChangePlan(selected))}
      />
    </>
  );
}

function PlansOnceSaved() {
  const dispatch = useAppDispatch();
  const [isSaved, setIsSaved] = useState<boolean>();
  const save = useCallback(() => void dispatch(saveProfile).then(setIsSaved), [dispatch]);
  useEffect(save, [save]);

  if (isSaved === undefined) return null;
  return isSaved ? <Plans /> : <CommonPage type="Layout" onPressCallApiAgain={save} />;
}

/** The plans that a mobile line may change to. */
export const PostpaidChangePlan = () => (
  <OrderPage isRunning={isChangingPlan}>
    <Header caption="Change Plan" />
    <PlansOnceSaved />
  </OrderPage>
);
