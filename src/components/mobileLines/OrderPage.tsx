import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useState } from 'react';

import { Container } from '@/components/page/Container';
import { navigate } from '@/routes/navigate';
import { type RootState, useAppSelector } from '@/store/store';

interface Props {
  /** Asked once, as the page opens: the ways out of an order empty it while its pages still show. */
  isRunning: (state: RootState) => boolean;
  children: ReactNode;
}

/** The `Container` of a page in the middle of an order. Opened without that order, it shows nothing and leads Home. */
export function OrderPage({ isRunning, children }: Props) {
  const [hasOrder] = useState(useAppSelector(isRunning));
  useFocusEffect(
    useCallback(() => {
      if (!hasOrder) navigate('Home');
    }, [hasOrder]),
  );
  return <Container>{hasOrder && children}</Container>;
}
