import type { ReactElement } from 'react';

import { Header } from '@/components/page/Header';
import { KeepsSelection } from '@/navigation/KeepsSelection';
import { ScreenBoundary } from '@/navigation/ScreenBoundary';
import { tabNames } from '@/routes/params';

/** Nothing lies behind these two. */
const first = ['Tab', 'Home'];

/** On the tabs, nothing is for one account. */
const forAll = ['Tab', ...tabNames];

/** What every screen of the stack and of the tabs stands in. */
export const screenLayout = ({ route, children }: { route: { name: string }; children: ReactElement }) => (
  <ScreenBoundary header={!first.includes(route.name) && <Header />}>
    {forAll.includes(route.name) ? children : <KeepsSelection>{children}</KeepsSelection>}
  </ScreenBoundary>
);
