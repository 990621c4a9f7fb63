/*
 * Draws a round mark that is either a button of its own or just a picture inside something larger
 * that is pressed. RadioButton decides between the two by whether it gets onPress, and
 * RadioButtonBox relies on this by leaving it out. Neither keeps the selection: both show the
 * isSelected they are given and only report presses.
 */
import { View } from 'react-native';

import { Glyph } from '@/components/Glyph';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { useTheme } from '@/components/useTheme';

interface Props {
  isSelected?: boolean;
  size?: number;
  onPress?: () => void;
  shouldDisable?: boolean;
  /** Marks the choice by a dot instead of a tick. */
  dot?: boolean;
  /**
   * Read out by screen readers, and used only together with onPress.
   */
  label?: string;
}

export function RadioButton({ isSelected = false, size = 22, onPress, shouldDisable = false, dot, label }: Props) {
  const { accent, iconColor } = useTheme();
  const isMarked = isSelected && !shouldDisable;
  // The ring is a little wider than the size asked for: with 22 it is 25.5 across when it can be
  // pressed and 27 when it can't.
  const across = size + (onPress ? 3.5 : 5);
  // Disabled goes before selected in both colours. The accent fills the ring only behind a tick,
  // since a dot needs a clear ground.
  const frame = {
    width: across,
    height: across,
    borderRadius: across / 2,
    borderWidth: 1.5,
    borderColor: shouldDisable ? 'gray' : iconColor,
    backgroundColor: shouldDisable ? 'lightgrey' : isSelected && !dot ? accent : 'transparent',
    alignItems: 'center',
    justifyContent: 'center',
  } as const;
  // The dot follows the size, 18 for a size of 22, while the tick stays at 15.
  const mark = dot ? (
    <Glyph name="materialicons:fiber-manual-record" size={size - 4} color={iconColor} />
  ) : (
    <Glyph name="fa:check" size={15} color="white" />
  );
  // No role or press here, so that a surrounding control isn't announced or pressed twice.
  if (!onPress) return <View style={frame}>{isMarked && mark}</View>;
  return (
    <Touchable
      role="radio"
      aria-label={label}
      aria-checked={isSelected}
      disabled={shouldDisable}
      hitSlop={10}
      onPress={onPress}
      style={frame}
    >
      {isMarked && mark}
    </Touchable>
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
  // iconColor frames the selected box, the same colour as the ring inside it.
  const { colors, iconColor } = useTheme();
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
        borderWidth: 2,
        borderColor: isSelected ? iconColor : colors.horizontalLineColor,
        borderRadius: 9,
      }}
    >
      <RadioButton isSelected={isSelected} />
      <Text type={{ textSize: 'Description' }} isBold={isBold} style={{ flexShrink: 1 }}>
        {name}
      </Text>
    </Touchable>
  );
}
