import type { ComponentPropsWithRef } from 'react';
import { TextInput as PlainInput, type TextStyle } from 'react-native';

import { useTheme } from '@/components/base/useTheme';
import { noteInput } from '@/routes/wayOut';

export function TextInput({ editable = true, maxLength, style, ...rest }: ComponentPropsWithRef<typeof PlainInput>) {
  const { colors } = useTheme();
  const own: TextStyle = {
    color: editable ? colors.textInputTextEditColor : colors.textInputTextColor,
    // What was typed is bold; what asks for it is not.
    fontFamily: editable && rest.value ? 'Lato-Bold' : 'Lato-Regular',
    textAlignVertical: rest.multiline ? 'top' : 'center',
  };
  return (
    <PlainInput
      placeholderTextColor={colors.placeholderTextColor}
      {...rest}
      editable={editable}
      onChangeText={(text) => {
        // What was searched for is no loss.
        if (rest.returnKeyType !== 'search') noteInput();
        rest.onChangeText?.(text);
      }}
      // Android cuts off what is longer, also where nobody can type.
      maxLength={editable ? maxLength : undefined}
      style={[own, style]}
    />
  );
}
