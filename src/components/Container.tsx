import { SafeAreaView, type SafeAreaViewProps } from 'react-native-safe-area-context';

import { useTheme } from '@/components/useTheme';
import type { Scheme } from '@/config/colors';

interface Props extends SafeAreaViewProps {
  backgroundColor?: string;
  componentTheme?: Scheme;
}

/** The root of most screens: fills it and keeps clear of notches and system bars. */
export function Container({ backgroundColor, componentTheme, style, ...rest }: Props) {
  const { colors } = useTheme(componentTheme);
  return (
    <SafeAreaView {...rest} style={[{ flex: 1, backgroundColor: backgroundColor ?? colors.backgroundColor2 }, style]} />
  );
}
