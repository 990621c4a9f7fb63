import { Glyph } from '@/components/base/pictures/Glyph';
import { useTheme } from '@/components/base/useTheme';
import { Choice, type ChoiceProps } from '@/components/forms/Choice';

export function CheckBox({ size = 20, ...choice }: ChoiceProps) {
  const { accent, iconColor } = useTheme();
  const { isSelected = false, shouldDisable = false, onPress } = choice;
  const across = size + 5;
  return (
    <Choice
      role="checkbox"
      {...choice}
      isSelected={isSelected}
      style={{
        width: across,
        height: across,
        borderRadius: 4,
        borderWidth: 1,
        borderColor: iconColor,
        backgroundColor: shouldDisable && onPress ? 'lightgrey' : isSelected ? accent : 'transparent',
      }}
    >
      {isSelected && !shouldDisable && <Glyph name="fa:check-square" size={size} color="white" />}
    </Choice>
  );
}
