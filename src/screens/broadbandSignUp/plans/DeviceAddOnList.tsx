/*
 * Draws price options as a radio group and reports a press by its index. The choice lives with the
 * caller: the mark moves once a new focusIndex comes back, not on the press itself.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { RadioButton } from '@/components/forms/RadioButton';
import type { PlanFeeOption } from '@/services/types/broadbandSignUp';
import { asText } from '@/utils/text';

interface Props {
  /**
   * Name and price together form the React key, so two options of one plan must differ in at least
   * one of them.
   */
  deviceSelection: PlanFeeOption[];
  /**
   * Counts from 0 in the order of deviceSelection. An index outside the list leaves every option
   * unmarked.
   */
  focusIndex: number;
  setFocusIndex: (index: number) => void;
}

/** The price options of a plan. */
export function DeviceAddOnList({ deviceSelection, focusIndex, setFocusIndex }: Props) {
  const { rule } = useTheme();
  return (
    <View role="radiogroup">
      {deviceSelection.map(({ name, description, price }, index) => (
        <Touchable
          key={`${name} ${price}`}
          role="radio"
          aria-checked={index === focusIndex}
          onPress={() => setFocusIndex(index)}
          style={[styles.option, rule]}
        >
          <RadioButton dot size={18} isSelected={index === focusIndex} />
          <View style={styles.texts}>
            <Text isBold type={{ textSize: 'Description' }}>
              {asText(name)}
            </Text>
            <Text type={{ textSize: 'Description2', textColor: 'grey' }}>{asText(description)}</Text>
          </View>
          <Text isBold type={{ textSize: 'Description' }}>
            RM {asText(price)}/mth
          </Text>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  option: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  texts: { flex: 1, gap: 2 },
});
