import { Glyph } from '@/components/base/pictures/Glyph';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { Choice, type ChoiceProps, useChoiceFrame } from '@/components/forms/Choice';

interface Props extends ChoiceProps {
  /** Marks the choice by a dot instead of a tick. */
  dot?: boolean;
}

export function RadioButton({ size = 22, dot, ...choice }: Props) {
  const { accent, iconColor } = useTheme();
  const { isSelected = false, shouldDisable = false, onPress } = choice;
  const across = size + (onPress ? 3.5 : 5);
  const mark = dot ? (
    <Glyph name="materialicons:fiber-manual-record" size={size - 4} color={iconColor} />
  ) : (
    <Glyph name="fa:check" size={15} color="white" />
  );
  return (
    <Choice
      role="radio"
      {...choice}
      isSelected={isSelected}
      style={{
        width: across,
        height: across,
        borderRadius: across / 2,
        borderWidth: 1.5,
        borderColor: shouldDisable ? 'gray' : iconColor,
        backgroundColor: shouldDisable ? 'lightgrey' : isSelected && !dot ? accent : 'transparent',
      }}
    >
      {isSelected && !shouldDisable && mark}
    </Choice>
  );
}

interface BoxProps {
  name: string;
  isSelected: boolean;
  onPress: () => void;
  isBold?: boolean;
}

/** A choice in a frame that can be pressed as a whole. */
export function RadioButtonBox({ name, isSelected, onPress, isBold }: BoxProps) {
  const frame = useChoiceFrame(isSelected);
  return (
    <Touchable
      role="radio"
      aria-label={name}
      aria-checked={isSelected}
      onPress={onPress}
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        gap: 15,
        margin: 5,
        paddingVertical: 12,
        paddingLeft: 12,
        paddingRight: 30,
        ...frame,
      }}
    >
      <RadioButton isSelected={isSelected} />
      <Text type={{ textSize: 'Description' }} isBold={isBold} style={{ flexShrink: 1 }}>
        {name}
      </Text>
    </Touchable>
  );
}
