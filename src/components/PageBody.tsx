import type { ReactNode } from 'react';

import { ScrollView } from '@/components/ScrollView';

interface Props {
  /** Between its parts. */
  gap?: number;
  children: ReactNode;
}

/** What scrolls under the header of a screen, with the margins that all of them share. */
export const PageBody = ({ gap = 16, children }: Props) => (
  <ScrollView contentContainerStyle={{ gap, padding: 20, paddingBottom: 40 }}>{children}</ScrollView>
);
