import { type ComponentPropsWithRef, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { TextInput as PlainInput, type TextStyle } from 'react-native';

import { LARGEST } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { noteInput } from '@/routes/wayOut';

type Props = ComponentPropsWithRef<typeof PlainInput>;

export function TextInput({ ref, editable = true, maxLength, style, ...rest }: Props) {
  const { colors } = useTheme();
  const input = useRef<PlainInput>(null);
  useImperativeHandle(ref, () => input.current as PlainInput, []);

  // React Native forgets a field before it would take the focus from it: Android's keyboard would stay open.
  useLayoutEffect(
    () => () => {
      if (input.current?.isFocused()) input.current.blur();
    },
    [],
  );

  const own: TextStyle = {
    color: editable ? colors.textInputTextEditColor : colors.textInputTextColor,
    // What was typed is bold; what asks for it is not.
    fontFamily: editable && rest.value ? 'Lato-Bold' : 'Lato-Regular',
    textAlignVertical: rest.multiline ? 'top' : 'center',
  };
  return (
    <PlainInput
      maxFontSizeMultiplier={LARGEST}
      placeholderTextColor={colors.placeholderTextColor}
      {...rest}
      ref={input}
      editable={editable}
      onChangeText={(text) => {
        // What was searched for is no loss.
        if (rest.returnKeyType !== 'search') noteInput();
        // Phone keyboards leave a blank behind an address. A browser drops it by itself.
        rest.onChangeText?.(rest.keyboardType === 'email-address' ? text.trim() : text);
      }}
      // Android cuts off what is longer, also where nobody can type.
      maxLength={editable ? maxLength : undefined}
      style={[own, style]}
    />
  );
}
