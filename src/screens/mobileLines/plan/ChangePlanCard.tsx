import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/base/Text';
import { Touchable } from '@/components/buttons/Touchable';
import { useChoiceFrame } from '@/components/forms/Choice';
import { RadioButton } from '@/components/forms/RadioButton';
import { PlanCardFoot, planCard } from '@/components/lists/planParts';
import { cardOutset } from '@/components/page/PageBody';
import type { MobilePlanRecord } from '@/services/types/mobileLines';
import { amountAs } from '@/utils/price';

interface Props {
  plan: MobilePlanRecord;
  isSelected: boolean;
  onSelect: () => void;
  onDetails: () => void;
}

export function ChangePlanCard({ plan, isSelected, onSelect, onDetails }: Props) {
  const frame = useChoiceFrame(isSelected);
  const fee = `${amountAs(plan.PlanFee, (amount) => `RM${Math.trunc(amount)}`)}/mth`;
  return (
    <View style={[planCard, cardOutset, frame]}>
      <Touchable
        role="radio"
        aria-label={`${plan.DisplayName}, ${fee}`}
        aria-checked={isSelected}
        onPress={onSelect}
        style={styles.choice}
      >
        <RadioButton isSelected={isSelected} />
        <Text isBold type={{ textSize: 'SubHeadline' }} style={styles.name}>
          {plan.DisplayName}
        </Text>
        <Text isBold type={{ textSize: 'SubHeadline' }}>
          {fee}
        </Text>
      </Touchable>
      <PlanCardFoot label={`View Plan Details of ${plan.DisplayName}`} onDetails={onDetails} />
    </View>
  );
}

const styles = StyleSheet.create({
  // It takes presses up to the card's edges.
  choice: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12, margin: -15, padding: 15 },
  // A larger price goes under it.
  name: { flex: 1, minWidth: '35%' },
});
