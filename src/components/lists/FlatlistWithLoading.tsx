import { FlatList, type FlatListProps, View } from 'react-native';
import { PullToRefresh } from '@/components/page/PullToRefresh';
import { CommonPage } from '@/components/page/states/CommonPage';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import type { CommonPageType } from '@/config/commonPages';

interface ListType {
  caption: string;
  emptyPage: CommonPageType;
  loadingText?: string;
}

const types = {
  Account: { caption: 'Accounts', emptyPage: 'isNoServicePageAccount' },
  Activity: {
    caption: 'Activity',
    emptyPage: 'isEmptyPage',
    loadingText: 'Hang on, we are getting the latest activity info for you.',
  },
  Pay: {
    caption: 'Accounts',
    emptyPage: 'isNoServicePagePay',
    loadingText: 'Hang on, we are getting the latest bill info for you.',
  },
  AllRewards: { caption: 'Overview', emptyPage: 'isNoRewardsPickedForYou', loadingText: 'Loading All Rewards' },
  MyRewards: { caption: 'Claimed Deals', emptyPage: 'isNoRewardsClaim' },
  Notifications: {
    caption: 'Notifications',
    emptyPage: 'isNoNotification',
    loadingText: 'Hang on, we are getting the latest notifications for you.',
  },
} satisfies Record<string, ListType>;

type HandedOn =
  | 'contentContainerStyle'
  | 'initialNumToRender'
  | 'windowSize'
  | 'onScroll'
  | 'onScrollBeginDrag'
  | 'onScrollEndDrag'
  | 'onMomentumScrollBegin'
  | 'onEndReached'
  | 'onEndReachedThreshold';

interface Props<Item>
  extends Required<Pick<FlatListProps<Item>, 'renderItem' | 'keyExtractor'>>,
    Pick<FlatListProps<Item>, HandedOn> {
  type: keyof typeof types;
  data: readonly Item[];
  /** Loads the data again, when the list is pulled down. */
  fetchApi: () => void;
  loading?: boolean;
  /** The spinner of the pull shows for every load, not only for those that a pull began. */
  showIndicator?: boolean;
  /** An empty list says that it loads. */
  showActivityIndicator?: boolean;
  /** The list can be pulled down. */
  enabled?: boolean;
  listHeaderComponent?: FlatListProps<Item>['ListHeaderComponent'];
  listFooterComponent?: FlatListProps<Item>['ListFooterComponent'];
}

/** A list that can be pulled to load it again, and that says so while it loads or when there is nothing in it. */
export function FlatlistWithLoading<Item>({
  type,
  data,
  fetchApi,
  loading = false,
  showIndicator = true,
  showActivityIndicator,
  enabled = true,
  listHeaderComponent,
  listFooterComponent = <View style={{ marginTop: 8 }} />,
  ...list
}: Props<Item>) {
  const { caption, emptyPage, loadingText }: ListType = types[type];
  if (data.length === 0 && loading && showActivityIndicator) {
    return <LoadingActivityIndicator bottomText={loadingText} />;
  }
  if (data.length === 0 && !loading) return <CommonPage pageType={emptyPage} onRefresh={fetchApi} />;
  return (
    <FlatList
      {...list}
      data={data}
      keyboardShouldPersistTaps="handled"
      ListHeaderComponent={listHeaderComponent}
      ListFooterComponent={listFooterComponent}
      refreshControl={
        <PullToRefresh
          title={`Refreshing Your ${caption}`}
          refreshing={showIndicator && loading}
          onRefresh={fetchApi}
          enabled={enabled}
        />
      }
    />
  );
}
