/*
 * Adds pull-to-refresh to a scroll view, passing the other scroll props through. A pull calls
 * fetchApi, and the parent's loading alone tells when the spinner shows.
 */
import type { ScrollViewProps } from 'react-native';

import { ScrollView } from '@/components/ScrollView';
import { RefreshControl } from '@/platform/RefreshControl';

interface Props extends Omit<ScrollViewProps, 'refreshControl'> {
  /** What is loaded again. */
  caption: string;
  fetchApi: () => void;
  loading?: boolean;
  /**
   * Doesn't reach the colors list of the control, which stays '#F49234'.
   */
  tintColor?: string;
  titleColor?: string;
}

/** A scrolling page that can be pulled to load it again. */
export const WithPullToRefresh = ({
  caption,
  fetchApi,
  loading = false,
  tintColor = '#F49234',
  titleColor = '#FF6600',
  ...rest
}: Props) => (
  <ScrollView
    {...rest}
    refreshControl={
      <RefreshControl
        title={`Refreshing Your ${caption}`}
        titleColor={titleColor}
        tintColor={tintColor}
        colors={['#F49234']}
        refreshing={loading}
        onRefresh={fetchApi}
      />
    }
  />
);
