import { useState } from 'react';
import { View } from 'react-native';
import { ContentTitle } from '@/components/base/separators';
import { BottomGradientButton } from '@/components/buttons/BottomGradientButton';
import { RadioButtonBox } from '@/components/forms/RadioButton';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { cardOutset, PageBody } from '@/components/page/PageBody';
import { CommonPage } from '@/components/page/states/CommonPage';
import { goBack } from '@/routes/navigate';
import { chosenPlan, setSelectedChangePlanObject } from '@/store/accounts/plan/changePlan';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** A short list of plans, to choose another one from. */
export function SelectPlan() {
  const dispatch = useAppDispatch();
  const { filterProductList: plans } = useAppSelector((state) => state.accounts.changePlan);
  const chosen = useAppSelector(chosenPlan);
  const [selectedId, select] = useState(chosen ? chosen.id : plans[0]?.id);

  const confirm = () => {
    const plan = plans.find(({ id }) => id === selectedId);
    if (plan) dispatch(setSelectedChangePlanObject(plan));
    goBack();
  };
  return (
    <Container>
      <Header />
      {plans.length === 0 ? (
        <CommonPage pageType="isEmptyPage" type="Layout" />
      ) : (
        <>
          <PageBody>
            <ContentTitle text="Select Plan" description="Select the best plan suits for you" />
            <View role="radiogroup" style={cardOutset}>
              {plans.map(({ id, productNameDisplay = '' }) => (
                <RadioButtonBox
                  key={id}
                  isBold
                  name={productNameDisplay}
                  isSelected={id === selectedId}
                  onPress={() => select(id)}
                />
              ))}
            </View>
          </PageBody>
          <BottomGradientButton title="Confirm" onPress={confirm} />
        </>
      )}
    </Container>
  );
}
