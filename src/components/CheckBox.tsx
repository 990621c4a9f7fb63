import { View } from 'react-native';

import { Glyph } from '@/components/Glyph';
import { Touchable } from '@/components/Touchable';
import { useTheme } from '@/components/useTheme';

interface Props {
  isSelected?: boolean;
  size?: number;
  onPress?: () => void;
  shouldDisable?: boolean;
  label?: string;
}

export function CheckBox({ isSelected = false, size = 20, onPress, shouldDisable = false, label }: Props) {
  const { accent, iconColor } = useTheme();
  const fill = shouldDisable && onPress ? 'lightgrey' : isSelected ? accent : 'transparent';
  const frame = {
    width: size + 5,
    height: size + 5,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: iconColor,
    backgroundColor: fill,
    alignItems: 'center',
    justifyContent: 'center',
  } as const;
  const mark = isSelected && !shouldDisable && <Glyph name="fa:check-square" size={size} color="white" />;
  if (!onPress) return <View style={frame}>{mark}</View>;
  return (
    <Touchable
      role="checkbox"
      aria-label={label}
      aria-checked={isSelected}
      disabled={shouldDisable}
      hitSlop={10}
      onPress={onPress}
      style={frame}
    >
      {mark}
    </Touchable>
  );
}
