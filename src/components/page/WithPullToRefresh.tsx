import type { ScrollViewProps } from 'react-native';

import { PullToRefresh } from '@/components/page/PullToRefresh';
import { ScrollView } from '@/components/page/ScrollView';

interface Props extends Omit<ScrollViewProps, 'refreshControl'> {
  /** What is loaded again. */
  caption: string;
  fetchApi: () => void;
  loading?: boolean;
}

/** A scrolling page that can be pulled to load it again. */
export const WithPullToRefresh = ({ caption, fetchApi, loading = false, ...rest }: Props) => (
  <ScrollView
    {...rest}
    refreshControl={<PullToRefresh title={`Refreshing Your ${caption}`} refreshing={loading} onRefresh={fetchApi} />}
  />
);
