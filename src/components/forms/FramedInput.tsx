import { useState } from 'react';
import type { TextInputProps } from 'react-native';

import { useTheme } from '@/components/base/useTheme';
import { TextInput } from '@/components/forms/TextInput';

interface Props extends Omit<TextInputProps, 'style' | 'onFocus' | 'onBlur'> {
  height?: number;
  isWrong?: boolean;
  /** What the text leaves free at the right, for a link that lies there. */
  inset?: number;
  onBlur?: () => void;
}

/** A text box in a frame. */
export function FramedInput({ height = 40, isWrong, inset = 12, editable = true, onBlur, ...rest }: Props) {
  const { accent, colors, inks } = useTheme();
  const [isFocused, setFocused] = useState(false);
  const blur = () => {
    setFocused(false);
    onBlur?.();
  };
  return (
    <TextInput
      {...rest}
      editable={editable}
      onFocus={() => setFocused(true)}
      onBlur={blur}
      style={{
        height,
        paddingLeft: 12,
        paddingRight: inset,
        paddingVertical: 8,
        borderWidth: 1,
        borderRadius: 5,
        borderColor: isWrong ? inks.red : isFocused ? accent : colors.color7,
        backgroundColor: editable ? 'transparent' : colors.color8,
      }}
    />
  );
}
