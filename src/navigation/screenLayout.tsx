import type { ReactElement } from 'react';

import { Header } from '@/components/page/Header';
import { ScreenBoundary } from '@/navigation/ScreenBoundary';

/** Nothing lies behind these two. */
const first = ['Tab', 'Home'];

/** What every screen of the stack and of the tabs stands in. */
export const screenLayout = ({ route, children }: { route: { name: string }; children: ReactElement }) => (
  <ScreenBoundary header={!first.includes(route.name) && <Header />}>{children}</ScreenBoundary>
);
