import type { ComponentPropsWithRef } from 'react';
import { ScrollView as PlainScrollView } from 'react-native';

import { useTheme } from '@/components/base/useTheme';

type Props = ComponentPropsWithRef<typeof PlainScrollView> & { isTheme?: boolean };

/** See-through unless it takes the background of the theme. A button in it works at the first tap while typing. */
export function ScrollView({ isTheme, style, ...rest }: Props) {
  const { colors } = useTheme();
  const backgroundColor = isTheme ? colors.backgroundColor2 : 'transparent';
  return <PlainScrollView keyboardShouldPersistTaps="handled" {...rest} style={[{ backgroundColor }, style]} />;
}
