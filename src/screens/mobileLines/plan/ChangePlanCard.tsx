import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { TextLink } from '@/components/buttons/TextLink';
import { Touchable } from '@/components/buttons/Touchable';
import { RadioButton } from '@/components/forms/RadioButton';
import type { MobilePlanRecord } from '@/services/types/mobileLines';
import { wholeRinggit } from '@/utils/price';

interface Props {
  plan: MobilePlanRecord;
  isSelected: boolean;
  onSelect: () => void;
  onDetails: () => void;
}

export function ChangePlanCard({ plan, isSelected, onSelect, onDetails }: Props) {
  const { accent, colors } = useTheme();
  const fee = `RM${wholeRinggit(plan.PlanFee)}/mth`;
  return (
    <View style={[styles.card, { borderColor: isSelected ? accent : colors.cardBorderColor }]}>
      <Touchable
        role="radio"
        aria-label={`${plan.DisplayName}, ${fee}`}
        aria-checked={isSelected}
        onPress={onSelect}
        style={styles.choice}
      >
        <RadioButton isSelected={isSelected} />
        <Text isBold type={{ textSize: 'SubHeadline' }} style={{ flex: 1 }}>
          {plan.DisplayName}
        </Text>
        <Text isBold type={{ textSize: 'Description', textColor: 'blue' }}>
          {fee}
        </Text>
      </Touchable>
      <View style={styles.details}>
        <TextLink align="left" aria-label={`View Plan Details of ${plan.DisplayName}`} onPress={onDetails}>
          View Plan Details
        </TextLink>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: -5, borderWidth: 1.5, borderRadius: 10 },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 15, paddingBottom: 8 },
  details: { paddingLeft: 54, paddingBottom: 7 },
});
