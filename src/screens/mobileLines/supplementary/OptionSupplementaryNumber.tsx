import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { GlyphDisc } from '@/components/base/pictures/GlyphDisc';
import { ContentTitle } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { Touchable } from '@/components/buttons/Touchable';
import { RadioButton } from '@/components/forms/RadioButton';
import { OrderPage } from '@/components/mobileLines/OrderPage';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { useWayHome } from '@/components/page/useWayHome';
import { ASSETS } from '@/config/look/assets';
import { useBackKey } from '@/routes/backKey';
import { goBack } from '@/routes/navigate';
import { isAddingLines, openLineList } from '@/store/mobileLines/supplementary/orderSteps';
import { type SuppType, setFlowType } from '@/store/mobileLines/verdo';
import { useAppDispatch, useAppSelector } from '@/store/store';

const options = [
  { value: 'New Number', title: 'New Number', subText: 'RM39 upfront payment' },
  { value: 'MNP', title: 'Switch to Zelvo Mobile', subText: 'RM0 upfront payment' },
] as const;

function OptionSuppNumComponent({ chosen, onChoose }: { chosen: SuppType; onChoose: (type: SuppType) => void }) {
  const { rule } = useTheme();
  const plan = useAppSelector(({ accounts }) => accounts.accountDetails.currentService.serviceObj?.ProductName);
  return (
    <PageBody>
      <ContentTitle
        text={plan === 'ZEL5G Postpaid 89' ? 'Add ZEL5G Postpaid Supplementary 39' : 'Add Supplementary Number'}
        description="Choose type of purchase"
      />
      <View role="radiogroup" aria-label="Type of purchase">
        {options.map(({ value, title, subText }) => (
          <Touchable
            key={value}
            role="radio"
            aria-checked={value === chosen}
            onPress={() => onChoose(value)}
            style={[styles.option, rule]}
          >
            <GlyphDisc name={ASSETS.mobilePostpaid} />
            <View style={styles.texts}>
              <Text isBold type={{ textSize: 'SubHeadline', textColor: 'userTypeColor' }}>
                {title}
              </Text>
              <Text type={{ textSize: 'Description2', textColor: 'grey' }}>{subText}</Text>
            </View>
            <RadioButton isSelected={value === chosen} />
          </Touchable>
        ))}
      </View>
    </PageBody>
  );
}

/** Asks whether the lines that join a group get new numbers, or bring theirs over. */
export function OptionSupplementaryNumber() {
  const dispatch = useAppDispatch();
  const [chosen, setChosen] = useState<SuppType>('New Number');
  const leave = () => dispatch(setFlowType(''));
  const onHome = useWayHome({ leave });
  useBackKey(() => {
    leave();
    goBack();
  });
  return (
    <OrderPage isRunning={isAddingLines}>
      <Header isSolid onHome={onHome} />
      <OptionSuppNumComponent chosen={chosen} onChoose={setChosen} />
      <BottomActionButton content="Next" onPress={() => void dispatch(openLineList(chosen))} />
    </OrderPage>
  );
}

const styles = StyleSheet.create({
  option: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingVertical: 18 },
  texts: { flex: 1, gap: 3 },
});
