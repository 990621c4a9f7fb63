import { Text, type TextColor } from '@/components/base/Text';
import { Touchable } from '@/components/buttons/Touchable';
import { RadioButton } from '@/components/forms/RadioButton';

interface Props {
  title: string;
  isSelected: boolean;
  onPress: () => void;
  textColor?: TextColor;
  disabled?: boolean;
}

/** A choice with its title, which can be pressed too. */
export const RadioRow = ({ title, isSelected, onPress, textColor, disabled }: Props) => (
  <Touchable
    role="radio"
    aria-label={title}
    aria-checked={isSelected}
    disabled={disabled}
    onPress={onPress}
    style={{ flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 }}
  >
    <RadioButton dot size={18} isSelected={isSelected} />
    <Text isBold={isSelected} type={{ textSize: 'SubHeadline2', textColor }} style={{ flexShrink: 1 }}>
      {title}
    </Text>
  </Touchable>
);
