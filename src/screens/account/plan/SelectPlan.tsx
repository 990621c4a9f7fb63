/*
 * Lets the customer swap the selected plan for another one from the filtered list in the store.
 * The pick is kept locally as an id, and the store changes only on confirmation, after which the
 * screen goes back.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { BottomGradientButton } from '@/components/BottomGradientButton';
import { Container } from '@/components/Container';
import { Header } from '@/components/Header';
import { RadioButtonBox } from '@/components/RadioButton';
import { ScrollView } from '@/components/ScrollView';
import { ContentTitle } from '@/components/separators';
import { goBack } from '@/navigation/routes';
import { chosenPlan, setSelectedChangePlanObject } from '@/store/accounts/changePlan';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** A short list of plans, to choose another one from. */
export function SelectPlan() {
  const dispatch = useAppDispatch();
  const { filterProductList: plans } = useAppSelector((state) => state.accounts.changePlan);
  const chosen = useAppSelector(chosenPlan);
  // Evaluated on the first render only: the plan chosen so far, else the first of the list, else
  // undefined when the list is empty.
  const [selectedId, select] = useState(chosen ? chosen.id : plans[0]?.id);

  const confirm = () => {
    // The store takes the whole plan, so it is looked up by id. When nothing matches, the old
    // selection stays and the screen still goes back.
    const plan = plans.find(({ id }) => id === selectedId);
    if (plan) dispatch(setSelectedChangePlanObject(plan));
    goBack();
  };
  return (
    <Container>
      <Header />
      <ScrollView contentContainerStyle={{ gap: 6, padding: 15 }}>
        <ContentTitle text="Select Plan" description="Select the best plan suits for you" />
        <View role="radiogroup">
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
      </ScrollView>
      <BottomGradientButton title="Confirm" onPress={confirm} />
    </Container>
  );
}
