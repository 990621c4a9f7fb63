import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { createContext, useContext } from 'react';
import { type Edges, SafeAreaView, type SafeAreaViewProps, useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTheme } from '@/components/base/useTheme';
import type { Scheme } from '@/config/colors';

interface Props extends Omit<SafeAreaViewProps, 'edges'> {
  backgroundColor?: string;
  componentTheme?: Scheme;
}

const InContainer = createContext(false);

const allEdges: Edges = ['top', 'right', 'bottom', 'left'];
const aboveTabBar: Edges = ['top', 'right', 'left'];

/** The root of most screens: fills it and keeps clear of notches and system bars. The tab bar does so by itself. */
export function Container({ backgroundColor, componentTheme, style, ...rest }: Props) {
  const { colors } = useTheme(componentTheme);
  const hasTabBar = useContext(BottomTabBarHeightContext) !== undefined;
  return (
    <InContainer value>
      <SafeAreaView
        {...rest}
        edges={hasTabBar ? aboveTabBar : allEdges}
        style={[{ flex: 1, backgroundColor: backgroundColor ?? colors.backgroundColor2 }, style]}
      />
    </InContainer>
  );
}

/** Whether something around this place keeps clear of notches and system bars already. */
export const useIsInContainer = () => useContext(InContainer);

/** What a row at the top of a screen has to leave free for the status bar: nothing where a `Container` does it. */
export function useTopInset(): number {
  const { top } = useSafeAreaInsets();
  return useIsInContainer() ? 0 : top;
}
