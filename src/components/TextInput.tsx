/*
 * Wraps the platform's text input with the theme's colours, and a bolder font while it can be
 * edited.
 */
import type { ComponentPropsWithRef } from 'react';
import { TextInput as PlainInput } from 'react-native';

import { useTheme } from '@/components/useTheme';

export function TextInput({ editable = true, style, ...rest }: ComponentPropsWithRef<typeof PlainInput>) {
  const { colors } = useTheme();
  // Put before the caller's style, which therefore wins wherever both set something.
  const own = editable
    ? { color: colors.textInputTextEditColor, fontFamily: 'Lato-Bold' }
    : { color: colors.textInputTextColor, fontFamily: 'Lato-Regular' };
  return (
    <PlainInput placeholderTextColor={colors.placeholderTextColor} {...rest} editable={editable} style={[own, style]} />
  );
}
