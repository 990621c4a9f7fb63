import { NavigationContext, useIsFocused } from '@react-navigation/native';
import { type ReactNode, use } from 'react';

interface Props {
  children: ReactNode;
}

const WhileFocused = ({ children }: Props) => useIsFocused() && children;

/** What lies over a screen leaves with it: a message may open another one meanwhile. Outside of screens all stays. */
export const WhileInFront = ({ children }: Props) =>
  use(NavigationContext) ? <WhileFocused>{children}</WhileFocused> : children;
