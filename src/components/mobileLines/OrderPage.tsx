import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useState } from 'react';

import { Container } from '@/components/page/Container';
import { navigate } from '@/routes/navigate';
import { type RootState, useAppSelector } from '@/store/store';

interface Props {
  isRunning: (state: RootState) => boolean;
  children: ReactNode;
}

/** The `Container` of a page in the middle of an order. Opened without that order, it shows nothing and leads Home. */
export function OrderPage({ isRunning, children }: Props) {
  // Only the opening counts, since an order is emptied while its screens still show.
  const [hasOrder] = useState(useAppSelector(isRunning));
  useFocusEffect(
    useCallback(() => {
      if (!hasOrder) navigate('Home');
    }, [hasOrder]),
  );
  return <Container>{hasOrder && children}</Container>;
}
