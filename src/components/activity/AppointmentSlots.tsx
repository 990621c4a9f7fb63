import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { RadioButton } from '@/components/forms/RadioButton';
import type { SlotChoice } from '@/store/activity/appointmentSlotUtils';

interface Props {
  slots: readonly SlotChoice[];
  marked?: SlotChoice;
  onChoose: (slot: SlotChoice) => void;
}

/** The times of one day at which a technician can come. */
export function AppointmentSlots({ slots, marked, onChoose }: Props) {
  const { iconColor } = useTheme();
  return (
    <View style={styles.block}>
      <Text role="heading" isBold type={{ textSize: 'Heading', textColor: 'grey' }}>
        SELECT SESSION
      </Text>
      <View role="radiogroup" style={styles.tiles}>
        {slots.map((slot, place) => (
          <Touchable
            // biome-ignore lint/suspicious/noArrayIndexKey: the back end may send a slot twice, or without an id
            key={place}
            role="radio"
            aria-checked={slot === marked}
            onPress={() => onChoose(slot)}
            style={[styles.tile, { borderColor: iconColor }]}
          >
            <RadioButton size={16} isSelected={slot === marked} />
            <Text type={{ textSize: 'Description2' }} style={styles.time}>
              {`${slot.startTime} - ${slot.endTime}`}
            </Text>
          </Touchable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12 },
  tiles: {
    minHeight: 175,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'flex-start',
    justifyContent: 'space-between',
    rowGap: 12,
  },
  tile: {
    width: '48%',
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 8,
    borderWidth: 0.5,
    borderRadius: 8,
  },
  time: { flexShrink: 1 },
});
