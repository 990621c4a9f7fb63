import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';

interface Props {
  isLoading: boolean;
  children: ReactNode;
}

/** Shows a spinner in place of a page. The page begins with what was loaded first, and keeps what is typed into it. */
export function WhileLoading({ isLoading, children }: Props) {
  const [hasBegun, setHasBegun] = useState(!isLoading);
  if (!isLoading && !hasBegun) setHasBegun(true);
  return (
    <>
      {isLoading && <LoadingActivityIndicator />}
      {hasBegun && <View style={{ flex: 1, display: isLoading ? 'none' : 'flex' }}>{children}</View>}
    </>
  );
}
