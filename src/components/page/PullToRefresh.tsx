import type { ComponentProps } from 'react';

import { useTheme } from '@/components/base/useTheme';
import { RefreshControl } from '@/platform/views/RefreshControl';

/** The `refreshControl` of lists and pages, in the customer's colours. */
export function PullToRefresh(props: ComponentProps<typeof RefreshControl>) {
  const { ink, iconColor } = useTheme();
  return <RefreshControl {...props} titleColor={ink} tintColor={iconColor} colors={[iconColor]} />;
}
