import type { ReactNode } from 'react';
import { View } from 'react-native';

import { LoadingActivityIndicator } from '@/components/LoadingActivityIndicator';

/** Shows a spinner in place of a page. What was typed into the page is still there afterwards. */
export const WhileLoading = ({ isLoading, children }: { isLoading: boolean; children: ReactNode }) => (
  <>
    {isLoading && <LoadingActivityIndicator />}
    <View style={{ flex: 1, display: isLoading ? 'none' : 'flex' }}>{children}</View>
  </>
);
