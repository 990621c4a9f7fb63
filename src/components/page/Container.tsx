import { createContext, useContext } from 'react';
import { KeyboardAvoidingView } from 'react-native';
import { type Edges, SafeAreaView, type SafeAreaViewProps, useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTheme } from '@/components/base/useTheme';
import type { Scheme } from '@/config/look/colors';

interface Props extends Omit<SafeAreaViewProps, 'edges'> {
  backgroundColor?: string;
  componentTheme?: Scheme;
}

/** Whether something around this place keeps clear of notches and system bars already. */
export const InContainer = createContext(false);

/** Whether the bottom tabs stand under this place. Asking their package would bring it into the start of the app. */
export const InTabs = createContext(false);

const allEdges: Edges = ['top', 'right', 'bottom', 'left'];
const aboveTabBar: Edges = ['top', 'right', 'left'];

/**
 * The root of most screens: fills it and keeps clear of notches, system bars and the keyboard. The tab bar keeps clear
 * of the bottom by itself.
 */
export function Container({ backgroundColor, componentTheme, style, ...rest }: Props) {
  const { colors } = useTheme(componentTheme);
  const { bottom } = useSafeAreaInsets();
  const hasTabBar = useContext(InTabs);
  return (
    <InContainer value>
      {/* Drawn from edge to edge, the window does not shrink for the keyboard on Android either. */}
      <KeyboardAvoidingView
        behavior="padding"
        // The inset stays while the keyboard shows: it may lie behind it.
        keyboardVerticalOffset={hasTabBar ? 0 : -bottom}
        style={{ flex: 1, backgroundColor: backgroundColor ?? colors.backgroundColor2 }}
      >
        <SafeAreaView {...rest} edges={hasTabBar ? aboveTabBar : allEdges} style={[{ flex: 1 }, style]} />
      </KeyboardAvoidingView>
    </InContainer>
  );
}

function useInset(edge: 'top' | 'bottom'): number {
  const insets = useSafeAreaInsets();
  return useContext(InContainer) ? 0 : insets[edge];
}

/** What a row at the top of a screen has to leave free for the status bar: nothing where a `Container` does it. */
export const useTopInset = () => useInset('top');

/** The same at the foot, for Android's buttons and the home indicator. */
export const useBottomInset = () => useInset('bottom');
