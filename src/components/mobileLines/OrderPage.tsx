import type { ReactNode } from 'react';

import { Container } from '@/components/page/Container';
import { useHomeUnless } from '@/routes/useHomeUnless';
import { type RootState, useAppSelector } from '@/store/store';

interface Props {
  isRunning: (state: RootState) => boolean;
  children: ReactNode;
}

/** The `Container` of a page in the middle of an order. Opened without that order, it shows nothing and leads Home. */
export function OrderPage({ isRunning, children }: Props) {
  const hasOrder = useHomeUnless(useAppSelector(isRunning));
  return <Container>{hasOrder && children}</Container>;
}
