import { TextInput as PlainInput, type TextInputProps } from 'react-native';

import { useTheme } from '@/components/useTheme';

export function TextInput({ editable = true, style, ...rest }: TextInputProps) {
  const { colors } = useTheme();
  const own = editable
    ? { color: colors.textInputTextEditColor, fontFamily: 'Lato-Bold' }
    : { color: colors.textInputTextColor, fontFamily: 'Lato-Regular' };
  return (
    <PlainInput placeholderTextColor={colors.placeholderTextColor} {...rest} editable={editable} style={[own, style]} />
  );
}
