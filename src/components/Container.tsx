import { View, type ViewProps } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTheme } from '@/components/useTheme';
import type { Scheme } from '@/config/colors';

interface Props extends ViewProps {
  backgroundColor?: string;
  componentTheme?: Scheme;
}

const noInsets = { top: 0, right: 0, bottom: 0, left: 0 };

/** The root of most screens: fills it and keeps clear of notches and system bars, so that nothing inside has to. */
export function Container({ backgroundColor, componentTheme, style, ...rest }: Props) {
  const { colors } = useTheme(componentTheme);
  const { top, right, bottom, left } = useSafeAreaInsets();
  const clear = { paddingTop: top, paddingRight: right, paddingBottom: bottom, paddingLeft: left };
  return (
    <SafeAreaInsetsContext.Provider value={noInsets}>
      <View style={[{ flex: 1, backgroundColor: backgroundColor ?? colors.backgroundColor2 }, clear]}>
        <View {...rest} style={[{ flex: 1 }, style]} />
      </View>
    </SafeAreaInsetsContext.Provider>
  );
}
