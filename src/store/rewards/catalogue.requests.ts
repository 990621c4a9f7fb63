import { ownCategories } from '@/config/rewards/rewards';
import { type CapitalAnswer, isOk, isRecord, recordsOf } from '@/services/answers';
import { rewardsApi } from '@/services/api/rewardsApi';
import type { ItemsPage, ItemsQuery, Paged } from '@/services/types/rewards';
import { beginLatest, guard } from '@/store/guards';
import { request } from '@/store/request';
import {
  categoryReset,
  categorySet,
  filterCategorySet,
  getCatalogueFailed,
  getCatalogueStarted,
  getCatalogueSuccess,
  getHighlightedFailed,
  getHighlightedStarted,
  getHighlightedSuccess,
  getItemByIdFailed,
  getItemByIdStarted,
  getItemByIdSuccess,
  getItemsFailed,
  getItemsStarted,
  getItemsSuccess,
  getPromotionsFailed,
  getPromotionsStarted,
  getPromotionsSuccess,
  type SelectedCategory,
} from '@/store/rewards/catalogue';
import { member } from '@/store/rewards/membership.requests';
import type { AppThunk } from '@/store/store';
import { amountOf } from '@/utils/price';

/** All that writes `tallixRewards`. No next page begins while a first one loads: the counters say that there is none. */
const browsing = guard();

export const countersOf = ({ paginationDetails: pages }: Paged) => ({
  currentPage: amountOf(pages?.current_page),
  totalPage: amountOf(pages?.last_page),
});

export const askPromotions = (type?: 'Privileges') =>
  rewardsApi.getPromotionRewardsItems({ customerId: member().id, take: 100, type });

export const hasPromotions = (answer: CapitalAnswer<{ response: unknown }>) =>
  isOk(answer) && Array.isArray(answer.Response?.response);

function askItems(query: Omit<ItemsQuery, 'tier' | 'customerId'>) {
  const { id, tier } = member();
  return rewardsApi.getTallixRewardsItems({ ...query, tier, customerId: id });
}

const hasItems = (answer: CapitalAnswer<ItemsPage>) => isOk(answer) && Array.isArray(answer.Response?.items);

/** Which list a page belongs to. */
interface List {
  type: ItemsQuery['type'];
  categoryId: string;
  sortType: ItemsQuery['sort_type'];
}

const anyPage = {
  send: ({ type, categoryId, sortType, page }: List & { page: number }) =>
    askItems({ type, page, sort_type: sortType, sort_by: 'point_value', categoryId }),
  test: hasItems,
  done: ({ Response }: CapitalAnswer<ItemsPage>, { type, categoryId, sortType }: List) =>
    getItemsSuccess({
      type,
      categoryId,
      sortType,
      tallixRewardsItems: recordsOf(Response.items),
      ...countersOf(Response),
    }),
  isLatestOnly: browsing,
};

const loadFirstPage = request({ ...anyPage, start: getItemsStarted, failed: () => getItemsFailed() });
const loadNextPage = request(anyPage);

const loadPrivileges = request({
  start: getItemsStarted,
  send: (_: Omit<List, 'type'>) => askPromotions('Privileges'),
  test: hasPromotions,
  done: ({ Response }, list) =>
    getItemsSuccess({ ...list, type: 'Privileges', tallixRewardsItems: recordsOf(Response.response) }),
  failed: () => getItemsFailed(),
  isLatestOnly: browsing,
});

/** The first page of a category. */
export function getRewardsItemsByType({
  name,
  id,
  sortType,
}: Omit<SelectedCategory, 'index'>): AppThunk<Promise<unknown>> {
  const list = { categoryId: String(id), sortType };
  if (name === 'Privileges') return loadPrivileges(list);
  return loadFirstPage({ ...list, type: name === 'Favourite Picks' ? 'highlighted' : 'all', page: 1 });
}

export const getMoreRewardsItemsByType = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const {
    type,
    categoryId = '0',
    sortType = 'asc',
    currentPage,
    totalPage = 0,
  } = getState().rewards.rewards.tallixRewards;
  if (!type || type === 'Privileges' || !currentPage || currentPage >= totalPage) return;
  await dispatch(loadNextPage({ type, categoryId, sortType, page: currentPage + 1 }));
};

export const setRewardsCategory =
  (category: SelectedCategory): AppThunk<Promise<unknown>> =>
  (dispatch) => {
    dispatch(categorySet(category));
    return dispatch(getRewardsItemsByType(category));
  };

const loadCatalogue = request({
  start: getCatalogueStarted,
  async send(wanted: string) {
    const answer = await rewardsApi.getTallixCatalogue({ customerId: member().id });
    if (!answer) return undefined;
    const catalogue = isOk(answer) ? [...ownCategories, ...recordsOf(answer.Response)] : [];
    return { catalogue, index: catalogue.findIndex(({ name }) => name === wanted) };
  },
  test: ({ index }) => index >= 0,
  done: ({ catalogue }) => getCatalogueSuccess(catalogue),
  failed: () => getCatalogueFailed(),
  isLatestOnly: true,
});

const named = (name: string): SelectedCategory => ({ index: 0, name, id: 0, sortType: 'asc' });

/** Loads the catalogue, and then the category of that name. Meanwhile nothing of an earlier category is listed. */
export const setRewardsFilterCategory =
  (name = 'All'): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isLatest = beginLatest(browsing);
    dispatch(filterCategorySet(named(name)));
    dispatch(getItemsStarted());
    const outcome = await dispatch(loadCatalogue(name));
    if (!outcome.ok || !isLatest()) return;
    const { catalogue, index } = outcome.answer;
    await dispatch(setRewardsCategory({ ...named(name), index, id: catalogue[index]?.id ?? 0 }));
  };

export const resetRewardsCategory =
  (name = 'All'): AppThunk<Promise<unknown>> =>
  (dispatch) => {
    dispatch(categoryReset(named(name)));
    return dispatch(loadCatalogue('All'));
  };

export const getHighlightedRewardsItems = request({
  start: getHighlightedStarted,
  send: () => askItems({ type: 'highlighted', page: 1, sort_type: 'asc', sort_by: 'created_at', categoryId: '0' }),
  test: hasItems,
  done: ({ Response }) => getHighlightedSuccess(recordsOf(Response.items)),
  failed: () => getHighlightedFailed(),
  isLatestOnly: true,
});

export const getPromotionListRewardsItems = request({
  start: getPromotionsStarted,
  send: () => askPromotions(),
  test: hasPromotions,
  done: ({ Response }) => getPromotionsSuccess(recordsOf(Response.response)),
  failed: () => getPromotionsFailed(),
  isLatestOnly: true,
});

/** The item takes the place of the browsed list. */
export const getRewardsItemById = request({
  start: getItemByIdStarted,
  send: (itemId: number | string) => rewardsApi.getTallixRewardsItemById({ itemId, custId: member().id }),
  test: ({ Response }) => isRecord(Response) && Response.id !== undefined,
  done: ({ Response }) => getItemByIdSuccess(Response),
  failed: () => getItemByIdFailed(),
  isLatestOnly: browsing,
});

/** Forgets that item, and the browsed list with it: both count as loading until a category is asked for. */
export const resetRewardItemById = (): AppThunk => (dispatch, getState) => {
  beginLatest(browsing);
  dispatch(getState().rewards.rewards.tallixMembershipDetails ? getItemByIdStarted() : getItemByIdFailed());
};
